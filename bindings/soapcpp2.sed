# What soapcpp2 gets wrong in the source files that it generates for a peer's binding.

# Newer firmware may send an enumeration text that the description does not list: it counts as the code
# 0. A number that stands for no name is kept as it is. Refusing either would lose the whole response.
/^\telse if \(!\*s\)$/ {
    s/!\*s/*s < '0' || *s > '9'/
    n
    s/return .*/*a = {};/
}
s/(soap_s2int\(soap, s, &n\)) \|\| n < 0 \|\| n > [0-9]+\)/\1)/

# <flag/> leaves an enumeration or truth value at its default, where <flag></flag> is an empty text. A value
# that was just made for the element has no default yet.
s/int err = (soap_s2\w+\(soap, soap_value\(soap\), a\));/int err = soap->body || soap->alloced ? \1 : SOAP_OK;/

# The runtime takes an envelope with an empty body for a successful answer, and a caller would read the
# defaults of a response that never came.
s/return soap_recv_fault\(soap, 0\);/return soap_recv_fault(soap, 0) ? soap->error : soap->error = SOAP_NO_TAG;/

# A fault may give its reason in several languages. The first Text is read; the others are skipped, where the
# runtime would refuse the whole fault for an element of the envelope's that it does not expect.
s/!(soap_match_tag\(soap, soap->tag, "SOAP-ENV:)("\))/!\1\2 \&\& \1Text\2/

# The header of an answer is a new record: the caller's own may be shared or gone.
s/(soap_in_SOAP_ENV__Header\(soap, "SOAP-ENV:Header", )soap->header/\1NULL/

# A choice that is a record's only member would start as -1. No choice is 0 everywhere else.
s/(\*choice|->__union_\w+) = -1;/\1 = 0;/

# The time of the generation would make every build compile these files again.
/^SOAP_SOURCE_STAMP/d
