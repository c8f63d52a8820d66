"""The enclosure controller: enclosure and module inventory, user accounts, module power, and the
vendor-information blocks that it shares with each module."""
from device import elements, Fault, SoapDevice
import mailbox


class Controller(SoapDevice):
    name = "controller"
    paths = ("/tsfk",)
    prefixes = {"tsfk": "tsfk.xsd"}
    without_session = ("getSoapInterfaceInfo", "userLogIn")

    def __init__(self, description, record):
        super().__init__(description, record)
        self.bays = description["bays"]
        self.users = {name: {"password": password, "fullname": ""}
                      for name, password in self.description["users"].items()}
        self.blocks = {number: mailbox.blocks_of(number, bay, record) for number, bay in self.bays.items()}
        self.powered = {number: bay.get("powered", True) for number, bay in self.bays.items()}

    def bay(self, request):
        return self.bays.get(request["bayNumber"])

    # --- the enclosure and its controllers

    def getSoapInterfaceInfo(self, request, key):
        return ("<soapInterfaceInfo>" +
                elements(version=self.description["interface"], name=self.description["product"]) +
                "</soapInterfaceInfo>")

    def getEnclosureInfo(self, request, key):
        enclosure = self.description["enclosure"]
        return ("<enclosureInfo>" +
                elements(enclosureName=enclosure["enclosureName"], interconnectTrayBays=8, name=enclosure["name"],
                         serialNumber=enclosure["serialNumber"]) +
                "</enclosureInfo>")

    def getFkWlmMode(self, request, key):
        name = self.description["wlmDomainName"]
        return "<wlmMode>" + elements(isWlmMode=bool(name), wlmDomainName=name) + "</wlmMode>"

    def getFkStatus(self, request, key):
        return ("<fkStatus>" + elements(bayNumber=request["bayNumber"], fkRole=self.description["role"]) +
                "</fkStatus>")

    def getFkInfo(self, request, key):
        return ("<fkInfo>" + elements(bayNumber=request["bayNumber"], fwVersion=self.description["firmware"]) +
                "</fkInfo>")

    def getFkNetworkInfo(self, request, key):
        address = self.description["address"] if request["bayNumber"] == self.description["bay"] else "10.0.0.99"
        return ("<fkNetworkInfo>" + elements(bayNumber=request["bayNumber"], ipAddress=address) +
                "</fkNetworkInfo>")

    def getVlanInfo(self, request, key):
        ids = self.description["vlanIds"]
        ports = "".join(f'<port tsfk:portNumber="{place}">{elements(portVlanId=ids.get(str(place), 0))}</port>'
                        for place in range(28))
        return (f"<vlanInfo>{elements(vlanVersion=1, vlanEnable=int(bool(ids)))}<portArray>{ports}</portArray>"
                "</vlanInfo>")

    # --- users; their names are compared without regard to case

    def name_of(self, request):
        """The user's name as it was given first; None when there is no such user."""
        return next((name for name in self.users if name.lower() == request["username"].lower()), None)

    def userLogIn(self, request, key):
        user = self.users.get(self.name_of(request))
        if not user or user["password"] != request["password"]:
            raise Fault("Invalid user name or password", "tsfk:invalidLogin")
        return ("<TsFkSessionKeyToken>" + elements(fkSessionKey=self.open_session(request["username"])) +
                "</TsFkSessionKeyToken>")

    def userLogOut(self, request, key):
        del self.sessions[key]
        return elements(returnCodeOk="")

    def known_user(self, request):
        if not self.name_of(request):
            raise Fault("No such user")
        return self.users[self.name_of(request)]

    def userExists(self, request, key):
        return elements(userExists=self.name_of(request) is not None)

    def addUser(self, request, key):
        if self.name_of(request):
            raise Fault("The user exists")
        self.users[request["username"]] = {"password": request["password"], "fullname": ""}
        return elements(returnCodeOk="")

    def removeUser(self, request, key):
        self.known_user(request)
        del self.users[self.name_of(request)]
        return elements(returnCodeOk="")

    def setUserFullname(self, request, key):
        self.known_user(request)["fullname"] = request["fullname"]
        return elements(returnCodeOk="")

    def getUserInfo(self, request, key):
        return ("<userInfo>" + elements(username=request["username"],
                                        fullname=self.known_user(request)["fullname"]) + "</userInfo>")

    def setUserBayAcl(self, request, key):
        self.known_user(request)
        return elements(returnCodeOk="")

    def addUserBayAccess(self, request, key):
        self.known_user(request)
        return elements(returnCodeOk="")

    # --- interconnect bays

    def getInterconnectTrayStatus(self, request, key):
        bay = self.bay(request)
        powered = "POWER_ON" if self.powered.get(request["bayNumber"]) else "POWER_OFF"
        return ("<interconnectTrayStatus>" +
                elements(bayNumber=request["bayNumber"],
                         operationalStatus=bay["health"] if bay else "OP_STATUS_UNKNOWN",
                         presence="PRESENT" if bay else "ABSENT", powered=powered) +
                "</interconnectTrayStatus>")

    def getInterconnectTrayInfo(self, request, key):
        bay = self.bay(request) or {}
        addresses = "".join(f'<extraData tsfk:name="{name}">{address}</extraData>'
                            for name, address in bay.get("ipv6", {}).items())
        return ("<interconnectTrayInfo>" +
                elements(bayNumber=request["bayNumber"],
                         interconnectTrayType="INTERCONNECT_TRAY_TYPE_" + bay.get("kind", "NO_CONNECTION"),
                         name=bay.get("name", ""), partNumber=bay.get("partNumber", ""),
                         sparePartNumber=bay.get("sparePartNumber", ""), inBandIpAddress=bay.get("address", "")) +
                addresses + "</interconnectTrayInfo>")

    def setInterconnectTrayPower(self, request, key):
        self.powered[request["bayNumber"]] = request["on"] == "true"
        return elements(returnCodeOk="")

    # --- vendor-information blocks, in hexadecimal digits

    def getInterconnectTrayVendorInfoBlock(self, request, key):
        if not self.bay(request):
            raise Fault("The bay is empty")
        blocks = self.blocks[request["bayNumber"]]
        return elements(blockData=blocks.read(int(request["blockNumber"]), int(request["numberOfBytes"])))

    def setInterconnectTrayVendorInfoBlock(self, request, key):
        self.blocks[request["bayNumber"]].write(int(request["blockNumber"]), bytes.fromhex(request["blockData"]))
        return elements(returnCodeOk="")
