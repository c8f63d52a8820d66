# What soapcpp2 gets wrong in the source files that it generates from wlm.h.

# A list's item that carries an id gets its place in the list before it is read, and its value when the
# whole message is. An item that fails in between leaves a place that the list does not have.
s/^(\t+)\((\*\(std::vector<.*> \*\)p)\)\[index\] = /\1if (index < (\2).size()) (\2)[index] = /

# A number that stands for no name of an enumeration, as the speed of a newer port, is kept as it is:
# refusing it would lose the whole response.
s/(soap_s2int\(soap, s, &n\)) \|\| n < 0 \|\| n > [0-9]+\)/\1)/

# "_x509C" in a name is taken for the character with that code.
s/"tswlm-[^":]*ertificateInfo"/"tswlm:x509CertificateInfo"/g
