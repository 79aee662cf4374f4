#pragma once

#include <string>
#include <string_view>

namespace quorbel {

// Masks what must not be logged or reported: the query and fragment of addresses, and the values of tokens,
// passwords, mail addresses and birthdays.
std::string redact(std::string_view text);

}  // namespace quorbel
