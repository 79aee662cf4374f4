#pragma once

namespace quorbel {

// Gives this machine services that only phones have: a store, a social network, and notifications that nobody
// sees; and what needs a server is shown. The network can't be reached by a script, unless that says
// otherwise.
void pretendServices(bool forScript);

}  // namespace quorbel
