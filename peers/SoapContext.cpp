#include "peers/SoapContext.h"

#include "support/Address.h"
#include "support/PeerCheck.h"
#include "support/TuvoLog.h"

#include <stdsoap2.h>

void SoapDeleter::operator()(soap *context) const
{
    releaseSoapMemory(context);
    soap_free(context);
}

SoapContext newSoapContext(const std::string &address)
{
    SoapContext context(soap_new1(SOAP_C_UTFSTRING));
    if (!context) {
        TUVO_LOG("soap_new() failed");
        return nullptr;
    }
    context->connect_timeout = context->send_timeout = context->recv_timeout = soapTimeout;
    if (soap_ssl_client_context(context.get(), SOAP_SSL_NO_AUTHENTICATION, nullptr, nullptr, nullptr, nullptr,
                                nullptr) != SOAP_OK ||
        !preparePeerCheck(context->ctx, address))
        return nullptr;
    return context;
}

void releaseSoapMemory(soap *context)
{
    soap_destroy(context);
    soap_end(context);
    context->header = nullptr;
    context->fault = nullptr;
}

std::string soapEndPoint(const std::string &address, const std::string &path)
{
    if (isValidIpv4Address(address))
        return "https://" + address + path;
    if (isValidIpv6Address(address))
        return "https://[" + address + "]" + path;
    return "";
}
