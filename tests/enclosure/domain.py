"""The domain manager, which runs on the enclosure's Ethernet modules: the domain, its modules and its users.

Two pages of its web server make files for a form that carries the key of an open session. Their faults are those of
web.py, with the page's path as "at".
"""
import contextlib
import re

from device import elements, Fault, SoapDevice
from web import Dropped, misbehave

HOST = "http://wlm.example.invalid/qrn/net/wlm"


PAGES = {"/cgi-bin/save_wl_config.cgi": "wl-config-20130501", "/cgi-bin/dump_wl_info.cgi": "wl-support-dump.tar.gz"}


class DomainManager(SoapDevice):
    name = "domain"
    paths = ("/tuvo",)
    prefixes = {"tswlm": HOST + "/resourceModel", "tswld": HOST + "/resourceDomain"}
    without_session = ("userLogIn", "getDomainMode", "showDomainOverview")

    def __init__(self, description, record):
        super().__init__(description, record)
        self.paths = (self.description["path"],)
        self.users = self.description["users"]

    def handle(self, http_request):
        page = re.sub("^https://[^/]*", "", http_request.path).replace("/wlm-bin/", "/cgi-bin/")
        if page not in PAGES:
            super().handle(http_request)
            return
        http_request.close_connection = True
        form = http_request.rfile.read(int(http_request.headers["Content-Length"])).decode("latin-1")
        headers = "".join(f"{name}: {value}\r\n" for name, value in http_request.headers.items())
        request = f"{http_request.requestline}\r\n{headers}\r\n{form}"
        self.record.write(self.name, "page", request.encode("unicode_escape").decode())
        with contextlib.suppress(Dropped):
            if misbehave(http_request.connection, self.take_fault(page)):
                return
            key = re.search(r'name="wlSessionKey"\r\n\r\n(.*)\r\n', form)
            if not key or key[1] not in self.sessions:
                http_request.send_error(401)
                return
            content = f"The file {PAGES[page]}\n".encode()
            http_request.wfile.write(b"HTTP/1.1 200 OK\r\nContent-disposition: filename=%s\r\nContent-Length: %d\r\n"
                                     b"Connection: close\r\n\r\n" % (PAGES[page].encode(), len(content)) + content)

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
