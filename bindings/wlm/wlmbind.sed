# What soapcpp2 gets wrong in the source files that it generates from wlm.h, beside ../soapcpp2.sed.

# An item with an id notes its place in the list before it is read, and is put there when the whole message
# has been. When it fails in between, the list may end before that place.
s/^(\t+)\((\*\(std::vector<.*> \*\)p)\)\[index\] = /\1if (index < (\2).size()) (\2)[index] = /

# "_x509C" in a name is taken for the character with that code.
s/"tswlm-[^":]*ertificateInfo"/"tswlm:x509CertificateInfo"/g
