#pragma once

#include "core/AbstractModel.h"
#include "social/MultiplayerDefiVO.h"

namespace quorbel {

// Duels between players. There is no server yet that brings players together, so only a duel against a
// made-up opponent can be prepared, for trying the game out, and news of duels lead to where these begin.
class MultiplayerManager : public AbstractModel {
 public:
  static constexpr int location = 0;  // the pool of all duels between players
  static MultiplayerManager& getInstance();

  std::shared_ptr<MultiplayerDefiVO> currentDefi;  // the duel being played; none before the first

  void prepareDefence();
  void prepareAttack();

  void updateDDProgressInCache() {}
  void updateDAProgressInCache() {}
  void sendCachedRequests() {}

  // From the news and from links.
  void sendRequestForDefiResultFromNews(int id);
  void startAttackDefiByID(int id);
  void resultDefiAttack(int /*id*/) {}  // the player knows how it ended
  void rejectDefiDefense(int /*id*/) {}
  // {defiId, and "completed" or "started"} of a link. Away from the title and the map it has to wait.
  void notificationHandler(const Value& data);
  int checkNotification();  // 1: a notification that had to wait has led somewhere

 protected:
  void build() override;

 private:
  Value waiting_;  // null: none
};

}  // namespace quorbel
