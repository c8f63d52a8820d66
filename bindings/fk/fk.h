// The interface of the enclosure controller, as soapcpp2 reads it. The order of the declarations gives
// the type ids: add new ones at the end.
//
// @ marks an attribute, __item a record's own text, and __size the count of the list behind it. A text or
// record held by pointer is left out when null; with "nullptr 1" it is written as a nil element instead.
// In the names of enumerations _USCORE stands for an underscore and _ for a hyphen.

//gsoap tsfk service name: fkbind
//gsoap tsfk schema namespace: tsfk.xsd
//gsoap tsfk schema form: qualified
//gsoap wsse schema namespace: http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-secext-1.0.xsd
//gsoap wsse schema form: qualified
//gsoap wsu schema namespace: http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-utility-1.0.xsd

typedef char *xsd__string;
typedef int xsd__int;
typedef short xsd__short;
unsigned char; // takes its type ids here
typedef short xsd__byte -128:255; // the controller counts to 255 in it, and a temperature may be below zero
typedef char *xsd__dateTime;
typedef time_t xsd__dateTime_;
typedef char *xsd__base64Binary_;
typedef float xsd__float;
typedef unsigned short xsd__unsignedShort;
typedef unsigned char xsd__unsignedByte;
typedef unsigned int xsd__unsignedInt;
typedef unsigned long xsd__unsignedLong;
typedef char *xsd__hexBinary;

// Basic types with more than a value
enum xsd__boolean { xsd__boolean__false, xsd__boolean__true };
struct xsd__base64Binary {
    unsigned char *__ptr;
    int __size;
    char *id, *type, *options;
};
enum wsse__FaultcodeEnum {
    wsse__FaultcodeEnum__wsse__UnsupportedSecurityToken,
    wsse__FaultcodeEnum__wsse__UnsupportedAlgorithm, wsse__FaultcodeEnum__wsse__InvalidSecurity,
    wsse__FaultcodeEnum__wsse__InvalidSecurityToken,
    wsse__FaultcodeEnum__wsse__FailedAuthentication, wsse__FaultcodeEnum__wsse__FailedCheck,
    wsse__FaultcodeEnum__wsse__SecurityTokenUnavailable
};

// The session: userLogIn returns the token, and the header of every later request carries it.
struct _tsfk__TsFkSessionKeyToken {
    @xsd__string wsu__Id;
    xsd__string fkSessionKey nullptr 1;
};
struct _wsse__Security { struct _tsfk__TsFkSessionKeyToken *tsfk__TsFkSessionKeyToken; };
struct SOAP_ENV__Header { struct _wsse__Security *wsse__Security; };

// States and kinds that several areas share
enum tsfk__presence {
    tsfk__presence__PRESENCE_USCORENO_USCOREOP, tsfk__presence__PRESENCE_USCOREUNKNOWN,
    tsfk__presence__ABSENT, tsfk__presence__PRESENT, tsfk__presence__SUBSUMED
};
enum tsfk__opStatus {
    tsfk__opStatus__OP_USCORESTATUS_USCOREUNKNOWN, tsfk__opStatus__OP_USCORESTATUS_USCOREOTHER,
    tsfk__opStatus__OP_USCORESTATUS_USCOREOK, tsfk__opStatus__OP_USCORESTATUS_USCOREDEGRADED,
    tsfk__opStatus__OP_USCORESTATUS_USCORESTRESSED,
    tsfk__opStatus__OP_USCORESTATUS_USCOREPREDICTIVE_USCOREFAILURE,
    tsfk__opStatus__OP_USCORESTATUS_USCOREERROR,
    tsfk__opStatus__OP_USCORESTATUS_USCORENON_RECOVERABLE_USCOREERROR,
    tsfk__opStatus__OP_USCORESTATUS_USCORESTARTING, tsfk__opStatus__OP_USCORESTATUS_USCORESTOPPING,
    tsfk__opStatus__OP_USCORESTATUS_USCORESTOPPED,
    tsfk__opStatus__OP_USCORESTATUS_USCOREIN_USCORESERVICE,
    tsfk__opStatus__OP_USCORESTATUS_USCORENO_USCORECONTACT,
    tsfk__opStatus__OP_USCORESTATUS_USCORELOST_USCORECOMMUNICATION,
    tsfk__opStatus__OP_USCORESTATUS_USCOREABORTED, tsfk__opStatus__OP_USCORESTATUS_USCOREDORMANT,
    tsfk__opStatus__OP_USCORESTATUS_USCORESUPPORTING_USCOREENTITY_USCOREIN_USCOREERROR,
    tsfk__opStatus__OP_USCORESTATUS_USCORECOMPLETED,
    tsfk__opStatus__OP_USCORESTATUS_USCOREPOWER_USCOREMODE,
    tsfk__opStatus__OP_USCORESTATUS_USCOREDMTF_USCORERESERVED,
    tsfk__opStatus__OP_USCORESTATUS_USCOREVENDER_USCORERESERVED
};
enum tsfk__uidControl {
    tsfk__uidControl__UID_USCORECMD_USCORETOGGLE = 1, tsfk__uidControl__UID_USCORECMD_USCOREON,
    tsfk__uidControl__UID_USCORECMD_USCOREOFF, tsfk__uidControl__UID_USCORECMD_USCOREBLINK
};
enum tsfk__uidStatus {
    tsfk__uidStatus__UID_USCORENO_USCOREOP, tsfk__uidStatus__UID_USCOREUNKNOWN,
    tsfk__uidStatus__UID_USCOREON, tsfk__uidStatus__UID_USCOREOFF, tsfk__uidStatus__UID_USCOREBLINK,
    tsfk__uidStatus__UID_USCOREDEMONSTRATION
};
enum tsfk__power {
    tsfk__power__POWER_USCORENO_USCOREOP, tsfk__power__POWER_USCOREUNKNOWN,
    tsfk__power__POWER_USCOREON, tsfk__power__POWER_USCOREOFF,
    tsfk__power__POWER_USCORESTAGED_USCOREOFF, tsfk__power__POWER_USCOREREBOOT
};
enum tsfk__bayType {
    tsfk__bayType__FRAMEKEEPER_USCOREBAY, tsfk__bayType__SERVER_USCOREBLADE_USCOREBAY,
    tsfk__bayType__INTERCONNECT_USCORETRAY_USCOREBAY, tsfk__bayType__ZORVAT_USCOREDEVICE_USCOREBOTH,
    tsfk__bayType__POWER_USCORESUPPLIES
};
enum tsfk__userAcl {
    tsfk__userAcl__ADMINISTRATOR, tsfk__userAcl__OPERATOR, tsfk__userAcl__USER,
    tsfk__userAcl__ANONYMOUS
};
enum tsfk__errorType {
    tsfk__errorType__ERROR_USCOREUNKNOWN, tsfk__errorType__USER_USCOREREQUEST,
    tsfk__errorType__FRAMEKEEPER, tsfk__errorType__FRAMEKEEPER_USCORESOAP_USCOREINTERFACE,
    tsfk__errorType__FRAMEKEEPER_USCOREUPLOAD_USCOREFILE,
    tsfk__errorType__FRAMEKEEPER_USCOREGET_USCORELCD_USCOREIMAGE
};
enum tsfk__diagnosticStatus {
    tsfk__diagnosticStatus__NOT_USCORERELEVANT,
    tsfk__diagnosticStatus__DIAGNOSTIC_USCORECHECK_USCORENOT_USCOREPERFORMED,
    tsfk__diagnosticStatus__NO_USCOREERROR, tsfk__diagnosticStatus__ERROR
};
enum tsfk__portMapStatus {
    tsfk__portMapStatus__UNKNOWN, tsfk__portMapStatus__OK, tsfk__portMapStatus__MISMATCH
};
enum tsfk__redundancy {
    tsfk__redundancy__REDUNDANCY_USCORENO_USCOREOP, tsfk__redundancy__REDUNDANCY_USCOREUNKNOWN,
    tsfk__redundancy__NOT_USCOREREDUNDANT, tsfk__redundancy__REDUNDANT
};
enum tsfk__usbMode {
    tsfk__usbMode__USB_USCOREKVM_USCOREENABLED = 1, tsfk__usbMode__USB_USCOREDVD_USCOREENABLED
};
enum tsfk__testStatus {
    tsfk__testStatus__TEST_USCORENOT_USCORERUN, tsfk__testStatus__TEST_USCOREPASSED,
    tsfk__testStatus__TEST_USCOREFAILED
};

// Records that several areas share. Newer firmware adds values to a record as extraData, by name.
struct _tsfk__extraData {
    @xsd__string name;
    xsd__string __item;
};
struct _tsfk__syslog {
    xsd__byte bayNumber;
    xsd__int syslogStrlen;
    xsd__string logContents;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__syslogSettings {
    xsd__string syslogServer;
    xsd__int syslogPort;
    enum xsd__boolean remoteEnabled;
};
struct _tsfk__getSyslogResponse { struct _tsfk__syslog syslog; };
struct _tsfk__urlArray { int __sizeurl; xsd__string *url; };
struct _tsfk__ipAddressArray { int __sizeipAddress; xsd__string *ipAddress; };
struct _tsfk__timeZoneArray { int __sizetimeZone; xsd__string *timeZone; };
struct _tsfk__bayAccess {
    xsd__byte bayNumber;
    enum xsd__boolean access;
};
struct _tsfk__bayArray { int __sizebay; xsd__byte *bay; };
struct _tsfk__bladeBayList { int __sizeblade; struct _tsfk__bayAccess *blade; };
struct _tsfk__interconnectTrayBayList {
    int __sizeinterconnectTray; struct _tsfk__bayAccess *interconnectTray;
};
struct _tsfk__enclosureBaysSelection {
    enum xsd__boolean fkAccess;
    struct _tsfk__bladeBayList bladeBays;
    struct _tsfk__interconnectTrayBayList interconnectTrayBays;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__faultInfo {
    enum tsfk__errorType errorType;
    xsd__string errorCode, internalErrorCode, operationName, operationBayNumber,
        errorText nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__x509certificateInfo {
    xsd__byte certificateVersion;
    xsd__string issuerOrganization nullptr 1, issuerOrganizationalUnit nullptr 1,
        issuerCommonName nullptr 1, subjectOrganization nullptr 1, subjectOrganizationalUnit nullptr 1,
        subjectCommonName nullptr 1;
    xsd__dateTime validFrom nullptr 1, validTo nullptr 1;
    xsd__string serialNumber nullptr 1;
    xsd__int extensionCount;
    xsd__string md5Fingerprint nullptr 1, sha1Fingerprint nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__certificates {
    xsd__int numberOfCertificates;
    int __sizecertificate; struct _tsfk__x509certificateInfo *certificate;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__x509certificateData {
    xsd__string subjectCommonName nullptr 1, organizationName nullptr 1, cityOrLocality nullptr 1,
        stateOrProvince nullptr 1, country nullptr 1, organizationalUnit, contactPerson, emailAddress,
        surname, givenName, initials, dnQualifier, challengePassword, unstructuredName;
};
struct _tsfk__x509certificateDataEx {
    xsd__string subjectCommonName nullptr 1, organizationName nullptr 1, subjectAlternativeName,
        cityOrLocality nullptr 1, stateOrProvince nullptr 1, country nullptr 1, organizationalUnit,
        contactPerson, emailAddress, surname, givenName, initials, dnQualifier, challengePassword,
        unstructuredName;
};
struct _tsfk__diagnosticChecks {
    enum tsfk__diagnosticStatus internalDataError, managementProcessorError, thermalWarning,
        thermalDanger, ioConfigurationError, devicePowerRequestError, insufficientCooling,
        deviceLocationError, deviceFailure, deviceDegraded, acFailure, i2cBuses, redundancy;
};
struct _tsfk__diagnosticData {
    @xsd__string name;
    enum tsfk__diagnosticStatus __item;
};
struct _tsfk__diagnosticChecksEx {
    int __sizediagnosticData; struct _tsfk__diagnosticData *diagnosticData;
};

// The interface itself
struct _tsfk__soapInterfaceInfo {
    xsd__string version nullptr 1, manufacturer nullptr 1, name nullptr 1;
    xsd__dateTime compiledDateTime nullptr 1;
    xsd__string credits nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getSoapInterfaceInfoResponse { struct _tsfk__soapInterfaceInfo soapInterfaceInfo; };
int tsfk__getSoapInterfaceInfo(struct _tsfk__getSoapInterfaceInfoResponse *response);

// The rack and the enclosures linked in it
struct _tsfk__encLink {
    xsd__byte enclosureNumber;
    xsd__string fkName, uuid, rackName, enclosureName, url nullptr 1;
    enum xsd__boolean local;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__encLinkArray { int __sizeenclosure; struct _tsfk__encLink *enclosure; };
struct _tsfk__rackTopology {
    xsd__string ruid;
    struct _tsfk__encLinkArray enclosures;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__encLinkFk {
    enum xsd__boolean activeFk;
    xsd__byte bayNumber;
    xsd__string fkName nullptr 1, ipAddress nullptr 1, macAddress nullptr 1, fwVersion nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__encLinkFkArray { int __sizeencLinkFk; struct _tsfk__encLinkFk *encLinkFk; };
struct _tsfk__encLink2 {
    xsd__byte enclosureNumber, productId, mfgId;
    xsd__string enclosureUuid nullptr 1, enclosureSerialNumber nullptr 1, enclosureName nullptr 1,
        enclosureProductName nullptr 1;
    enum tsfk__opStatus enclosureStatus;
    xsd__string enclosureRackIpAddress nullptr 1, enclosureUrl nullptr 1, rackName nullptr 1;
    enum xsd__boolean primaryEnclosure;
    struct _tsfk__encLinkFkArray encLinkFkArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__encLinkArray2 { int __sizeenclosure; struct _tsfk__encLink2 *enclosure; };
struct _tsfk__rackTopology2 {
    xsd__string ruid;
    struct _tsfk__encLinkArray2 enclosures;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__setRackNameResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setRackName(xsd__string rackName nullptr 1, struct _tsfk__setRackNameResponse *response);
struct _tsfk__getRackNameResponse { xsd__string rackName; };
int tsfk__getRackName(struct _tsfk__getRackNameResponse *response);
struct _tsfk__getRackTopologyResponse { struct _tsfk__rackTopology rackTopology; };
int tsfk__getRackTopology(struct _tsfk__getRackTopologyResponse *response);
struct _tsfk__getRackTopology2Response { struct _tsfk__rackTopology2 rackTopology2; };
int tsfk__getRackTopology2(struct _tsfk__getRackTopology2Response *response);
struct _tsfk__getEncLink2Response { struct _tsfk__encLink2 encLink2; };
int tsfk__getEncLink2(struct _tsfk__getEncLink2Response *response);

// Remote support
enum tsfk__dufraMode {
    tsfk__dufraMode__DUFRA_USCOREMODE_USCOREDISABLED,
    tsfk__dufraMode__DUFRA_USCOREMODE_USCOREDIRECT, tsfk__dufraMode__DUFRA_USCOREMODE_USCOREPLENVO
};
struct _tsfk__dufraServiceEvent {
    xsd__dateTime_ timeOfEvent;
    xsd__string timeOfEventStr nullptr 1;
    xsd__int typeOfEvent;
    enum xsd__boolean submitStatus;
    enum tsfk__device deviceType;
    xsd__int bayNumber;
    enum tsfk__opStatus severityOfEvent;
    xsd__string deviceSerialNumber;
    xsd__unsignedInt sequence;
    xsd__string indicationIdentifier nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
enum tsfk__device {
    tsfk__device__DEVICE_USCOREBLADE, tsfk__device__DEVICE_USCOREINTERCONNECT_USCORETRAY,
    tsfk__device__DEVICE_USCOREPOWER_USCORESUPPLY, tsfk__device__DEVICE_USCOREFAN,
    tsfk__device__DEVICE_USCOREFK, tsfk__device__DEVICE_USCORELCD,
    tsfk__device__DEVICE_USCOREENCLOSURE, tsfk__device__DEVICE_USCOREINTERPOSER
};
struct _tsfk__dufraServiceEvents {
    xsd__int numServiceEvents;
    int __sizedufraServiceEvent; struct _tsfk__dufraServiceEvent *dufraServiceEvent;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__dufraConfigInfo {
    enum xsd__boolean dufraEnabled;
    enum tsfk__dufraMode dufraMode;
    xsd__int dufraOptIn;
    xsd__string dufraLocale, dufraProxyUrl;
    xsd__unsignedShort dufraProxyPort;
    xsd__string dufraProxyUsername, dufraProxyPassword, plenvoHostname;
    xsd__unsignedShort plenvoPort;
    xsd__dateTime_ dufraLastRegTimeStamp, dufraLastUnregTimeStamp;
    xsd__unsignedLong dufraInterval;
    xsd__dateTime_ dufraLastInventoryTimeStamp, dufraNextScheduledDataCollectionTimeStamp;
    xsd__string dufraLastInventoryTimeStampStr nullptr 1,
        dufraNextScheduledDataCollectionTimeStampStr nullptr 1;
    xsd__unsignedInt dufraNumFailedAttemptsInventory;
    xsd__string dufraLastInventoryErrorStr;
    enum xsd__boolean dufraMaintenanceMode;
    xsd__dateTime_ dufraMaintenanceStartTimeStamp;
    xsd__string dufraMaintenanceStartTimeStampStr nullptr 1;
    xsd__dateTime_ dufraMaintenanceEndTimeStamp;
    xsd__string dufraMaintenanceEndTimeStampStr nullptr 1;
    xsd__dateTime_ dufraLastServiceAlertTimeStamp;
    xsd__string dufraLastServiceAlertTimeStampStr nullptr 1, dufraLastTestAlertErrorStr;
    xsd__unsignedInt dufraNumFailedAttemptsServiceAlerts;
    struct _tsfk__dufraServiceEvents dufraServiceEvents;
    xsd__unsignedInt dufraSerEventSeqCtr;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getDufraConfigInfoResponse { struct _tsfk__dufraConfigInfo dufraConfigInfo; };
int tsfk__getDufraConfigInfo(struct _tsfk__getDufraConfigInfoResponse *response);
struct _tsfk__clearDufraServiceEventsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__clearDufraServiceEvents(struct _tsfk__clearDufraServiceEventsResponse *response);
struct _tsfk__enableDufraResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__enableDufra(
    enum tsfk__dufraMode mode, xsd__string user, xsd__string passwd, xsd__string plenvoHostname,
    xsd__unsignedShort plenvoPort, enum xsd__boolean optin, xsd__string locale nullptr 1,
    enum xsd__boolean iHaveReadAndAgreetoEndUserLicenseAgreement,
    struct _tsfk__enableDufraResponse *response);
struct _tsfk__disableDufraResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__disableDufra(struct _tsfk__disableDufraResponse *response);
struct _tsfk__setDufraMaintenanceResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setDufraMaintenance(
    enum xsd__boolean enabled, xsd__unsignedInt minutes,
    struct _tsfk__setDufraMaintenanceResponse *response);
struct _tsfk__testDufraResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__testDufra(struct _tsfk__testDufraResponse *response);
struct _tsfk__sendDufraDataCollectionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__sendDufraDataCollection(struct _tsfk__sendDufraDataCollectionResponse *response);

// The enclosure
enum tsfk__wizardStatus {
    tsfk__wizardStatus__WIZARD_USCORENOT_USCORECOMPLETED,
    tsfk__wizardStatus__LCD_USCOREWIZARD_USCORECOMPLETE,
    tsfk__wizardStatus__WIZARD_USCORESETUP_USCORECOMPLETE
};
struct _tsfk__enclosureTime {
    xsd__dateTime dateTime nullptr 1;
    xsd__string timeZone nullptr 1;
    xsd__dateTime_ universalDateTime;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosureStatus {
    enum tsfk__opStatus operationalStatus;
    enum tsfk__uidStatus uid;
    enum tsfk__wizardStatus wizardStatus;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosureInfo {
    xsd__string rackName nullptr 1, enclosureName nullptr 1, hwVersion nullptr 1;
    xsd__byte bladeBays, fanBays, powerSupplyBays, thermalSensors, interconnectTrayBays, fkBays;
    xsd__string name nullptr 1, partNumber nullptr 1, serialNumber nullptr 1, uuid nullptr 1,
        assetTag nullptr 1, manufacturer nullptr 1, chassisSparePartNumber nullptr 1,
        interposerManufacturer nullptr 1, interposerName nullptr 1, interposerPartNumber nullptr 1,
        interposerSerialNumber nullptr 1, pduType nullptr 1;
    xsd__short mmHeight, mmWidth, mmDepth;
    xsd__string pduPartNumber nullptr 1, pduSparePartNumber nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__kvmInfo {
    xsd__int version;
    xsd__byte slotNumber;
    enum tsfk__presence presence;
    xsd__string name nullptr 1, manufacturer nullptr 1, partNumber nullptr 1,
        sparePartNumber nullptr 1, serialNumber nullptr 1;
};
struct _tsfk__powerdelayBay {
    xsd__int bayNumber;
    xsd__short delay;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerdelayBayArray { int __sizebays; struct _tsfk__powerdelayBay *bays; };
struct _tsfk__powerdelaySettings {
    enum xsd__boolean isPowerdelayInProgress;
    struct _tsfk__powerdelayBayArray interconnects, servers;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__partition {
    xsd__int number;
    xsd__string name nullptr 1;
    xsd__int enclosureNumber, size, mmpBlade;
    struct _tsfk__bayArray bays;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__partitionArray { int __sizepartition; struct _tsfk__partition *partition; };
struct _tsfk__domain {
    xsd__int number;
    xsd__string name nullptr 1;
    xsd__int type, size, monarchBlade;
    struct _tsfk__bayArray bays;
    struct _tsfk__partitionArray partitions;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__domainArray { int __sizedomain; struct _tsfk__domain *domain; };
struct _tsfk__domainInfo {
    struct _tsfk__domainArray domains;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getDeviceFruResponse { xsd__base64Binary_ deviceFru; };
int tsfk__getDeviceFru(
    enum tsfk__device device, xsd__int bayNumber, xsd__int address, xsd__int offset,
    xsd__int length, struct _tsfk__getDeviceFruResponse *response);
struct _tsfk__getEnclosureInfoResponse { struct _tsfk__enclosureInfo enclosureInfo; };
int tsfk__getEnclosureInfo(struct _tsfk__getEnclosureInfoResponse *response);
struct _tsfk__getEnclosureStatusResponse { struct _tsfk__enclosureStatus enclosureStatus; };
int tsfk__getEnclosureStatus(struct _tsfk__getEnclosureStatusResponse *response);
struct _tsfk__setEnclosureNameResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosureName(
    xsd__string enclosureName nullptr 1, struct _tsfk__setEnclosureNameResponse *response);
struct _tsfk__setEnclosureAssetTagResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosureAssetTag(
    xsd__string assetTag nullptr 1, struct _tsfk__setEnclosureAssetTagResponse *response);
struct _tsfk__setEnclosureTimeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosureTime(
    xsd__dateTime dateTime, struct _tsfk__setEnclosureTimeResponse *response);
struct _tsfk__setEnclosureTimeZoneResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosureTimeZone(
    xsd__string timeZone nullptr 1, struct _tsfk__setEnclosureTimeZoneResponse *response);
struct _tsfk__setEnclosureUidResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosureUid(
    enum tsfk__uidControl uid, struct _tsfk__setEnclosureUidResponse *response);
struct _tsfk__setSolutionsIdResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSolutionsId(
    xsd__string solutionsID nullptr 1, struct _tsfk__setSolutionsIdResponse *response);
struct _tsfk__setEnclosureUsbModeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosureUsbMode(
    enum tsfk__usbMode mode, struct _tsfk__setEnclosureUsbModeResponse *response);
struct _tsfk__getEnclosureTimeResponse { struct _tsfk__enclosureTime enclosureTime; };
int tsfk__getEnclosureTime(struct _tsfk__getEnclosureTimeResponse *response);
struct _tsfk__getSolutionsIdResponse { xsd__string solutionsID; };
int tsfk__getSolutionsId(struct _tsfk__getSolutionsIdResponse *response);
struct _tsfk__getTimeZonesResponse { struct _tsfk__timeZoneArray timeZoneArray; };
int tsfk__getTimeZones(struct _tsfk__getTimeZonesResponse *response);
struct _tsfk__getKvmInfoResponse { struct _tsfk__kvmInfo kvmInfo; };
int tsfk__getKvmInfo(struct _tsfk__getKvmInfoResponse *response);
struct _tsfk__getPowerdelaySettingsResponse {
    struct _tsfk__powerdelaySettings powerdelaySettings;
};
int tsfk__getPowerdelaySettings(struct _tsfk__getPowerdelaySettingsResponse *response);
struct _tsfk__setPowerdelaySettingsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setPowerdelayInterconnectSettings(
    struct _tsfk__powerdelayBayArray powerdelaySettings,
    struct _tsfk__setPowerdelaySettingsResponse *response);
int tsfk__setPowerdelayServerSettings(
    struct _tsfk__powerdelayBayArray powerdelaySettings,
    struct _tsfk__setPowerdelaySettingsResponse *response);
struct _tsfk__getDomainInfoResponse { struct _tsfk__domainInfo domainInfo; };
int tsfk__getDomainInfo(struct _tsfk__getDomainInfoResponse *response);

// The enclosure controllers, their logs and the domain manager that they belong to
enum tsfk__fkRole {
    tsfk__fkRole__FK_USCOREABSENT, tsfk__fkRole__STANDBY, tsfk__fkRole__TRANSITION,
    tsfk__fkRole__ACTIVE = 4
};
struct _tsfk__fkStatus {
    xsd__byte bayNumber;
    xsd__string fkName nullptr 1;
    enum tsfk__fkRole fkRole;
    enum tsfk__opStatus operationalStatus;
    enum tsfk__uidStatus uid;
    xsd__byte restartCause;
    enum xsd__boolean fkRedundancy;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkUpTime {
    xsd__int mgmt_cnt, reboot_cnt, startup_cnt;
    xsd__dateTime_ curr_uptime, curr_downtime, shelftime, fk_uptime, fk_downtime, fk_shelftime;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkInfo {
    xsd__byte bayNumber;
    enum xsd__boolean youAreHere;
    xsd__string name nullptr 1, partNumber nullptr 1, sparePartNumber nullptr 1,
        serialNumber nullptr 1, uuid nullptr 1, assetTag nullptr 1, manufacturer nullptr 1,
        hwVersion nullptr 1, fwVersion nullptr 1;
    xsd__short mmHeight, mmWidth, mmDepth;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkSysInfo {
    xsd__byte bayNumber;
    xsd__int uptime;
    xsd__unsignedLong loads0, loads1, loads2, totalram, freeram, sharedram, bufferram, totalswap,
        freeswap;
    xsd__unsignedShort procs;
    xsd__unsignedLong totalhigh, freehigh;
    xsd__unsignedInt mem_unit;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkWlmMode {
    enum xsd__boolean isWlmMode;
    xsd__string wlmUrl nullptr 1, wlmDomainId nullptr 1, wlmDomainName nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkStatusArray { int __sizefkStatus; struct _tsfk__fkStatus *fkStatus; };
struct _tsfk__fkInfoArray { int __sizefkInfo; struct _tsfk__fkInfo *fkInfo; };
struct _tsfk__clearFkSyslogResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__clearFkSyslog(xsd__int bayNumber, struct _tsfk__clearFkSyslogResponse *response);
struct _tsfk__getFkInfoResponse { struct _tsfk__fkInfo fkInfo; };
int tsfk__getFkInfo(xsd__int bayNumber, struct _tsfk__getFkInfoResponse *response);
struct _tsfk__getFkInfoArrayResponse { struct _tsfk__fkInfoArray fkInfoArray; };
int tsfk__getFkInfoArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getFkInfoArrayResponse *response);
struct _tsfk__getFkSysInfoResponse { struct _tsfk__fkSysInfo fkSysInfo; };
int tsfk__getFkSysInfo(xsd__int bayNumber, struct _tsfk__getFkSysInfoResponse *response);
struct _tsfk__getFkStatusResponse { struct _tsfk__fkStatus fkStatus; };
int tsfk__getFkStatus(xsd__int bayNumber, struct _tsfk__getFkStatusResponse *response);
struct _tsfk__getFkStatusArrayResponse { struct _tsfk__fkStatusArray fkStatusArray; };
int tsfk__getFkStatusArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getFkStatusArrayResponse *response);
struct _tsfk__getFkUpTimeResponse { struct _tsfk__fkUpTime fkUpTime; };
int tsfk__getFkUpTime(xsd__int bayNumber, struct _tsfk__getFkUpTimeResponse *response);
int tsfk__getFkSyslog(
    xsd__int bayNumber, xsd__int maxsize, struct _tsfk__getSyslogResponse *response);
struct _tsfk__getSyslogSettingsResponse { struct _tsfk__syslogSettings syslogSettings; };
int tsfk__getSyslogSettings(struct _tsfk__getSyslogSettingsResponse *response);
struct _tsfk__setRemoteSyslogEnabledResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setRemoteSyslogEnabled(
    enum xsd__boolean enabled, struct _tsfk__setRemoteSyslogEnabledResponse *response);
struct _tsfk__setRemoteSyslogServerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setRemoteSyslogServer(
    xsd__string server, struct _tsfk__setRemoteSyslogServerResponse *response);
struct _tsfk__setRemoteSyslogPortResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setRemoteSyslogPort(xsd__int port, struct _tsfk__setRemoteSyslogPortResponse *response);
struct _tsfk__testRemoteSyslogResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__testRemoteSyslog(struct _tsfk__testRemoteSyslogResponse *response);
struct _tsfk__resetFkResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__resetFk(xsd__int bayNumber, xsd__int delay, struct _tsfk__resetFkResponse *response);
struct _tsfk__setFkUidResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkUid(
    xsd__int bayNumber, enum tsfk__uidControl uid, struct _tsfk__setFkUidResponse *response);
struct _tsfk__fkManualFailoverResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__fkManualFailover(struct _tsfk__fkManualFailoverResponse *response);
struct _tsfk__getFkIdResponse { xsd__byte fkId; };
int tsfk__getFkId(struct _tsfk__getFkIdResponse *response);
struct _tsfk__setFkNameResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkName(
    xsd__int bayNumber, xsd__string fkName nullptr 1, struct _tsfk__setFkNameResponse *response);
struct _tsfk__setFkWlmModeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkWlmMode(
    enum xsd__boolean isWlmMode, xsd__string wlmUrl nullptr 1, xsd__string wlmDomainId nullptr 1,
    xsd__string wlmDomainName nullptr 1, struct _tsfk__setFkWlmModeResponse *response);
struct _tsfk__setWlmIpv6UrlListResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setWlmIpv6UrlList(
    struct _tsfk__urlArray *urlList nullptr 1, struct _tsfk__setWlmIpv6UrlListResponse *response);
struct _tsfk__getWlmIpv6UrlListResponse { struct _tsfk__urlArray urlList; };
int tsfk__getWlmIpv6UrlList(struct _tsfk__getWlmIpv6UrlListResponse *response);
struct _tsfk__getFkWlmModeResponse { struct _tsfk__fkWlmMode wlmMode; };
int tsfk__getFkWlmMode(struct _tsfk__getFkWlmModeResponse *response);
struct _tsfk__setWlmFkMinFwVersionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setWlmFkMinFwVersion(
    xsd__string version nullptr 1, struct _tsfk__setWlmFkMinFwVersionResponse *response);
struct _tsfk__getWlmFkMinFwVersionResponse { xsd__string version nullptr 1; };
int tsfk__getWlmFkMinFwVersion(struct _tsfk__getWlmFkMinFwVersionResponse *response);
struct _tsfk__clearFkWlmModeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__clearFkWlmMode(struct _tsfk__clearFkWlmModeResponse *response);

// Users, their rights, passwords and sessions
struct _tsfk__userInfo {
    xsd__string username nullptr 1, fullname nullptr 1, contactInfo nullptr 1;
    enum xsd__boolean isEnabled;
    enum tsfk__userAcl acl;
    struct _tsfk__enclosureBaysSelection bayPermissions;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__userInfoArray { int __sizeuserInfo; struct _tsfk__userInfo *userInfo; };
struct _tsfk__fkSession {
    xsd__string session nullptr 1;
    xsd__byte userType;
    xsd__string username nullptr 1, ipAddress;
    xsd__dateTime_ idle, age;
    xsd__string idleTime, ageTime;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__passwordSettings {
    enum xsd__boolean strictPasswordsEnabled;
    xsd__int minPasswordLength;
};
struct _tsfk__getPasswordSettingsResponse { struct _tsfk__passwordSettings passwordSettings; };
int tsfk__getPasswordSettings(struct _tsfk__getPasswordSettingsResponse *response);
struct _tsfk__setStrictPasswordsEnabledResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setStrictPasswordsEnabled(
    enum xsd__boolean enabled, struct _tsfk__setStrictPasswordsEnabledResponse *response);
struct _tsfk__setMinimumPasswordLengthResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setMinimumPasswordLength(
    xsd__int length, struct _tsfk__setMinimumPasswordLengthResponse *response);
int tsfk__userExists(xsd__string username nullptr 1, enum xsd__boolean *userExists);
int tsfk__isMaxUsersReached(enum xsd__boolean *isMaxUsersReached);
struct _tsfk__addUserResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addUser(
    xsd__string username nullptr 1, xsd__string password nullptr 1,
    struct _tsfk__addUserResponse *response);
struct _tsfk__removeUserResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeUser(xsd__string username nullptr 1, struct _tsfk__removeUserResponse *response);
struct _tsfk__enableUserResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__enableUser(xsd__string username nullptr 1, struct _tsfk__enableUserResponse *response);
struct _tsfk__disableUserResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__disableUser(xsd__string username nullptr 1, struct _tsfk__disableUserResponse *response);
int tsfk__isFkAccess(enum xsd__boolean *isFkAccess);
struct _tsfk__isValidSessionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__isValidSession(struct _tsfk__isValidSessionResponse *response);
int tsfk__getCurrentAccessLevel(enum tsfk__userAcl *acl);
struct _tsfk__setUserContactResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setUserContact(
    xsd__string username nullptr 1, xsd__string contact nullptr 1,
    struct _tsfk__setUserContactResponse *response);
struct _tsfk__setUserFullnameResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setUserFullname(
    xsd__string username nullptr 1, xsd__string fullname nullptr 1,
    struct _tsfk__setUserFullnameResponse *response);
struct _tsfk__setUserPasswordResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setUserPassword(
    xsd__string username nullptr 1, xsd__string password nullptr 1,
    struct _tsfk__setUserPasswordResponse *response);
struct _tsfk__addUserBayAccessResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addUserBayAccess(
    xsd__string username nullptr 1, struct _tsfk__enclosureBaysSelection bays,
    struct _tsfk__addUserBayAccessResponse *response);
struct _tsfk__removeUserBayAccessResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeUserBayAccess(
    xsd__string username nullptr 1, struct _tsfk__enclosureBaysSelection bays,
    struct _tsfk__removeUserBayAccessResponse *response);
struct _tsfk__setUserBayAclResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setUserBayAcl(
    xsd__string username nullptr 1, enum tsfk__userAcl acl,
    struct _tsfk__setUserBayAclResponse *response);
struct _tsfk__getUserInfoResponse { struct _tsfk__userInfo userInfo; };
int tsfk__getUserInfo(xsd__string username nullptr 1, struct _tsfk__getUserInfoResponse *response);
struct _tsfk__getCurrentUserInfoResponse {
    xsd__string username nullptr 1;
    xsd__byte userType;
    enum tsfk__userAcl acl;
    struct _tsfk__enclosureBaysSelection bayPermissions;
};
int tsfk__getCurrentUserInfo(struct _tsfk__getCurrentUserInfoResponse *response);
struct _tsfk__getUsersResponse { struct _tsfk__userInfoArray userInfoArray; };
int tsfk__getUsers(struct _tsfk__getUsersResponse *response);
struct _tsfk__userLogOutResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__userLogOut(struct _tsfk__userLogOutResponse *response);
struct _tsfk__userLogInResponse { struct _tsfk__TsFkSessionKeyToken TsFkSessionKeyToken; };
int tsfk__userLogIn(
    xsd__string username nullptr 1, xsd__string password nullptr 1,
    struct _tsfk__userLogInResponse *response);
struct _tsfk__getFkSessionArrayResponse {
    int __sizefkSession; struct _tsfk__fkSession *fkSession;
};
int tsfk__getFkSessionArray(xsd__int bay, struct _tsfk__getFkSessionArrayResponse *response);
struct _tsfk__removeFkSessionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeFkSession(
    xsd__int bay, xsd__string session nullptr 1, struct _tsfk__removeFkSessionResponse *response);
struct _tsfk__removeFkSessionsAndProcessesResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeFkSessionsAndProcesses(
    xsd__int uidStart, xsd__int uidEnd, xsd__int lgroupStart, xsd__int lgroupEnd,
    struct _tsfk__ipAddressArray ipAllow,
    struct _tsfk__removeFkSessionsAndProcessesResponse *response);
struct _tsfk__getFkSessionTimeoutResponse { xsd__int timeout; };
int tsfk__getFkSessionTimeout(struct _tsfk__getFkSessionTimeoutResponse *response);
struct _tsfk__setFkSessionTimeoutResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkSessionTimeout(
    xsd__int timeout, struct _tsfk__setFkSessionTimeoutResponse *response);

// Power supplies, power limits and power readings
enum tsfk__powerSystemType {
    tsfk__powerSystemType__SUBSYSTEM_USCORENO_USCOREOP,
    tsfk__powerSystemType__SUBSYSTEM_USCOREUNKNOWN, tsfk__powerSystemType__INTERNAL_USCOREAC,
    tsfk__powerSystemType__INTERNAL_USCOREDC, tsfk__powerSystemType__EXTERNAL_USCOREDC
};
enum tsfk__powerRedundancy {
    tsfk__powerRedundancy__REDUNDANT_USCOREUNKNOWN, tsfk__powerRedundancy__NON_USCOREREDUNDANT,
    tsfk__powerRedundancy__AC_USCOREREDUNDANT,
    tsfk__powerRedundancy__POWER_USCORESUPPLY_USCOREREDUNDANT,
    tsfk__powerRedundancy__AC_USCOREREDUNDANT_USCOREWITH_USCOREPOWER_USCORECEILING,
    tsfk__powerRedundancy__POWER_USCORESUPPLY_USCOREREDUNDANT_USCOREWITH_USCOREPOWER_USCORECEILING,
    tsfk__powerRedundancy__NON_USCOREREDUNDANT_USCOREWITH_USCOREPOWER_USCORECEILING
};
enum tsfk__enclosurePowerCollectionMode {
    tsfk__enclosurePowerCollectionMode__FIVE_USCOREMIN = 1,
    tsfk__enclosurePowerCollectionMode__TEN_USCORESECS
};
enum tsfk__powerReductionState {
    tsfk__powerReductionState__SPRS_USCORENO_USCOREOP,
    tsfk__powerReductionState__SPRS_USCOREUNKNOWN, tsfk__powerReductionState__SPRS_USCOREFIRED,
    tsfk__powerReductionState__SPRS_USCORERESTORED
};
enum tsfk__powerReductionArmedState {
    tsfk__powerReductionArmedState__SPRAS_USCORENO_USCOREOP,
    tsfk__powerReductionArmedState__SPRAS_USCOREUNKNOWN,
    tsfk__powerReductionArmedState__SPRAS_USCOREDISARMED,
    tsfk__powerReductionArmedState__SPRAS_USCOREARMED
};
struct _tsfk__powerSupplyStatus {
    xsd__byte bayNumber;
    enum tsfk__presence presence;
    enum tsfk__opStatus operationalStatus, inputStatus;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerSupplyStatusArray {
    int __sizepowerSupplyStatus; struct _tsfk__powerSupplyStatus *powerSupplyStatus;
};
struct _tsfk__powerSupplyInfo {
    xsd__byte bayNumber;
    enum tsfk__presence presence;
    xsd__string modelNumber nullptr 1, sparePartNumber nullptr 1, serialNumber nullptr 1;
    xsd__int capacity, actualOutput;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerSupplyInfoArray {
    int __sizepowerSupplyInfo; struct _tsfk__powerSupplyInfo *powerSupplyInfo;
};
struct _tsfk__powerSubsystemInfo {
    enum tsfk__powerSystemType subsystemType;
    enum tsfk__opStatus operationalStatus;
    enum tsfk__redundancy redundancy;
    enum tsfk__powerRedundancy redundancyMode;
    xsd__int capacity, redundantCapacity, outputPower, powerConsumed;
    xsd__float inputPowerVa, inputPowerCapacityVa, inputPower, inputPowerCapacity;
    xsd__byte goodPowerSupplies, wantedPowerSupplies, neededPowerSupplies;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerConfigInfo {
    xsd__int powerCeiling;
    enum tsfk__powerRedundancy redundancyMode;
    enum xsd__boolean dynamicPowerSaverEnabled;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bayOptOutArray { int __sizebay; enum xsd__boolean *bay; };
struct _tsfk__powerCapConfig {
    xsd__int powerCap;
    struct _tsfk__bayOptOutArray optOutBayArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerCapConfigInfo {
    xsd__int enclosureMinWattageMeasured, enclosureMaxWattageMeasured, enclosurePowerCapLowerBound,
        enclosurePowerCapUpperBound;
    enum xsd__boolean enclosureHighLine;
    xsd__int enclosureAcPhaseType, enclosureEstimatedVoltage, powerCap;
    struct _tsfk__bayOptOutArray optOutBayArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerCapBladeStatus {
    xsd__int blade;
    xsd__string symbolicBladeNumber;
    int __sizecodes; xsd__int *codes;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerCapBladeStatusArray {
    int __sizestatus; struct _tsfk__powerCapBladeStatus *status;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosurePowerRecord {
    @xsd__string timeStamp;
    @xsd__unsignedShort averageWattage, minWattage, peakWattage, powerCeiling;
    @xsd__unsignedByte ambientTemperature;
};
struct _tsfk__enclosurePowerStatistics {
    xsd__unsignedShort sampleCount, averageWattage, minWattage, peakWattage;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosurePowerRecords {
    int __sizeenclosurePowerRecord; struct _tsfk__enclosurePowerRecord *enclosurePowerRecord;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosurePowerData {
    struct _tsfk__enclosurePowerStatistics enclosurePowerStatistics;
    struct _tsfk__enclosurePowerRecords enclosurePowerRecords;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosurePowerCollectionInfo {
    enum tsfk__enclosurePowerCollectionMode enclosurePowerCollectionMode;
    xsd__unsignedShort sampleCount;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__powerReductionStatus {
    enum tsfk__powerReductionState powerReductionState;
    enum tsfk__powerReductionArmedState powerReductionArmedState;
    enum tsfk__powerReductionState powerReductionFiredState;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__setEnclosurePowerCollectionInfoResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setEnclosurePowerCollectionInfo(
    enum tsfk__enclosurePowerCollectionMode enclosurePowerCollectionMode,
    xsd__unsignedShort sampleCount,
    struct _tsfk__setEnclosurePowerCollectionInfoResponse *response);
struct _tsfk__getEnclosurePowerCollectionInfoResponse {
    struct _tsfk__enclosurePowerCollectionInfo enclosurePowerCollectionInfo;
};
int tsfk__getEnclosurePowerCollectionInfo(
    struct _tsfk__getEnclosurePowerCollectionInfoResponse *response);
struct _tsfk__getEnclosurePowerRecordsResponse {
    struct _tsfk__enclosurePowerRecords enclosurePowerRecords;
};
int tsfk__getEnclosurePowerRecords(struct _tsfk__getEnclosurePowerRecordsResponse *response);
struct _tsfk__getEnclosurePowerDataResponse {
    struct _tsfk__enclosurePowerData enclosurePowerData;
};
struct _tsfk__enclosureOutputSummary { xsd__int powerCapacity, allocatedPower, availablePower; };
struct _tsfk__enclosureInputSummary { xsd__int presentPower, maxPower, powerCap, powerLimit; };
struct _tsfk__enclosureBayOutputSummary {
    xsd__int devicePower, interconnectPower, fanPower, powerAllocated;
};
struct _tsfk__bladePowerSummary {
    xsd__int bayNumber;
    xsd__string symbolicBladeNumber;
    xsd__int powerAllocated;
    xsd__short presentPower, maxPower, powerCap, presentPowerPercentPowerCap;
};
struct _tsfk__enclosureBladePowerSummary {
    int __sizebladePowerSummary; struct _tsfk__bladePowerSummary *bladePowerSummary;
    xsd__int powerAllocated;
};
struct _tsfk__interconnectPowerSummary {
    xsd__int bayNumber;
    xsd__short powerAllocated;
};
struct _tsfk__enclosureInterconnectPowerSummary {
    int __sizeinterconnectPowerSummary;
    struct _tsfk__interconnectPowerSummary *interconnectPowerSummary;
    xsd__short powerAllocated;
};
struct _tsfk__enclosureFanPowerSummary {
    xsd__short fanCount, fanRule, powerAllocated, presentPower;
};
struct _tsfk__enclosurePowerSummary {
    struct _tsfk__enclosureOutputSummary enclosureOutputSummary;
    struct _tsfk__enclosureInputSummary enclosureInputSummary;
    struct _tsfk__enclosureBayOutputSummary enclosureBayOutputSummary;
    struct _tsfk__enclosureBladePowerSummary enclosureBladePowerSummary;
    struct _tsfk__enclosureInterconnectPowerSummary enclosureInterconnectPowerSummary;
    struct _tsfk__enclosureFanPowerSummary enclosureFanPowerSummary;
};
struct _tsfk__bladePowerSummaryExt {
    xsd__int bayNumber;
    xsd__string symbolicBladeNumber;
    xsd__int powerAllocated;
    xsd__short presentPower, maxPower, powerCap, presentPowerPercentPowerCap, minPowerCap;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__enclosureBladePowerSummaryExt {
    int __sizebladePowerSummary; struct _tsfk__bladePowerSummaryExt *bladePowerSummary;
    xsd__int powerAllocated, minPowerCap;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getEnclosurePowerSummaryResponse {
    struct _tsfk__enclosurePowerSummary enclosurePowerSummary;
};
int tsfk__getEnclosurePowerSummary(struct _tsfk__getEnclosurePowerSummaryResponse *response);
struct _tsfk__getEnclosureBladePowerSummaryResponse {
    struct _tsfk__enclosureBladePowerSummaryExt enclosureBladePowerSummary;
};
int tsfk__getEnclosureBladePowerSummary(
    struct _tsfk__getEnclosureBladePowerSummaryResponse *response);
int tsfk__getEnclosurePowerData(struct _tsfk__getEnclosurePowerDataResponse *response);
struct _tsfk__getPowerSupplyInfoResponse { struct _tsfk__powerSupplyInfo powerSupplyInfo; };
int tsfk__getPowerSupplyInfo(
    xsd__int bayNumber, struct _tsfk__getPowerSupplyInfoResponse *response);
struct _tsfk__getPowerSupplyInfoArrayResponse {
    struct _tsfk__powerSupplyInfoArray powerSupplyInfoArray;
};
int tsfk__getPowerSupplyInfoArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getPowerSupplyInfoArrayResponse *response);
struct _tsfk__getPowerSupplyStatusResponse { struct _tsfk__powerSupplyStatus powerSupplyStatus; };
int tsfk__getPowerSupplyStatus(
    xsd__int bayNumber, struct _tsfk__getPowerSupplyStatusResponse *response);
struct _tsfk__getPowerSupplyStatusArrayResponse {
    struct _tsfk__powerSupplyStatusArray powerSupplyStatusArray;
};
int tsfk__getPowerSupplyStatusArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getPowerSupplyStatusArrayResponse *response);
struct _tsfk__getPowerSubsystemInfoResponse {
    struct _tsfk__powerSubsystemInfo powerSubsystemInfo;
};
int tsfk__getPowerSubsystemInfo(struct _tsfk__getPowerSubsystemInfoResponse *response);
struct _tsfk__setPowerConfigInfoResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setPowerConfigInfo(
    enum tsfk__powerRedundancy redundancyMode, xsd__int powerCeiling,
    enum xsd__boolean dynamicPowerSaverEnabled, struct _tsfk__setPowerConfigInfoResponse *response);
struct _tsfk__getPowerConfigInfoResponse { struct _tsfk__powerConfigInfo powerConfigInfo; };
int tsfk__getPowerConfigInfo(struct _tsfk__getPowerConfigInfoResponse *response);
struct _tsfk__getPowerCapConfigResponse { struct _tsfk__powerCapConfigInfo powerCapConfig; };
int tsfk__getPowerCapConfig(struct _tsfk__getPowerCapConfigResponse *response);
struct _tsfk__getPowerCapBladeStatusResponse { struct _tsfk__powerCapBladeStatusArray info; };
int tsfk__getPowerCapBladeStatus(struct _tsfk__getPowerCapBladeStatusResponse *response);
struct _tsfk__setPowerCapConfigResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setPowerCapConfig(
    struct _tsfk__powerCapConfig config, struct _tsfk__setPowerCapConfigResponse *response);
struct _tsfk__getPowerReductionStatusResponse {
    struct _tsfk__powerReductionStatus powerReductionStatus;
};
int tsfk__getPowerReductionStatus(struct _tsfk__getPowerReductionStatusResponse *response);

// Fans and temperatures
enum tsfk__sensorStatus {
    tsfk__sensorStatus__SENSOR_USCORESTATUS_USCORENO_USCOREOP,
    tsfk__sensorStatus__SENSOR_USCORESTATUS_USCOREUNKNOWN,
    tsfk__sensorStatus__SENSOR_USCORESTATUS_USCOREOK,
    tsfk__sensorStatus__SENSOR_USCORESTATUS_USCOREWARM,
    tsfk__sensorStatus__SENSOR_USCORESTATUS_USCORECAUTION,
    tsfk__sensorStatus__SENSOR_USCORESTATUS_USCORECRITICAL
};
enum tsfk__sensorType {
    tsfk__sensorType__SENSOR_USCORETYPE_USCOREBLADE = 1,
    tsfk__sensorType__SENSOR_USCORETYPE_USCOREINTERCONNECT,
    tsfk__sensorType__SENSOR_USCORETYPE_USCOREFK, tsfk__sensorType__SENSOR_USCORETYPE_USCOREENC
};
struct _tsfk__fanInfo {
    xsd__byte bayNumber;
    enum tsfk__presence presence;
    xsd__string name nullptr 1, partNumber nullptr 1, sparePartNumber nullptr 1,
        serialNumber nullptr 1;
    xsd__int powerConsumed, fanSpeed, maxFanSpeed, lowLimitFanSpeed;
    enum tsfk__opStatus operationalStatus;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fanInfoArray { int __sizefanInfo; struct _tsfk__fanInfo *fanInfo; };
struct _tsfk__fanZone {
    xsd__byte zoneNumber;
    enum tsfk__redundancy redundant;
    enum tsfk__opStatus operationalStatus;
    xsd__int targetRpm, targetPwm;
    struct _tsfk__bayArray deviceBayArray;
    struct _tsfk__fanInfoArray fanInfoArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fanZoneArray { int __sizefanZone; struct _tsfk__fanZone *fanZone; };
struct _tsfk__thermalSubsystemInfo {
    enum tsfk__opStatus operationalStatus;
    enum tsfk__redundancy redundancy;
    xsd__byte goodFans, wantedFans, neededFans;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__thermalInfo {
    enum tsfk__sensorType sensorType;
    xsd__byte bayNumber;
    enum tsfk__sensorStatus sensorStatus;
    enum tsfk__opStatus operationalStatus;
    xsd__byte temperatureC, cautionThreshold, criticalThreshold;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeThermalInfo {
    xsd__unsignedByte sensorNumber, sensorType, entityId, entityInstance, criticalThreshold,
        cautionThreshold, temperatureC, oem;
    xsd__string description nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeThermalInfoArray {
    int __sizebladeThermalInfo; struct _tsfk__bladeThermalInfo *bladeThermalInfo;
};
struct _tsfk__getFanInfoResponse { struct _tsfk__fanInfo fanInfo; };
int tsfk__getFanInfo(xsd__int bayNumber, struct _tsfk__getFanInfoResponse *response);
struct _tsfk__getThermalInfoResponse { struct _tsfk__thermalInfo thermalInfo; };
int tsfk__getThermalInfo(
    enum tsfk__sensorType sensorType, xsd__int bayNumber,
    struct _tsfk__getThermalInfoResponse *response);
struct _tsfk__getBladeThermalInfoArrayResponse {
    struct _tsfk__bladeThermalInfoArray bladeThermalInfoArray;
};
int tsfk__getBladeThermalInfoArray(
    xsd__int bayNumber, struct _tsfk__getBladeThermalInfoArrayResponse *response);
struct _tsfk__getThermalSubsystemInfoResponse {
    struct _tsfk__thermalSubsystemInfo thermalSubsystemInfo;
};
int tsfk__getThermalSubsystemInfo(struct _tsfk__getThermalSubsystemInfoResponse *response);

// Firmware of the server blades
struct _tsfk__bladeFirmwareInfo {
    xsd__int bayNumber;
    xsd__string bladeFirmwareXml;
};
struct _tsfk__getBladeFirmwareResponse { struct _tsfk__bladeFirmwareInfo bladeFirmwareInfo; };
int tsfk__getBladeFirmware(xsd__int bayNumber, struct _tsfk__getBladeFirmwareResponse *response);
struct _tsfk__bladeFirmwareArray {
    int __sizebladeFirmwareInfo; struct _tsfk__bladeFirmwareInfo *bladeFirmwareInfo;
};
struct _tsfk__getBladeFirmwareArrayResponse {
    struct _tsfk__bladeFirmwareArray bladeFirmwareArray;
};
int tsfk__getBladeFirmwareArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getBladeFirmwareArrayResponse *response);
struct _tsfk__firmwareLog {
    xsd__int bayNumber;
    xsd__string logContents;
};
struct _tsfk__getBladeFirmwareLogResponse { struct _tsfk__firmwareLog bladeFirmwareLog; };
int tsfk__getBladeFirmwareLog(
    xsd__int bayNumber, struct _tsfk__getBladeFirmwareLogResponse *response);
struct _tsfk__bladeManualDiscoveryResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__bladeManualDiscovery(
    struct _tsfk__enclosureBaysSelection baySelection,
    struct _tsfk__bladeManualDiscoveryResponse *response);
struct _tsfk__bladeManualUpdateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__bladeManualUpdate(
    struct _tsfk__enclosureBaysSelection baySelection,
    struct _tsfk__bladeManualUpdateResponse *response);
struct _tsfk__setFirmwareManagementBaysResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFirmwareManagementBays(
    struct _tsfk__enclosureBaysSelection baySelection,
    struct _tsfk__setFirmwareManagementBaysResponse *response);
struct _tsfk__setFirmwareManagementScheduleResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFirmwareManagementSchedule(
    xsd__string date, xsd__string time,
    struct _tsfk__setFirmwareManagementScheduleResponse *response);
struct _tsfk__firmwareManagementSettings {
    enum xsd__boolean fwManagementEnabled;
    xsd__string isoUrl;
    xsd__byte updatePolicy;
    xsd__string updateDate, updateTime;
};
struct _tsfk__getFirmwareManagementSettingsResponse {
    struct _tsfk__firmwareManagementSettings firmwareManagementSettings;
};
int tsfk__getFirmwareManagementSettings(
    struct _tsfk__getFirmwareManagementSettingsResponse *response);
struct _tsfk__setFirmwareMangementIsoUrlResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFirmwareManagementIsoUrl(
    xsd__string isoUrl nullptr 1, struct _tsfk__setFirmwareMangementIsoUrlResponse *response);
struct _tsfk__setFirmwareMangementPolicyResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFirmwareManagementPolicy(
    xsd__int updatePolicy, struct _tsfk__setFirmwareMangementPolicyResponse *response);
struct _tsfk__setFirmwareMangementEnabledResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFirmwareManagementEnabled(
    enum xsd__boolean enabled, struct _tsfk__setFirmwareMangementEnabledResponse *response);

// More on fans
struct _tsfk__getFanInfoArrayResponse { struct _tsfk__fanInfoArray fanInfoArray; };
int tsfk__getFanInfoArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getFanInfoArrayResponse *response);
struct _tsfk__getFanZoneArrayResponse { struct _tsfk__fanZoneArray fanZoneArray; };
int tsfk__getFanZoneArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getFanZoneArrayResponse *response);

// Server blades
enum tsfk__powerState {
    tsfk__powerState__PS_USCORENO_USCOREOP, tsfk__powerState__PS_USCOREUNKNOWN,
    tsfk__powerState__PS_USCOREOFF, tsfk__powerState__PS_USCORELOW,
    tsfk__powerState__PS_USCOREAUTOMATIC, tsfk__powerState__PS_USCOREMAXIMUM
};
enum tsfk__iplDevice {
    tsfk__iplDevice__IPL_USCORENO_USCOREOP, tsfk__iplDevice__CD, tsfk__iplDevice__FLOPPY,
    tsfk__iplDevice__HDD, tsfk__iplDevice__USB, tsfk__iplDevice__PXE_USCORENIC1,
    tsfk__iplDevice__PXE_USCORENIC2, tsfk__iplDevice__PXE_USCORENIC3,
    tsfk__iplDevice__PXE_USCORENIC4
};
enum tsfk__oneTimeBootDevice {
    tsfk__oneTimeBootDevice__ONE_USCORETIME_USCOREBOOT_USCORENO_USCORECHANGE,
    tsfk__oneTimeBootDevice__ONE_USCORETIME_USCOREBOOT_USCOREFLOPPY,
    tsfk__oneTimeBootDevice__ONE_USCORETIME_USCOREBOOT_USCORECD,
    tsfk__oneTimeBootDevice__ONE_USCORETIME_USCOREBOOT_USCOREHARD_USCOREDRIVE,
    tsfk__oneTimeBootDevice__ONE_USCORETIME_USCOREBOOT_USCORETAPE
};
enum tsfk__oneTimeBootAgent {
    tsfk__oneTimeBootAgent__NORMAL_USCOREBOOT_USCOREOS, tsfk__oneTimeBootAgent__SYS_USCOREPART,
    tsfk__oneTimeBootAgent__QUICK_USCOREDIAGS, tsfk__oneTimeBootAgent__KORVU,
    tsfk__oneTimeBootAgent__PXE
};
enum tsfk__shutdown {
    tsfk__shutdown__SHUTDOWN_USCORENO_USCOREOP, tsfk__shutdown__SHUTDOWN_USCOREUNKNOWN,
    tsfk__shutdown__SHUTDOWN_USCOREOK, tsfk__shutdown__SHUTDOWN_USCORESHUTDOWN,
    tsfk__shutdown__SHUTDOWN_USCORETHERMAL, tsfk__shutdown__SHUTDOWN_USCOREFAN,
    tsfk__shutdown__SHUTDOWN_USCORERESTART
};
enum tsfk__bladeType {
    tsfk__bladeType__BLADE_USCORETYPE_USCORENO_USCOREOP,
    tsfk__bladeType__BLADE_USCORETYPE_USCOREUNKNOWN, tsfk__bladeType__BLADE_USCORETYPE_USCORESERVER,
    tsfk__bladeType__BLADE_USCORETYPE_USCORESTORAGE,
    tsfk__bladeType__BLADE_USCORETYPE_USCOREWORKSTATION, tsfk__bladeType__BLADE_USCORETYPE_USCOREIO
};
enum tsfk__powerControl {
    tsfk__powerControl__MOMENTARY_USCOREPRESS, tsfk__powerControl__PRESS_USCOREAND_USCOREHOLD,
    tsfk__powerControl__COLD_USCOREBOOT, tsfk__powerControl__RESET
};
enum tsfk__bladeSizeType {
    tsfk__bladeSizeType__BLADE_USCORESIZE_USCORETYPE_USCOREMT,
    tsfk__bladeSizeType__BLADE_USCORESIZE_USCORETYPE_USCORE1X1,
    tsfk__bladeSizeType__BLADE_USCORESIZE_USCORETYPE_USCORE1X2
};
enum tsfk__fabricType {
    tsfk__fabricType__FABRIC_USCORETYPE_USCOREMT, tsfk__fabricType__FABRIC_USCORETYPE_USCOREETH,
    tsfk__fabricType__FABRIC_USCORETYPE_USCOREFIB, tsfk__fabricType__FABRIC_USCORETYPE_USCORE10GETH,
    tsfk__fabricType__FABRIC_USCORETYPE_USCOREIFB, tsfk__fabricType__FABRIC_USCORETYPE_USCOREPCI,
    tsfk__fabricType__FABRIC_USCORETYPE_USCORESAS, tsfk__fabricType__FABRIC_USCORETYPE_USCOREMAX
};
enum tsfk__fabricStatus {
    tsfk__fabricStatus__FABRIC_USCORESTATUS_USCOREUNKNOWN,
    tsfk__fabricStatus__FABRIC_USCORESTATUS_USCOREOK,
    tsfk__fabricStatus__FABRIC_USCORESTATUS_USCOREMISMATCH
};
enum tsfk__bladeMezzSlotType {
    tsfk__bladeMezzSlotType__MEZZ_USCORESLOT_USCORETYPE_USCOREMT,
    tsfk__bladeMezzSlotType__MEZZ_USCORESLOT_USCORETYPE_USCOREONE,
    tsfk__bladeMezzSlotType__MEZZ_USCORESLOT_USCORETYPE_USCORETWO,
    tsfk__bladeMezzSlotType__MEZZ_USCORESLOT_USCORETYPE_USCOREFIXED = 255
};
enum tsfk__bladeMezzDevType {
    tsfk__bladeMezzDevType__MEZZ_USCOREDEV_USCORETYPE_USCOREMT,
    tsfk__bladeMezzDevType__MEZZ_USCOREDEV_USCORETYPE_USCOREONE,
    tsfk__bladeMezzDevType__MEZZ_USCOREDEV_USCORETYPE_USCORETWO,
    tsfk__bladeMezzDevType__MEZZ_USCOREDEV_USCORETYPE_USCOREFIXED = 255
};
enum tsfk__bladeMezzDevStatus {
    tsfk__bladeMezzDevStatus__MEZZ_USCOREDEV_USCORESTATUS_USCOREUNKNOWN,
    tsfk__bladeMezzDevStatus__MEZZ_USCOREDEV_USCORESTATUS_USCOREOK,
    tsfk__bladeMezzDevStatus__MEZZ_USCOREDEV_USCORESTATUS_USCOREMISMATCH
};
struct _tsfk__bladeStatus {
    xsd__byte bayNumber;
    enum tsfk__presence presence;
    enum tsfk__opStatus operationalStatus;
    enum tsfk__sensorStatus thermal;
    enum tsfk__power powered;
    enum tsfk__powerState powerState;
    enum tsfk__shutdown shutdown;
    enum tsfk__uidStatus uid;
    xsd__int powerConsumed;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeStatusArray { int __sizebladeStatus; struct _tsfk__bladeStatus *bladeStatus; };
struct _tsfk__bladeCpuInfo {
    xsd__string cpuType;
    xsd__int cpuSpeed;
};
struct _tsfk__bladeCpuInfoArray {
    int __sizebladeCpuInfo; struct _tsfk__bladeCpuInfo *bladeCpuInfo;
};
struct _tsfk__bladeNicInfo { xsd__string port nullptr 1, macAddress nullptr 1; };
struct _tsfk__bladeNicInfoArray {
    int __sizebladeNicInfo; struct _tsfk__bladeNicInfo *bladeNicInfo;
};
struct _tsfk__bladeIpl {
    enum tsfk__iplDevice iplDevice;
    xsd__byte bootPriority;
};
struct _tsfk__bladeIplArray { int __sizeipl; struct _tsfk__bladeIpl *ipl; };
struct _tsfk__bladeInfo {
    xsd__byte bayNumber;
    enum tsfk__presence presence;
    enum tsfk__bladeType bladeType;
    xsd__byte width, height;
    xsd__string name nullptr 1, manufacturer nullptr 1, partNumber nullptr 1,
        sparePartNumber nullptr 1, serialNumber nullptr 1, serverName nullptr 1, uuid nullptr 1,
        korvuOsName nullptr 1, assetTag nullptr 1, romVersion nullptr 1;
    xsd__byte numberOfCpus;
    struct _tsfk__bladeCpuInfoArray cpus;
    xsd__int memory;
    xsd__byte numberOfNics;
    struct _tsfk__bladeNicInfoArray nics;
    xsd__short mmHeight, mmWidth, mmDepth;
    xsd__int deviceId, productId;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeBootInfo {
    xsd__byte numberOfIpls;
    struct _tsfk__bladeIplArray ipls;
    xsd__byte lastIplDeviceBooted;
    enum tsfk__oneTimeBootDevice oneTimeBootDevice;
    enum tsfk__oneTimeBootAgent oneTimeBootAgent;
    enum xsd__boolean oneTimeBypassF1F2Messages;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeInfoArray { int __sizebladeInfo; struct _tsfk__bladeInfo *bladeInfo; };

// The blades' management processors and mezzanine cards
struct _tsfk__bladeMpEv {
    xsd__string evName nullptr 1;
    xsd__int evLength;
    xsd__base64Binary_ evValue;
};
struct _tsfk__bladeMpInfo {
    xsd__byte bayNumber;
    xsd__string ipAddress nullptr 1, macAddress nullptr 1, dnsName nullptr 1, modelName nullptr 1,
        fwVersion nullptr 1, remoteConsoleUrl nullptr 1, webUrl nullptr 1, ircUrl nullptr 1,
        loginUrl nullptr 1, ircFullUrl nullptr 1, remoteSerialUrl nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzSlotPort {
    xsd__byte slotNumber, interconnectTrayBayNumber, interconnectTrayPortNumber;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzDevPort {
    xsd__byte portNumber;
    xsd__string wwpn nullptr 1;
    enum tsfk__fabricType fabric;
    enum tsfk__fabricStatus status;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzDevPortWithClpInfo {
    xsd__byte portNumber;
    xsd__string wwpn nullptr 1;
    enum tsfk__fabricType fabric;
    enum tsfk__fabricStatus status;
    xsd__byte portClpCapability;
    xsd__string portClpTargetName nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzSlotInfo {
    enum tsfk__bladeMezzSlotType type;
    int __sizeslot; struct _tsfk__bladeMezzSlotPort *slot;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzDevInfo {
    xsd__string name;
    enum tsfk__bladeMezzDevType type;
    enum tsfk__bladeMezzDevStatus status;
    int __sizeport; struct _tsfk__bladeMezzDevPort *port;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzDevInfoWithClpInfo {
    xsd__string name;
    enum tsfk__bladeMezzDevType type;
    enum tsfk__bladeMezzDevStatus status;
    int __sizeport; struct _tsfk__bladeMezzDevPortWithClpInfo *port;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzInfo {
    xsd__byte mezzNumber;
    struct _tsfk__bladeMezzSlotInfo mezzSlots;
    struct _tsfk__bladeMezzDevInfo mezzDevices;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzInfoWithClpInfo {
    xsd__byte mezzNumber;
    struct _tsfk__bladeMezzSlotInfo mezzSlots;
    struct _tsfk__bladeMezzDevInfoWithClpInfo mezzDevices;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladePortMap {
    xsd__byte bladeBayNumber;
    enum tsfk__portMapStatus status;
    enum tsfk__bladeSizeType bladeSizeType;
    xsd__byte numberOfMezzes;
    int __sizemezz; struct _tsfk__bladeMezzInfo *mezz;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladePortMapWithClpInfo {
    xsd__byte bladeBayNumber;
    enum tsfk__portMapStatus status;
    enum tsfk__bladeSizeType bladeSizeType;
    xsd__byte numberOfMezzes;
    int __sizemezz; struct _tsfk__bladeMezzInfoWithClpInfo *mezz;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__mezzGuid { xsd__string type, physicalFunction, guid; };
struct _tsfk__mezzPortInfoEx {
    xsd__int portNumber;
    int __sizeguid; struct _tsfk__mezzGuid *guid;
};
struct _tsfk__mezzInfoEx {
    xsd__int mezzNumber;
    int __sizeport; struct _tsfk__mezzPortInfoEx *port;
};
struct _tsfk__bladeMezzInfoEx {
    xsd__int bayNumber;
    int __sizemezzInfo; struct _tsfk__mezzInfoEx *mezzInfo;
};
struct _tsfk__bladeMezzInfoExArray {
    int __sizebladeMezzInfoEx; struct _tsfk__bladeMezzInfoEx *bladeMezzInfoEx;
};
struct _tsfk__bladePortMapArray {
    int __sizebladePortMap; struct _tsfk__bladePortMap *bladePortMap;
};
struct _tsfk__bladePortMapWithClpInfoArray {
    int __sizebladePortMap; struct _tsfk__bladePortMapWithClpInfo *bladePortMap;
};
struct _tsfk__bladeMpCredentials { xsd__string username nullptr 1, password nullptr 1; };
struct _tsfk__bladeDimmInfo {
    @xsd__string slot;
    @xsd__int sizeMb, speedMHz;
};
struct _tsfk__bladeDimmInfoArray {
    int __sizebladeDimmInfo; struct _tsfk__bladeDimmInfo *bladeDimmInfo;
};
struct _tsfk__bladeCpuInfoEx {
    @xsd__int slot, manufacturer, family, cores, speedMHz;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeCpuInfoExArray {
    enum tsfk__bladeType bladeType;
    xsd__int architecture;
    int __sizebladeCpuInfoEx; struct _tsfk__bladeCpuInfoEx *bladeCpuInfoEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__mezzDevInfoEx {
    xsd__int mezzNumber;
    xsd__string manufacturer nullptr 1, productName nullptr 1, partNumber nullptr 1,
        sparePartNumber nullptr 1, serialNumber nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzDevInfoEx {
    xsd__int bayNumber;
    xsd__string NormalizedBayNumber nullptr 1, NormalizedSideNumber nullptr 1,
        SymbolicBladeNumber nullptr 1;
    int __sizemezzDevInfoEx; struct _tsfk__mezzDevInfoEx *mezzDevInfoEx;
};
struct _tsfk__bladeMezzDevInfoExArray {
    int __sizebladeMezzDevInfoEx; struct _tsfk__bladeMezzDevInfoEx *bladeMezzDevInfoEx;
};

// Operations on server blades
struct _tsfk__setBladePowerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladePower(
    xsd__int bayNumber, enum tsfk__powerControl power,
    struct _tsfk__setBladePowerResponse *response);
struct _tsfk__setBladePowerEfficiencyModeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladePowerEfficiencyMode(
    xsd__int bayNumber, enum tsfk__powerState efficiencyMode,
    struct _tsfk__setBladePowerEfficiencyModeResponse *response);
struct _tsfk__getBladePowerEfficiencyModeResponse { enum tsfk__powerState efficiencyMode; };
int tsfk__getBladePowerEfficiencyMode(
    xsd__int bayNumber, struct _tsfk__getBladePowerEfficiencyModeResponse *response);
struct _tsfk__getBladeInfoResponse { struct _tsfk__bladeInfo bladeInfo; };
int tsfk__getBladeInfo(xsd__int bayNumber, struct _tsfk__getBladeInfoResponse *response);
struct _tsfk__getBladeStatusResponse { struct _tsfk__bladeStatus bladeStatus; };
int tsfk__getBladeStatus(xsd__int bayNumber, struct _tsfk__getBladeStatusResponse *response);
struct _tsfk__getBladeInfoArrayResponse { struct _tsfk__bladeInfoArray bladeInfoArray; };
int tsfk__getBladeInfoArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getBladeInfoArrayResponse *response);
struct _tsfk__getBladeStatusArrayResponse { struct _tsfk__bladeStatusArray bladeStatusArray; };
int tsfk__getBladeStatusArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getBladeStatusArrayResponse *response);
int tsfk__getBladeMpEventLog(
    xsd__int bayNumber, xsd__int maxsize, struct _tsfk__getSyslogResponse *response);
int tsfk__getBladeMpIml(
    xsd__int bayNumber, xsd__int maxsize, struct _tsfk__getSyslogResponse *response);
struct _tsfk__setBladeIplBootPriorityResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladeIplBootPriority(
    xsd__int bayNumber, struct _tsfk__bladeIplArray bladeIplArray,
    struct _tsfk__setBladeIplBootPriorityResponse *response);
struct _tsfk__setBladeOneTimeBootResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladeOneTimeBoot(
    xsd__int bayNumber, enum tsfk__oneTimeBootDevice oneTimeBootDevice,
    enum tsfk__oneTimeBootAgent oneTimeBootAgent, enum xsd__boolean oneTimeBypassF1F2Messages,
    struct _tsfk__setBladeOneTimeBootResponse *response);
struct _tsfk__getBladeMpEvResponse { struct _tsfk__bladeMpEv bladeMpEv; };
int tsfk__getBladeMpEv(
    xsd__int bayNumber, xsd__string evName nullptr 1, struct _tsfk__getBladeMpEvResponse *response);
struct _tsfk__setBladeMpEvResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladeMpEv(
    xsd__int bayNumber, struct _tsfk__bladeMpEv bladeMpEv,
    struct _tsfk__setBladeMpEvResponse *response);
struct _tsfk__setBladeUidResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladeUid(
    xsd__int bayNumber, enum tsfk__uidControl uid, struct _tsfk__setBladeUidResponse *response);
struct _tsfk__bladeCrashNmiResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__bladeCrashNmi(xsd__int bayNumber, struct _tsfk__bladeCrashNmiResponse *response);
struct _tsfk__submitMpTavrelResponse { xsd__string tavrelResponse; };
int tsfk__submitMpTavrel(
    struct _tsfk__bayArray bayArray, xsd__string requestTavrel nullptr 1, xsd__int maxResponseSize,
    struct _tsfk__submitMpTavrelResponse *response);
struct _tsfk__getBladeMpInfoResponse { struct _tsfk__bladeMpInfo bladeMpInfo; };
int tsfk__getBladeMpInfo(xsd__int bayNumber, struct _tsfk__getBladeMpInfoResponse *response);
struct _tsfk__getBladePortMapResponse { struct _tsfk__bladePortMap bladePortMap; };
struct _tsfk__getBladePortMapWithClpInfoResponse {
    struct _tsfk__bladePortMapWithClpInfo bladePortMap;
};
struct _tsfk__getBladeMezzInfoExResponse { struct _tsfk__bladeMezzInfoEx bladeMezzInfoEx; };
int tsfk__getBladeMezzInfoEx(
    xsd__int bayNumber, struct _tsfk__getBladeMezzInfoExResponse *response);
struct _tsfk__getBladeMezzDevInfoExResponse {
    struct _tsfk__bladeMezzDevInfoEx bladeMezzDevInfoEx;
};
int tsfk__getBladeMezzDevInfoEx(
    xsd__int bayNumber, struct _tsfk__getBladeMezzDevInfoExResponse *response);
struct _tsfk__getBladeMezzDevInfoExArrayResponse {
    struct _tsfk__bladeMezzDevInfoExArray bladeMezzDevInfoExArray;
};
int tsfk__getBladeMezzDevInfoExArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getBladeMezzDevInfoExArrayResponse *response);
int tsfk__getBladePortMap(xsd__int bayNumber, struct _tsfk__getBladePortMapResponse *response);
int tsfk__getBladePortMapWithClpInfo(
    xsd__int bayNumber, struct _tsfk__getBladePortMapWithClpInfoResponse *response);
struct _tsfk__getBladePortMapArrayResponse { struct _tsfk__bladePortMapArray bladePortMapArray; };
struct _tsfk__getBladePortMapWithClpInfoArrayResponse {
    struct _tsfk__bladePortMapWithClpInfoArray bladePortMapArray;
};
struct _tsfk__getBladeMezzInfoExArrayResponse {
    struct _tsfk__bladeMezzInfoExArray bladeMezzInfoExArray;
};
int tsfk__getBladePortMapArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getBladePortMapArrayResponse *response);
int tsfk__getBladePortMapWithClpInfoArray(
    struct _tsfk__bayArray bayArray,
    struct _tsfk__getBladePortMapWithClpInfoArrayResponse *response);
int tsfk__getBladeMezzInfoExArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getBladeMezzInfoExArrayResponse *response);
struct _tsfk__addBladeMpUserResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addBladeMpUser(
    xsd__int bayNumber, xsd__string username nullptr 1, xsd__string fullname nullptr 1,
    xsd__string password nullptr 1, enum xsd__boolean adminPriv, enum xsd__boolean remoteConsPriv,
    enum xsd__boolean resetServerPriv, enum xsd__boolean virtMediaPriv,
    enum xsd__boolean configqmpPriv, struct _tsfk__addBladeMpUserResponse *response);
struct _tsfk__getBladeMpCredentialsResponse {
    struct _tsfk__bladeMpCredentials bladeMpCredentials;
};
int tsfk__getBladeMpCredentials(
    xsd__int bayNumber, struct _tsfk__getBladeMpCredentialsResponse *response);
struct _tsfk__removeBladeMpCredentialsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeBladeMpCredentials(
    xsd__int bayNumber, struct _tsfk__bladeMpCredentials mpCredentials,
    struct _tsfk__removeBladeMpCredentialsResponse *response);
struct _tsfk__getBladeBootInfoResponse { struct _tsfk__bladeBootInfo bladeBootInfo; };
int tsfk__getBladeBootInfo(xsd__int bayNumber, struct _tsfk__getBladeBootInfoResponse *response);
struct _tsfk__getBladeDimmInfoArrayResponse {
    struct _tsfk__bladeDimmInfoArray bladeDimmInfoArray;
};
int tsfk__getBladeDimmInfoArray(
    xsd__int bayNumber, struct _tsfk__getBladeDimmInfoArrayResponse *response);
struct _tsfk__updateServantaMpResponse {
    xsd__string returnCodeOk nullptr 1 = "";
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
int tsfk__updateServantaMp(
    struct _tsfk__bayArray bayArray, xsd__string qmpImageUrl nullptr 1, xsd__string crc32,
    struct _tsfk__updateServantaMpResponse *response);
struct _tsfk__getBladeCpuInfoExArrayResponse {
    struct _tsfk__bladeCpuInfoExArray bladeCpuInfoExArray;
};
int tsfk__getBladeCpuInfoExArray(
    xsd__int bayNumber, struct _tsfk__getBladeCpuInfoExArrayResponse *response);

// CLP strings, signatures and EFI state of the blades
struct _tsfk__portClpStatus {
    xsd__int portNumber, error, pid;
    xsd__string clp nullptr 1;
};
struct _tsfk__mezzClpStatus {
    xsd__int mezzNumber;
    int __sizeportClpStatusArray; struct _tsfk__portClpStatus *portClpStatusArray;
};
struct _tsfk__bladeClpStatus {
    int __sizemezzClpStatusArray; struct _tsfk__mezzClpStatus *mezzClpStatusArray;
};
struct _tsfk__clpStringInfo {
    xsd__int pid;
    xsd__string clp nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__clpStringInfoArray {
    int __sizeclpStringInfo; struct _tsfk__clpStringInfo *clpStringInfo;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__portClpStrings {
    xsd__int fip, deviceId;
    struct _tsfk__clpStringInfoArray clpStringInfoArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__portClpStringsArray {
    int __sizeportClpStrings; struct _tsfk__portClpStrings *portClpStrings;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__mezzClpStrings {
    xsd__int mezzNumber;
    struct _tsfk__portClpStringsArray portClpStringsArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__mezzClpStringsArray {
    int __sizemezzClpStrings; struct _tsfk__mezzClpStrings *mezzClpStrings;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeClpStrings {
    struct _tsfk__mezzClpStringsArray mezzClpStringsArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bladeMezzFruSize { xsd__int mezzNum, fruSize; };
struct _tsfk__getBladeMezzFruSize {
    xsd__int mezzCount;
    int __sizebladeMezzFruSize; struct _tsfk__bladeMezzFruSize *bladeMezzFruSize;
};
struct _tsfk__getBladeMezzFruSizeResponse { struct _tsfk__getBladeMezzFruSize fruSize_info; };
struct _tsfk__bladeCNAPort {
    xsd__int portNum;
    xsd__base64Binary_ b64_info nullptr 1;
};
struct _tsfk__bladeCNAMezz {
    xsd__int mezzNum, portCount, fruSize;
    int __sizebladeCNAPort; struct _tsfk__bladeCNAPort *bladeCNAPort;
};
struct _tsfk__getBladeCNAInfo {
    xsd__int mezzCount;
    int __sizebladeCNAMezz; struct _tsfk__bladeCNAMezz *bladeCNAMezz;
};
struct _tsfk__getBladeCNAInfoResponse { struct _tsfk__getBladeCNAInfo cna_info; };
struct _tsfk__bladeClpString {
    xsd__int bladeClpStringNumber;
    xsd__string bladeClpStringValue nullptr 1;
};
struct _tsfk__bladeClpStringArray {
    int __sizebladeClpString; struct _tsfk__bladeClpString *bladeClpString;
};
struct _tsfk__bladeClpPortStringArray {
    xsd__int portNumber;
    int __sizeguid; xsd__string *guid;
    int __sizebladeClpString; struct _tsfk__bladeClpString *bladeClpString;
};
struct _tsfk__bladeClpMezzStringArray {
    int __sizebladeClpPortStrings; struct _tsfk__bladeClpPortStringArray *bladeClpPortStrings;
};
struct _tsfk__setBladeMezzClpStringsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
struct _tsfk__getBladeClpStatusResponse { struct _tsfk__bladeClpStatus bladeClpStatus; };
struct _tsfk__getBladeClpStringsResponse { struct _tsfk__bladeClpStrings bladeClpStrings; };
struct _tsfk__clearBladeSignatureResponse { xsd__string returnCodeOk nullptr 1 = ""; };
struct _tsfk__setBladeSignatureResponse { xsd__string returnCodeOk nullptr 1 = ""; };
struct _tsfk__setBladeSignatureHoldResponse { xsd__string returnCodeOk nullptr 1 = ""; };
struct _tsfk__bladeSignatures { xsd__int fkStored, bladeStored, calculated, personalityChecksum; };
struct _tsfk__getBladeSignaturesResponse { struct _tsfk__bladeSignatures bladeSignatures; };
int tsfk__setBladeMezzClpStrings(
    xsd__int bayNumber, xsd__int mezzNumber,
    struct _tsfk__bladeClpMezzStringArray bladeMezzClpStrings,
    struct _tsfk__setBladeMezzClpStringsResponse *response);
int tsfk__getBladeClpStatus(xsd__int bayNumber, struct _tsfk__getBladeClpStatusResponse *response);
int tsfk__getBladeClpStrings(
    xsd__int bayNumber, xsd__int mezz, struct _tsfk__getBladeClpStringsResponse *response);
int tsfk__clearBladeSignature(
    xsd__int bayNumber, struct _tsfk__clearBladeSignatureResponse *response);
int tsfk__setBladeSignature(xsd__int bayNumber, struct _tsfk__setBladeSignatureResponse *response);
int tsfk__setBladeSignatureHold(
    xsd__int bayNumber, struct _tsfk__setBladeSignatureHoldResponse *response);
int tsfk__getBladeSignatures(
    xsd__int bayNumber, struct _tsfk__getBladeSignaturesResponse *response);
struct _tsfk__getBladeEfiStateInfoResponse { xsd__base64Binary_ blockData; };
int tsfk__getBladeEfiStateInfo(
    xsd__int bayNumber, struct _tsfk__getBladeEfiStateInfoResponse *response);
struct _tsfk__setBladeEfiStateInfoResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladeEfiStateInfo(
    xsd__int bayNumber, xsd__base64Binary_ blockData,
    struct _tsfk__setBladeEfiStateInfoResponse *response);
struct _tsfk__setBladeEfiStateInfoRxEndResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setBladeEfiStateInfoRxEnd(
    xsd__int bayNumber, xsd__unsignedInt uniqueId,
    struct _tsfk__setBladeEfiStateInfoRxEndResponse *response);
struct _tsfk__setRackhallClpStringsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setRackhallClpStrings(
    xsd__int bayNumber, struct _tsfk__bladeClpStringArray strings,
    struct _tsfk__setRackhallClpStringsResponse *response);
int tsfk__getBladeCNAInfo(xsd__int bayNumber, struct _tsfk__getBladeCNAInfoResponse *response);
int tsfk__getBladeMezzFruSize(
    xsd__int bayNumber, struct _tsfk__getBladeMezzFruSizeResponse *response);

// Interconnect trays: the bays that the modules sit in
enum tsfk__interconnectTrayType {
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCORENO_USCORECONNECTION,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCORENIC,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCOREFC,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCORE10GETH,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCOREIB,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCOREPCIE,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCORESAS,
    tsfk__interconnectTrayType__INTERCONNECT_USCORETRAY_USCORETYPE_USCOREMAX
};
enum tsfk__interconnectTrayPortLinkLedStatus {
    tsfk__interconnectTrayPortLinkLedStatus__INTERCONNECT_USCORETRAY_USCORELINK_USCORELED_USCOREUNKNOWN,
    tsfk__interconnectTrayPortLinkLedStatus__INTERCONNECT_USCORETRAY_USCORELINK_USCORELED_USCOREOFF,
    tsfk__interconnectTrayPortLinkLedStatus__INTERCONNECT_USCORETRAY_USCORELINK_USCORELED_USCOREON
};
enum tsfk__interconnectTrayPortUidStatus {
    tsfk__interconnectTrayPortUidStatus__INTERCONNECT_USCORETRAY_USCOREUID_USCOREUNKNOWN,
    tsfk__interconnectTrayPortUidStatus__INTERCONNECT_USCORETRAY_USCOREUID_USCOREOFF,
    tsfk__interconnectTrayPortUidStatus__INTERCONNECT_USCORETRAY_USCOREUID_USCOREON
};
enum tsfk__interconnectTraySizeType {
    tsfk__interconnectTraySizeType__INTERCONNECT_USCORETRAY_USCORESIZE_USCORETYPE_USCOREMT,
    tsfk__interconnectTraySizeType__INTERCONNECT_USCORETRAY_USCORESIZE_USCORETYPE_1X1,
    tsfk__interconnectTraySizeType__INTERCONNECT_USCORETRAY_USCORESIZE_USCORETYPE_2x1
};
enum tsfk__interconnectTrayPassThroughEnabled {
    tsfk__interconnectTrayPassThroughEnabled__INTERCONNECT_USCORETRAY_USCOREPASSTHROUGH_USCOREUNKNOWN,
    tsfk__interconnectTrayPassThroughEnabled__INTERCONNECT_USCORETRAY_USCOREPASSTHROUGH_USCOREDISABLED,
    tsfk__interconnectTrayPassThroughEnabled__INTERCONNECT_USCORETRAY_USCOREPASSTHROUGH_USCOREENABLED
};
enum tsfk__interconnectTrayPortStatus {
    tsfk__interconnectTrayPortStatus__INTERCONNECT_USCORETRAY_USCOREPORT_USCORESTATUS_USCOREUNKNOWN,
    tsfk__interconnectTrayPortStatus__INTERCONNECT_USCORETRAY_USCOREPORT_USCORESTATUS_USCOREOK,
    tsfk__interconnectTrayPortStatus__INTERCONNECT_USCORETRAY_USCOREPORT_USCORESTATUS_USCOREMISMATCH
};
enum tsfk__interconnectTrayPortEnabled {
    tsfk__interconnectTrayPortEnabled__INTERCONNECT_USCORETRAY_USCOREPORT_USCOREENABLED_USCOREUNKNOWN,
    tsfk__interconnectTrayPortEnabled__INTERCONNECT_USCORETRAY_USCOREPORT_USCOREDISABLED,
    tsfk__interconnectTrayPortEnabled__INTERCONNECT_USCORETRAY_USCOREPORT_USCOREENABLED
};
struct _tsfk__portEnabled {
    xsd__byte portNumber;
    enum xsd__boolean enabled;
};
struct _tsfk__portEnabledArray { int __sizeport; struct _tsfk__portEnabled *port; };
struct _tsfk__interconnectTrayStatus {
    xsd__byte bayNumber;
    enum tsfk__opStatus operationalStatus;
    enum tsfk__presence presence;
    enum tsfk__sensorStatus thermal;
    enum xsd__boolean cpuFault, healthLed;
    enum tsfk__uidStatus uid;
    enum tsfk__power powered;
    struct _tsfk__portEnabledArray ports;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__interconnectTrayStatusArray {
    int __sizeinterconnectTrayStatus; struct _tsfk__interconnectTrayStatus *interconnectTrayStatus;
};
struct _tsfk__interconnectTrayInfo {
    xsd__byte bayNumber;
    enum tsfk__interconnectTrayType interconnectTrayType;
    enum xsd__boolean passThroughSupport, portDisableSupport, temperatureSensorSupport;
    xsd__byte width;
    xsd__string manufacturer nullptr 1, name nullptr 1, partNumber nullptr 1,
        serialNumber nullptr 1, sparePartNumber nullptr 1;
    enum xsd__boolean rs232PortRoute, ethernetPortRoute;
    xsd__string userAssignedName nullptr 1, inBandIpAddress nullptr 1, urlToMgmt nullptr 1;
    xsd__int powerOnWatts, powerOffWatts;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__interconnectTrayInfoArray {
    int __sizeinterconnectTrayInfo; struct _tsfk__interconnectTrayInfo *interconnectTrayInfo;
};
struct _tsfk__interconnectTrayPortInfo {
    xsd__byte interconnectTraySlotPortNumber, bladeBayNumber, bladeMezzNumber, bladeMezzPortNumber;
    enum tsfk__interconnectTrayPortStatus portStatus;
    enum tsfk__interconnectTrayPortEnabled portEnabled;
    enum tsfk__interconnectTrayPortUidStatus portUidStatus;
    enum tsfk__interconnectTrayPortLinkLedStatus portLinkLedStatus;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__interconnectTraySlotInfo {
    xsd__byte interconnectTraySlotNumber;
    enum tsfk__interconnectTrayType type;
    int __sizeport; struct _tsfk__interconnectTrayPortInfo *port;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__interconnectTrayPortMap {
    xsd__byte interconnectTrayBayNumber;
    enum tsfk__portMapStatus status;
    enum tsfk__interconnectTraySizeType sizeType;
    enum tsfk__interconnectTrayPassThroughEnabled passThroughModeEnabled;
    xsd__byte numberOfSlots;
    int __sizeslot; struct _tsfk__interconnectTraySlotInfo *slot;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getInterconnectTrayVendorInfoBlockResponse { xsd__hexBinary blockData; };
struct _tsfk__setInterconnectTrayVendorInfoBlockResponse {
    xsd__string returnCodeOk nullptr 1 = "";
};
struct _tsfk__interconnectTrayPortMapArray {
    int __sizeinterconnectTrayPortMap;
    struct _tsfk__interconnectTrayPortMap *interconnectTrayPortMap;
};
struct _tsfk__interconnectTrayWlmInfo {
    xsd__int wlmCapableTechnology;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__interconnectTrayWlmInfoArray {
    int __sizeinterconnectTrayWlmInfo;
    struct _tsfk__interconnectTrayWlmInfo *interconnectTrayWlmInfo;
};
struct _tsfk__getInterconnectTrayInfoArrayResponse {
    struct _tsfk__interconnectTrayInfoArray interconnectTrayInfoArray;
};
int tsfk__getInterconnectTrayInfoArray(
    struct _tsfk__bayArray bayArray, struct _tsfk__getInterconnectTrayInfoArrayResponse *response);
struct _tsfk__getInterconnectTrayStatusArrayResponse {
    struct _tsfk__interconnectTrayStatusArray interconnectTrayStatusArray;
};
int tsfk__getInterconnectTrayStatusArray(
    struct _tsfk__bayArray bayArray,
    struct _tsfk__getInterconnectTrayStatusArrayResponse *response);
struct _tsfk__getInterconnectTrayStatusResponse {
    struct _tsfk__interconnectTrayStatus interconnectTrayStatus;
};
int tsfk__getInterconnectTrayStatus(
    xsd__int bayNumber, struct _tsfk__getInterconnectTrayStatusResponse *response);
struct _tsfk__getInterconnectTrayInfoResponse {
    struct _tsfk__interconnectTrayInfo interconnectTrayInfo;
};
int tsfk__getInterconnectTrayInfo(
    xsd__int bayNumber, struct _tsfk__getInterconnectTrayInfoResponse *response);
struct _tsfk__resetInterconnectTrayResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__resetInterconnectTray(
    xsd__int bayNumber, struct _tsfk__resetInterconnectTrayResponse *response);
struct _tsfk__setInterconnectTrayUidResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setInterconnectTrayUid(
    xsd__int bayNumber, enum tsfk__uidControl uid,
    struct _tsfk__setInterconnectTrayUidResponse *response);
struct _tsfk__setInterconnectTrayPowerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setInterconnectTrayPower(
    xsd__int bayNumber, enum xsd__boolean on,
    struct _tsfk__setInterconnectTrayPowerResponse *response);
struct _tsfk__getInterconnectTrayPortMapResponse {
    struct _tsfk__interconnectTrayPortMap interconnectTrayPortMap;
};
int tsfk__getInterconnectTrayPortMap(
    xsd__int bayNumber, struct _tsfk__getInterconnectTrayPortMapResponse *response);
int tsfk__getInterconnectTrayVendorInfoBlock(
    xsd__int bayNumber, xsd__int blockNumber, xsd__int numberOfBytes,
    struct _tsfk__getInterconnectTrayVendorInfoBlockResponse *response);
int tsfk__setInterconnectTrayVendorInfoBlock(
    xsd__int bayNumber, xsd__int blockNumber, xsd__hexBinary blockData,
    struct _tsfk__setInterconnectTrayVendorInfoBlockResponse *response);
struct _tsfk__getInterconnectTrayPortMapArrayResponse {
    struct _tsfk__interconnectTrayPortMapArray interconnectTrayPortMapArray;
};
int tsfk__getInterconnectTrayPortMapArray(
    struct _tsfk__bayArray bayArray,
    struct _tsfk__getInterconnectTrayPortMapArrayResponse *response);
struct _tsfk__getInterconnectTrayWlmInfoArrayResponse {
    struct _tsfk__interconnectTrayWlmInfoArray interconnectTrayWlmInfoArray;
};
int tsfk__getInterconnectTrayWlmInfoArray(
    struct _tsfk__getInterconnectTrayWlmInfoArrayResponse *response);

// SNMP
struct _tsfk__trapInfo {
    xsd__string ipAddress nullptr 1, community nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__trapInfoArray { int __sizetrapInfo; struct _tsfk__trapInfo *trapInfo; };
struct _tsfk__snmpInfo {
    xsd__string sysName nullptr 1, sysLocation nullptr 1, sysContact nullptr 1,
        roCommunity nullptr 1, rwCommunity nullptr 1;
    xsd__int numTraps;
    struct _tsfk__trapInfoArray traps;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__addSnmpTrapReceiverResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addSnmpTrapReceiver(
    xsd__string ipAddress nullptr 1, xsd__string community nullptr 1,
    struct _tsfk__addSnmpTrapReceiverResponse *response);
struct _tsfk__removeSnmpTrapReceiverResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeSnmpTrapReceiver(
    xsd__string ipAddress nullptr 1, struct _tsfk__removeSnmpTrapReceiverResponse *response);
struct _tsfk__removeSnmpTrapReceiverExResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeSnmpTrapReceiverEx(
    xsd__string ipAddress nullptr 1, xsd__string community,
    struct _tsfk__removeSnmpTrapReceiverExResponse *response);
struct _tsfk__setSnmpCommunityResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSnmpCommunity(
    xsd__string ro nullptr 1, xsd__string rw nullptr 1,
    struct _tsfk__setSnmpCommunityResponse *response);
struct _tsfk__setSnmpReadCommunityResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSnmpReadCommunity(
    xsd__string ro nullptr 1, struct _tsfk__setSnmpReadCommunityResponse *response);
struct _tsfk__setSnmpWriteCommunityResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSnmpWriteCommunity(
    xsd__string rw nullptr 1, struct _tsfk__setSnmpWriteCommunityResponse *response);
struct _tsfk__setSnmpContactResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSnmpContact(
    xsd__string contact nullptr 1, struct _tsfk__setSnmpContactResponse *response);
struct _tsfk__setSnmpLocationResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSnmpLocation(
    xsd__string location nullptr 1, struct _tsfk__setSnmpLocationResponse *response);
struct _tsfk__getSnmpInfoResponse { struct _tsfk__snmpInfo snmpInfo; };
int tsfk__getSnmpInfo(struct _tsfk__getSnmpInfoResponse *response);

// The controllers' network, time servers and alert mail
enum tsfk__networkProtocol {
    tsfk__networkProtocol__NET_USCOREPROTO_USCORESNMP,
    tsfk__networkProtocol__NET_USCOREPROTO_USCORESSH,
    tsfk__networkProtocol__NET_USCOREPROTO_USCORETELNET,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREHTTP,
    tsfk__networkProtocol__NET_USCOREPROTO_USCORENTP,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREIPSECURITY,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREALERTMAIL,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREZORVAT_USCORESVB,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREZORVAT_USCORESWM,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREXMLREPLY,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREDYNDNS,
    tsfk__networkProtocol__NET_USCOREPROTO_USCORELLF,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREIPSWAP,
    tsfk__networkProtocol__NET_USCOREGUI_USCORELOGIN_USCOREDETAIL,
    tsfk__networkProtocol__NET_USCOREPROTO_USCOREDRELLIX = 15
};
enum tsfk__nicSpeed {
    tsfk__nicSpeed__NIC_USCORESPEED_USCORE10 = 10, tsfk__nicSpeed__NIC_USCORESPEED_USCORE100 = 100,
    tsfk__nicSpeed__NIC_USCORESPEED_USCORE1000 = 1000,
    tsfk__nicSpeed__NIC_USCORESPEED_USCORE10000 = 10000
};
enum tsfk__nicDuplex {
    tsfk__nicDuplex__NIC_USCOREDUPLEX_USCOREHALF, tsfk__nicDuplex__NIC_USCOREDUPLEX_USCOREFULL
};
struct _tsfk__enclosureNetworkInfo {
    struct _tsfk__ipAddressArray ntpServers;
    xsd__int ntpPoll;
    struct _tsfk__ipAddressArray ipAllow;
    enum xsd__boolean httpsEnabled, snmpEnabled, sshEnabled, telnetEnabled, ntpEnabled,
        ipSecurityEnabled, alertmailEnabled, zorvatSvbEnabled, zorvatSwmEnabled, xmlReplyEnabled;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkNetworkInfo {
    xsd__byte bayNumber;
    enum xsd__boolean dhcpEnabled, dynDnsEnabled;
    xsd__string macAddress nullptr 1, ipAddress nullptr 1, netmask nullptr 1, gateway nullptr 1;
    struct _tsfk__ipAddressArray dns;
    xsd__string elinkIpAddress nullptr 1;
    enum xsd__boolean linkActive;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__alertmailInfo {
    xsd__string server nullptr 1, receiver nullptr 1, domain nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__configureFkDhcpResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__configureFkDhcp(
    xsd__int bayNumber, enum xsd__boolean dynDns, struct _tsfk__configureFkDhcpResponse *response);
struct _tsfk__configureFkStaticResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__configureFkStatic(
    xsd__int bayNumber, xsd__string ipAddress nullptr 1, xsd__string netmask nullptr 1,
    struct _tsfk__configureFkStaticResponse *response);
struct _tsfk__setFkDefaultGatewayResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkDefaultGateway(
    xsd__int bayNumber, xsd__string ipAddress nullptr 1,
    struct _tsfk__setFkDefaultGatewayResponse *response);
struct _tsfk__setFkDnsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkDns(
    xsd__int bayNumber, xsd__string dns1 nullptr 1, xsd__string dns2 nullptr 1,
    struct _tsfk__setFkDnsResponse *response);
struct _tsfk__setFkDnsIpv6Response { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkDnsIpv6(
    xsd__int bayNumber, xsd__string dns1 nullptr 1, xsd__string dns2 nullptr 1,
    struct _tsfk__setFkDnsIpv6Response *response);
struct _tsfk__setRouterAdvertisementIpv6Response { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setRouterAdvertisementIpv6(
    xsd__int bayNumber, enum xsd__boolean enable,
    struct _tsfk__setRouterAdvertisementIpv6Response *response);
struct _tsfk__setIpConfigDhcpIpv6Response { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setIpConfigDhcpIpv6(
    xsd__int bayNumber, enum xsd__boolean enable,
    struct _tsfk__setIpConfigDhcpIpv6Response *response);
struct _tsfk__setIpConfigIpv6Response { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setIpConfigIpv6(
    xsd__int bayNumber, enum xsd__boolean enable, struct _tsfk__setIpConfigIpv6Response *response);
struct _tsfk__setStaticIpv6Response { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setStaticIpv6(
    xsd__int bayNumber, xsd__string ipAddress nullptr 1, xsd__int prefix, xsd__int add,
    struct _tsfk__setStaticIpv6Response *response);
struct _tsfk__setFkNetworkStaticIpv6Response {
    xsd__string returnCodeOk nullptr 1 = "";
    xsd__int errIndex;
};
int tsfk__setFkNetworkStaticIpv6(
    xsd__int bayNumber, xsd__string staticIpv6Address1 nullptr 1,
    xsd__string staticIpv6Address2 nullptr 1, xsd__string staticIpv6Address3 nullptr 1,
    xsd__string staticIpv6Dns1 nullptr 1, xsd__string staticIpv6Dns2 nullptr 1,
    struct _tsfk__setFkNetworkStaticIpv6Response *response);
struct _tsfk__setFkIpv6SettingsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFkIpv6Settings(
    xsd__int bayNumber, enum xsd__boolean ipv6Enable, enum xsd__boolean dhcpv6Enable,
    enum xsd__boolean routerAdvEnable, struct _tsfk__setFkIpv6SettingsResponse *response);
struct _tsfk__setIpConfigDhcpResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setIpConfigDhcp(
    xsd__int bayNumber, enum xsd__boolean dynDns, struct _tsfk__setIpConfigDhcpResponse *response);
struct _tsfk__setIpConfigStaticResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setIpConfigStatic(
    xsd__int bayNumber, xsd__string ipAddress nullptr 1, xsd__string netmask nullptr 1,
    xsd__string gateway nullptr 1, xsd__string dns1 nullptr 1, xsd__string dns2 nullptr 1,
    struct _tsfk__setIpConfigStaticResponse *response);
struct _tsfk__addTrustedIpAddressResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addTrustedIpAddress(
    xsd__string ipAddress nullptr 1, struct _tsfk__addTrustedIpAddressResponse *response);
struct _tsfk__removeTrustedIpAddressResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeTrustedIpAddress(
    xsd__string ipAddress nullptr 1, struct _tsfk__removeTrustedIpAddressResponse *response);
struct _tsfk__setNtpPrimaryResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setNtpPrimary(
    xsd__string ipAddress nullptr 1, struct _tsfk__setNtpPrimaryResponse *response);
struct _tsfk__setNtpSecondaryResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setNtpSecondary(
    xsd__string ipAddress nullptr 1, struct _tsfk__setNtpSecondaryResponse *response);
struct _tsfk__setNtpPollResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setNtpPoll(xsd__int secs, struct _tsfk__setNtpPollResponse *response);
struct _tsfk__configureNtpResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__configureNtp(
    xsd__string ntpPrimary nullptr 1, xsd__string ntpSecondary nullptr 1, xsd__int ntpPoll,
    struct _tsfk__configureNtpResponse *response);
struct _tsfk__getAlertmailInfoResponse { struct _tsfk__alertmailInfo alertmailInfo; };
int tsfk__getAlertmailInfo(struct _tsfk__getAlertmailInfoResponse *response);
struct _tsfk__setAlertmailServerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setAlertmailServer(
    xsd__string ipAddress nullptr 1, struct _tsfk__setAlertmailServerResponse *response);
struct _tsfk__setAlertmailReceiverResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setAlertmailReceiver(
    xsd__string emailAddress nullptr 1, struct _tsfk__setAlertmailReceiverResponse *response);
struct _tsfk__setAlertmailDomainResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setAlertmailDomain(
    xsd__string emailDomain nullptr 1, struct _tsfk__setAlertmailDomainResponse *response);
struct _tsfk__testAlertmailResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__testAlertmail(struct _tsfk__testAlertmailResponse *response);
struct _tsfk__testSnmpResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__testSnmp(struct _tsfk__testSnmpResponse *response);
struct _tsfk__setNetworkProtocolResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setNetworkProtocol(
    enum tsfk__networkProtocol protcol, enum xsd__boolean enable,
    struct _tsfk__setNetworkProtocolResponse *response);
struct _tsfk__setNetworkProtocolsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setNetworkProtocols(
    enum xsd__boolean http, enum xsd__boolean ssh, enum xsd__boolean telnet,
    enum xsd__boolean xmlReply, enum xsd__boolean strongEncryption,
    struct _tsfk__setNetworkProtocolsResponse *response);
struct _tsfk__setFipsEnabledResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setFipsEnabled(enum xsd__boolean enable, struct _tsfk__setFipsEnabledResponse *response);
struct _tsfk__configureFkNicForcedResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__configureFkNicForced(
    xsd__int bayNumber, enum tsfk__nicSpeed speed, enum tsfk__nicDuplex duplex,
    struct _tsfk__configureFkNicForcedResponse *response);
struct _tsfk__configureFkNicAutoResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__configureFkNicAuto(
    xsd__int bayNumber, struct _tsfk__configureFkNicAutoResponse *response);
struct _tsfk__setLinkFailoverEnabledResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLinkFailoverEnabled(
    enum xsd__boolean enabled, struct _tsfk__setLinkFailoverEnabledResponse *response);
struct _tsfk__setLinkFailoverIntervalResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLinkFailoverInterval(
    xsd__int interval, struct _tsfk__setLinkFailoverIntervalResponse *response);
int tsfk__isValidNtpServer(xsd__string ipAddress nullptr 1, enum xsd__boolean *isValidNtpServer);
struct _tsfk__getEnclosureNetworkInfoResponse {
    struct _tsfk__enclosureNetworkInfo enclosureNetworkInfo;
};
int tsfk__getEnclosureNetworkInfo(struct _tsfk__getEnclosureNetworkInfoResponse *response);
struct _tsfk__getFkNetworkInfoResponse { struct _tsfk__fkNetworkInfo fkNetworkInfo; };
int tsfk__getFkNetworkInfo(xsd__int bayNumber, struct _tsfk__getFkNetworkInfoResponse *response);

// File transfer and controller firmware
struct _tsfk__pingUrlResponse { xsd__string pingUrlResult; };
int tsfk__pingUrl(
    xsd__string url nullptr 1, xsd__int count, xsd__int pingUrlResultMaxSize,
    struct _tsfk__pingUrlResponse *response);
enum tsfk__fileType {
    tsfk__fileType__FIRMWARE_USCOREIMAGE, tsfk__fileType__LCD_USCOREIMAGE,
    tsfk__fileType__CONFIG_USCORESCRIPT, tsfk__fileType__SSH_USCOREKEYS_USCOREFILE,
    tsfk__fileType__SSL_USCORECERTIFICATE,
    tsfk__fileType__LDAP_USCOREDIRECTORY_USCORESERVER_USCORECERTIFICATE,
    tsfk__fileType__SENTALO_USCORECERTIFICATE, tsfk__fileType__FIRMWARE_USCOREINTERNAL_USCOREIMAGE,
    tsfk__fileType__SERVANTA_USCOREMP_USCOREIMAGE
};
struct _tsfk__downloadFileResponse {
    enum tsfk__fileType fileType;
    xsd__string returnCodeOk nullptr 1 = "", fkFileToken, crc32, scriptLog;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__uploadFileResponseType {
    enum tsfk__fileType fileType;
    xsd__string returnCodeOk nullptr 1 = "", fkFileToken, crc32, scriptLog;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
int tsfk__downloadFile(
    enum tsfk__fileType fileType, xsd__string fileUrl nullptr 1,
    struct _tsfk__downloadFileResponse *response);
int tsfk__uploadFile(
    enum tsfk__fileType fileType, struct xsd__base64Binary file,
    struct _tsfk__uploadFileResponseType *response);
struct _tsfk__flashFkRomFirmwareISOResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__flashFkRomFirmwareISO(
    enum xsd__boolean forceFlash, struct _tsfk__flashFkRomFirmwareISOResponse *response);
struct _tsfk__flashFkRomResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__flashFkRom(
    xsd__string fkFileToken nullptr 1, enum xsd__boolean fkReset,
    struct _tsfk__flashFkRomResponse *response);
struct _tsfk__flashFkRomEnhancedResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__flashFkRomEnhanced(
    xsd__string fkFileToken nullptr 1, enum xsd__boolean fkReset, enum xsd__boolean forceFlash,
    struct _tsfk__flashFkRomEnhancedResponse *response);
struct _tsfk__writeFirmwareInternalResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__writeFirmwareInternal(xsd__int fk, struct _tsfk__writeFirmwareInternalResponse *response);
struct _tsfk__requestFirmwareImageResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__requestFirmwareImage(xsd__int fk, struct _tsfk__requestFirmwareImageResponse *response);
struct _tsfk__syncFkRomEnhancedResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__syncFkRomEnhanced(struct _tsfk__syncFkRomEnhancedResponse *response);

// The LCD panel
enum tsfk__lcdButton {
    tsfk__lcdButton__LCD_USCOREOK = 13, tsfk__lcdButton__LCD_USCOREUP = 273,
    tsfk__lcdButton__LCD_USCOREDOWN, tsfk__lcdButton__LCD_USCORERIGHT,
    tsfk__lcdButton__LCD_USCORELEFT, tsfk__lcdButton__LCD_USCOREUSERNOTES = 289
};
enum tsfk__lcdButtonState {
    tsfk__lcdButtonState__CLICKED, tsfk__lcdButtonState__PRESSED = 2, tsfk__lcdButtonState__RELEASED
};
enum tsfk__lcdChatMessageType {
    tsfk__lcdChatMessageType__STATEMENT = 1, tsfk__lcdChatMessageType__QUESTION,
    tsfk__lcdChatMessageType__ANSWER, tsfk__lcdChatMessageType__QUESTION_USCOREDISMISSED
};
enum tsfk__lcdSimpleQuestions {
    tsfk__lcdSimpleQuestions__LCD_USCORESQ_USCOREOK,
    tsfk__lcdSimpleQuestions__LCD_USCORESQ_USCOREYES_USCORENO,
    tsfk__lcdSimpleQuestions__LCD_USCORESQ_USCOREYES_USCORENO_USCOREDUNNO
};
enum tsfk__lcdSetupHealth {
    tsfk__lcdSetupHealth__LCD_USCORESETUP_USCOREHEALTH_USCOREUNKNOWN,
    tsfk__lcdSetupHealth__LCD_USCORESETUP_USCOREHEALTH_USCOREOK,
    tsfk__lcdSetupHealth__LCD_USCORESETUP_USCOREHEALTH_USCOREINFORMATIONAL,
    tsfk__lcdSetupHealth__LCD_USCORESETUP_USCOREHEALTH_USCOREDEGRADED,
    tsfk__lcdSetupHealth__LCD_USCORESETUP_USCOREHEALTH_USCOREFAILED
};
struct _tsfk__lcdButtonEvent {
    enum tsfk__lcdButton button;
    enum tsfk__lcdButtonState buttonState;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__lcdChatMessage {
    enum tsfk__lcdChatMessageType lcdChatMessageType;
    xsd__string screenName nullptr 1, questionText, answerChoiceList, selectedAnswerText,
        customAnswerText;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__lcdUserNotes {
    xsd__string lcdUserNotesLine1 nullptr 1, lcdUserNotesLine2 nullptr 1,
        lcdUserNotesLine3 nullptr 1, lcdUserNotesLine4 nullptr 1, lcdUserNotesLine5 nullptr 1,
        lcdUserNotesLine6 nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__lcdStatus {
    enum tsfk__opStatus status;
    enum tsfk__uidStatus display;
    enum xsd__boolean lcdPin, buttonLock;
    enum tsfk__lcdSetupHealth lcdSetupHealth;
    struct _tsfk__diagnosticChecks diagnosticChecks;
    struct _tsfk__diagnosticChecksEx diagnosticChecksEx;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__lcdInfo {
    xsd__string name nullptr 1, partNumber nullptr 1, manufacturer nullptr 1, fwVersion nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__resetLcdUserNotesImageResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__resetLcdUserNotesImage(struct _tsfk__resetLcdUserNotesImageResponse *response);
struct _tsfk__getLcdUserNotesResponse { struct _tsfk__lcdUserNotes lcdUserNotes; };
int tsfk__getLcdUserNotes(struct _tsfk__getLcdUserNotesResponse *response);
struct _tsfk__setLcdUserNotesResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLcdUserNotes(
    xsd__string lcdUserNotesLine1 nullptr 1, xsd__string lcdUserNotesLine2 nullptr 1,
    xsd__string lcdUserNotesLine3 nullptr 1, xsd__string lcdUserNotesLine4 nullptr 1,
    xsd__string lcdUserNotesLine5 nullptr 1, xsd__string lcdUserNotesLine6 nullptr 1,
    struct _tsfk__setLcdUserNotesResponse *response);
struct _tsfk__resetLcdUserNotesResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__resetLcdUserNotes(struct _tsfk__resetLcdUserNotesResponse *response);
struct _tsfk__pressLcdButtonResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__pressLcdButton(
    enum tsfk__lcdButton lcdButton, enum tsfk__lcdButtonState lcdButtonState,
    struct _tsfk__pressLcdButtonResponse *response);
struct _tsfk__setLcdProtectionPinResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLcdProtectionPin(
    xsd__string lcdPin nullptr 1, struct _tsfk__setLcdProtectionPinResponse *response);
struct _tsfk__sendLcdMessageResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__sendLcdMessage(
    xsd__string screenName nullptr 1, xsd__string message nullptr 1,
    struct _tsfk__sendLcdMessageResponse *response);
struct _tsfk__askLcdSimpleQuestionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__askLcdSimpleQuestion(
    xsd__string screenName nullptr 1, xsd__string questionText nullptr 1,
    enum tsfk__lcdSimpleQuestions questionType,
    struct _tsfk__askLcdSimpleQuestionResponse *response);
struct _tsfk__askLcdCustomQuestionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__askLcdCustomQuestion(
    xsd__string screenName nullptr 1, xsd__string questionText nullptr 1,
    xsd__string questionButtonFormat nullptr 1, xsd__byte customAnswerMaxLen,
    struct _tsfk__askLcdCustomQuestionResponse *response);
struct _tsfk__withdrawLcdQuestionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__withdrawLcdQuestion(struct _tsfk__withdrawLcdQuestionResponse *response);
struct _tsfk__getLcdInfoResponse { struct _tsfk__lcdInfo lcdInfo; };
int tsfk__getLcdInfo(struct _tsfk__getLcdInfoResponse *response);
struct _tsfk__getLcdStatusResponse { struct _tsfk__lcdStatus lcdStatus; };
int tsfk__getLcdStatus(struct _tsfk__getLcdStatusResponse *response);
struct _tsfk__setLcdButtonLockResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLcdButtonLock(
    enum xsd__boolean buttonLock, struct _tsfk__setLcdButtonLockResponse *response);

// Configuration scripts and set-up
struct _tsfk__downloadConfigScriptResponse {
    xsd__string returnCodeOk nullptr 1 = "", scriptLog nullptr 1 = "";
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
int tsfk__downloadConfigScript(
    xsd__string url nullptr 1, struct _tsfk__downloadConfigScriptResponse *response);
struct _tsfk__getConfigScriptResponse { xsd__string configScript nullptr 1; };
int tsfk__getConfigScript(struct _tsfk__getConfigScriptResponse *response);
struct _tsfk__restoreFactoryDefaultsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__restoreFactoryDefaults(struct _tsfk__restoreFactoryDefaultsResponse *response);
struct _tsfk__setWizardCompleteResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setWizardComplete(
    enum tsfk__wizardStatus wizardStatus, struct _tsfk__setWizardCompleteResponse *response);

// Addresses of the enclosure's bays, IPv6
struct _tsfk__zorvatv6DevBay {
    xsd__int bayNumber;
    enum xsd__boolean enabled;
    xsd__string ipAddress nullptr 1, domain, dns1, dns2, dns3;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__zorvatv6DevBayArray { int __sizebay; struct _tsfk__zorvatv6DevBay *bay; };
struct _tsfk__zorvatv6Info { struct _tsfk__zorvatv6DevBayArray deviceBays, interconnectBays; };
struct _tsfk__zorvatv6DevBayResult {
    xsd__int bayNumber;
    enum xsd__boolean ipAddress, domain, dns1, dns2, dns3;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__zorvatv6DevBayResArray { int __sizebay; struct _tsfk__zorvatv6DevBayResult *bay; };
struct _tsfk__zorvatv6OperationResult {
    struct _tsfk__zorvatv6DevBayResArray deviceBays, interconnectBays;
};
struct _tsfk__setZorvatv6InfoResponse { struct _tsfk__zorvatv6OperationResult zorvatv6OpRes; };
int tsfk__setZorvatv6Info(
    struct _tsfk__zorvatv6Info *zorvatv6Info nullptr 1,
    struct _tsfk__setZorvatv6InfoResponse *response);
struct _tsfk__zorvatv6InfoResponse { struct _tsfk__zorvatv6Info zorvatv6Info; };
int tsfk__getZorvatv6Info(struct _tsfk__zorvatv6InfoResponse *response);
struct _tsfk__getZorvatv6AddressListResponse { int __sizeipAddress; xsd__string *ipAddress; };
int tsfk__getZorvatv6AddressList(
    xsd__string beginAddress, struct _tsfk__bayArray bayArray,
    struct _tsfk__getZorvatv6AddressListResponse *response);

// Addresses of the enclosure's bays, IPv4
struct _tsfk__zorvatInfo {
    xsd__string svbIpAddress nullptr 1, svbNetmask nullptr 1, svbGateway nullptr 1,
        svbDomain nullptr 1;
    struct _tsfk__ipAddressArray svbDns, svbNtpServer;
    xsd__string swmIpAddress nullptr 1, swmNetmask nullptr 1, swmGateway nullptr 1,
        swmDomain nullptr 1;
    struct _tsfk__ipAddressArray swmDns, swmNtpServer;
    enum xsd__boolean isConfiguredSvb, isConfiguredSwm;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__zorvatBay {
    xsd__int bayNumber;
    enum xsd__boolean enabled;
    xsd__string ipAddress nullptr 1;
};
struct _tsfk__zorvatDevBay {
    xsd__int bayNumber;
    enum xsd__boolean enabled;
    xsd__string ipAddress nullptr 1, netmask nullptr 1, gateway, domain, dns1, dns2, dns3, ntp1,
        ntp2;
};
struct _tsfk__zorvatBayArray { int __sizebay; struct _tsfk__zorvatBay *bay; };
struct _tsfk__zorvatDevBayArray { int __sizebay; struct _tsfk__zorvatDevBay *bay; };
struct _tsfk__zorvatConfig {
    xsd__string netmask nullptr 1, gateway nullptr 1, domain, dns1, dns2, dns3, ntp1, ntp2;
    struct _tsfk__zorvatBayArray bays;
};
struct _tsfk__zorvatInfoEx {
    struct _tsfk__zorvatInfo info;
    struct _tsfk__zorvatBayArray deviceBays, interconnectBays;
};
struct _tsfk__zorvatDevInfo { struct _tsfk__zorvatDevBayArray deviceBays, interconnectBays; };
struct _tsfk__getZorvatInfoResponse { struct _tsfk__zorvatInfo zorvatInfo; };
int tsfk__getZorvatInfo(struct _tsfk__getZorvatInfoResponse *response);
struct _tsfk__getZorvatInfoExResponse { struct _tsfk__zorvatInfoEx zorvatInfo; };
int tsfk__getZorvatInfoEx(struct _tsfk__getZorvatInfoExResponse *response);
struct _tsfk__getZorvatDevInfoResponse { struct _tsfk__zorvatDevInfo zorvatInfo; };
int tsfk__getZorvatDevInfo(struct _tsfk__getZorvatDevInfoResponse *response);
struct _tsfk__setZorvatIpAddressResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setZorvatIpAddress(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__setZorvatIpAddressResponse *response);
struct _tsfk__setZorvatNetmaskResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setZorvatNetmask(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__setZorvatNetmaskResponse *response);
struct _tsfk__setZorvatGatewayResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setZorvatGateway(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__setZorvatGatewayResponse *response);
struct _tsfk__setZorvatDomainResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setZorvatDomain(
    enum tsfk__bayType zorvatDevice, xsd__string domain nullptr 1,
    struct _tsfk__setZorvatDomainResponse *response);
struct _tsfk__addZorvatDnsServerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addZorvatDnsServer(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__addZorvatDnsServerResponse *response);
struct _tsfk__removeZorvatDnsServerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeZorvatDnsServer(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__removeZorvatDnsServerResponse *response);
struct _tsfk__addZorvatNtpServerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addZorvatNtpServer(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__addZorvatNtpServerResponse *response);
struct _tsfk__removeZorvatNtpServerResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeZorvatNtpServer(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress nullptr 1,
    struct _tsfk__removeZorvatNtpServerResponse *response);
struct _tsfk__setZorvatNtpServersResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setZorvatNtpServers(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress1 nullptr 1,
    xsd__string ipAddress2 nullptr 1, struct _tsfk__setZorvatNtpServersResponse *response);
struct _tsfk__setZorvatDnsServersResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setZorvatDnsServers(
    enum tsfk__bayType zorvatDevice, xsd__string ipAddress1 nullptr 1,
    xsd__string ipAddress2 nullptr 1, xsd__string ipAddress3 nullptr 1,
    struct _tsfk__setZorvatDnsServersResponse *response);
struct _tsfk__configureZorvatResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__configureZorvat(
    enum tsfk__bayType zorvatDevice, struct _tsfk__zorvatConfig *config nullptr 1,
    struct _tsfk__configureZorvatResponse *response);
struct _tsfk__configureZorvatExResponse {
    xsd__string returnCodeOk nullptr 1 = "";
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__configureZorvatDevBay {
    xsd__string bayNumber;
    enum xsd__boolean ipAddress, netmask, missingNetmask, gateway, domain, dns1, dns2, dns3, ntp1,
        ntp2;
};
struct _tsfk__configureZorvatDevResponse {
    int __sizedeviceBay; struct _tsfk__configureZorvatDevBay *deviceBay;
    int __sizeinterconnectBay; struct _tsfk__configureZorvatDevBay *interconnectBay;
};
int tsfk__configureZorvatDev(
    struct _tsfk__zorvatDevInfo zorvatInfo, struct _tsfk__configureZorvatDevResponse *response);
int tsfk__configureZorvatEx(
    enum tsfk__bayType zorvatDevice, struct _tsfk__zorvatConfig *config nullptr 1,
    struct _tsfk__configureZorvatExResponse *response);
struct _tsfk__getZorvatAddressListResponse { int __sizeipAddress; xsd__string *ipAddress; };
int tsfk__getZorvatAddressList(
    xsd__string beginAddress, xsd__string netmask, struct _tsfk__bayArray bayArray,
    struct _tsfk__getZorvatAddressListResponse *response);

// VLANs
struct _tsfk__vlanCfg {
    xsd__unsignedShort vlanId;
    xsd__string vlanName nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__vlanCfgArray { int __sizecfg; struct _tsfk__vlanCfg *cfg; };
struct _tsfk__vlanPort {
    @xsd__int portNumber, bayNumber;
    @xsd__string deviceType;
    xsd__unsignedShort portVlanId;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__vlanPortArray { int __sizeport; struct _tsfk__vlanPort *port; };
struct _tsfk__vlanInfo {
    xsd__byte vlanVersion, vlanEnable, vlanChanged;
    struct _tsfk__vlanCfgArray cfgArray;
    struct _tsfk__vlanPortArray portArray;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getVlanInfoResponse { struct _tsfk__vlanInfo vlanInfo; };
int tsfk__getVlanInfo(struct _tsfk__getVlanInfoResponse *response);
struct _tsfk__setVlanInfoResponse { struct _tsfk__vlanInfo vlanInfo; };
int tsfk__setVlanInfo(struct _tsfk__vlanInfo vlanInfo, struct _tsfk__setVlanInfoResponse *response);
struct _tsfk__addVlanResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addVlan(xsd__int vlanId, xsd__string vlanName, struct _tsfk__addVlanResponse *response);
struct _tsfk__removeVlanResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeVlan(xsd__int vlanId, struct _tsfk__removeVlanResponse *response);
struct _tsfk__editVlanResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__editVlan(xsd__int vlanId, xsd__string vlanName, struct _tsfk__editVlanResponse *response);
struct _tsfk__saveConfigResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__saveConfig(struct _tsfk__saveConfigResponse *response);
struct _tsfk__revertVlanResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__revertVlan(xsd__int delay, struct _tsfk__revertVlanResponse *response);

// Directory log-in
struct _tsfk__ldapInfo {
    enum xsd__boolean ldapEnabled, localUsersEnabled;
    xsd__string directoryServerAddress nullptr 1;
    xsd__short directoryServerSslPort;
    xsd__string searchContext1 nullptr 1, searchContext2 nullptr 1, searchContext3 nullptr 1;
    enum xsd__boolean userNtAccountNameMapping;
    struct _tsfk__certificates certificates;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__ldapGroupInfo {
    xsd__string ldapGroupName nullptr 1, description nullptr 1;
    enum tsfk__userAcl acl;
    struct _tsfk__enclosureBaysSelection bayPermissions;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__ldapGroupInfoArray {
    int __sizeldapGroupInfo; struct _tsfk__ldapGroupInfo *ldapGroupInfo;
};
struct _tsfk__ldapTestStatus {
    xsd__string testDescription nullptr 1;
    enum tsfk__testStatus testStatus;
    xsd__int testIndex;
};
struct _tsfk__ldapTestStatusArray {
    int __sizeldapTestStatus; struct _tsfk__ldapTestStatus *ldapTestStatus;
};
struct _tsfk__ldapTestResult {
    enum tsfk__testStatus testStatus;
    xsd__string testLog;
    struct _tsfk__ldapTestStatusArray ldapTestStatusArray;
};
struct _tsfk__testLdapResponse { struct _tsfk__ldapTestResult ldapTestResult; };
struct _tsfk__getLdapTestStatusResponse { struct _tsfk__ldapTestResult ldapTestResult; };
int tsfk__testLdap(
    xsd__string username, xsd__string password, struct _tsfk__testLdapResponse *response);
int tsfk__getLdapTestStatus(struct _tsfk__getLdapTestStatusResponse *response);
struct _tsfk__getLdapGroupsResponse { struct _tsfk__ldapGroupInfoArray ldapGroupInfoArray; };
int tsfk__getLdapGroups(struct _tsfk__getLdapGroupsResponse *response);
int tsfk__ldapGroupExists(xsd__string ldapGroup nullptr 1, enum xsd__boolean *ldapGroupExists);
struct _tsfk__enableLdapAuthenticationResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__enableLdapAuthentication(
    enum xsd__boolean enableLdap, enum xsd__boolean enableLocalUsers,
    struct _tsfk__enableLdapAuthenticationResponse *response);
struct _tsfk__setLdapInfoResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLdapInfo(
    xsd__string directoryServerAddress nullptr 1, xsd__short directoryServerSslPort,
    xsd__string searchContext1 nullptr 1, xsd__string searchContext2 nullptr 1,
    xsd__string searchContext3 nullptr 1, enum xsd__boolean userNtAccountNameMapping,
    struct _tsfk__setLdapInfoResponse *response);
struct _tsfk__ldapSearchContexts { int __sizesearchContext; xsd__string *searchContext; };
struct _tsfk__setLdapInfo2Response { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLdapInfo2(
    xsd__string directoryServerAddress nullptr 1, xsd__unsignedShort directoryServerSslPort,
    enum xsd__boolean userNtAccountNameMapping, struct _tsfk__ldapSearchContexts searchContexts,
    struct _tsfk__setLdapInfo2Response *response);
struct _tsfk__setLdapInfoExResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLdapInfoEx(
    xsd__string directoryServerAddress nullptr 1, xsd__unsignedShort directoryServerSslPort,
    xsd__string searchContext1 nullptr 1, xsd__string searchContext2 nullptr 1,
    xsd__string searchContext3 nullptr 1, enum xsd__boolean userNtAccountNameMapping,
    struct _tsfk__setLdapInfoExResponse *response);
struct _tsfk__getLdapInfoResponse { struct _tsfk__ldapInfo ldapInfo; };
int tsfk__getLdapInfo(struct _tsfk__getLdapInfoResponse *response);
struct _tsfk__addLdapGroupResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addLdapGroup(
    xsd__string ldapGroup nullptr 1, struct _tsfk__addLdapGroupResponse *response);
struct _tsfk__removeLdapGroupResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeLdapGroup(
    xsd__string ldapGroup nullptr 1, struct _tsfk__removeLdapGroupResponse *response);
struct _tsfk__addLdapGroupBayAccessResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addLdapGroupBayAccess(
    xsd__string ldapGroup nullptr 1, struct _tsfk__enclosureBaysSelection bays,
    struct _tsfk__addLdapGroupBayAccessResponse *response);
struct _tsfk__removeLdapGroupBayAccessResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeLdapGroupBayAccess(
    xsd__string ldapGroup nullptr 1, struct _tsfk__enclosureBaysSelection bays,
    struct _tsfk__removeLdapGroupBayAccessResponse *response);
struct _tsfk__setLdapGroupBayAclResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLdapGroupBayAcl(
    xsd__string ldapGroup nullptr 1, enum tsfk__userAcl acl,
    struct _tsfk__setLdapGroupBayAclResponse *response);
int tsfk__isMaxLdapGroupsReached(enum xsd__boolean *isMaxLdapGroupsReached);
struct _tsfk__getLdapGroupInfoResponse { struct _tsfk__ldapGroupInfo ldapGroupInfo; };
int tsfk__getLdapGroupInfo(
    xsd__string ldapGroup nullptr 1, struct _tsfk__getLdapGroupInfoResponse *response);
struct _tsfk__setLdapGroupDescriptionResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLdapGroupDescription(
    xsd__string ldapGroup nullptr 1, xsd__string description nullptr 1,
    struct _tsfk__setLdapGroupDescriptionResponse *response);
struct _tsfk__addLdapDirectoryServerCertificateResponse {
    xsd__string returnCodeOk nullptr 1 = "";
};
int tsfk__addLdapDirectoryServerCertificate(
    xsd__string ldapDirectoryServerCertificate nullptr 1,
    struct _tsfk__addLdapDirectoryServerCertificateResponse *response);
struct _tsfk__downloadLdapDirectoryServerCertificateResponse {
    xsd__string returnCodeOk nullptr 1 = "";
};
int tsfk__downloadLdapDirectoryServerCertificate(
    xsd__string url nullptr 1,
    struct _tsfk__downloadLdapDirectoryServerCertificateResponse *response);
struct _tsfk__removeLdapDirectoryServerCertificateResponse {
    xsd__string returnCodeOk nullptr 1 = "";
};
int tsfk__removeLdapDirectoryServerCertificate(
    xsd__string ldapDirectoryServerCertificateMd5Fingerprint nullptr 1,
    struct _tsfk__removeLdapDirectoryServerCertificateResponse *response);

// The controllers' certificates and SSH keys
struct _tsfk__getSslCertificateInfoResponse {
    struct _tsfk__x509certificateInfo sslCertificateInfo;
};
int tsfk__getSslCertificateInfo(struct _tsfk__getSslCertificateInfoResponse *response);
struct _tsfk__getSslCertificateInfoExResponse {
    struct _tsfk__x509certificateInfo sslCertificateInfo;
    struct _tsfk__x509certificateDataEx certData;
};
int tsfk__getSslCertificateInfoEx(
    xsd__int bayNumber, struct _tsfk__getSslCertificateInfoExResponse *response);
struct _tsfk__createCertificateRequestResponse { xsd__string certificateRequest; };
int tsfk__createCertificateRequest(struct _tsfk__createCertificateRequestResponse *response);
struct _tsfk__generateCsrResponse { xsd__string certificateRequest; };
int tsfk__generateCsr(
    xsd__int bayNumber, struct _tsfk__x509certificateData *certificateData nullptr 1,
    struct _tsfk__generateCsrResponse *response);
struct _tsfk__generateCsrResponseEx { xsd__string certificateRequest; };
int tsfk__generateCsrEx(
    xsd__int bayNumber, struct _tsfk__x509certificateDataEx *certificateDataEx nullptr 1,
    struct _tsfk__generateCsrResponseEx *response);
struct _tsfk__createSelfSignedCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__createSelfSignedCertificate(struct _tsfk__createSelfSignedCertificateResponse *response);
struct _tsfk__generateSelfSignedCertificateExResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__generateSelfSignedCertificateEx(
    xsd__int bayNumber, struct _tsfk__x509certificateDataEx *certificateDataEx nullptr 1,
    struct _tsfk__generateSelfSignedCertificateExResponse *response);
struct _tsfk__generateSelfSignedCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__generateSelfSignedCertificate(
    xsd__int bayNumber, struct _tsfk__x509certificateData *certificateData nullptr 1,
    struct _tsfk__generateSelfSignedCertificateResponse *response);
struct _tsfk__downloadCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__downloadCertificate(
    xsd__string url nullptr 1, struct _tsfk__downloadCertificateResponse *response);
struct _tsfk__downloadCertificateExResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__downloadCertificateEx(
    xsd__int bayNumber, xsd__string url nullptr 1,
    struct _tsfk__downloadCertificateExResponse *response);
struct _tsfk__setCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setCertificate(
    xsd__string certificate nullptr 1, struct _tsfk__setCertificateResponse *response);
struct _tsfk__setCertificateExResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setCertificateEx(
    xsd__int bayNumber, xsd__string certificate nullptr 1,
    struct _tsfk__setCertificateExResponse *response);
struct _tsfk__setSshKeysResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSshKeys(xsd__string sshKeys nullptr 1, struct _tsfk__setSshKeysResponse *response);
struct _tsfk__downloadSshKeysFileResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__downloadSshKeysFile(
    xsd__string url nullptr 1, struct _tsfk__downloadSshKeysFileResponse *response);
struct _tsfk__getSshKeysResponse { xsd__string sshKeys; };
int tsfk__getSshKeys(struct _tsfk__getSshKeysResponse *response);
struct _tsfk__getSshFingerprintResponse { xsd__string sshFingerprint; };
int tsfk__getSshFingerprint(struct _tsfk__getSshFingerprintResponse *response);
struct _tsfk__clearSshKeysResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__clearSshKeys(struct _tsfk__clearSshKeysResponse *response);

// Trusted management servers, and the log-in banner
enum tsfk__sentaloTrustMode {
    tsfk__sentaloTrustMode__SENTALO_USCOREDISABLED,
    tsfk__sentaloTrustMode__TRUST_USCOREBY_USCORENAME,
    tsfk__sentaloTrustMode__TRUST_USCOREBY_USCORECERTIFICATE,
    tsfk__sentaloTrustMode__TRUST_USCOREALL
};
struct _tsfk__xeNameList { int __sizexeName; xsd__string *xeName; };
struct _tsfk__sentaloInfo {
    enum tsfk__sentaloTrustMode trustMode;
    struct _tsfk__certificates certificates;
    struct _tsfk__xeNameList xeNameList;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__bannerConfigInfo {
    enum xsd__boolean bannerEnabled;
    xsd__string bannerText;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getLoginBannerSettingsResponse {
    struct _tsfk__bannerConfigInfo bannerConfigInfo;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
int tsfk__getLoginBannerSettings(struct _tsfk__getLoginBannerSettingsResponse *response);
struct _tsfk__setLoginBannerSettingsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setLoginBannerSettings(
    enum xsd__boolean bannerEnabled, xsd__string bannerText,
    struct _tsfk__setLoginBannerSettingsResponse *response);
struct _tsfk__setSentaloTrustModeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setSentaloTrustMode(
    enum tsfk__sentaloTrustMode trustMode, struct _tsfk__setSentaloTrustModeResponse *response);
struct _tsfk__getSentaloInfoResponse { struct _tsfk__sentaloInfo sentaloInfo; };
int tsfk__getSentaloInfo(struct _tsfk__getSentaloInfoResponse *response);
struct _tsfk__downloadSentaloCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__downloadSentaloCertificate(
    xsd__string url nullptr 1, struct _tsfk__downloadSentaloCertificateResponse *response);
struct _tsfk__addSentaloCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addSentaloCertificate(
    xsd__string sentaloCertificate nullptr 1,
    struct _tsfk__addSentaloCertificateResponse *response);
struct _tsfk__removeSentaloCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeSentaloCertificate(
    xsd__string subjectCommonName nullptr 1,
    struct _tsfk__removeSentaloCertificateResponse *response);
struct _tsfk__addSentaloXeNameResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addSentaloXeName(
    xsd__string xeName nullptr 1, struct _tsfk__addSentaloXeNameResponse *response);
struct _tsfk__removeSentaloXeNameResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeSentaloXeName(
    xsd__string xeName nullptr 1, struct _tsfk__removeSentaloXeNameResponse *response);

// Virtual and USB media
enum tsfk__virtualMediaDeviceType {
    tsfk__virtualMediaDeviceType__VM_USCOREDEV_USCORECDROM,
    tsfk__virtualMediaDeviceType__VM_USCOREDEV_USCOREFLOPPY
};
enum tsfk__virtualMediaDeviceStatus {
    tsfk__virtualMediaDeviceStatus__VM_USCOREDEV_USCORESTATUS_USCOREUNKNOWN,
    tsfk__virtualMediaDeviceStatus__VM_USCOREDEV_USCORESTATUS_USCOREDISCONNECTED,
    tsfk__virtualMediaDeviceStatus__VM_USCOREDEV_USCORESTATUS_USCORECONNECTED,
    tsfk__virtualMediaDeviceStatus__VM_USCOREDEV_USCORESTATUS_USCOREDISCONNECTING,
    tsfk__virtualMediaDeviceStatus__VM_USCOREDEV_USCORESTATUS_USCORECONNECTING
};
enum tsfk__virtualMediaSupport {
    tsfk__virtualMediaSupport__VM_USCORESUPPORT_USCOREUNKNOWN,
    tsfk__virtualMediaSupport__VM_USCOREDEV_USCOREABSENT,
    tsfk__virtualMediaSupport__VM_USCOREBAY_USCORESUBSUMED,
    tsfk__virtualMediaSupport__VM_USCORESUPPORTED,
    tsfk__virtualMediaSupport__VM_USCORENOT_USCORESUPPORTED,
    tsfk__virtualMediaSupport__VM_USCOREFIRMWARE_USCOREUPDATE_USCORENEEDED
};
struct _tsfk__virtualMediaProperty { @xsd__string property, value; };
struct _tsfk__virtualMediaStatus {
    xsd__byte bayNumber;
    enum tsfk__virtualMediaSupport support;
    enum tsfk__virtualMediaDeviceStatus cdromStatus;
    xsd__string cdromUrl nullptr 1;
    enum tsfk__virtualMediaDeviceStatus floppyStatus;
    xsd__string floppyUrl nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkMediaDevice {
    xsd__int bayNumber, deviceIndex, deviceType;
    enum tsfk__presence devicePresence, mediaPresence;
    xsd__string volumeLabel nullptr 1;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__fkMediaDeviceArray {
    int __sizefkMediaDevice; struct _tsfk__fkMediaDevice *fkMediaDevice;
};
struct _tsfk__getVirtualMediaStatusResponse {
    struct _tsfk__virtualMediaStatus virtualMediaStatus;
};
int tsfk__getVirtualMediaStatus(
    xsd__int bayNumber, enum tsfk__virtualMediaDeviceType virtualMediaDeviceType,
    struct _tsfk__getVirtualMediaStatusResponse *response);
struct _tsfk__insertVirtualMediaResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__insertVirtualMedia(
    xsd__int bayNumber, enum tsfk__virtualMediaDeviceType virtualMediaDeviceType,
    xsd__string virtualMediaUrl nullptr 1, struct _tsfk__insertVirtualMediaResponse *response);
struct _tsfk__ejectVirtualMediaResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__ejectVirtualMedia(
    xsd__int bayNumber, enum tsfk__virtualMediaDeviceType virtualMediaDeviceType,
    struct _tsfk__ejectVirtualMediaResponse *response);
struct _tsfk__getVirtualMediaUrlListResponse {
    int __sizevirtualMediaProperty; struct _tsfk__virtualMediaProperty *virtualMediaProperty;
};
int tsfk__getVirtualMediaUrlList(
    enum tsfk__virtualMediaDeviceType virtualMediaDeviceType,
    struct _tsfk__getVirtualMediaUrlListResponse *response);
struct _tsfk__firmwareImage { xsd__string fileName nullptr 1, fwVersion nullptr 1; };
struct _tsfk__usbMediaFirmwareImages {
    int __sizeimage; struct _tsfk__firmwareImage *image;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getUsbMediaFirmwareImagesResponse {
    struct _tsfk__usbMediaFirmwareImages usbMediaFirmwareImages;
};
int tsfk__getUsbMediaFirmwareImages(struct _tsfk__getUsbMediaFirmwareImagesResponse *response);
struct _tsfk__usbMediaConfigScript { xsd__string fileName nullptr 1; };
struct _tsfk__usbMediaConfigScripts {
    int __sizescript; struct _tsfk__usbMediaConfigScript *script;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__getUsbMediaConfigScriptsResponse {
    struct _tsfk__usbMediaConfigScripts configScripts;
};
int tsfk__getUsbMediaConfigScripts(struct _tsfk__getUsbMediaConfigScriptsResponse *response);
struct _tsfk__getFkMediaDeviceArrayResponse {
    struct _tsfk__fkMediaDeviceArray fkMediaDeviceArray;
};
int tsfk__getFkMediaDeviceArray(
    xsd__int bayNumber, struct _tsfk__getFkMediaDeviceArrayResponse *response);
struct _tsfk__generateFkConfigUsbResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__generateFkConfigUsb(
    xsd__string fileName, struct _tsfk__generateFkConfigUsbResponse *response);

// Certificate log-in
struct _tsfk__addCaCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__addCaCertificate(
    xsd__string certificate nullptr 1, struct _tsfk__addCaCertificateResponse *response);
struct _tsfk__downloadCaCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__downloadCaCertificate(
    xsd__string url nullptr 1, struct _tsfk__downloadCaCertificateResponse *response);
struct _tsfk__removeCaCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeCaCertificate(
    xsd__string fingerprint nullptr 1, struct _tsfk__removeCaCertificateResponse *response);
struct _tsfk__setUserCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__setUserCertificate(
    xsd__string username nullptr 1, xsd__string certificate nullptr 1,
    struct _tsfk__setUserCertificateResponse *response);
struct _tsfk__downloadUserCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__downloadUserCertificate(
    xsd__string username nullptr 1, xsd__string url nullptr 1,
    struct _tsfk__downloadUserCertificateResponse *response);
struct _tsfk__enableTwoFactorAuthenticationResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__enableTwoFactorAuthentication(
    enum xsd__boolean enableTwoFactor, enum xsd__boolean enableCrl,
    enum xsd__boolean subjectAltName,
    struct _tsfk__enableTwoFactorAuthenticationResponse *response);
struct _tsfk__tfaSettings {
    enum xsd__boolean enableTwoFactor, enableCrl, subjectAltName;
    struct _tsfk__extraData *extraData;
};
struct _tsfk__getTwoFactorAuthenticationConfResponse { struct _tsfk__tfaSettings tfa_conf; };
int tsfk__getTwoFactorAuthenticationConf(
    struct _tsfk__getTwoFactorAuthenticationConfResponse *response);
struct _tsfk__userCertificateInfo { xsd__string fingerprint nullptr 1; };
struct _tsfk__getUserCertificateInfoResponse { struct _tsfk__userCertificateInfo user_cert; };
int tsfk__getUserCertificateInfo(
    xsd__string username nullptr 1, struct _tsfk__getUserCertificateInfoResponse *response);
struct _tsfk__removeUserCertificateResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__removeUserCertificate(
    xsd__string username nullptr 1, struct _tsfk__removeUserCertificateResponse *response);
struct _tsfk__caCertsInfo { struct _tsfk__certificates certificates; };
struct _tsfk__getCaCertificatesInfoResponse { struct _tsfk__certificates certificates; };
int tsfk__getCaCertificatesInfo(struct _tsfk__getCaCertificatesInfoResponse *response);

// Power distribution and device updates
struct _tsfk__tsqSetEnclosurePduTypeResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__tsqSetEnclosurePduType(
    xsd__int enclosurePduType, struct _tsfk__tsqSetEnclosurePduTypeResponse *response);
struct _tsfk__updateDeviceShowEntry {
    xsd__string deviceType nullptr 1, deviceDescription nullptr 1, bayNumber nullptr 1,
        currentVersion nullptr 1, availableVersion nullptr 1;
};
struct _tsfk__updateDeviceShow {
    int __sizeshowEntry; struct _tsfk__updateDeviceShowEntry *showEntry;
};
struct _tsfk__updateDeviceGoEntry {
    xsd__string deviceType nullptr 1, deviceDescription nullptr 1, bayNumber nullptr 1,
        availableVersion nullptr 1, status nullptr 1;
};
struct _tsfk__updateDeviceGo { int __sizegoEntry; struct _tsfk__updateDeviceGoEntry *goEntry; };
union _tsfk__union_tsqUpdateDeviceResponse {
    struct _tsfk__updateDeviceShow show;
    struct _tsfk__updateDeviceGo go;
};
struct _tsfk__tsqUpdateDeviceResponse {
    int __union_tsqUpdateDeviceResponse 1;
    union _tsfk__union_tsqUpdateDeviceResponse union_tsqUpdateDeviceResponse;
};
int tsfk__tsqUpdateDevice(
    xsd__string cmd nullptr 1, struct _tsfk__tsqUpdateDeviceResponse *response);

// Events
enum tsfk__eventType {
    tsfk__eventType__EVENT_USCOREHEARTBEAT, tsfk__eventType__EVENT_USCOREENC_USCORESTATUS,
    tsfk__eventType__EVENT_USCOREENC_USCOREUID, tsfk__eventType__EVENT_USCOREENC_USCORESHUTDOWN,
    tsfk__eventType__EVENT_USCOREENC_USCOREINFO, tsfk__eventType__EVENT_USCOREENC_USCORENAMES,
    tsfk__eventType__EVENT_USCOREUSER_USCOREPERMISSION,
    tsfk__eventType__EVENT_USCOREADMIN_USCORERIGHTS_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREENC_USCORESHUTDOWN_USCOREPENDING,
    tsfk__eventType__EVENT_USCOREENC_USCORETOPOLOGY,
    tsfk__eventType__EVENT_USCOREFAN_USCORESTATUS = 16,
    tsfk__eventType__EVENT_USCOREFAN_USCOREINSERTED, tsfk__eventType__EVENT_USCOREFAN_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREFAN_USCOREGROUP_USCORESTATUS,
    tsfk__eventType__EVENT_USCOREENC_USCOREGRP_USCORECAP = 22,
    tsfk__eventType__EVENT_USCORETHERMAL_USCORESTATUS = 32,
    tsfk__eventType__EVENT_USCORECOOLING_USCORESTATUS,
    tsfk__eventType__EVENT_USCOREFAN_USCOREZONE_USCORESTATUS,
    tsfk__eventType__EVENT_USCOREPS_USCORESTATUS = 48,
    tsfk__eventType__EVENT_USCOREPS_USCOREINSERTED, tsfk__eventType__EVENT_USCOREPS_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREPS_USCOREREDUNDANT, tsfk__eventType__EVENT_USCOREPS_USCOREOVERLOAD,
    tsfk__eventType__EVENT_USCOREAC_USCOREFAILURE, tsfk__eventType__EVENT_USCOREPS_USCOREINFO,
    tsfk__eventType__EVENT_USCOREPS_USCORESUBSYSTEM_USCORESTATUS,
    tsfk__eventType__EVENT_USCORESERVER_USCOREPOWER_USCOREREDUCTION_USCORESTATUS,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCORESTATUS = 64,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCORERESET,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREUID,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREINSERTED,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREINFO,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREHEALTH_USCORELED,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCORETHERMAL,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCORECPUFAULT,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREPOWER,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREPORTMAP,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREPORTMAP,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREVENDOR_USCOREBLOCK,
    tsfk__eventType__EVENT_USCOREINTERCONNECT_USCOREHEALTH_USCORESTATE,
    tsfk__eventType__EVENT_USCOREPS_USCOREOVERLOAD_USCOREREPAIRED,
    tsfk__eventType__EVENT_USCOREDEMO_USCOREMODE = 80,
    tsfk__eventType__EVENT_USCOREBLADE_USCORESTATUS = 256,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREINSERTED,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREPOWER_USCORESTATE,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREPOWER_USCOREMGMT,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREUID, tsfk__eventType__EVENT_USCOREBLADE_USCORESHUTDOWN,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREFAULT,
    tsfk__eventType__EVENT_USCOREBLADE_USCORETHERMAL,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREINFO = 272,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREMP_USCOREINFO,
    tsfk__eventType__EVENT_USCOREQMP_USCOREREADY, tsfk__eventType__EVENT_USCORELCD_USCOREBUTTON,
    tsfk__eventType__EVENT_USCOREKEYING_USCOREERROR,
    tsfk__eventType__EVENT_USCOREQMP_USCOREHAS_USCOREIPADDRESS,
    tsfk__eventType__EVENT_USCOREPOWER_USCOREINFO, tsfk__eventType__EVENT_USCORELCD_USCORESTATUS,
    tsfk__eventType__EVENT_USCORELCD_USCOREINFO, tsfk__eventType__EVENT_USCOREREDUNDANCY,
    tsfk__eventType__EVENT_USCOREQMP_USCOREDEAD,
    tsfk__eventType__EVENT_USCORERACK_USCORESERVICE_USCORESTARTED,
    tsfk__eventType__EVENT_USCORELCD_USCORESCREEN_USCOREREFRESH,
    tsfk__eventType__EVENT_USCOREQMP_USCOREALIVE,
    tsfk__eventType__EVENT_USCOREPERSONALITY_USCORECHECK,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREPOST_USCORECOMPLETE,
    tsfk__eventType__EVENT_USCOREBLADE_USCORESIGNATURE_USCORECHANGED = 304,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREPERSONALITY_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREBLADE_USCORETOO_USCORELOW_USCOREPOWER,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREESI_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREGRP_USCORECAP_USCORETIMEOUT,
    tsfk__eventType__EVENT_USCOREVIRTUAL_USCOREMEDIA_USCORESTATUS = 384,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREDRIVE_USCOREINSERTED,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREDRIVE_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREINSERTED,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREFK_USCORENAMES = 512, tsfk__eventType__EVENT_USCOREFK_USCORESTATUS,
    tsfk__eventType__EVENT_USCOREFK_USCOREUID, tsfk__eventType__EVENT_USCOREFK_USCOREINSERTED,
    tsfk__eventType__EVENT_USCOREFK_USCOREREMOVED, tsfk__eventType__EVENT_USCOREFK_USCOREINFO = 518,
    tsfk__eventType__EVENT_USCOREFK_USCOREFAILOVER,
    tsfk__eventType__EVENT_USCOREFK_USCORETRANSITION_USCORECOMPLETE,
    tsfk__eventType__EVENT_USCOREFK_USCOREWLM = 523,
    tsfk__eventType__EVENT_USCORENETWORK_USCOREINFO_USCORECHANGED = 4097,
    tsfk__eventType__EVENT_USCORESNMP_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCORESYSLOG_USCORECLEARED,
    tsfk__eventType__EVENT_USCORESESSION_USCORECLEARED,
    tsfk__eventType__EVENT_USCORETIME_USCORECHANGE,
    tsfk__eventType__EVENT_USCORESESSION_USCORESTARTED,
    tsfk__eventType__EVENT_USCOREBLADE_USCORECONNECT,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREDISCONNECT,
    tsfk__eventType__EVENT_USCORESWITCH_USCORECONNECT,
    tsfk__eventType__EVENT_USCORESWITCH_USCOREDISCONNECT,
    tsfk__eventType__EVENT_USCOREBLADE_USCORECLEARED,
    tsfk__eventType__EVENT_USCORESWITCH_USCORECLEARED,
    tsfk__eventType__EVENT_USCOREALERTMAIL_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCORELDAP_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREZORVAT_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCORESENTALO_USCORETRUST_USCOREMODE_USCORECHANGED,
    tsfk__eventType__EVENT_USCORESENTALO_USCORECERTIFICATE_USCOREADDED,
    tsfk__eventType__EVENT_USCORESENTALO_USCORECERTIFICATE_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREUSER_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREBAY_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREGROUP_USCORECHANGED, tsfk__eventType__EVENT_USCOREFK_USCOREREBOOT,
    tsfk__eventType__EVENT_USCOREFK_USCORELOGOFF_USCOREREQUEST,
    tsfk__eventType__EVENT_USCOREUSER_USCOREADDED, tsfk__eventType__EVENT_USCOREUSER_USCOREDELETED,
    tsfk__eventType__EVENT_USCOREUSER_USCOREENABLED = 4128,
    tsfk__eventType__EVENT_USCOREUSER_USCOREDISABLED,
    tsfk__eventType__EVENT_USCOREGROUP_USCOREADDED,
    tsfk__eventType__EVENT_USCOREGROUP_USCOREDELETED,
    tsfk__eventType__EVENT_USCORELDAPGROUP_USCOREADDED,
    tsfk__eventType__EVENT_USCORELDAPGROUP_USCOREDELETED,
    tsfk__eventType__EVENT_USCORELDAPGROUP_USCOREADMIN_USCORERIGHTS_USCORECHANGED,
    tsfk__eventType__EVENT_USCORELDAPGROUP_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCORELDAPGROUP_USCOREPERMISSION,
    tsfk__eventType__EVENT_USCORELCDPIN = 4144,
    tsfk__eventType__EVENT_USCORELCD_USCOREUSER_USCORENOTES_USCORECHANGED,
    tsfk__eventType__EVENT_USCORELCD_USCOREBUTTONS_USCORELOCKED,
    tsfk__eventType__EVENT_USCORELCD_USCORESCREEN_USCORECHAT_USCOREREQUESTED,
    tsfk__eventType__EVENT_USCORELCD_USCORESCREEN_USCORECHAT_USCOREWITHDRAWN,
    tsfk__eventType__EVENT_USCORELCD_USCORESCREEN_USCORECHAT_USCOREANSWERED,
    tsfk__eventType__EVENT_USCORELCD_USCOREUSER_USCORENOTES_USCOREIMAGE_USCORECHANGED = 4151,
    tsfk__eventType__EVENT_USCOREENC_USCOREWIZARD_USCORESTATUS,
    tsfk__eventType__EVENT_USCORESSHKEYS_USCOREINSTALLED,
    tsfk__eventType__EVENT_USCORESSHKEYS_USCORECLEARED = 4160,
    tsfk__eventType__EVENT_USCORELDAP_USCOREDIRECTORY_USCORESERVER_USCORECERTIFICATE_USCOREADDED,
    tsfk__eventType__EVENT_USCORELDAP_USCOREDIRECTORY_USCORESERVER_USCORECERTIFICATE_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREBOOT_USCORECONFIG,
    tsfk__eventType__EVENT_USCOREFK_USCORENETWORK_USCORECONFIG_USCORECHANGED = 4166,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCORECONFIG_USCORECHANGED = 4168,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCORETEST_USCOREMANUAL = 4176,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCOREDATACOLLECTION_USCOREMANUAL,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCOREDATACOLLECTION_USCORESUCCESS,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCOREDATACOLLECTION_USCOREFAILURE,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCOREMAINTENANCE_USCORESET,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCOREMAINTENANCE_USCORECLEARED,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCORESTATUS = 4192,
    tsfk__eventType__EVENT_USCOREFK_USCORELOGIN_USCOREBANNER_USCORESETTINGS_USCORECHANGED = 4196,
    tsfk__eventType__EVENT_USCOREFK_USCOREDUFRA_USCOREEVENTS_USCORECLEARED,
    tsfk__eventType__EVENT_USCORESENTALO_USCOREXENAME_USCOREADDED = 4208,
    tsfk__eventType__EVENT_USCORESENTALO_USCOREXENAME_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREENC_USCORETOPOLOGY_USCORE2,
    tsfk__eventType__EVENT_USCOREFLASH_USCOREPENDING = 4609,
    tsfk__eventType__EVENT_USCOREFLASH_USCORESTARTED,
    tsfk__eventType__EVENT_USCOREFLASH_USCOREPROGRESS,
    tsfk__eventType__EVENT_USCOREFLASH_USCORECOMPLETE,
    tsfk__eventType__EVENT_USCORESTANDBY_USCOREFLASH_USCORESTARTED,
    tsfk__eventType__EVENT_USCORESTANDBY_USCOREFLASH_USCOREPROGRESS,
    tsfk__eventType__EVENT_USCORESTANDBY_USCOREFLASH_USCORECOMPLETE,
    tsfk__eventType__EVENT_USCORESTANDBY_USCOREFLASH_USCOREBOOTING,
    tsfk__eventType__EVENT_USCORESTANDBY_USCOREFLASH_USCOREBOOTED,
    tsfk__eventType__EVENT_USCORESTANDBY_USCOREFLASH_USCOREFAILED = 4624,
    tsfk__eventType__EVENT_USCOREFLASHSYNC_USCOREBUILD,
    tsfk__eventType__EVENT_USCOREFLASHSYNC_USCOREBUILDDONE,
    tsfk__eventType__EVENT_USCOREFLASHSYNC_USCOREFAILED,
    tsfk__eventType__EVENT_USCOREFLASHSYNC_USCORESTANDBY_USCOREBUILD,
    tsfk__eventType__EVENT_USCOREFLASHSYNC_USCORESTANDBY_USCOREBUILDDONE,
    tsfk__eventType__EVENT_USCOREFLASHSYNC_USCORESTANDBY_USCOREFAILED,
    tsfk__eventType__EVENT_USCORENONQMP_USCOREZORVAT = 4640,
    tsfk__eventType__EVENT_USCOREFACTORY_USCORERESET = 4643,
    tsfk__eventType__EVENT_USCOREBLADE_USCOREINSERT_USCORECOMPLETED,
    tsfk__eventType__EVENT_USCORETFA_USCORECA_USCORECERT_USCOREADDED,
    tsfk__eventType__EVENT_USCORETFA_USCORECA_USCORECERT_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREUSER_USCORECERT_USCOREADDED = 4648,
    tsfk__eventType__EVENT_USCOREUSER_USCORECERT_USCOREREMOVED,
    tsfk__eventType__EVENT_USCOREZORVAT_USCOREINFO_USCORECHANGED_USCOREEX = 8207,
    tsfk__eventType__EVENT_USCOREVLAN_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREPW_USCORESETTINGS_USCORECHANGED = 4659,
    tsfk__eventType__EVENT_USCORESYSLOG_USCORESETTINGS_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREPOWERDELAY_USCORESETTINGS_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREUSB_USCOREFK_USCOREFW_USCOREFILES,
    tsfk__eventType__EVENT_USCOREUSB_USCOREFK_USCORECONFIG_USCORESCRIPTS,
    tsfk__eventType__EVENT_USCORESESSION_USCORETIMEOUT_USCORECHANGED,
    tsfk__eventType__EVENT_USCORESBL_USCOREDOMAIN_USCOREINFO_USCORECHANGED,
    tsfk__eventType__EVENT_USCOREFW_USCOREMGMT_USCORESETTINGS_USCORECHANGED = 4672,
    tsfk__eventType__EVENT_USCOREFW_USCOREDISCOVERY, tsfk__eventType__EVENT_USCOREFW_USCOREUPDATE,
    tsfk__eventType__EVENT_USCORENET_USCORESERVICE_USCORERESTART,
    tsfk__eventType__EVENT_USCOREFW_USCOREMGMT_USCORELOG_USCORECLEARED,
    tsfk__eventType__EVENT_USCOREFW_USCOREMGMT_USCOREISO_USCORESTATUS = 4678,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREDRIVE_USCOREINSERTED2,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREDRIVE_USCOREREMOVED2,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREINSERTED2,
    tsfk__eventType__EVENT_USCOREMEDIA_USCOREREMOVED2
};
union _tsfk__union_eventInfo {
    struct _tsfk__syslog syslog;
    struct _tsfk__rackTopology rackTopology;
    struct _tsfk__enclosureStatus enclosureStatus;
    struct _tsfk__enclosureInfo enclosureInfo;
    struct _tsfk__fkStatus fkStatus;
    struct _tsfk__fkInfo fkInfo;
    struct _tsfk__bladeInfo bladeInfo;
    struct _tsfk__bladeMpInfo bladeMpInfo;
    struct _tsfk__bladeStatus bladeStatus;
    struct _tsfk__bladePortMap bladePortMap;
    struct _tsfk__fanInfo fanInfo;
    struct _tsfk__interconnectTrayStatus interconnectTrayStatus;
    struct _tsfk__interconnectTrayInfo interconnectTrayInfo;
    struct _tsfk__interconnectTrayPortMap interconnectTrayPortMap;
    struct _tsfk__powerSupplyInfo powerSupplyInfo;
    struct _tsfk__powerSupplyStatus powerSupplyStatus;
    struct _tsfk__powerSubsystemInfo powerSubsystemInfo;
    struct _tsfk__powerConfigInfo powerConfigInfo;
    struct _tsfk__thermalInfo thermalInfo;
    struct _tsfk__userInfoArray userInfoArray;
    struct _tsfk__userInfo userInfo;
    struct _tsfk__ldapInfo ldapInfo;
    struct _tsfk__ldapGroupInfo ldapGroupInfo;
    struct _tsfk__snmpInfo snmpInfo;
    struct _tsfk__enclosureNetworkInfo enclosureNetworkInfo;
    struct _tsfk__fkNetworkInfo fkNetworkInfo;
    struct _tsfk__enclosureTime enclosureTime;
    struct _tsfk__alertmailInfo alertmailInfo;
    struct _tsfk__passwordSettings passwordSettings;
    struct _tsfk__zorvatInfo zorvatInfo;
    struct _tsfk__lcdChatMessage lcdChatMessage;
    struct _tsfk__lcdUserNotes lcdUserNotes;
    struct _tsfk__lcdButtonEvent lcdButtonEvent;
    struct _tsfk__lcdStatus lcdStatus;
    struct _tsfk__lcdInfo lcdInfo;
    struct _tsfk__sentaloInfo sentaloInfo;
    struct _tsfk__thermalSubsystemInfo thermalSubsystemInfo;
    struct _tsfk__bladeBootInfo bladeBootInfo;
    struct _tsfk__fkWlmMode fkWlmMode;
    struct _tsfk__powerReductionStatus powerReductionStatus;
    struct _tsfk__virtualMediaStatus virtualMediaStatus;
    struct _tsfk__fkMediaDevice fkMediaDevice;
    struct _tsfk__fanZone fanZone;
    struct _tsfk__zorvatInfoEx zorvatInfoEx;
    struct _tsfk__caCertsInfo caCertsInfo;
    struct _tsfk__rackTopology2 rackTopology2;
    struct _tsfk__userCertificateInfo userCertificateInfo;
    struct _tsfk__syslogSettings syslogSettings;
    struct _tsfk__powerdelaySettings powerdelaySettings;
    struct _tsfk__usbMediaFirmwareImages usbMediaFirmwareImages;
    struct _tsfk__usbMediaConfigScripts configScripts;
    struct _tsfk__domainInfo domainInfo;
    struct _tsfk__powerCapConfig powerCapConfig;
    struct _tsfk__vlanInfo vlanInfo;
    struct _tsfk__firmwareManagementSettings firmwareManagementSettings;
    struct _tsfk__dufraConfigInfo dufraConfigInfo;
    struct _tsfk__bannerConfigInfo bannerConfigInfo;
    xsd__int numValue;
    xsd__string string;
    xsd__string message;
    xsd__string noPayload;
};
struct _tsfk__eventPid { xsd__int pid; };
struct _tsfk__eventInfo {
    enum tsfk__eventType event;
    xsd__dateTime eventTimeStamp nullptr 1;
    xsd__int queueSize;
    int __union_eventInfo 1; union _tsfk__union_eventInfo union_eventInfo;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__eventInfoArray { int __sizeeventInfo; struct _tsfk__eventInfo *eventInfo; };
struct _tsfk__eventInfoWithoutPayload {
    enum tsfk__eventType event;
    xsd__dateTime eventTimeStamp nullptr 1;
    xsd__int queueSize;
    int __sizeextraData; struct _tsfk__extraData *extraData;
};
struct _tsfk__eventInfoWithoutPayloadArray {
    int __sizeeventInfoWithoutPayload;
    struct _tsfk__eventInfoWithoutPayload *eventInfoWithoutPayload;
};
int tsfk__subscribeForEvents(struct _tsfk__eventPid *response);
struct _tsfk__unSubscribeForEventsResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__unSubscribeForEvents(xsd__int pid, struct _tsfk__unSubscribeForEventsResponse *response);
struct _tsfk__generateHeartbeatResponse { xsd__string returnCodeOk nullptr 1 = ""; };
int tsfk__generateHeartbeat(xsd__int pid, struct _tsfk__generateHeartbeatResponse *response);
struct _tsfk__getEventResponse { struct _tsfk__eventInfo eventInfo; };
int tsfk__getEvent(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    struct _tsfk__getEventResponse *response);
struct _tsfk__getEventWithoutPayloadResponse {
    struct _tsfk__eventInfoWithoutPayload eventInfoWithoutPayload;
};
int tsfk__getEventWithoutPayload(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    struct _tsfk__getEventWithoutPayloadResponse *response);
struct _tsfk__getAllEventsResponse { struct _tsfk__eventInfoArray eventInfoArray; };
int tsfk__getAllEvents(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    struct _tsfk__getAllEventsResponse *response);
struct _tsfk__getAllEventsWithoutPayloadResponse {
    struct _tsfk__eventInfoWithoutPayloadArray eventInfoWithoutPayloadArray;
};
int tsfk__getAllEventsWithoutPayload(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    struct _tsfk__getAllEventsWithoutPayloadResponse *response);
struct _tsfk__getEventExResponse { struct _tsfk__eventInfo eventInfo; };
int tsfk__getEventEx(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    xsd__string fkFwVersion nullptr 1, struct _tsfk__getEventExResponse *response);
struct _tsfk__getEventWithoutPayloadExResponse {
    struct _tsfk__eventInfoWithoutPayload eventInfoWithoutPayload;
};
int tsfk__getEventWithoutPayloadEx(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    xsd__string fkFwVersion nullptr 1, struct _tsfk__getEventWithoutPayloadExResponse *response);
struct _tsfk__getAllEventsExResponse { struct _tsfk__eventInfoArray eventInfoArray; };
int tsfk__getAllEventsEx(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    xsd__string fkFwVersion nullptr 1, struct _tsfk__getAllEventsExResponse *response);
struct _tsfk__getAllEventsWithoutPayloadExResponse {
    struct _tsfk__eventInfoWithoutPayloadArray eventInfoWithoutPayloadArray;
};
int tsfk__getAllEventsWithoutPayloadEx(
    xsd__int pid, enum xsd__boolean waitTilEventHappens, enum xsd__boolean lcdEvents,
    xsd__string fkFwVersion nullptr 1,
    struct _tsfk__getAllEventsWithoutPayloadExResponse *response);
