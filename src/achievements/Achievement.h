#pragma once

#include "achievements/AchVO.h"
#include "achievements/AchievementDefinition.h"
#include "achievements/service/RemoteAchievement.h"
#include "device/Value.h"

namespace quorbel {

// A badge. What the player does raises its value. A badge has one or more steps, called targets in the code;
// when the value reaches a step, the player has earned it for good. The kinds of badges derive from this
// class and count in their own ways.
class Achievement {
 public:
  static constexpr int STATUS_INPROGRESS = 0, STATUS_COMPLETE = 1;
  explicit Achievement(AchievementDefinition definition);
  virtual ~Achievement() = default;

  const AchievementDefinition& definition() const { return definition_; }
  const std::string& id() const { return definition_.id; }
  double value() const { return _value; }
  bool isObtained(std::size_t target) const { return steps_[target].status == STATUS_COMPLETE; }
  double getOverallPercent() const;  // the part of the steps that is reached, from 0 to 1

  // Runs an AchOperation, or does nothing if this kind of badge doesn't know it.
  virtual void operation(const std::string& name, const Value& argument);
  virtual bool check();  // marks the reached steps as earned; returns whether there is a new one

  virtual Value toObject() const;  // the stored form
  virtual void fillFromObject(const Value& stored);
  bool isBehind(const Value& stored) const;  // whether the player was nearer to this badge there

  // Returns the last earned step and the next one, or the first two steps if none is earned.
  virtual std::vector<AchVOPtr> updateVOs() const;

  // The phone's game service keeps the progress of each step, too, under an id of its own. Where the service
  // is ahead, the badge takes over its progress; where the badge is ahead, it reports that to the service. It
  // reports nothing before uploadedFromService is true: then the service has sent its progress. See
  // AchievementMirror.cpp.
  static inline bool uploadedFromService = false;
  // Takes over the progress that the service has sent. Returns whether that has earned a new step.
  virtual bool update(const RemoteAchievements& known);
  void reportProgress();
  void onReported(const std::string& serviceID, bool isAccepted);
  bool isMirroredAs(const std::string& serviceID) const { return targetNamed(serviceID) < count(); }

 protected:
  virtual double getPercent(std::size_t target) const;  // 1 or more: the step is reached
  virtual bool isReached(std::size_t target) const { return getPercent(target) >= 1; }
  virtual std::string getDescription(std::size_t target) const;
  // Returns the stored form with one more field, for kinds that store more than this class.
  Value toObjectWith(const char* key, Value own) const;
  int threshold(std::size_t target) const { return definition_.targets[target].threshold; }
  std::size_t count() const { return steps_.size(); }

  double _value = 0;

 private:
  struct Step {
    int status = STATUS_INPROGRESS;
    double stamp = -1;  // when the step was earned on this device
    double known = 0;   // the progress that the game service has, from 0 to 1
    double sent = 0;    // the progress that was reported to the service and isn't confirmed yet
  };
  std::size_t targetNamed(const std::string& serviceID) const;
  void updateRemoteValue(std::size_t target, double newPercent);

  AchievementDefinition definition_;
  std::vector<Step> steps_;
};

}  // namespace quorbel
