// The package description, and what it means for the modules.
#include "package/TuvoFirmware.h"
#include "Scratch.h"
#include "support/ErrorTable.h"

static std::string image(const std::string &type, const std::string &version, const std::string &more = "",
                         const std::string &file = "x.img")
{
    return "<Image><ImageType>" + type + "</ImageType><ImageLocation>" + file +
           "</ImageLocation><Version><VersionID>" + version +
           "</VersionID><BuildID>20260101</BuildID></Version>" + more + "</Image>";
}

static void describe(const std::string &content, const std::string &root = "PackageDesc")
{
    writeFile("PackageDesc.xml", "<" + root + ">" + content + "</" + root + ">");
}

static const std::string hardware = "<Hardware>P1</Hardware><Other/><Hardware>P2</Hardware>";

TEST(Description, IsReadIntoItsRecord)
{
    Scratch scratch;
    describe(
        "<TUVO><MinimumVersion>1.15</MinimumVersion></TUVO><FK><MinimumVersion>3.00</MinimumVersion></FK>"
        "<WSDL><SupportedVersion>4.10</SupportedVersion><SupportedVersion>4.45</SupportedVersion></WSDL>"
        "<Ipv6Support/><Images>" +
            image("WL-FC", "3.08", "<SoftResetThreshold>1.4</SoftResetThreshold>" + hardware, "fc.img") +
            image("WL-FC", "9.99", hardware) + image("WL-RACK", "1.00", hardware) +
            image("WL-ENET", "4.45", "<FIPSCompliant>YES</FIPSCompliant>" + hardware, "enet.img") +
            image("WL-G2ENET", "5.01", hardware) + "</Images>",
        "PackageDescription");
    FirmwarePackageInfo info;
    EXPECT_EQ(readTuvoMinimumVersion(info), 0);
    EXPECT_EQ(readFkMinimumVersion(info), 0);
    EXPECT_EQ(readIpv6Support(info), 0);
    EXPECT_EQ(readSupportedWsdlVersions(info), 0);
    EXPECT_EQ(loadPkgDescription("PackageDesc.xml", info), 0);

    EXPECT_EQ(info.tuvoMinimumVersion + " " + info.fkMinimumVersion, "1.15 3.00");
    EXPECT_TRUE(info.ipv6Supported);
    EXPECT_EQ(info.supportedWsdlVersions, (std::vector<std::string>{"4.10", "4.45"}));
    EXPECT_EQ(info.packageVersion.text, "4.45");
    EXPECT_EQ(info.packageVersion.majorNumber, 5); // of the second-generation image
    ASSERT_EQ(info.images.size(), 3u);
    const ImageRecord &enet = info.images[0], &fc = info.images[1];
    EXPECT_EQ(enet.moduleType, WL_ENET);
    EXPECT_TRUE(enet.version.fipsCompliant);
    EXPECT_EQ(fc.location + " " + fc.version.version + " " + fc.version.buildId, "fc.img 3.08 20260101");
    EXPECT_EQ(fc.version.softResetThreshold, "1.4");
    EXPECT_EQ(fc.hardware, (std::vector<std::string>{"P1", "P2"}));
}

TEST(Description, LeavesOutImagesThatAreNotWhole)
{
    for (const std::string &bad :
         {image("WL-FC", "3.08"), image("WL-FC", "3", hardware), image("WL-FC", "3.0.8", hardware),
          image("WL-FC", "3.08", "<SoftResetThreshold/>" + hardware), image("WL-FC", "3.08", "<Hardware/>"),
          std::string("<Image><ImageType>WL-FC</ImageType></Image>")}) {
        Scratch scratch;
        describe("<Images>" + image("WL-ENET", "4.45", hardware) + bad + "</Images>");
        FirmwarePackageInfo info;
        EXPECT_EQ(loadPkgDescription("PackageDesc.xml", info), 0);
        ASSERT_EQ(info.images.size(), 1u) << bad;
        EXPECT_TRUE(contains(scratch.log(), "xml_get_module_Info WL-FC failed for PackageDesc.xml"));
    }
}

TEST(Description, IsRefusedWhenItIsNone)
{
    Scratch scratch;
    writeFile("secret", "secret");
    const std::string huge = "<PackageDesc>" + std::string(2000000, ' ') + "</PackageDesc>";
    struct {
        std::string text;
        int result;
    } cases[] = {
        {"", TUVO_XML_PARSE},
        {"<PackageDesc>", TUVO_XML_PARSE},
        {huge, TUVO_XML_PARSE},
        {"<packageDesc/>", TUVO_XML_FORMAT},
        {"<!DOCTYPE PackageDesc [<!ENTITY e SYSTEM 'secret'>]><PackageDesc>&e;</PackageDesc>",
         TUVO_XML_PARSE},
        {"<!DOCTYPE PackageDesc SYSTEM 'PackageDesc.dtd'><PackageDesc/>", TUVO_SUCCESS},
        {"<PackageDesc><TUVO/></PackageDesc>", TUVO_FAILED},
        {"<PackageDesc><TUVO><MinimumVersion/></TUVO></PackageDesc>", TUVO_FAILED},
        {"<PackageDesc/>", TUVO_SUCCESS},
    };
    for (const auto &c : cases) {
        writeFile("PackageDesc.xml", c.text);
        FirmwarePackageInfo info;
        EXPECT_EQ(readTuvoMinimumVersion(info), c.result) << c.text.substr(0, 100);
    }
    std::filesystem::remove("PackageDesc.xml");
    FirmwarePackageInfo info;
    EXPECT_EQ(readIpv6Support(info), TUVO_XML_PARSE);
}

static ImageRecord record(int type, const std::string &version, const std::string &threshold = "")
{
    ImageRecord image;
    image.moduleType = type;
    image.version.version = version;
    image.version.buildId = "20260101";
    image.version.softResetThreshold = threshold;
    image.location = "new.img";
    image.hardware = {"P1", "p2"};
    return image;
}

static BayInfo_t bay(int type, const std::string &version, const std::string &partNumber = "P2")
{
    BayInfo_t module;
    module.bayNumber = 1;
    module.moduleType = type;
    module.firmwareRevision = version;
    module.fullVersion = version + " 20250101";
    module.partNumber = partNumber;
    module.status = {BAY_PRESENT, 2, POWERED_ON};
    return module;
}

TEST(ImageChecks, TellWhatThePackageMeansForAModule)
{
    struct {
        ImageRecord image;
        BayInfo_t bay;
        bool possible, supported, hardReset;
    } cases[] = {
        {record(WL_FC, "4.45"), bay(WL_FC, "3.10"), true, true, false},
        {record(WL_FC, "4.45"), bay(WL_FC, "3.10", "other"), true, false, false},
        {record(WL_FC, "4.45"), bay(WL_FC, "3.10", "NULL"), true, false, false},
        {record(WL_ENET, "4.45"), bay(WL_ENET, "3.10", "null"), true, true, false},
        {record(WL_FC, "4.45"), bay(WL_FC2, "3.10"), false, false, false},
        {record(WL_FC, "4.45"), bay(OTHER_MODULE, "3.10"), false, false, false},
        {record(WL_FC, "1.50", "1.4"), bay(WL_FC, "1.2"), true, true, true},
        {record(WL_FC, "1.50", "1.4"), bay(WL_FC, "1.4"), true, true, false},
        {record(WL_FC, "3.00"), bay(WL_FC, "3.10"), true, true, true}, // back to an older version
        // The jump that WL-FC2 modules can't make, in both directions
        {record(WL_FC2, "3.10"), bay(WL_FC2, "2.90"), false, false, false},
        {record(WL_FC2, "3.10"), bay(WL_FC2, "3.00"), true, true, false},
        {record(WL_FC2, "2.50"), bay(WL_FC2, "3.10"), false, false, false},
        {record(WL_FC2, "3.00"), bay(WL_FC2, "3.10"), true, true, true},
    };
    for (auto &c : cases) {
        std::string what = c.bay.fullVersion + " " + c.bay.partNumber + " -> " + c.image.version.version;
        EXPECT_EQ(checkBayPartNumber(&c.bay, {c.image}, "NULL"), c.possible) << what;
        EXPECT_EQ(c.bay.hardwareSupported, c.supported) << what;
        EXPECT_EQ(c.bay.imageFile, c.supported ? "new.img" : "") << what;
        EXPECT_EQ(c.bay.hardResetRequired, c.hardReset) << what;
    }
    BayInfo_t off = bay(WL_FC2, "2.90");
    off.status.powerState = 3;
    EXPECT_TRUE(checkBayPartNumber(&off, {record(WL_FC2, "3.10")}, "NULL"));
}

TEST(ImageChecks, FindImagesByModuleType)
{
    std::vector<ImageRecord> images = {record(WL_FC, "3.08"), record(WL_FC, "9.99"), record(WL_FC2, "")};
    const ImageRecord *found;
    EXPECT_EQ(getImageForModuleType(images, WL_RACK, found), 0);
    EXPECT_EQ(found, nullptr);
    EXPECT_EQ(getImageForModuleType(images, OTHER_MODULE, found), TUVO_UNSUPPORTED_MODULE);

    std::string text;
    EXPECT_EQ(getImageVersionText(WL_FC, images, text), 0);
    EXPECT_EQ(text, "3.08 20260101");
    EXPECT_EQ(getImageVersionText(WL_FC2, images, text), TUVO_UNSUPPORTED_MODULE);
    EXPECT_EQ(getImageVersionText(WL_ENET, images, text), TUVO_IMAGE_NOT_FOUND);
}

TEST(ImageChecks, SplitFullVersions)
{
    VersionInfo version;
    EXPECT_EQ(parseVersionParts("4.08 20260101", version), 0);
    EXPECT_EQ(version.majorNumber, 4);
    EXPECT_EQ(version.minorNumber, 8);
    for (const char *text : {"", "4.08", "4.08 a b", "4 a", "4.0.8 a"})
        EXPECT_EQ(parseVersionParts(text, version), 1) << text;
}

TEST(ImageChecks, KnowWhenTheCheckpointMatters)
{
    auto module = [](int number, const std::string &version, int role) {
        BayInfo_t result = bay(WL_ENET, version);
        result.bayNumber = number;
        result.role = role;
        return result;
    };
    struct {
        BayInfo_t bay;
        unsigned options;
        bool regardless, needed;
    } cases[] = {
        {module(2, "2.90", ROLE_BACKUP), 0, false, true},
        {module(3, "2.90", ROLE_BACKUP), 0, false, false},
        {module(3, "3.00", ROLE_BACKUP), 0, false, true},
        {module(2, "4.00", ROLE_PRIMARY), 0, false, false},
        {module(2, "4.00", ROLE_PRIMARY), 0, true, true},
        {module(2, "4.00", ROLE_BACKUP), SKIP_CHECKPOINT_VALIDATION, false, false},
    };
    for (const auto &c : cases) {
        bool needed = true;
        EXPECT_EQ(isCheckpointValidationNeeded(c.bay, c.options, needed, c.regardless), 0);
        EXPECT_EQ(needed, c.needed) << c.bay.bayNumber << " " << c.bay.fullVersion << " " << c.bay.role;
    }
    BayInfo_t unreadable = module(2, "", ROLE_BACKUP);
    bool needed = true;
    EXPECT_EQ(isCheckpointValidationNeeded(unreadable, 0, needed, false), 1);
    EXPECT_TRUE(needed);
}

TEST(ImageChecks, LookForUnfinishedUpdatesOnlyWhereTheyCanBe)
{
    BayInfo_t module = bay(WL_G2ENET, "4.00");
    EXPECT_FALSE(shouldCheckPreviousUpdate(module, 0));
    module.contact = true;
    EXPECT_TRUE(shouldCheckPreviousUpdate(module, 0));
    EXPECT_FALSE(shouldCheckPreviousUpdate(module, SKIP_PREVIOUS_UPDATE_CHECK));
    module.moduleType = WL_FC3;
    EXPECT_FALSE(shouldCheckPreviousUpdate(module, 0));
}
