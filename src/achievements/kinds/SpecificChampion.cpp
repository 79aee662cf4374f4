#include "achievements/kinds/SpecificChampion.h"

#include "achievements/AchEnum.h"
#include "core/TextUtils.h"
#include "levels/LevelManager.h"

namespace quorbel {

Value SpecificChampion::record(const BadgeEvent::Champion& beaten) {
  return Value::Map{{"levelID", beaten.levelID},
                    {"championID", beaten.championID},
                    {"name", beaten.name},
                    {"avatarStr", beaten.avatarStr},
                    {"score", beaten.score}};
}

void SpecificChampion::operation(const std::string& name, const Value& beaten) {
  if (isObtained(0) || name != AchOperation::SET_VALUE) return;
  const bool isHim = beaten["levelID"].integer() == level_ &&
                     (champion_ == SUPER_CHAMPION || beaten["championID"].integer() == champion_);
  _value = isHim;
  data_ = isHim ? beaten : Value();
}

// Beaten on another device: who was it?
bool SpecificChampion::update(const RemoteAchievements& known) {
  if (!Achievement::update(known)) return false;
  const auto& levels = LevelManager::instance();
  const auto champion = champion_ == SUPER_CHAMPION ? levels.getSuperChampionForLevel(level_)
                                                    : levels.getChampionForLevel(level_, champion_);
  if (!champion) return false;
  _value = 1;
  data_ = record(
      {.levelID = level_, .championID = champion_, .name = champion->name, .avatarStr = champion->avatar});
  return true;
}

std::vector<AchVOPtr> SpecificChampion::updateVOs() const {
  if (data_.isNull()) return {};
  auto shown = Achievement::updateVOs();
  for (const auto& vo : shown) {
    vo->description = TextUtils::filled(definition().description, "[X]", data_["name"].text());
    vo->texture = data_["avatarStr"].text();
    vo->order = definition().order;
  }
  return shown;
}

void SpecificChampion::fillFromObject(const Value& stored) {
  Achievement::fillFromObject(stored);
  if (stored.has("championData")) data_ = stored["championData"];
}

}  // namespace quorbel
