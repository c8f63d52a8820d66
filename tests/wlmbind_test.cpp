// What requests to the domain manager look like on the wire, and how the objects of its messages live. All
// XML is written out, so that a slip in the interface's description shows.
#include "wlmbindH.h"

#include <gtest/gtest.h>
#include <regex>
#include <sstream>

using namespace wlmbind;

// Answers are read, copied and deleted by type id. The ids are those of wlm.h's order.
static_assert(SOAP_TYPE_wlmbind__tswlm__userLogIn == 264);

namespace {

// A context that keeps what it sends.
struct Wire : soap {
    Wire()
    {
        fopen = [](soap *context, const char *url, const char *, int) {
            static_cast<Wire *>(context)->endpoint = url;
            return SOAP_SOCKET(0); // any valid number: nothing below uses it
        };
        fsend = [](soap *context, const char *text, size_t size) {
            static_cast<Wire *>(context)->sent.append(text, size);
            return SOAP_OK;
        };
        fclose = [](soap *context) {
            context->socket = SOAP_INVALID_SOCKET;
            return SOAP_OK;
        };
    }

    ~Wire()
    {
        soap_destroy(this);
        soap_end(this);
    }

    // What was sent, without HTTP's header, the XML declaration and the declared namespaces.
    std::string xml() const
    {
        const std::string text = sent.substr(sent.find("?>\n") + 3);
        return std::regex_replace(text, std::regex(" xmlns:[^ >]*|\r?\n$"), "");
    }

    std::string endpoint, sent;
};

// The object as an element, written by its type id.
template <class Class>
std::string written(const Class &object)
{
    Wire wire;
    soap_begin_send(&wire);
    soap_putelement(&wire, &object, "x", 0, int(object.soap_type()));
    soap_end_send(&wire);
    return wire.xml();
}

TEST(WlmRequest, IsASoap12MessageWithTheOperationsAction)
{
    Wire wire;
    _tswlm__userLogIn request;
    // Without a response object a call ends when the request is sent.
    ASSERT_EQ(soap_call___tswlm__userLogIn(&wire, nullptr, nullptr, &request, nullptr), SOAP_OK);

    EXPECT_EQ(wire.endpoint, "https://127.0.0.1:18081");
    const size_t end = wire.sent.find("\r\n\r\n") + 4;
    const std::string http = wire.sent.substr(0, end), body = wire.sent.substr(end);
    const std::string action =
        "\"http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceModel/wlmPortType/userLogIn\"\r\n";
    EXPECT_NE(http.find("Content-Type: application/soap+xml; charset=utf-8; action=" + action), http.npos)
        << http;
    EXPECT_NE(http.find("SOAPAction: " + action), http.npos) << http;
    EXPECT_NE(http.find("Content-Length: " + std::to_string(body.size()) + "\r\n"), http.npos) << http;

    EXPECT_EQ(body, "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n"
                    "<SOAP-ENV:Envelope"
                    " xmlns:SOAP-ENV=\"http://www.w3.org/2003/05/soap-envelope\""
                    " xmlns:SOAP-ENC=\"http://www.w3.org/2003/05/soap-encoding\""
                    " xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\""
                    " xmlns:xsd=\"http://www.w3.org/2001/XMLSchema\""
                    " xmlns:wsu=\"http://docs.oasis-open.org/wss/2004/01/"
                    "oasis-200401-wss-wssecurity-utility-1.0.xsd\""
                    " xmlns:wsse=\"http://docs.oasis-open.org/wss/2004/01/"
                    "oasis-200401-wss-wssecurity-secext-1.0.xsd\""
                    " xmlns:tsfk=\"tsfk.xsd\""
                    " xmlns:tswlm=\"http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceModel\""
                    " xmlns:tswld=\"http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceDomain\""
                    " xmlns:ds=\"http://www.w3.org/2000/09/xmldsig#\">"
                    "<SOAP-ENV:Body><tswlm:userLogIn>"
                    "<tswlm:username/>"
                    "<tswlm:password xsi:nil=\"true\"/>"
                    "<tswlm:breakLockedSession>false</tswlm:breakLockedSession>"
                    "<tswlm:fwMode/>"
                    "</tswlm:userLogIn></SOAP-ENV:Body></SOAP-ENV:Envelope>\r\n");
}

TEST(WlmRequest, CarriesTheSessionAndItsDefaults)
{
    char key[] = "a<&b";
    _tswlm__TsWlmSessionKeyToken token;
    _wsse__Security security;
    SOAP_ENV__Header header;
    security.tswlm__TsWlmSessionKeyToken = &token;
    header.wsse__Security = &security;
    _tswld__showManagedObjects request;

    std::istringstream names("EnetModulePorts FcModulePorts FcLogicalPorts FcFabrics FcSlices FcBayGroups "
                             "DeviceBays Servers Enclosures EnetWlModuleG1s FcWlModuleG1s UnknownModules "
                             "ServerWlProfiles SharedNetworks Networks SharedUplinkSets FcPortStatistics "
                             "EnetPortStatistics LogFiles EnetUniqueInformation FcUniqueInformation "
                             "ProfileUniqueInformation EnetNetworkInformation InterconnectInformation "
                             "NetworkAccessGroups");
    std::string selectors;
    for (std::string name; names >> name;)
        selectors += "<tswld:show" + name + ">false</tswld:show" + name + ">";

    const std::pair<char *, std::string> keys[] = {
        {key, "<tswlm:wlmSessionKey>a&lt;&amp;b</tswlm:wlmSessionKey>"},
        {nullptr, "<tswlm:wlmSessionKey xsi:nil=\"true\"/>"},
    };
    for (const auto &[text, element] : keys) {
        Wire wire;
        wire.header = &header;
        token.wlmSessionKey = text;
        ASSERT_EQ(
            soap_call___tswlm__showManagedObjects(&wire, "https://[fe80::1]/wl", nullptr, &request, nullptr),
            SOAP_OK);
        EXPECT_EQ(wire.xml(), "<SOAP-ENV:Envelope><SOAP-ENV:Header>"
                              "<wsse:Security SOAP-ENV:mustUnderstand=\"true\"><tswlm:TsWlmSessionKeyToken>" +
                                  element +
                                  "</tswlm:TsWlmSessionKeyToken></wsse:Security></SOAP-ENV:Header>"
                                  "<SOAP-ENV:Body><tswld:showManagedObjects>"
                                  "<tswld:id/>"
                                  "<tswld:idType>MatchById</tswld:idType>"
                                  "<tswld:depth>0</tswld:depth>"
                                  "<tswld:returnAsXml>false</tswld:returnAsXml>"
                                  "<tswld:fwMode/>"
                                  "<tswld:logFileName>WLM_USER</tswld:logFileName>"
                                  "<tswld:logFileLength>0</tswld:logFileLength>" +
                                  selectors +
                                  "</tswld:showManagedObjects></SOAP-ENV:Body></SOAP-ENV:Envelope>");
    }
}

TEST(WlmWriting, Notations)
{
    // Values with defaults, and an empty element
    EXPECT_EQ(written(_tswlm__getDomainMode{}), "<tswlm:getDomainMode></tswlm:getDomainMode>");
    EXPECT_EQ(written(_tswlm__refreshStatus{}), "<tswlm:refreshStatus><tswlm:type>EnetModule</tswlm:type>"
                                                "<tswlm:id>all</tswlm:id></tswlm:refreshStatus>");

    // A list of enumeration values, one of them unknown
    tswlm__ArrayOfWlObjectType types;
    types.target = {tswlm__WlObjectType__DOMAIN, tswlm__WlObjectType(99)};
    EXPECT_EQ(written(types), "<x xsi:type=\"tswlm:ArrayOfWlObjectType\"><tswlm:target>DOMAIN</tswlm:target>"
                              "<tswlm:target>99</tswlm:target></x>");

    // An attribute
    char id[] = "\"1\"";
    tswlm__TsWlmSessionKeyToken token;
    token.wlmSessionKey = "key";
    token.wsu__Id = id;
    EXPECT_EQ(written(token), "<x xsi:type=\"tswlm:TsWlmSessionKeyToken\" wsu:Id=\"&quot;1&quot;\">"
                              "<tswlm:wlmSessionKey>key</tswlm:wlmSessionKey></x>");

    // Lists in a list, optional members, and an object that stands in two places: written in full in both
    tswld__FcPortSpeedConfig speed = tswld__FcPortSpeedConfig__8;
    tswld__FcPortConfig fast, automatic;
    fast.speed = &speed;
    tswld__FcLogicalPortConfig first, second;
    first.id = "p1";
    first.port = &fast;
    second.id = "p2";
    second.port = &automatic;
    tswld__ArrayOfFcLogicalPortConfig ports;
    ports.full_list = true;
    ports.logicalPort = {&first, nullptr, &second};
    std::string name = "SAN";
    tswld__FcFabricConfig one, other;
    one.displayName = &name;
    one.ioBay = 3;
    one.logicalPorts = other.logicalPorts = &ports;
    tswld__ArrayOfFcFabricConfig fabrics;
    fabrics.fabric = {&one, &other};
    const std::string inner = "<tswld:logicalPorts><tswld:full-list>true</tswld:full-list>"
                              "<tswld:logicalPort><tswld:id>p1</tswld:id>"
                              "<tswld:port><tswld:speed>8</tswld:speed></tswld:port></tswld:logicalPort>"
                              "<tswld:logicalPort><tswld:id>p2</tswld:id><tswld:port></tswld:port>"
                              "</tswld:logicalPort></tswld:logicalPorts>";
    EXPECT_EQ(written(fabrics), "<x xsi:type=\"tswld:ArrayOfFcFabricConfig\">"
                                "<tswld:full-list>false</tswld:full-list>"
                                "<tswld:fabric><tswld:displayName>SAN</tswld:displayName>"
                                "<tswld:ioBay>3</tswld:ioBay>" +
                                    inner + "</tswld:fabric><tswld:fabric><tswld:ioBay>0</tswld:ioBay>" +
                                    inner + "</tswld:fabric></x>");
}

// The context owns what is allocated by type id. The sanitizers tell when it deletes the wrong type.
TEST(WlmObjects, AreAllocatedCopiedAndDeletedByTypeId)
{
    Wire wire;
    const auto make = [&wire](auto type) {
        using Class = decltype(type);
        size_t size = 0;
        auto *object = static_cast<Class *>(wlmbind_instantiate(&wire, int(type.soap_type()), "", "", &size));
        EXPECT_EQ(size, sizeof(Class));
        EXPECT_EQ(object->soap, &wire);
        return object;
    };
    EXPECT_EQ(make(_tswld__showDomainOverviewResponse())->numberOfEnclosures, -2);
    EXPECT_EQ(wlmbind_instantiate(&wire, 2000, "", "", nullptr), nullptr);

    auto *source = make(tswld__ArrayOfFcFabricConfig()), *target = make(tswld__ArrayOfFcFabricConfig());
    source->fabric = {make(tswld__FcFabricConfig())};
    const int type = int(source->soap_type());
    wlmbind_finsert(&wire, type, type, target, 0, source, nullptr);
    EXPECT_EQ(target->fabric, source->fabric) << "a copy refers to the same objects";
}

} // namespace
