// What calls to the enclosure controller look like on the wire, and what they make of its answers. All XML is
// written out, with other prefixes in the answers, so that a slip in the interface's description shows.
#include "fkbind.h"

#include <functional>
#include <gtest/gtest.h>
#include <sstream>

using namespace fkbind;

// The runtime copies the id of an element onto itself, which is harmless.
extern "C" const char *__asan_default_suppressions()
{
    return "interceptor_via_fun:soap_id_enter";
}

static char *text(const char *constant)
{
    return const_cast<char *>(constant);
}

static std::string repeat(const std::string &part, int times)
{
    std::string all;
    while (times--)
        all += part;
    return all;
}

static const char *const soap11 = "http://schemas.xmlsoap.org/soap/envelope/";
static const char *const soap12 = "http://www.w3.org/2003/05/soap-envelope";

static std::string envelope(const std::string &body, const std::string &header = "",
                            const char *soapNamespace = soap12)
{
    return std::string("<E:Envelope xmlns:E='") + soapNamespace +
           "' xmlns:t='tsfk.xsd' xmlns:i='http://www.w3.org/2001/XMLSchema-instance' "
           "xmlns:s='http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-secext-1.0.xsd'>" +
           header + "<E:Body>" + body + "</E:Body></E:Envelope>";
}

// A context that talks to two texts in place of a controller.
struct Controller : soap {
    explicit Controller(const std::string &xml = "")
    {
        os = &request;
        is = &answer;
        answers(xml);
    }
    ~Controller()
    {
        soap_destroy(this);
        soap_end(this);
    }

    void answers(const std::string &xml)
    {
        answer.clear();
        answer.str(xml);
    }

    // Calls an operation with its parameters, the response last.
    template <class Operation, class... Parameters>
    int call(Operation operation, Parameters... parameters)
    {
        return operation(this, "", "", parameters...);
    }

    // The request without the envelope's start, which declares the namespaces, and its end.
    std::string sent() const
    {
        std::string all = request.str();
        size_t content = all.find('>', all.find("<SOAP-ENV:Envelope")) + 1;
        return all.substr(content, all.rfind("</SOAP-ENV:Envelope>") - content);
    }

    std::ostringstream request;
    std::istringstream answer;
};

// A request of each notation. Without a response record a call ends when the request is sent.
TEST(FkRequest, IsWrittenAsTheControllerExpects)
{
    struct {
        std::function<int(Controller &)> call;
        std::string body;
    } cases[] = {
        {[](Controller &fk) { return fk.call(soap_call_tsfk__getVlanInfo, nullptr); },
         "<tsfk:getVlanInfo></tsfk:getVlanInfo>"},
        {[](Controller &fk) {
             return fk.call(soap_call_tsfk__setUserFullname, text("<R&D>"), nullptr, nullptr);
         },
         "<tsfk:setUserFullname><tsfk:username>&lt;R&amp;D&gt;</tsfk:username>"
         "<tsfk:fullname xsi:nil=\"true\"/></tsfk:setUserFullname>"},
        {[](Controller &fk) {
             return fk.call(soap_call_tsfk__setInterconnectTrayVendorInfoBlock, 3, 16, nullptr, nullptr);
         },
         "<tsfk:setInterconnectTrayVendorInfoBlock><tsfk:bayNumber>3</tsfk:bayNumber>"
         "<tsfk:blockNumber>16</tsfk:blockNumber></tsfk:setInterconnectTrayVendorInfoBlock>"},
        {[](Controller &fk) {
             return fk.call(soap_call_tsfk__setUserBayAcl, text("u"), tsfk__userAcl__OPERATOR, nullptr);
         },
         "<tsfk:setUserBayAcl><tsfk:username>u</tsfk:username><tsfk:acl>OPERATOR</tsfk:acl></"
         "tsfk:setUserBayAcl>"},
        {[](Controller &fk) {
             _tsfk__bayAccess trays[2];
             trays[0].bayNumber = 1;
             trays[0].access = xsd__boolean__true;
             trays[1].bayNumber = 200;
             trays[1].access = xsd__boolean__false;
             _tsfk__extraData extra;
             extra.name = text("n");
             extra.__item = text("v");
             _tsfk__enclosureBaysSelection bays;
             soap_default__tsfk__enclosureBaysSelection(&fk, &bays);
             bays.interconnectTrayBays = {2, trays};
             bays.__sizeextraData = 1;
             bays.extraData = &extra;
             return fk.call(soap_call_tsfk__addUserBayAccess, text("u"), bays, nullptr);
         },
         "<tsfk:addUserBayAccess><tsfk:username>u</tsfk:username><tsfk:bays><tsfk:fkAccess>false</"
         "tsfk:fkAccess>"
         "<tsfk:bladeBays></tsfk:bladeBays><tsfk:interconnectTrayBays>"
         "<tsfk:interconnectTray><tsfk:bayNumber>1</tsfk:bayNumber><tsfk:access>true</tsfk:access>"
         "</tsfk:interconnectTray>"
         "<tsfk:interconnectTray><tsfk:bayNumber>200</tsfk:bayNumber><tsfk:access>false</tsfk:access>"
         "</tsfk:interconnectTray></tsfk:interconnectTrayBays>"
         "<tsfk:extraData tsfk:name=\"n\">v</tsfk:extraData></tsfk:bays></tsfk:addUserBayAccess>"},
        {[](Controller &fk) { return fk.call(soap_call_tsfk__generateCsr, 2, nullptr, nullptr); },
         "<tsfk:generateCsr><tsfk:bayNumber>2</tsfk:bayNumber><tsfk:certificateData xsi:nil=\"true\"/>"
         "</tsfk:generateCsr>"},
        {[](Controller &fk) {
             unsigned char bytes[] = {0, 255, 16};
             xsd__base64Binary file;
             soap_default_xsd__base64Binary(&fk, &file);
             file.__ptr = bytes;
             file.__size = sizeof bytes;
             return fk.call(soap_call_tsfk__uploadFile, tsfk__fileType__FIRMWARE_USCOREIMAGE, file, nullptr);
         },
         "<tsfk:uploadFile><tsfk:fileType>FIRMWARE_IMAGE</tsfk:fileType><tsfk:file>AP8Q</tsfk:file>"
         "</tsfk:uploadFile>"},
    };
    for (auto &[call, body] : cases) {
        Controller fk;
        EXPECT_EQ(call(fk), 0);
        EXPECT_EQ(fk.sent(), "<SOAP-ENV:Body>" + body + "</SOAP-ENV:Body>");
        for (std::string declaration : {std::string("SOAP-ENV=\"") + soap12, std::string("tsfk=\"tsfk.xsd")})
            EXPECT_NE(fk.request.str().find(" xmlns:" + declaration + "\""), std::string::npos);
    }
}

TEST(FkSession, TravelsInTheHeaderAndIsReplacedByTheAnswers)
{
    Controller fk(envelope("<t:userLogOutResponse/>"));
    _tsfk__TsFkSessionKeyToken token;
    token.wsu__Id = nullptr;
    token.fkSessionKey = text("4711");
    _wsse__Security security;
    security.tsfk__TsFkSessionKeyToken = &token;
    SOAP_ENV__Header header;
    header.wsse__Security = &security;
    fk.header = &header;
    _tsfk__userLogOutResponse response;
    ASSERT_EQ(fk.call(soap_call_tsfk__userLogOut, &response), 0);
    EXPECT_EQ(fk.sent(),
              "<SOAP-ENV:Header><wsse:Security><tsfk:TsFkSessionKeyToken>"
              "<tsfk:fkSessionKey>4711</tsfk:fkSessionKey></tsfk:TsFkSessionKeyToken></wsse:Security>"
              "</SOAP-ENV:Header><SOAP-ENV:Body><tsfk:userLogOut></tsfk:userLogOut></SOAP-ENV:Body>");
    EXPECT_EQ(fk.header, nullptr);
    EXPECT_STREQ(response.returnCodeOk, "");

    // The caller's own records stay as they are.
    fk.header = &header;
    fk.answers(
        envelope("<t:userLogOutResponse/>",
                 "<E:Header><t:news/><s:Security><t:TsFkSessionKeyToken><t:fkSessionKey>4712</t:fkSessionKey>"
                 "</t:TsFkSessionKeyToken></s:Security></E:Header>"));
    ASSERT_EQ(fk.call(soap_call_tsfk__userLogOut, &response), 0);
    EXPECT_STREQ(fk.header->wsse__Security->tsfk__TsFkSessionKeyToken->fkSessionKey, "4712");
    EXPECT_STREQ(token.fkSessionKey, "4711");

    fk.answers(envelope("<t:userLogOutResponse/>", "<E:Header><t:news E:mustUnderstand='true'/></E:Header>"));
    EXPECT_EQ(fk.call(soap_call_tsfk__userLogOut, &response), SOAP_MUSTUNDERSTAND);
}

TEST(FkAnswer, HoldsNestedListsAndAttributes)
{
    Controller fk(envelope(R"(<t:getVlanInfoResponse><t:vlanInfo>
        <t:extraData t:name='first'>1</t:extraData>
        <t:portArray>
            <t:port t:portNumber='7' t:bayNumber='2' t:deviceType='x'><t:portVlanId>65535</t:portVlanId></t:port>
        </t:portArray>
        <t:unheardOf><t:vlanEnable>9</t:vlanEnable></t:unheardOf>
        <t:vlanEnable>1</t:vlanEnable>
        <t:vlanEnable>0</t:vlanEnable>
        <t:cfgArray>
            <t:cfg><t:vlanId>1</t:vlanId><t:vlanName>a &lt; b</t:vlanName></t:cfg>
            <t:cfg><t:vlanName i:nil='true'/></t:cfg>
            <t:cfg><t:vlanName></t:vlanName></t:cfg>
        </t:cfgArray>
        <t:extraData t:name='second'/>
    </t:vlanInfo></t:getVlanInfoResponse>)"));
    _tsfk__getVlanInfoResponse response;
    ASSERT_EQ(fk.call(soap_call_tsfk__getVlanInfo, &response), 0);
    _tsfk__vlanInfo &vlan = response.vlanInfo;
    EXPECT_EQ(vlan.vlanEnable, 1); // the first one counts, and none of an unknown record
    ASSERT_EQ(vlan.cfgArray.__sizecfg, 3);
    EXPECT_EQ(vlan.cfgArray.cfg[0].vlanId, 1);
    EXPECT_STREQ(vlan.cfgArray.cfg[0].vlanName, "a < b");
    EXPECT_EQ(vlan.cfgArray.cfg[1].vlanName, nullptr);
    EXPECT_STREQ(vlan.cfgArray.cfg[2].vlanName, "");
    ASSERT_EQ(vlan.portArray.__sizeport, 1);
    EXPECT_EQ(vlan.portArray.port->portNumber, 7);
    EXPECT_EQ(vlan.portArray.port->bayNumber, 2);
    EXPECT_STREQ(vlan.portArray.port->deviceType, "x");
    EXPECT_EQ(vlan.portArray.port->portVlanId, 65535);
    ASSERT_EQ(vlan.__sizeextraData, 2);
    EXPECT_STREQ(vlan.extraData[0].name, "first");
    EXPECT_STREQ(vlan.extraData[0].__item, "1");
    EXPECT_STREQ(vlan.extraData[1].name, "second");
}

// Texts and numbers of a single element, and what the whole answer makes of them.
TEST(FkAnswer, AcceptsWhatNewerFirmwareMaySendAndRefusesNonsense)
{
    struct {
        std::string element;
        int error, bay, power, fault;
    } cases[] = {
        {"<t:bayNumber>200</t:bayNumber>", 0, 200, 0, 0},
        {"<t:bayNumber>-5</t:bayNumber>", 0, -5, 0, 0},
        {"<t:bayNumber>256</t:bayNumber>", SOAP_LENGTH, 0, 0, 0},
        {"<t:bayNumber>2x</t:bayNumber>", SOAP_TYPE, 0, 0, 0},
        {"<t:powered> POWER_ON </t:powered>", 0, 0, tsfk__power__POWER_USCOREON, 0},
        {"<t:powered>POWER_HALF</t:powered>", 0, 0, 0, 0},
        {"<t:powered/>", 0, 0, 0, 0},
        {"<t:powered>77</t:powered>", 0, 0, 77, 0},
        {"<t:powered>7x</t:powered>", SOAP_TYPE, 0, 0, 0},
        {"<t:cpuFault>1</t:cpuFault>", 0, 0, 0, 1},
        {"<t:cpuFault>yes</t:cpuFault>", 0, 0, 0, 0},
        {"<t:cpuFault>2</t:cpuFault>", SOAP_TYPE, 0, 0, 0},
    };
    for (auto &[element, error, bay, power, fault] : cases) {
        SCOPED_TRACE(element);
        Controller fk(envelope("<t:getInterconnectTrayStatusResponse><t:interconnectTrayStatus>" + element +
                               "</t:interconnectTrayStatus></t:getInterconnectTrayStatusResponse>"));
        _tsfk__getInterconnectTrayStatusResponse response;
        EXPECT_EQ(fk.call(soap_call_tsfk__getInterconnectTrayStatus, 1, &response), error);
        if (!error) {
            EXPECT_EQ(response.interconnectTrayStatus.bayNumber, bay);
            EXPECT_EQ(response.interconnectTrayStatus.powered, power);
            EXPECT_EQ(response.interconnectTrayStatus.cpuFault, fault);
        }
    }
}

TEST(FkAnswer, TellsTheChoice)
{
    Controller fk(envelope(R"(<t:getAllEventsResponse><t:eventInfoArray>
        <t:eventInfo><t:event>EVENT_VLAN_INFO_CHANGED</t:event><t:eventTimeStamp>noon</t:eventTimeStamp>
            <t:message>hello</t:message><t:queueSize>3</t:queueSize></t:eventInfo>
        <t:eventInfo><t:lcdInfo><t:name>panel</t:name></t:lcdInfo></t:eventInfo>
        <t:eventInfo><t:unheardOf/></t:eventInfo>
    </t:eventInfoArray></t:getAllEventsResponse>)"));
    _tsfk__getAllEventsResponse response;
    ASSERT_EQ(fk.call(soap_call_tsfk__getAllEvents, 1, xsd__boolean__false, xsd__boolean__false, &response),
              0);
    ASSERT_EQ(response.eventInfoArray.__sizeeventInfo, 3);
    _tsfk__eventInfo *events = response.eventInfoArray.eventInfo;
    EXPECT_EQ(events[0].event, 8208);
    EXPECT_STREQ(events[0].eventTimeStamp, "noon");
    EXPECT_EQ(events[0].queueSize, 3);
    EXPECT_EQ(events[0].__union_eventInfo, SOAP_UNION__tsfk__union_eventInfo_message);
    EXPECT_STREQ(events[0].union_eventInfo.message, "hello");
    EXPECT_EQ(events[1].__union_eventInfo, SOAP_UNION__tsfk__union_eventInfo_lcdInfo);
    EXPECT_STREQ(events[1].union_eventInfo.lcdInfo.name, "panel");
    EXPECT_EQ(events[2].__union_eventInfo, 0);

    fk.answers(envelope("<t:tsqUpdateDeviceResponse/>"));
    _tsfk__tsqUpdateDeviceResponse update;
    ASSERT_EQ(fk.call(soap_call_tsfk__tsqUpdateDevice, text("show"), &update), 0);
    EXPECT_EQ(update.__union_tsqUpdateDeviceResponse, 0);
}

TEST(FkAnswer, FollowsReferences)
{
    Controller fk(envelope(
        "<t:getInterconnectTrayStatusResponse><t:interconnectTrayStatus>"
        "<t:diagnosticChecksEx><t:diagnosticData t:name='n'>ERROR</t:diagnosticData></t:diagnosticChecksEx>"
        "<t:ports href='#p'/></t:interconnectTrayStatus></t:getInterconnectTrayStatusResponse>"
        "<t:portEnabledArray id='p'><t:port><t:portNumber>4</t:portNumber></t:port></t:portEnabledArray>",
        "", soap11));
    _tsfk__getInterconnectTrayStatusResponse response;
    ASSERT_EQ(fk.call(soap_call_tsfk__getInterconnectTrayStatus, 1, &response), 0);
    ASSERT_EQ(response.interconnectTrayStatus.ports.__sizeport, 1);
    EXPECT_EQ(response.interconnectTrayStatus.ports.port->portNumber, 4);
    EXPECT_EQ(response.interconnectTrayStatus.diagnosticChecksEx.diagnosticData->__item,
              tsfk__diagnosticStatus__ERROR);
}

TEST(FkAnswer, MayLackItsValue)
{
    xsd__boolean exists = xsd__boolean__true;
    Controller without(envelope("<t:userExistsResponse/>"));
    EXPECT_EQ(without.call(soap_call_tsfk__userExists, text("u"), &exists), 0);
    EXPECT_FALSE(exists);
    Controller with(
        envelope("<t:userExistsResponse><t:userExists>true</t:userExists></t:userExistsResponse>"));
    EXPECT_EQ(with.call(soap_call_tsfk__userExists, text("u"), &exists), 0);
    EXPECT_TRUE(exists);
}

TEST(FkFault, IsReadInBothVersions)
{
    _tsfk__userLogInResponse response;
    Controller fk(envelope(
        "<E:Fault><E:Code><E:Value>E:Sender</E:Value><E:Subcode><E:Value>s:FailedAuthentication</E:Value>"
        "</E:Subcode></E:Code><E:Reason><E:Text>who?</E:Text><E:Text>wer?</E:Text></"
        "E:Reason><E:Detail><t:faultInfo>"
        "<t:errorText>no such user</t:errorText></t:faultInfo></E:Detail></E:Fault>"));
    EXPECT_NE(fk.call(soap_call_tsfk__userLogIn, text("u"), text("p"), &response), 0);
    ASSERT_NE(fk.fault, nullptr);
    EXPECT_STREQ(fk.fault->SOAP_ENV__Code->SOAP_ENV__Subcode->SOAP_ENV__Value, "wsse:FailedAuthentication");
    EXPECT_STREQ(fk.fault->SOAP_ENV__Reason->SOAP_ENV__Text, "who?");
    ASSERT_EQ(fk.fault->SOAP_ENV__Detail->__type, SOAP_TYPE__tsfk__faultInfo);
    EXPECT_STREQ(static_cast<_tsfk__faultInfo *>(fk.fault->SOAP_ENV__Detail->fault)->errorText,
                 "no such user");

    fk.answers(envelope("<E:Fault><faultcode>E:Client</faultcode><faultstring>old</faultstring></E:Fault>",
                        "", soap11));
    EXPECT_NE(fk.call(soap_call_tsfk__userLogIn, text("u"), text("p"), &response), 0);
    EXPECT_STREQ(fk.fault->faultstring, "old");
    EXPECT_EQ(fk.fault->SOAP_ENV__Code, nullptr);
}

// Every record that can be made by its type id is given back in the form it was made in: the sanitizers
// watch.
TEST(FkTypes, AreAllocatedByIdAndDeletedWithTheContext)
{
    Controller fk;
    for (int id :
         {SOAP_TYPE_xsd__base64Binary, SOAP_TYPE_SOAP_ENV__Header, SOAP_TYPE__tsfk__eventInfo, 1794, 1801})
        EXPECT_NE(fkbind_instantiate(&fk, id, "", "", nullptr), nullptr) << id;
    for (int id : {0, SOAP_TYPE_xsd__boolean, SOAP_TYPE_PointerTo_tsfk__extraData, 1802})
        EXPECT_EQ(fkbind_instantiate(&fk, id, "", "", nullptr), nullptr) << id;
    for (int id = 0; id < 1802; id++)
        fkbind_instantiate(&fk, id, "", "", nullptr);
    ASSERT_NE(soap_new__tsfk__eventInfo(&fk, 5), nullptr);
}

TEST(FkTypes, AreReadByNameAndWrittenById)
{
    const std::string start = "<x xmlns:t='tsfk.xsd' xmlns:i='http://www.w3.org/2001/XMLSchema-instance'>";
    struct {
        std::string element;
        int id;
        std::string written;
    } cases[] = {
        {"<t:presence>ABSENT</t:presence>", 37, "<y xsi:type=\"tsfk:presence\">ABSENT</y>"},
        {"<t:bayArray><t:bay>1</t:bay><t:bay>-2</t:bay></t:bayArray>", 60,
         "<tsfk:bayArray><tsfk:bay>1</tsfk:bay><tsfk:bay>-2</tsfk:bay></tsfk:bayArray>"},
        {"<t:any i:type='t:getVlanInfo'/>", 1416, "<y xsi:type=\"tsfk:getVlanInfo\"></y>"},
        {"<t:unheardOf/>", 0, ""},
    };
    for (auto &[element, id, written] : cases) {
        SCOPED_TRACE(element);
        Controller fk(start + element + "</x>");
        ASSERT_EQ(soap_begin_recv(&fk), 0);
        ASSERT_EQ(soap_element_begin_in(&fk, "x", 0, nullptr), 0);
        int found = 0;
        void *value = soap_getelement(&fk, nullptr, &found);
        EXPECT_EQ(found, id);
        EXPECT_EQ(value != nullptr, id != 0);
        soap_set_version(&fk, 2);
        ASSERT_EQ(soap_begin_send(&fk) || soap_envelope_begin_out(&fk), 0);
        EXPECT_EQ(soap_putelement(&fk, value, "y", 0, id), 0);
        ASSERT_EQ(soap_envelope_end_out(&fk) || soap_end_send(&fk), 0);
        EXPECT_EQ(fk.sent(), written);
    }
}

TEST(FkHostileAnswer, EndsTheCallWithAnError)
{
    const std::string good =
        envelope("<t:getUserInfoResponse><t:userInfo><t:fullname id='n'>name</t:fullname><t:bayPermissions>"
                 "<t:bladeBays><t:blade><t:bayNumber>1</t:bayNumber></t:blade></t:bladeBays>"
                 "</t:bayPermissions></t:userInfo></t:getUserInfoResponse>");
    auto call = [](const std::string &xml) {
        Controller fk(xml);
        _tsfk__getUserInfoResponse response;
        return fk.call(soap_call_tsfk__getUserInfo, text("u"), &response);
    };
    ASSERT_EQ(call(good), 0);
    for (size_t length = 0; length < good.size(); length++)
        EXPECT_NE(call(good.substr(0, length)), 0) << good.substr(0, length);

    auto inside = [](const std::string &content) {
        return envelope("<t:getUserInfoResponse><t:userInfo>" + content +
                            "</t:userInfo></t:getUserInfoResponse>",
                        "", soap11);
    };
    const std::string cases[] = {
        envelope(""),
        envelope("<t:getVlanInfoResponse/>"),
        envelope("<E:Fault/>"),
        envelope("<E:Fault><E:Code>" + repeat("<E:Subcode>", 100000) + "</E:Code></E:Fault>"),
        inside(repeat("<t:x>", 100000)),
        inside("<t:bayPermissions><t:bladeBays>" + repeat("<t:blade/>", 100001) +
               "</t:bladeBays></t:bayPermissions>"),
        inside("<t:fullname id='a'>x</t:fullname><t:bayPermissions href='#a'/>"),
        inside("<t:bayPermissions href='#nowhere'/>"),
    };
    for (const std::string &xml : cases)
        EXPECT_NE(call(xml), 0) << xml.substr(0, 600);

    // An entity that the answer defines itself reads as one character, so none can grow or name a file.
    Controller fk("<!DOCTYPE x [<!ENTITY a SYSTEM '/etc/hostname'><!ENTITY b '&a;&a;'>]>" +
                  inside("<t:fullname>[&a;&b;]</t:fullname>"));
    _tsfk__getUserInfoResponse response;
    ASSERT_EQ(fk.call(soap_call_tsfk__getUserInfo, text("u"), &response), 0);
    EXPECT_STREQ(response.userInfo.fullname, "[\x7F\x7F]");
}
