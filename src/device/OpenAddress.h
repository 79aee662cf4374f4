#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Opens a page, a mail or a store page with the operating system. Only http, https, mailto, market and
// itms-apps; anything else is refused with a log line. Answers whether it was handed on.
bool openAddress(const std::string& address);

// For scripts and tests: addresses go to this list's end instead of the system.
void recordAddresses(std::vector<std::string>* list);

}  // namespace quorbel
