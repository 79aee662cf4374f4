#include "app/start/ContentLoading.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/Logger.h"
#include "levels/LevelManager.h"
#include "levels/LevelSystem.h"
#include "player/avatar/AvatarCreator.h"
#include "server/content/DatabaseManager.h"
#include "shop/adverts/RewardingManager.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double PATIENCE = 60;  // seconds
}

void ContentLoading::start() {
  waitOn();
  begin(DATABASE);
  begin(AVATARS);
}

void ContentLoading::begin(Part part) {
  const bool again = states_[part] == State::Loading;
  states_[part] = State::Loading;
  const Callback<const Event&> complete{this, [this, part] { done(part); }};
  const Callback<const Event&> failed{this, &ContentLoading::stuck};
  const auto listen = [&](EventDispatcher& source) {
    if (again) return;
    source.addEventListener("complete", complete);
    source.addEventListener("error", failed);
  };
  switch (part) {
    case DATABASE:
      listen(DatabaseManager::instance());
      DatabaseManager::instance().addEventListener(DatabaseManager::PROGRESS_EVENT,
                                                   {this, &ContentLoading::waitOn});
      if (again) DatabaseManager::instance().open();
      break;
    case GAME_CONSTANTS:
      listen(Constants::gameConst());
      Constants::gameConst().init();
      break;
    case ADVERT_RULES:
      // They only say when an advert may be offered: the game goes on without them.
      RewardingManager::instance().addEventListener("complete", complete);
      RewardingManager::instance().addEventListener("error", complete);
      RewardingManager::init();
      break;
    case LEVELS:
      listen(LevelManager::instance());
      if (again) LevelManager::instance().load();
      break;
    case AVATARS:
      listen(AvatarCreator::instance());
      if (AvatarCreator::instance().complete()) done(AVATARS);
      break;
    case PARTS_COUNT:
      break;
  }
}

void ContentLoading::done(Part part) {
  if (states_[part] == State::Done) return;
  states_[part] = State::Done;
  Logger::logToFile("[GAME]", "loaded part", int(part));
  waitOn();
  if (part == LEVELS) LevelSystem::inst().init();
  if (part < LEVELS) begin(Part(part + 1));
  if (std::count(states_.begin(), states_.end(), State::Done) != PARTS_COUNT) return;
  patience_->cancel();
  dispatchEvent(COMPLETE);
}

void ContentLoading::waitOn() {
  if (patience_) patience_->cancel();
  patience_ = Stage::current()->clock()->delayCall({this, &ContentLoading::stuck}, PATIENCE);
}

void ContentLoading::stuck() {
  patience_->cancel();
  dispatchEvent(STUCK);
}

void ContentLoading::retry() {
  waitOn();
  for (int part = 0; part < PARTS_COUNT; ++part) {
    if (states_[std::size_t(part)] == State::Loading) begin(Part(part));
  }
}

}  // namespace quorbel
