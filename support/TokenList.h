// Cuts a text at delimiter characters. Tokens are never empty: leading, trailing and repeated delimiters
// count for nothing.
#pragma once

#include <string>
#include <vector>

class TokenList {
public:
    explicit TokenList(const std::string &text, const std::string &delimiters = " \f\n\r\t\v");

    size_t count() const { return tokens.size(); }

    // The token at a place counted from 0; empty past the last one.
    std::string tokenAt(size_t index) const;

    // The tokens one after another; empty when none is left.
    std::string next() { return tokenAt(position++); }

private:
    std::vector<std::string> tokens;
    size_t position = 0;
};
