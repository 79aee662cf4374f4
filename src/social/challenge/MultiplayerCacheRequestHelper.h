#pragma once

#include <set>
#include <string>
#include <utility>

#include "core/AbstractModel.h"
#include "core/SOEnum.h"
#include "server/Services.h"

namespace quorbel {

// Duels between players that the server doesn't know yet. Four lists on this device hold every duel played
// and every answer owed until the server has them; whatever happens on the way, they are sent again. A duel
// may therefore reach the server twice, under the same id: there it counts once.
class MultiplayerCacheRequestHelper : public AbstractModel {
 public:
  // The lists: defences, attacks, ids of refused duels and ids of results seen.
  static constexpr const char *MULTIPLAYER_DD_CREATE = SOEnum::MULTIPLAYER_DD_CREATE,
                              *MULTIPLAYER_DA_COMPLETE = SOEnum::MULTIPLAYER_DA_COMPLETE,
                              *MULTIPLAYER_REVENGE_REJECT = SOEnum::MULTIPLAYER_REVENGE_REJECT,
                              *MULTIPLAYER_RESULT = SOEnum::MULTIPLAYER_RESULT;
  using Reply = Services::Reply;

  Callback<int> revengeRefused;  // with the attack that it answers: the player has changed the account since

  // An entry joins the one that has its id already; a bare id is added each time.
  void putRequestToCache(const std::string& store, const Value& entry);
  const Value::List& waiting(const std::string& store) const;
  Value getRequestFromList(const std::string& store, int id) const;  // null when there is none
  bool removeRequestFromList(const std::string& store, const Value& entryOrID);
  void clearRequestsCache(const std::string& store);

  // All that waits, one request for each list. A list whose answer is still awaited is left alone.
  void sendCachedRequests();
  // One entry at once. It waits in its list unless the server has taken it.
  void send(const std::string& store, const Value& entry, Reply answered = nullptr);

 private:
  void sendList(const std::string& store);
  void request(const std::string& store, const Value::List& challenges, Reply answered);

  std::set<std::string> listsUnderWay_;
  std::set<std::pair<std::string, int>> duelsUnderWay_;  // attacks and defences sent by themselves
};

}  // namespace quorbel
