#pragma once

#include <string>

namespace quorbel {

// What this device keeps of one person: progress, badges, profile, duels that wait for the server. Who makes
// room for somebody else finds all of it again when he is back, also what the server hasn't heard of. Each is
// known by his user at the server.
struct PersonalRecords {
  static bool hasKept(const std::string& user);  // somebody who doesn't play now
  // The game may end anywhere between the two: the next start goes by whose identity is kept.
  static void change(const std::string& from, const std::string& to);  // before the identity changes
  static void finish(const std::string& user);  // afterwards, and at each start before anybody reads them
};

}  // namespace quorbel
