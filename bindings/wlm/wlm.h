// The interface of the domain manager, as soapcpp2 reads it. The order in which types are declared or first
// used gives the type ids: add new ones at the end.
//
// A number behind a member tells how often its element occurs: 1 always, 0 perhaps, 1:8 the bounds of a list.
// A value is written every time, and keeps its default when its element is absent. A null pointer is left
// out; with "nullptr 1" it is written as a nil element instead. @ marks an attribute.
//
// wlm.example.invalid stands for the host that the build sets, TUVO_WLM_HOST.

#include "wlm_runtime.h"

//gsoap wsu   schema namespace: http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-utility-1.0.xsd
//gsoap wsse  schema namespace: http://docs.oasis-open.org/wss/2004/01/oasis-200401-wss-wssecurity-secext-1.0.xsd
//gsoap wsu   schema form: qualified
//gsoap tswlm schema namespace: http://wlm.example.invalid/qrn/net/wlm/resourceModel
//gsoap tswlm schema form: qualified
//gsoap tswld schema namespace: http://wlm.example.invalid/qrn/net/wlm/resourceDomain
//gsoap tswld schema form: qualified
//gsoap tswlm service name: wlm
//gsoap tswlm service location: https://127.0.0.1:18081

// The calls that the program makes
//gsoap tswlm service method-action: userLogIn http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/userLogIn
//gsoap tswlm service method-action: userLogOut http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/userLogOut
//gsoap tswlm service method-action: getDomainMode http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/getDomainMode
//gsoap tswlm service method-action: getCurrentAccessLevel http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/getCurrentAccessLevel
//gsoap tswlm service method-action: getUserInfo http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/getUserInfo
//gsoap tswlm service method-action: showWlDomain http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/showWlDomain
//gsoap tswlm service method-action: showEnclosure http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/showEnclosure
//gsoap tswlm service method-action: showEnetInterConnectLinks http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/showEnetInterConnectLinks
//gsoap tswlm service method-action: getWlBaseConfiguration http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/getWlBaseConfiguration
//gsoap tswlm service method-action: getWlUniqueConfiguration http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/getWlUniqueConfiguration
//gsoap tswlm service method-action: showExternalManager http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/showExternalManager
//gsoap tswlm service method-action: showDomainOverview http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/showDomainOverview
//gsoap tswlm service method-action: showManagedObjects http://wlm.example.invalid/qrn/net/wlm/resourceModel/wlmPortType/showManagedObjects

// Basic types
struct unused; // takes a type id
// soapcpp2 derives the schema type from the name, so xsd__string travels as xsd:string. The
// pointer owns nothing: received text lives in the context's memory and is gone after soap_end, so
// copy what has to last longer.
typedef char *xsd__string;
struct xsd__base64Binary { unsigned char *__ptr; int __size; char *id, *type, *options; };

// The session: userLogIn returns the key, and the header of every later request of the session carries it.
struct _tswlm__TsWlmSessionKeyToken {
    // A null key goes out as a nil element instead of vanishing. The member is a plain char
    // pointer, so when it is set from a std::string, that string has to stay alive and unchanged
    // until the request has been sent.
    xsd__string wlmSessionKey nullptr 1;
    // An element holding a whole number. In tswlm__TsWlmSessionKeyToken, the type that userLogIn
    // returns, the same name is a text attribute, so the two tokens can't be assigned to one
    // another; the key text is what passes from one to the other.
    int *wsu__Id 0;
};
// The middle link of a chain: header, security, token, key. A null security or token pointer
// leaves out everything beneath it without an error, so a request that belongs to a session needs
// both set as well as the key.
struct _wsse__Security {
    struct _tswlm__TsWlmSessionKeyToken *tswlm__TsWlmSessionKeyToken 0;
};

// More of WS-Security, which no message carries
enum wsse__FaultcodeEnum {
    wsse__UnsupportedSecurityToken, wsse__UnsupportedAlgorithm, wsse__InvalidSecurity,
    wsse__InvalidSecurityToken, wsse__FailedAuthentication, wsse__FailedCheck, wsse__SecurityTokenUnavailable
};
enum wsu__tTimestampFault {
    wsu__MessageExpired
};
struct _wsu__Timestamp {
    @char *wsu__Id 0;
    char *Created 0;
    char *Expires 0;
};
// xsd:byte covers -128 to 127. In C++ the type is still char, so a stream prints the value 65 as
// the letter A; convert to int before printing or logging.
typedef char xsd__byte; // a number, where a plain char would count as text

// All classes of the messages, declared first: their type ids are those of this order.

// Resource model: types
class tswlm__WlEvent; class tswlm__ArrayOfWlEvents; class tswlm__ArrayOfWlObjectType; class tswlm__extraData;
class tswlm__x509CertificateInfo; class tswlm__certificates; class tswlm__ArrayOfX509CertificateInfo;
class tswlm__userPermissions; class tswlm__userInfo; class tswlm__userSession;
class tswlm__TsWlmSessionKeyToken; class tswlm__faultInfo; class tswlm__sysLog; class tswlm__FwVersionInfo;
class tswlm__FwImageInfo; class tswlm__FwUpdateStatus; class tswlm__trapInfo; class tswlm__trapInfoArray;
class tswlm__snmpInfo; class tswlm__ServerBayStatus; class tswlm__ServerBayInfo; class tswlm__ServerBay;
class tswlm__ServerWlPersonalityRange; class tswlm__FcModulePortConfig; class tswlm__FcModulePortStatus;
class tswlm__FcModulePortInfo; class tswlm__FcModulePort; class tswlm__ArrayOfFcModulePort;
class tswlm__FcWlModuleG1Status; class tswlm__FcWlModuleG1Info; class tswlm__FcAdjacentWlModule;
class tswlm__ArrayOfFcAdjacentWlModule; class tswlm__FcWlModuleG1; class tswlm__ArrayOfFcWlModuleG1;
class tswlm__FcFabricStatus; class tswlm__FcFabricInfo; class tswlm__FcFabricConfig; class tswlm__FcFabric;
class tswlm__ArrayOfFcFabric; class tswlm__FcFabricCollectionStatus; class tswlm__FcFabricCollectionInfo;
class tswlm__FcFabricCollectionConfig; class tswlm__FcFabricCollection; class tswlm__FcServerPortStatus;
class tswlm__FcServerPortInfo; class tswlm__FcServerPort; class tswlm__ArrayOfFcServerPort;
class tswlm__ArrayOfFcInitiatorStatus; class tswlm__FcWlProfileConnectionStatus;
class tswlm__ArrayOfFcBootTargetConfigs; class tswlm__ArrayOfFcInitiatorConfigs;
class tswlm__FcWlProfileConnectionConfig; class tswlm__FcWlProfileConnection; class tswlm__EnetNetworkSummary;
class tswlm__EnetNetworkServerSummary; class tswlm__EnetModulePortConfigIn;
class tswlm__EnetModulePortPluggableConnectorInformation; class tswlm__EnetModulePortStatistics;
class tswlm__EnetModulePortStatus; class tswlm__EnetModulePortConfig; class tswlm__EnetModulePortInfo;
class tswlm__EnetServerPortStatus; class tswlm__EnetServerPortInfo; class tswlm__EnetServerPort;
class tswlm__EnetWlProfileConnectionInfo; class tswlm__EnetWlProfileConnectionConfig;
class tswlm__EnetWlProfileConnection; class tswlm__WlDomainStatus; class tswlm__WlDomainConfig;
class tswlm__WlDomainInfo; class tswlm__ServerBladeInfo; class tswlm__ArrayOfFwUpdateStatus;
class tswlm__ArrayOfFwImageInfo; class tswlm__ArrayOfServerBay; class tswlm__ArrayOfEnetModulePortConfigIn;
class tswlm__ArrayOfEnetModulePortConfig; class tswlm__ArrayOfServerBladeInfo;
class tswlm__ArrayOfEnetServerPort; class tswlm__PhysicalServerConfig; class tswlm__PhysicalServerStatus;
class tswlm__PhysicalServerInfo; class tswlm__SNMPInfo; class tswlm__EnclosureStatus;
class tswlm__ipv6AddressArray; class tswlm__EnclosureInfo; class tswlm__EnetNetworkCollectionStatus;
class tswlm__EnetNetworkCollectionInfo; class tswlm__EnetNetworkCollectionConfig;
class tswlm__EnetNetworkStatus; class tswlm__EnetNetworkInfo; class tswlm__EnetNetworkConfig;
class tswlm__EnetModulePort; class tswlm__TrapInfo; class tswlm__ArrayOfServerWlPersonalityRange;
class tswlm__ArrayOfTrapInfo; class tswlm__ArrayOfFcWlProfileConnection;
class tswlm__ArrayOfEnetWlProfileConnection; class tswlm__ArrayOfEnetModulePort;
class tswlm__EnetInterConnectLink; class tswlm__ArrayOfEnetInterConnectLink;
class tswlm__EnetModuleUplinkPortSetStatus; class tswlm__EnetModuleUplinkPortSetInfo;
class tswlm__EnetModuleUplinkPortSetConfig; class tswlm__UnknownModuleStatus; class tswlm__UnknownModuleInfo;
class tswlm__EnetWlModuleG1Status; class tswlm__EnetWlModuleG1Info; class tswlm__EnetModuleUplinkPortSet;
class tswlm__UnknownModule; class tswlm__EnetWlModuleG1; class tswlm__EnetNetwork;
class tswlm__EnetNetworkCollection; class tswlm__PhysicalServer; class tswlm__ServerWlProfileStatus;
class tswlm__ServerWlProfileInfo; class tswlm__ServerWlProfileConfig; class tswlm__ServerWlProfile;
class tswlm__Enclosure; class tswlm__ArrayOfEnetModuleUplinkPortSet; class tswlm__ArrayOfEnetNetwork;
class tswlm__ArrayOfEnetWlModuleG1; class tswlm__ArrayOfUnknownModule; class tswlm__ArrayOfPhysicalServer;
class tswlm__ArrayOfServerWlProfile; class tswlm__ArrayOfEnclosure; class tswlm__userInfoArray;
class tswlm__userSessionArray; class tswlm__PhysicalResourceCollection;
class tswlm__LogicalResourceCollection; class tswlm__WlDomain; class tswlm__EnetMirrorDownlinkConfig;
class tswlm__ArrayOfEnetMirrorDownlinkConfig; class tswlm__EnetPortMirrorConfig;
class tswlm__stagedFirmwareInfo; class tswlm__fwModeInfo; class tswlm__featureInfo;
class tswlm__SetXmlConfigBlob; class tswlm__ArrayOfSetXmlConfigBlob; class tswlm__SetXmlConfigBlobResponse;
class tswlm__ArrayOfSetXmlConfigBlobResponse; class tswlm__GetXmlConfigBlob;
class tswlm__ArrayOfGetXmlConfigBlob; class tswlm__GetXmlConfigBlobResponse;
class tswlm__ArrayOfGetXmlConfigBlobResponse;

// Resource model: messages
class _tswlm__isLDAPUser; class _tswlm__isLDAPUserResponse; class _tswlm__isRADIUSUser;
class _tswlm__isRADIUSUserResponse; class _tswlm__isTACACSUser; class _tswlm__isTACACSUserResponse;
class _tswlm__testRADIUSConfig; class _tswlm__testRADIUSConfigResponse; class _tswlm__testTACACSConfig;
class _tswlm__testTACACSConfigResponse; class _tswlm__recoverEnclosureCredentials;
class _tswlm__recoverStaleConfiguration; class _tswlm__resetHtmlServer; class _tswlm__queryStagedFirmware;
class _tswlm__queryStagedFirmwareReleaseNotes; class _tswlm__queryStagedFirmwareImages;
class _tswlm__queryStagedFirmwareImageReleaseNotes; class _tswlm__deployWlEthernetModuleFirmware;
class _tswlm__queryWlEthernetModuleFirmwareUpdateStatuses;
class _tswlm__queryWlEthernetModuleFirmwareUpdateStatus; class _tswlm__deployWlFcModuleFirmware;
class _tswlm__queryWlFcModuleFirmwareUpdateStatuses; class _tswlm__queryWlFcModuleFirmwareUpdateStatus;
class _tswlm__activateWlEthernetModuleFirmware; class _tswlm__showEnetWlModuleDump;
class _tswlm__recoverEnclosureCredentialsResponse; class _tswlm__recoverStaleConfigurationResponse;
class _tswlm__resetHtmlServerResponse; class _tswlm__queryStagedFirmwareResponse;
class _tswlm__queryStagedFirmwareReleaseNotesResponse; class _tswlm__queryStagedFirmwareImagesResponse;
class _tswlm__queryStagedFirmwareImageReleaseNotesResponse; class _tswlm__deployWlFcModuleFirmwareResponse;
class _tswlm__queryWlFcModuleFirmwareUpdateStatusesResponse;
class _tswlm__queryWlFcModuleFirmwareUpdateStatusResponse;
class _tswlm__deployWlEthernetModuleFirmwareResponse;
class _tswlm__queryWlEthernetModuleFirmwareUpdateStatusesResponse;
class _tswlm__queryWlEthernetModuleFirmwareUpdateStatusResponse;
class _tswlm__activateWlEthernetModuleFirmwareResponse; class _tswlm__showEnetWlModuleDumpResponse;
class _tswlm__getCertificateInfoArray; class _tswlm__getCertificateInfoArrayResponse;
class _tswlm__testLDAPConfig; class _tswlm__testLDAPConfigResponse; class _tswlm__getSslCertificateInfo;
class _tswlm__getSslCertificateInfoResponse; class _tswlm__createCertificateRequest;
class _tswlm__createCertificateRequestResponse; class _tswlm__createSelfSignedCertificate;
class _tswlm__createSelfSignedCertificateResponse; class _tswlm__lockFirmwareUpdate;
class _tswlm__lockFirmwareUpdateResponse; class _tswlm__stageFirmware; class _tswlm__stageFirmwareResponse;
class _tswlm__deployAndActivateFirmware; class _tswlm__deployAndActivateFirmwareResponse;
class _tswlm__queryFirmwareUpdateStatuses; class _tswlm__queryFirmwareUpdateStatusesResponse;
class _tswlm__clearFirmwareUpdate; class _tswlm__clearFirmwareUpdateResponse;
class _tswlm__acknowledgeFirmwareUpdate; class _tswlm__acknowledgeFirmwareUpdateResponse;
class _tswlm__acknowledgeFirmwareUpdateError; class _tswlm__acknowledgeFirmwareUpdateErrorResponse;
class _tswlm__removeCertificate; class _tswlm__removeCertificateResponse; class _tswlm__downloadCertificate;
class _tswlm__downloadCertificateResponse; class _tswlm__setCertificate; class _tswlm__setCertificateResponse;
class _tswlm__getDomainMode; class _tswlm__getDomainModeResponse; class _tswlm__getSysLog;
class _tswlm__getSysLogResponse; class _tswlm__updateMacUserPool; class _tswlm__addMacUserPool;
class _tswlm__updateWwnUserPool; class _tswlm__addWwnUserPool; class _tswlm__resetStatistics;
class _tswlm__getCurrentAccessLevel; class _tswlm__getCurrentAccessLevelResponse; class _tswlm__addUser;
class _tswlm__addUserResponse; class _tswlm__removeUser; class _tswlm__removeUserResponse;
class _tswlm__enableUser; class _tswlm__enableUserResponse; class _tswlm__disableUser;
class _tswlm__disableUserResponse; class _tswlm__setUserPassword; class _tswlm__setUserPasswordResponse;
class _tswlm__getUsers; class _tswlm__getUsersResponse; class _tswlm__getUserSessions;
class _tswlm__getUserSessionsResponse; class _tswlm__modUser; class _tswlm__modUserResponse;
class _tswlm__userLogOut; class _tswlm__userLogOutResponse; class _tswlm__userLogIn;
class _tswlm__userLogInResponse; class _tswlm__getUserInfo; class _tswlm__getUserInfoResponse;
class _tswlm__registerForWlEvents; class _tswlm__registerForWlEventsResponse;
class _tswlm__unregisterForWlEvents; class _tswlm__unregisterForWlEventsResponse; class _tswlm__getWlEvents;
class _tswlm__getWlEventsResponse; class _tswlm__pressServerPowerButton; class _tswlm__setServerPowerButton;
class _tswlm__setLed; class _tswlm__createUnsharedEnetNetwork; class _tswlm__createEnetNetwork;
class _tswlm__removeFcModule; class _tswlm__removeEnetModuleUplinkPortSet; class _tswlm__removeEnetModule;
class _tswlm__destroyDomain; class _tswlm__removeEnetNetwork; class _tswlm__updateEnetModuleUplinkPortSet;
class _tswlm__updateEnetNetwork; class _tswlm__updateUnsharedEnetNetwork;
class _tswlm__createEnetModuleUplinkPortSet; class _tswlm__updateServerWlProfile;
class _tswlm__checkpointState; class _tswlm__createServerWlProfile; class _tswlm__removeServerWlProfile;
class _tswlm__updateFcFabric; class _tswlm__updateFcFabricCollection;
class _tswlm__updateEnetNetworkCollection; class _tswlm__showSNMPInfo; class _tswlm__updateSNMPInfo;
class _tswlm__updateWlDomainStaticIpSettings; class _tswlm__updateWlDomain; class _tswlm__disableUserDb;
class _tswlm__disableUserDbResponse; class _tswlm__enableUserDb; class _tswlm__enableUserDbResponse;
class _tswlm__isEnabledUserDb; class _tswlm__isEnabledUserDbResponse; class _tswlm__refreshStatus;
class _tswlm__showWlDomain; class _tswlm__showFcModulePort; class _tswlm__showEnetModulePort;
class _tswlm__showEnetModulePorts; class _tswlm__showEnetModuleUplinkPortSet;
class _tswlm__showEnetModuleUplinkPortSets; class _tswlm__showEnetNetworkCollection;
class _tswlm__showFcFabricCollection; class _tswlm__showFcFabric; class _tswlm__showFcAdjacentWlModules;
class _tswlm__showFcFabrics; class _tswlm__showEnetNetwork; class _tswlm__showEnetNetworks;
class _tswlm__showEnetInterConnectLinks; class _tswlm__showLogicalResourceCollection;
class _tswlm__showServerBay; class _tswlm__showServerBays; class _tswlm__showPhysicalServer;
class _tswlm__showPhysicalServers; class _tswlm__showUnknownModule; class _tswlm__showUnknownModules;
class _tswlm__showFcWlModuleG1s; class _tswlm__showEnetWlModuleG1s; class _tswlm__setXmlConfig;
class _tswlm__setXmlConfigResponse; class _tswlm__getXmlConfig; class _tswlm__getXmlConfigResponse;
class _tswlm__showEnclosure; class _tswlm__showEnclosures; class _tswlm__showServerWlProfile;
class _tswlm__showServerWlProfiles; class _tswlm__assignServerWlProfile; class _tswlm__findEnclosure;
class _tswlm__retrieveStateChangeCounters; class _tswlm__performTestAction;
class _tswlm__performTestActionResponse; class _tswlm__changeEnclosureWlMode; class _tswlm__importEnclosure;
class _tswlm__showServerWlProfileResponse; class _tswlm__showServerWlProfilesResponse;
class _tswlm__showEnclosureResponse; class _tswlm__showEnclosuresResponse;
class _tswlm__showUnknownModuleResponse; class _tswlm__showUnknownModulesResponse;
class _tswlm__showFcWlModuleG1sResponse; class _tswlm__showServerBayResponse;
class _tswlm__showServerBaysResponse; class _tswlm__showPhysicalServerResponse;
class _tswlm__showPhysicalServersResponse; class _tswlm__showEnetInterConnectLinksResponse;
class _tswlm__showEnetWlModuleG1sResponse; class _tswlm__showLogicalResourceCollectionResponse;
class _tswlm__showFcWlModuleG1; class _tswlm__showEnetWlModuleG1; class _tswlm__setPortMirror;
class _tswlm__getPortMirror; class _tswlm__refreshStatusResponse; class _tswlm__showWlDomainResponse;
class _tswlm__updateFcFabricResponse; class _tswlm__updateFcFabricCollectionResponse;
class _tswlm__updateEnetNetworkCollectionResponse; class _tswlm__showSNMPInfoResponse;
class _tswlm__updateSNMPInfoResponse; class _tswlm__updateWlDomainStaticIpSettingsResponse;
class _tswlm__updateWlDomainResponse; class _tswlm__showEnetNetworkCollectionResponse;
class _tswlm__showFcFabricCollectionResponse; class _tswlm__showFcModulePortResponse;
class _tswlm__showEnetModulePortResponse; class _tswlm__showEnetModulePortsResponse;
class _tswlm__showEnetModuleUplinkPortSetResponse; class _tswlm__showEnetModuleUplinkPortSetsResponse;
class _tswlm__showFcAdjacentWlModulesResponse; class _tswlm__showFcFabricsResponse;
class _tswlm__showFcFabricResponse; class _tswlm__showEnetNetworksResponse;
class _tswlm__showEnetNetworkResponse; class _tswlm__showFcWlModuleG1Response;
class _tswlm__showEnetWlModuleG1Response; class _tswlm__addMacUserPoolResponse;
class _tswlm__updateMacUserPoolResponse; class _tswlm__addWwnUserPoolResponse;
class _tswlm__updateWwnUserPoolResponse; class _tswlm__resetStatisticsResponse;
class _tswlm__pressServerPowerButtonResponse; class _tswlm__setServerPowerButtonResponse;
class _tswlm__setLedResponse; class _tswlm__createUnsharedEnetNetworkResponse;
class _tswlm__createEnetNetworkResponse; class _tswlm__removeEnetModuleUplinkPortSetResponse;
class _tswlm__removeFcModuleResponse; class _tswlm__removeEnetModuleResponse;
class _tswlm__destroyDomainResponse; class _tswlm__removeEnetNetworkResponse;
class _tswlm__updateEnetModuleUplinkPortSetResponse; class _tswlm__updateUnsharedEnetNetworkResponse;
class _tswlm__updateEnetNetworkResponse; class _tswlm__createEnetModuleUplinkPortSetResponse;
class _tswlm__updateServerWlProfileResponse; class _tswlm__checkpointStateResponse;
class _tswlm__createServerWlProfileResponse; class _tswlm__removeServerWlProfileResponse;
class _tswlm__assignServerWlProfileResponse; class _tswlm__findEnclosureResponse;
class _tswlm__retrieveStateChangeCountersResponse; class _tswlm__changeEnclosureWlModeResponse;
class _tswlm__importEnclosureResponse; class _tswlm__setPortMirrorResponse;
class _tswlm__getPortMirrorResponse;

// Resource domain: types
class tswld__CommonLogicalAttributes; class tswld__FcModulePort; class tswld__ArrayOfFcModulePort;
class tswld__FcLogicalPort; class tswld__ArrayOfFcLogicalPort; class tswld__FcFabric;
class tswld__ArrayOfFcFabric; class tswld__ArrayOfWlObjectType; class tswld__UserAccessPermissions;
class tswld__UserConfig; class tswld__ArrayOfUserConfig; class tswld__ArrayOfFcPortConfig;
class tswld__FcPortConfig; class tswld__FcLogicalPortConfig; class tswld__ArrayOfFcLogicalPortConfig;
class tswld__FcFabricConfig; class tswld__ArrayOfFcFabricConfig; class tswld__FcCommonConfig;
class tswld__FcCommonUniqueConfig; class tswld__EnetCommonConfig; class tswld__DomainCommonConfig;
class tswld__EnetCommonUniqueConfig; class tswld__EnetUplinkSetConfig;
class tswld__ArrayOfEnetUplinkSetConfig; class tswld__EnetNetworkConfig; class tswld__SharedEnetNetworkConfig;
class tswld__ArrayOfEnetPortConfig; class tswld__EnetPortConfig; class tswld__ArrayOfHwAddress;
class tswld__vNetVlanPair; class tswld__ArrayOfvNetVlanPairs; class tswld__SharedServerDownlinks;
class tswld__EnetWlProfileConnectionConfig; class tswld__ArrayOfEnetWlProfileConnectionConfig;
class tswld__ServerWlProfileConfig; class tswld__ArrayOfServerWlProfileConfig;
class tswld__FcWlProfileConnectionConfig; class tswld__ArrayOfFcWlProfileConnectionConfig;
class tswld__RemoteLogConfig; class tswld__ArrayOfRemoteLogConfig; class tswld__CommonIOModuleConfig;
class tswld__ArrayOfCommonIOModuleConfig; class tswld__CommonUniqueConfig; class tswld__DomainUniqueConfig;
class tswld__TrapConfig; class tswld__ArrayOfTrapConfig; class tswld__SnmpConfig;
class tswld__ArrayOfSharedEnetNetworkConfig; class tswld__ArrayOfEnetNetworkConfig;
class tswld__HwAddressPool; class tswld__ArrayOfHwAddressPool; class tswld__DomainConfig;
class tswld__DomainProfilesConfig; class tswld__DomainUsersConfig; class tswld__DomainBaseConfig;
class tswld__LDAPConfig; class tswld__RADIUSConfig; class tswld__TACACSConfig; class tswld__LDAPGroup;
class tswld__ArrayOfLDAPGroups; class tswld__OperationConfig; class tswld__ArrayOfOperationConfig;
class tswld__RoleOperationConfig; class tswld__ArrayOfRoleOperationConfigs; class tswld__ArrayOfRoleConfigs;
class tswld__ArrayOfRADIUSGroups; class tswld__RADIUSGroup; class tswld__StrongPasswordConfig;
class tswld__RoleConfig; class tswld__ArrayOfCertificateConfig; class tswld__AccessConfig;
class tswld__WlEvent; class tswld__ArrayOfWlEvents; class tswld__EnetServerPort;
class tswld__ArrayOfEnetServerPort; class tswld__FcServerPort; class tswld__ArrayOfFcServerPort;
class tswld__DeviceBay; class tswld__PhysicalServer; class tswld__ArrayOfPhysicalServer;
class tswld__Enclosure; class tswld__ArrayOfEnclosure; class tswld__ArrayOfDeviceBay;
class tswld__ConfigurationObjectStatus; class tswld__ArrayOfConfigurationObjectStatus;
class tswld__ArrayOfObjectId; class tswld__LastConfigurationUpdate; class tswld__DomainStatus;
class tswld__userPermissions; class tswld__userInfo; class tswld__iSCSIBootVolConfig;
class tswld__NetworkAddress; class tswld__TargetNetworkAddress; class tswld__AuthenticationConfig;
class tswld__iSCSIBootConfig; class tswld__iSCSIInitiatorConfig; class tswld__iSCSIBootParam;
class tswld__iSCSIWlProfileConnectionConfig; class tswld__ArrayOfiSCSIWlProfileConnectionConfig;
class tswld__FcPhysicalPortMapping; class tswld__ArrayOfFCoEWlProfileConnection;
class tswld__iSCSIWlProfileConnection; class tswld__ArrayOfiSCSIWlProfileConnection;
class tswld__FcBootTargetConfig; class tswld__FcInitiatorConfig; class tswld__FcInitiatorStatus;
class tswld__FCoEWlProfileConnectionConfig; class tswld__FCoEWlProfileConnection;
class tswld__FcWlProfileConnection; class tswld__ArrayOfFcWlProfileConnection;
class tswld__EnetWlProfileConnection; class tswld__ArrayOfEnetWlProfileConnection;
class tswld__ServerWlProfile; class tswld__ArrayOfServerWlProfile; class tswld__NetworkAccessGroup;
class tswld__ArrayOfNetworkAccessGroup; class tswld__NetworkAccessGroupConfig;
class tswld__ArrayOfNetworkAccessGroupConfig; class tswld__EnetNetworkInformation;
class tswld__VirtualIdSettings; class tswld__ProfileUniqueConfig; class tswld__ProfileUniqueInformation;
class tswld__FcUniqueInformation; class tswld__EnetUniqueInformation; class tswld__DomainUniqueInformation;
class tswld__EnetModuleUplinkSet; class tswld__ArrayOfEnetModuleUplinkSet;
class tswld__CommonEnetNetworkAttributes; class tswld__EnetNetwork; class tswld__TextLogFile;
class tswld__SharedEnetNetwork; class tswld__ArrayOfSharedEnetNetwork; class tswld__ArrayOfEnetNetwork;
class tswld__UnknownModule; class tswld__ArrayOfUnknownModule; class tswld__DccInformation;
class tswld__DcBxInformation; class tswld__PhysicalPortMapping; class tswld__BayGroupOrdering;
class tswld__ArrayOfBayGroupOrdering; class tswld__FcBayGroup; class tswld__FcSlice;
class tswld__FcAttributes; class tswld__CommonIoModuleAttributes; class tswld__CommonPhysicalAttributes;
class tswld__EnetWlModuleG1; class tswld__FcWlModuleG1; class tswld__ArrayOfFcWlModuleG1;
class tswld__ArrayOfEnetWlModuleG1; class tswld__ArrayOfFcBayGroups; class tswld__ArrayOfFcSlices;
class tswld__EnetModulePort; class tswld__ArrayOfEnetModulePort; class tswld__DomainInformation;
class tswld__InterconnectInformationResponse;

// Resource domain: messages
class _tswld__setWlXmlBaseConfiguration; class _tswld__setWlXmlBaseConfigurationResponse;
class _tswld__setWlUniqueConfiguration; class _tswld__getWlXmlUniqueConfiguration;
class _tswld__getWlXmlUniqueConfigurationResponse; class _tswld__setWlXmlProfilesConfiguration;
class _tswld__setWlXmlProfilesConfigurationResponse; class _tswld__setWlXmlUniqueConfiguration;
class _tswld__setWlXmlUniqueConfigurationResponse; class _tswld__setWlUniqueConfigurationResponse;
class _tswld__getWlXmlBaseConfiguration; class _tswld__getWlXmlBaseConfigurationResponse;
class _tswld__getWlXmlDomainConfiguration; class _tswld__getWlXmlDomainConfigurationResponse;
class _tswld__getWlUniqueConfiguration; class _tswld__getWlUniqueConfigurationResponse;
class _tswld__getWlXmlProfilesConfiguration; class _tswld__getWlXmlProfilesConfigurationResponse;
class _tswld__pressPhysicalServerPowerButton; class _tswld__pressPhysicalServerPowerButtonResponse;
class _tswld__authenticateLocalEnclosure; class _tswld__authenticateLocalEnclosureResponse;
class _tswld__authenticateRemoteEnclosure; class _tswld__authenticateRemoteEnclosureResponse;
class _tswld__importRemoteEnclosure; class _tswld__importRemoteEnclosureResponse;
class _tswld__importLocalEnclosure; class _tswld__importLocalEnclosureResponse;
class _tswld__deleteEnetModuleUplinkSets; class _tswld__deleteEnetModuleUplinkSetsResponse;
class _tswld__deleteEnetNetworks; class _tswld__deleteEnetNetworksResponse;
class _tswld__deleteManagedObjects; class _tswld__deleteManagedObjectsResponse;
class _tswld__getWlPhysicalServers; class _tswld__getWlPhysicalServersResponse; class _tswld__getWlEnclosures;
class _tswld__getWlEnclosuresResponse; class _tswld__getWlDeviceBays; class _tswld__getWlDeviceBaysResponse;
class _tswld__showDomainStatus; class _tswld__showDomainStatusResponse; class _tswld__showDomainOverview;
class _tswld__showDomainOverviewResponse; class _tswld__assumeExternalProfileControl;
class _tswld__assumeExternalProfileControlResponse; class _tswld__releaseExternalProfileControl;
class _tswld__releaseExternalProfileControlResponse; class _tswld__registerForWlEvents;
class _tswld__registerForWlEventsResponse; class _tswld__unregisterForWlEvents;
class _tswld__unregisterForWlEventsResponse; class _tswld__getWlEvents; class _tswld__getWlEventsResponse;
class _tswld__clearUserSshKeys; class _tswld__clearUserSshKeysResponse; class _tswld__setUserSshKeys;
class _tswld__setUserSshKeysResponse; class _tswld__getUserSshKeys; class _tswld__getUserSshKeysResponse;
class _tswld__loadUserSshKeys; class _tswld__loadUserSshKeysResponse; class _tswld__getSshFingerprint;
class _tswld__getSshFingerprintResponse; class _tswld__getLDAPConfig; class _tswld__getLDAPConfigResponse;
class _tswld__setLDAPConfig; class _tswld__setLDAPConfigResponse; class _tswld__getLDAPGroups;
class _tswld__getLDAPGroupsResponse; class _tswld__addLDAPGroup; class _tswld__addLDAPGroupResponse;
class _tswld__modifyLDAPGroup; class _tswld__modifyLDAPGroupResponse; class _tswld__removeLDAPGroup;
class _tswld__removeLDAPGroupResponse; class _tswld__resetWlm; class _tswld__resetWlmResponse;
class _tswld__setExternalManager; class _tswld__setExternalManagerResponse;
class _tswld__removeExternalManager; class _tswld__removeExternalManagerResponse;
class _tswld__resumeExternalManager; class _tswld__resumeExternalManagerResponse;
class _tswld__suspendExternalManager; class _tswld__suspendExternalManagerResponse;
class _tswld__setExternalManagerPassword; class _tswld__setExternalManagerPasswordResponse;
class _tswld__showExternalManager; class _tswld__showExternalManagerResponse;
class _tswld__modExternalManager; class _tswld__modExternalManagerResponse;
class _tswld__assignServerWlProfileToBay; class _tswld__assignServerWlProfileToBayResponse;
class _tswld__getWlBaseConfiguration; class _tswld__getWlBaseConfigurationResponse;
class _tswld__setWlBaseConfiguration; class _tswld__setWlBaseConfigurationResponse;
class _tswld__replaceEnclosure; class _tswld__replaceEnclosureResponse; class _tswld__showWlFcFabrics;
class _tswld__showWlFcFabricsResponse; class _tswld__showWlFcLogicalPorts;
class _tswld__showWlFcLogicalPortsResponse; class _tswld__sendTestLog; class _tswld__sendTestLogResponse;
class _tswld__showManagedObjects; class _tswld__showManagedObjectsResponse;
class _tswld__performManagedObjectsOperation; class _tswld__performManagedObjectsOperationResponse;


// -----------------------------------------------------------------------------------------------------------
// Enumerations. Behind the type's name stands the text that travels, with "_" for "-" and "_x0020" for a
// blank.

// Resource model

enum tswlm__WlEventChangeType {
    // Enumerators count from 0, so a member that nobody has set reads as OBJ_ADD; NONE is 3 and
    // has to be set on purpose. tswld__WlEventChangeType has the same names in the same order.
    tswlm__WlEventChangeType__OBJ_ADD, tswlm__WlEventChangeType__OBJ_MOD, tswlm__WlEventChangeType__OBJ_DEL,
    tswlm__WlEventChangeType__NONE
};

// Reported as chassisType in tswlm__EnclosureInfo. The unknown chassis is 0, so an unset member
// doesn't claim a model.
enum tswlm__EnclosureChassisType {
    tswlm__EnclosureChassisType__ENC_TYPE_UNKNOWN, tswlm__EnclosureChassisType__ENC_TYPE_T9400,
    tswlm__EnclosureChassisType__ENC_TYPE_T5200, tswlm__EnclosureChassisType__ENC_TYPE_RACK1
};

// Carried by configurationCheckpointState of tswlm__WlDomainStatus. Compare with REDUNDANT, 4, by
// name: REDUNDANCY_NOT_CONFIGURED is 1, so a test for nonzero would take it for redundancy.
enum tswlm__CheckpointRedundancyState {
    tswlm__CheckpointRedundancyState__UNKNOWN, tswlm__CheckpointRedundancyState__REDUNDANCY_NOT_CONFIGURED,
    tswlm__CheckpointRedundancyState__CHECKPOINT_IN_QUEUE,
    tswlm__CheckpointRedundancyState__REDUNDANCY_PENDING, tswlm__CheckpointRedundancyState__REDUNDANT
};

// What an event can be about. The numbers match tswld__WlObjectType with two exceptions: 21 is
// EXT_MANAGER here and EXT_MANAGER_LOCK there, and 24 is RADIUS_CONFIG here and EVENTS_FLUSHED
// there. 25 and 26 exist here alone. Convert by name, not by a cast.
enum tswlm__WlObjectType {
    tswlm__WlObjectType__UNKNOWN_TYPE, tswlm__WlObjectType__DOMAIN, tswlm__WlObjectType__SHARED_PORT_SET,
    tswlm__WlObjectType__WL_FC_MODULE_UPLINK_SET, tswlm__WlObjectType__NETWORK, tswlm__WlObjectType__FABRIC,
    tswlm__WlObjectType__PROFILE, tswlm__WlObjectType__PHY_SERVER, tswlm__WlObjectType__WL_ENET_MODULE,
    tswlm__WlObjectType__WL_FC_MODULE, tswlm__WlObjectType__UNKNOWN_MODULE, tswlm__WlObjectType__FRAMEKEEPER,
    tswlm__WlObjectType__ENCLOSURE, tswlm__WlObjectType__ENET_MODULE_PORT,
    tswlm__WlObjectType__FC_MODULE_PORT, tswlm__WlObjectType__PHY_SERVER_ENET_PORT,
    tswlm__WlObjectType__PHY_SERVER_FC_PORT, tswlm__WlObjectType__USER,
    tswlm__WlObjectType__FIRMWARE_PROGRESS, tswlm__WlObjectType__HEARTBEAT, tswlm__WlObjectType__TYPE_NOT_SET,
    tswlm__WlObjectType__EXT_MANAGER, tswlm__WlObjectType__PORT_MONITOR, tswlm__WlObjectType__LDAP_CONFIG,
    tswlm__WlObjectType__RADIUS_CONFIG, tswlm__WlObjectType__TACACS_CONFIG, tswlm__WlObjectType__ROLE_CONFIG
};

// Used for both overallStatus and wlOperationalStatus. Values 0 to 27 line up with
// tswld__OperationalStatus, but the text of 24 differs: CONNECTION_NOT_MAPPED here, NOT_MAPPED
// there. The other list goes on to 28, which has no counterpart here. The order isn't a scale of
// severity: DISABLED is 9 and FAILED is 3.
enum tswlm__OperationalStatus {
    tswlm__OperationalStatus__UNKNOWN, tswlm__OperationalStatus__OK, tswlm__OperationalStatus__DEGRADED,
    tswlm__OperationalStatus__FAILED, tswlm__OperationalStatus__INCOMPATIBLE,
    tswlm__OperationalStatus__INCOMPATIBLE_FW_FAILOVER_CRITICAL,
    tswlm__OperationalStatus__INCOMPATIBLE_FW_FAILOVER_MAJOR,
    tswlm__OperationalStatus__INCOMPATIBLE_FW_LESS_CAPABLE,
    tswlm__OperationalStatus__INCOMPATIBLE_FW_MISMATCH, tswlm__OperationalStatus__DISABLED,
    tswlm__OperationalStatus__MISCONFIGURED, tswlm__OperationalStatus__MISSING,
    tswlm__OperationalStatus__NO_COMM, tswlm__OperationalStatus__UNAVAILABLE,
    tswlm__OperationalStatus__INITIALIZING, tswlm__OperationalStatus__PROFILE_PENDING,
    tswlm__OperationalStatus__PROFILE_RECOVERED, tswlm__OperationalStatus__NO_REDUNDANCY,
    tswlm__OperationalStatus__OVER_PROVISIONED, tswlm__OperationalStatus__INCOMPATIBLE_FW_MAJOR,
    tswlm__OperationalStatus__INCOMPATIBLE_FW_MINOR, tswlm__OperationalStatus__DISABLED_DUP_NET_ON_SPLITLANE,
    tswlm__OperationalStatus__DEGRADED_PXE_SPLITLANE, tswlm__OperationalStatus__BOOT_CONFIG_FAILED,
    tswlm__OperationalStatus__CONNECTION_NOT_MAPPED, tswlm__OperationalStatus__DEGRADED_ISCSI_BOOT_SPLITLANE,
    tswlm__OperationalStatus__DEGRADED_MISSING_MBS_INFO,
    tswlm__OperationalStatus__DISABLED_DOWNLINK_TRANSLATION_RESOURCE_LIMIT_EXCEEDED
};

// POWER_ON is 0 and POWER_OFF is 1, so using a value as a truth value turns the meaning round. An
// unset member also reads as POWER_ON.
enum tswlm__Power {
    tswlm__Power__POWER_ON, tswlm__Power__POWER_OFF, tswlm__Power__POWER_STAGED_OFF,
    tswlm__Power__POWER_REBOOT, tswlm__Power__POWER_UNKNOWN
};

enum tswlm__Presence {
    tswlm__Presence__PRESENCE_UNKNOWN, tswlm__Presence__PRESENCE_ABSENT, tswlm__Presence__PRESENCE_PRESENT,
    tswlm__Presence__PRESENCE_SUBSUMED
};

// SSL is 0 and therefore what a request sends when certType is left alone, unless the message sets
// another default, as getCertificateInfoArray does with LDAP.
enum tswlm__certType {
    tswlm__certType__SSL, tswlm__certType__LDAP, tswlm__certType__SSO
};

// The order 0 unknown, 1 OK, 2 failed, 3 degraded is shared with tswlm__IoModuleStatus and
// tswld__FkReportedDeviceStatus. DEGRADED has a larger number than FAILED, so a larger value isn't
// a worse state.
enum tswlm__FkStatus {
    tswlm__FkStatus__UNKNOWN, tswlm__FkStatus__OK, tswlm__FkStatus__FAILED, tswlm__FkStatus__DEGRADED
};

// OK is 0 here, whereas 0 in tswlm__FkStatus is UNKNOWN. A status object that was created but not
// filled therefore claims good communication; look first whether the peer sent the part that holds
// it. Three further values tell why a connection failed.
enum tswlm__CommStatus {
    tswlm__CommStatus__OK, tswlm__CommStatus__FAILED, tswlm__CommStatus__FAILED_PARENT,
    tswlm__CommStatus__FAILED_INVALID_CREDENTIALS, tswlm__CommStatus__FAILED_SERIALNUMBER_MISMATCH
};

// Stands beside fkStatus in the status of Ethernet modules and unknown modules. The status of
// Fibre Channel modules has no member of this type, so code that handles modules alike has to
// leave it out there.
enum tswlm__IoModuleStatus {
    tswlm__IoModuleStatus__IOMODULE_UNKNOWN, tswlm__IoModuleStatus__IOMODULE_OK,
    tswlm__IoModuleStatus__IOMODULE_FAILED, tswlm__IoModuleStatus__IOMODULE_DEGRADED
};

enum tswlm__EnetAdapterId {
    tswlm__EnetAdapterId__LOM1, tswlm__EnetAdapterId__LOM2, tswlm__EnetAdapterId__MEZZ1,
    tswlm__EnetAdapterId__MEZZ2, tswlm__EnetAdapterId__MEZZ3, tswlm__EnetAdapterId__MEZZ4
};

// The master is told by two values, 0 for local and 1 for remote, and so are potential ones, 4 and
// 5. A test for the master has to accept both. UNKNOWN stands last, so an unset member reads as
// MODE_MASTER_LOCAL.
enum tswlm__WlDomainControlMode {
    tswlm__WlDomainControlMode__MODE_MASTER_LOCAL, tswlm__WlDomainControlMode__MODE_MASTER_REMOTE,
    tswlm__WlDomainControlMode__MODE_SLAVE, tswlm__WlDomainControlMode__MODE_STANDBY,
    tswlm__WlDomainControlMode__MODE_POTENTIAL_LOCAL, tswlm__WlDomainControlMode__MODE_POTENTIAL_REMOTE,
    tswlm__WlDomainControlMode__UNKNOWN
};

// Limits a server profile to a kind of blade, as serverType of tswlm__ServerWlProfileConfig. ALL
// is 3; a config whose serverType was left alone sends UNKNOWN, 0, not ALL.
enum tswlm__ServerBladeType {
    tswlm__ServerBladeType__UNKNOWN, tswlm__ServerBladeType__FH, tswlm__ServerBladeType__HH,
    tswlm__ServerBladeType__ALL
};

enum tswlm__FabricType {
    tswlm__FabricType__CONFIGURABLE, tswlm__FabricType__PATCH, tswlm__FabricType__OPAQUE,
    tswlm__FabricType__SEMIOPAQUE
};

enum tswlm__FirmwareType {
    tswlm__FirmwareType__ENET_WL_MODULE, tswlm__FirmwareType__FC_WL_MODULE
};

enum tswlm__LogLevel {
    tswlm__LogLevel__USER, tswlm__LogLevel__DETAILED
};

enum tswlm__LogType {
    tswlm__LogType__WlmLog, tswlm__LogType__EnetIoLog, tswlm__LogType__FcIoLog
};

// Picks the kind of target for refreshStatus, resetStatistics and setLed. The first value is
// EnetNetwork, which resetStatistics and setLed send when the type is left alone; refreshStatus
// starts from EnetModule, 6, instead.
enum tswlm__ObjectType {
    tswlm__ObjectType__EnetNetwork, tswlm__ObjectType__FcFabric, tswlm__ObjectType__EnetModulePort,
    tswlm__ObjectType__FcModulePort, tswlm__ObjectType__EnetModuleUplinkPortSet,
    tswlm__ObjectType__FcModuleUplinkPortSet, tswlm__ObjectType__EnetModule, tswlm__ObjectType__FcModule,
    tswlm__ObjectType__UnknownModule, tswlm__ObjectType__PhysicalServer
};

// MIXED is 2 and LIT is 3. In tswld__LedStatus the two are swapped, LIT 2 and MIXED 3, so a cast
// between the models would turn a lit lamp into a mixed one.
enum tswlm__LedStatus {
    tswlm__LedStatus__DISABLED, tswlm__LedStatus__UNLIT, tswlm__LedStatus__MIXED, tswlm__LedStatus__LIT
};

// The value names may start with a digit, as in 1000_T, because the C++ name still begins with the
// type. The six values keep their numbers in tswld__EnetModulePortPhysLayer, which adds five more
// behind them.
enum tswlm__EnetModulePortPhysLayer {
    tswlm__EnetModulePortPhysLayer__UNKNOWN, tswlm__EnetModulePortPhysLayer__BACKPLANE,
    tswlm__EnetModulePortPhysLayer__1000_T, tswlm__EnetModulePortPhysLayer__CX_4,
    tswlm__EnetModulePortPhysLayer__1000_SX, tswlm__EnetModulePortPhysLayer__10G_SX
};

// The wished setting, where tswlm__DuplexStatus is the outcome. HALF is 1 and FULL is 2 in both,
// but 0 means AUTO here and UNKNOWN there.
enum tswlm__EnetDuplexMode {
    tswlm__EnetDuplexMode__AUTO, tswlm__EnetDuplexMode__HALF, tswlm__EnetDuplexMode__FULL
};

// The numbers in the names are text for the wire, not the values: 10 is 1, 100 is 2, 1000 is 3,
// 2500 is 4 and 10000 is 5. Arithmetic on the enum gives nonsense. In tswld__EnetPortSpeedConfig
// 2500 is 5 and 10000 is 8.
enum tswlm__EnetLinkSpeed {
    tswlm__EnetLinkSpeed__AUTO, tswlm__EnetLinkSpeed__10, tswlm__EnetLinkSpeed__100,
    tswlm__EnetLinkSpeed__1000, tswlm__EnetLinkSpeed__2500, tswlm__EnetLinkSpeed__10000
};

enum tswlm__TestCode {
    tswlm__TestCode__TERMINATE, tswlm__TestCode__RESTART
};

enum tswlm__AffinityType {
    tswlm__AffinityType__LOCATION, tswlm__AffinityType__SERVER
};

enum tswlm__UpdateReturnCode {
    tswlm__UpdateReturnCode__OK, tswlm__UpdateReturnCode__PERMISSION_DENIED,
    tswlm__UpdateReturnCode__UNABLE_TO_CONNECT, tswlm__UpdateReturnCode__FAILED,
    tswlm__UpdateReturnCode__UNIMPLEMENTED
};

enum tswlm__errorType {
    tswlm__errorType__ERROR_UNKNOWN, tswlm__errorType__USER_REQUEST, tswlm__errorType__TS_WL_MANAGER,
    tswlm__errorType__TS_WL_CREATE_PROFILE, tswlm__errorType__TS_WL_UPDATE_PROFILE,
    tswlm__errorType__TS_WL_DELETE_NETWORK, tswlm__errorType__TS_WL_CREATE_NETWORK,
    tswlm__errorType__TS_WL_UPDATE_NETWORK, tswlm__errorType__TS_WL_CREATE_FABRIC,
    tswlm__errorType__TS_WL_UPDATE_FABRIC, tswlm__errorType__TS_WL_CREATE_PORT_SET,
    tswlm__errorType__TS_WL_UPDATE_PORT_SET, tswlm__errorType__TS_WL_RESET_PORT_STATISTICS,
    tswlm__errorType__TS_WL_FIND_ENCLOSURE, tswlm__errorType__TS_WL_XML_IMPORT,
    tswlm__errorType__TS_WL_XML_EXPORT, tswlm__errorType__TS_WL_RESET_DOMAIN,
    tswlm__errorType__TS_WL_REMOVE_MODULE, tswlm__errorType__TS_WL_RESET_PORT_LOOP_PROTECTION
};

// OK is 0 and OK_RESTART is 1, so a test for nonzero would count a success with restart as an
// error. The firmware messages report it as lastError, where 0 stands for no error.
enum tswlm__internalErrorType {
    tswlm__internalErrorType__OK, tswlm__internalErrorType__OK_RESTART,
    tswlm__internalErrorType__PERMISSION_DENIED, tswlm__internalErrorType__UNABLE_TO_CONNECT,
    tswlm__internalErrorType__FAILED, tswlm__internalErrorType__NOT_FOUND,
    tswlm__internalErrorType__NOT_COMPATIBLE, tswlm__internalErrorType__NOT_COMPATIBLE_FK_FW_REV,
    tswlm__internalErrorType__NOT_EMPTY, tswlm__internalErrorType__IN_USE,
    tswlm__internalErrorType__NOT_MODIFIABLE, tswlm__internalErrorType__UNIMPLEMENTED,
    tswlm__internalErrorType__INTERNAL_ERROR, tswlm__internalErrorType__CREDENTIALS_ERROR,
    tswlm__internalErrorType__BAD_REQUEST, tswlm__internalErrorType__BAD_FILE_FORMAT,
    tswlm__internalErrorType__FILE_TRANSFER_ERROR, tswlm__internalErrorType__BLOCKED_PRIOR_OPERATION,
    tswlm__internalErrorType__INVALID_NULL_VALUE, tswlm__internalErrorType__INVALID_ADDRESS_RANGE,
    tswlm__internalErrorType__INVALID_GROUP_VALUE, tswlm__internalErrorType__INVALID_FORMAT,
    tswlm__internalErrorType__INVALID_ADDRESS, tswlm__internalErrorType__INVALID_CONFIGURATION,
    tswlm__internalErrorType__INVALID_OPERATIONAL_MODE, tswlm__internalErrorType__INVALID_POWER_STATE,
    tswlm__internalErrorType__NAME_IS_IN_USE, tswlm__internalErrorType__INSUFFICIENT_MAC_ADDRESSES,
    tswlm__internalErrorType__INSUFFICIENT_WWN_ADDRESSES,
    tswlm__internalErrorType__INSUFFICIENT_VIRTUAL_SERVER_IDS,
    tswlm__internalErrorType__CANNOT_ASSIGN_PROFILE_TO_AUX_BAY,
    tswlm__internalErrorType__CANNOT_ASSIGN_PROFILE_TO_STORAGE_BLADE,
    tswlm__internalErrorType__CANNOT_ASSIGN_PROFILE_BAY_ALREADY_IN_USE,
    tswlm__internalErrorType__SOAP_SERIALIZATION_ERROR, tswlm__internalErrorType__SOAP_DESERIALIZATION_ERROR,
    tswlm__internalErrorType__MAC_ADDRESS_INVALID, tswlm__internalErrorType__WWN_ADDRESS_INVALID,
    tswlm__internalErrorType__MAC_ADDRESS_DUPLICATE, tswlm__internalErrorType__WWN_ADDRESS_DUPLICATE,
    tswlm__internalErrorType__INVALID_OR_DUPLICATE_CERTIFICATE,
    tswlm__internalErrorType__INSUFFICENT_UPLINK_VLAN_MAPPINGS,
    tswlm__internalErrorType__INSUFFICENT_NET_VLAN_MAPPINGS, tswlm__internalErrorType__INSUFFICIENT_XNET_IDS,
    tswlm__internalErrorType__OPERATION_NOT_SUPPORTED_IN_RACK,
    tswlm__internalErrorType__NOT_COMPATIBLE_RACK_FK_FW_REV,
    tswlm__internalErrorType__INSUFFICIENT_PORTMONITOR_UPLINKPORTSET_IDS
};

enum tswlm__ActionReturnCode {
    tswlm__ActionReturnCode__OK, tswlm__ActionReturnCode__OK_RESTART,
    tswlm__ActionReturnCode__PERMISSION_DENIED, tswlm__ActionReturnCode__UNABLE_TO_CONNECT,
    tswlm__ActionReturnCode__FAILED, tswlm__ActionReturnCode__NOT_FOUND, tswlm__ActionReturnCode__NOT_EMPTY,
    tswlm__ActionReturnCode__NOT_MODIFIABLE, tswlm__ActionReturnCode__UNIMPLEMENTED,
    tswlm__ActionReturnCode__INTERNAL_ERROR, tswlm__ActionReturnCode__CREDENTIALS_ERROR,
    tswlm__ActionReturnCode__BAD_REQUEST
};

enum tswlm__ShowReturnCode {
    tswlm__ShowReturnCode__OK, tswlm__ShowReturnCode__PERMISSION_DENIED, tswlm__ShowReturnCode__FAILED,
    tswlm__ShowReturnCode__NOT_FOUND, tswlm__ShowReturnCode__UNIMPLEMENTED,
    tswlm__ShowReturnCode__INTERNAL_ERROR
};

// Filter for showEnetModulePorts and showServerBays. The value that covers both groups is
// ASSIGNED_UNASSIGNED, 2; a filter left at 0 asks for ASSIGNED alone.
enum tswlm__PortAssigned {
    tswlm__PortAssigned__ASSIGNED, tswlm__PortAssigned__UNASSIGNED, tswlm__PortAssigned__ASSIGNED_UNASSIGNED,
    tswlm__PortAssigned__SERVER, tswlm__PortAssigned__NON_SERVER
};

// Tells which of the three module lists of an enclosure a module belongs with: Fibre Channel,
// Ethernet or others. It also appears as module_type in a firmware update status.
enum tswlm__IOBayType {
    tswlm__IOBayType__WL_FC, tswlm__IOBayType__WL_ENET, tswlm__IOBayType__OTHER
};

enum tswlm__BayType {
    tswlm__BayType__FH, tswlm__BayType__HH
};

enum tswlm__EnetModulePortMode {
    tswlm__EnetModulePortMode__ACTIVE, tswlm__EnetModulePortMode__STANDBY, tswlm__EnetModulePortMode__FAILED,
    tswlm__EnetModulePortMode__NA
};

enum tswlm__FcFabricCollectionfpStatus {
    tswlm__FcFabricCollectionfpStatus__PRESENT, tswlm__FcFabricCollectionfpStatus__FAULT,
    tswlm__FcFabricCollectionfpStatus__ABSENT, tswlm__FcFabricCollectionfpStatus__UNKNOWN
};

enum tswlm__FcNpivMode {
    tswlm__FcNpivMode__NPORT, tswlm__FcNpivMode__NPIV, tswlm__FcNpivMode__1000, tswlm__FcNpivMode__AUTO,
    tswlm__FcNpivMode__UNKNOWN
};

// Numbers start at the LOM, and UNKNOWN comes last with 5. tswld__ServerPortAdapterLocation puts
// UNKNOWN first and ends at MEZZ3, so MEZZ1 is 1 here and 2 there, and MEZZ4 has no value in the
// other list.
enum tswlm__AdapterLocation {
    tswlm__AdapterLocation__LOM, tswlm__AdapterLocation__MEZZ1, tswlm__AdapterLocation__MEZZ2,
    tswlm__AdapterLocation__MEZZ3, tswlm__AdapterLocation__MEZZ4, tswlm__AdapterLocation__UNKNOWN
};

// What the link runs with. UNKNOWN is 0 and takes the place that AUTO has in
// tswlm__EnetDuplexMode.
enum tswlm__DuplexStatus {
    tswlm__DuplexStatus__UNKNOWN, tswlm__DuplexStatus__HALF, tswlm__DuplexStatus__FULL
};

// A link that is up can show as any of six values: 0 to 2, and 16 to 18 for the uncertified
// counterparts. Testing for LINKED alone misses five of them. The twenty values and their order
// are the same in tswld__LinkStatus.
enum tswlm__LinkStatus {
    tswlm__LinkStatus__LINKED, tswlm__LinkStatus__LINKED_ACTIVE, tswlm__LinkStatus__LINKED_STANDBY,
    tswlm__LinkStatus__NOT_LINKED, tswlm__LinkStatus__EKEY_FAULT,
    tswlm__LinkStatus__NETWORK_DEPENDANT_UNLINKED, tswlm__LinkStatus__UNKNOWN, tswlm__LinkStatus__REMOVED,
    tswlm__LinkStatus__INCOMPATIBLE, tswlm__LinkStatus__UNSUPPORTED,
    tswlm__LinkStatus__ADMINISTRATIVELY_DISABLED, tswlm__LinkStatus__UNPOPULATED,
    tswlm__LinkStatus__UNRECOGNIZED, tswlm__LinkStatus__FAILED_VALIDATION,
    tswlm__LinkStatus__PORT_PAIR_VIOLATION, tswlm__LinkStatus__SMART_LINK,
    tswlm__LinkStatus__LINKED_UNCERTIFIED, tswlm__LinkStatus__LINKED_ACTIVE_UNCERTIFIED,
    tswlm__LinkStatus__LINKED_STANDBY_UNCERTIFIED, tswlm__LinkStatus__DISABLED_LOOP_PROTECTED
};

// A truth value with a third state. UNKNOWN is 2, so a plain if on the enum would count it as
// true; compare with TRUE.
enum tswlm__BooleanStatus {
    tswlm__BooleanStatus__FALSE, tswlm__BooleanStatus__TRUE, tswlm__BooleanStatus__UNKNOWN
};

// Import state of an enclosure. UNKNOWN is 2 and thus nonzero, so compare with IMPORTED by name.
// tswld__ImportStatus has the same order.
enum tswlm__ImportStatus {
    tswlm__ImportStatus__NOT_IMPORTED, tswlm__ImportStatus__IMPORTED, tswlm__ImportStatus__UNKNOWN
};

enum tswlm__ImportState {
    tswlm__ImportState__DONE, tswlm__ImportState__MESSAGE, tswlm__ImportState__NOTAVAILABLE
};

// Where the addresses of a pool come from. The numbers are those of tswld__HwAddressPoolType, but
// the text of 3 differs: EXTERNAL here, EXTERNALLY_DEFINED there.
enum tswlm__RangeType {
    tswlm__RangeType__HW_DEFAULTS, tswlm__RangeType__USER_DEFINED, tswlm__RangeType__WL_DEFINED,
    tswlm__RangeType__EXTERNAL, tswlm__RangeType__UNDEFINED
};

enum tswlm__ObjectImportState {
    tswlm__ObjectImportState__IMPORTING, tswlm__ObjectImportState__IMPORTED,
    tswlm__ObjectImportState__FAILEDIMPORT, tswlm__ObjectImportState__SECONDARY
};

// Narrows showEnetModulePorts to one kind of port. ALL is the last value, 3, and a mode left at 0
// asks for HOST ports.
enum tswlm__EnetModulePortFilterMode {
    tswlm__EnetModulePortFilterMode__HOST, tswlm__EnetModulePortFilterMode__EXTERNAL,
    tswlm__EnetModulePortFilterMode__ICL, tswlm__EnetModulePortFilterMode__ALL
};

// Boot priority of a Fibre Channel connection. The four values and their order return in
// tswld__FcBootPriorityModeConfig and tswld__BootPriorityModeConfig.
enum tswlm__PortPriorityMode {
    tswlm__PortPriorityMode__DISABLED, tswlm__PortPriorityMode__PRIMARY, tswlm__PortPriorityMode__SECONDARY,
    tswlm__PortPriorityMode__USE_BIOS
};

// Role of one uplink port in its set, to be chosen together with
// tswlm__EnetModuleUplinkPortSetMode: PRIMARY and SECONDARY go with a FAILOVER set, AUTO with an
// AUTO set. tswld__XMLConfigurationObjectChangeStatus has an error code for the other pairings.
enum tswlm__EnetModulePortTrunkingMode {
    tswlm__EnetModulePortTrunkingMode__AUTO, tswlm__EnetModulePortTrunkingMode__PRIMARY,
    tswlm__EnetModulePortTrunkingMode__SECONDARY
};

// Filter for showEnetModuleUplinkPortSets. It differs from a bool by ALL, 2, and a request that
// doesn't set it asks for the SHARABLE sets, 0.
enum tswlm__ShareablePortSet {
    tswlm__ShareablePortSet__SHARABLE, tswlm__ShareablePortSet__UNSHARABLE, tswlm__ShareablePortSet__ALL,
    tswlm__ShareablePortSet__UNKNOWN
};

// How the ports of an uplink set work together. An unshared network has no set of its own in the
// request, so createUnsharedEnetNetwork and updateUnsharedEnetNetwork carry this mode directly.
enum tswlm__EnetModuleUplinkPortSetMode {
    tswlm__EnetModuleUplinkPortSetMode__AUTO, tswlm__EnetModuleUplinkPortSetMode__FAILOVER
};

// Reported for the whole update and again for each module in the list of tswlm__FwUpdateStatus.
// Values 1 to 5 are named after the steps from staging to activating; from 6 on they are findings,
// so the number isn't a measure of progress.
enum tswlm__FwUpdateState {
    tswlm__FwUpdateState__FWUP_IDLE, tswlm__FwUpdateState__FWUP_STAGING,
    tswlm__FwUpdateState__FWUP_TRANSFERRING, tswlm__FwUpdateState__FWUP_INSTALLING,
    tswlm__FwUpdateState__FWUP_INSTALLED, tswlm__FwUpdateState__FWUP_ACTIVATING,
    tswlm__FwUpdateState__FWUP_UP_TO_DATE, tswlm__FwUpdateState__FWUP_OUT_OF_DATE,
    tswlm__FwUpdateState__FWUP_DOWNGRADE, tswlm__FwUpdateState__FWUP_GLOBAL_UPDATE_IN_PROGRESS,
    tswlm__FwUpdateState__FWUP_LOCAL_UPDATE_IN_PROGRESS, tswlm__FwUpdateState__FWUP_UNKNOWN
};

// A bay holds something in three of the values: PRESENT, PRESENT_UNSUPPORTED and PRESENT_STORAGE,
// 2 to 4. UNKNOWN is 5, so a test for at least PRESENT would count it as well.
enum tswlm__BayState {
    tswlm__BayState__EMPTY, tswlm__BayState__COVERED, tswlm__BayState__PRESENT,
    tswlm__BayState__PRESENT_UNSUPPORTED, tswlm__BayState__PRESENT_STORAGE, tswlm__BayState__UNKNOWN
};

// Tells who assigns the MAC or WWN addresses of a connection, or the identifiers of a profile.
// EXTERNALLY_DEFINED, 2, asks for addresses in the same message. tswld__HwAddressAssignmentType
// has the same order.
enum tswlm__ProfileConnectionGUIDType {
    tswlm__ProfileConnectionGUIDType__WL_DEFAULT, tswlm__ProfileConnectionGUIDType__FACTORY_DEFAULT,
    tswlm__ProfileConnectionGUIDType__EXTERNALLY_DEFINED
};

// Direction of the traffic that a mirror copies from one downlink. Its numbers run against those
// of tswlm__PortMonitorStatus: EGRESS is 0 and INGRESS 1 here, while there ingress is 1 and egress
// 2.
enum tswlm__EnetMirrorDownlinkDirection {
    tswlm__EnetMirrorDownlinkDirection__EGRESS, tswlm__EnetMirrorDownlinkDirection__INGRESS,
    tswlm__EnetMirrorDownlinkDirection__EGRESS_INGRESS, tswlm__EnetMirrorDownlinkDirection__NONE
};

// What port mirroring does to a port at present. MIRROR_TO_PORT marks the port that receives the
// copies, the other nonzero values a port that is being watched.
enum tswlm__PortMonitorStatus {
    tswlm__PortMonitorStatus__NOT_MONITORED, tswlm__PortMonitorStatus__MONITORED_INGRESS,
    tswlm__PortMonitorStatus__MONITORED_EGRESS, tswlm__PortMonitorStatus__MONITORED_BOTH,
    tswlm__PortMonitorStatus__MIRROR_TO_PORT
};

// USE_BIOS, 2, is neither on nor off but leaves the choice to the server, so the setting can't be
// folded into a bool.
enum tswlm__PxeBootSetting {
    tswlm__PxeBootSetting__DISABLED, tswlm__PxeBootSetting__ENABLED, tswlm__PxeBootSetting__USE_BIOS
};

// Measured speed, fastest first: 8 is 0, 4 is 1, 2 is 2 and 1 is 3. A smaller number thus means a
// faster port, and the value named 0 is 4.
enum tswlm__FcSpeed {
    tswlm__FcSpeed__8, tswlm__FcSpeed__4, tswlm__FcSpeed__2, tswlm__FcSpeed__1, tswlm__FcSpeed__0,
    tswlm__FcSpeed__UNKNOWN
};

// Wished speed. The first four values agree with tswlm__FcSpeed, but 4 means AUTO and 5 DISABLED
// here. An unset member asks for the speed named 8, not for AUTO.
enum tswlm__FcSpeedConfig {
    tswlm__FcSpeedConfig__8, tswlm__FcSpeedConfig__4, tswlm__FcSpeedConfig__2, tswlm__FcSpeedConfig__1,
    tswlm__FcSpeedConfig__AUTO, tswlm__FcSpeedConfig__DISABLED
};

// LOGGED_IN is 0 here and 2 in tswld__FcPortStatus, where 0 is UNKNOWN. A cast from one model to
// the other would therefore report ports wrongly in both directions.
enum tswlm__FcPortStatus {
    tswlm__FcPortStatus__LOGGED_IN, tswlm__FcPortStatus__NOT_LOGGED_IN, tswlm__FcPortStatus__EKEY_FAULT,
    tswlm__FcPortStatus__UNKNOWN
};

enum tswlm__ConfigResponseErrorCodes {
    tswlm__ConfigResponseErrorCodes__SUCCESS, tswlm__ConfigResponseErrorCodes__FAILURE
};

// Resource domain

enum tswld__ManagedStatus {
    // Used by both models, also in the classes of the resource model. From CRITICAL, 1, to INFO,
    // 5, the severity falls as the number rises, but NORMAL is 0 and DISABLED and UNKNOWN follow
    // at 6 and 7, so picking the worst of several states needs a ranking of its own.
    tswld__ManagedStatus__NORMAL, tswld__ManagedStatus__CRITICAL, tswld__ManagedStatus__MAJOR,
    tswld__ManagedStatus__MINOR, tswld__ManagedStatus__WARNING, tswld__ManagedStatus__INFO,
    tswld__ManagedStatus__DISABLED, tswld__ManagedStatus__UNKNOWN
};

// Agrees in its numbers with tswlm__OperationalStatus up to 27 and adds
// MCAST_FILTERING_NOT_IN_EFFECT, 28. A table indexed by the older enum is one entry too short for
// this one.
enum tswld__OperationalStatus {
    tswld__OperationalStatus__UNKNOWN, tswld__OperationalStatus__OK, tswld__OperationalStatus__DEGRADED,
    tswld__OperationalStatus__FAILED, tswld__OperationalStatus__INCOMPATIBLE,
    tswld__OperationalStatus__INCOMPATIBLE_FW_FAILOVER_CRITICAL,
    tswld__OperationalStatus__INCOMPATIBLE_FW_FAILOVER_MAJOR,
    tswld__OperationalStatus__INCOMPATIBLE_FW_LESS_CAPABLE,
    tswld__OperationalStatus__INCOMPATIBLE_FW_MISMATCH, tswld__OperationalStatus__DISABLED,
    tswld__OperationalStatus__MISCONFIGURED, tswld__OperationalStatus__MISSING,
    tswld__OperationalStatus__NO_COMM, tswld__OperationalStatus__UNAVAILABLE,
    tswld__OperationalStatus__INITIALIZING, tswld__OperationalStatus__PROFILE_PENDING,
    tswld__OperationalStatus__PROFILE_RECOVERED, tswld__OperationalStatus__NO_REDUNDANCY,
    tswld__OperationalStatus__OVER_PROVISIONED, tswld__OperationalStatus__INCOMPATIBLE_FW_MAJOR,
    tswld__OperationalStatus__INCOMPATIBLE_FW_MINOR, tswld__OperationalStatus__DISABLED_DUP_NET_ON_SPLITLANE,
    tswld__OperationalStatus__DEGRADED_PXE_SPLITLANE, tswld__OperationalStatus__BOOT_CONFIG_FAILED,
    tswld__OperationalStatus__NOT_MAPPED, tswld__OperationalStatus__DEGRADED_ISCSI_BOOT_SPLITLANE,
    tswld__OperationalStatus__DEGRADED_MISSING_MBS_INFO,
    tswld__OperationalStatus__DISABLED_DOWNLINK_TRANSLATION_RESOURCE_LIMIT_EXCEEDED,
    tswld__OperationalStatus__MCAST_FILTERING_NOT_IN_EFFECT
};

// The kind of pool that addresses are taken from. Together with a pool number it makes the choice
// in the unique settings for Ethernet, Fibre Channel and virtual identifiers.
enum tswld__HwAddressPoolType {
    tswld__HwAddressPoolType__HW_DEFAULTS, tswld__HwAddressPoolType__USER_DEFINED,
    tswld__HwAddressPoolType__WL_DEFINED, tswld__HwAddressPoolType__EXTERNALLY_DEFINED,
    tswld__HwAddressPoolType__UNDEFINED
};

// With EXTERNALLY_DEFINED the connection has to bring its own addresses in macs or wwns; the
// change status has a separate error for a missing list of either kind.
enum tswld__HwAddressAssignmentType {
    tswld__HwAddressAssignmentType__WL_DEFAULT, tswld__HwAddressAssignmentType__FACTORY_DEFAULT,
    tswld__HwAddressAssignmentType__EXTERNALLY_DEFINED
};

// Names the object that a configuration status is about. The list has nothing to do with the
// numbers of tswlm__ObjectType: EnetNetwork is 2 here and 0 there.
enum tswld__ObjectType {
    tswld__ObjectType__EnetWlModuleG1, tswld__ObjectType__EnetModulePort, tswld__ObjectType__EnetNetwork,
    tswld__ObjectType__EnetModuleUplinkSet, tswld__ObjectType__EnetWlProfileConnection,
    tswld__ObjectType__FcWlModuleG1, tswld__ObjectType__FcModulePort, tswld__ObjectType__FcFabric,
    tswld__ObjectType__FcSlice, tswld__ObjectType__FcModuleLogicalPort,
    tswld__ObjectType__FcoeModuleLogicalPort, tswld__ObjectType__FcWlProfileConnection,
    tswld__ObjectType__UnknownModule, tswld__ObjectType__PhysicalServer, tswld__ObjectType__Domain,
    tswld__ObjectType__Enclosure, tswld__ObjectType__SharedEnetNetwork, tswld__ObjectType__ServerWlProfile,
    tswld__ObjectType__Trap, tswld__ObjectType__NotApplicable, tswld__ObjectType__WlDomain,
    tswld__ObjectType__EnetCommonUnique, tswld__ObjectType__FcCommonUnique, tswld__ObjectType__EnetCommon,
    tswld__ObjectType__FcCommon, tswld__ObjectType__DomainCommonConfig, tswld__ObjectType__SnmpConfig,
    tswld__ObjectType__AccessConfig, tswld__ObjectType__LdapConfig, tswld__ObjectType__RadiusConfig,
    tswld__ObjectType__TacacsConfig, tswld__ObjectType__RoleConfig, tswld__ObjectType__LdapGroupConfig,
    tswld__ObjectType__RadiusGroupConfig, tswld__ObjectType__DomainBaseConfig, tswld__ObjectType__ServerBay,
    tswld__ObjectType__VirtualIdSettings, tswld__ObjectType__FcBayGroup,
    tswld__ObjectType__StrongPasswordConfig, tswld__ObjectType__RemoteLogConfig,
    tswld__ObjectType__iSCSIWlProfileConnection, tswld__ObjectType__FCoEWlProfileConnection,
    tswld__ObjectType__NetworkAccessGroup, tswld__ObjectType__Log, tswld__ObjectType__CommonIOModuleConfig,
    tswld__ObjectType__EnetServerPort, tswld__ObjectType__ServiceAccessConfig,
    tswld__ObjectType__RoleOperationConfig, tswld__ObjectType__Sflow, tswld__ObjectType__SflowUplink,
    tswld__ObjectType__SflowReceiver, tswld__ObjectType__SflowModuleNet, tswld__ObjectType__SflowModuleStatus,
    tswld__ObjectType__QosConfig, tswld__ObjectType__McastFilter, tswld__ObjectType__McastFilterSet,
    tswld__ObjectType__McastFilterRule
};

// The power state that a caller of pressPhysicalServerPowerButton expects. It has three values
// where tswlm__Power has five, and begins with ON as that one does.
enum tswld__PowerStateConfig {
    tswld__PowerStateConfig__ON, tswld__PowerStateConfig__OFF, tswld__PowerStateConfig__NOT_APPLICABLE
};

// Wished duplex mode in the settings of a port. It is used through a pointer there, so leaving it
// out and asking for AUTO, 0, stay different things.
enum tswld__EnetPortDuplexModeConfig {
    tswld__EnetPortDuplexModeConfig__AUTO, tswld__EnetPortDuplexModeConfig__HALF,
    tswld__EnetPortDuplexModeConfig__FULL
};

// Has four speeds more than tswlm__EnetLinkSpeed: 2000, 4000, 8000 and 40000. They are sorted in,
// so the numbers shift from 2500 on: it is 5 here and 4 there. As there, the value isn't the
// speed.
enum tswld__EnetPortSpeedConfig {
    tswld__EnetPortSpeedConfig__AUTO, tswld__EnetPortSpeedConfig__10, tswld__EnetPortSpeedConfig__100,
    tswld__EnetPortSpeedConfig__1000, tswld__EnetPortSpeedConfig__2000, tswld__EnetPortSpeedConfig__2500,
    tswld__EnetPortSpeedConfig__4000, tswld__EnetPortSpeedConfig__8000, tswld__EnetPortSpeedConfig__10000,
    tswld__EnetPortSpeedConfig__40000
};

enum tswld__WlBooleanType {
    tswld__WlBooleanType__FALSE, tswld__WlBooleanType__TRUE, tswld__WlBooleanType__UNKNOWN
};

// Decides from which Fibre Channel connection a profile boots. The change status refuses several
// PRIMARY connections, and a SECONDARY one without a PRIMARY.
enum tswld__FcBootPriorityModeConfig {
    tswld__FcBootPriorityModeConfig__DISABLED, tswld__FcBootPriorityModeConfig__PRIMARY,
    tswld__FcBootPriorityModeConfig__SECONDARY, tswld__FcBootPriorityModeConfig__USE_BIOS
};

// Role of a port within an uplink set or network. The settings hold it through a pointer, and the
// change status has an error for a FAILOVER set whose port has no mode at all.
enum tswld__EnetPortTrunkingModeConfig {
    tswld__EnetPortTrunkingModeConfig__AUTO, tswld__EnetPortTrunkingModeConfig__PRIMARY,
    tswld__EnetPortTrunkingModeConfig__SECONDARY
};

// AUTO wants ports in AUTO mode. FAILOVER wants exactly one PRIMARY port: the change status has
// one error for none and another for several.
enum tswld__EnetUplinkSetAggregationMode {
    tswld__EnetUplinkSetAggregationMode__AUTO, tswld__EnetUplinkSetAggregationMode__FAILOVER
};

// Finer than tswlm__FcPortStatus, with 17 values against 4. A port is logged in with LOGGED_IN, 2,
// and with LOGGED_IN_UNCERTIFIED, 12, so a check has to know both.
enum tswld__FcPortStatus {
    tswld__FcPortStatus__UNKNOWN, tswld__FcPortStatus__NOT_LOGGED_IN, tswld__FcPortStatus__LOGGED_IN,
    tswld__FcPortStatus__EKEY_FAULT, tswld__FcPortStatus__INIT_FAILURE, tswld__FcPortStatus__INCOMPATIBLE,
    tswld__FcPortStatus__UNSUPPORTED, tswld__FcPortStatus__ADMINISTRATIVELY_DISABLED,
    tswld__FcPortStatus__UNPOPULATED, tswld__FcPortStatus__UNRECOGNIZED,
    tswld__FcPortStatus__FAILED_VALIDATION, tswld__FcPortStatus__SMART_LINK,
    tswld__FcPortStatus__LOGGED_IN_UNCERTIFIED, tswld__FcPortStatus__DISABLED_LOOP_PROTECTED,
    tswld__FcPortStatus__DISABLED_PAUSE_PROTECTED, tswld__FcPortStatus__FABRIC_TYPE_MISMATCH,
    tswld__FcPortStatus__UNSUPPORTED_STORAGE
};

// The same order as tswlm__FcSpeed, fastest first, so this pair of enums agrees in number and
// text.
enum tswld__FcPortSpeed {
    tswld__FcPortSpeed__8, tswld__FcPortSpeed__4, tswld__FcPortSpeed__2, tswld__FcPortSpeed__1,
    tswld__FcPortSpeed__0, tswld__FcPortSpeed__UNKNOWN
};

// LIT comes before MIXED, the reverse of tswlm__LedStatus, and UNKNOWN and NONE are added as 4 and
// 5.
enum tswld__LedStatus {
    tswld__LedStatus__DISABLED, tswld__LedStatus__UNLIT, tswld__LedStatus__LIT, tswld__LedStatus__MIXED,
    tswld__LedStatus__UNKNOWN, tswld__LedStatus__NONE
};

// Runs the other way round from tswlm__FcSpeedConfig: DISABLED is 0, AUTO 1, and the speeds climb
// from 1 at 2 to 8 at 5. A number copied from the older enum changes its meaning; its 0, the speed
// named 8, would switch the port off.
enum tswld__FcPortSpeedConfig {
    tswld__FcPortSpeedConfig__DISABLED, tswld__FcPortSpeedConfig__AUTO, tswld__FcPortSpeedConfig__1,
    tswld__FcPortSpeedConfig__2, tswld__FcPortSpeedConfig__4, tswld__FcPortSpeedConfig__8
};

enum tswld__WlEventChangeType {
    tswld__WlEventChangeType__OBJ_ADD, tswld__WlEventChangeType__OBJ_MOD, tswld__WlEventChangeType__OBJ_DEL,
    tswld__WlEventChangeType__NONE
};

enum tswld__WlObjectOperation {
    tswld__WlObjectOperation__REDISTRIBUTE_UPLINK_CONNECTIONS, tswld__WlObjectOperation__LED_LIT,
    tswld__WlObjectOperation__LED_UNLIT, tswld__WlObjectOperation__RESET_PORT_STATISTICS,
    tswld__WlObjectOperation__RESET_PORT_LOOP_PROTECTION
};

// Kind of object in events, in deletions and in the interconnect answer. EVENTS_FLUSHED, 24, names
// no object.
enum tswld__WlObjectType {
    tswld__WlObjectType__UNKNOWN_TYPE, tswld__WlObjectType__DOMAIN, tswld__WlObjectType__SHARED_PORT_SET,
    tswld__WlObjectType__WL_FC_MODULE_UPLINK_SET, tswld__WlObjectType__NETWORK, tswld__WlObjectType__FABRIC,
    tswld__WlObjectType__PROFILE, tswld__WlObjectType__PHY_SERVER, tswld__WlObjectType__WL_ENET_MODULE,
    tswld__WlObjectType__WL_FC_MODULE, tswld__WlObjectType__UNKNOWN_MODULE, tswld__WlObjectType__FRAMEKEEPER,
    tswld__WlObjectType__ENCLOSURE, tswld__WlObjectType__ENET_MODULE_PORT,
    tswld__WlObjectType__FC_MODULE_PORT, tswld__WlObjectType__PHY_SERVER_ENET_PORT,
    tswld__WlObjectType__PHY_SERVER_FC_PORT, tswld__WlObjectType__USER,
    tswld__WlObjectType__FIRMWARE_PROGRESS, tswld__WlObjectType__HEARTBEAT, tswld__WlObjectType__TYPE_NOT_SET,
    tswld__WlObjectType__EXT_MANAGER_LOCK, tswld__WlObjectType__PORT_MONITOR,
    tswld__WlObjectType__LDAP_CONFIG, tswld__WlObjectType__EVENTS_FLUSHED
};

// Same three values as tswlm__PxeBootSetting. Within one profile the change status refuses several
// Ethernet connections that have PXE enabled.
enum tswld__PxeBootSetting {
    tswld__PxeBootSetting__DISABLED, tswld__PxeBootSetting__ENABLED, tswld__PxeBootSetting__USE_BIOS
};

// Login state of one initiator. LOGGED_IN is 0, so test by name; the member that holds it is a
// pointer, and null means that no state was sent.
enum tswld__LoginStatus {
    tswld__LoginStatus__LOGGED_IN, tswld__LoginStatus__NOT_LOGGED_IN, tswld__LoginStatus__LOGIN_FAILED,
    tswld__LoginStatus__NO_NPIV_SUPPORT
};

// Both connection configs hold it through a pointer, because the value 0, LOOP_ONLY, is a real
// wish and can't stand for a missing one.
enum tswld__FcTopology {
    tswld__FcTopology__LOOP_ONLY, tswld__FcTopology__POINT_TO_POINT, tswld__FcTopology__LOOP_PREFERRED
};

// Way to the remote log host. The names are in lower case since the text on the wire is made from
// them.
enum tswld__Transport {
    tswld__Transport__udp, tswld__Transport__tcp
};

// Wraps the transport of a remote log. stunnel puts TLS around a TCP stream, so it goes with tcp
// rather than with udp.
enum tswld__Security {
    tswld__Security__none, tswld__Security__stunnel
};

// Form of the time stamp in a remote log line. RFC 3164 stamps have neither year nor zone, ISO
// 8601 can have both.
enum tswld__TimeFormat {
    tswld__TimeFormat__rfc3164, tswld__TimeFormat__iso8601
};

// From critical, 0, to info, 3, the number rises while the severity falls.
enum tswld__LogSeverity {
    tswld__LogSeverity__critical, tswld__LogSeverity__error, tswld__LogSeverity__warning,
    tswld__LogSeverity__info
};

// One value for each of the four administrator flags in tswld__UserAccessPermissions, and UNKNOWN
// before them.
enum tswld__RoleType {
    tswld__RoleType__ROLE_UNKNOWN, tswld__RoleType__ROLE_DOMAIN, tswld__RoleType__ROLE_NETWORK,
    tswld__RoleType__ROLE_STORAGE, tswld__RoleType__ROLE_SERVER
};

// Extra rights that can be granted to a role, in a tswld__OperationConfig with a switch of its
// own.
enum tswld__OperationType {
    tswld__OperationType__OPERATION_UNKNOWN, tswld__OperationType__OPERATION_FIRMWARE_UPDATE,
    tswld__OperationType__OPERATION_SAVE_CONFIG, tswld__OperationType__OPERATION_RESTORE_CONFIG,
    tswld__OperationType__OPERATION_SUPPORT_FILES, tswld__OperationType__OPERATION_PORT_MONITORING
};

// Which directory is asked first at login. NONE is a choice as well, so a missing element has to
// be told by a null pointer, as tswld__AccessConfig does.
enum tswld__PrimaryLoginMethod {
    tswld__PrimaryLoginMethod__NONE, tswld__PrimaryLoginMethod__LDAP, tswld__PrimaryLoginMethod__RADIUS,
    tswld__PrimaryLoginMethod__TACACS, tswld__PrimaryLoginMethod__UNKNOWN
};

enum tswld__SSLStrength {
    tswld__SSLStrength__ANY, tswld__SSLStrength__HIGH
};

// The values of tswlm__FkStatus in the same order, though the two are separate types for the
// compiler.
enum tswld__FkReportedDeviceStatus {
    tswld__FkReportedDeviceStatus__UNKNOWN, tswld__FkReportedDeviceStatus__OK,
    tswld__FkReportedDeviceStatus__FAILED, tswld__FkReportedDeviceStatus__DEGRADED
};

// UNKNOWN comes first, so the number is one higher than in tswlm__AdapterLocation: LOM is 1 here
// and 0 there.
enum tswld__ServerPortAdapterLocation {
    tswld__ServerPortAdapterLocation__UNKNOWN, tswld__ServerPortAdapterLocation__LOM,
    tswld__ServerPortAdapterLocation__MEZZ1, tswld__ServerPortAdapterLocation__MEZZ2,
    tswld__ServerPortAdapterLocation__MEZZ3
};

enum tswld__ImportStatus {
    tswld__ImportStatus__NOT_IMPORTED, tswld__ImportStatus__IMPORTED, tswld__ImportStatus__UNKNOWN
};

enum tswld__XMLConfigurationStatus {
    tswld__XMLConfigurationStatus__PARSE_ERROR, tswld__XMLConfigurationStatus__VERSION_ERROR,
    tswld__XMLConfigurationStatus__HW_SIGNITURE_ERROR, tswld__XMLConfigurationStatus__CONFIGURATION_ERROR,
    tswld__XMLConfigurationStatus__DOMAIN_STATE_ERROR
};

// Result for one object of a configuration change. SUCCESS is 0 and the other values are reasons
// for refusal, so here a test for nonzero does find failures. The names also spell out rules for
// the settings further down; the notes below point to the members they concern.
enum tswld__XMLConfigurationObjectChangeStatus {
    tswld__XMLConfigurationObjectChangeStatus__SUCCESS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_ID_NOT_FOUND,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INSUFFICIENT_PERMISSIONS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_PORT_IN_USE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_ID_IN_USE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_NAME_IN_USE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_VLAN_ID_IN_USE,
    // Concerns version in the base, unique, profiles and users settings.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DOMAIN_VERSION_MISMATCH,
    // Concerns ioSignature, which tswld__DomainBaseConfig can carry and tswld__DomainStatus
    // reports.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DOMAIN_IOSIGNATURE_MISMATCH,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_WLM_STATIC_CONFIGURATION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_MAC_CACHE_REFRESH_INTERVAL,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_HWADDRESS_ID,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_HWADDRESS_READ_ONLY,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_VLAN_ID,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_NAME,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_NAME_NOT_GIVEN,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_PORT_TYPE,
    // The first of a group on portSetMode and trunkingMode. A FAILOVER set with ports in AUTO
    // mode, with two PRIMARY ports, with none, or with a port lacking a mode is refused; so is an
    // AUTO set with a PRIMARY or SECONDARY port. Example: FAILOVER with one PRIMARY and one
    // SECONDARY port meets none of these errors.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FAILOVER_PORTSET_WITH_AUTO_PORT_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FAILOVER_PORTSET_WITH_MULTIPLE_PRIMARY_PORT_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_AUTO_PORTSET_WITH_PRIMARY_PORT_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_AUTO_PORTSET_WITH_SECONDARY_PORT_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FAILOVER_PORTSET_WITH_NULL_PORT_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_WITH_INVALID_LOGICAL_PORT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_CREATION_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_IOBAY_CHANGE_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_DELETION_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRICS_CAN_NEITHER_BE_CREATED_NOR_BE_DESTROYED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_WITH_INVALID_NUMBER_OF_LOGICAL_PORTS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_SMARTLINK_ENABLED_WITH_NO_PORTS,
    // Concerns nativeNetwork of tswld__SharedEnetNetworkConfig: among the shared networks of one
    // uplink set, at most one may have it set.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_UPLINKSET_WITH_MULTIPLE_NATIVE_NETWORKS,
    // A network or fabric that a profile still connects to has to be released there first;
    // inUseByProfile tells the profile for a network.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_NETWORK_IN_USE_BY_PROFILE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_IN_USE_BY_PROFILE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_WITH_INVALID_BAY_PORT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DUPLICATE_TRAP_DESTINATION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_TRAP_DESTINATION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_TRAP_CONFIGURATION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_SNMP_COMMUNITY,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_SNMP_SYSCONTACT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_SNMP_CONFIGURATION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ID_FORMAT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_NAME_FORMAT,
    // Concerns ulmData, a text that uplink sets, networks, fabrics, profiles and the common unique
    // settings can carry.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ULMDATA_FORMAT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DELETE_OBJ_FAILED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_CREATE_OBJ_FAILED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_UPDATE_OBJ_FAILED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FAILOVER_PORTSET_WITH_NO_PRIMARY_PORT_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_SOAP_DESERIALIZATION_FAILED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_SOAP_SERIALIZATION_FAILED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_UNDEFINED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ENET_MAC_POOL_SETTING,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_FC_WWN_POOL_SETTING,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ENET_MAC_USER_POOL_SETTING,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_FC_WWN_USER_POOL_SETTING,
    // Concerns full_list of the lists in the resource domain. It can come up when a list is sent
    // as a part where the whole is wanted.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_PARTIAL_LIST_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_PORT_CHANGE_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_MAC_CHANGE_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_WWN_CHANGE_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DELETE_PROFILE_CONNECTIONS_FAILED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_ASSIGN_PROFILE_TO_SLOT_FAILED,
    // Concerns pxeSetting: one Ethernet connection of a profile may have it ENABLED, not two.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_MULTIPLE_ENET_CONNECTIONS_WITH_PXE_ENABLED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_MULTIPLE_FC_CONNECTIONS_WITH_PRIMARY_SANBOOT,
    // Concerns bootPriority: SECONDARY needs another connection with PRIMARY, and the error before
    // this one limits PRIMARY to a single connection.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_SECONDARY_SANBOOT_FC_CONNECTION_WITH_NO_PRIMARY_SANBOOT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FC_CONNECTION_WITH_INVALID_BOOTLUN,
    // Concerns fcHwAddressAssignmentType and the list wwns; the next value is the same rule for
    // enetHwAddressAssignmentType and macs.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_EXTERNALLY_DEFINED_ASSIGNMENT_TYPE_WITH_NO_WWNS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_EXTERNALLY_DEFINED_ASSIGNMENT_TYPE_WITH_NO_MACS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_REQUESTED_OBJECT_ALREADY_EXISTS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_CONFIGURATION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_FK_FW_REVISION,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FW_INCOMPATIBLE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INTERNAL_ERROR,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_OPERATION_NOT_SUPPORTED_IN_DOMAIN_MODE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ADDRESS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ADDRESS_RANGE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ADDRESS_GROUP_VALUE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_ADDRESS_FORMAT,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_DEVICE_POWER_STATE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INSUFFICIENT_MAC_ADDRESSES,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INSUFFICIENT_WWN_ADDRESSES,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FK_NOT_AVAILABLE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_CANNOT_ASSIGN_TO_DEVICE_TYPE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DEVICE_BAY_IN_USE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_MAC_ADDRESS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_WWN_ADDRESS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DUPLICATE_MAC_ADDRESS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_DUPLICATE_WWN_ADDRESS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_TOO_MANY_OBJECTS,
    // Concerns checksum, which getWlXmlBaseConfiguration returns with the XML and
    // setWlXmlBaseConfiguration can send back with it.
    tswld__XMLConfigurationObjectChangeStatus__ERROR_CHECKSUM_MISMATCH,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_OBJECT_IN_USE,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_PORT_SET_DOES_NOT_EXIST,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_CREDENTIALS,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_FABRIC_DELETION_OR_IOBAY_CHANGE_NOT_ALLOWED,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_NOT_LOCAL_USER,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_NOT_LDAP_USER,
    tswld__XMLConfigurationObjectChangeStatus__ERROR_INVALID_OPERATION
};

// What was done to an object. NOT_CHANGED is 3 and ADDED 0, so read it together with the status:
// an unset action would look like an addition.
enum tswld__XMLConfigurationObjectChangeAction {
    tswld__XMLConfigurationObjectChangeAction__ADDED, tswld__XMLConfigurationObjectChangeAction__REMOVED,
    tswld__XMLConfigurationObjectChangeAction__MODIFIED,
    tswld__XMLConfigurationObjectChangeAction__NOT_CHANGED
};

// Role of the manager that answers, reported by showDomainOverview. PRIMARY is 0.
enum tswld__WlManagerMode {
    tswld__WlManagerMode__PRIMARY, tswld__WlManagerMode__STANDBY, tswld__WlManagerMode__SLAVE,
    tswld__WlManagerMode__UNKNOWN
};

// Splits the created domain more finely than tswld__DomainConfigurationState, with separate values
// for user and unique settings. The numbers part after 2: NO_PROFILES is 5 here and 3 there,
// PROFILES 6 here and 4 there. showDomainOverview returns both, so keep each with its own type.
enum tswld__EnhancedDomainConfigurationState {
    tswld__EnhancedDomainConfigurationState__POTENTIAL_NOT_DISCOVERED,
    tswld__EnhancedDomainConfigurationState__POTENTIAL_DISCOVERED,
    tswld__EnhancedDomainConfigurationState__CREATED_UNCONFIGURED,
    tswld__EnhancedDomainConfigurationState__CREATED_CONFIGURED_USER,
    tswld__EnhancedDomainConfigurationState__CREATED_CONFIGURED_UNIQUE,
    tswld__EnhancedDomainConfigurationState__CREATED_CONFIGURED_NO_PROFILES,
    tswld__EnhancedDomainConfigurationState__CREATED_CONFIGURED_PROFILES,
    tswld__EnhancedDomainConfigurationState__UNKNOWN
};

// The coarse form. It has no value for a domain that has user or unique settings but nothing
// beyond; the enhanced state in the same answer tells that.
enum tswld__DomainConfigurationState {
    tswld__DomainConfigurationState__POTENTIAL_NOT_DISCOVERED,
    tswld__DomainConfigurationState__POTENTIAL_DISCOVERED,
    tswld__DomainConfigurationState__CREATED_UNCONFIGURED,
    tswld__DomainConfigurationState__CREATED_CONFIGURED_NO_PROFILES,
    tswld__DomainConfigurationState__CREATED_CONFIGURED_PROFILES, tswld__DomainConfigurationState__UNKNOWN
};

// State of the lock that an external manager holds on the domain. SUSPENDED, 1, lies between free
// and locked, so a test for nonzero would take it for a lock that is in force.
enum tswld__ExternalManagerLockState {
    tswld__ExternalManagerLockState__UNLOCKED, tswld__ExternalManagerLockState__SUSPENDED,
    tswld__ExternalManagerLockState__LOCKED, tswld__ExternalManagerLockState__UNKNOWN
};

// Address families of the domain. Both single modes and the mixed one are values of their own, not
// bits, though 0, 1 and 2 may tempt one to mask them.
enum tswld__DomainIpMode {
    tswld__DomainIpMode__IPV4, tswld__DomainIpMode__IPV6, tswld__DomainIpMode__IPV4_IPV6,
    tswld__DomainIpMode__UNKNOWN
};

// Login to an iSCSI target. CHAP uses the first pair of name and secret in
// tswld__AuthenticationConfig; the pair with mutual in its name is for the direction back.
enum tswld__AuthenticationMethod {
    tswld__AuthenticationMethod__NONE, tswld__AuthenticationMethod__CHAP, tswld__AuthenticationMethod__CHAPM
};

// Boot priority of an iSCSI connection. The values are those of the Fibre Channel enum, but the
// type is separate.
enum tswld__BootPriorityModeConfig {
    tswld__BootPriorityModeConfig__DISABLED, tswld__BootPriorityModeConfig__PRIMARY,
    tswld__BootPriorityModeConfig__SECONDARY, tswld__BootPriorityModeConfig__USE_BIOS
};

// How the speed of a connection is chosen. CUSTOM, 3, is the case in which the minimum and maximum
// beside it matter; PREFERRED, 2, is the default of the older connection config.
enum tswld__ProfileConnectionSpeedType {
    tswld__ProfileConnectionSpeedType__UNKNOWN, tswld__ProfileConnectionSpeedType__AUTO,
    tswld__ProfileConnectionSpeedType__PREFERRED, tswld__ProfileConnectionSpeedType__CUSTOM,
    tswld__ProfileConnectionSpeedType__DISABLED
};

// The values are numbered like their names, unlike those of the other speed enums, so a cast to
// int gives the speed in the name: 4 for the value named 4. No enumerator is 0, so a variable set
// to zero holds none of them.
enum tswld__FCoEPreDefinedPortSpeed {
    tswld__FCoEPreDefinedPortSpeed__1=1, tswld__FCoEPreDefinedPortSpeed__2=2,
    tswld__FCoEPreDefinedPortSpeed__4=4, tswld__FCoEPreDefinedPortSpeed__8=8
};

// Rule by which the domain spreads connections over ports. The network collection takes
// ROUND_ROBIN when the element is absent.
enum tswld__DomainPortAssignmentAlgorithm {
    tswld__DomainPortAssignmentAlgorithm__UNKNOWN, tswld__DomainPortAssignmentAlgorithm__ROUND_ROBIN
};

// The same choice for one profile. WL_DOMAIN, 1, defers to the setting of the domain and is the
// default; ROUND_ROBIN is 2 here and 1 in the enum of the domain.
enum tswld__ProfilePortAssignmentAlgorithm {
    tswld__ProfilePortAssignmentAlgorithm__UNKNOWN, tswld__ProfilePortAssignmentAlgorithm__WL_DOMAIN,
    tswld__ProfilePortAssignmentAlgorithm__ROUND_ROBIN, tswld__ProfilePortAssignmentAlgorithm__MB_EQUAL_DIST
};

// Says whether the preferred speed beside it counts. With AUTO, the default in the networks, the
// number is there but not a wish of its own.
enum tswld__PreferredPortSpeedType {
    tswld__PreferredPortSpeedType__UNKNOWN, tswld__PreferredPortSpeedType__AUTO,
    tswld__PreferredPortSpeedType__CUSTOM
};

// Tells showManagedObjects how to read its search text. MatchById is 0 and so applies when idType
// is left alone.
enum tswld__MatchByIdType {
    tswld__MatchByIdType__MatchById, tswld__MatchByIdType__MatchByGuid, tswld__MatchByIdType__MatchByName,
    tswld__MatchByIdType__MatchByModuleGuid, tswld__MatchByIdType__MatchByPortGuid
};

// Companion of a maximum speed. UNRESTRICTED, 1, is the default, and then the number beside it
// sets no limit.
enum tswld__MaxPortSpeedType {
    tswld__MaxPortSpeedType__UNKNOWN, tswld__MaxPortSpeedType__UNRESTRICTED, tswld__MaxPortSpeedType__CUSTOM
};

// Unlike the Ethernet enum it has PRE_DEFINED, which points to preDefinedPortSpeed; CUSTOM points
// to the minimum and maximum instead.
enum tswld__FCoEProfileConnectionSpeedType {
    tswld__FCoEProfileConnectionSpeedType__UNKNOWN, tswld__FCoEProfileConnectionSpeedType__PRE_DEFINED,
    tswld__FCoEProfileConnectionSpeedType__CUSTOM, tswld__FCoEProfileConnectionSpeedType__DISABLED
};

// The texts contain blanks, which a C++ name can't, so each is written _x0020:
// Not_x0020accepting_x0020changes travels as the three words "Not accepting changes". Ok is 1 here
// as in tswld__DCBXStatus, but 0 is Disabled here and Unknown there.
enum tswld__DCBXReason {
    tswld__DCBXReason__Disabled, tswld__DCBXReason__Ok, tswld__DCBXReason__Peer_x0020disabled,
    tswld__DCBXReason__Error_x0020during_x0020configuration,
    tswld__DCBXReason__Not_x0020advertising_x0020dcbx_x0020support,
    tswld__DCBXReason__Does_x0020not_x0020support_x0020dcbx,
    tswld__DCBXReason__Incompatible_x0020configuration, tswld__DCBXReason__Not_x0020accepting_x0020changes,
    tswld__DCBXReason__Unknown
};

enum tswld__DCBXStatus {
    tswld__DCBXStatus__Unknown, tswld__DCBXStatus__Ok, tswld__DCBXStatus__Failed
};

// What a port can serve as: either kind, Ethernet alone or Fibre Channel alone.
enum tswld__PortCapabilityType {
    tswld__PortCapabilityType__PORT_CAPABILITY_AVAILABLE, tswld__PortCapabilityType__PORT_CAPABILITY_ENET,
    tswld__PortCapabilityType__PORT_CAPABILITY_FC
};

// Same values as tswlm__PortMonitorStatus; a port of the resource domain carries it as a pointer
// that can be nil.
enum tswld__PortMonitorStatus {
    tswld__PortMonitorStatus__NOT_MONITORED, tswld__PortMonitorStatus__MONITORED_INGRESS,
    tswld__PortMonitorStatus__MONITORED_EGRESS, tswld__PortMonitorStatus__MONITORED_BOTH,
    tswld__PortMonitorStatus__MIRROR_TO_PORT
};

// As in the resource model, UNKNOWN is 2 and would pass a plain test for true.
enum tswld__BooleanStatus {
    tswld__BooleanStatus__FALSE, tswld__BooleanStatus__TRUE, tswld__BooleanStatus__UNKNOWN
};

// Steady and flashing lamps are separate values. WHITE stands behind UNKNOWN, at 8, so UNKNOWN, 7,
// isn't the end of the list.
enum tswld__PidLedColor {
    tswld__PidLedColor__OFF, tswld__PidLedColor__GREEN, tswld__PidLedColor__GREEN_FLASHING,
    tswld__PidLedColor__AMBER, tswld__PidLedColor__AMBER_FLASHING, tswld__PidLedColor__BLUE,
    tswld__PidLedColor__PURPLE, tswld__PidLedColor__UNKNOWN, tswld__PidLedColor__WHITE
};

enum tswld__DuplexStatus {
    tswld__DuplexStatus__UNKNOWN, tswld__DuplexStatus__HALF, tswld__DuplexStatus__FULL
};

// Identical to tswlm__LinkStatus in names and order; the two stay distinct types, so a conversion
// between them still needs a cast.
enum tswld__LinkStatus {
    tswld__LinkStatus__LINKED, tswld__LinkStatus__LINKED_ACTIVE, tswld__LinkStatus__LINKED_STANDBY,
    tswld__LinkStatus__NOT_LINKED, tswld__LinkStatus__EKEY_FAULT,
    tswld__LinkStatus__NETWORK_DEPENDANT_UNLINKED, tswld__LinkStatus__UNKNOWN, tswld__LinkStatus__REMOVED,
    tswld__LinkStatus__INCOMPATIBLE, tswld__LinkStatus__UNSUPPORTED,
    tswld__LinkStatus__ADMINISTRATIVELY_DISABLED, tswld__LinkStatus__UNPOPULATED,
    tswld__LinkStatus__UNRECOGNIZED, tswld__LinkStatus__FAILED_VALIDATION,
    tswld__LinkStatus__PORT_PAIR_VIOLATION, tswld__LinkStatus__SMART_LINK,
    tswld__LinkStatus__LINKED_UNCERTIFIED, tswld__LinkStatus__LINKED_ACTIVE_UNCERTIFIED,
    tswld__LinkStatus__LINKED_STANDBY_UNCERTIFIED, tswld__LinkStatus__DISABLED_LOOP_PROTECTED
};

// Here the number and the name agree: PORT3 is 3. UNKNOWN is 0.
enum tswld__ServerNicPortNumber {
    tswld__ServerNicPortNumber__UNKNOWN, tswld__ServerNicPortNumber__PORT1, tswld__ServerNicPortNumber__PORT2,
    tswld__ServerNicPortNumber__PORT3, tswld__ServerNicPortNumber__PORT4, tswld__ServerNicPortNumber__PORT5,
    tswld__ServerNicPortNumber__PORT6, tswld__ServerNicPortNumber__PORT7, tswld__ServerNicPortNumber__PORT8
};

// NONE, 0, is a port that isn't divided, and UNKNOWN is 5. The numbers 1 to 4 match the names, so
// range checks have to exclude 5 as well as 0.
enum tswld__ServerVirtualNicNumber {
    tswld__ServerVirtualNicNumber__NONE, tswld__ServerVirtualNicNumber__VIRT_NIC1,
    tswld__ServerVirtualNicNumber__VIRT_NIC2, tswld__ServerVirtualNicNumber__VIRT_NIC3,
    tswld__ServerVirtualNicNumber__VIRT_NIC4, tswld__ServerVirtualNicNumber__UNKNOWN
};

// Begins with the six values of tswlm__EnetModulePortPhysLayer and goes on with the pluggable
// kinds from 6 to 10. Converting back to the older type is possible up to 5.
enum tswld__EnetModulePortPhysLayer {
    tswld__EnetModulePortPhysLayer__UNKNOWN, tswld__EnetModulePortPhysLayer__BACKPLANE,
    tswld__EnetModulePortPhysLayer__1000_T, tswld__EnetModulePortPhysLayer__CX_4,
    tswld__EnetModulePortPhysLayer__1000_SX, tswld__EnetModulePortPhysLayer__10G_SX,
    tswld__EnetModulePortPhysLayer__SFP, tswld__EnetModulePortPhysLayer__XFP,
    tswld__EnetModulePortPhysLayer__10G_SFP, tswld__EnetModulePortPhysLayer__10G_SFP_BACKPLANE,
    tswld__EnetModulePortPhysLayer__10G_SFP_CX4
};

// Role of one module. What tswld__WlManagerMode calls SLAVE is SUBORDINATE here, at the same
// number 2, so a text comparison between the two fails where the number agrees.
enum tswld__IoModuleWlManagerRole {
    tswld__IoModuleWlManagerRole__PRIMARY, tswld__IoModuleWlManagerRole__STANDBY,
    tswld__IoModuleWlManagerRole__SUBORDINATE, tswld__IoModuleWlManagerRole__UNKNOWN
};

// The module kinds, used for a whole module and for a bay group, each time through a pointer, as
// modules of other kinds have none.
enum tswld__FcModuleType {
    tswld__FcModuleType__FC_MODULE_UNKNOWN, tswld__FcModuleType__FC_MODULE_4P_4G,
    tswld__FcModuleType__FC_MODULE_8P_8G, tswld__FcModuleType__FC_MODULE_4FP_4EP_10G,
    tswld__FcModuleType__FC_MODULE_8FP_8EP_10G
};

// The values and order of tswlm__CommStatus, again with OK as 0.
enum tswld__CommStatus {
    tswld__CommStatus__OK, tswld__CommStatus__FAILED, tswld__CommStatus__FAILED_PARENT,
    tswld__CommStatus__FAILED_INVALID_CREDENTIALS, tswld__CommStatus__FAILED_SERIALNUMBER_MISMATCH
};


// -----------------------------------------------------------------------------------------------------------
// Resource model: what the domain consists of. Parts come before the whole that holds them.

// Events

class tswlm__WlEvent { public:
    std::string objectId 1;
    enum tswlm__WlEventChangeType changeType 1;
    enum tswlm__WlObjectType targetType 1;
    std::string id 1;
    // gSOAP sets this pointer to the context that the object belongs to and doesn't write it as an
    // element. The classes below end with the same member for the same reason. The object lives
    // until soap_destroy on that context, so neither it nor what it points to is deleted by hand.
    struct soap *soap;
};

// The pattern of the lists below: a vector of pointers to objects that the generated code creates
// in the context while reading. The vector frees the pointers, soap_destroy the objects. An empty
// vector writes no item at all.
class tswlm__ArrayOfWlEvents { public:
    std::vector<tswlm__WlEvent *> event 0;
    struct soap *soap;
};

// Holds the enum values themselves, not pointers to them, and so has nothing that could be null.
class tswlm__ArrayOfWlObjectType { public:
    std::vector<enum tswlm__WlObjectType> target 1;
    struct soap *soap;
};

// Certificates

class tswlm__extraData { public:
    std::string __item;
    // An attribute of the element whose text __item holds: the pair forms one named value.
    @std::string name 1;
    // Catches XML that is mixed into the element's text. Names with two leading underscores get no
    // tag of their own, which is why neither this member nor __item appears as a child element.
    _XML __mixed 0;
    struct soap *soap;
};

class tswlm__x509CertificateInfo { public:
    xsd__byte certificateVersion 1;
    std::string issuerOrganization 1;
    std::string issuerOrganizationalUnit 1;
    std::string issuerCommonName 1;
    std::string subjectOrganization 1;
    std::string subjectOrganizationalUnit 1;
    std::string subjectCommonName 1;
    // gSOAP converts between xsd:dateTime and time_t, the seconds since 1970 in UTC. Both ends of
    // the validity can therefore be compared directly with time(nullptr).
    time_t validFrom 1;
    time_t validTo 1;
    std::string serialNumber 1;
    // Sent by the peer as a value of its own. Nothing here ties it to the size of extraData, so
    // loops go by the vector.
    int extensionCount 1;
    // _tswlm__removeCertificate has a member of the same name, by which a certificate is chosen
    // for removal; the SHA-1 fingerprint isn't taken there.
    std::string md5Fingerprint 1;
    std::string sha1Fingerprint 1;
    std::vector<tswlm__extraData *> extraData 0;
    struct soap *soap;
};

class tswlm__certificates { public:
    int numberOfCertificates 1;
    std::vector<tswlm__x509CertificateInfo *> certificate 0;
    std::vector<tswlm__extraData *> extraData 0;
    struct soap *soap;
};

// Answer type of getCertificateInfoArray. getSslCertificateInfo returns a single
// tswlm__x509CertificateInfo without this wrapper.
class tswlm__ArrayOfX509CertificateInfo { public:
    std::vector<tswlm__x509CertificateInfo *> item 0;
    struct soap *soap;
};

// Users and their sessions

class tswlm__userPermissions { public:
    bool domainAdministrator 1;
    // Four separate flags rather than one level: a user can have several of them, and no flag
    // implies another in this class. Checks for a right have to name the flag they need.
    bool networkAdministrator 1;
    bool storageAdministrator 1;
    bool serverAdministrator 1;
    struct soap *soap;
};

// One account, as getUserInfo returns it singly, getUsers in a list and modUser takes it. A
// password isn't part of it; that goes through addUser and setUserPassword.
class tswlm__userInfo { public:
    std::string username 1;
    std::string fullname 1;
    std::string contactInfo 1;
    bool isEnabled 1;
    // Nil if the peer tells no permissions. That isn't the same as four flags that are false, so
    // check the pointer before reading them.
    tswlm__userPermissions *permissions nullptr 1;
    struct soap *soap;
};

// Repeats the permissions of the user but has no session key, so a listed session can't be taken
// over or ended with what stands here.
class tswlm__userSession { public:
    std::string username 1;
    tswlm__userPermissions *permissions nullptr 1;
    struct soap *soap;
};

// The form in which userLogIn hands out the session. The header wants the struct with the leading
// underscore instead, with a char pointer for the key, so the text is carried over by the caller.
class tswlm__TsWlmSessionKeyToken { public:
    @char *wsu__Id 0;
    // A copy of its own in a std::string. Keep it beyond the response if needed, since
    // soap_destroy frees the object around it.
    std::string wlmSessionKey 1;
    struct soap *soap;
};

// Faults, log and firmware

class tswlm__faultInfo { public:
    enum tswlm__errorType errorType 1;
    std::string errorCode 1;
    enum tswlm__internalErrorType internalErrorType 1;
    std::string internalErrorCode 1;
    std::string operationName 1;
    std::string errorText 1;
    struct soap *soap;
};

// logLength comes before the text and is a separate value from the peer; the size of logContents
// is what the string itself knows.
class tswlm__sysLog { public:
    int logLength 1;
    std::string logContents 1;
    struct soap *soap;
};

class tswlm__FwVersionInfo { public:
    std::string versionID 1;
    std::string buildID 1;
    struct soap *soap;
};

// One image inside a staged firmware package. imageType is also the key by which
// queryStagedFirmwareImageReleaseNotes asks for the notes of an image.
class tswlm__FwImageInfo { public:
    std::string imageType 1;
    std::string versionID 1;
    std::string buildID 1;
    std::string description 1;
    struct soap *soap;
};

// Progress for one module, told by moduleID. The whole package has a state, a progress and a last
// error of its own in _tswlm__queryFirmwareUpdateStatusesResponse.
class tswlm__FwUpdateStatus { public:
    enum tswlm__FwUpdateState state 1;
    int progress 1;
    // OK, 0, stands for no error, so the member is always readable, also while the update is still
    // running.
    enum tswlm__internalErrorType lastError 1;
    std::string moduleID 1;
    // Five versions of the module's firmware, from staged to intended. Each pointer can be nil by
    // itself: a module with nothing queued still has a running version. Check the one you read,
    // not just the first.
    tswlm__FwVersionInfo *version_staged nullptr 1;
    tswlm__FwVersionInfo *version_queued nullptr 1;
    tswlm__FwVersionInfo *version_running nullptr 1;
    tswlm__FwVersionInfo *version_alternate nullptr 1;
    tswlm__FwVersionInfo *version_intended nullptr 1;
    // Tells of the package that is staged, not of the firmware that runs.
    bool stagedCompatibleWithTarget 1;
    bool disruptiveUpdate 1;
    // Role of the module in managing the domain, which matters for the order of an update. The
    // type is that of the whole domain's control mode.
    enum tswlm__WlDomainControlMode role 1;
    enum tswlm__IOBayType module_type 1;
    struct soap *soap;
};

// SNMP

class tswlm__trapInfo { public:
    std::string ipAddress 1;
    std::string community 1;
    struct soap *soap;
};

// The wrapper around the trap targets of tswlm__snmpInfo; its vector is named trapInfo, like its
// element class.
class tswlm__trapInfoArray { public:
    std::vector<tswlm__trapInfo *> trapInfo 0;
    struct soap *soap;
};

// Sent by updateSNMPInfo and returned by showSNMPInfo. The name differs from tswlm__SNMPInfo just
// in case, and the classes differ in their members: the other one uses pointers and can leave a
// text out.
class tswlm__snmpInfo { public:
    std::string sysName 1;
    std::string sysLocation 1;
    std::string sysContact 1;
    std::string roCommunity 1;
    std::string rwCommunity 1;
    // Nothing here derives the number from traps, so whoever sends the object sets it to the size
    // of the list. For a received object the vector's own size is the one to loop by.
    int numTraps 1;
    tswlm__trapInfoArray *traps nullptr 1;
    struct soap *soap;
};

// Server bays and their address ranges

class tswlm__ServerBayStatus { public:
    enum tswlm__BayState bayState 1;
    // The state of a lamp of the bay, not an identifier, as the type shows.
    enum tswlm__LedStatus UID 1;
    // The bay knows its profile by id and name; the profile knows its bay by serverBayID. Either
    // side can be the starting point of a search.
    std::string assignedProfileId 1;
    std::string assignedProfileName 1;
    enum tswlm__FkStatus fkStatus 1;
    enum tswlm__CommStatus commStatus 1;
    // A server that spans several blades fills several bays. isMonarch marks one of them, and
    // bayRange tells the bays as text.
    bool isMultiBladeServer 1;
    bool isMonarch 1;
    std::string bayRange 1;
    struct soap *soap;
};

// Unchanging facts about the bay and the server in it. What can change from one request to the
// next stands in tswlm__ServerBayStatus.
class tswlm__ServerBayInfo { public:
    std::string enclosureName 1;
    std::string serverId 1;
    std::string serialNumber 1;
    std::string productName 1;
    std::string bay 1;
    std::string bayName 1;
    // Two numbers for a place, and bay and bayName as texts besides. They are kept apart here, so
    // don't assume that one can be computed from another.
    int bayNumber 1;
    int fkSlotNumber 1;
    struct soap *soap;
};

// The pattern of the objects in this model: an id, three states, and then the parts info, status
// and config as far as they exist. The states are there with the object itself, so a caller who
// wants no more than the health doesn't need the parts.
class tswlm__ServerBay { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    // The type belongs to the resource domain, whose namespace the classes of both models thus
    // share. It can't be replaced by one of the tswlm enums.
    enum tswld__ManagedStatus managedStatus 1;
    // The parts are optional elements and null when they didn't come. Code that walks the domain
    // has to check each before using it, even when the request asked for it.
    tswlm__ServerBayInfo *info 0;
    tswlm__ServerBayStatus *status 0;
    struct soap *soap;
};

// One range of addresses, used in three places: macRanges of the networks, wwnRanges of the
// fabrics and vsnRanges of the domain info. The text form lets one class serve for all three kinds
// of identifier.
class tswlm__ServerWlPersonalityRange { public:
    enum tswlm__RangeType type 1;
    int id 1;
    std::string from 1;
    std::string to 1;
    // Marks the range in use. The collections' configs name the chosen range too, through
    // rangeType and selectedRange.
    bool selected 1;
    struct soap *soap;
};

// Fibre Channel modules, ports and fabrics

class tswlm__FcModulePortConfig { public:
    enum tswlm__FcSpeedConfig speed 1;
    struct soap *soap;
};

// Joins the port to what hangs on it: profile, fabric and server. These members are plain strings
// and ints, so a port without a server sends empty or zero values instead of leaving elements out;
// tswld__FcModulePort uses pointers for several of them.
class tswlm__FcModulePortStatus { public:
    enum tswlm__FcSpeed opSpeed 1;
    enum tswlm__FcPortStatus portConnectStatus 1;
    enum tswlm__LedStatus PID 1;
    std::string profileId 1;
    std::string profileName 1;
    std::string fabricId 1;
    std::string fabricName 1;
    std::string physicalServerFcPortWWN 1;
    // A number is written for every port, also for one with no server behind it. Decide by
    // physicalServerId or by the link state whether it means anything.
    int physicalServerFcPortNum 1;
    std::string physicalServerFcPortId 1;
    enum tswlm__AdapterLocation physicalServerFcPortLocation 1;
    std::string physicalServerId 1;
    int physicalServerBay 1;
    std::string physicalServerModel 1;
    std::string fcPortUplinkId 1;
    std::string fcPortDownlinkIds 1;
    struct soap *soap;
};

// Where the port sits: enclosure, module and number. Both id and name of the enclosure are given,
// so a message can be printed without another request.
class tswlm__FcModulePortInfo { public:
    std::string portLabel 1;
    std::string enclosureName 1;
    std::string enclosureId 1;
    int moduleBay 1;
    std::string moduleId 1;
    int portNumber 1;
    struct soap *soap;
};

// A port of a Fibre Channel module, for uplinks and downlinks alike; which of the two it is
// follows from the list that holds it in tswlm__FcWlModuleG1.
class tswlm__FcModulePort { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__FcModulePortInfo *info 0;
    tswlm__FcModulePortStatus *status 0;
    tswlm__FcModulePortConfig *config 0;
    struct soap *soap;
};

// Serves as the list of server ports, of uplinks, and of the uplinks of a fabric.
class tswlm__ArrayOfFcModulePort { public:
    std::vector<tswlm__FcModulePort *> item 0;
    struct soap *soap;
};

class tswlm__FcWlModuleG1Status { public:
    enum tswlm__FkStatus fkStatus 1;
    enum tswlm__CommStatus commStatus 1;
    enum tswlm__LedStatus UID 1;
    enum tswlm__Power powerState 1;
    // The list class is defined further down; the forward declaration near the top is enough for a
    // pointer. From here a path leads on to the fabrics' own uplinkPorts, so a walk over
    // everything meets uplink ports here and again under fcUplinkPorts.
    tswlm__ArrayOfFcFabric *fabrics nullptr 1;
    std::string urlToMgmt 1;
    struct soap *soap;
};

// Inventory data of the module. The classes for unknown and Ethernet modules begin with the same
// eleven members, but without a common base, so shared code needs a template or three copies.
class tswlm__FcWlModuleG1Info { public:
    enum tswlm__IOBayType ioBayType 1;
    std::string fwRev 1;
    int bay 1;
    std::string enclosureId 1;
    std::string enclosureName 1;
    std::string rackName 1;
    std::string partNumber 1;
    std::string productName 1;
    std::string serialNumber 1;
    std::string manufacturer 1;
    std::string sparePartNumber 1;
    struct soap *soap;
};

// A Fibre Channel module with the bays it pairs up with. The module itself is optional, while both
// bay numbers are sent in any case.
class tswlm__FcAdjacentWlModule { public:
    tswlm__FcWlModuleG1 *fcModule 0;
    int ioBay 1;
    int bSideIoBay 1;
    struct soap *soap;
};

class tswlm__ArrayOfFcAdjacentWlModule { public:
    std::vector<tswlm__FcAdjacentWlModule *> item 0;
    struct soap *soap;
};

// A module with its ports. Unlike the Ethernet counterpart its status also leads to the fabrics.
class tswlm__FcWlModuleG1 { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__FcWlModuleG1Info *info 0;
    tswlm__FcWlModuleG1Status *status 0;
    // Downlinks to the servers and uplinks to the outside use the same list class but separate
    // members. A null pointer means that the list didn't come, an empty vector that it came
    // without ports.
    tswlm__ArrayOfFcModulePort *fcServerPorts 0;
    tswlm__ArrayOfFcModulePort *fcUplinkPorts 0;
    // Tells whether removeFcModule may be asked for this module. It stands beside the parts, not
    // in the status, and so is there even when no part is.
    bool isRemovable 1;
    struct soap *soap;
};

class tswlm__ArrayOfFcWlModuleG1 { public:
    std::vector<tswlm__FcWlModuleG1 *> item 0;
    struct soap *soap;
};

// What the module makes of the fabric: the module, its ports and the profile that uses it.
class tswlm__FcFabricStatus { public:
    std::string moduleId 1;
    std::string downlinkIds 1;
    // The uplinks as full objects, while downlinkIds is a single text. The config names the
    // uplinks as text too, in uplinkIds.
    tswlm__ArrayOfFcModulePort *uplinkPorts 0;
    // Three texts numbered 1, 2 and 4. There is no member for 3, so they can't be run through by
    // counting.
    std::string selectionChoice1 1;
    std::string selectionChoice2 1;
    std::string selectionChoice4 1;
    std::string usedByProfileId 1;
    std::string usedByProfilename 1;
    struct soap *soap;
};

// The bay is the only fact here; the module in it is named by moduleId in the status.
class tswlm__FcFabricInfo { public:
    int ioBay 1;
    struct soap *soap;
};

// The part that a caller may change: updateFcFabric takes this class alone, together with the id.
// name, uplinkIds and speed go out together, so fill all three from the present config before
// changing one.
class tswlm__FcFabricConfig { public:
    std::string name 1;
    std::string uplinkIds 1;
    enum tswlm__FcSpeedConfig speed 1;
    struct soap *soap;
};

class tswlm__FcFabric { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    // Stands beside id in fabrics, networks, uplink port sets and server profiles; modules and
    // ports have id alone.
    std::string newId 1;
    tswlm__FcFabricConfig *config 0;
    tswlm__FcFabricInfo *info 0;
    tswlm__FcFabricStatus *status 0;
    struct soap *soap;
};

class tswlm__ArrayOfFcFabric { public:
    std::vector<tswlm__FcFabric *> item 0;
    struct soap *soap;
};

// Tells beforehand what a change would meet: with rangesLocked set, the address range isn't open
// for change.
class tswlm__FcFabricCollectionStatus { public:
    bool rangesLocked 1;
    bool fcAvailable 1;
    int unassignedConnections 1;
    struct soap *soap;
};

// The ranges to choose from. The choice itself is in tswlm__FcFabricCollectionConfig.
class tswlm__FcFabricCollectionInfo { public:
    tswlm__ArrayOfServerWlPersonalityRange *wwnRanges 0;
    struct soap *soap;
};

// Picks the WWN range: the type says which group of ranges, selectedRange which one in it. The two
// are sent together by updateFcFabricCollection, so a change of the type needs a fitting range as
// well.
class tswlm__FcFabricCollectionConfig { public:
    enum tswlm__RangeType rangeType 1;
    int selectedRange 1;
    struct soap *soap;
};

// The Fibre Channel half of the logical resources. config, info and status come as nil elements
// when there is nothing to tell, while the list of fabrics is simply left out; after reading, all
// of these are null pointers.
class tswlm__FcFabricCollection { public:
    tswlm__FcFabricCollectionConfig *config nullptr 1;
    tswlm__FcFabricCollectionInfo *info nullptr 1;
    tswlm__FcFabricCollectionStatus *status nullptr 1;
    tswlm__ArrayOfFcFabric *fabrics 0;
    struct soap *soap;
};

// Fibre Channel ports of servers, connections of their profiles

class tswlm__FcServerPortStatus { public:
    std::string wlDomainNodeWWN 1;
    // The WWNs that the domain gives to the port. The address that the adapter was made with is
    // defaultWWN in the info.
    std::string wlDomainPortWWN 1;
    std::string modulePortId 1;
    struct soap *soap;
};

// Connects the server's side, deviceBay and portNumber, with the module's side, moduleBay and
// modulePort.
class tswlm__FcServerPortInfo { public:
    std::string defaultWWN 1;
    std::string model 1;
    enum tswlm__AdapterLocation adapterLocation 1;
    int deviceBay 1;
    int portNumber 1;
    int moduleBay 1;
    int modulePort 1;
    struct soap *soap;
};

// A Fibre Channel port of a server. Its parts are named portInfo and portStatus here, where other
// classes say info and status, and it has no config: settings belong to the profile.
class tswlm__FcServerPort { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__FcServerPortInfo *portInfo 0;
    tswlm__FcServerPortStatus *portStatus 0;
    struct soap *soap;
};

class tswlm__ArrayOfFcServerPort { public:
    std::vector<tswlm__FcServerPort *> item 0;
    struct soap *soap;
};

// At most 17 entries, the same bound as for the initiator configs that a connection can hold.
class tswlm__ArrayOfFcInitiatorStatus { public:
    std::vector<tswld__FcInitiatorStatus *> item 0:17;
    struct soap *soap;
};

// What became of a connection: the addresses that it got, the module port it uses and the fabric's
// state. The wishes are in the config class further down.
class tswlm__FcWlProfileConnectionStatus { public:
    enum tswlm__AdapterLocation adapterLocation 1;
    int adapterPortNumber 1;
    std::string serverPortId 1;
    int deviceBay 1;
    std::string fabricName 1;
    int bay 1;
    int bSideIoBay 1;
    // The addresses in force. They are reported here whatever their source, while
    // externallyAssignedWWNs in the config carries just those that came from outside.
    std::string wlDomainAssignedNodeWWN 1;
    std::string wlDomainAssignedPortWWN 1;
    std::string assignedUplinkPortId 1;
    enum tswlm__OperationalStatus fabricStatus 1;
    enum tswlm__OperationalStatus modulePortStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    // Login state of each initiator. It is left out where there are none to report.
    tswlm__ArrayOfFcInitiatorStatus *initiatorStatus 0;
    struct soap *soap;
};

// Up to 8 boot targets, where a connection's bootPortWWN and bootLun name a single one.
class tswlm__ArrayOfFcBootTargetConfigs { public:
    std::vector<tswld__FcBootTargetConfig *> item 0:8;
    struct soap *soap;
};

class tswlm__ArrayOfFcInitiatorConfigs { public:
    std::vector<tswld__FcInitiatorConfig *> item 0:17;
    struct soap *soap;
};

// One Fibre Channel connection as a profile asks for it. There are two ways to name boot targets,
// bootPortWWN with bootLun, and the list bootTargetConfigs.
class tswlm__FcWlProfileConnectionConfig { public:
    std::string fcWlProfileConnectionId 1;
    int fcWlProfileConnectionBay 1;
    enum tswlm__FcSpeedConfig opSpeed 1;
    // Rank of the connection at boot. With DISABLED, 0, which is also the value of an untouched
    // object, the boot members carry no wish.
    enum tswlm__PortPriorityMode mode 1;
    std::string bootPortWWN 1;
    // A text here, whereas bootLun in tswld__FcWlProfileConnectionConfig is an int. Copying
    // between the models needs a conversion, and text that isn't a number has no counterpart
    // there.
    std::string bootLun 1;
    // Goes with externallyAssignedWWNs: EXTERNALLY_DEFINED needs that list. With WL_DEFAULT or
    // FACTORY_DEFAULT the pointer can stay null.
    enum tswlm__ProfileConnectionGUIDType WWNSource 1;
    tswld__ArrayOfHwAddress *externallyAssignedWWNs 0;
    tswlm__ArrayOfFcBootTargetConfigs *bootTargetConfigs 0;
    tswlm__ArrayOfFcInitiatorConfigs *initiatorConfigs 0;
    // A pointer to an enum, since its zero value LOOP_ONLY is a real choice. Null leaves the
    // element out; a value needs storage that lives until the request has been sent.
    enum tswld__FcTopology *topology 0;
    int fcWlProfileConnDevBayOffset 1;
    struct soap *soap;
};

// Has neither an id nor states of its own, unlike the Ethernet connection. The id is inside the
// config as fcWlProfileConnectionId, the states inside the status.
class tswlm__FcWlProfileConnection { public:
    tswlm__FcWlProfileConnectionStatus *status 0;
    tswlm__FcWlProfileConnectionConfig *config 0;
    struct soap *soap;
};

// Ethernet networks in short, ports, connections of server profiles

class tswlm__EnetNetworkSummary { public:
    std::string *portSetId 0;
    std::string networkId 1;
    std::string networkStatus 1;
    std::string networkName 1;
    struct soap *soap;
};

class tswlm__EnetNetworkServerSummary { public:
    std::string portSetId 1;
    std::string networkId 1;
    std::string networkStatus 1;
    std::string networkName 1;
    std::vector<tswlm__EnetWlProfileConnection *> item 0;
    enum tswlm__LedStatus PID 1;
    struct soap *soap;
};

// A port as a request names it: portId says which one, the rest how it shall be set.
// tswlm__EnetModulePortConfig, which responses contain, has no portId because the port around it
// is known.
class tswlm__EnetModulePortConfigIn { public:
    enum tswlm__EnetModulePortTrunkingMode trunkingMode 1;
    // Left alone, speed and duplex go out as AUTO, the value 0 of both enums.
    enum tswlm__EnetLinkSpeed speed 0;
    enum tswlm__EnetDuplexMode duplex 0;
    // True unless set otherwise, so a request that merely lists a port also switches it on.
    bool enabled 0 = true;
    std::string portId 1;
    struct soap *soap;
};

// Identity data read from the pluggable transceiver, sent inside the statistics of the port rather
// than in its info.
class tswlm__EnetModulePortPluggableConnectorInformation { public:
    std::string identifier 1;
    std::string ext_identifier 1;
    std::string connector 1;
    std::string vendor_name 1;
    std::string vendor_oui 1;
    std::string vendor_port_number 1;
    std::string vendor_serial_number 1;
    std::string vendor_part_number 1;
    std::string vendor_revision 1;
    struct soap *soap;
};

// Counters and neighbour data of one port. Numbers come as text, so convert them before
// calculating, with a type of 64 bits; two readings are needed for a rate. Names with an RFC
// number tell the standard that defines the counter.
class tswlm__EnetModulePortStatistics { public:
    tswlm__EnetModulePortPluggableConnectorInformation *pluggableModule 0;
    // The counters run from this moment. If it has changed between two readings, their difference
    // means nothing.
    std::string reset_time 1;
    // The RFC 1213 counters are 32 bits wide and start again at 0 after 4294967295. A reading of
    // 100 after one of 4294967290 is a growth of 106, which is what unsigned 32-bit subtraction
    // gives.
    std::string rfc1213_IfInOctets 1;
    std::string rfc1213_IfInUcastPkts 1;
    std::string rfc1213_IfInNUcastPkts 1;
    std::string rfc1213_IfInDiscards 1;
    std::string rfc1213_IfInErrors 1;
    std::string rfc1213_IfInUnknownProtos 1;
    std::string rfc1213_IfOutOctets 1;
    std::string rfc1213_IfOutUcastPkts 1;
    std::string rfc1213_IfOutNUcastPkts 1;
    std::string rfc1213_IfOutDiscards 1;
    std::string rfc1213_IfOutErrors 1;
    std::string rfc1213_IfOutQLen 1;
    std::string rfc1213_IpInReceives 1;
    std::string rfc1213_IpInHdrErrors 1;
    std::string rfc1213_IpForwDatagrams 1;
    std::string rfc1213_IpInDiscards 1;
    // Counters of the bridge function, about frames forwarded or dropped between ports, where the
    // group before counts for the interface.
    std::string rfc1493_Dot1dBasePortDelayExceededDiscards 1;
    std::string rfc1493_Dot1dBasePortMtuExceededDiscards 1;
    std::string rfc1493_Dot1dTpPortInFrames 1;
    std::string rfc1493_Dot1dTpPortOutFrames 1;
    std::string rfc1493_Dot1dPortInDiscards 1;
    std::string rfc1757_StatsDropEvents 1;
    std::string rfc1757_StatsMulticastPkts 1;
    std::string rfc1757_StatsBroadcastPkts 1;
    // Undersize frames are shorter than 64 octets but intact, fragments are as short and damaged.
    // Oversize and jabber further down make the same distinction above 1518 octets.
    std::string rfc1757_StatsUndersizePkts 1;
    std::string rfc1757_StatsFragments 1;
    // Six size classes without gaps or overlap from 64 to 1518 octets. A frame of 200 octets
    // counts in the class from 128 to 255 and in no other.
    std::string rfc1757_StatsPkts64Octets 1;
    std::string rfc1757_StatsPkts65to127Octets 1;
    std::string rfc1757_StatsPkts128to255Octets 1;
    std::string rfc1757_StatsPkts256to511Octets 1;
    std::string rfc1757_StatsPkts512to1023Octets 1;
    std::string rfc1757_StatsPkts1024to1518Octets 1;
    std::string rfc1757_StatsOversizePkts 1;
    std::string rfc1757_StatsJabbers 1;
    std::string rfc1757_StatsOctets 1;
    std::string rfc1757_StatsPkts 1;
    std::string rfc1757_StatsCollisions 1;
    std::string rfc1757_StatsCRCAlignErrors 1;
    std::string rfc1757_StatsTXNoErrors 1;
    std::string rfc1757_StatsRXNoErrors 1;
    // Errors at the Ethernet level. Alignment and FCS errors are both damaged frames; they are
    // told apart by whether the length is a whole number of octets.
    std::string rfc2665_Dot3StatsAlignmentErrors 1;
    std::string rfc2665_Dot3StatsFCSErrors 1;
    std::string rfc2665_Dot3StatsSingleCollisionFrames 1;
    std::string rfc2665_Dot3StatsMultipleCollisionFrames 1;
    std::string rfc2665_Dot3StatsSQETTestErrors 1;
    std::string rfc2665_Dot3StatsDeferredTransmissions 1;
    std::string rfc2665_Dot3StatsLateCollisions 1;
    std::string rfc2665_Dot3StatsExcessiveCollisions 1;
    std::string rfc2665_Dot3StatsInternalMacTransmitErrors 1;
    std::string rfc2665_Dot3StatsCarrierSenseErrors 1;
    std::string rfc2665_Dot3StatsFrameTooLongs 1;
    std::string rfc2665_Dot3StatsInternalMacReceiveErrors 1;
    std::string rfc2665_Dot3StatsSymbolErrors 1;
    std::string rfc2665_Dot3ControlInUnknownOpcodes 1;
    std::string rfc2665_Dot3InPauseFrames 1;
    std::string rfc2665_Dot3OutPauseFrames 1;
    // The 64-bit counterparts of the interface counters above. On a link of 10 Gbit/s the 32-bit
    // octet counter starts over after about 3.4 seconds, so use these for rates.
    std::string rfc2233_IfHCInOctets 1;
    std::string rfc2233_IfHCInUcastPkts 1;
    std::string rfc2233_IfHCInMulticastPkts 1;
    std::string rfc2233_IfHCInBroadcastPkts 1;
    std::string rfc2233_IfHCOutOctets 1;
    std::string rfc2233_IfHCOutUcastPkts 1;
    std::string rfc2233_IfHCOutMulticastPkts 1;
    std::string rfc2233_IfHCOutBroadcastPckts 1;
    std::string remote_type 1;
    std::string remote_discovered_time 1;
    // Chassis id, port id and management address come as pairs of a type and a value. The type
    // says how the value is to be read, so show or compare them together.
    std::string remote_chassis_id_type 1;
    std::string remote_chassis_id 1;
    std::string remote_port_id_type 1;
    std::string remote_port_id 1;
    std::string remote_port_desc 1;
    std::string remote_system_name 1;
    std::string remote_system_desc 1;
    std::string remote_system_capabilities 1;
    std::string remote_mgmt_addr_type 1;
    std::string remote_mgmt_addr 1;
    // Outcome of the DCBX exchange with the peer of the link. The three reasons behind it tell the
    // result per feature, so the status can be Failed while one of them still says Ok.
    enum tswld__DCBXStatus opDcbxStatus 1;
    enum tswld__DCBXReason opDcbxApReason 1;
    enum tswld__DCBXReason opDcbxPfcReason 1;
    enum tswld__DCBXReason opDcbxPgReason 1;
    enum tswld__BooleanStatus opDcbxPendingStatus 1;
    struct soap *soap;
};

// The state of a port and everything it is connected with: neighbour, server, profile, port set
// and network. Which group means something depends on the use of the port; an uplink has a port
// set, a downlink a server and a profile.
class tswlm__EnetModulePortStatus { public:
    int opSpeed 1;
    // Twenty values, several of which mean that the link is up. See the enum before testing for
    // LINKED.
    enum tswlm__LinkStatus linkStatus 1;
    enum tswlm__DuplexStatus duplexStatus 1;
    // Three states, for ports that can link modules of the domain to one another. UNKNOWN isn't
    // false.
    enum tswlm__BooleanStatus iclStatus 1;
    std::string lagId 1;
    // With a pluggable connector, connectorType can change while the module runs, so it is
    // repeated here in the status although the info has it too.
    bool pluggable 1;
    enum tswlm__LedStatus PID 1;
    std::string remoteChassisId 1;
    std::string remotePortId 1;
    std::string remoteIclPortId 1;
    std::string physicalServerPortId 1;
    // The server and the profile behind a downlink. They are plain strings and ints, so for an
    // uplink they come without a useful value instead of being absent.
    std::string physicalServerId 1;
    std::string profileId 1;
    std::string profileName 1;
    std::string portSetId 1;
    std::string portSetName 1;
    // Says whether the port set can carry several networks. networkId and networkName have room
    // for one, so with a shared set they can't tell the whole.
    bool portSetShared 1;
    std::string networkId 1;
    std::string networkName 1;
    // One text with the possible speeds, not a list of enum values. opSpeed tells the present one
    // as a number.
    std::string supportedSpeeds 1;
    std::string connectorType 1;
    int profileConnection 1;
    int physicalServerBay 1;
    std::string physicalServerName 1;
    int physicalServerPort 1;
    enum tswlm__AdapterLocation serverPortLocation 1;
    std::string macAddress 1;
    enum tswlm__PortMonitorStatus portMonitorStatus 1;
    // Present for a port that carries several networks at once, each with its VLAN id. Null means
    // that networkId and networkName are the place to look.
    tswld__SharedServerDownlinks *multipleNetworks 0;
    struct soap *soap;
};

// The settings in force on a port. speed, trunkingMode and enabled are required, but duplex can be
// absent and then reads as AUTO.
class tswlm__EnetModulePortConfig { public:
    enum tswlm__EnetLinkSpeed speed 1;
    enum tswlm__EnetDuplexMode duplex 0;
    enum tswlm__EnetModulePortTrunkingMode trunkingMode 1;
    bool enabled 1;
    struct soap *soap;
};

class tswlm__EnetModulePortInfo { public:
    std::string enclosureId 1;
    std::string enclosureName 1;
    int enclosureBay 1;
    std::string portLabel 1;
    // Two port numbers and a label for the same port. Nothing here promises that they agree, so
    // print portLabel for people and keep the numbers for matching.
    int hwPort 1;
    int portNumber 1;
    std::string connectorType 1;
    enum tswlm__EnetModulePortPhysLayer physicalLayer 1;
    std::string rackName 1;
    // Tells which server adapter, port and bay a downlink is wired to; null where there is no such
    // wiring to report.
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    struct soap *soap;
};

// Links a server's port to the profile connection that uses it and to the network behind.
class tswlm__EnetServerPortStatus { public:
    std::string enetWlProfileConnectionId 1;
    std::string networkId 1;
    std::string networkName 1;
    // The address that the domain gives to the port; defaultMAC in the info is the adapter's own.
    std::string wlDomainAssignedMAC 1;
    enum tswlm__PxeBootSetting pxeSetting 1;
    // For several networks on one port. networkId and networkName then can't name them all.
    tswld__SharedServerDownlinks *multipleNetworks 0;
    struct soap *soap;
};

// The server's end, deviceBay and portNumber, and the module's end, moduleBay, modulePort and
// modulePortId, of one fixed link.
class tswlm__EnetServerPortInfo { public:
    int portNumber 1;
    std::string defaultMAC 1;
    std::string modulePortId 1;
    std::string model 1;
    enum tswlm__AdapterLocation adapterLocation 1;
    int deviceBay 1;
    int moduleBay 1;
    int modulePort 1;
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    struct soap *soap;
};

// An Ethernet port of a server. Note portInfo and portStatus as names of the parts, as with the
// Fibre Channel port.
class tswlm__EnetServerPort { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__EnetServerPortInfo *portInfo 0;
    tswlm__EnetServerPortStatus *portStatus 0;
    // A list of the same class, for a port that is divided into several. Code that looks at all
    // ports has to go down into it, or it will miss the parts of a divided port.
    tswlm__ArrayOfEnetServerPort *subPorts 0;
    struct soap *soap;
};

// What became of a connection of a profile: its states, its addresses and the speed it was given.
class tswlm__EnetWlProfileConnectionInfo { public:
    enum tswlm__AdapterLocation adapterLocation 1;
    std::string enetName 1;
    enum tswlm__OperationalStatus enetStatus 1;
    enum tswlm__OperationalStatus portStatus 1;
    // Three addresses: the adapter's own, the one assigned by the domain, and the one in force
    // now. currentMAC is the one to look for on the network.
    std::string defaultMAC 1;
    std::string wlDomainAssignedMAC 1;
    std::string currentMAC 1;
    tswld__SharedServerDownlinks *multipleNetworks 0;
    // 0 when the element is absent, so 0 means that no speed was told, not that the connection
    // stands still. The same holds for deviceBay, as the numbers stand in plain ints.
    int allocatedPortSpeed 0;
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    int deviceBay 0;
    struct soap *soap;
};

// One Ethernet connection as a profile asks for it. networks are given either by the connection's
// single id or, for several at once, through multipleNetworks.
class tswlm__EnetWlProfileConnectionConfig { public:
    std::string enetWlProfileConnectionId 1;
    enum tswlm__PxeBootSetting pxeSetting 1;
    int portNum 1;
    // Pair of source and addresses: EXTERNALLY_DEFINED goes with the list that follows, the other
    // two sources need none.
    enum tswlm__ProfileConnectionGUIDType MACSource 1;
    tswld__ArrayOfHwAddress *externallyAssignedMACs 0;
    tswld__SharedServerDownlinks *multipleNetworks 0;
    // An untouched config asks for PREFERRED with 1000 as minimum and as maximum. To have other
    // limits used, set the type to CUSTOM along with the two numbers.
    enum tswld__ProfileConnectionSpeedType profileConnectionSpeedType 0 = tswld__ProfileConnectionSpeedType__PREFERRED;
    int minimumPortSpeed 0 = 1000;
    int maximumPortSpeed 0 = 1000;
    struct soap *soap;
};

// One connection with states of its own. portNum in the config and the info together tell which
// port it ended up on.
class tswlm__EnetWlProfileConnection { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__EnetWlProfileConnectionInfo *info 0;
    tswlm__EnetWlProfileConnectionConfig *config 0;
    struct soap *soap;
};

// The domain

class tswlm__WlDomainStatus { public:
    enum tswlm__CheckpointRedundancyState configurationCheckpointState 1;
    // The same enum that getDomainMode returns, so either request answers whether this manager
    // leads the domain. masterHTTPLink leads to the one that does.
    enum tswlm__WlDomainControlMode controlMode 1;
    std::string masterHTTPLink 1;
    // Belongs with the three strings behind it. They are sent even if this is false, so their
    // presence doesn't mean that a static address is in use.
    bool staticIpAddressEnabled 1;
    std::string staticIpAddress 1;
    std::string staticIpMask 1;
    std::string staticIpRoute 1;
    // Changes that the last checkpoint doesn't contain. checkpointState makes a new one.
    int changesSinceLastCheckpoint 1;
    int currentWlManagerRssSize 1;
    // Two checkpoint files can lie there, an active and a stale one. The serial numbers below tell
    // which enclosure was primary when each was made; recoverStaleConfiguration deals with the
    // stale one.
    bool activeCheckpointFileAvailable 1;
    bool staleCheckpointFileAvailable 1;
    std::string staleCheckpointFilePrimaryEnclosureSN 1;
    std::string activeCheckpointFilePrimaryEnclosureSN 1;
    std::string bayOneModuleUrlToMgmt 1;
    std::string primaryModuleUrlToMgmt 1;
    // Answers beforehand whether destroyDomain would be accepted.
    bool destroyDomainAllowed 1;
    bool vsnRangesLocked 1;
    // Optional, so a peer that doesn't know the notion reads as false.
    bool doubleDenseBaysEnabled 0;
    struct soap *soap;
};

// The part of the domain that updateWlDomain takes. name and autoStartWizard are written in any
// case, so start from the config that was read, or a change elsewhere would also overwrite the
// name.
class tswlm__WlDomainConfig { public:
    std::string name 1;
    bool autoStartWizard 1;
    // A pointer, so that a missing element stays different from false.
    // stackingLinkStatusEscalation next to it solves the same problem with a default and can't
    // tell a missing element from true.
    bool *hideSingleDenseBays 0;
    bool stackingLinkStatusEscalation 0 = true;
    struct soap *soap;
};

// Abilities of the manager. wsdlVersion becomes 1 and wsdlSubVersion 0 when a peer doesn't send
// them, so an old manager reads as 1.0. Check these before relying on newer elements.
class tswlm__WlDomainInfo { public:
    int wsdlVersion 0 = 1;
    int wsdlSubVersion 0;
    bool vNICCapable 1;
    bool demoMode 1;
    bool execEnvFactoryResetMode 1;
    bool execEnvMaintenanceMode 1;
    // A count, unlike the flags around it.
    int modulesInMaintenanceMode 1;
    bool execEnvX86Mode 1;
    bool multiEnclosureCapable 1;
    // Optional, and false when absent, which suits a manager older than the ability itself.
    bool iSCSICapable 0;
    // Ranges of virtual serial numbers, in the same class as MAC and WWN ranges.
    tswlm__ArrayOfServerWlPersonalityRange *vsnRanges 0;
    struct soap *soap;
};

// Physical servers, and lists of the types above

class tswlm__ServerBladeInfo { public:
    std::string *cpuType 0;
    int cpuSpeed 1;
    struct soap *soap;
};

// The list for both kinds of modules; module_type and moduleID in its entries tell them apart.
class tswlm__ArrayOfFwUpdateStatus { public:
    std::vector<tswlm__FwUpdateStatus *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfFwImageInfo { public:
    std::vector<tswlm__FwImageInfo *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfServerBay { public:
    std::vector<tswlm__ServerBay *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfEnetModulePortConfigIn { public:
    std::vector<tswlm__EnetModulePortConfigIn *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfEnetModulePortConfig { public:
    std::vector<tswlm__EnetModulePortConfig *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfServerBladeInfo { public:
    std::vector<tswlm__ServerBladeInfo *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfEnetServerPort { public:
    std::vector<tswlm__EnetServerPort *> item 0;
    struct soap *soap;
};

// UID is an int here, while UID in the status is a tswlm__LedStatus. Don't assign one to the other
// without a conversion.
class tswlm__PhysicalServerConfig { public:
    int UID 1;
    struct soap *soap;
};

// State of the server itself. Whether a profile sits on it is told by the bay, not here.
class tswlm__PhysicalServerStatus { public:
    enum tswlm__Power powerState 1;
    enum tswlm__LedStatus UID 1;
    enum tswlm__FkStatus fkStatus 1;
    enum tswlm__CommStatus commStatus 1;
    struct soap *soap;
};

// Inventory of a server. It can fill several bays: width and height give its size and the members
// about blades its extent.
class tswlm__PhysicalServerInfo { public:
    int version 1;
    // One of several numbers here that are of the byte type. They are chars to C++, so convert
    // them to int for output, or a bay number of 10 prints as a line feed.
    xsd__byte bladeNumber 1;
    xsd__byte bayNumber 1;
    std::string bayName 1;
    xsd__byte width 1;
    xsd__byte height 1;
    std::string productName 1;
    std::string partNumber 1;
    std::string serialNumber 1;
    std::string serverName 1;
    std::string osName 1;
    std::string assetTag 1;
    std::string romVersion 1;
    xsd__byte numberOfCpus 1;
    int memory 1;
    // Decides whether a profile can be assigned at all; requiresPwrOff next to it tells that the
    // server has to be off for the change.
    bool supportsProfiles 1;
    bool requiresPwrOff 1;
    // With several blades one is the monarch. isMonarch says whether this is the one,
    // monarchBayNum where it sits, and bayNums and bayRange name the bays as text.
    bool isMultiBladeServer 1;
    bool isMonarch 1;
    xsd__byte numBlades 1;
    xsd__byte monarchBayNum 1;
    std::string bayNums 1;
    std::string bayRange 1;
    struct soap *soap;
};

// Enclosures

class tswlm__SNMPInfo { public:
    std::string *sysName 0;
    std::string *syslocation 0;
    std::string *syscontact 0;
    std::string *rocommunity 0;
    std::string *rwcommunity 0;
    int num_traps 1;
    tswlm__ArrayOfTrapInfo *traps nullptr 1;
    struct soap *soap;
};

// State of the enclosure as a whole, with separate states for its module bays and its server bays.
// A failure in a single bay thus shows without walking the lists.
class tswlm__EnclosureStatus { public:
    enum tswlm__OperationalStatus ModuleBayStatus 1;
    enum tswlm__OperationalStatus ServerBayStatus 1;
    bool primary 1;
    // An enclosure can be known without being part of the domain. Compare with IMPORTED, as
    // UNKNOWN is nonzero too.
    enum tswlm__ImportStatus importStatus 1;
    enum tswlm__FkStatus fkStatus 1;
    enum tswlm__CommStatus commStatus 1;
    // Three flags on bay density: two say what is in use now, the third what the enclosure can do.
    // Both kinds in use at the same time is a state that the flags can express.
    bool doubleDenseDeviceBaysInUse 1;
    bool singleDenseDeviceBaysInUse 1;
    bool supportsDoubleDenseDeviceBays 1;
    // Answers beforehand whether the enclosure may be removed; inUseById names what stands against
    // it.
    bool removable 1;
    std::string inUseById 1;
    struct soap *soap;
};

class tswlm__ipv6AddressArray { public:
    std::vector<std::string> ipv6Address 0;
    struct soap *soap;
};

// Inventory of the enclosure. Hardware, software and enclosure versions are separate ints, not
// parts of one version number.
class tswlm__EnclosureInfo { public:
    int version 1;
    int emHwVersion 1;
    // Counts of the byte type: convert them to int before printing.
    xsd__byte bladeBays 1;
    xsd__byte interconnectTrays 1;
    std::string productName 1;
    std::string productPartNumber 1;
    std::string productSerialNumber 1;
    std::string productAssetTag 1;
    std::string productManufacturer 1;
    std::string timeZone 1;
    std::string chassisSparePartNumber 1;
    int emSwVersion 1;
    xsd__byte restartCause 1;
    int enclosureVersion 1;
    std::string enclosureName 1;
    std::string rackName 1;
    enum tswlm__EnclosureChassisType chassisType 1;
    // Two addresses as text, one for each of two controllers. tswld__Enclosure has them as
    // pointers, with IPv6 addresses besides.
    std::string ipFk1 1;
    std::string ipFk2 1;
    struct soap *soap;
};

// Ethernet networks

class tswlm__EnetNetworkCollectionStatus { public:
    bool sharedPortSetsCreated 1;
    // Like its Fibre Channel counterpart, this tells whether the address range can still be
    // changed.
    bool rangesLocked 1;
    int unassignedConnections 1;
    // The defaults are made for peers that don't know these elements: mapping then counts as open
    // to change, while tunnelling and forced mapping count as locked, and private networks as
    // supported.
    bool vlanMappingControlLocked 0;
    bool vlanTunnelingControlLocked 0 = true;
    bool forceVidMappingControlLocked 0 = true;
    bool privateNetworkSupported 0 = true;
    struct soap *soap;
};

class tswlm__EnetNetworkCollectionInfo { public:
    tswlm__ArrayOfServerWlPersonalityRange *macRanges 0;
    struct soap *soap;
};

// Settings for all Ethernet networks together, sent as a whole by updateEnetNetworkCollection.
// Members without a value from the caller go out with their defaults, so fill the object from the
// present config first.
class tswlm__EnetNetworkCollectionConfig { public:
    enum tswlm__RangeType rangeType 1;
    // Number of the chosen range within the type named by rangeType. A range of one type means
    // nothing under another.
    int selectedRange 1;
    bool vNICenabled 1;
    // Switches tagging for all networks, whereas enableVlanTunneling in a single network's config
    // concerns that network.
    bool useVlanTagging 1;
    // On by default, with macCacheRefreshInterval of 5. An absent pair thus reads as enabled and
    // 5, not as disabled and 0.
    bool fastMacCacheFailoverEnabled 0 = true;
    int macCacheRefreshInterval 0 = 5;
    // Off by default, yet igmpIdleTimeout still has 5 behind it. The timeout matters once snooping
    // is on.
    bool igmpSnoopingEnabled 0;
    int igmpIdleTimeout 0 = 5;
    bool allowVlanMapping 0 = true;
    bool forceSusLinkage 0;
    // Type and number form a pair, here and for the maximum: AUTO with 100 and UNRESTRICTED with
    // 10000 are the defaults. A changed number has an effect with CUSTOM, so set both. These apply
    // to the shared downlinks, while each network has a pair of its own.
    enum tswld__PreferredPortSpeedType preferredSharedDLPortSpeedType 0 = tswld__PreferredPortSpeedType__AUTO;
    int preferredSharedDLPortSpeed 0 = 100;
    enum tswld__MaxPortSpeedType maxSharedDLPortSpeedType 0 = tswld__MaxPortSpeedType__UNRESTRICTED;
    int maxSharedDLPortSpeed 0 = 10000;
    // The rule for the domain. A profile set to WL_DOMAIN follows it.
    enum tswld__DomainPortAssignmentAlgorithm portAssignmentAlgorithm 0 = tswld__DomainPortAssignmentAlgorithm__ROUND_ROBIN;
    struct soap *soap;
};

// Tells where a network is in use: its downlink ports, the port set that carries it and the
// profile that holds it.
class tswlm__EnetNetworkStatus { public:
    enum tswlm__LedStatus UID 1;
    std::string enetModuleDownlinkPortIds 1;
    std::string portSetName 1;
    // The name alone doesn't tell whether the set is shared; this flag does.
    bool portSetShareable 1;
    std::string usedByProfileId 1;
    std::string usedByProfilename 1;
    struct soap *soap;
};

// The id here is the VLAN number inside the domain. The one used on the uplink is uplinkVLANId in
// the config, and the two can differ.
class tswlm__EnetNetworkInfo { public:
    int internalVLANId 1;
    std::string serverPortIds 1;
    std::string uplinkPortIds 1;
    enum tswlm__EnetModuleUplinkPortSetMode portSetMode 1;
    struct soap *soap;
};

// Takes part in creating and updating both shared and unshared networks. For a shared one,
// portSetId names the set and uplinkVLANId tells the networks on it apart; an unshared one gets
// its ports from the request around it.
class tswlm__EnetNetworkConfig { public:
    std::string portSetId 1;
    std::string name 1;
    bool stateEnabled 1;
    // The member name becomes the element's name, letter by letter, so the spelling is part of the
    // interface and has to stay as it is.
    bool propogateLinkStateToServerPorts 0;
    // Traffic without a VLAN tag belongs to the native network. In one port set there can be just
    // one.
    bool nativeNetwork 0;
    // Required and thus written as 0 when nobody sets it, also for a network that uses no VLAN on
    // its uplink.
    int uplinkVLANId 1;
    bool privateNetwork 0;
    bool enableVlanTunneling 0;
    // The same two pairs as in the collection's settings, with the same defaults: AUTO with 100,
    // UNRESTRICTED with 10000. A received 10000 with UNRESTRICTED is therefore no limit.
    enum tswld__PreferredPortSpeedType preferredPortSpeedType 0 = tswld__PreferredPortSpeedType__AUTO;
    int preferredPortSpeed 0 = 100;
    enum tswld__MaxPortSpeedType maxPortSpeedType 0 = tswld__MaxPortSpeedType__UNRESTRICTED;
    int maxPortSpeed 0 = 10000;
    struct soap *soap;
};

// A port of an Ethernet module, uplink or downlink. It has one part more than the other objects,
// the statistics, which are large and optional like the rest.
class tswlm__EnetModulePort { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__EnetModulePortInfo *info 0;
    tswlm__EnetModulePortStatus *status 0;
    tswlm__EnetModulePortConfig *config 0;
    tswlm__EnetModulePortStatistics *stats 0;
    // A port can be divided, and the parts are ports of the same class, so a search by id has to
    // descend. The list is null for a port that isn't.
    tswlm__ArrayOfEnetModulePort *subPorts 0;
    struct soap *soap;
};

// Lists of the types above, and the links between Ethernet modules

class tswlm__TrapInfo { public:
    std::string *ipaddr 0;
    std::string *community 0;
    struct soap *soap;
};

// Wraps the ranges for all three users of tswlm__ServerWlPersonalityRange.
class tswlm__ArrayOfServerWlPersonalityRange { public:
    std::vector<tswlm__ServerWlPersonalityRange *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfTrapInfo { public:
    std::vector<tswlm__TrapInfo *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfFcWlProfileConnection { public:
    std::vector<tswlm__FcWlProfileConnection *> item 0;
    struct soap *soap;
};

// The Ethernet connections of a profile config. The config holds this list as a nil element when
// it is null, so a profile without connections still has the tag.
class tswlm__ArrayOfEnetWlProfileConnection { public:
    std::vector<tswlm__EnetWlProfileConnection *> item 0;
    struct soap *soap;
};

// Used for uplinks, downlinks, sub-ports and search results alike.
class tswlm__ArrayOfEnetModulePort { public:
    std::vector<tswlm__EnetModulePort *> item 0;
    struct soap *soap;
};

// A link inside the domain, given as its two end ports. Both are full port objects, nil where one
// end isn't known, so check each before printing the pair.
class tswlm__EnetInterConnectLink { public:
    tswlm__EnetModulePort *end1 nullptr 1;
    tswlm__EnetModulePort *end2 nullptr 1;
    struct soap *soap;
};

// Carried by the answer of showEnetInterConnectLinks. An empty list can mean that there is a
// single module and nothing to link.
class tswlm__ArrayOfEnetInterConnectLink { public:
    std::vector<tswlm__EnetInterConnectLink *> item 0;
    struct soap *soap;
};

// Uplink port sets and interconnect modules

class tswlm__EnetModuleUplinkPortSetStatus { public:
    std::string uplinkPortIds 1;
    // Tells whether networks still depend on the set, which matters before
    // removeEnetModuleUplinkPortSet.
    bool hasAssociatedNetworks 1;
    enum tswlm__LedStatus PID 1;
    // Optional and a plain string, so a set without a native network reads as empty text.
    std::string nativeNetworkId 0;
    struct soap *soap;
};

// An element without content. It is kept as a class so that the port set has the same three parts
// as other objects, and a received element has something to be read into.
class tswlm__EnetModuleUplinkPortSetInfo { public: struct soap *soap; };

// Name, mode and shareability, the part that create and update requests take. The ports come
// separately in both requests, as a list of their own.
class tswlm__EnetModuleUplinkPortSetConfig { public:
    std::string name 1;
    enum tswlm__EnetModuleUplinkPortSetMode mode 1;
    bool shareable 1;
    struct soap *soap;
};

// Status of a module that the domain doesn't manage, which is why roles, ports and fabrics are
// missing here.
class tswlm__UnknownModuleStatus { public:
    enum tswlm__IoModuleStatus status 1;
    enum tswlm__FkStatus fkStatus 1;
    enum tswlm__CommStatus commStatus 1;
    enum tswlm__LedStatus UID 1;
    enum tswlm__Power powerState 1;
    std::string urlToMgmt 1;
    struct soap *soap;
};

// The same members as tswlm__FcWlModuleG1Info under another type, so a function for one doesn't
// accept the other.
class tswlm__UnknownModuleInfo { public:
    enum tswlm__IOBayType ioBayType 1;
    std::string fwRev 1;
    int bay 1;
    std::string enclosureId 1;
    std::string enclosureName 1;
    std::string rackName 1;
    std::string partNumber 1;
    std::string productName 1;
    std::string serialNumber 1;
    std::string manufacturer 1;
    std::string sparePartNumber 1;
    struct soap *soap;
};

// Adds platformRole to the members known from unknown modules: an Ethernet module can also run the
// domain manager.
class tswlm__EnetWlModuleG1Status { public:
    enum tswlm__IoModuleStatus status 1;
    enum tswlm__FkStatus fkStatus 1;
    enum tswlm__CommStatus commStatus 1;
    enum tswlm__LedStatus UID 1;
    enum tswlm__Power powerState 1;
    enum tswlm__WlDomainControlMode platformRole 1;
    std::string urlToMgmt 1;
    struct soap *soap;
};

// Starts with the inventory that the other modules have too and goes on with the members that
// concern running the manager.
class tswlm__EnetWlModuleG1Info { public:
    enum tswlm__IOBayType ioBayType 1;
    std::string fwRev 1;
    int bay 1;
    std::string enclosureId 1;
    std::string enclosureName 1;
    std::string rackName 1;
    std::string partNumber 1;
    std::string productName 1;
    std::string serialNumber 1;
    std::string manufacturer 1;
    std::string sparePartNumber 1;
    // Two modes in which a module doesn't work as usual. The domain info has flags of the same
    // kind for the manager, and modulesInMaintenanceMode counts the modules.
    bool factoryResetMode 1;
    bool maintenanceMode 1;
    // The switches as one number; it takes a bit mask to read a single switch.
    int dipSwitchSettings 1;
    std::string moduleMac 1;
    struct soap *soap;
};

// A group of uplink ports. The ports themselves aren't in the object; they come beside it in the
// answer of showEnetModuleUplinkPortSet.
class tswlm__EnetModuleUplinkPortSet { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    std::string newId 1;
    // Named portSetConfig, not config as in the other objects. The name is the element's name and
    // has to stay.
    tswlm__EnetModuleUplinkPortSetConfig *portSetConfig 0;
    tswlm__EnetModuleUplinkPortSetInfo *info 0;
    tswlm__EnetModuleUplinkPortSetStatus *status 0;
    struct soap *soap;
};

// A module of another make or kind, reduced to what the enclosure itself knows about it.
class tswlm__UnknownModule { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__UnknownModuleInfo *info 0;
    tswlm__UnknownModuleStatus *status 0;
    struct soap *soap;
};

// A module with its two lists of ports. A complete domain has these lists per module and
// enclosure, so they make up a large part of a deep answer.
class tswlm__EnetWlModuleG1 { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__EnetWlModuleG1Info *info 0;
    tswlm__EnetWlModuleG1Status *status 0;
    // Downlinks first, uplinks second, both with the class tswlm__ArrayOfEnetModulePort. Compilers
    // can't notice if the two are mixed up.
    tswlm__ArrayOfEnetModulePort *enetServerPorts 0;
    tswlm__ArrayOfEnetModulePort *enetUplinkPorts 0;
    // Tells whether removeEnetModule may be asked for it.
    bool isRemovable 1;
    struct soap *soap;
};

// What the domain consists of, and the lists of it

class tswlm__EnetNetwork { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    // The second id, as in fabrics, port sets and profiles.
    std::string newId 1;
    // The config is what update requests take back. Received objects belong to their context, so a
    // config reused in another request must not outlive it.
    tswlm__EnetNetworkConfig *config 0;
    tswlm__EnetNetworkInfo *info 0;
    tswlm__EnetNetworkStatus *status 0;
    struct soap *soap;
};

// The Ethernet half of the logical resources: port sets and networks side by side. A shared
// network names its set by portSetId; the object has no pointer to it, so matching them is left to
// the reader.
class tswlm__EnetNetworkCollection { public:
    tswlm__ArrayOfEnetModuleUplinkPortSet *uplinkPortSets 0;
    tswlm__ArrayOfEnetNetwork *networks 0;
    // The three parts are nil when missing, whereas the two lists are left out. In C++ both end up
    // as null pointers.
    tswlm__EnetNetworkCollectionConfig *config nullptr 1;
    tswlm__EnetNetworkCollectionInfo *info nullptr 1;
    tswlm__EnetNetworkCollectionStatus *status nullptr 1;
    struct soap *soap;
};

// A server with its ports. The port lists stand beside the parts, so a server can come with
// inventory but without ports.
class tswlm__PhysicalServer { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__PhysicalServerInfo *info 0;
    tswlm__PhysicalServerStatus *status 0;
    tswlm__PhysicalServerConfig *config 0;
    tswlm__ArrayOfEnetServerPort *enetPorts 0;
    tswlm__ArrayOfFcServerPort *fcPorts 0;
    struct soap *soap;
};

// Where a profile sits at present. The config tells where it shall sit, by serverBayID; the two
// differ while a change is pending.
class tswlm__ServerWlProfileStatus { public:
    std::string serverId 1;
    std::string currentBayId 1;
    std::string currentEnclosureName 1;
    std::string currentEnclosureId 1;
    std::string physicalServerModel 1;
    int bay 1;
    // Derived from the connections: the wish for it is expressed by the boot priority of a Fibre
    // Channel connection.
    bool fcBootEnabled 1;
    // Goes with dropEFIStateInfo in the config, which asks to discard that block.
    bool EFIStateBlockPresent 0;
    struct soap *soap;
};

// Another element without content, kept for the usual three parts.
class tswlm__ServerWlProfileInfo { public: struct soap *soap; };

// A profile as a request gives it: a bay, its connections, and the identity that the server shall
// show. createServerWlProfile and updateServerWlProfile take the whole object, so an update has to
// repeat the connections that shall remain.
class tswlm__ServerWlProfileConfig { public:
    enum tswlm__ServerBladeType serverType 1;
    // The bay to put the profile on. assignServerWlProfile moves an existing profile without
    // sending the rest of the config.
    std::string serverBayID 1;
    std::string name 1;
    // Null writes a nil element for either list, so the tags are there also for a profile without
    // connections of that kind.
    tswlm__ArrayOfEnetWlProfileConnection *enetConnections nullptr 1;
    tswlm__ArrayOfFcWlProfileConnection *fcConnections nullptr 1;
    bool dropEFIStateInfo 0;
    // Source of the virtual serial number and UUID that follow. The strings are written with any
    // source; EXTERNALLY_DEFINED is the case in which the caller supplies them.
    enum tswlm__ProfileConnectionGUIDType vIdHardwareAddressAssignmentType 1;
    std::string virtualSerialNumber 1;
    std::string virtualUUID 1;
    // Left alone, the profile follows the rule of the domain.
    enum tswld__ProfilePortAssignmentAlgorithm portAssignmentAlgorithm 0 = tswld__ProfilePortAssignmentAlgorithm__WL_DOMAIN;
    struct soap *soap;
};

// Ties the wish, in config, to the outcome, in status. The outcome of the single connections is
// inside the lists of the config.
class tswlm__ServerWlProfile { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    std::string newId 1;
    tswlm__ServerWlProfileConfig *config 0;
    tswlm__ServerWlProfileInfo *info 0;
    tswlm__ServerWlProfileStatus *status 0;
    struct soap *soap;
};

// An enclosure with what sits in it. Together with the domain this is the largest object of the
// model.
class tswlm__Enclosure { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__EnclosureInfo *info 0;
    tswlm__EnclosureStatus *status 0;
    // The five lists are nil when they weren't asked for or don't exist, unlike the optional parts
    // above them. Check each pointer; modules are spread over three lists by kind, so counting the
    // modules of an enclosure means adding up all three.
    tswlm__ArrayOfEnetWlModuleG1 *enetModules nullptr 1;
    tswlm__ArrayOfFcWlModuleG1 *fcModules nullptr 1;
    tswlm__ArrayOfUnknownModule *unknownModules nullptr 1;
    tswlm__ArrayOfPhysicalServer *physicalServers nullptr 1;
    tswlm__ArrayOfServerBay *serverBays nullptr 1;
    struct soap *soap;
};

// Belongs to the network collection, not to a module, because the ports of a set can lie in
// several modules.
class tswlm__ArrayOfEnetModuleUplinkPortSet { public:
    std::vector<tswlm__EnetModuleUplinkPortSet *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfEnetNetwork { public:
    std::vector<tswlm__EnetNetwork *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfEnetWlModuleG1 { public:
    std::vector<tswlm__EnetWlModuleG1 *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfUnknownModule { public:
    std::vector<tswlm__UnknownModule *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfPhysicalServer { public:
    std::vector<tswlm__PhysicalServer *> item 0;
    struct soap *soap;
};

// Returned by showServerWlProfiles and contained in the logical resources.
class tswlm__ArrayOfServerWlProfile { public:
    std::vector<tswlm__ServerWlProfile *> item 0;
    struct soap *soap;
};

class tswlm__ArrayOfEnclosure { public:
    std::vector<tswlm__Enclosure *> item 0;
    struct soap *soap;
};

class tswlm__userInfoArray { public:
    std::vector<tswlm__userInfo *> userInfo 0;
    struct soap *soap;
};

class tswlm__userSessionArray { public:
    std::vector<tswlm__userSession *> userSession 0;
    struct soap *soap;
};

// A wrapper with a single list. Servers, modules and bays are found below the enclosures.
class tswlm__PhysicalResourceCollection { public:
    tswlm__ArrayOfEnclosure *enclosures 0;
    struct soap *soap;
};

// What is configured rather than plugged in: profiles, networks and fabrics.
// showLogicalResourceCollection returns it without the physical half.
class tswlm__LogicalResourceCollection { public:
    tswlm__ArrayOfServerWlProfile *serverWlProfiles 0;
    tswlm__EnetNetworkCollection *enetCollection 0;
    tswlm__FcFabricCollection *fcCollection 0;
    struct soap *soap;
};

// The root of the resource model, returned by showWlDomain. From here logicalResourceCollection
// leads to networks, fabrics and profiles, and the physical collection to enclosures, modules and
// servers. The halves refer to each other by id text, not by pointer.
class tswlm__WlDomain { public:
    std::string id 1;
    enum tswlm__OperationalStatus overallStatus 1;
    enum tswlm__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    tswlm__WlDomainInfo *info 0;
    tswlm__WlDomainStatus *status 0;
    tswlm__WlDomainConfig *config 0;
    tswlm__LogicalResourceCollection *logicalResourceCollection 0;
    // Keep the spelling: it is the element's name. A corrected name would leave the pointer null
    // while the data arrives.
    tswlm__PhysicalResourceCollection *physcialResourceCollection 0;
    struct soap *soap;
};

// Port mirroring

class tswlm__EnetMirrorDownlinkConfig { public:
    enum tswlm__EnetMirrorDownlinkDirection trafficDirection 1;
    // The downlink to be watched. The direction is chosen per port, so one mirror can combine
    // incoming traffic of one port with outgoing traffic of another.
    std::string portId 1;
    struct soap *soap;
};

class tswlm__ArrayOfEnetMirrorDownlinkConfig { public:
    std::vector<tswlm__EnetMirrorDownlinkConfig *> item 0;
    struct soap *soap;
};

// A mirror copies traffic of the chosen downlinks to a single uplink. stateEnabled switches it
// without giving up the ports.
class tswlm__EnetPortMirrorConfig { public:
    bool stateEnabled 1;
    // A port as requests name it, though getPortMirror answers with a full tswlm__EnetModulePort,
    // so the answer can't be sent back unchanged.
    tswlm__EnetModulePortConfigIn *uplinkPort 0;
    tswlm__ArrayOfEnetMirrorDownlinkConfig *downlinkPorts 0;
    struct soap *soap;
};

// Firmware packages and what they bring

class tswlm__stagedFirmwareInfo { public:
    std::string packageName 1;
    std::string description 1;
    std::string versionID 1;
    std::string buildID 1;
    struct soap *soap;
};

class tswlm__fwModeInfo { public:
    std::string fwMode 1;
    struct soap *soap;
};

class tswlm__featureInfo { public:
    std::string name 1;
    std::string displayName 1;
    std::string firmwareRev 1;
    std::string description 1;
    bool enabled 1;
    struct soap *soap;
};

// Configuration as XML text

class tswlm__SetXmlConfigBlob { public:
    std::string id 1;
    std::string stringXml 1;
    struct soap *soap;
};

class tswlm__ArrayOfSetXmlConfigBlob { public:
    std::vector<tswlm__SetXmlConfigBlob *> blob 1;
    struct soap *soap;
};

class tswlm__SetXmlConfigBlobResponse { public:
    std::string id 1;
    int errorCode 1;
    std::string *errorText nullptr 1;
    struct soap *soap;
};

class tswlm__ArrayOfSetXmlConfigBlobResponse { public:
    enum tswlm__ConfigResponseErrorCodes overallStatus 1;
    std::vector<tswlm__SetXmlConfigBlobResponse *> cfgBlobResponse 1;
    struct soap *soap;
};

class tswlm__GetXmlConfigBlob { public:
    std::string id 1;
    struct soap *soap;
};

class tswlm__ArrayOfGetXmlConfigBlob { public:
    std::vector<tswlm__GetXmlConfigBlob *> blob 1;
    struct soap *soap;
};

class tswlm__GetXmlConfigBlobResponse { public:
    std::string id 1;
    std::string configString 1;
    int errorCode 1;
    std::string *errorText nullptr 1;
    struct soap *soap;
};

class tswlm__ArrayOfGetXmlConfigBlobResponse { public:
    enum tswlm__ConfigResponseErrorCodes overallStatus 1;
    std::vector<tswlm__GetXmlConfigBlobResponse *> cfgBlobResponse 1;
    struct soap *soap;
};


// -----------------------------------------------------------------------------------------------------------
// Resource model: each request with its response.

// RADIUS and TACACS

class _tswlm__isRADIUSUser { public: struct soap *soap; };
// A class whose name begins with an underscore stands for an element: the rest of the name is its
// tag, and no type attribute goes with it. Names without the underscore are the types that such
// elements are built from. Requests without members still need their class, for the tag itself is
// the question.
class _tswlm__isRADIUSUserResponse { public:
    bool isRADIUSUser 1;
    struct soap *soap;
};

class _tswlm__isTACACSUser { public: struct soap *soap; };
class _tswlm__isTACACSUserResponse { public:
    bool isTACACSUser 1;
    struct soap *soap;
};

class _tswlm__testRADIUSConfig { public:
    tswld__RADIUSConfig *RADIUSConfig nullptr 1;
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswlm__testRADIUSConfigResponse { public:
    std::string testResult 1;
    tswld__userPermissions *permissions nullptr 1;
    struct soap *soap;
};

class _tswlm__testTACACSConfig { public:
    tswld__TACACSConfig *TACACSConfig nullptr 1;
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswlm__testTACACSConfigResponse { public:
    std::string testResult 1;
    tswld__userPermissions *permissions nullptr 1;
    struct soap *soap;
};

// Firmware of single modules

class _tswlm__queryStagedFirmware { public: struct soap *soap; };
// The package as a whole. The images in it are asked for separately, by queryStagedFirmwareImages.
class _tswlm__queryStagedFirmwareResponse { public:
    std::string packageName 1;
    std::string description 1;
    std::string versionID 1;
    std::string buildID 1;
    struct soap *soap;
};

class _tswlm__queryStagedFirmwareReleaseNotes { public: struct soap *soap; };
// Notes on the whole package; those on one image come from the request with an image type.
class _tswlm__queryStagedFirmwareReleaseNotesResponse { public:
    std::string notes 1;
    struct soap *soap;
};

class _tswlm__queryStagedFirmwareImages { public: struct soap *soap; };
// The list is nil when no package is staged, so check the pointer before the vector.
class _tswlm__queryStagedFirmwareImagesResponse { public:
    tswlm__ArrayOfFwImageInfo *info nullptr 1;
    struct soap *soap;
};

class _tswlm__queryStagedFirmwareImageReleaseNotes { public:
    std::string imageType 1;
    struct soap *soap;
};
// Answers for the one image that the request named by imageType, taken from the list of images.
class _tswlm__queryStagedFirmwareImageReleaseNotesResponse { public:
    std::string notes 1;
    struct soap *soap;
};

class _tswlm__deployWlEthernetModuleFirmware { public:
    std::string moduleID 1;
    struct soap *soap;
};
// Repeats the module that was asked for. It confirms the order and not the result; the progress is
// learnt from the status queries.
class _tswlm__deployWlEthernetModuleFirmwareResponse { public:
    std::string moduleID 1;
    struct soap *soap;
};

class _tswlm__queryWlEthernetModuleFirmwareUpdateStatuses { public: struct soap *soap; };
// The status of the Ethernet modules in one list, without the overall state that
// queryFirmwareUpdateStatuses adds.
class _tswlm__queryWlEthernetModuleFirmwareUpdateStatusesResponse { public:
    tswlm__ArrayOfFwUpdateStatus *updateStatus nullptr 1;
    struct soap *soap;
};

class _tswlm__queryWlEthernetModuleFirmwareUpdateStatus { public:
    std::string moduleID 1;
    struct soap *soap;
};
// The same status class as in the list, for one module. It is nil if the peer has nothing to tell
// about it, though moduleID comes back in any case.
class _tswlm__queryWlEthernetModuleFirmwareUpdateStatusResponse { public:
    std::string moduleID 1;
    tswlm__FwUpdateStatus *updateStatus nullptr 1;
    struct soap *soap;
};

// Installing and activating are separate steps: the deployed firmware runs after this request, not
// before.
class _tswlm__activateWlEthernetModuleFirmware { public:
    std::string moduleID 1;
    struct soap *soap;
};
class _tswlm__activateWlEthernetModuleFirmwareResponse { public:
    std::string moduleID 1;
    struct soap *soap;
};

class _tswlm__deployWlFcModuleFirmware { public:
    std::string moduleID 1;
    struct soap *soap;
};
// The Fibre Channel side has requests for deploying and for the status, but none for activating a
// single module.
class _tswlm__deployWlFcModuleFirmwareResponse { public:
    std::string moduleID 1;
    struct soap *soap;
};

class _tswlm__queryWlFcModuleFirmwareUpdateStatuses { public: struct soap *soap; };
class _tswlm__queryWlFcModuleFirmwareUpdateStatusesResponse { public:
    tswlm__ArrayOfFwUpdateStatus *updateStatus nullptr 1;
    struct soap *soap;
};

class _tswlm__queryWlFcModuleFirmwareUpdateStatus { public:
    std::string moduleID 1;
    struct soap *soap;
};
// Built like its Ethernet counterpart; the types are separate, so shared code has to be handed the
// tswlm__FwUpdateStatus inside.
class _tswlm__queryWlFcModuleFirmwareUpdateStatusResponse { public:
    std::string moduleID 1;
    tswlm__FwUpdateStatus *updateStatus nullptr 1;
    struct soap *soap;
};

// Certificates

class _tswlm__getCertificateInfoArray { public:
    enum tswlm__certType certType 0 = tswlm__certType__LDAP;
    struct soap *soap;
};
// Several certificates, where getSslCertificateInfo returns one. Its request starts from LDAP as
// the type.
class _tswlm__getCertificateInfoArrayResponse { public:
    tswlm__ArrayOfX509CertificateInfo *certificateInfo nullptr 1;
    struct soap *soap;
};

// certType has no default of its own here, so it starts at 0, SSL, in contrast to
// getCertificateInfoArray.
class _tswlm__getSslCertificateInfo { public:
    enum tswlm__certType certType 0;
    struct soap *soap;
};
// Nil if there is no such certificate.
class _tswlm__getSslCertificateInfoResponse { public:
    tswlm__x509CertificateInfo *sslCertificateInfo nullptr 1;
    struct soap *soap;
};

class _tswlm__createCertificateRequest { public: struct soap *soap; };
// The signing request as text, to be taken to a certificate authority. The signed result comes
// back through setCertificate or downloadCertificate.
class _tswlm__createCertificateRequestResponse { public:
    std::string certificateRequest 1;
    struct soap *soap;
};

class _tswlm__createSelfSignedCertificate { public: struct soap *soap; };
// The answer has no error code: a refusal arrives as a SOAP fault, and the call then returns an
// error. returnCodeOk is optional, so don't judge success by its text.
class _tswlm__createSelfSignedCertificateResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Lets the manager fetch the certificate from a URL itself, whereas setCertificate carries it in
// the request. The URL has to be reachable from the manager, not from the caller.
class _tswlm__downloadCertificate { public:
    std::string url 1;
    // False unless set, in which case the answer may arrive before the download has ended.
    bool wait 0;
    enum tswlm__certType certType 0;
    struct soap *soap;
};
class _tswlm__downloadCertificateResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// The certificate's text is part of the message. certType left alone files it as SSL, so an LDAP
// certificate needs the member set.
class _tswlm__setCertificate { public:
    std::string certificate 1;
    enum tswlm__certType certType 0;
    struct soap *soap;
};
class _tswlm__setCertificateResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Chooses by fingerprint and type together. The type defaults to SSL, so removing an LDAP
// certificate by its fingerprint alone would look in the wrong group.
class _tswlm__removeCertificate { public:
    std::string md5Fingerprint 1;
    enum tswlm__certType certType 0;
    struct soap *soap;
};
class _tswlm__removeCertificateResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// LDAP

class _tswlm__isLDAPUser { public: struct soap *soap; };
// Answers for the user of the session, since the request names nobody.
class _tswlm__isLDAPUserResponse { public:
    bool isLDAPUser 1;
    struct soap *soap;
};

// Tries settings with one user's name and password before they are stored. The config travels in
// the request, so the test doesn't depend on what setLDAPConfig stored earlier.
class _tswlm__testLDAPConfig { public:
    tswld__LDAPConfig *LDAPConfig nullptr 1;
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
// testResult is a text for people. What the user would be allowed is in permissions, which is nil
// if the test yields none.
class _tswlm__testLDAPConfigResponse { public:
    std::string testResult 1;
    tswlm__userPermissions *permissions nullptr 1;
    struct soap *soap;
};

// Firmware of the whole domain

class _tswlm__lockFirmwareUpdate { public:
    bool lock 1;
    struct soap *soap;
};
class _tswlm__lockFirmwareUpdateResponse { public: struct soap *soap; };

// First step of an update of the whole domain: the manager fetches the package from the URL. Then
// deployAndActivateFirmware installs it, queryFirmwareUpdateStatuses follows the progress, and
// acknowledgeFirmwareUpdate or clearFirmwareUpdate ends it.
class _tswlm__stageFirmware { public:
    std::string url 1;
    // False unless set; true tells the manager to accept a package in spite of its signature.
    bool signatureOverride 0;
    struct soap *soap;
};
class _tswlm__stageFirmwareResponse { public: struct soap *soap; };

// Two required switches choose the steps. install without activate puts the firmware on the
// modules while the old one keeps running; activate without install is the second half of that.
class _tswlm__deployAndActivateFirmware { public:
    bool force 0;
    // Installs in stages when set, instead of on all modules at once. Like force it is off by
    // default.
    bool phasedInstall 0;
    bool install 1;
    bool activate 1;
    struct soap *soap;
};
// Says that the order was accepted. The work goes on afterwards, so follow it with
// queryFirmwareUpdateStatuses.
class _tswlm__deployAndActivateFirmwareResponse { public: struct soap *soap; };

// detail is required and goes out as false when left alone.
class _tswlm__queryFirmwareUpdateStatuses { public:
    bool detail 1;
    struct soap *soap;
};
// Overall state first, then the package, its images and the single modules. Each of the three
// pointers can be nil, for example while nothing is staged, even though the state is told.
class _tswlm__queryFirmwareUpdateStatusesResponse { public:
    enum tswlm__FwUpdateState state 1;
    int progress 1;
    // One flag for the whole domain. Which module it is has to be found through
    // stagedCompatibleWithTarget in the list.
    bool incompatibleModulePresent 1;
    enum tswlm__internalErrorType lastError 1;
    tswlm__stagedFirmwareInfo *packageInfo nullptr 1;
    tswlm__ArrayOfFwImageInfo *images nullptr 1;
    tswlm__ArrayOfFwUpdateStatus *updateStatus nullptr 1;
    struct soap *soap;
};

// Discards the staged package, whereas the acknowledgement below confirms a result that was seen.
class _tswlm__clearFirmwareUpdate { public: struct soap *soap; };
class _tswlm__clearFirmwareUpdateResponse { public: struct soap *soap; };

class _tswlm__acknowledgeFirmwareUpdate { public: struct soap *soap; };
class _tswlm__acknowledgeFirmwareUpdateResponse { public: struct soap *soap; };

class _tswlm__acknowledgeFirmwareUpdateError { public:
    std::string moduleID 1;
    struct soap *soap;
};
class _tswlm__acknowledgeFirmwareUpdateErrorResponse { public: struct soap *soap; };

// Diagnosis

class _tswlm__getSysLog { public:
    std::string logName 1;
    std::string logSource 1;
    // Limits the size of the answer. It is required, so an untouched request asks for 0 and not
    // for the whole log.
    int maxLength 1;
    struct soap *soap;
};
// The log comes inside a tswlm__sysLog, nil if there is none under that name and source.
class _tswlm__getSysLogResponse { public:
    tswlm__sysLog *systemLog nullptr 1;
    struct soap *soap;
};

// Takes moduleID as the firmware requests do; the answer is one text meant for people.
class _tswlm__showEnetWlModuleDump { public:
    std::string moduleID 1;
    struct soap *soap;
};
class _tswlm__showEnetWlModuleDumpResponse { public:
    std::string cliDump 1;
    struct soap *soap;
};

// Sets the counters of one object back. reset_time in the port statistics then shows the new
// beginning.
class _tswlm__resetStatistics { public:
    enum tswlm__ObjectType type 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__resetStatisticsResponse { public: struct soap *soap; };

class _tswlm__retrieveStateChangeCounters { public: struct soap *soap; };
// A cheap way to watch the domain: the counters rise with changes, so a caller compares them with
// the last answer and asks for the objects just where a number has moved. Compare for inequality,
// as a restarted manager may count from the beginning.
class _tswlm__retrieveStateChangeCountersResponse { public:
    int uplinkEnetPortStatusCounter 1;
    int eventStatusCounter 1;
    int iclStatusCounter 1;
    int logicalResourceStatusCounter 1;
    int physicalResourceStatusCounter 1;
    int fcLogicalResourceStatusCounter 1;
    int fcPhysicalResourceStatusCounter 1;
    int fcUplinkPortChangeCounter 1;
    struct soap *soap;
};

class _tswlm__performTestAction { public:
    std::string id 1;
    std::string action 1;
    std::string param1 1;
    std::string param2 1;
    struct soap *soap;
};
class _tswlm__performTestActionResponse { public:
    std::string xml1 1;
    std::string xml2 1;
    struct soap *soap;
};

// User accounts

class _tswlm__getUsers { public: struct soap *soap; };
// The accounts come in a wrapper inside the answer, so there are two steps to the vector, and the
// first can be nil.
class _tswlm__getUsersResponse { public:
    tswlm__userInfoArray *userInfoArray nullptr 1;
    struct soap *soap;
};

// Creates an account from a name and a password. Permissions, full name and the enabled flag
// aren't part of it; modUser sets them in a second request.
class _tswlm__addUser { public:
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswlm__addUserResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// userInfo has a username of its own beside the one here: this one finds the account, the other is
// part of the data. The object replaces the account's data, so start from what getUserInfo
// returned.
class _tswlm__modUser { public:
    std::string username 1;
    tswlm__userInfo *userInfo 0;
    struct soap *soap;
};
// As with the other account requests, success shows in the call's return value.
class _tswlm__modUserResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Removes by name. disableUser keeps the account and its settings and can be undone with
// enableUser.
class _tswlm__removeUser { public:
    std::string username 1;
    struct soap *soap;
};
class _tswlm__removeUserResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Changes the same state as isEnabled in tswlm__userInfo, but without having to send the whole
// account.
class _tswlm__enableUser { public:
    std::string username 1;
    struct soap *soap;
};
class _tswlm__enableUserResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

class _tswlm__disableUser { public:
    std::string username 1;
    struct soap *soap;
};
class _tswlm__disableUserResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// The password goes by itself since tswlm__userInfo has no member for it. The old password isn't
// asked for; the right to do this comes from the session.
class _tswlm__setUserPassword { public:
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswlm__setUserPasswordResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

class _tswlm__getUserSessions { public: struct soap *soap; };
// Lists who is logged in at present, with their permissions. A user with two sessions can appear
// twice, so names aren't unique here.
class _tswlm__getUserSessionsResponse { public:
    tswlm__userSessionArray *userSessionArray nullptr 1;
    struct soap *soap;
};

// Switches the local accounts as a whole, in contrast to enableUser for one of them. With the
// database disabled, users have to come from a directory such as LDAP.
class _tswlm__enableUserDb { public: struct soap *soap; };
class _tswlm__enableUserDbResponse { public: struct soap *soap; };

class _tswlm__disableUserDb { public: struct soap *soap; };
class _tswlm__disableUserDbResponse { public: struct soap *soap; };

class _tswlm__isEnabledUserDb { public: struct soap *soap; };
// Tells whether the local accounts count at all, to be read before judging isEnabled of a single
// one.
class _tswlm__isEnabledUserDbResponse { public:
    bool enabled 1;
    struct soap *soap;
};

// Logging in and out

class _tswlm__userLogIn { public:
    std::string username 1;
    // A char pointer that may be null, while username is a string. Null sends a nil element, which
    // differs from an empty password. The text has to live until the call returns.
    char *password nullptr 1;
    // Off by default. Set it to take over from a session that holds a lock; the other session then
    // loses it.
    bool breakLockedSession 0;
    std::string fwMode 0;
    struct soap *soap;
};
// The token can be nil, so check it before reading the key. With the key, fill the header's token
// and send it with the following requests until userLogOut.
class _tswlm__userLogInResponse { public:
    tswlm__TsWlmSessionKeyToken *TsWlmSessionKeyToken nullptr 1;
    struct soap *soap;
};

// Has no members: the session to end is known from the key in the header. Without the header there
// is nothing to log out from.
class _tswlm__userLogOut { public: struct soap *soap; };
class _tswlm__userLogOutResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Asks by name, also for the caller's own account. The answer gives name, contact and permissions;
// getCurrentAccessLevel gives the permissions alone and needs no name.
class _tswlm__getUserInfo { public:
    std::string username 1;
    struct soap *soap;
};
// userInfo is optional, so a call can succeed and still bring no account.
class _tswlm__getUserInfoResponse { public:
    tswlm__userInfo *userInfo 0;
    struct soap *soap;
};

class _tswlm__getCurrentAccessLevel { public: struct soap *soap; };
// The rights of the session that asks, as four flags. The pointer is null if the element is
// absent, and then no right should be assumed.
class _tswlm__getCurrentAccessLevelResponse { public:
    tswlm__userPermissions *permissions 0;
    struct soap *soap;
};

class _tswlm__getDomainMode { public: struct soap *soap; };
// Tells who leads the domain and which interface it speaks. masterHTTPLink points to the master
// when this manager isn't the one.
class _tswlm__getDomainModeResponse { public:
    enum tswlm__WlDomainControlMode controlMode 1;
    std::string masterHTTPLink 1;
    // Name and id of the domain, the same two that showDomainOverview returns, so either can serve
    // to recognise a domain seen before.
    std::string domainName 1;
    std::string domainId 1;
    std::string localEnclosureSN 1;
    // An older manager that sends neither number reads as 1.0. With a sent 3 and 2 it would be
    // 3.2: compare the first number first and the second on a tie.
    int wsdlVersion 0 = 1;
    int wsdlSubVersion 0;
    struct soap *soap;
};

// Events

class _tswlm__registerForWlEvents { public:
    int hbTimeout 1;
    int idleTimeout 1;
    tswlm__ArrayOfWlObjectType *targets nullptr 1;
    struct soap *soap;
};
class _tswlm__registerForWlEventsResponse { public:
    std::string eventRegistrationKey 1;
    struct soap *soap;
};

class _tswlm__getWlEvents { public:
    std::string eventRegistrationKey 1;
    bool waitForEvent 0 = true;
    int maxEventCount 0 = 500;
    struct soap *soap;
};
class _tswlm__getWlEventsResponse { public:
    std::string eventRegistrationKey 1;
    std::string status 1;
    tswlm__ArrayOfWlEvents *events nullptr 1;
    struct soap *soap;
};

class _tswlm__unregisterForWlEvents { public:
    std::string eventRegistrationKey 1;
    struct soap *soap;
};
class _tswlm__unregisterForWlEventsResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Ethernet networks and uplink port sets

class _tswlm__createUnsharedEnetNetwork { public:
    tswlm__EnetNetworkConfig *config nullptr 1;
    // How the listed ports work together. A network with ports of its own needs it here, since
    // there is no port set config in the request.
    enum tswlm__EnetModuleUplinkPortSetMode mode 1;
    tswlm__ArrayOfEnetModulePortConfigIn *uplinkPorts nullptr 1;
    struct soap *soap;
};
// Two ids come back, the network's and the one in pgID. Updating and removing the network take the
// first.
class _tswlm__createUnsharedEnetNetworkResponse { public:
    std::string id 1;
    std::string pgID 1;
    struct soap *soap;
};

// Sends config, mode and ports anew for an existing network. The list is the new state, not an
// addition, so ports that shall stay are repeated.
class _tswlm__updateUnsharedEnetNetwork { public:
    tswlm__EnetNetworkConfig *config nullptr 1;
    std::string networkId 1;
    enum tswlm__EnetModuleUplinkPortSetMode mode 1;
    tswlm__ArrayOfEnetModulePortConfigIn *uplinkPorts nullptr 1;
    struct soap *soap;
};
class _tswlm__updateUnsharedEnetNetworkResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Creates a network on a port set that exists already: the config's portSetId names it, and no
// ports are given. The set comes first, through createEnetModuleUplinkPortSet.
class _tswlm__createEnetNetwork { public:
    tswlm__EnetNetworkConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__createEnetNetworkResponse { public:
    std::string id 1;
    struct soap *soap;
};

// networkId finds the network and config replaces its settings. Left-out members fall back to
// their defaults, among them the speed limits.
class _tswlm__updateEnetNetwork { public:
    tswlm__EnetNetworkConfig *config nullptr 1;
    std::string networkId 1;
    struct soap *soap;
};
class _tswlm__updateEnetNetworkResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Removes one network. The port set under a shared network stays and has a request of its own for
// removal.
class _tswlm__removeEnetNetwork { public:
    std::string id 1;
    struct soap *soap;
};
class _tswlm__removeEnetNetworkResponse { public:
    std::string id 1;
    struct soap *soap;
};

// toDepth starts at 99 here, deep enough for the model's nesting, and the four flags at false, so
// by default the request goes deep but asks for no parts. The requests for lists have no such
// defaults and send 0.
class _tswlm__showEnetNetwork { public:
    int toDepth 0 = 99;
    bool showInformation 0;
    bool showConfig 0;
    bool showStatus 0;
    bool showStatistics 0;
    std::string id 1;
    struct soap *soap;
};
// Brings the network together with what it stands on: the port set, its ports, and ports that are
// still free. Each pointer can be null, as for a network without a set.
class _tswlm__showEnetNetworkResponse { public:
    tswlm__EnetNetwork *network 0;
    tswlm__EnetModuleUplinkPortSet *portSet 0;
    tswlm__ArrayOfEnetModulePort *enetModulePorts 0;
    tswlm__ArrayOfEnetModulePort *unusedPorts 0;
    struct soap *soap;
};

// Depth and flags are required here. An untouched request sends 0 and false for all of them.
class _tswlm__showEnetNetworks { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
class _tswlm__showEnetNetworksResponse { public:
    tswlm__ArrayOfEnetNetwork *networks nullptr 1;
    struct soap *soap;
};

// Replaces the settings common to all networks, including the MAC range. Single networks and port
// sets aren't touched by this request.
class _tswlm__updateEnetNetworkCollection { public:
    tswlm__EnetNetworkCollectionConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__updateEnetNetworkCollectionResponse { public: struct soap *soap; };

class _tswlm__showEnetNetworkCollection { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
// enets has the class that logicalResourceCollection holds as enetCollection, so the same code can
// read both.
class _tswlm__showEnetNetworkCollectionResponse { public:
    tswlm__EnetNetworkCollection *enets nullptr 1;
    struct soap *soap;
};

// Step one for shared networks: the set with its ports, then the networks on it with
// createEnetNetwork and the id from the answer.
class _tswlm__createEnetModuleUplinkPortSet { public:
    tswlm__EnetModuleUplinkPortSetConfig *config nullptr 1;
    tswlm__ArrayOfEnetModulePortConfigIn *uplinkPorts nullptr 1;
    struct soap *soap;
};
class _tswlm__createEnetModuleUplinkPortSetResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Sends the ports and the config in full. A port missing from the list leaves the set.
class _tswlm__updateEnetModuleUplinkPortSet { public:
    std::string id 1;
    tswlm__ArrayOfEnetModulePortConfigIn *uplinkPorts nullptr 1;
    tswlm__EnetModuleUplinkPortSetConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__updateEnetModuleUplinkPortSetResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Shared networks refer to a set by its id. Look at hasAssociatedNetworks before removing it.
class _tswlm__removeEnetModuleUplinkPortSet { public:
    std::string id 1;
    struct soap *soap;
};
class _tswlm__removeEnetModuleUplinkPortSetResponse { public:
    std::string id 1;
    struct soap *soap;
};

// The depth is called depth here and toDepth in the plural request; the names go on the wire, so
// both are right in their place.
class _tswlm__showEnetModuleUplinkPortSet { public:
    int depth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
// The set and its ports side by side, since the set object has just the ids as text. unusedPorts
// are those that could still be added.
class _tswlm__showEnetModuleUplinkPortSetResponse { public:
    tswlm__EnetModuleUplinkPortSet *portSet 0;
    tswlm__ArrayOfEnetModulePort *enetModulePorts 0;
    tswlm__ArrayOfEnetModulePort *unusedPorts 0;
    struct soap *soap;
};

class _tswlm__showEnetModuleUplinkPortSets { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    // Narrows the answer to shared or unshared sets. ALL has to be chosen explicitly.
    enum tswlm__ShareablePortSet shareable 1;
    struct soap *soap;
};
// The sets come directly and, with their networks, inside the collection, which can be nil.
class _tswlm__showEnetModuleUplinkPortSetsResponse { public:
    tswlm__ArrayOfEnetModuleUplinkPortSet *portSets 0;
    tswlm__EnetNetworkCollection *enetNetworkCollection nullptr 1;
    struct soap *soap;
};

// SNMP

class _tswlm__updateSNMPInfo { public:
    tswlm__snmpInfo *config nullptr 1;
    struct soap *soap;
};
// An empty answer, so whether the settings took effect is seen by asking again with showSNMPInfo.
class _tswlm__updateSNMPInfoResponse { public: struct soap *soap; };

class _tswlm__showSNMPInfo { public: struct soap *soap; };
// The same object that updateSNMPInfo takes: read it, change it, adjust numTraps and send it back.
class _tswlm__showSNMPInfoResponse { public:
    tswlm__snmpInfo *info nullptr 1;
    struct soap *soap;
};

// Configuration as XML text

class _tswlm__setXmlConfig { public:
    tswlm__ArrayOfSetXmlConfigBlob *configArray nullptr 1;
    struct soap *soap;
};
class _tswlm__setXmlConfigResponse { public:
    tswlm__ArrayOfSetXmlConfigBlobResponse *cfgResponseArray nullptr 1;
    struct soap *soap;
};

class _tswlm__getXmlConfig { public:
    tswlm__ArrayOfGetXmlConfigBlob *configArray nullptr 1;
    struct soap *soap;
};
class _tswlm__getXmlConfigResponse { public:
    tswlm__ArrayOfGetXmlConfigBlobResponse *cfgResponseArray nullptr 1;
    struct soap *soap;
};

// Links between Ethernet modules, port mirroring

class _tswlm__showEnetInterConnectLinks { public:
    int depth 1;
    // These flags apply to the ports at both ends of a link, as the links themselves have no info,
    // config or status.
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
// The links with a verdict on them: connectionStatusOk says that the modules reach one another,
// redundancyStatusOk that they still would with one link less. The first can be true while the
// second is false.
class _tswlm__showEnetInterConnectLinksResponse { public:
    tswlm__ArrayOfEnetInterConnectLink *interconnects nullptr 1;
    bool connectionStatusOk 1;
    bool redundancyStatusOk 1;
    // One text for the modules without a link. It names them all, whereas the two flags just say
    // that something is wrong.
    std::string unconnectedModules 1;
    enum tswlm__OperationalStatus overallStatus 1;
    struct soap *soap;
};

// Sets up the mirror as a whole. Downlinks that aren't in the config are no longer watched.
class _tswlm__setPortMirror { public:
    tswlm__EnetPortMirrorConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__setPortMirrorResponse { public: struct soap *soap; };

class _tswlm__getPortMirror { public: struct soap *soap; };
// Brings the uplink as a full port, with states and parts, where the setting takes just a port
// config. isSupportedFw tells whether the firmware knows mirroring at all, so a disabled mirror
// and a missing ability can be told apart.
class _tswlm__getPortMirrorResponse { public:
    bool stateEnabled 1;
    tswlm__EnetModulePort *uplinkPort 0;
    tswlm__ArrayOfEnetMirrorDownlinkConfig *downlinkPorts 0;
    bool isSupportedFw 1;
    struct soap *soap;
};

// The domain

class _tswlm__showWlDomain { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    // True unless set otherwise, so bays are filtered out by default. Set it to false when the
    // list has to contain every bay.
    bool filterBays 0 = true;
    struct soap *soap;
};
// The whole domain below one pointer, which is optional: test it, then the collections, then their
// lists.
class _tswlm__showWlDomainResponse { public:
    tswlm__WlDomain *wlDomain 0;
    struct soap *soap;
};

// Changes the settings of the domain itself. The static address isn't among them and has its own
// request.
class _tswlm__updateWlDomain { public:
    tswlm__WlDomainConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__updateWlDomainResponse { public: struct soap *soap; };

// The flag and the three texts are sent together. After switching to another address the manager
// answers there, so an open connection and the endpoint in use may become invalid.
class _tswlm__updateWlDomainStaticIpSettings { public:
    bool staticIpAddressEnabled 1;
    std::string staticIpAddress 1;
    std::string staticIpMask 1;
    std::string staticIpRoute 1;
    struct soap *soap;
};
class _tswlm__updateWlDomainStaticIpSettingsResponse { public: struct soap *soap; };

// Takes the id of the domain, by which a wrong target is refused. destroyDomainAllowed in the
// domain status tells whether it would work.
class _tswlm__destroyDomain { public:
    std::string domainId 1;
    struct soap *soap;
};
class _tswlm__destroyDomainResponse { public:
    std::string id 1;
    struct soap *soap;
};

// The logical half of showWlDomain, without enclosures and servers. It is the smaller request when
// just networks, fabrics and profiles matter.
class _tswlm__showLogicalResourceCollection { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
class _tswlm__showLogicalResourceCollectionResponse { public:
    tswlm__LogicalResourceCollection *resources nullptr 1;
    struct soap *soap;
};

// checkpointNow is false unless set. The result shows in configurationCheckpointState and
// changesSinceLastCheckpoint of the domain status.
class _tswlm__checkpointState { public:
    bool checkpointNow 0;
    struct soap *soap;
};
class _tswlm__checkpointStateResponse { public: struct soap *soap; };

class _tswlm__refreshStatus { public:
    enum tswlm__ObjectType type 0 = tswlm__ObjectType__EnetModule;
    // Together with the default type EnetModule, an untouched request refreshes all Ethernet
    // modules. Another type keeps "all" and so covers all objects of that type.
    std::string id 0 = "all";
    struct soap *soap;
};
class _tswlm__refreshStatusResponse { public: struct soap *soap; };

// Restarts the web server through which the requests arrive as well, so the connection may break
// before or after the answer.
class _tswlm__resetHtmlServer { public: struct soap *soap; };
class _tswlm__resetHtmlServerResponse { public: struct soap *soap; };

// Takes up the configuration from a stale checkpoint for the given enclosure.
// staleCheckpointFilePrimaryEnclosureSN in the status tells where that file comes from.
class _tswlm__recoverStaleConfiguration { public:
    std::string enclosureId 1;
    struct soap *soap;
};
class _tswlm__recoverStaleConfigurationResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Fibre Channel modules and fabrics

class _tswlm__showFcAdjacentWlModules { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string enclosureId 1;
    struct soap *soap;
};
// Pairs of neighbouring modules for one enclosure; each entry has a module and the two bays.
class _tswlm__showFcAdjacentWlModulesResponse { public:
    tswlm__ArrayOfFcAdjacentWlModule *modules nullptr 1;
    struct soap *soap;
};

// Beyond the usual flags there are three for the lists: uplinks, downlinks and fabrics. They
// choose what hangs below the module, the others which parts the objects have.
class _tswlm__showFcWlModuleG1 { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    bool showUplinks 1;
    bool showDownlinks 1;
    bool showFabrics 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__showFcWlModuleG1Response { public:
    tswlm__FcWlModuleG1 *fcModule 0;
    struct soap *soap;
};

// The same three extra switches for all modules of an enclosure. Without them the answer is a list
// of modules with their ports left out.
class _tswlm__showFcWlModuleG1s { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string enclosureId 1;
    bool showUplinks 1;
    bool showDownlinks 1;
    bool showFabrics 1;
    struct soap *soap;
};
class _tswlm__showFcWlModuleG1sResponse { public:
    tswlm__ArrayOfFcWlModuleG1 *modules nullptr 1;
    struct soap *soap;
};

// The module is named together with its domain. isRemovable tells beforehand whether the request
// makes sense.
class _tswlm__removeFcModule { public:
    std::string id 1;
    std::string domainId 1;
    struct soap *soap;
};
class _tswlm__removeFcModuleResponse { public:
    std::string id 1;
    struct soap *soap;
};

// A request for one port has no depth, for nothing but the parts lies below it.
class _tswlm__showFcModulePort { public:
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__showFcModulePortResponse { public:
    tswlm__FcModulePort *fcPort 0;
    struct soap *soap;
};

// Defaults as for a single network: depth 99 and the flags off.
class _tswlm__showFcFabric { public:
    int toDepth 0 = 99;
    bool showInformation 0;
    bool showConfig 0;
    bool showStatus 0;
    bool showStatistics 0;
    std::string id 1;
    struct soap *soap;
};
// Null when there is no such fabric, so success of the call alone doesn't prove that one was
// found.
class _tswlm__showFcFabricResponse { public:
    tswlm__FcFabric *fabric 0;
    struct soap *soap;
};

class _tswlm__showFcFabrics { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
class _tswlm__showFcFabricsResponse { public:
    tswlm__ArrayOfFcFabric *fabrics nullptr 1;
    struct soap *soap;
};

// Changes a fabric that exists. There are requests neither for creating nor for removing one in
// this group.
class _tswlm__updateFcFabric { public:
    std::string id 1;
    tswlm__FcFabricConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__updateFcFabricResponse { public: struct soap *soap; };

// The fabrics together with the WWN ranges; showFcFabrics gives the list alone.
class _tswlm__showFcFabricCollection { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
class _tswlm__showFcFabricCollectionResponse { public:
    tswlm__FcFabricCollection *collection nullptr 1;
    struct soap *soap;
};

// Chooses the WWN range for the domain. Look at rangesLocked first, since addresses that are
// handed out tie the domain to their range.
class _tswlm__updateFcFabricCollection { public:
    tswlm__FcFabricCollectionConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__updateFcFabricCollectionResponse { public: struct soap *soap; };

// Ethernet and unknown modules

class _tswlm__showEnetWlModuleG1 { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
// One module with its ports, optional like the answers for other single objects.
class _tswlm__showEnetWlModuleG1Response { public:
    tswlm__EnetWlModuleG1 *enetModule 0;
    struct soap *soap;
};

// Goes by enclosure, so a domain with several enclosures needs one request for each, or
// showEnetModulePorts for the ports.
class _tswlm__showEnetWlModuleG1s { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string enclosureId 1;
    struct soap *soap;
};
class _tswlm__showEnetWlModuleG1sResponse { public:
    tswlm__ArrayOfEnetWlModuleG1 *modules nullptr 1;
    struct soap *soap;
};

// The counterpart of removeFcModule with the same two ids. A module that is still in use has to be
// freed first.
class _tswlm__removeEnetModule { public:
    std::string id 1;
    std::string domainId 1;
    struct soap *soap;
};
class _tswlm__removeEnetModuleResponse { public:
    std::string id 1;
    struct soap *soap;
};

// For a single port, with showStatistics as the way to its counters. Ask for them here rather than
// in a deep request, as they are the bulkiest part of a port.
class _tswlm__showEnetModulePort { public:
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__showEnetModulePortResponse { public:
    tswlm__EnetModulePort *enetModulePort 0;
    struct soap *soap;
};

class _tswlm__showEnetModulePorts { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string enclosureId 1;
    std::string moduleId 1;
    // The two filters work together: assigned by use, mode by the kind of port. Both start at 0,
    // which means assigned host ports, so a search for free uplinks has to set both.
    enum tswlm__PortAssigned assigned 1;
    enum tswlm__EnetModulePortFilterMode mode 1;
    struct soap *soap;
};
// The list is optional, so it can be null where another answer would bring an empty list.
class _tswlm__showEnetModulePortsResponse { public:
    tswlm__ArrayOfEnetModulePort *enetModulePorts 0;
    struct soap *soap;
};

// Like the requests for the other modules, though an unknown module has no ports to go down to.
class _tswlm__showUnknownModule { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__showUnknownModuleResponse { public:
    tswlm__UnknownModule *module 0;
    struct soap *soap;
};

class _tswlm__showUnknownModules { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string enclosureId 1;
    struct soap *soap;
};
// Modules that the domain sees but doesn't manage. They have to be asked for separately, as the
// other module requests leave them out.
class _tswlm__showUnknownModulesResponse { public:
    tswlm__ArrayOfUnknownModule *modules nullptr 1;
    struct soap *soap;
};

// Enclosures

class _tswlm__showEnclosure { public:
    std::string id 1;
    // How far to go below the enclosure: modules, servers and bays first, their ports further
    // down. The value is required, with 0 for an untouched request.
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    // As for the domain, true is the default, and a complete list of bays needs false.
    bool filterBays 0 = true;
    struct soap *soap;
};
// The enclosure or null. Its five lists can each be nil on top of that.
class _tswlm__showEnclosureResponse { public:
    tswlm__Enclosure *enclosure 0;
    struct soap *soap;
};

// Asks for the physical half of the domain, in the same classes that showWlDomain uses.
class _tswlm__showEnclosures { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    bool filterBays 0 = true;
    struct soap *soap;
};
class _tswlm__showEnclosuresResponse { public:
    tswlm__ArrayOfEnclosure *enclosures nullptr 1;
    struct soap *soap;
};

// Contacts an enclosure by address, with a login to the enclosure rather than to the domain
// manager. The enclosure isn't imported by this; importEnclosure follows with the id from the
// answer.
class _tswlm__findEnclosure { public:
    std::string ipAddress 1;
    std::string userName 1;
    std::string passWord 1;
    // False by default. When set, the enclosure is switched to the mode in the same step, for
    // which changeEnclosureWlMode exists as a separate request.
    bool setEnclosureMode 0;
    struct soap *soap;
};
class _tswlm__findEnclosureResponse { public:
    tswlm__Enclosure *enclosure 0;
    struct soap *soap;
};

class _tswlm__importEnclosure { public:
    std::string id 1;
    struct soap *soap;
};
class _tswlm__importEnclosureResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Switches one enclosure on or off for use by the domain. The member to look at afterwards is the
// enclosure's status.
class _tswlm__changeEnclosureWlMode { public:
    std::string enclosureId 1;
    bool enableEnclosureWlMode 1;
    struct soap *soap;
};
class _tswlm__changeEnclosureWlModeResponse { public:
    std::string id 1;
    struct soap *soap;
};

// For an enclosure of the domain whose login no longer works: address, new login and enclosure id
// in one request. Its case shows as FAILED_INVALID_CREDENTIALS in the communication status.
class _tswlm__recoverEnclosureCredentials { public:
    std::string ipAddress 1;
    std::string userName 1;
    std::string passWord 1;
    std::string enclosureID 1;
    struct soap *soap;
};
class _tswlm__recoverEnclosureCredentialsResponse { public: struct soap *soap; };

class _tswlm__setLed { public:
    enum tswlm__ObjectType type 1;
    // One text for several objects, all of the kind that type names. Objects of two kinds need two
    // requests.
    std::string ids 1;
    bool state 1;
    struct soap *soap;
};
class _tswlm__setLedResponse { public: struct soap *soap; };

// Servers and their profiles

class _tswlm__showServerBay { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
// The bay is nil if unknown, while the server in it is left out when the bay is empty. So bay
// without server is a normal answer.
class _tswlm__showServerBayResponse { public:
    tswlm__ServerBay *bay nullptr 1;
    tswlm__PhysicalServer *server 0;
    struct soap *soap;
};

class _tswlm__showServerBays { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string enclosureId 1;
    // Narrows the bays by whether they have a profile. The values about ports make no sense for
    // bays, though the type allows them.
    enum tswlm__PortAssigned assigned 1;
    bool filterBays 0 = true;
    struct soap *soap;
};
class _tswlm__showServerBaysResponse { public:
    tswlm__ArrayOfServerBay *serverBays nullptr 1;
    struct soap *soap;
};

// Has no depth; the server's ports come with it as far as the peer sends them.
class _tswlm__showPhysicalServer { public:
    std::string id 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
class _tswlm__showPhysicalServerResponse { public:
    tswlm__PhysicalServer *server 0;
    struct soap *soap;
};

// All servers across the enclosures. The enclosure of a server isn't a member of the server, so go
// through showEnclosures when it is needed.
class _tswlm__showPhysicalServers { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    bool filterBays 0 = true;
    struct soap *soap;
};
class _tswlm__showPhysicalServersResponse { public:
    tswlm__ArrayOfPhysicalServer *servers nullptr 1;
    struct soap *soap;
};

// Presses the button under a condition: expectedCurrentPowerState is what the caller believes, and
// the answer tells whether the button was pressed at all.
class _tswlm__pressServerPowerButton { public:
    std::string id 1;
    bool pressAndHold 1;
    enum tswlm__Power expectedCurrentPowerState 1;
    struct soap *soap;
};
// buttonPressed is false if the server wasn't in the expected state. Example: expecting POWER_ON
// to switch a server off, a server that is off already stays off instead of being started.
class _tswlm__pressServerPowerButtonResponse { public:
    std::string id 1;
    enum tswlm__Power powerState 1;
    bool buttonPressed 1;
    struct soap *soap;
};

// The same press without the check, so its effect depends on the state at that moment. Prefer the
// other request if someone else may act in between.
class _tswlm__setServerPowerButton { public:
    std::string id 1;
    // Holding the button cuts the power, a short press asks the operating system to shut down.
    bool pressAndHold 1;
    struct soap *soap;
};
class _tswlm__setServerPowerButtonResponse { public:
    std::string id 1;
    enum tswlm__Power powerState 1;
    struct soap *soap;
};

// One profile with wish and outcome. The answer's pointer can be nil.
class _tswlm__showServerWlProfile { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__showServerWlProfileResponse { public:
    tswlm__ServerWlProfile *profile nullptr 1;
    struct soap *soap;
};

class _tswlm__showServerWlProfiles { public:
    int toDepth 1;
    bool showInformation 1;
    bool showConfig 1;
    bool showStatus 1;
    bool showStatistics 1;
    struct soap *soap;
};
class _tswlm__showServerWlProfilesResponse { public:
    tswlm__ArrayOfServerWlProfile *profiles nullptr 1;
    struct soap *soap;
};

// The config may name a bay, and then the profile is created and assigned in one step.
class _tswlm__createServerWlProfile { public:
    tswlm__ServerWlProfileConfig *config nullptr 1;
    struct soap *soap;
};
class _tswlm__createServerWlProfileResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Replaces the config of the profile. Connections that are left out are gone afterwards, so read,
// change and send back the whole object.
class _tswlm__updateServerWlProfile { public:
    tswlm__ServerWlProfileConfig *config nullptr 1;
    std::string id 1;
    struct soap *soap;
};
class _tswlm__updateServerWlProfileResponse { public:
    std::string id 1;
    struct soap *soap;
};

// A profile sits on a server bay; removing it takes the networks from that server. Whether that
// needs the server to be off is told by requiresPwrOff.
class _tswlm__removeServerWlProfile { public:
    std::string id 1;
    struct soap *soap;
};
class _tswlm__removeServerWlProfileResponse { public:
    std::string id 1;
    struct soap *soap;
};

// Moves a profile without touching its settings. The meaning of targetId depends on location, so
// the two have to fit together.
class _tswlm__assignServerWlProfile { public:
    std::string profileId 1;
    std::string targetId 1;
    bool location 1;
    struct soap *soap;
};
class _tswlm__assignServerWlProfileResponse { public: struct soap *soap; };

// Adds a range of MAC addresses given by its two ends. selected makes it the one in use, without a
// second request.
class _tswlm__addMacUserPool { public:
    std::string start 1;
    std::string end 1;
    bool selected 1;
    struct soap *soap;
};
class _tswlm__addMacUserPoolResponse { public: struct soap *soap; };

// Differs from the request for adding by the number of an existing range. It is an int here, as in
// tswlm__ServerWlPersonalityRange.
class _tswlm__updateMacUserPool { public:
    std::string start 1;
    std::string end 1;
    bool selected 1;
    int id 1;
    struct soap *soap;
};
class _tswlm__updateMacUserPoolResponse { public: struct soap *soap; };

// The same for WWNs. The members are equal to those for MAC ranges, so the class alone decides
// which kind of address the texts are taken for.
class _tswlm__addWwnUserPool { public:
    std::string start 1;
    std::string end 1;
    bool selected 1;
    struct soap *soap;
};
class _tswlm__addWwnUserPoolResponse { public: struct soap *soap; };

// Changing a range that is in use can be refused; rangesLocked of the fabric collection tells
// that.
class _tswlm__updateWwnUserPool { public:
    std::string start 1;
    std::string end 1;
    bool selected 1;
    int id 1;
    struct soap *soap;
};
class _tswlm__updateWwnUserPoolResponse { public: struct soap *soap; };


// -----------------------------------------------------------------------------------------------------------
// Resource domain: the newer view of the domain, as settings and as managed objects.

// Fibre Channel ports and fabrics

class tswld__CommonLogicalAttributes { public:
    std::string id 1;
    // The three states again, now with tswld types throughout. Logical objects of this model hold
    // them behind the pointer commonAttrs instead of as members of their own.
    enum tswld__OperationalStatus overallStatus 1;
    enum tswld__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    struct soap *soap;
};

// A Fibre Channel port in the newer model. Settings, place and state are in one flat class instead
// of the parts info, status and config.
class tswld__FcModulePort { public:
    std::string id 1;
    tswld__FcPortConfig *configuration nullptr 1;
    std::string portLabel 1;
    std::string enclosureName 1;
    std::string enclosureId 1;
    int ioModuleBay 1;
    std::string ioModuleId 1;
    int portNumber 1;
    enum tswld__FcPortSpeed currentSpeed 1;
    enum tswld__FcPortStatus portConnectStatus 1;
    enum tswld__LedStatus portUnitId 1;
    // From here on pointers are used: profile, fabric and server are absent for a port that has
    // none. The older tswlm__FcModulePortStatus had to send empty text in that case.
    std::string *profileId 0;
    std::string *profileName 0;
    std::string *fabricId 0;
    std::string *fabricName 0;
    std::string *physicalServerFcPortId 0;
    std::string *physicalServerId 0;
    int *physicalServerBay 0;
    std::string *fcPortUplinkId 0;
    std::string *fcPortDownlinkIds 0;
    struct soap *soap;
};

// Lists of this model carry full_list before their items. It lets a sender tell a complete list
// from an excerpt; false is the default, so mark a complete one. This matters in settings, where
// objects missing from a complete list can be taken as removed.
class tswld__ArrayOfFcModulePort { public:
    bool full_list 0;
    std::vector<tswld__FcModulePort *> port 0;
    struct soap *soap;
};

// A logical port joins physical ports of modules. States, settings and the ports behind it are
// three separate pointers.
class tswld__FcLogicalPort { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__FcLogicalPortConfig *portConfiguration nullptr 1;
    // The spelling is the element's name on the wire and has to be kept.
    tswld__ArrayOfFcModulePort *mudulePorts 0;
    struct soap *soap;
};

class tswld__ArrayOfFcLogicalPort { public:
    bool full_list 0;
    std::vector<tswld__FcLogicalPort *> logicalPort 0;
    struct soap *soap;
};

// A fabric with its states, its settings and its logical ports. The settings hold the same ports
// again, but just as far as they can be configured.
class tswld__FcFabric { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__FcFabricConfig *configuration nullptr 1;
    tswld__ArrayOfFcLogicalPort *logicalPorts 0;
    struct soap *soap;
};

class tswld__ArrayOfFcFabric { public:
    bool full_list 0;
    std::vector<tswld__FcFabric *> fcFabric 0;
    struct soap *soap;
};

// Object types and users

class tswld__ArrayOfWlObjectType { public:
    std::vector<enum tswld__WlObjectType> type 0;
    // The list of kinds that an event registration asks for. The enum values are stored in the
    // vector directly.
    struct soap *soap;
};

// The flags of tswlm__userPermissions under a type of the newer model. There is a third class with
// the same four, tswld__userPermissions, so copying goes member by member.
class tswld__UserAccessPermissions { public:
    bool domainAdministrator 1;
    bool networkAdministrator 1;
    bool storageAdministrator 1;
    bool serverAdministrator 1;
    struct soap *soap;
};

// An account as a setting. All members are pointers, so a change can contain just what shall
// change. In contrast to tswlm__userInfo a password can go with it; it is null where it isn't to
// be told or changed.
class tswld__UserConfig { public:
    std::string *id 0;
    std::string *displayName 0;
    std::string *password 0;
    std::string *fullName 0;
    std::string *contact 0;
    // Null, false and true are three different statements: not mentioned, disabled, enabled.
    // Testing the pointer alone tells just that it was mentioned.
    bool *enabled 0;
    tswld__UserAccessPermissions *permissions 0;
    struct soap *soap;
};

class tswld__ArrayOfUserConfig { public:
    bool full_list 0;
    std::vector<tswld__UserConfig *> user 0;
    struct soap *soap;
};

// Fibre Channel settings

class tswld__ArrayOfFcPortConfig { public:
    bool full_list 0;
    std::vector<tswld__FcPortConfig *> port 0;
    struct soap *soap;
};

// A port's settings, reduced to the speed. Null leaves the speed as it is, which DISABLED, the
// value 0, does not.
class tswld__FcPortConfig { public:
    enum tswld__FcPortSpeedConfig *speed 0;
    struct soap *soap;
};

// The id is required, since it decides which logical port the settings are for; the settings
// themselves can be missing.
class tswld__FcLogicalPortConfig { public:
    std::string id 1;
    tswld__FcPortConfig *port 0;
    struct soap *soap;
};

class tswld__ArrayOfFcLogicalPortConfig { public:
    bool full_list 0;
    std::vector<tswld__FcLogicalPortConfig *> logicalPort 0;
    struct soap *soap;
};

// A fabric as a setting. ioBay is a plain int among pointers and thus written in any case; a
// forgotten bay goes out as 0.
class tswld__FcFabricConfig { public:
    std::string *id 0;
    std::string *displayName 0;
    int ioBay 1;
    tswld__ArrayOfFcLogicalPortConfig *logicalPorts 0;
    std::string *ulmData 0;
    struct soap *soap;
};

class tswld__ArrayOfFcFabricConfig { public:
    bool full_list 0;
    std::vector<tswld__FcFabricConfig *> fabric 0;
    struct soap *soap;
};

// Settings common to all Fibre Channel modules. fcSnmp has the same class as the Ethernet side's
// enetSnmp, but the two are configured separately.
class tswld__FcCommonConfig { public:
    bool *smisEnabled 0;
    tswld__SnmpConfig *fcSnmp 0;
    struct soap *soap;
};

// WWN pools of this one domain. The pool in use is named by type and number; the ranges a user has
// defined come as a list, so both can be set in one request.
class tswld__FcCommonUniqueConfig { public:
    tswld__ArrayOfHwAddressPool *fcUserDefinedHwAddressPools 0;
    enum tswld__HwAddressPoolType *fcHwAddressPoolType 0;
    int *fcHwAddressPoolId 0;
    struct soap *soap;
};

// Ethernet and domain settings

class tswld__EnetCommonConfig { public:
    bool *fastMacCacheFailoverEnabled 0;
    int *macCacheRefreshInterval 0;
    bool *igmpSnoopingEnabled 0;
    int *igmpIdleTimeoutInterval 0;
    tswld__SnmpConfig *enetSnmp 0;
    // The last two members are plain bools, which are written every time. Setting another member
    // while these stay at false would switch them off, so copy them from the present settings.
    bool allowVlanMapping 0;
    bool forceSusLinkage 0;
    struct soap *soap;
};

// Concerns the display of bays and nothing else. The bool is required.
class tswld__DomainCommonConfig { public:
    bool showDoubleDenseDeviceBays 1;
    struct soap *soap;
};

// The MAC side of the pool choice, built like tswld__FcCommonUniqueConfig.
class tswld__EnetCommonUniqueConfig { public:
    tswld__ArrayOfHwAddressPool *enetUserDefinedHwAddressPools 0;
    enum tswld__HwAddressPoolType *enetHwAddressPoolType 0;
    int *enetHwAddressPoolId 0;
    struct soap *soap;
};

// An uplink set as a setting. Its mode and the modes of its ports have to fit; see the group of
// FAILOVER errors in the change status.
class tswld__EnetUplinkSetConfig { public:
    std::string *id 0;
    std::string *displayName 0;
    enum tswld__EnetUplinkSetAggregationMode *portSetMode 0;
    tswld__ArrayOfEnetPortConfig *ports 0;
    std::string *ulmData 0;
    struct soap *soap;
};

// Two sets belong in one list when they are to be changed together. full_list then says whether
// the sets not mentioned shall stay.
class tswld__ArrayOfEnetUplinkSetConfig { public:
    bool full_list 0;
    std::vector<tswld__EnetUplinkSetConfig *> uplinkSet 0;
    struct soap *soap;
};

// A network with uplink ports of its own. It therefore has a mode and a port list, which
// tswld__SharedEnetNetworkConfig replaces by the id of a set.
class tswld__EnetNetworkConfig { public:
    std::string *id 0;
    std::string *displayName 0;
    bool *enabled 0;
    enum tswld__EnetUplinkSetAggregationMode *portSetMode 0;
    // Passes the state of the uplinks on to the servers' ports. The change status refuses it for a
    // network without ports.
    bool *smartLink 0;
    tswld__ArrayOfEnetPortConfig *ports 0;
    std::string *ulmData 0;
    // Written every time, unlike the pointers above, and false by default. A change that leaves it
    // out of account makes a private network an open one.
    bool privateNetwork 0;
    bool enableVlanTunneling 0;
    struct soap *soap;
};

// A network on a shared uplink set. portSetId and uplinkVLANId place it there and are both
// required, since without them the traffic couldn't be told apart from that of its neighbours.
class tswld__SharedEnetNetworkConfig { public:
    std::string *id 0;
    std::string *displayName 0;
    bool *enabled 0;
    bool *smartLink 0;
    // Marks the network for untagged traffic. Among the networks of one set it can be true once.
    bool *nativeNetwork 0;
    int uplinkVLANId 1;
    std::string portSetId 1;
    std::string *ulmData 0;
    bool privateNetwork 0;
    struct soap *soap;
};

// Ports of a set or a network. As a partial list it would change the named ports, as a full one it
// would also drop the others.
class tswld__ArrayOfEnetPortConfig { public:
    bool full_list 0;
    std::vector<tswld__EnetPortConfig *> port 0;
    struct soap *soap;
};

// The id chooses the port; the four settings are pointers and can be left out one by one.
// trunkingMode can't be left out for a FAILOVER set.
class tswld__EnetPortConfig { public:
    std::string id 1;
    bool *enabled 0;
    enum tswld__EnetPortSpeedConfig *speed 0;
    enum tswld__EnetPortTrunkingModeConfig *trunkingMode 0;
    enum tswld__EnetPortDuplexModeConfig *duplexMode 0;
    struct soap *soap;
};

// Plain texts, used for MAC addresses in one place and for WWNs in another. The class doesn't say
// which, so the member that holds it has to.
class tswld__ArrayOfHwAddress { public:
    std::vector<std::string> address 1;
    struct soap *soap;
};

// One network with the VLAN number under which the server sees it on this connection. That number
// may differ from the one on the uplink.
class tswld__vNetVlanPair { public:
    std::string networkId 1;
    int vlanId 1;
    struct soap *soap;
};

// The networks of one connection: at most one without a tag, named by untaggedNetworkId, and the
// others as pairs. With networks A untagged and B under 20, the text holds A and the vector one
// pair of B and 20.
class tswld__ArrayOfvNetVlanPairs { public:
    std::string untaggedNetworkId 1;
    std::vector<tswld__vNetVlanPair *> vNetVlanPairs 0;
    struct soap *soap;
};

// Several networks on one server port. Both models use this class, so a list read through one can
// be written through the other.
class tswld__SharedServerDownlinks { public:
    std::string linkedSusId 0;
    tswld__ArrayOfvNetVlanPairs *sharedNetworks nullptr 1;
    struct soap *soap;
};

// Settings of server profiles

class tswld__EnetWlProfileConnectionConfig { public:
    int portNumber 1;
    std::string networkID 1;
    enum tswld__PxeBootSetting pxeSetting 1;
    // Goes with macs, which EXTERNALLY_DEFINED needs. With the other two types the pointer stays
    // null.
    enum tswld__HwAddressAssignmentType enetHwAddressAssignmentType 1;
    tswld__ArrayOfHwAddress *macs 0;
    // When set, it replaces the single networkID; that one is required and still written.
    tswld__SharedServerDownlinks *multipleNetworks 0;
    struct soap *soap;
};

// full_list is true by default here, unlike in most lists: the connections of a profile are meant
// as a whole. Sending one connection without changing the flag says that the profile has just that
// one.
class tswld__ArrayOfEnetWlProfileConnectionConfig { public:
    bool full_list 0 = true;
    std::vector<tswld__EnetWlProfileConnectionConfig *> connection 0;
    struct soap *soap;
};

// A profile as a setting, with Ethernet and Fibre Channel connections. iSCSI and FCoE connections
// aren't part of it; they have classes of their own and appear in tswld__ServerWlProfile.
class tswld__ServerWlProfileConfig { public:
    std::string *id 0;
    std::string *displayName 0;
    // Null says nothing about the bay, so a profile can be changed without moving it.
    std::string *serverBayId 0;
    tswld__ArrayOfEnetWlProfileConnectionConfig *enetConnections 0;
    tswld__ArrayOfFcWlProfileConnectionConfig *fcConnections 0;
    std::string *ulmData 0;
    struct soap *soap;
};

class tswld__ArrayOfServerWlProfileConfig { public:
    bool full_list 0;
    std::vector<tswld__ServerWlProfileConfig *> profile 0;
    struct soap *soap;
};

// One Fibre Channel connection. opSpeed is a plain enum whose 0 means DISABLED, so it has to be
// set for a connection that shall work.
class tswld__FcWlProfileConnectionConfig { public:
    int portNumber 1;
    std::string fabricID 1;
    int connectionBay 1;
    enum tswld__FcPortSpeedConfig opSpeed 1;
    enum tswld__FcBootPriorityModeConfig bootPriority 1;
    std::string bootPortWWN 1;
    // A number here and a text in the older model. The value 0 is a valid LUN, so it can't show
    // that none was chosen; bootPriority does that.
    int bootLun 1;
    enum tswld__HwAddressAssignmentType fcHwAddressAssignmentType 1;
    tswld__ArrayOfHwAddress *wwns 0;
    // One to eight targets: at least one element is expected, though the vector can be empty in
    // C++. The older model wraps the same targets in a list class and allows none.
    std::vector<tswld__FcBootTargetConfig *> bootTargetConfigs 1:8;
    // One to seventeen initiators, against none to seventeen in the older model. Code that
    // converts from there may have to add an entry.
    std::vector<tswld__FcInitiatorConfig *> initiatorConfigs 1:17;
    enum tswld__FcTopology *topology 0;
    struct soap *soap;
};

// The second list with full_list true by default, for the same reason as the Ethernet connections.
class tswld__ArrayOfFcWlProfileConnectionConfig { public:
    bool full_list 0 = true;
    std::vector<tswld__FcWlProfileConnectionConfig *> connection 0;
    struct soap *soap;
};

// Remote logs and other settings of one domain alone

class tswld__RemoteLogConfig { public:
    int index 1;
    // Address of a log host, with addressType to say how it is written. Up to the switch at the
    // end all members are plain, so an entry is complete or not there at all.
    std::string host 1;
    std::string addressType 1;
    enum tswld__Transport transport 1;
    // Required and 0 when left alone: the usual port of the chosen transport isn't filled in here.
    int port 1;
    enum tswld__Security security 1;
    enum tswld__LogSeverity severity 1;
    enum tswld__TimeFormat timeformat 1;
    // Keeps an entry while nothing is sent to it. It has no default beyond false, so a new target
    // starts switched off.
    bool enable 1;
    struct soap *soap;
};

class tswld__ArrayOfRemoteLogConfig { public:
    bool full_list 0;
    std::vector<tswld__RemoteLogConfig *> destinations 0;
    struct soap *soap;
};

// Gives a module a host name. The guid is required, as it is what chooses the module.
class tswld__CommonIOModuleConfig { public:
    std::string guid 1;
    std::string hostname 1;
    struct soap *soap;
};

class tswld__ArrayOfCommonIOModuleConfig { public:
    bool full_list 0;
    std::vector<tswld__CommonIOModuleConfig *> configs 0;
    struct soap *soap;
};

// Settings that belong to a single domain and make no sense when copied to another: its name,
// addresses, log targets and module names. The base settings hold what several domains can share.
class tswld__CommonUniqueConfig { public:
    std::string *ulmData 0;
    std::string *name 0;
    // The IPv4 group, of four members; the IPv6 group further down is switched separately. Null
    // leaves a setting alone, false switches the static address off.
    bool *staticIpAddressEnabled 0;
    std::string *staticIpAddress 0;
    std::string *staticIpMask 0;
    std::string *staticIpRoute 0;
    tswld__ArrayOfRemoteLogConfig *remotelogtargets 0;
    tswld__ArrayOfCommonIOModuleConfig *commonIOModuleConfigs 0;
    bool *wlemOffline 0;
    bool *staticIpv6AddressEnabled 0;
    std::string *staticIpv6Address 0;
    // The length of the prefix takes the place of the mask in the IPv4 group.
    int *staticIpv6AddressPrefixLen 0;
    std::string *staticIpv6Route 0;
    struct soap *soap;
};

// Three blocks, for the domain itself, Ethernet and Fibre Channel. getWlUniqueConfiguration
// returns it and setWlUniqueConfiguration takes it back; a null block isn't touched.
class tswld__DomainUniqueConfig { public:
    std::string *version 0;
    tswld__CommonUniqueConfig *commonUniqueConfig 0;
    tswld__EnetCommonUniqueConfig *enetUniqueConfig 0;
    tswld__FcCommonUniqueConfig *fcUniqueConfig 0;
    struct soap *soap;
};

// SNMP, networks, address pools

class tswld__TrapConfig { public:
    std::string ipAddress 1;
    std::string community 1;
    struct soap *soap;
};

class tswld__ArrayOfTrapConfig { public:
    bool full_list 0;
    std::vector<tswld__TrapConfig *> trap 0;
    struct soap *soap;
};

// Used twice, for the Ethernet and for the Fibre Channel modules. The community and the trap list
// are optional here; in the older model, all texts are written every time.
class tswld__SnmpConfig { public:
    bool *enabled 0;
    std::string *sysContact 0;
    std::string *roCommunity 0;
    tswld__ArrayOfTrapConfig *traps 0;
    struct soap *soap;
};

// Kept apart from the list of unshared networks although both name their items enetNetwork: the
// item classes differ, and the list around them decides which one is read.
class tswld__ArrayOfSharedEnetNetworkConfig { public:
    bool full_list 0;
    std::vector<tswld__SharedEnetNetworkConfig *> enetNetwork 0;
    struct soap *soap;
};

class tswld__ArrayOfEnetNetworkConfig { public:
    bool full_list 0;
    std::vector<tswld__EnetNetworkConfig *> enetNetwork 0;
    struct soap *soap;
};

// A range from start to end, both as text. poolID is a pointer since a new pool doesn't have a
// number yet.
class tswld__HwAddressPool { public:
    enum tswld__HwAddressPoolType poolType 1;
    std::string start 1;
    std::string end 1;
    int *poolID 0;
    struct soap *soap;
};

class tswld__ArrayOfHwAddressPool { public:
    bool full_list 0;
    std::vector<tswld__HwAddressPool *> hwAddressPool 0;
    struct soap *soap;
};

// The whole configuration

class tswld__DomainConfig { public:
    tswld__DomainBaseConfig *baseConfig 0;
    tswld__DomainUniqueConfig *uniqueConfig 0;
    tswld__DomainProfilesConfig *profilesConfig 0;
    tswld__DomainUsersConfig *usersConfig 0;
    struct soap *soap;
};

// The profiles as a group with a version of its own, as the base and users settings have.
class tswld__DomainProfilesConfig { public:
    std::string version 1;
    tswld__ArrayOfServerWlProfileConfig *profiles 0;
    struct soap *soap;
};

// The local accounts as a group. Those of LDAP and RADIUS appear as groups in the access settings
// instead.
class tswld__DomainUsersConfig { public:
    std::string version 1;
    tswld__ArrayOfUserConfig *users 0;
    struct soap *soap;
};

// The shareable part of the configuration: uplink sets, networks, fabrics and access. version
// tells by which rules the content is to be read. The blocks are optional, and a missing one makes
// no statement, whereas an empty list marked as full does.
class tswld__DomainBaseConfig { public:
    std::string version 1;
    // Describes the modules that the settings were made for. A mismatch with the target domain has
    // its own error in the change status.
    std::string *ioSignature 0;
    tswld__DomainCommonConfig *domainCommonConfig 0;
    tswld__EnetCommonConfig *enetCommonConfig 0;
    tswld__FcCommonConfig *fcCommonConfig 0;
    tswld__AccessConfig *accessConfig 0;
    tswld__ArrayOfEnetUplinkSetConfig *uplinkSets 0;
    // Shared and unshared networks are two lists. Shared ones refer to uplinkSets by id, so a
    // domain built from this object needs the sets before the networks.
    tswld__ArrayOfSharedEnetNetworkConfig *sharedNetworks 0;
    tswld__ArrayOfEnetNetworkConfig *networks 0;
    tswld__ArrayOfFcFabricConfig *fabrics 0;
    struct soap *soap;
};

// Access: LDAP, RADIUS, TACACS, roles, passwords, certificates

class tswld__LDAPConfig { public:
    bool ldapEnabled 1;
    // Without a schema extension, rights come from the groups in tswld__ArrayOfLDAPGroups; with
    // it, targetDN names the object in the directory that holds them.
    bool ntAccountMatching 1;
    bool useSchemaExt 1;
    std::string targetDN 1;
    std::string ldapHost 1;
    int ldapPort 1;
    std::string searchContext1 1;
    // Three places to search for a user, always written, so an unused one goes out without
    // content.
    std::string searchContext2 1;
    std::string searchContext3 1;
    struct soap *soap;
};

// A main server and a backup with the same four members each. radiusEnabled holds for both; there
// is no separate switch for the backup.
class tswld__RADIUSConfig { public:
    bool radiusEnabled 1;
    std::string radiusHost 1;
    int radiusPort 1;
    // Shared by client and server, not a user's password. Since it is required, an object that was
    // read may not contain the real one; check before sending it back.
    std::string radiusSecret 1;
    int radiusTimeout 1;
    std::string radiusBackupHost 1;
    int radiusBackupPort 1;
    std::string radiusBackupSecret 1;
    int radiusBackupTimeout 1;
    struct soap *soap;
};

// Built like the RADIUS settings, with one more switch at the end for accounting.
class tswld__TACACSConfig { public:
    bool tacacsEnabled 1;
    std::string tacacsHost 1;
    int tacacsPort 1;
    std::string tacacsSecret 1;
    int tacacsTimeout 1;
    std::string tacacsBackupHost 1;
    int tacacsBackupPort 1;
    std::string tacacsBackupSecret 1;
    int tacacsBackupTimeout 1;
    bool tacacsLoggingEnabled 1;
    struct soap *soap;
};

// Gives rights to the members of a directory group. The permissions can be nil, so check before
// reading a flag.
class tswld__LDAPGroup { public:
    std::string groupName 1;
    std::string groupDescription 1;
    tswld__UserAccessPermissions *permissions nullptr 1;
    struct soap *soap;
};

class tswld__ArrayOfLDAPGroups { public:
    bool full_list 0;
    std::vector<tswld__LDAPGroup *> group 0;
    struct soap *soap;
};

// One extra right and whether it is granted. isEnabled is false by default, so naming an operation
// alone doesn't grant it.
class tswld__OperationConfig { public:
    enum tswld__OperationType operationType 1;
    bool isEnabled 0;
    struct soap *soap;
};

class tswld__ArrayOfOperationConfig { public:
    std::vector<tswld__OperationConfig *> operationList 0;
    struct soap *soap;
};

// The extra rights of one role. Operations not named in the list aren't said to be forbidden; they
// just aren't mentioned.
class tswld__RoleOperationConfig { public:
    enum tswld__RoleType roleType 1;
    tswld__ArrayOfOperationConfig *operationList 0;
    struct soap *soap;
};

class tswld__ArrayOfRoleOperationConfigs { public:
    bool full_list 0;
    std::vector<tswld__RoleOperationConfig *> operationCfgList 0;
    struct soap *soap;
};

// The order in which login methods are asked, one entry for each, with up to 6 in all.
class tswld__ArrayOfRoleConfigs { public:
    bool full_list 0;
    std::vector<tswld__RoleConfig *> config 0:6;
    struct soap *soap;
};

class tswld__ArrayOfRADIUSGroups { public:
    bool full_list 0;
    std::vector<tswld__RADIUSGroup *> group 0;
    struct soap *soap;
};

// The same three members as for an LDAP group, in a separate type, so the two lists can't be mixed
// up.
class tswld__RADIUSGroup { public:
    std::string groupName 1;
    std::string groupDescription 1;
    tswld__UserAccessPermissions *permissions nullptr 1;
    struct soap *soap;
};

// Both members are plain: switching the rule on also sends the minimum length, 0 if nobody set it.
class tswld__StrongPasswordConfig { public:
    bool enabled 1;
    int minimumLength 1;
    struct soap *soap;
};

class tswld__RoleConfig { public:
    std::string roleName 1;
    // A text, though its name speaks of an order. Convert it before sorting, or "10" comes before
    // "2".
    std::string order 1;
    struct soap *soap;
};

// The certificates themselves as text, in a vector of strings without a class for the single one.
class tswld__ArrayOfCertificateConfig { public:
    bool full_list 0;
    std::vector<std::string> cert 0;
    struct soap *soap;
};

// Everything that decides who may log in. The blocks are optional, so a change to RADIUS doesn't
// have to repeat LDAP. Be careful to keep one way in: with localUsersEnabled false and no
// directory working, nobody can log in.
class tswld__AccessConfig { public:
    tswld__LDAPConfig *ldapCfg 0;
    tswld__RADIUSConfig *radiusCfg 0;
    tswld__TACACSConfig *tacacsCfg 0;
    tswld__ArrayOfRoleConfigs *roleCfgs 0;
    tswld__ArrayOfLDAPGroups *ldapGroups 0;
    tswld__ArrayOfRADIUSGroups *radiusGroups 0;
    bool *localUsersEnabled 0;
    // Null means not told; NONE is a value of its own and a different statement.
    enum tswld__PrimaryLoginMethod *primaryLoginMethod 0;
    tswld__ArrayOfCertificateConfig *ldapCerts 0;
    enum tswld__SSLStrength *sslStrength 0;
    tswld__StrongPasswordConfig *strongPasswordCfg 0;
    tswld__ArrayOfRoleOperationConfigs *roleOperations 0;
    struct soap *soap;
};

// Events

class tswld__WlEvent { public:
    std::string objectId 1;
    // An event tells what changed but not how: changeType and targetType say what to ask for next.
    // The order of the members differs from the older event class, which matters to a strict
    // reader of the XML.
    std::string id 1;
    enum tswld__WlEventChangeType changeType 1;
    enum tswld__WlObjectType targetType 1;
    // The object around the changed one, which the older event lacks. It is what remains to look
    // up after a deletion.
    std::string containerId 1;
    struct soap *soap;
};

class tswld__ArrayOfWlEvents { public:
    std::vector<tswld__WlEvent *> event 0;
    struct soap *soap;
};

// Servers and enclosures

class tswld__EnetServerPort { public:
    int portNumber 1;
    // The ports of a server in the newer model are flat: no states, no parts. Their position on
    // the module is given by ioModuleBay and ioModulePort.
    std::string model 1;
    enum tswld__ServerPortAdapterLocation adapterLocation 1;
    std::string ioModulePortId 1;
    int ioModuleBay 1;
    int ioModulePort 1;
    // The connection that uses the port, and the network. Both are plain strings and sent also for
    // an unused port.
    std::string enetWlProfileConnectionID 1;
    std::string networkID 1;
    struct soap *soap;
};

class tswld__ArrayOfEnetServerPort { public:
    std::vector<tswld__EnetServerPort *> port 0;
    struct soap *soap;
};

// Differs from the Ethernet port in the last two members, which name a Fibre Channel connection
// and a fabric.
class tswld__FcServerPort { public:
    int portNumber 1;
    std::string model 1;
    enum tswld__ServerPortAdapterLocation adapterLocation 1;
    std::string ioModulePortId 1;
    int ioModuleBay 1;
    int ioModulePort 1;
    std::string fcWlProfileConnectionID 1;
    std::string fabricID 1;
    struct soap *soap;
};

class tswld__ArrayOfFcServerPort { public:
    std::vector<tswld__FcServerPort *> port 0;
    struct soap *soap;
};

// Joins bay, server and profile by their ids, and repeats the facts of the server that decide
// about an assignment. A free bay that fits is found here without loading the servers.
class tswld__DeviceBay { public:
    std::string id 1;
    std::string enclosureId 1;
    std::string physicalServerId 1;
    std::string profileId 1;
    int bay 1;
    bool supportsProfiles 1;
    // When true, the server has to be switched off before a profile is assigned or taken away.
    bool requiresPwrOff 1;
    std::string productName 1;
    // A text in this model, where the older one has tswlm__Power. There is no enum to compare with
    // here, so compare the string.
    std::string powerState 1;
    enum tswld__FkReportedDeviceStatus fkReportedStatus 1;
    struct soap *soap;
};

// A server as one flat object. It has its real and its virtual identity side by side.
class tswld__PhysicalServer { public:
    std::string id 1;
    int version 1;
    // A number of the byte type, like width, height and numOfCpus; convert it for output.
    xsd__byte bay 1;
    xsd__byte width 1;
    xsd__byte height 1;
    std::string productName 1;
    std::string partNumber 1;
    std::string serialNumber 1;
    // Shown to the operating system in place of serialNumber if a profile gives one; virtualUuid
    // does the same for uuid. Match inventory by the real pair.
    std::string virtualSerialNumber 1;
    std::string serverName 1;
    std::string osName 1;
    std::string assetTag 1;
    std::string romVersion 1;
    xsd__byte numOfCpus 1;
    int memory 1;
    std::string powerState 1;
    std::string uid 1;
    enum tswld__FkReportedDeviceStatus fkReportedStatus 1;
    std::string uuid 1;
    std::string virtualUuid 1;
    bool supportsProfiles 1;
    bool requiresPwrOff 1;
    tswld__ArrayOfEnetServerPort *enetPorts 0;
    tswld__ArrayOfFcServerPort *fcPorts 0;
    struct soap *soap;
};

class tswld__ArrayOfPhysicalServer { public:
    std::vector<tswld__PhysicalServer *> server 0;
    struct soap *soap;
};

// The enclosure in the newer model. The first members are required, the rest are pointers that
// depend on what was asked and on what the peer knows.
class tswld__Enclosure { public:
    std::string id 1;
    std::string name 1;
    std::string uuid 1;
    std::string serialNumber 1;
    int numberOfDeviceBays 1;
    int numberOfIoBays 1;
    bool doubleDenseDeviceBaysInUse 1;
    bool supportsDoubleDenseDeviceBays 1;
    bool singleDenseDeviceBaysInUse 1;
    bool removable 1;
    // Names what keeps the enclosure in use; look at removable for the plain answer.
    std::string inUseById 1;
    std::string *fkIp1 0;
    std::string *fkIp2 0;
    // States behind pointers, in contrast to the other classes: an enclosure that isn't imported
    // may have none. Check for null before comparing.
    enum tswld__OperationalStatus *overallStatus 0;
    enum tswld__OperationalStatus *wlOperationalStatus 0;
    std::string *productPartNumber 0;
    std::string *productName 0;
    std::string *productAssetTag 0;
    std::string *productManufacturer 0;
    std::string *chassisSparePartNumber 0;
    std::string *timeZone 0;
    std::string *rackName 0;
    enum tswld__ImportStatus *importStatus 0;
    enum tswld__FkReportedDeviceStatus *fkReportedStatus 0;
    enum tswld__CommStatus *commStatus 0;
    enum tswld__ManagedStatus *managedStatus 0;
    // Modules by kind in three lists as in the older model. Device bays and servers aren't among
    // them; they come in lists of their own, related by enclosureId.
    tswld__ArrayOfEnetWlModuleG1 *enetWlModuleG1s 0;
    tswld__ArrayOfFcWlModuleG1 *fcWlModuleG1s 0;
    tswld__ArrayOfUnknownModule *unknownModules 0;
    // IPv6 addresses of the two controllers, beside the IPv4 ones in fkIp1 and fkIp2. With a
    // domain in pure IPv6 mode, these are the ones to try.
    std::string *ipv6Fk1 0;
    std::string *ipv6Fk2 0;
    struct soap *soap;
};

class tswld__ArrayOfEnclosure { public:
    std::vector<tswld__Enclosure *> enclosure 0;
    struct soap *soap;
};

// The bays of one or several enclosures in one list; enclosureId in the entries separates them.
class tswld__ArrayOfDeviceBay { public:
    std::vector<tswld__DeviceBay *> bay 0;
    struct soap *soap;
};

// What became of configuration changes

class tswld__ConfigurationObjectStatus { public:
    std::string id 1;
    // Name and type tell the object in words, for a new object that has no id the caller could
    // know.
    std::string name 1;
    enum tswld__ObjectType type 1;
    std::string changeDescription 1;
    enum tswld__XMLConfigurationObjectChangeAction Action 1;
    // Action and Status have to be read together: ADDED with an error status is an addition that
    // failed. The capital letters belong to the element names.
    enum tswld__XMLConfigurationObjectChangeStatus Status 1;
    // The object that stood in the way, if it isn't the one being changed, such as the profile
    // that uses a network. Type and id form a pair, and so do the alternate ones.
    std::string *errorTargetId 0;
    enum tswld__ObjectType *errorTargetType 0;
    std::string *alternateTargetId 0;
    enum tswld__ObjectType *alternateTargetType 0;
    struct soap *soap;
};

// The result of a change is a list, one entry per object. The call itself can succeed while
// entries report errors, so go through the whole vector instead of trusting the return value.
class tswld__ArrayOfConfigurationObjectStatus { public:
    std::vector<tswld__ConfigurationObjectStatus *> objectStatus 0;
    struct soap *soap;
};

// Ids as separate strings, where the older model puts several into one text.
class tswld__ArrayOfObjectId { public:
    std::vector<std::string> id 0;
    struct soap *soap;
};

// Who changed the configuration last, and when. Both are texts; the time isn't a time_t as in the
// certificates.
class tswld__LastConfigurationUpdate { public:
    std::string lastConfigurationUpdateUser 1;
    std::string lastConfigurationUpdateTimestamp 1;
    struct soap *soap;
};

// A short answer for watching the domain: its state, the last change and the signature of its
// modules. If the last change is the one seen before, the configuration needn't be read again.
class tswld__DomainStatus { public:
    enum tswld__EnhancedDomainConfigurationState enhancedDomainConfigurationState 1;
    tswld__LastConfigurationUpdate *lastConfigurationUpdate nullptr 1;
    std::string *ioSignature 0;
    struct soap *soap;
};

// The external manager's user

class tswld__userPermissions { public:
    bool domainAdministrator 1;
    bool networkAdministrator 1;
    bool storageAdministrator 1;
    bool serverAdministrator 1;
    struct soap *soap;
};

// The user of an external manager, as showExternalManager returns it and modExternalManager takes
// it. It equals tswlm__userInfo in its members but not in its type.
class tswld__userInfo { public:
    std::string username 1;
    std::string fullname 1;
    std::string contactInfo 1;
    bool isEnabled 1;
    // Nil if no permissions were told; the four flags behind it can't be read then.
    tswld__userPermissions *permissions nullptr 1;
    struct soap *soap;
};

// Server profiles and their iSCSI, FCoE, Fibre Channel and Ethernet connections

class tswld__iSCSIBootVolConfig { public:
    std::string volumeID 1;
    std::string volumeName 1;
    // The id of a stored login at the storage, so that the secret itself stays out of this object.
    std::string stgMgmtCredId 1;
    struct soap *soap;
};

class tswld__NetworkAddress { public:
    std::string ipAddress 1;
    unsigned int port 1;
    struct soap *soap;
};

// The first target is required, and nil if there is none; the second is left out where there is no
// alternative.
class tswld__TargetNetworkAddress { public:
    tswld__NetworkAddress *primaryTarget nullptr 1;
    tswld__NetworkAddress *alternateTarget 0;
    struct soap *soap;
};

// method is a plain enum and NONE by default, so the names and secrets behind it stay unused until
// it is set.
class tswld__AuthenticationConfig { public:
    enum tswld__AuthenticationMethod method 0;
    std::string *chapUsername 0;
    std::string *chapSecret 0;
    // The second pair serves the way back, on which the target proves itself to the initiator. It
    // is needed for the mutual method alone.
    std::string *mutualChapSecret 0;
    std::string *mutualChapUsername 0;
    struct soap *soap;
};

// Where to boot from. With dhcpEnabled the target is learnt from a DHCP server, which dhcpVendorID
// helps to recognise, and the members about the target can stay null.
class tswld__iSCSIBootConfig { public:
    bool dhcpEnabled 0;
    std::string *dhcpVendorID 0;
    std::string *initiatorName 0;
    std::string *targetName 0;
    tswld__TargetNetworkAddress *targetAddress 0;
    std::string *bootLun 0;
    struct soap *soap;
};

// The initiator's own address. Its dhcpEnabled is separate from that of the boot config: the
// address can come from DHCP while the target is fixed, or the other way round.
class tswld__iSCSIInitiatorConfig { public:
    bool dhcpEnabled 0;
    std::string *ipAddress 0;
    std::string *netMask 0;
    std::string *gateway 0;
    // A pointer, because a missing VLAN means untagged traffic, and 0 wouldn't say that clearly.
    int *vlanID 0;
    struct soap *soap;
};

// Three parts needed to boot over iSCSI. They are nil when missing, not left out, so the receiver
// sees which part wasn't given.
class tswld__iSCSIBootParam { public:
    tswld__iSCSIInitiatorConfig *initiatorConfig nullptr 1;
    tswld__iSCSIBootConfig *bootConfig nullptr 1;
    tswld__AuthenticationConfig *authConfig nullptr 1;
    struct soap *soap;
};

// An iSCSI connection runs over Ethernet and so begins like tswld__EnetWlProfileConnectionConfig,
// with a network and MAC addresses. Speed and boot data come on top.
class tswld__iSCSIWlProfileConnectionConfig { public:
    int portNumber 1;
    std::string networkID 1;
    enum tswld__HwAddressAssignmentType enetHwAddressAssignmentType 1;
    tswld__ArrayOfHwAddress *macs 0;
    enum tswld__ProfileConnectionSpeedType *profileConnectionSpeedType 0;
    // Limits for the speed type CUSTOM. Null makes no statement, in contrast to the older Ethernet
    // config, which fills in 1000.
    int *minimumPortSpeed 0;
    int *maximumPortSpeed 0;
    // In spite of its name not a bool but a priority with four values. DISABLED is 0 and the
    // default; USE_BIOS, 3, would pass a test for nonzero as well.
    enum tswld__BootPriorityModeConfig bootEnabled 0;
    tswld__iSCSIBootParam *bootParam 0;
    tswld__iSCSIBootVolConfig *bootVolConfig 0;
    std::string *ulmBootVolConfig 0;
    struct soap *soap;
};

// Complete by default, as with the other connection settings of a profile.
class tswld__ArrayOfiSCSIWlProfileConnectionConfig { public:
    bool full_list 0 = true;
    std::vector<tswld__iSCSIWlProfileConnectionConfig *> connection 0;
    struct soap *soap;
};

// The wiring of a Fibre Channel port. The port is a plain number here, while
// tswld__PhysicalPortMapping has an enum and adds the virtual function.
class tswld__FcPhysicalPortMapping { public:
    enum tswld__ServerPortAdapterLocation mezz 1;
    int port 1;
    int ioBay 1;
    struct soap *soap;
};

// full_list is false by default for the connections that are reported, in contrast to those in the
// settings.
class tswld__ArrayOfFCoEWlProfileConnection { public:
    bool full_list 0;
    std::vector<tswld__FCoEWlProfileConnection *> connection 0;
    struct soap *soap;
};

// Pairs the settings of a connection with its outcome: states, the ports at both ends and the
// speed that was given to it.
class tswld__iSCSIWlProfileConnection { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__iSCSIWlProfileConnectionConfig *configuration nullptr 1;
    std::string serverPortId 1;
    std::string ioModuleDownlinkPortId 1;
    // Null as long as no speed is allocated, for instance while the profile isn't on a server.
    int *allocatedPortSpeed 0;
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    struct soap *soap;
};

class tswld__ArrayOfiSCSIWlProfileConnection { public:
    bool full_list 0;
    std::vector<tswld__iSCSIWlProfileConnection *> connection 0;
    struct soap *soap;
};

// A boot target by port and LUN, both optional texts. Both models use it, so the LUN is text here
// even for the class whose bootLun is an int.
class tswld__FcBootTargetConfig { public:
    std::string *targetPortWWN 0;
    std::string *targetLUN 0;
    struct soap *soap;
};

// An additional initiator on a port, with its own pair of WWNs. This works by NPIV, which lets one
// port log in several times.
class tswld__FcInitiatorConfig { public:
    std::string *wwnnAddress 0;
    std::string *wwpnAddress 0;
    bool *loginEnabled 0;
    std::string *sanId 0;
    struct soap *soap;
};

// What became of an initiator. It is matched to its config by the two WWNs, as there is no common
// id.
class tswld__FcInitiatorStatus { public:
    std::string *wwnnAddress 0;
    std::string *wwpnAddress 0;
    enum tswld__LoginStatus *loginStatus 0;
    std::string *fabricName 0;
    struct soap *soap;
};

// FCoE is Fibre Channel carried over Ethernet, so the connection has a fabric as well as MAC
// addresses, and two assignment types: one for the MACs, one for the WWNs.
class tswld__FCoEWlProfileConnectionConfig { public:
    int portNumber 1;
    std::string fabricID 1;
    int connectionBay 1;
    enum tswld__FCoEProfileConnectionSpeedType *profileConnectionSpeedType 0;
    // Counts with the type PRE_DEFINED; the two limits below count with CUSTOM. Its values are the
    // speeds themselves, 1, 2, 4 or 8, and none is 0.
    enum tswld__FCoEPreDefinedPortSpeed *preDefinedPortSpeed 0;
    int *minimumPortSpeed 0;
    int *maximumPortSpeed 0;
    enum tswld__FcBootPriorityModeConfig bootPriority 0;
    // One to eight targets, then one to seventeen initiators, the same bounds as for a Fibre
    // Channel connection.
    std::vector<tswld__FcBootTargetConfig *> bootTargetConfigs 1:8;
    std::vector<tswld__FcInitiatorConfig *> initiatorConfigs 1:17;
    enum tswld__HwAddressAssignmentType enetHwAddressAssignmentType 1;
    enum tswld__HwAddressAssignmentType fcHwAddressAssignmentType 1;
    tswld__ArrayOfHwAddress *macs 0;
    // Becomes 1 when absent, so 0 appears just when it was sent.
    int portPriority 0 = 1;
    struct soap *soap;
};

// The outcome of an FCoE connection. It follows the pattern of the other connections, with the
// bays added at the end.
class tswld__FCoEWlProfileConnection { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__FCoEWlProfileConnectionConfig *configuration nullptr 1;
    std::string serverPortId 1;
    std::string ioModuleDownlinkPortId 1;
    int *allocatedPortSpeed 0;
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    int *deviceBay 0;
    int bSideIoBay 0;
    struct soap *soap;
};

// Names the uplink besides the downlink, since a Fibre Channel connection can be traced through
// the module to one uplink port.
class tswld__FcWlProfileConnection { public:
    int bSideIoBay 0;
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__FcWlProfileConnectionConfig *configuration nullptr 1;
    std::string serverPortId 1;
    std::string ioModuleDownlinkPortId 1;
    std::string ioModuleUplinkPortId 1;
    tswld__FcPhysicalPortMapping *physicalPortMapping 0;
    int *deviceBay 0;
    struct soap *soap;
};

class tswld__ArrayOfFcWlProfileConnection { public:
    bool full_list 0;
    std::vector<tswld__FcWlProfileConnection *> connection 0;
    struct soap *soap;
};

// Has the state of the network next to those of the connection: a healthy connection to a failed
// network shows as such.
class tswld__EnetWlProfileConnection { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__EnetWlProfileConnectionConfig *configuration nullptr 1;
    enum tswld__OperationalStatus enetStatus 1;
    std::string serverPortId 1;
    std::string ioModuleDownlinkPortId 1;
    // The speed in force, as opposed to the limits in the settings; null when nothing is
    // allocated.
    int *allocatedPortSpeed 0;
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    int *deviceBay 0;
    struct soap *soap;
};

class tswld__ArrayOfEnetWlProfileConnection { public:
    bool full_list 0;
    std::vector<tswld__EnetWlProfileConnection *> connection 0;
    struct soap *soap;
};

// A profile in the newer model. Four lists hold the connections by kind, each with settings and
// outcome.
class tswld__ServerWlProfile { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    // The settings contain Ethernet and Fibre Channel connections once more, as wishes. Take the
    // lists below for what really exists.
    tswld__ServerWlProfileConfig *configuration nullptr 1;
    tswld__ArrayOfEnetWlProfileConnection *enetConnections 0;
    tswld__ArrayOfFcWlProfileConnection *fcConnections 0;
    tswld__ArrayOfiSCSIWlProfileConnection *iSCSIConnections 0;
    tswld__ArrayOfFCoEWlProfileConnection *fcoeConnections 0;
    // Null when the profile sits on no server.
    std::string *serverId 0;
    struct soap *soap;
};

class tswld__ArrayOfServerWlProfile { public:
    bool full_list 0;
    std::vector<tswld__ServerWlProfile *> profile 0;
    struct soap *soap;
};

// Network access groups

class tswld__NetworkAccessGroup { public:
    tswld__NetworkAccessGroupConfig *config nullptr 1;
    // Tells whether a group is still in use by profiles. Networks refer to groups through their
    // requiredNags.
    bool hasProfiles 1;
    struct soap *soap;
};

class tswld__ArrayOfNetworkAccessGroup { public:
    bool full_list 0;
    std::vector<tswld__NetworkAccessGroup *> networkAccessGroup 0;
    struct soap *soap;
};

// A group has a name and an id. Which networks belong to it is told by the networks, so a group's
// members are found by going through those.
class tswld__NetworkAccessGroupConfig { public:
    std::string *name 0;
    std::string *id 0;
    struct soap *soap;
};

class tswld__ArrayOfNetworkAccessGroupConfig { public:
    bool full_list 0;
    std::vector<tswld__NetworkAccessGroupConfig *> networkAccessGroupConfig 0;
    struct soap *soap;
};

// Limits, and identifiers given out

class tswld__EnetNetworkInformation { public:
    bool vlanMappingControlLocked 0;
    // Locked unless the peer says otherwise, the same defaults as in
    // tswlm__EnetNetworkCollectionStatus. vlanMappingControlLocked is the exception with false.
    bool vlanTunnelingControlLocked 0 = true;
    bool forceVidMappingControlLocked 0 = true;
    bool *expandedVlanCapacitySupported 0;
    // Limits of the manager, null for one that doesn't tell them. A caller then has to work
    // without a known limit and be ready for an error.
    int *maxNetsPerEnetConnection 0;
    struct soap *soap;
};

// Pools for virtual serial numbers, chosen by type and number like MAC and WWN pools.
class tswld__VirtualIdSettings { public:
    tswld__ArrayOfHwAddressPool *vSNUserDefinedHwAddressPools 0;
    enum tswld__HwAddressPoolType *vSNHwAddressPoolType 0;
    int *vSNHwAddressPoolId 0;
    struct soap *soap;
};

class tswld__ProfileUniqueConfig { public:
    tswld__VirtualIdSettings *virtualIdSettings 0;
    struct soap *soap;
};

// Joins the choice, made by a user, with the pools that the domain brings along itself. The Fibre
// Channel and Ethernet classes below have the same shape.
class tswld__ProfileUniqueInformation { public:
    tswld__ProfileUniqueConfig *profileUniqueConfig 0;
    tswld__ArrayOfHwAddressPool *vsnInternalDefinedHwAddressPools 0;
    struct soap *soap;
};

// To find the range in use, take type and number from the config and look among the user's pools
// or, for the types the domain defines, among the internal ones.
class tswld__FcUniqueInformation { public:
    tswld__FcCommonUniqueConfig *fcUniqueConfig 0;
    tswld__ArrayOfHwAddressPool *fcInternalDefinedHwAddressPools 0;
    struct soap *soap;
};

class tswld__EnetUniqueInformation { public:
    tswld__EnetCommonUniqueConfig *enetUniqueConfig 0;
    tswld__ArrayOfHwAddressPool *enetInternalDefinedHwAddressPools 0;
    struct soap *soap;
};

// The answer to the three flags for unique information in showManagedObjects, one pointer for
// each. A flag that wasn't set leaves its pointer null.
class tswld__DomainUniqueInformation { public:
    tswld__EnetUniqueInformation *enetUniqueInformation 0;
    tswld__FcUniqueInformation *fcUniqueInformation 0;
    tswld__ProfileUniqueInformation *profileUniqueInformation 0;
    struct soap *soap;
};

// Uplink sets, networks, log files

class tswld__EnetModuleUplinkSet { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    // Nil just as commonAttrs can be, so both need a check although the object exists.
    tswld__EnetUplinkSetConfig *configuration nullptr 1;
    struct soap *soap;
};

class tswld__ArrayOfEnetModuleUplinkSet { public:
    bool full_list 0;
    std::vector<tswld__EnetModuleUplinkSet *> uplinkSet 0;
    struct soap *soap;
};

// What shared and unshared networks have in common beyond states and settings. It is optional as a
// whole.
class tswld__CommonEnetNetworkAttributes { public:
    int internalVlanId 1;
    // Downlink ports in full. A port leads back to its networks by id and not by pointer, so
    // walking down from here comes to an end.
    tswld__ArrayOfEnetModulePort *downlinkPorts 0;
    // Null while no profile uses the network, which is the state in which it can be deleted.
    std::string *inUseByProfile 0;
    struct soap *soap;
};

// An unshared network. States come from commonAttrs, use from commonNetworkAttrs, ports from the
// settings.
class tswld__EnetNetwork { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__CommonEnetNetworkAttributes *commonNetworkAttrs 0;
    tswld__EnetNetworkConfig *configuration nullptr 1;
    // Ids of the groups that the network belongs to; see tswld__NetworkAccessGroup.
    tswld__ArrayOfObjectId *requiredNags 0;
    struct soap *soap;
};

// The log that showManagedObjects adds when asked. logLength is the peer's statement, the string
// knows its own size.
class tswld__TextLogFile { public:
    std::string id 1;
    std::string logContent 1;
    int logLength 1;
    std::string logType 1;
    struct soap *soap;
};

// A shared network, with settings that name its uplink set by id; uplinkSetName adds the name for
// display.
class tswld__SharedEnetNetwork { public:
    tswld__CommonLogicalAttributes *commonAttrs nullptr 1;
    tswld__CommonEnetNetworkAttributes *commonNetworkAttrs 0;
    tswld__SharedEnetNetworkConfig *configuration nullptr 1;
    std::string *uplinkSetName 0;
    tswld__ArrayOfObjectId *requiredNags 0;
    struct soap *soap;
};

class tswld__ArrayOfSharedEnetNetwork { public:
    bool full_list 0;
    std::vector<tswld__SharedEnetNetwork *> sharedNetwork 0;
    struct soap *soap;
};

class tswld__ArrayOfEnetNetwork { public:
    bool full_list 0;
    std::vector<tswld__EnetNetwork *> network 0;
    struct soap *soap;
};

// Interconnect modules and their ports

class tswld__UnknownModule { public:
    tswld__CommonPhysicalAttributes *commonAttrs nullptr 1;
    // The inventory that three kinds of module have in common. An unknown module consists of
    // nothing else, while the others add ports.
    tswld__CommonIoModuleAttributes *commonIoModuleAttrs nullptr 1;
    struct soap *soap;
};

class tswld__ArrayOfUnknownModule { public:
    bool full_list 0;
    std::vector<tswld__UnknownModule *> module 0;
    struct soap *soap;
};

// One flag with three states and a version text. The version has a meaning if the flag is TRUE.
class tswld__DccInformation { public:
    enum tswld__BooleanStatus dccAvailable 1;
    std::string dccVersion 1;
    struct soap *soap;
};

// The same four values as at the end of the older port statistics, here as an object of their own.
class tswld__DcBxInformation { public:
    enum tswld__DCBXStatus opStatusDcbx 1;
    enum tswld__DCBXReason dcbxApReason 1;
    enum tswld__DCBXReason dcbxPfcReason 1;
    enum tswld__DCBXReason dcbxPgReason 1;
    struct soap *soap;
};

// Where a server port is wired: adapter, port, virtual function and bay. physFunc is NONE for a
// port that isn't divided, and several mappings can share everything but this one.
class tswld__PhysicalPortMapping { public:
    enum tswld__ServerPortAdapterLocation mezz 1;
    enum tswld__ServerNicPortNumber port 1;
    enum tswld__ServerVirtualNicNumber physFunc 1;
    int ioBay 1;
    struct soap *soap;
};

// A bay and its offset among the device bays. A list of these gives the order of the groups, so
// keep the sequence of the vector.
class tswld__BayGroupOrdering { public:
    int bay 1;
    int devBayOffset 1;
    struct soap *soap;
};

class tswld__ArrayOfBayGroupOrdering { public:
    std::vector<tswld__BayGroupOrdering *> bayGroupOrdering 0;
    struct soap *soap;
};

// Two bays side by side that act together, bay and bSideBay. The group has states of its own, as a
// module has.
class tswld__FcBayGroup { public:
    std::string id 1;
    int bay 1;
    int bSideBay 1;
    tswld__CommonPhysicalAttributes *commonAttrs nullptr 1;
    // Ids or whole objects: the ids suffice for a shallow answer, the list below for a deep one.
    // Either may be null, so look for the objects first and fall back to the ids.
    tswld__ArrayOfObjectId *logicalPortIds 0;
    tswld__ArrayOfFcLogicalPort *logicalPorts 0;
    enum tswld__FcModuleType *moduleType 0;
    struct soap *soap;
};

// Groups of bays, again as ids or as objects.
class tswld__FcSlice { public:
    tswld__ArrayOfObjectId *fcBayGroupIds 0;
    tswld__ArrayOfFcBayGroups *fcBayGroups 0;
    struct soap *soap;
};

// The Fibre Channel side of a module that also does Ethernet. Without it, fcAttrs of the Ethernet
// module is null.
class tswld__FcAttributes { public:
    enum tswld__FcModuleType *moduleType 0;
    std::string moduleWwn 1;
    struct soap *soap;
};

// Inventory and state of a module of whatever kind. The required part is the inventory; states,
// addresses and role are pointers, as not every module has them.
class tswld__CommonIoModuleAttributes { public:
    std::string fwRev 1;
    int bay 1;
    std::string enclosureId 1;
    std::string enclosureName 1;
    std::string rackName 1;
    std::string partNumber 1;
    std::string productName 1;
    std::string serialNumber 1;
    std::string manufacturer 1;
    std::string sparePartNumber 1;
    // Name and addresses under which the module itself is reached. IPv6 has a separate member at
    // the end of the class.
    std::string *hostname 0;
    std::string *ipaddress 0;
    std::string *urlToMgmt 0;
    bool *isRemovable 0;
    // Which part the module plays in managing the domain; null for a module that can't manage one.
    enum tswld__IoModuleWlManagerRole *wlManagerRole 0;
    enum tswld__FkReportedDeviceStatus *fkReportedStatus 0;
    enum tswld__CommStatus *commStatus 0;
    enum tswld__LedStatus *uid 0;
    std::string *powerState 0;
    bool *isFipsConfigured 0;
    std::string *ipv6address 0;
    struct soap *soap;
};

// The same four members as tswld__CommonLogicalAttributes, for things that can be touched. The
// types are separate, so a function for one doesn't take the other.
class tswld__CommonPhysicalAttributes { public:
    std::string id 1;
    enum tswld__OperationalStatus overallStatus 1;
    enum tswld__OperationalStatus wlOperationalStatus 1;
    enum tswld__ManagedStatus managedStatus 1;
    struct soap *soap;
};

// An Ethernet module. Some facts can come twice: state, lamp and power are members here and also
// in commonIoModuleAttrs, each time optional. Look in both places before calling a value missing.
class tswld__EnetWlModuleG1 { public:
    tswld__CommonPhysicalAttributes *commonAttrs nullptr 1;
    tswld__CommonIoModuleAttributes *commonIoModuleAttrs nullptr 1;
    // Ports come as ids or as objects, for uplinks and downlinks alike. With a small depth just
    // the ids are there, and the ports can be fetched by them.
    tswld__ArrayOfObjectId *uplinkPortIds 0;
    tswld__ArrayOfEnetModulePort *uplinkPorts 0;
    tswld__ArrayOfObjectId *downlinkPortIds 0;
    tswld__ArrayOfEnetModulePort *downlinkPorts 0;
    std::string *macAddress 0;
    enum tswld__FkReportedDeviceStatus *fkReportedStatus 0;
    enum tswld__CommStatus *commStatus 0;
    enum tswld__LedStatus *uid 0;
    std::string *powerState 0;
    int *dipSwitchSettings 0;
    // Set for a module that carries Fibre Channel too, so its presence is the way to recognise a
    // combined module.
    tswld__FcAttributes *fcAttrs 0;
    struct soap *soap;
};

// A Fibre Channel module, built like the Ethernet one but with ports of the class
// tswld__FcModulePort.
class tswld__FcWlModuleG1 { public:
    tswld__CommonPhysicalAttributes *commonAttrs nullptr 1;
    tswld__CommonIoModuleAttributes *commonIoModuleAttrs nullptr 1;
    tswld__ArrayOfObjectId *uplinkPortIds 0;
    tswld__ArrayOfFcModulePort *uplinkPorts 0;
    tswld__ArrayOfObjectId *downlinkPortIds 0;
    tswld__ArrayOfFcModulePort *downlinkPorts 0;
    std::string moduleWWN 1;
    enum tswld__FcModuleType *moduleType 0;
    struct soap *soap;
};

class tswld__ArrayOfFcWlModuleG1 { public:
    bool full_list 0;
    std::vector<tswld__FcWlModuleG1 *> module 0;
    struct soap *soap;
};

class tswld__ArrayOfEnetWlModuleG1 { public:
    bool full_list 0;
    std::vector<tswld__EnetWlModuleG1 *> module 0;
    struct soap *soap;
};

class tswld__ArrayOfFcBayGroups { public:
    bool full_list 0;
    std::vector<tswld__FcBayGroup *> fcBayGroup 0;
    struct soap *soap;
};

// Besides the groups this list holds the orders in which they are to be used, one for Fibre
// Channel and one for FCoE.
class tswld__ArrayOfFcSlices { public:
    bool full_list 0;
    std::vector<tswld__FcSlice *> fcSlice 0;
    tswld__ArrayOfBayGroupOrdering *fcBayGroupOrdering 0;
    tswld__ArrayOfBayGroupOrdering *fcoeBayGroupOrdering 0;
    struct soap *soap;
};

// A port of an Ethernet module with everything in one class: settings, place, connections and
// states. Members that a port has in any case are plain; the ones that depend on its kind are
// pointers.
class tswld__EnetModulePort { public:
    std::string id 1;
    tswld__EnetPortConfig *configuration nullptr 1;
    // States are kept as for physical objects. The id stands both here and in the port itself.
    tswld__CommonPhysicalAttributes *commonAttrs nullptr 1;
    std::string portLabel 1;
    std::string enclosureId 1;
    std::string enclosureName 1;
    int portNumber 1;
    int ioModuleBay 1;
    std::string ioModuleId 1;
    std::string connectorType 1;
    enum tswld__EnetModulePortPhysLayer physicalLayer 1;
    tswld__PhysicalPortMapping *physicalPortMapping 0;
    // The partner of a port whose connector serves two ports, of which one can be active.
    // PORT_PAIR_VIOLATION in the link status concerns this.
    std::string *pairedPortId 0;
    std::string networkName 1;
    std::string networkId 1;
    std::string profileId 1;
    std::string profileName 1;
    std::string portSetId 1;
    std::string portSetName 1;
    // With a shared port set the single networkId doesn't tell everything; multipleNetworks does.
    bool portSetShared 1;
    enum tswld__LinkStatus linkStatus 1;
    enum tswld__PidLedColor *portPidLedColor 0;
    enum tswld__DuplexStatus duplexStatus 1;
    enum tswld__BooleanStatus iclStatus 1;
    std::string lagId 1;
    std::string supportedSpeeds 1;
    enum tswld__LedStatus portUnitId 1;
    std::string physicalServerPortId 1;
    std::string physicalServerId 1;
    int opSpeed 1;
    // Index of the port in the module's SNMP interface table, by which counters read over SNMP can
    // be matched. Nil if unknown, since 0 isn't told apart otherwise.
    int *snmpIfIndex nullptr 1;
    // The parts of a divided port, in the same class. Their mappings differ in physFunc.
    tswld__ArrayOfEnetModulePort *subPorts 0;
    std::string *macAddress 0;
    // Neighbour data, nil where nothing is connected or the peer doesn't announce itself.
    std::string *remoteChassisId nullptr 1;
    std::string *remotePortId nullptr 1;
    enum tswld__PortMonitorStatus *portMonitorStatus nullptr 1;
    // Tells what else the port could be used for; it can be null for a port whose use is fixed.
    enum tswld__PortCapabilityType *portCapability 0;
    // The Fibre Channel view of the same port, if it carries both. Its speed and login state are
    // separate from those of the Ethernet link.
    tswld__FcModulePort *fcoePort 0;
    std::string *fcoeStatistics 0;
    tswld__DcBxInformation *dcbxInformation 0;
    tswld__DccInformation *dccInformation 0;
    tswld__SharedServerDownlinks *multipleNetworks 0;
    struct soap *soap;
};

// The exception among the lists of this model: it has no full_list, and its elements are called
// item.
class tswld__ArrayOfEnetModulePort { public:
    std::vector<tswld__EnetModulePort *> item 0;
    struct soap *soap;
};

// The answer of showManagedObjects

class tswld__DomainInformation { public:
    tswld__ArrayOfEnetModulePort *enetModulePorts 0;
    // One pointer for each kind of object, and the flags of the request decide which are filled.
    // Objects of different lists refer to each other by id, so ask in one request for the kinds
    // that shall be joined.
    tswld__ArrayOfFcModulePort *fcModulePorts 0;
    tswld__ArrayOfFcLogicalPort *fcLogicalPorts 0;
    tswld__ArrayOfFcFabric *fcFabrics 0;
    tswld__ArrayOfFcSlices *fcSlices 0;
    tswld__ArrayOfFcBayGroups *fcBayGroups 0;
    tswld__ArrayOfDeviceBay *deviceBays 0;
    tswld__ArrayOfPhysicalServer *servers 0;
    tswld__ArrayOfEnclosure *enclosures 0;
    tswld__ArrayOfEnetWlModuleG1 *enetWlModuleG1s 0;
    tswld__ArrayOfFcWlModuleG1 *fcWlModuleG1s 0;
    tswld__ArrayOfUnknownModule *unknownModules 0;
    tswld__ArrayOfServerWlProfile *serverWlProfiles 0;
    tswld__ArrayOfSharedEnetNetwork *sharedNetworks 0;
    tswld__ArrayOfEnetNetwork *networks 0;
    tswld__ArrayOfEnetModuleUplinkSet *uplinkSets 0;
    // A single log in spite of the plural name. The request chooses it by logFileName.
    tswld__TextLogFile *logFiles 0;
    // Filled by three flags together; its three pointers show which of them were set.
    tswld__DomainUniqueInformation *domainUniqueInformation 0;
    tswld__EnetNetworkInformation *enetNetworkInformation 0;
    tswld__ArrayOfNetworkAccessGroup *networkAccessGroups 0;
    struct soap *soap;
};

// The answer to showInterconnectInformation. It stands beside the managed objects in the response,
// not inside them.
class tswld__InterconnectInformationResponse { public:
    std::string id 1;
    enum tswld__WlObjectType idType 1;
    std::string interconnectInfo 0;
    std::string interconnectMACInfo 0;
    struct soap *soap;
};


// -----------------------------------------------------------------------------------------------------------
// Resource domain: each request with its response.

// Configuration, as objects and as XML text

class _tswld__getWlBaseConfiguration { public:
    std::string objectType 0 = "ALL";
    // On by default, so directory settings and local rules come along unless they are declined.
    // Switch it off if the answer is to be stored or passed on.
    bool includeAccessConfig 0 = true;
    // Off by default. It narrows the access settings further and has an effect as long as they are
    // included at all.
    bool filterNonWLEMAccessConfig 0;
    std::string fwMode 0;
    struct soap *soap;
};
// Nil if there is nothing to return. The object has the class that the setting takes, so reading,
// changing and writing back needs no conversion.
class _tswld__getWlBaseConfigurationResponse { public:
    tswld__DomainBaseConfig *baseConfig nullptr 1;
    struct soap *soap;
};

// Writes base settings as objects. Blocks that are null aren't changed.
class _tswld__setWlBaseConfiguration { public:
    tswld__DomainBaseConfig *baseConfig nullptr 1;
    // True by default: objects are recognised by id. For settings from another domain, whose ids
    // mean nothing here, it has to be false.
    bool matchOnId 0 = true;
    // Tries the change without making it. Run it with true first, go through the list in the
    // answer, then send the same settings with false, which is the default.
    bool evaluateOnly 0;
    struct soap *soap;
};
// One entry per object, for a trial and for a real change alike. The list can be nil.
class _tswld__setWlBaseConfigurationResponse { public:
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

// Works without arguments: objectType is "ALL" unless set. The settings that differ from domain to
// domain come from here, the rest from getWlBaseConfiguration.
class _tswld__getWlUniqueConfiguration { public:
    std::string objectType 0 = "ALL";
    std::string fwMode 0;
    struct soap *soap;
};
// The class that setWlUniqueConfiguration takes back, nil if there is nothing.
class _tswld__getWlUniqueConfigurationResponse { public:
    tswld__DomainUniqueConfig *configuration nullptr 1;
    struct soap *soap;
};

// Has neither evaluateOnly nor matchOnId, so it takes effect at once.
class _tswld__setWlUniqueConfiguration { public:
    tswld__DomainUniqueConfig *configuration nullptr 1;
    struct soap *soap;
};
class _tswld__setWlUniqueConfigurationResponse { public:
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

class _tswld__getWlXmlBaseConfiguration { public:
    std::string objectType 0 = "ALL";
    bool includeAccessConfig 0 = true;
    struct soap *soap;
};
// The settings as one text of XML, escaped inside the message. Keep it unchanged if the checksum
// shall still fit.
class _tswld__getWlXmlBaseConfigurationResponse { public:
    std::string xmlConfig 1;
    std::string checksum 1;
    struct soap *soap;
};

// The text form of setWlBaseConfiguration, with the same switches and defaults.
class _tswld__setWlXmlBaseConfiguration { public:
    std::string xmlConfig 1;
    bool matchOnId 0 = true;
    bool evaluateOnly 0;
    // Optional. With the checksum from the read request the manager can notice a text that was
    // altered; leave it null for a text edited on purpose.
    std::string *checksum 0;
    struct soap *soap;
};
class _tswld__setWlXmlBaseConfigurationResponse { public:
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

class _tswld__getWlXmlUniqueConfiguration { public: struct soap *soap; };
// Without a checksum, unlike the base and profiles texts.
class _tswld__getWlXmlUniqueConfigurationResponse { public:
    std::string xmlConfig 1;
    struct soap *soap;
};

// Takes the text as it is. Errors in it are reported per object in the answer.
class _tswld__setWlXmlUniqueConfiguration { public:
    std::string xmlConfig 1;
    struct soap *soap;
};
class _tswld__setWlXmlUniqueConfigurationResponse { public:
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

// All profiles, or the one given by the optional pointer. A null pointer is therefore the way to
// ask for everything.
class _tswld__getWlXmlProfilesConfiguration { public:
    std::string *id 0;
    std::string fwMode 0;
    struct soap *soap;
};
class _tswld__getWlXmlProfilesConfigurationResponse { public:
    std::string xmlConfig 1;
    std::string checksum 1;
    struct soap *soap;
};

// matchOnId starts at false here and at true for the base settings. The same call pattern thus
// treats ids differently, so set it explicitly in both.
class _tswld__setWlXmlProfilesConfiguration { public:
    std::string xmlConfig 1;
    bool matchOnId 0;
    struct soap *soap;
};
class _tswld__setWlXmlProfilesConfigurationResponse { public:
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

class _tswld__getWlXmlDomainConfiguration { public:
    std::string objectType 0 = "ALL";
    std::string fwMode 0;
    // Four switches that start at false, one per group of tswld__DomainConfig. With none set the
    // request asks for no group, in spite of "ALL" as the object type.
    bool showBaseConfig 0;
    bool showUniqueConfig 0;
    bool showProfilesConfig 0;
    bool showUsersConfig 0;
    struct soap *soap;
};
class _tswld__getWlXmlDomainConfigurationResponse { public:
    std::string xmlConfig 1;
    std::string checksum 1;
    struct soap *soap;
};

// Enclosures, servers and Fibre Channel

class _tswld__getWlEnclosures { public:
    std::string id 1;
    // Required, as in the requests of the older model, and 0 when untouched.
    int depth 1;
    struct soap *soap;
};
// A list even if a single enclosure was asked for, and nil if none was found.
class _tswld__getWlEnclosuresResponse { public:
    tswld__ArrayOfEnclosure *enclosures nullptr 1;
    struct soap *soap;
};

// First half of taking in the enclosure in which the manager runs: it logs in there.
// importLocalEnclosure follows without arguments and relies on this login.
class _tswld__authenticateLocalEnclosure { public:
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswld__authenticateLocalEnclosureResponse { public: struct soap *soap; };

// The same for another enclosure, which needs an address as well. The id in the answer is what
// importRemoteEnclosure wants.
class _tswld__authenticateRemoteEnclosure { public:
    std::string username 1;
    std::string password 1;
    std::string ipAddress 1;
    // Null lets the manager choose the number.
    int *enclosureNumber 0;
    struct soap *soap;
};
// The id is a plain string and there is a list of results beside it, so look at the list before
// going on with the id.
class _tswld__authenticateRemoteEnclosureResponse { public:
    std::string enclosureId 1;
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

// Without members: the enclosure is the one that authenticateLocalEnclosure logged in to.
class _tswld__importLocalEnclosure { public: struct soap *soap; };
class _tswld__importLocalEnclosureResponse { public: struct soap *soap; };

// Needs the id from authenticateRemoteEnclosure, so that request comes first.
class _tswld__importRemoteEnclosure { public:
    std::string enclosureId 1;
    struct soap *soap;
};
class _tswld__importRemoteEnclosureResponse { public:
    std::string enclosureId 1;
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

// Puts a new enclosure in the place of a failed one. enclosureId names the old place in the
// domain, while address, login and serial number belong to the new hardware.
class _tswld__replaceEnclosure { public:
    std::string username 1;
    std::string password 1;
    std::string ipAddress 1;
    std::string enclosureId 1;
    std::string enclosureSerialNumber 1;
    struct soap *soap;
};
// Returns an id, as the replacement needn't keep the old one.
class _tswld__replaceEnclosureResponse { public:
    std::string enclosureId 1;
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

// Both members are optional; without an enclosure the bays of all enclosures are meant.
class _tswld__getWlDeviceBays { public:
    std::string enclosureId 0;
    int depth 0;
    struct soap *soap;
};
// Bays with the ids of server and profile, enough to find where a profile can go before
// assignServerWlProfileToBay is called.
class _tswld__getWlDeviceBaysResponse { public:
    tswld__ArrayOfDeviceBay *bays nullptr 1;
    struct soap *soap;
};

class _tswld__getWlPhysicalServers { public:
    std::string id 1;
    int depth 1;
    // Asks for more than inventory and makes the answer larger. Required, false when untouched.
    bool showStatistics 1;
    struct soap *soap;
};
class _tswld__getWlPhysicalServersResponse { public:
    tswld__ArrayOfPhysicalServer *servers nullptr 1;
    struct soap *soap;
};

// Like the older request it states the power state that the caller expects. The answer is empty
// here, so whether something happened has to be read from the server afterwards.
class _tswld__pressPhysicalServerPowerButton { public:
    std::string id 1;
    bool pressAndHold 1;
    // ON is the value 0 of an untouched request. NOT_APPLICABLE, 2, is the way to press without a
    // condition.
    enum tswld__PowerStateConfig expectedPowerState 1;
    struct soap *soap;
};
class _tswld__pressPhysicalServerPowerButtonResponse { public: struct soap *soap; };

// Profile and bay are both named by id. This replaces the location switch of the older
// assignServerWlProfile, where the target had two meanings.
class _tswld__assignServerWlProfileToBay { public:
    std::string profileId 1;
    std::string deviceBayId 1;
    struct soap *soap;
};
class _tswld__assignServerWlProfileToBayResponse { public: struct soap *soap; };

class _tswld__showWlFcFabrics { public:
    std::string id 0;
    int depth 0;
    bool includeDebugInformation 0;
    bool returnAsXml 0;
    struct soap *soap;
};
class _tswld__showWlFcFabricsResponse { public:
    tswld__ArrayOfFcFabric *fcFabrics 0;
    std::string *xmlFcFabrics 0;
    struct soap *soap;
};

class _tswld__showWlFcLogicalPorts { public:
    std::string id 0;
    int depth 0;
    bool includeDebugInformation 0;
    bool returnAsXml 0;
    struct soap *soap;
};
class _tswld__showWlFcLogicalPortsResponse { public:
    tswld__ArrayOfFcLogicalPort *fcLogicalPorts 0;
    std::string *xmlFcLogicalPorts 0;
    struct soap *soap;
};

// The domain

class _tswld__showDomainStatus { public: struct soap *soap; };
// The status object can be nil. It answers quickly, as it has no lists.
class _tswld__showDomainStatusResponse { public:
    tswld__DomainStatus *domainStatus nullptr 1;
    struct soap *soap;
};

class _tswld__showDomainOverview { public:
    std::string fwMode 0;
    // True by default. With false the answer is a short one, in which the optional members may be
    // missing.
    bool getDetailedInfo 0 = true;
    std::string newFwMode 0;
    struct soap *soap;
};
// Names the domain, its state and its manager in one answer. The required members are there for
// every manager; what came later to the interface is optional, so older managers can still be
// read.
class _tswld__showDomainOverviewResponse { public:
    enum tswld__DomainConfigurationState domainConfigurationState 1;
    // The finer state beside the plain one. The two enums number their values differently, so keep
    // them apart.
    enum tswld__EnhancedDomainConfigurationState enhancedDomainConfigurationState 1;
    enum tswld__WlManagerMode wlManagerMode 1;
    std::string domainName 1;
    std::string domainId 1;
    enum tswld__ManagedStatus domainStatus 1;
    // Addresses of the manager in its roles. Backup and static ones are null if there are none,
    // current is always told.
    std::string *backupWlmIp 0;
    std::string currentWlmIp 1;
    std::string *staticWlmIp 0;
    std::string *localFkIp1 0;
    std::string *localFkIp2 0;
    std::string currentFwVersion 1;
    // supported is a text with several versions, current the one spoken, and the complete form
    // adds the finer parts. Parse them as text; they aren't numbers like wsdlVersion in
    // getDomainMode.
    std::string supportedWSDLVersions 1;
    std::string currentWSDLVersion 1;
    std::string currentCompleteWSDLVersion 1;
    // While an external manager holds the lock, changes through this interface can be refused.
    // showExternalManager tells who it is.
    enum tswld__ExternalManagerLockState externalManagerLockState 1;
    std::string primaryWlmIp 0;
    // -2 stands for a missing element, since a count can't be negative. A manager that reports 0
    // enclosures can thus be told from one that reports nothing; test for less than 0 before
    // printing.
    int numberOfEnclosures 0 = -2;
    int tuvoVersion 0;
    // Pointers on purpose: null says that the manager didn't tell, which differs from a clear no.
    bool *embeddedWLManager 0;
    bool *simulatedWLManager 0;
    std::string *bannerText 0;
    bool *enclosureImported 0;
    // IPv6 counterparts of the addresses above. They are pointers, like domainIpMode, which says
    // which family is in use.
    std::string *staticWlmIpv6 0;
    std::string *localIpv6Fk1 0;
    std::string *localIpv6Fk2 0;
    std::string *backupWlmIpv6 0;
    std::string *currentWlmIpv6 0;
    std::string *primaryWlmIpv6 0;
    enum tswld__DomainIpMode *domainIpMode 0;
    // Null for a manager that doesn't know the mode. Taking null for false is a guess, so print it
    // as unknown.
    bool *isFipsMode 0;
    bool *isCnsaMode 0;
    struct soap *soap;
};

// Restarts the manager. forceFailover hands the domain to the standby module; either way the
// session ends, so log in again afterwards.
class _tswld__resetWlm { public:
    std::string domainId 1;
    bool forceFailover 1;
    struct soap *soap;
};
class _tswld__resetWlmResponse { public: struct soap *soap; };

class _tswld__sendTestLog { public: struct soap *soap; };
class _tswld__sendTestLogResponse { public: struct soap *soap; };

// Events

class _tswld__registerForWlEvents { public:
    int hbTimeout 1;
    // Two times that the caller chooses: one for the sign of life during waiting, the other after
    // which an unused registration lapses. Both go out as 0 when untouched.
    int idleTimeout 1;
    // The kinds of object to be told about, in a nil element if none are given.
    tswld__ArrayOfWlObjectType *targets nullptr 1;
    struct soap *soap;
};
// The key belongs to the registration and not to the session. It goes into each getWlEvents and at
// last into unregisterForWlEvents.
class _tswld__registerForWlEventsResponse { public:
    std::string eventRegistrationKey 1;
    struct soap *soap;
};

// Called again and again with the key. An answer can be empty, and then the next call follows.
class _tswld__getWlEvents { public:
    std::string eventRegistrationKey 1;
    // True by default: the call doesn't return until something happens or time runs out. The
    // receive timeout of the context has to be longer than that, or the call ends with an error.
    bool waitForEvent 0 = true;
    struct soap *soap;
};
class _tswld__getWlEventsResponse { public:
    std::string eventRegistrationKey 1;
    // A text, to be read before the events. Among the events HEARTBEAT is just a sign of life, and
    // EVENTS_FLUSHED means that events were lost and the objects have to be read anew.
    std::string status 1;
    tswld__ArrayOfWlEvents *events nullptr 1;
    struct soap *soap;
};

// Ends the registration, so that the manager stops gathering events for it.
class _tswld__unregisterForWlEvents { public:
    std::string eventRegistrationKey 1;
    struct soap *soap;
};
class _tswld__unregisterForWlEventsResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// SSH keys

class _tswld__getSshFingerprint { public: struct soap *soap; };
// Compare it with what an SSH client shows on first contact; it needs no key or user.
class _tswld__getSshFingerprintResponse { public:
    std::string Fingerprint 1;
    struct soap *soap;
};

class _tswld__getUserSshKeys { public:
    std::string user 1;
    struct soap *soap;
};
// All keys of the user in one text, as setUserSshKeys takes it.
class _tswld__getUserSshKeysResponse { public:
    std::string keys 1;
    struct soap *soap;
};

// Replaces the user's keys by the given text. To add a key, read the present ones first and send
// them along.
class _tswld__setUserSshKeys { public:
    std::string user 1;
    std::string keys 1;
    struct soap *soap;
};
class _tswld__setUserSshKeysResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// The manager fetches the keys from the URL itself, so the address is seen from there.
class _tswld__loadUserSshKeys { public:
    std::string user 1;
    std::string url 1;
    struct soap *soap;
};
class _tswld__loadUserSshKeysResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// Removes the user's keys as a whole; a single one is removed by sending the others with
// setUserSshKeys.
class _tswld__clearUserSshKeys { public:
    std::string user 1;
    struct soap *soap;
};
class _tswld__clearUserSshKeysResponse { public:
    std::string returnCodeOk 0;
    struct soap *soap;
};

// LDAP

class _tswld__getLDAPConfig { public: struct soap *soap; };
// Belongs to the class that testLDAPConfig and setLDAPConfig take, so settings can be read,
// changed, tested and stored in that order.
class _tswld__getLDAPConfigResponse { public:
    tswld__LDAPConfig *config nullptr 1;
    struct soap *soap;
};

// Stores the settings and makes no test login. A mistake can lock directory users out, so
// testLDAPConfig comes first.
class _tswld__setLDAPConfig { public:
    tswld__LDAPConfig *config nullptr 1;
    struct soap *soap;
};
class _tswld__setLDAPConfigResponse { public: struct soap *soap; };

class _tswld__getLDAPGroups { public: struct soap *soap; };
// Groups come as a list with full_list, but are changed one at a time with the requests below.
class _tswld__getLDAPGroupsResponse { public:
    tswld__ArrayOfLDAPGroups *groups nullptr 1;
    struct soap *soap;
};

// The group object contains its permissions; with a nil there the group gives no rights.
class _tswld__addLDAPGroup { public:
    tswld__LDAPGroup *group nullptr 1;
    struct soap *soap;
};
class _tswld__addLDAPGroupResponse { public: struct soap *soap; };

// Finds the group by the name inside the object. The name itself therefore can't be changed this
// way; that takes removing and adding.
class _tswld__modifyLDAPGroup { public:
    tswld__LDAPGroup *group nullptr 1;
    struct soap *soap;
};
class _tswld__modifyLDAPGroupResponse { public: struct soap *soap; };

// The name is the key here too. Users who have their rights through this group lose them.
class _tswld__removeLDAPGroup { public:
    std::string groupName 1;
    struct soap *soap;
};
class _tswld__removeLDAPGroupResponse { public: struct soap *soap; };

// The external manager

class _tswld__showExternalManager { public: struct soap *soap; };
// The pointer is null if no external manager is registered, so a null with a successful call is an
// ordinary answer.
class _tswld__showExternalManagerResponse { public:
    tswld__userInfo *userInfo 0;
    struct soap *soap;
};

// Registers the account under which an external manager takes charge. The other requests of this
// group name it by its username.
class _tswld__setExternalManager { public:
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswld__setExternalManagerResponse { public: struct soap *soap; };

// Changes the account's data, but not its password, for which the next request exists.
class _tswld__modExternalManager { public:
    tswld__userInfo *userInfo nullptr 1;
    struct soap *soap;
};
class _tswld__modExternalManagerResponse { public: struct soap *soap; };

class _tswld__setExternalManagerPassword { public:
    std::string username 1;
    std::string password 1;
    struct soap *soap;
};
class _tswld__setExternalManagerPasswordResponse { public: struct soap *soap; };

// Ends the relation for good, whereas suspending keeps the account and can be undone.
class _tswld__removeExternalManager { public:
    std::string username 1;
    struct soap *soap;
};
class _tswld__removeExternalManagerResponse { public: struct soap *soap; };

// Moves externalManagerLockState to SUSPENDED, so that changes can be made here for a while;
// resumeExternalManager gives the control back.
class _tswld__suspendExternalManager { public:
    std::string username 1;
    struct soap *soap;
};
class _tswld__suspendExternalManagerResponse { public: struct soap *soap; };

// After changes made in the meantime, the external manager may find a state that it doesn't
// expect.
class _tswld__resumeExternalManager { public:
    std::string username 1;
    struct soap *soap;
};
class _tswld__resumeExternalManagerResponse { public: struct soap *soap; };

// Hands the profiles over to the external manager. The session decides on whose behalf, so there
// is nothing to send.
class _tswld__assumeExternalProfileControl { public: struct soap *soap; };
// What the new owner needs to know: pools to take addresses from, addresses already in use, and
// the profiles. All of it is optional.
class _tswld__assumeExternalProfileControlResponse { public:
    tswld__HwAddressPool *macPool 0;
    tswld__HwAddressPool *wwnPool 0;
    // Addresses in use are split by origin. Those from the local pool must not be handed out again
    // from it, and the others must not be given back to it.
    tswld__ArrayOfHwAddress *macsInUseFromLocalPool 0;
    tswld__ArrayOfHwAddress *wwnsInUseFromLocalPool 0;
    tswld__ArrayOfHwAddress *macsInUseNotFromLocalPool 0;
    tswld__ArrayOfHwAddress *wwnsInUseNotFromLocalPool 0;
    // Profiles in the form of settings, so the external manager can send them back in its own
    // changes.
    tswld__ArrayOfServerWlProfileConfig *profiles 0;
    struct soap *soap;
};

// The way back. The caller returns the pools and reports the addresses that are still in use, so
// that they aren't assigned a second time.
class _tswld__releaseExternalProfileControl { public:
    tswld__HwAddressPool *macPool 0;
    tswld__HwAddressPool *wwnPool 0;
    tswld__ArrayOfHwAddress *macsInUse 0;
    tswld__ArrayOfHwAddress *wwnsInUse 0;
    struct soap *soap;
};
class _tswld__releaseExternalProfileControlResponse { public: struct soap *soap; };

// Managed objects

class _tswld__showManagedObjects { public:
    std::string id 0;
    // How the search text is to be understood, by id unless set. A GUID or name needs the member
    // changed, or nothing will match.
    enum tswld__MatchByIdType idType 0;
    // 0 unless set, and then references tend to come as ids instead of objects.
    int depth 0;
    // Decides where the result lands: in managedObjects, or as text in xmlManagedObjects of the
    // response.
    bool returnAsXml 0;
    std::string fwMode 0;
    // Matters along with showLogFiles. The default names a log, but doesn't by itself bring one.
    std::string logFileName 0 = "WLM_USER";
    int logFileLength 0;
    // From here on one flag for each kind of object, off by default. An untouched request asks for
    // no objects at all, so at least one has to be set. Each fills a list of nearly the same name
    // in tswld__DomainInformation.
    bool showEnetModulePorts 0;
    bool showFcModulePorts 0;
    bool showFcLogicalPorts 0;
    bool showFcFabrics 0;
    bool showFcSlices 0;
    bool showFcBayGroups 0;
    bool showDeviceBays 0;
    // Servers come without their bays and enclosures. To show where a server sits, set
    // showDeviceBays too and join by physicalServerId.
    bool showServers 0;
    bool showEnclosures 0;
    bool showEnetWlModuleG1s 0;
    bool showFcWlModuleG1s 0;
    bool showUnknownModules 0;
    bool showServerWlProfiles 0;
    bool showSharedNetworks 0;
    bool showNetworks 0;
    // Its list is called uplinkSets in the answer. The name differs from the flag.
    bool showSharedUplinkSets 0;
    // The two statistics flags bring no list of their own; they enlarge the ports, which have to
    // be asked for as well.
    bool showFcPortStatistics 0;
    bool showEnetPortStatistics 0;
    bool showLogFiles 0;
    // The first of three flags that share domainUniqueInformation in the answer.
    bool showEnetUniqueInformation 0;
    bool showFcUniqueInformation 0;
    bool showProfileUniqueInformation 0;
    bool showEnetNetworkInformation 0;
    // Fills interconnectInformationResponse beside the managed objects, not within them.
    bool showInterconnectInformation 0;
    bool showNetworkAccessGroups 0;
    struct soap *soap;
};
// Objects or text, depending on returnAsXml, and a list of results that can report errors although
// the call succeeded.
class _tswld__showManagedObjectsResponse { public:
    tswld__DomainInformation *managedObjects nullptr 1;
    // A plain string and thus always there, also when objects were asked for. Use the flag that
    // was sent to decide which of the two to read.
    std::string xmlManagedObjects 1;
    tswld__InterconnectInformationResponse *interconnectInformationResponse 0;
    // Nil or empty when all went well. Look here if an expected list is missing in managedObjects.
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

class _tswld__performManagedObjectsOperation { public:
    enum tswld__WlObjectType type 1;
    enum tswld__WlObjectOperation operation 1;
    tswld__ArrayOfObjectId *ids nullptr 1;
    struct soap *soap;
};
class _tswld__performManagedObjectsOperationResponse { public:
    tswld__ArrayOfConfigurationObjectStatus *evaluationStatus nullptr 1;
    struct soap *soap;
};

// Deletes objects of one kind by their ids. The answer is empty, so what is left has to be read
// anew; objects of several kinds need a request each, those that depend on others first.
class _tswld__deleteManagedObjects { public:
    enum tswld__WlObjectType type 1;
    tswld__ArrayOfObjectId *ids nullptr 1;
    struct soap *soap;
};
class _tswld__deleteManagedObjectsResponse { public: struct soap *soap; };

class _tswld__deleteEnetNetworks { public:
    tswld__ArrayOfObjectId *ids nullptr 1;
    struct soap *soap;
};
class _tswld__deleteEnetNetworksResponse { public: struct soap *soap; };

class _tswld__deleteEnetModuleUplinkSets { public:
    tswld__ArrayOfObjectId *ids nullptr 1;
    struct soap *soap;
};
class _tswld__deleteEnetModuleUplinkSetsResponse { public: struct soap *soap; };


// -----------------------------------------------------------------------------------------------------------
// The session header, and the operations. The program calls those that have a method-action above.

struct SOAP_ENV__Header {
    // The attribute obliges the receiver to process the header entry or to answer with a fault.
    // gSOAP takes the header from soap->header when sending and overwrites it when a response is
    // read, so set it before each call of a session. It stays null for userLogIn, which has no key
    // yet.
    mustUnderstand struct _wsse__Security *wsse__Security 0;
};

// Two leading underscores mean document style without a wrapper: the body holds the request
// element itself. soapcpp2 makes a client call from the declaration that also takes the context,
// endpoint and action, and returns SOAP_OK, 0, or an error code. The last parameter receives the
// answer and is provided by the caller. Parameter names are the element names, so they can't be
// chosen freely.
int __tswlm__showEnetNetworkCollection(_tswlm__showEnetNetworkCollection *tswlm__showEnetNetworkCollection,
                                       _tswlm__showEnetNetworkCollectionResponse *tswlm__showEnetNetworkCollectionResponse);
// The WWN side of the collections. Its answer is also contained in showLogicalResourceCollection.
int __tswlm__showFcFabricCollection(_tswlm__showFcFabricCollection *tswlm__showFcFabricCollection,
                                    _tswlm__showFcFabricCollectionResponse *tswlm__showFcFabricCollectionResponse);
int __tswlm__showEnetModuleUplinkPortSet(_tswlm__showEnetModuleUplinkPortSet *tswlm__showEnetModuleUplinkPortSet,
                                         _tswlm__showEnetModuleUplinkPortSetResponse *tswlm__showEnetModuleUplinkPortSetResponse);
int __tswlm__showEnetModuleUplinkPortSets(_tswlm__showEnetModuleUplinkPortSets *tswlm__showEnetModuleUplinkPortSets,
                                          _tswlm__showEnetModuleUplinkPortSetsResponse *tswlm__showEnetModuleUplinkPortSetsResponse);
// A single Fibre Channel port; there is no operation for a list of them, which comes with the
// modules instead.
int __tswlm__showFcModulePort(_tswlm__showFcModulePort *tswlm__showFcModulePort,
                              _tswlm__showFcModulePortResponse *tswlm__showFcModulePortResponse);
int __tswlm__showEnetModulePort(_tswlm__showEnetModulePort *tswlm__showEnetModulePort,
                                _tswlm__showEnetModulePortResponse *tswlm__showEnetModulePortResponse);
int __tswlm__showEnetModulePorts(_tswlm__showEnetModulePorts *tswlm__showEnetModulePorts,
                                 _tswlm__showEnetModulePortsResponse *tswlm__showEnetModulePortsResponse);
int __tswlm__showFcAdjacentWlModules(_tswlm__showFcAdjacentWlModules *tswlm__showFcAdjacentWlModules,
                                     _tswlm__showFcAdjacentWlModulesResponse *tswlm__showFcAdjacentWlModulesResponse);
int __tswlm__showFcFabrics(_tswlm__showFcFabrics *tswlm__showFcFabrics,
                           _tswlm__showFcFabricsResponse *tswlm__showFcFabricsResponse);
int __tswlm__showEnetNetworks(_tswlm__showEnetNetworks *tswlm__showEnetNetworks,
                              _tswlm__showEnetNetworksResponse *tswlm__showEnetNetworksResponse);
// Brings the server along with its bay, unlike the operation for all bays.
int __tswlm__showServerBay(_tswlm__showServerBay *tswlm__showServerBay,
                           _tswlm__showServerBayResponse *tswlm__showServerBayResponse);
int __tswlm__showServerBays(_tswlm__showServerBays *tswlm__showServerBays,
                            _tswlm__showServerBaysResponse *tswlm__showServerBaysResponse);
int __tswlm__showPhysicalServer(_tswlm__showPhysicalServer *tswlm__showPhysicalServer,
                                _tswlm__showPhysicalServerResponse *tswlm__showPhysicalServerResponse);
int __tswlm__showPhysicalServers(_tswlm__showPhysicalServers *tswlm__showPhysicalServers,
                                 _tswlm__showPhysicalServersResponse *tswlm__showPhysicalServersResponse);
int __tswlm__showEnetWlModuleG1s(_tswlm__showEnetWlModuleG1s *tswlm__showEnetWlModuleG1s,
                                 _tswlm__showEnetWlModuleG1sResponse *tswlm__showEnetWlModuleG1sResponse);
int __tswlm__showUnknownModule(_tswlm__showUnknownModule *tswlm__showUnknownModule,
                               _tswlm__showUnknownModuleResponse *tswlm__showUnknownModuleResponse);
int __tswlm__showUnknownModules(_tswlm__showUnknownModules *tswlm__showUnknownModules,
                                _tswlm__showUnknownModulesResponse *tswlm__showUnknownModulesResponse);
int __tswlm__showFcWlModuleG1s(_tswlm__showFcWlModuleG1s *tswlm__showFcWlModuleG1s,
                               _tswlm__showFcWlModuleG1sResponse *tswlm__showFcWlModuleG1sResponse);
// The answer holds a verdict over all links, so a health check can stop at overallStatus and look
// at the links if it isn't OK.
int __tswlm__showEnetInterConnectLinks(_tswlm__showEnetInterConnectLinks *tswlm__showEnetInterConnectLinks,
                                       _tswlm__showEnetInterConnectLinksResponse *tswlm__showEnetInterConnectLinksResponse);
int __tswlm__showLogicalResourceCollection(_tswlm__showLogicalResourceCollection *tswlm__showLogicalResourceCollection,
                                           _tswlm__showLogicalResourceCollectionResponse *tswlm__showLogicalResourceCollectionResponse);
// Needs an enclosure's id, which showDomainOverview doesn't give; it is found in the enclosures of
// showWlDomain or of the managed objects.
int __tswlm__showEnclosure(_tswlm__showEnclosure *tswlm__showEnclosure,
                           _tswlm__showEnclosureResponse *tswlm__showEnclosureResponse);
int __tswlm__showEnclosures(_tswlm__showEnclosures *tswlm__showEnclosures,
                            _tswlm__showEnclosuresResponse *tswlm__showEnclosuresResponse);
int __tswlm__showServerWlProfile(_tswlm__showServerWlProfile *tswlm__showServerWlProfile,
                                 _tswlm__showServerWlProfileResponse *tswlm__showServerWlProfileResponse);
int __tswlm__showServerWlProfiles(_tswlm__showServerWlProfiles *tswlm__showServerWlProfiles,
                                  _tswlm__showServerWlProfilesResponse *tswlm__showServerWlProfilesResponse);
// An operation of the tswlm service whose elements lie in the other namespace: the body holds
// tswld:clearUserSshKeys, as the parameter says. The function's prefix tells the service, the
// parameter's prefix the message. More operations below are mixed in this way.
int __tswlm__clearUserSshKeys(_tswld__clearUserSshKeys *tswld__clearUserSshKeys,
                              _tswld__clearUserSshKeysResponse *tswld__clearUserSshKeysResponse);
int __tswlm__setUserSshKeys(_tswld__setUserSshKeys *tswld__setUserSshKeys,
                            _tswld__setUserSshKeysResponse *tswld__setUserSshKeysResponse);
int __tswlm__loadUserSshKeys(_tswld__loadUserSshKeys *tswld__loadUserSshKeys,
                             _tswld__loadUserSshKeysResponse *tswld__loadUserSshKeysResponse);
int __tswlm__getSshFingerprint(_tswld__getSshFingerprint *tswld__getSshFingerprint,
                               _tswld__getSshFingerprintResponse *tswld__getSshFingerprintResponse);
int __tswlm__getUserSshKeys(_tswld__getUserSshKeys *tswld__getUserSshKeys,
                            _tswld__getUserSshKeysResponse *tswld__getUserSshKeysResponse);
// Switches the local accounts off while the caller may be one of them, so make sure first that a
// directory login works.
int __tswlm__disableUserDb(_tswlm__disableUserDb *tswlm__disableUserDb,
                           _tswlm__disableUserDbResponse *tswlm__disableUserDbResponse);
int __tswlm__enableUserDb(_tswlm__enableUserDb *tswlm__enableUserDb,
                          _tswlm__enableUserDbResponse *tswlm__enableUserDbResponse);
int __tswlm__isEnabledUserDb(_tswlm__isEnabledUserDb *tswlm__isEnabledUserDb,
                             _tswlm__isEnabledUserDbResponse *tswlm__isEnabledUserDbResponse);
int __tswlm__getLDAPConfig(_tswld__getLDAPConfig *tswld__getLDAPConfig,
                           _tswld__getLDAPConfigResponse *tswld__getLDAPConfigResponse);
int __tswlm__setLDAPConfig(_tswld__setLDAPConfig *tswld__setLDAPConfig,
                           _tswld__setLDAPConfigResponse *tswld__setLDAPConfigResponse);
int __tswlm__getLDAPGroups(_tswld__getLDAPGroups *tswld__getLDAPGroups,
                           _tswld__getLDAPGroupsResponse *tswld__getLDAPGroupsResponse);
int __tswlm__addLDAPGroup(_tswld__addLDAPGroup *tswld__addLDAPGroup,
                          _tswld__addLDAPGroupResponse *tswld__addLDAPGroupResponse);
int __tswlm__modifyLDAPGroup(_tswld__modifyLDAPGroup *tswld__modifyLDAPGroup,
                             _tswld__modifyLDAPGroupResponse *tswld__modifyLDAPGroupResponse);
int __tswlm__removeLDAPGroup(_tswld__removeLDAPGroup *tswld__removeLDAPGroup,
                             _tswld__removeLDAPGroupResponse *tswld__removeLDAPGroupResponse);
// Has an empty request: the answer is about the user of the session.
int __tswlm__isLDAPUser(_tswlm__isLDAPUser *tswlm__isLDAPUser,
                        _tswlm__isLDAPUserResponse *tswlm__isLDAPUserResponse);
// Asks the manager to look at the hardware again; the new states are then read with the show
// operations.
int __tswlm__refreshStatus(_tswlm__refreshStatus *tswlm__refreshStatus,
                           _tswlm__refreshStatusResponse *tswlm__refreshStatusResponse);
// Both forms of this change exist, as text and as objects. They lead to the same kind of result
// list.
int __tswlm__setWlXmlBaseConfiguration(_tswld__setWlXmlBaseConfiguration *tswld__setWlXmlBaseConfiguration,
                                       _tswld__setWlXmlBaseConfigurationResponse *tswld__setWlXmlBaseConfigurationResponse);
int __tswlm__setWlBaseConfiguration(_tswld__setWlBaseConfiguration *tswld__setWlBaseConfiguration,
                                    _tswld__setWlBaseConfigurationResponse *tswld__setWlBaseConfigurationResponse);
int __tswlm__setWlUniqueConfiguration(_tswld__setWlUniqueConfiguration *tswld__setWlUniqueConfiguration,
                                      _tswld__setWlUniqueConfigurationResponse *tswld__setWlUniqueConfigurationResponse);
int __tswlm__setWlXmlUniqueConfiguration(_tswld__setWlXmlUniqueConfiguration *tswld__setWlXmlUniqueConfiguration,
                                         _tswld__setWlXmlUniqueConfigurationResponse *tswld__setWlXmlUniqueConfigurationResponse);
int __tswlm__setWlXmlProfilesConfiguration(_tswld__setWlXmlProfilesConfiguration *tswld__setWlXmlProfilesConfiguration,
                                           _tswld__setWlXmlProfilesConfigurationResponse *tswld__setWlXmlProfilesConfigurationResponse);
int __tswlm__getWlXmlBaseConfiguration(_tswld__getWlXmlBaseConfiguration *tswld__getWlXmlBaseConfiguration,
                                       _tswld__getWlXmlBaseConfigurationResponse *tswld__getWlXmlBaseConfigurationResponse);
// Shared settings as objects. With the unique ones from getWlUniqueConfiguration it describes the
// domain without its profiles.
int __tswlm__getWlBaseConfiguration(_tswld__getWlBaseConfiguration *tswld__getWlBaseConfiguration,
                                    _tswld__getWlBaseConfigurationResponse *tswld__getWlBaseConfigurationResponse);
int __tswlm__getUserSessions(_tswlm__getUserSessions *tswlm__getUserSessions,
                             _tswlm__getUserSessionsResponse *tswlm__getUserSessionsResponse);
// The counterpart for settings that hold for this domain alone, such as its name and addresses.
int __tswlm__getWlUniqueConfiguration(_tswld__getWlUniqueConfiguration *tswld__getWlUniqueConfiguration,
                                      _tswld__getWlUniqueConfigurationResponse *tswld__getWlUniqueConfigurationResponse);
int __tswlm__getWlXmlUniqueConfiguration(_tswld__getWlXmlUniqueConfiguration *tswld__getWlXmlUniqueConfiguration,
                                         _tswld__getWlXmlUniqueConfigurationResponse *tswld__getWlXmlUniqueConfigurationResponse);
int __tswlm__getWlXmlProfilesConfiguration(_tswld__getWlXmlProfilesConfiguration *tswld__getWlXmlProfilesConfiguration,
                                           _tswld__getWlXmlProfilesConfigurationResponse *tswld__getWlXmlProfilesConfigurationResponse);
// The older and deep view. A single call can return the complete domain, so choose depth and flags
// with the size of the answer in mind.
int __tswlm__showWlDomain(_tswlm__showWlDomain *tswlm__showWlDomain,
                          _tswlm__showWlDomainResponse *tswlm__showWlDomainResponse);
int __tswlm__updateFcFabric(_tswlm__updateFcFabric *tswlm__updateFcFabric,
                            _tswlm__updateFcFabricResponse *tswlm__updateFcFabricResponse);
int __tswlm__updateFcFabricCollection(_tswlm__updateFcFabricCollection *tswlm__updateFcFabricCollection,
                                      _tswlm__updateFcFabricCollectionResponse *tswlm__updateFcFabricCollectionResponse);
int __tswlm__updateEnetNetworkCollection(_tswlm__updateEnetNetworkCollection *tswlm__updateEnetNetworkCollection,
                                         _tswlm__updateEnetNetworkCollectionResponse *tswlm__updateEnetNetworkCollectionResponse);
int __tswlm__showSNMPInfo(_tswlm__showSNMPInfo *tswlm__showSNMPInfo,
                          _tswlm__showSNMPInfoResponse *tswlm__showSNMPInfoResponse);
int __tswlm__updateSNMPInfo(_tswlm__updateSNMPInfo *tswlm__updateSNMPInfo,
                            _tswlm__updateSNMPInfoResponse *tswlm__updateSNMPInfoResponse);
// May cut the caller off, as the endpoint in use can be the address that changes.
int __tswlm__updateWlDomainStaticIpSettings(_tswlm__updateWlDomainStaticIpSettings *tswlm__updateWlDomainStaticIpSettings,
                                            _tswlm__updateWlDomainStaticIpSettingsResponse *tswlm__updateWlDomainStaticIpSettingsResponse);
int __tswlm__updateWlDomain(_tswlm__updateWlDomain *tswlm__updateWlDomain,
                            _tswlm__updateWlDomainResponse *tswlm__updateWlDomainResponse);
int __tswlm__showFcWlModuleG1(_tswlm__showFcWlModuleG1 *tswlm__showFcWlModuleG1,
                              _tswlm__showFcWlModuleG1Response *tswlm__showFcWlModuleG1Response);
int __tswlm__showEnetWlModuleG1(_tswlm__showEnetWlModuleG1 *tswlm__showEnetWlModuleG1,
                                _tswlm__showEnetWlModuleG1Response *tswlm__showEnetWlModuleG1Response);
int __tswlm__showFcFabric(_tswlm__showFcFabric *tswlm__showFcFabric,
                          _tswlm__showFcFabricResponse *tswlm__showFcFabricResponse);
int __tswlm__showEnetNetwork(_tswlm__showEnetNetwork *tswlm__showEnetNetwork,
                             _tswlm__showEnetNetworkResponse *tswlm__showEnetNetworkResponse);
// The name is a required argument, so to learn about the own account, keep the name used at
// userLogIn.
int __tswlm__getUserInfo(_tswlm__getUserInfo *tswlm__getUserInfo,
                         _tswlm__getUserInfoResponse *tswlm__getUserInfoResponse);
// Events use the messages of the resource domain, whose event also names the container. The older
// classes of the same names differ in type, so they can't be passed here.
int __tswlm__registerForWlEvents(_tswld__registerForWlEvents *tswld__registerForWlEvents,
                                 _tswld__registerForWlEventsResponse *tswld__registerForWlEventsResponse);
int __tswlm__unregisterForWlEvents(_tswld__unregisterForWlEvents *tswld__unregisterForWlEvents,
                                   _tswld__unregisterForWlEventsResponse *tswld__unregisterForWlEventsResponse);
// Blocks while it waits. Run it in a thread and with a context of its own, since a gSOAP context
// can't serve two calls at once.
int __tswlm__getWlEvents(_tswld__getWlEvents *tswld__getWlEvents,
                         _tswld__getWlEventsResponse *tswld__getWlEventsResponse);
int __tswlm__addUser(_tswlm__addUser *tswlm__addUser,
                     _tswlm__addUserResponse *tswlm__addUserResponse);
int __tswlm__recoverEnclosureCredentials(_tswlm__recoverEnclosureCredentials *tswlm__recoverEnclosureCredentials,
                                         _tswlm__recoverEnclosureCredentialsResponse *tswlm__recoverEnclosureCredentialsResponse);
int __tswlm__recoverStaleConfiguration(_tswlm__recoverStaleConfiguration *tswlm__recoverStaleConfiguration,
                                       _tswlm__recoverStaleConfigurationResponse *tswlm__recoverStaleConfigurationResponse);
int __tswlm__resetHtmlServer(_tswlm__resetHtmlServer *tswlm__resetHtmlServer,
                             _tswlm__resetHtmlServerResponse *tswlm__resetHtmlServerResponse);
int __tswlm__queryStagedFirmware(_tswlm__queryStagedFirmware *tswlm__queryStagedFirmware,
                                 _tswlm__queryStagedFirmwareResponse *tswlm__queryStagedFirmwareResponse);
int __tswlm__queryStagedFirmwareReleaseNotes(_tswlm__queryStagedFirmwareReleaseNotes *tswlm__queryStagedFirmwareReleaseNotes,
                                             _tswlm__queryStagedFirmwareReleaseNotesResponse *tswlm__queryStagedFirmwareReleaseNotesResponse);
int __tswlm__queryStagedFirmwareImages(_tswlm__queryStagedFirmwareImages *tswlm__queryStagedFirmwareImages,
                                       _tswlm__queryStagedFirmwareImagesResponse *tswlm__queryStagedFirmwareImagesResponse);
int __tswlm__queryStagedFirmwareImageReleaseNotes(_tswlm__queryStagedFirmwareImageReleaseNotes *tswlm__queryStagedFirmwareImageReleaseNotes,
                                                  _tswlm__queryStagedFirmwareImageReleaseNotesResponse *tswlm__queryStagedFirmwareImageReleaseNotesResponse);
int __tswlm__deployWlFcModuleFirmware(_tswlm__deployWlFcModuleFirmware *tswlm__deployWlFcModuleFirmware,
                                      _tswlm__deployWlFcModuleFirmwareResponse *tswlm__deployWlFcModuleFirmwareResponse);
// Names of this length differ in a single ending, Statuses for all modules and Status for one;
// mind it when calling.
int __tswlm__queryWlFcModuleFirmwareUpdateStatuses(_tswlm__queryWlFcModuleFirmwareUpdateStatuses *tswlm__queryWlFcModuleFirmwareUpdateStatuses,
                                                   _tswlm__queryWlFcModuleFirmwareUpdateStatusesResponse *tswlm__queryWlFcModuleFirmwareUpdateStatusesResponse);
int __tswlm__queryWlFcModuleFirmwareUpdateStatus(_tswlm__queryWlFcModuleFirmwareUpdateStatus *tswlm__queryWlFcModuleFirmwareUpdateStatus,
                                                 _tswlm__queryWlFcModuleFirmwareUpdateStatusResponse *tswlm__queryWlFcModuleFirmwareUpdateStatusResponse);
int __tswlm__deployWlEthernetModuleFirmware(_tswlm__deployWlEthernetModuleFirmware *tswlm__deployWlEthernetModuleFirmware,
                                            _tswlm__deployWlEthernetModuleFirmwareResponse *tswlm__deployWlEthernetModuleFirmwareResponse);
int __tswlm__queryWlEthernetModuleFirmwareUpdateStatuses(_tswlm__queryWlEthernetModuleFirmwareUpdateStatuses *tswlm__queryWlEthernetModuleFirmwareUpdateStatuses,
                                                         _tswlm__queryWlEthernetModuleFirmwareUpdateStatusesResponse *tswlm__queryWlEthernetModuleFirmwareUpdateStatusesResponse);
int __tswlm__queryWlEthernetModuleFirmwareUpdateStatus(_tswlm__queryWlEthernetModuleFirmwareUpdateStatus *tswlm__queryWlEthernetModuleFirmwareUpdateStatus,
                                                       _tswlm__queryWlEthernetModuleFirmwareUpdateStatusResponse *tswlm__queryWlEthernetModuleFirmwareUpdateStatusResponse);
int __tswlm__activateWlEthernetModuleFirmware(_tswlm__activateWlEthernetModuleFirmware *tswlm__activateWlEthernetModuleFirmware,
                                              _tswlm__activateWlEthernetModuleFirmwareResponse *tswlm__activateWlEthernetModuleFirmwareResponse);
int __tswlm__showEnetWlModuleDump(_tswlm__showEnetWlModuleDump *tswlm__showEnetWlModuleDump,
                                  _tswlm__showEnetWlModuleDumpResponse *tswlm__showEnetWlModuleDumpResponse);
int __tswlm__getCertificateInfoArray(_tswlm__getCertificateInfoArray *tswlm__getCertificateInfoArray,
                                     _tswlm__getCertificateInfoArrayResponse *tswlm__getCertificateInfoArrayResponse);
int __tswlm__testLDAPConfig(_tswlm__testLDAPConfig *tswlm__testLDAPConfig,
                            _tswlm__testLDAPConfigResponse *tswlm__testLDAPConfigResponse);
int __tswlm__getSslCertificateInfo(_tswlm__getSslCertificateInfo *tswlm__getSslCertificateInfo,
                                   _tswlm__getSslCertificateInfoResponse *tswlm__getSslCertificateInfoResponse);
int __tswlm__createCertificateRequest(_tswlm__createCertificateRequest *tswlm__createCertificateRequest,
                                      _tswlm__createCertificateRequestResponse *tswlm__createCertificateRequestResponse);
int __tswlm__createSelfSignedCertificate(_tswlm__createSelfSignedCertificate *tswlm__createSelfSignedCertificate,
                                         _tswlm__createSelfSignedCertificateResponse *tswlm__createSelfSignedCertificateResponse);
// Start of the firmware sequence. The operation returns when the order is accepted, which needn't
// mean that the package has arrived.
int __tswlm__stageFirmware(_tswlm__stageFirmware *tswlm__stageFirmware,
                           _tswlm__stageFirmwareResponse *tswlm__stageFirmwareResponse);
int __tswlm__deployAndActivateFirmware(_tswlm__deployAndActivateFirmware *tswlm__deployAndActivateFirmware,
                                       _tswlm__deployAndActivateFirmwareResponse *tswlm__deployAndActivateFirmwareResponse);
// To be repeated until the state is one of the findings instead of a step.
int __tswlm__queryFirmwareUpdateStatuses(_tswlm__queryFirmwareUpdateStatuses *tswlm__queryFirmwareUpdateStatuses,
                                         _tswlm__queryFirmwareUpdateStatusesResponse *tswlm__queryFirmwareUpdateStatusesResponse);
int __tswlm__clearFirmwareUpdate(_tswlm__clearFirmwareUpdate *tswlm__clearFirmwareUpdate,
                                 _tswlm__clearFirmwareUpdateResponse *tswlm__clearFirmwareUpdateResponse);
int __tswlm__acknowledgeFirmwareUpdate(_tswlm__acknowledgeFirmwareUpdate *tswlm__acknowledgeFirmwareUpdate,
                                       _tswlm__acknowledgeFirmwareUpdateResponse *tswlm__acknowledgeFirmwareUpdateResponse);
int __tswlm__removeCertificate(_tswlm__removeCertificate *tswlm__removeCertificate,
                               _tswlm__removeCertificateResponse *tswlm__removeCertificateResponse);
int __tswlm__downloadCertificate(_tswlm__downloadCertificate *tswlm__downloadCertificate,
                                 _tswlm__downloadCertificateResponse *tswlm__downloadCertificateResponse);
int __tswlm__setCertificate(_tswlm__setCertificate *tswlm__setCertificate,
                            _tswlm__setCertificateResponse *tswlm__setCertificateResponse);
// Answers for the manager that is called, whether or not it leads the domain. masterHTTPLink then
// shows where to go on.
int __tswlm__getDomainMode(_tswlm__getDomainMode *tswlm__getDomainMode,
                           _tswlm__getDomainModeResponse *tswlm__getDomainModeResponse);
int __tswlm__getSysLog(_tswlm__getSysLog *tswlm__getSysLog,
                       _tswlm__getSysLogResponse *tswlm__getSysLogResponse);
int __tswlm__modUser(_tswlm__modUser *tswlm__modUser,
                     _tswlm__modUserResponse *tswlm__modUserResponse);
int __tswlm__getUsers(_tswlm__getUsers *tswlm__getUsers,
                      _tswlm__getUsersResponse *tswlm__getUsersResponse);
// Tells whether another program controls this domain, together with externalManagerLockState from
// the overview.
int __tswlm__showExternalManager(_tswld__showExternalManager *tswld__showExternalManager,
                                 _tswld__showExternalManagerResponse *tswld__showExternalManagerResponse);
int __tswlm__setUserPassword(_tswlm__setUserPassword *tswlm__setUserPassword,
                             _tswlm__setUserPasswordResponse *tswlm__setUserPasswordResponse);
int __tswlm__setExternalManagerPassword(_tswld__setExternalManagerPassword *tswld__setExternalManagerPassword,
                                        _tswld__setExternalManagerPasswordResponse *tswld__setExternalManagerPasswordResponse);
int __tswlm__suspendExternalManager(_tswld__suspendExternalManager *tswld__suspendExternalManager,
                                    _tswld__suspendExternalManagerResponse *tswld__suspendExternalManagerResponse);
int __tswlm__resumeExternalManager(_tswld__resumeExternalManager *tswld__resumeExternalManager,
                                   _tswld__resumeExternalManagerResponse *tswld__resumeExternalManagerResponse);
int __tswlm__modExternalManager(_tswld__modExternalManager *tswld__modExternalManager,
                                _tswld__modExternalManagerResponse *tswld__modExternalManagerResponse);
int __tswlm__removeExternalManager(_tswld__removeExternalManager *tswld__removeExternalManager,
                                   _tswld__removeExternalManagerResponse *tswld__removeExternalManagerResponse);
int __tswlm__setExternalManager(_tswld__setExternalManager *tswld__setExternalManager,
                                _tswld__setExternalManagerResponse *tswld__setExternalManagerResponse);
int __tswlm__disableUser(_tswlm__disableUser *tswlm__disableUser,
                         _tswlm__disableUserResponse *tswlm__disableUserResponse);
int __tswlm__enableUser(_tswlm__enableUser *tswlm__enableUser,
                        _tswlm__enableUserResponse *tswlm__enableUserResponse);
int __tswlm__removeUser(_tswlm__removeUser *tswlm__removeUser,
                        _tswlm__removeUserResponse *tswlm__removeUserResponse);
// Gives the rights of the present session, so a program can check them before it offers a change.
int __tswlm__getCurrentAccessLevel(_tswlm__getCurrentAccessLevel *tswlm__getCurrentAccessLevel,
                                   _tswlm__getCurrentAccessLevelResponse *tswlm__getCurrentAccessLevelResponse);
// Taken together with the operation for releasing, this brackets the time in which an external
// manager assigns addresses itself.
int __tswlm__assumeExternalProfileControl(_tswld__assumeExternalProfileControl *tswld__assumeExternalProfileControl,
                                          _tswld__assumeExternalProfileControlResponse *tswld__assumeExternalProfileControlResponse);
int __tswlm__releaseExternalProfileControl(_tswld__releaseExternalProfileControl *tswld__releaseExternalProfileControl,
                                           _tswld__releaseExternalProfileControlResponse *tswld__releaseExternalProfileControlResponse);
int __tswlm__showDomainStatus(_tswld__showDomainStatus *tswld__showDomainStatus,
                              _tswld__showDomainStatusResponse *tswld__showDomainStatusResponse);
// A single flat answer about domain and manager. It suits as a first call, as its required members
// exist for older managers too.
int __tswlm__showDomainOverview(_tswld__showDomainOverview *tswld__showDomainOverview,
                                _tswld__showDomainOverviewResponse *tswld__showDomainOverviewResponse);
// The broad query of the newer model. Several kinds of object come back in one answer, which keeps
// them consistent with one another better than separate calls.
int __tswlm__showManagedObjects(_tswld__showManagedObjects *tswld__showManagedObjects,
                                _tswld__showManagedObjectsResponse *tswld__showManagedObjectsResponse);
int __tswlm__importLocalEnclosure(_tswld__importLocalEnclosure *tswld__importLocalEnclosure,
                                  _tswld__importLocalEnclosureResponse *tswld__importLocalEnclosureResponse);
// Has to run before importLocalEnclosure, although that one is declared first.
int __tswlm__authenticateLocalEnclosure(_tswld__authenticateLocalEnclosure *tswld__authenticateLocalEnclosure,
                                        _tswld__authenticateLocalEnclosureResponse *tswld__authenticateLocalEnclosureResponse);
int __tswlm__importRemoteEnclosure(_tswld__importRemoteEnclosure *tswld__importRemoteEnclosure,
                                   _tswld__importRemoteEnclosureResponse *tswld__importRemoteEnclosureResponse);
// Has to run before importRemoteEnclosure, which needs the id from this answer.
int __tswlm__authenticateRemoteEnclosure(_tswld__authenticateRemoteEnclosure *tswld__authenticateRemoteEnclosure,
                                         _tswld__authenticateRemoteEnclosureResponse *tswld__authenticateRemoteEnclosureResponse);
int __tswlm__replaceEnclosure(_tswld__replaceEnclosure *tswld__replaceEnclosure,
                              _tswld__replaceEnclosureResponse *tswld__replaceEnclosureResponse);
int __tswlm__pressPhysicalServerPowerButton(_tswld__pressPhysicalServerPowerButton *tswld__pressPhysicalServerPowerButton,
                                            _tswld__pressPhysicalServerPowerButtonResponse *tswld__pressPhysicalServerPowerButtonResponse);
int __tswlm__getWlEnclosures(_tswld__getWlEnclosures *tswld__getWlEnclosures,
                             _tswld__getWlEnclosuresResponse *tswld__getWlEnclosuresResponse);
int __tswlm__getWlDeviceBays(_tswld__getWlDeviceBays *tswld__getWlDeviceBays,
                             _tswld__getWlDeviceBaysResponse *tswld__getWlDeviceBaysResponse);
int __tswlm__getWlPhysicalServers(_tswld__getWlPhysicalServers *tswld__getWlPhysicalServers,
                                  _tswld__getWlPhysicalServersResponse *tswld__getWlPhysicalServersResponse);
// Expect the connection to break; an error from this call doesn't prove that the restart failed.
int __tswlm__resetWlm(_tswld__resetWlm *tswld__resetWlm,
                      _tswld__resetWlmResponse *tswld__resetWlmResponse);
int __tswlm__deleteManagedObjects(_tswld__deleteManagedObjects *tswld__deleteManagedObjects,
                                  _tswld__deleteManagedObjectsResponse *tswld__deleteManagedObjectsResponse);
// Wants the header of the session that it ends. Afterwards the key is worthless, so clear it.
int __tswlm__userLogOut(_tswlm__userLogOut *tswlm__userLogOut,
                        _tswlm__userLogOutResponse *tswlm__userLogOutResponse);
// The start of a session. Take the key from the answer, put it into the header for later calls,
// and call userLogOut in the end, also on the way out after an error.
int __tswlm__userLogIn(_tswlm__userLogIn *tswlm__userLogIn,
                       _tswlm__userLogInResponse *tswlm__userLogInResponse);
int __tswlm__addMacUserPool(_tswlm__addMacUserPool *tswlm__addMacUserPool,
                            _tswlm__addMacUserPoolResponse *tswlm__addMacUserPoolResponse);
int __tswlm__updateMacUserPool(_tswlm__updateMacUserPool *tswlm__updateMacUserPool,
                               _tswlm__updateMacUserPoolResponse *tswlm__updateMacUserPoolResponse);
int __tswlm__addWwnUserPool(_tswlm__addWwnUserPool *tswlm__addWwnUserPool,
                            _tswlm__addWwnUserPoolResponse *tswlm__addWwnUserPoolResponse);
int __tswlm__updateWwnUserPool(_tswlm__updateWwnUserPool *tswlm__updateWwnUserPool,
                               _tswlm__updateWwnUserPoolResponse *tswlm__updateWwnUserPoolResponse);
int __tswlm__resetStatistics(_tswlm__resetStatistics *tswlm__resetStatistics,
                             _tswlm__resetStatisticsResponse *tswlm__resetStatisticsResponse);
// Presses under a condition and reports whether it happened. The operation that follows presses
// without one.
int __tswlm__pressServerPowerButton(_tswlm__pressServerPowerButton *tswlm__pressServerPowerButton,
                                    _tswlm__pressServerPowerButtonResponse *tswlm__pressServerPowerButtonResponse);
int __tswlm__setServerPowerButton(_tswlm__setServerPowerButton *tswlm__setServerPowerButton,
                                  _tswlm__setServerPowerButtonResponse *tswlm__setServerPowerButtonResponse);
int __tswlm__setLed(_tswlm__setLed *tswlm__setLed,
                    _tswlm__setLedResponse *tswlm__setLedResponse);
// Network, mode and ports in one call, for a network that shares its uplinks with no other.
int __tswlm__createUnsharedEnetNetwork(_tswlm__createUnsharedEnetNetwork *tswlm__createUnsharedEnetNetwork,
                                       _tswlm__createUnsharedEnetNetworkResponse *tswlm__createUnsharedEnetNetworkResponse);
int __tswlm__createEnetNetwork(_tswlm__createEnetNetwork *tswlm__createEnetNetwork,
                               _tswlm__createEnetNetworkResponse *tswlm__createEnetNetworkResponse);
int __tswlm__removeEnetModuleUplinkPortSet(_tswlm__removeEnetModuleUplinkPortSet *tswlm__removeEnetModuleUplinkPortSet,
                                           _tswlm__removeEnetModuleUplinkPortSetResponse *tswlm__removeEnetModuleUplinkPortSetResponse);
int __tswlm__removeFcModule(_tswlm__removeFcModule *tswlm__removeFcModule,
                            _tswlm__removeFcModuleResponse *tswlm__removeFcModuleResponse);
int __tswlm__removeEnetModule(_tswlm__removeEnetModule *tswlm__removeEnetModule,
                              _tswlm__removeEnetModuleResponse *tswlm__removeEnetModuleResponse);
// Removes the whole configuration of the domain, so export it first if it may be needed again.
int __tswlm__destroyDomain(_tswlm__destroyDomain *tswlm__destroyDomain,
                           _tswlm__destroyDomainResponse *tswlm__destroyDomainResponse);
int __tswlm__removeEnetNetwork(_tswlm__removeEnetNetwork *tswlm__removeEnetNetwork,
                               _tswlm__removeEnetNetworkResponse *tswlm__removeEnetNetworkResponse);
int __tswlm__updateEnetModuleUplinkPortSet(_tswlm__updateEnetModuleUplinkPortSet *tswlm__updateEnetModuleUplinkPortSet,
                                           _tswlm__updateEnetModuleUplinkPortSetResponse *tswlm__updateEnetModuleUplinkPortSetResponse);
int __tswlm__updateUnsharedEnetNetwork(_tswlm__updateUnsharedEnetNetwork *tswlm__updateUnsharedEnetNetwork,
                                       _tswlm__updateUnsharedEnetNetworkResponse *tswlm__updateUnsharedEnetNetworkResponse);
int __tswlm__updateEnetNetwork(_tswlm__updateEnetNetwork *tswlm__updateEnetNetwork,
                               _tswlm__updateEnetNetworkResponse *tswlm__updateEnetNetworkResponse);
// Precedes createEnetNetwork when networks shall share uplinks.
int __tswlm__createEnetModuleUplinkPortSet(_tswlm__createEnetModuleUplinkPortSet *tswlm__createEnetModuleUplinkPortSet,
                                           _tswlm__createEnetModuleUplinkPortSetResponse *tswlm__createEnetModuleUplinkPortSetResponse);
int __tswlm__updateServerWlProfile(_tswlm__updateServerWlProfile *tswlm__updateServerWlProfile,
                                   _tswlm__updateServerWlProfileResponse *tswlm__updateServerWlProfileResponse);
int __tswlm__checkpointState(_tswlm__checkpointState *tswlm__checkpointState,
                             _tswlm__checkpointStateResponse *tswlm__checkpointStateResponse);
int __tswlm__createServerWlProfile(_tswlm__createServerWlProfile *tswlm__createServerWlProfile,
                                   _tswlm__createServerWlProfileResponse *tswlm__createServerWlProfileResponse);
int __tswlm__removeServerWlProfile(_tswlm__removeServerWlProfile *tswlm__removeServerWlProfile,
                                   _tswlm__removeServerWlProfileResponse *tswlm__removeServerWlProfileResponse);
// The newer assignment, to a bay. The older one below has a switch for the meaning of its target.
int __tswlm__assignServerWlProfileToBay(_tswld__assignServerWlProfileToBay *tswld__assignServerWlProfileToBay,
                                        _tswld__assignServerWlProfileToBayResponse *tswld__assignServerWlProfileToBayResponse);
int __tswlm__assignServerWlProfile(_tswlm__assignServerWlProfile *tswlm__assignServerWlProfile,
                                   _tswlm__assignServerWlProfileResponse *tswlm__assignServerWlProfileResponse);
int __tswlm__retrieveStateChangeCounters(_tswlm__retrieveStateChangeCounters *tswlm__retrieveStateChangeCounters,
                                         _tswlm__retrieveStateChangeCountersResponse *tswlm__retrieveStateChangeCountersResponse);
// Contacts an enclosure without importing it; importEnclosure does that with the id found here.
int __tswlm__findEnclosure(_tswlm__findEnclosure *tswlm__findEnclosure,
                           _tswlm__findEnclosureResponse *tswlm__findEnclosureResponse);
int __tswlm__performTestAction(_tswlm__performTestAction *tswlm__performTestAction,
                               _tswlm__performTestActionResponse *tswlm__performTestActionResponse);
int __tswlm__changeEnclosureWlMode(_tswlm__changeEnclosureWlMode *tswlm__changeEnclosureWlMode,
                                   _tswlm__changeEnclosureWlModeResponse *tswlm__changeEnclosureWlModeResponse);
int __tswlm__importEnclosure(_tswlm__importEnclosure *tswlm__importEnclosure,
                             _tswlm__importEnclosureResponse *tswlm__importEnclosureResponse);
int __tswlm__setPortMirror(_tswlm__setPortMirror *tswlm__setPortMirror,
                           _tswlm__setPortMirrorResponse *tswlm__setPortMirrorResponse);
// Reads the mirror. To change it, build a new config from the answer, because the uplink has
// another class there.
int __tswlm__getPortMirror(_tswlm__getPortMirror *tswlm__getPortMirror,
                           _tswlm__getPortMirrorResponse *tswlm__getPortMirrorResponse);
