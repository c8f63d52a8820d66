#include "support/TokenList.h"

TokenList::TokenList(const std::string &text, const std::string &delimiters)
{
    size_t start = text.find_first_not_of(delimiters);
    while (start != std::string::npos) {
        size_t end = text.find_first_of(delimiters, start);
        tokens.push_back(text.substr(start, end - start));
        start = text.find_first_not_of(delimiters, end);
    }
}

std::string TokenList::tokenAt(size_t index) const
{
    return index < tokens.size() ? tokens[index] : "";
}
