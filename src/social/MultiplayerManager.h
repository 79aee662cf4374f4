#pragma once

#include "core/AbstractModel.h"
#include "social/MultiplayerDefiVO.h"

namespace quorbel {

// Duels between players. There is no server yet that brings players together, so only a duel against a
// made-up opponent can be prepared, for trying the game out.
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
  int checkNotification() { return 0; }  // 1: a notification that had to wait has led somewhere
};

}  // namespace quorbel
