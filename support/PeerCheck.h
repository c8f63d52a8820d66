// Whether the peers of the program's TLS connections are who they say they are.
//
// Enclosures leave the factory with certificates that they signed themselves, so peers are not checked unless
// the user names a file with the certificates to trust. Then a peer must show one of them, or one that they
// signed, made out to the address under which it was called.
#pragma once

#include <string>

typedef struct ssl_ctx_st SSL_CTX;

// The PEM file with the trusted certificates; empty for no check.
void setPeerCaFile(const std::string &path);

// Prepares a client context for connections to this host. False when the file can't be used.
bool preparePeerCheck(SSL_CTX *context, const std::string &host);
