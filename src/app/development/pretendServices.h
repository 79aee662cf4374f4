#pragma once

namespace quorbel {

// Pretends that this machine has services which only phones have: a store, a social network, and
// notifications that nobody sees. What needs a server is offered too. A script can't reach the social
// network, unless it says otherwise.
void pretendServices(bool forScript);

}  // namespace quorbel
