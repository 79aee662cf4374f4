#pragma once

#include "achievements/AchVO.h"
#include "achievements/AchievementDefinition.h"
#include "achievements/service/RemoteAchievement.h"
#include "device/Value.h"

namespace quorbel {

// A badge: its value grows by what the player does, and a target is obtained for good once the value has
// reached it. The kinds of badges derive from it and count in their own ways.
class Achievement {
 public:
  static constexpr int STATUS_INPROGRESS = 0, STATUS_COMPLETE = 1;
  explicit Achievement(AchievementDefinition definition);
  virtual ~Achievement() = default;

  const AchievementDefinition& definition() const { return definition_; }
  const std::string& id() const { return definition_.id; }
  double value() const { return _value; }
  bool isObtained(std::size_t target) const { return steps_[target].status == STATUS_COMPLETE; }
  double getOverallPercent() const;  // the part of its targets that is reached

  virtual void operation(const std::string& name, const Value& argument);  // an AchOperation, or ignored
  virtual bool check();  // obtains what is reached; true: something new

  virtual Value toObject() const;  // the stored form
  virtual void fillFromObject(const Value& stored);

  // The last obtained target and the next one, or the first two.
  virtual std::vector<AchVOPtr> updateVOs() const;

  // The phone's game service knows each target by a name of its own. What it tells is taken over where it is
  // further; what it lacks is reported, but not before it has told something: AchievementMirror.cpp
  static inline bool uploadedFromService = false;
  virtual bool update(const RemoteAchievements& known);  // whether a target is obtained by it
  void reportProgress();
  void onReported(const std::string& serviceID, bool isAccepted);
  bool isMirroredAs(const std::string& serviceID) const { return targetNamed(serviceID) < count(); }

 protected:
  virtual double getPercent(std::size_t target) const;  // 1 and more: reached
  virtual bool isReached(std::size_t target) const { return getPercent(target) >= 1; }
  virtual std::string getDescription(std::size_t target) const;
  // The base's stored form with a field of a kind's own.
  Value toObjectWith(const char* key, Value own) const;
  int threshold(std::size_t target) const { return definition_.targets[target].threshold; }
  std::size_t count() const { return steps_.size(); }

  double _value = 0;

 private:
  struct Step {
    int status = STATUS_INPROGRESS;
    double stamp = -1;  // when it was obtained on this device
    double known = 0;   // the part of the way that the game service holds
    double sent = 0;    // and the part it was told of and hasn't confirmed
  };
  std::size_t targetNamed(const std::string& serviceID) const;
  void updateRemoteValue(std::size_t target, double newPercent);

  AchievementDefinition definition_;
  std::vector<Step> steps_;
};

}  // namespace quorbel
