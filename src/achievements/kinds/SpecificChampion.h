#pragma once

#include "achievements/Achievement.h"
#include "notes/BadgeNotes.h"

namespace quorbel {

// One champion of one level is beaten, or its super champion. Nobody sees the badge before: then it shows who
// it was, the name in the place of [X].
class SpecificChampion : public Achievement {
 public:
  static constexpr int SUPER_CHAMPION = -1;
  SpecificChampion(AchievementDefinition definition, int level, int champion)
      : Achievement(std::move(definition)), level_(level), champion_(champion) {}
  static Value record(const BadgeEvent::Champion& beaten);  // what its operation takes, and is kept
  void operation(const std::string& name, const Value& beaten) override;
  bool update(const RemoteAchievements& known) override;
  std::vector<AchVOPtr> updateVOs() const override;
  Value toObject() const override { return toObjectWith("championData", data_); }
  void fillFromObject(const Value& stored) override;

 private:
  int level_, champion_;
  Value data_;  // see record(); null: nobody yet
};

}  // namespace quorbel
