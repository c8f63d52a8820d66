"""The domain manager, which runs on the enclosure's Ethernet modules: the domain, its modules and its users."""
from device import elements, Fault, SoapDevice

HOST = "http://wlm.example.invalid/qrn/net/wlm"


class DomainManager(SoapDevice):
    name = "domain"
    paths = ("/tuvo",)
    prefixes = {"tswlm": HOST + "/resourceModel", "tswld": HOST + "/resourceDomain"}
    without_session = ("userLogIn", "getDomainMode", "showDomainOverview")

    def __init__(self, description, record):
        super().__init__(description, record)
        self.paths = (self.description["path"],)
        self.users = self.description["users"]

    def userLogIn(self, request, key):
        if self.users.get(request["username"]) != request["password"]:
            raise Fault("PERMISSION-DENIED")
        return ("<TsWlmSessionKeyToken>" + elements(wlmSessionKey=self.open_session(request["username"])) +
                "</TsWlmSessionKeyToken>")

    def userLogOut(self, request, key):
        del self.sessions[key]
        return elements(returnCodeOk="")

    def permissions(self):
        return "<permissions>" + elements(**{role + "Administrator": role in self.description["roles"] for role in
                                             ("domain", "network", "storage", "server")}) + "</permissions>"

    def getCurrentAccessLevel(self, request, key):
        return self.permissions()

    def getUserInfo(self, request, key):
        return f"<userInfo>{elements(username=request['username'])}{self.permissions()}</userInfo>"

    def getDomainMode(self, request, key):
        return elements(controlMode=self.description["mode"], masterHTTPLink=self.description["primary"],
                        domainName=self.description["name"])

    def showDomainOverview(self, request, key):
        return elements(domainName=self.description["name"], currentFwVersion=self.description["version"],
                        externalManagerLockState=self.description["lock"],
                        primaryWlmIp=self.description["primary"],
                        numberOfEnclosures=self.description["enclosures"])

    def showExternalManager(self, request, key):
        manager = self.description["externalManager"]
        return "<userInfo>" + elements(username="wlem" if manager else "",
                                       contactInfo=f"Manager [{manager}]" if manager else "") + "</userInfo>"
