#pragma once

#include <string>

#include "device/Value.h"

namespace quorbel {

// Announcements are written in an editor for web pages: brings them into the few tags that texts here know.
std::string cleanServerText(std::string text);

// Without the tags that texts don't know, such as a pasted picture with all its bytes, and with no more words
// than a message can show, of which the longest may break. Its links stay.
std::string shortened(const std::string& text);

// Where the first link in it leads; empty without one.
std::string linkIn(const std::string& text);

// Somebody's name as messages show it.
std::string boldName(const std::string& name, int limit = 30);

// With the name of the friend whom the data is about in the place of %NAME%.
std::string withFriend(const std::string& text, const Value& data);

}  // namespace quorbel
