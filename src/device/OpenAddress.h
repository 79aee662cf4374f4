#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Has the system open a web page, a mail or a store page. Accepts only http, https, mailto, market and
// itms-apps; logs and refuses everything else. Returns whether the system has accepted the address.
bool openAddress(const std::string& address);

// For scripts and tests: from now on addresses are added to the list instead of being opened.
void recordAddresses(std::vector<std::string>* list);

}  // namespace quorbel
