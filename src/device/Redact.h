#pragma once

#include <string>
#include <string_view>

namespace quorbel {

// For everything logged or reported: addresses lose their query and fragment, tokens their value, and so do
// mail addresses and birthdays.
std::string redact(std::string_view text);

}  // namespace quorbel
