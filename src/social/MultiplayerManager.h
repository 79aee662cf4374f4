#pragma once

#include <functional>

#include "core/AbstractModel.h"
#include "server/content/QuestionEnum.h"
#include "social/MultiplayerDefiVO.h"
#include "social/challenge/MultiplayerCacheRequestHelper.h"

namespace quorbel {

class MultiplayerNavigationHelper;

// Duels between players: starts them, keeps the one being played and tells the server of all of them. Nothing
// that was played is lost: it waits on this device until the server has it.
class MultiplayerManager : public AbstractModel {
 public:
  using Reply = Services::Reply;
  static constexpr int location = QuestionEnum::LOCATION_REGULAR_GAME;  // the pool of all these duels
  static MultiplayerManager& getInstance();
  static void forget();  // tests: the next use begins as after a restart

  std::shared_ptr<MultiplayerDefiVO> currentDefi;  // none before the first
  // Of the game itself, which stands above; set at start-up. Without enough credits for a game of this type
  // the player is shown where to get some.
  static inline std::function<bool(int gameType)> isEnergyEnough = [](int) { return true; };
  static inline std::function<bool()> isPlaying = [] { return false; };

  // A defence, for anybody or for one opponent. The game itself is started with StartGameNote.
  void startDefiDefense(PlayerRef player, PlayerRef opponent = nullptr, const Value& params = {});
  void updateDDProgressInCache();  // after each answer
  void completeDefiDefense(PlayerRef player, int defenderThemeID, int attackerThemeID,
                           const std::vector<int>& themeIDs);
  bool owesChallengeTo(const std::string& userID) const;  // one waits to be sent

  // An attack on the challenge that the server has described. It counts from here on, played or not.
  void startDefiAttack(PlayerRef player, const Value& challenge);
  // The game begins; without questions on its themes somebody else shall have the challenge.
  void startOrReject(const Value& challenge, bool hasThemes);
  bool owesAttack(int id) const;   // it was played, and waits to be sent
  void returnAttack();             // it couldn't begin after all: that is no defeat
  void updateDAProgressInCache();  // after each answer
  void calculateDefiAttackResult();
  void completeDefiAttack();

  // After a lost attack, instead of completeDefiAttack(): a defence against who won. Both are sent together.
  void startDefiDefenseRevenge();
  void completeDefiDefenseRevenge(PlayerRef player, int defenderThemeID, int attackerThemeID,
                                  const std::vector<int>& themeIDs);

  void rejectDefiDefense(int id);
  void resultDefiAttack(int id, Reply callback = nullptr);  // the defender asks how it ended

  // Requests that wait for the server; see MultiplayerCacheRequestHelper.
  void putRequestToCache(const std::string& store, const Value& entry);
  bool removeRequestFromList(const std::string& store, const Value& entryOrID);
  void sendCachedRequests();

  // From the news and from links; see MultiplayerNavigationHelper.
  void startAttackDefiByID(int id);
  void sendRequestForDefiResultFromNews(int id);
  int notificationHandler(const Value& data);
  int checkNotification();

 protected:
  void build() override;

 private:
  void start(const Value& data, PlayerRef attacker, PlayerRef defender);
  void onRefused(int defence);  // the server won't record it
  void setThemes(int defenderThemeID, int attackerThemeID, const std::vector<int>& themeIDs);

  std::string attacksAs_;  // the user that the server knows the attack under
  std::shared_ptr<MultiplayerCacheRequestHelper> queues_;
  std::shared_ptr<MultiplayerNavigationHelper> navigation_;
};

}  // namespace quorbel
