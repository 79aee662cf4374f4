#pragma once

#include "achievements/Achievement.h"
#include "notes/BadgeNotes.h"

namespace quorbel {

// Earned by beating one certain champion, or the super champion of one level. Until then the badge is hidden.
// Afterwards it shows that champion's face, and his name in the place of [X].
class SpecificChampion : public Achievement {
 public:
  static constexpr int SUPER_CHAMPION = -1;
  SpecificChampion(AchievementDefinition definition, int level, int champion)
      : Achievement(std::move(definition)), level_(level), champion_(champion) {}
  static Value record(const BadgeEvent::Champion& beaten);  // makes the argument of operation()
  void operation(const std::string& name, const Value& beaten) override;
  bool update(const RemoteAchievements& known) override;
  std::vector<AchVOPtr> updateVOs() const override;
  Value toObject() const override { return toObjectWith("championData", data_); }
  void fillFromObject(const Value& stored) override;

 private:
  int level_, champion_;
  Value data_;  // the record() of the beaten champion; null until he is beaten
};

}  // namespace quorbel
