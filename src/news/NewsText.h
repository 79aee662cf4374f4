#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// Turns an announcement, which was written in an editor for web pages, into a text with the few tags
// that the game knows.
std::string cleanServerText(std::string text);

// Cuts a text to as many words as a row of the news can show, and lets very long words break. Removes tags
// that the game doesn't know, such as a pasted picture with all its bytes. The links stay.
std::string shortened(const std::string& text);

// Returns the address of the first link in the text, or "" if there is none.
std::string linkIn(const std::string& text);

// Returns somebody's name as the rows of the news show it.
std::string boldName(const std::string& name, int limit = 30);

// Returns the text with the name of the friend in the place of %NAME%. `data` is that of the news record.
std::string withFriend(const std::string& text, const Value& data);

}  // namespace quorbel
