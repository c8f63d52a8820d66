// Answers of the domain manager, as XML text, read through the calls that the program makes.
#include "wlmbindH.h"

#include <gtest/gtest.h>
#include <sstream>

using namespace wlmbind;

namespace {

constexpr const char *soap11 = "http://schemas.xmlsoap.org/soap/envelope/";
constexpr const char *soap12 = "http://www.w3.org/2003/05/soap-envelope";

const std::string prefixes = " xmlns:xsi='http://www.w3.org/2001/XMLSchema-instance'"
                             " xmlns:xsd='http://www.w3.org/2001/XMLSchema'"
                             " xmlns:wsse='http://docs.oasis-open.org/wss/2004/01/"
                             "oasis-200401-wss-wssecurity-secext-1.0.xsd'"
                             " xmlns:m='http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceModel'"
                             " xmlns:d='http://" TUVO_WLM_HOST "/qrn/net/wlm/resourceDomain'";

std::string envelope(const std::string &body, const char *version = soap12, const std::string &header = "")
{
    return "<E:Envelope xmlns:E='" + std::string(version) + "'" + prefixes + ">" + header + "<E:Body>" +
           body + "</E:Body></E:Envelope>";
}

std::string repeat(const std::string &text, int times)
{
    std::string all;
    while (times--)
        all += text;
    return all;
}

// A SOAP context whose peer answers with a given text.
struct Peer : soap {
    ~Peer()
    {
        soap_destroy(this);
        soap_end(this);
    }

    void answers(const std::string &xml)
    {
        input.clear();
        input.str(xml);
        is = &input;
        os = &output;
    }

    template <class Request, class Response>
    int call(int (*stub)(soap *, const char *, const char *, Request *, Response *), Response &response,
             const std::string &answer)
    {
        answers(answer);
        Request request;
        return stub(this, "", nullptr, &request, &response);
    }

    int showWlDomain(const std::string &answer)
    {
        return call(soap_call___tswlm__showWlDomain, domain, answer);
    }

    _tswlm__showWlDomainResponse domain;

private:
    std::istringstream input;
    std::ostringstream output;
};

std::string domainResponse(const std::string &content)
{
    return "<m:showWlDomainResponse>" + content + "</m:showWlDomainResponse>";
}

TEST(WlmReading, RecordsListsAndValues)
{
    Peer peer;
    ASSERT_EQ(peer.showWlDomain(envelope(domainResponse(R"(
        <m:wlDomain xsi:type="m:Enclosure">
            <m:newInLaterFirmware><m:id>skipped</m:id>text</m:newInLaterFirmware>
            <m:physcialResourceCollection><m:enclosures>
                <m:item>
                    <m:id>enc0</m:id>
                    <m:enetModules><m:item><m:info><m:bay>1</m:bay></m:info></m:item><m:item/></m:enetModules>
                    <m:fcModules xsi:nil="true"/>
                    <m:status><m:primary>true</m:primary><m:importStatus>IMPORTED</m:importStatus></m:status>
                </m:item>
                <m:item xsi:nil="true"/>
                <m:item><m:id>enc1</m:id></m:item>
            </m:enclosures></m:physcialResourceCollection>
            <m:managedStatus>FROM_LATER_FIRMWARE</m:managedStatus>
            <m:overallStatus> OK </m:overallStatus>
            <m:wlOperationalStatus>4711</m:wlOperationalStatus>
            <m:id>a&lt;b&#x20AC;</m:id>
            <m:id>a second one is skipped</m:id>
            <m:info/>
        </m:wlDomain>)"))),
              SOAP_OK);

    const tswlm__WlDomain &domain = *peer.domain.wlDomain;
    EXPECT_EQ(domain.id, "a<b\xAC"); // one byte for each character, as long as the context asks for no more
    EXPECT_EQ(domain.overallStatus, tswlm__OperationalStatus__OK);
    EXPECT_EQ(domain.managedStatus, 0);
    EXPECT_EQ(int(domain.wlOperationalStatus), 4711);
    EXPECT_EQ(domain.info->wsdlVersion, 1) << "the default of an absent element";
    EXPECT_EQ(domain.status, nullptr);

    const auto &enclosures = domain.physcialResourceCollection->enclosures->item;
    ASSERT_EQ(enclosures.size(), 3u);
    EXPECT_EQ(enclosures[0]->id, "enc0");
    ASSERT_EQ(enclosures[0]->enetModules->item.size(), 2u);
    EXPECT_EQ(enclosures[0]->enetModules->item[0]->info->bay, 1);
    EXPECT_EQ(enclosures[0]->fcModules, nullptr);
    EXPECT_TRUE(enclosures[0]->status->primary);
    EXPECT_EQ(enclosures[0]->status->importStatus, tswlm__ImportStatus__IMPORTED);
    EXPECT_EQ(enclosures[1], nullptr);
    EXPECT_EQ(enclosures[2]->id, "enc1");
}

TEST(WlmReading, AttributesTextTimesAndBytes)
{
    Peer peer;
    _tswlm__getSslCertificateInfoResponse response;
    ASSERT_EQ(peer.call(soap_call___tswlm__getSslCertificateInfo, response, envelope(R"(
        <m:getSslCertificateInfoResponse><m:sslCertificateInfo>
            <m:certificateVersion>-3</m:certificateVersion>
            <m:validFrom>2020-01-02T03:04:05+01:00</m:validFrom>
            <m:extraData m:name="usage">any <m:b>thing</m:b></m:extraData>
        </m:sslCertificateInfo></m:getSslCertificateInfoResponse>)")),
              SOAP_OK);
    const tswlm__x509CertificateInfo &certificate = *response.sslCertificateInfo;
    EXPECT_EQ(certificate.certificateVersion, -3);
    EXPECT_EQ(certificate.validFrom, 1577930645);
    ASSERT_EQ(certificate.extraData.size(), 1u);
    EXPECT_EQ(certificate.extraData[0]->name, "usage");
    EXPECT_EQ(certificate.extraData[0]->__item, "any <m:b>thing</m:b>");
}

// An empty-element tag leaves a value at its default.
TEST(WlmReading, ElementsWithoutContentKeepDefaults)
{
    Peer peer;
    peer.answers("<m:EnetNetworkCollectionConfig" + prefixes +
                 "><m:allowVlanMapping/><m:fastMacCacheFailoverEnabled></m:fastMacCacheFailoverEnabled>"
                 "<m:preferredSharedDLPortSpeedType xsi:nil='true'/></m:EnetNetworkCollectionConfig>");
    ASSERT_EQ(soap_begin_recv(&peer), SOAP_OK);
    tswlm__EnetNetworkCollectionConfig config;
    ASSERT_TRUE(config.soap_in(&peer, nullptr, nullptr));
    EXPECT_TRUE(config.allowVlanMapping);
    EXPECT_FALSE(config.fastMacCacheFailoverEnabled) << "an empty text is no truth";
    EXPECT_EQ(config.preferredSharedDLPortSpeedType, tswld__PreferredPortSpeedType__AUTO);

    _tswld__showDomainOverviewResponse overview;
    ASSERT_EQ(peer.call(soap_call___tswlm__showDomainOverview, overview,
                        envelope("<d:showDomainOverviewResponse><d:isFipsMode/>"
                                 "</d:showDomainOverviewResponse>")),
              SOAP_OK);
    ASSERT_TRUE(overview.isFipsMode);
    EXPECT_FALSE(*overview.isFipsMode) << "a value without a default";
}

// SOAP 1.1 peers may write a value once and refer to it from elsewhere, before or after it.
TEST(WlmReading, References)
{
    Peer peer;
    ASSERT_EQ(peer.showWlDomain(envelope(domainResponse("<m:wlDomain href='#domain'/>") + R"(
        <m:multiRef id="domain">
            <m:id href="#name"/>
            <m:info><m:wsdlVersion href="#seven"/></m:info>
            <m:physcialResourceCollection><m:enclosures>
                <m:item href="#later"/>
                <m:item><m:id>plain</m:id></m:item>
                <m:item id="here"><m:id>in place</m:id></m:item>
                <m:item href="#here"/>
            </m:enclosures></m:physcialResourceCollection>
        </m:multiRef>
        <m:multiRef id="name" xsi:type="xsd:string">shared name</m:multiRef>
        <m:multiRef id="seven" xsi:type="xsd:int">7</m:multiRef>
        <m:multiRef id="later" xsi:type="m:Enclosure"><m:id>elsewhere</m:id></m:multiRef>
        <m:ofNoKnownType/>)",
                                         soap11)),
              SOAP_OK);
    const tswlm__WlDomain &domain = *peer.domain.wlDomain;
    EXPECT_EQ(domain.id, "shared name");
    EXPECT_EQ(domain.info->wsdlVersion, 7);
    const auto &enclosures = domain.physcialResourceCollection->enclosures->item;
    ASSERT_EQ(enclosures.size(), 4u);
    EXPECT_EQ(enclosures[0]->id, "elsewhere");
    EXPECT_EQ(enclosures[1]->id, "plain");
    EXPECT_EQ(enclosures[2]->id, "in place");
    EXPECT_EQ(enclosures[3], enclosures[2]);
}

TEST(WlmReading, FaultsEndInTheContext)
{
    Peer peer;
    EXPECT_NE(peer.showWlDomain(envelope(R"(<E:Fault>
        <E:Code><E:Value>E:Sender</E:Value>
            <E:Subcode><E:Value>wsse:FailedAuthentication</E:Value></E:Subcode></E:Code>
        <E:Reason><E:Text xml:lang="en">Session expired</E:Text>
            <E:Text xml:lang="de">Sitzung abgelaufen</E:Text></E:Reason>
        <E:Detail><m:faultInfo><m:errorCode>9</m:errorCode></m:faultInfo></E:Detail></E:Fault>)")),
              SOAP_OK);
    ASSERT_TRUE(peer.fault && peer.fault->SOAP_ENV__Code && peer.fault->SOAP_ENV__Code->SOAP_ENV__Subcode &&
                peer.fault->SOAP_ENV__Reason);
    EXPECT_STREQ(peer.fault->SOAP_ENV__Code->SOAP_ENV__Subcode->SOAP_ENV__Value, "wsse:FailedAuthentication");
    EXPECT_STREQ(peer.fault->SOAP_ENV__Reason->SOAP_ENV__Text, "Session expired");

    EXPECT_NE(peer.showWlDomain(envelope("<E:Fault><faultcode>E:Client</faultcode>"
                                         "<faultstring>Old style</faultstring></E:Fault>",
                                         soap11)),
              SOAP_OK);
    ASSERT_TRUE(peer.fault);
    EXPECT_STREQ(peer.fault->faultcode, "SOAP-ENV:Client");
    EXPECT_STREQ(peer.fault->faultstring, "Old style");
}

// The enclosure controller's binding reads the headers of both peers, with records of its own.
TEST(WlmReading, SessionHeaderLeavesTheCallersRecordAlone)
{
    Peer peer;
    char key[] = "our key";
    _tswlm__TsWlmSessionKeyToken token;
    token.wlmSessionKey = key;
    _wsse__Security security;
    security.tswlm__TsWlmSessionKeyToken = &token;
    SOAP_ENV__Header header;
    header.wsse__Security = &security;
    peer.header = &header;
    _tswlm__userLogInResponse response;
    ASSERT_EQ(peer.call(soap_call___tswlm__userLogIn, response,
                        envelope("<m:userLogInResponse><m:TsWlmSessionKeyToken><m:wlmSessionKey>new key"
                                 "</m:wlmSessionKey></m:TsWlmSessionKeyToken></m:userLogInResponse>",
                                 soap12,
                                 "<E:Header><wsse:Security E:mustUnderstand='true'><m:TsWlmSessionKeyToken>"
                                 "<m:wlmSessionKey>their key</m:wlmSessionKey></m:TsWlmSessionKeyToken>"
                                 "</wsse:Security></E:Header>")),
              SOAP_OK);
    EXPECT_EQ(response.TsWlmSessionKeyToken->wlmSessionKey, "new key");
    EXPECT_EQ(header.wsse__Security, &security);
    EXPECT_EQ(security.tswlm__TsWlmSessionKeyToken, &token);
}

TEST(WlmReading, RefusedAnswers)
{
    const std::string whole = envelope(domainResponse("<m:wlDomain><m:id>domain</m:id></m:wlDomain>"));
    auto domain = [](const std::string &content) {
        return envelope(domainResponse("<m:wlDomain>" + content + "</m:wlDomain>"));
    };
    auto enclosures = [&](const std::string &items) {
        return domain("<m:physcialResourceCollection><m:enclosures>" + items +
                      "</m:enclosures></m:physcialResourceCollection>");
    };
    const int depth = 10000;
    const struct {
        const char *what;
        std::string answer;
        int error;
    } cases[] = {
        {"nothing", "", SOAP_EOF},
        {"cut off in an element", whole.substr(0, whole.find("</m:id>")), SOAP_EOF},
        {"cut off in a tag", whole.substr(0, whole.find(":wlDomain")), SOAP_EOF},
        {"an empty body", envelope(""), SOAP_NO_TAG},
        {"a number in words", domain("<m:info><m:wsdlVersion>one</m:wsdlVersion></m:info>"), SOAP_TYPE},
        {"a number too large", domain("<m:info><m:wsdlVersion>2147483648</m:wsdlVersion></m:info>"),
         SOAP_TYPE},
        {"a truth value of 2", domain("<m:info><m:demoMode>2</m:demoMode></m:info>"), SOAP_TYPE},
        {"a number with a unit", domain("<m:overallStatus>4x</m:overallStatus>"), SOAP_TYPE},
        {"another type", domain("<m:overallStatus xsi:type='xsd:int'>4</m:overallStatus>"), SOAP_TYPE},
        {"an element to be understood", domain("<m:new E:mustUnderstand='1'/>"), SOAP_MUSTUNDERSTAND},
        {"a header to be understood",
         envelope(domainResponse(""), soap12, "<E:Header><m:new E:mustUnderstand='1'/></E:Header>"),
         SOAP_MUSTUNDERSTAND},
        {"a reference to nothing", envelope(domainResponse("<m:wlDomain href='#a'/>"), soap11),
         SOAP_MISSING_ID},
        {"a reference to another type",
         envelope(domainResponse("<m:wlDomain id='a'><m:info href='#a'/></m:wlDomain>"), soap11), SOAP_HREF},
        {"too long a list", enclosures(repeat("<m:item xsi:nil='1'/>", 100002)), SOAP_OCCURS},
        {"ports in ports without end",
         enclosures("<m:item><m:enetModules><m:item><m:enetUplinkPorts>" +
                    repeat("<m:item><m:subPorts>", depth)),
         SOAP_LEVEL},
    };
    for (const auto &c : cases) {
        Peer peer;
        EXPECT_EQ(peer.showWlDomain(c.answer), c.error) << c.what;
    }

    Peer peer;
    EXPECT_NE(peer.showWlDomain(envelope("<m:showEnclosureResponse/>")), SOAP_OK) << "another response";
}

TEST(WlmReading, EntitiesAreNotExpanded)
{
    Peer peer;
    ASSERT_EQ(peer.showWlDomain("<!DOCTYPE a [<!ENTITY b 'bb'><!ENTITY c '&b;&b;'>"
                                "<!ENTITY f SYSTEM 'file:///etc/hostname'>]>" +
                                envelope(domainResponse("<m:wlDomain><m:id>[&c;&f;]</m:id></m:wlDomain>"))),
              SOAP_OK);
    EXPECT_EQ(peer.domain.wlDomain->id, "[\x7F\x7F]"); // an unknown character for each
}

// An item with an id notes its place in the list before it is read. The second event fails in between, so
// its list ends before that place.
TEST(WlmReading, FailedListItemsHaveNoPlaceToWriteTo)
{
    Peer peer;
    peer.showWlDomain(envelope(domainResponse("<m:ArrayOfWlEvents id='list'><m:event/>"
                                              "<m:event id='second'><E:unexpected/></m:event>"
                                              "</m:ArrayOfWlEvents>"))); // the address sanitizer watches

    tswlm__WlEvent event, *source = &event;
    std::vector<tswlm__WlEvent *> list(2);
    list.pop_back();
    for (size_t place : {0, 1})
        wlmbind_finsert(&peer, SOAP_TYPE_wlmbind_tswlm__WlEvent,
                        SOAP_TYPE_wlmbind_std__vectorTemplateOfPointerTotswlm__WlEvent, &list, place, &source,
                        nullptr);
    EXPECT_EQ(list[0], &event);
    EXPECT_EQ(list.data()[1], nullptr);
}

TEST(WlmReading, ElementsFoundByTypeOrName)
{
    const struct {
        const char *element;
        int type;
    } cases[] = {
        {"<m:WlEvent", SOAP_TYPE_wlmbind_tswlm__WlEvent},
        {"<m:x509CertificateInfo", SOAP_TYPE_wlmbind_tswlm__x509CertificateInfo},
        {"<m:TsWlmSessionKeyToken", SOAP_TYPE_wlmbind_tswlm__TsWlmSessionKeyToken},
        {"<m:showWlDomain", SOAP_TYPE_wlmbind__tswlm__showWlDomain},
        {"<m:WlEvent xsi:type='d:WlEvent'", SOAP_TYPE_wlmbind_tswld__WlEvent},
        {"<any xsi:type='xsd:string'", SOAP_TYPE_wlmbind_std__string},
        {"<d:showWlDomain", 0},
        {"<any", 0},
    };
    for (const auto &c : cases) {
        Peer peer;
        peer.answers(c.element + prefixes + "></any>");
        int type = 0;
        ASSERT_EQ(soap_begin_recv(&peer), SOAP_OK);
        EXPECT_EQ(soap_getelement(&peer, nullptr, &type) != nullptr, c.type != 0) << c.element;
        EXPECT_EQ(type, c.type) << c.element;
    }

    Peer peer;
    peer.answers("<any xsi:type='xsd:base64Binary'" + prefixes + ">aGVs\nbG8A/w==</any>");
    int type = 0;
    ASSERT_EQ(soap_begin_recv(&peer), SOAP_OK);
    const auto *data = static_cast<xsd__base64Binary *>(soap_getelement(&peer, nullptr, &type));
    ASSERT_TRUE(data);
    EXPECT_EQ(std::string(data->__ptr, data->__ptr + data->__size), std::string("hello\0\xFF", 7));
}

// Type ids are fixed numbers; each managed type is made and released under its own.
TEST(WlmReading, ObjectsByTypeId)
{
    static_assert(SOAP_TYPE_wlmbind___tswlm__getPortMirror == 1861);
    Peer peer;
    int made = 0;
    for (int type = -1; type <= 1870; ++type) {
        size_t size = 0;
        if (void *object = wlmbind_instantiate(&peer, type, "m:other", nullptr, &size)) {
            ++made;
            EXPECT_EQ(peer.clist->type, type);
            EXPECT_EQ(peer.clist->ptr, object);
            EXPECT_GT(size, 0u);
        }
    }
    EXPECT_EQ(made, 922);
    for (soap_clist *entry = peer.clist; entry; entry = entry->next) {
        EXPECT_EQ(entry->fdelete(&peer, entry), SOAP_OK) << entry->type;
        entry->ptr = nullptr;
    }
}

} // namespace
