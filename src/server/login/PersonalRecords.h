#pragma once

#include <string>

namespace quorbel {

// What this device keeps of one person: progress, badges, profile, duels that wait for the server. When
// somebody else begins to play here it is put aside, and it comes back with its owner, also what the server
// hasn't heard of yet. A person is known by his user at the server.
struct PersonalRecords {
  static bool hasKept(const std::string& user);  // somebody who doesn't play now
  // The game may end anywhere between the two: the next start goes by whose identity is kept.
  static void change(const std::string& from, const std::string& to);  // before the identity changes
  static void finish(const std::string& user);  // afterwards, and at each start before anybody reads them
};

}  // namespace quorbel
