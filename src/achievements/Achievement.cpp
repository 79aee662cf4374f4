#include "achievements/Achievement.h"

#include <algorithm>
#include <limits>

#include "achievements/AchEnum.h"
#include "core/TextUtils.h"
#include "device/Clock.h"

namespace quorbel {

namespace {

// Later ones are greater, also within a millisecond.
double newStamp() {
  static double made = 0;
  return double(Clock::wall()) + made++;
}

}  // namespace

std::string AchVO::title() const { return TextUtils::filled(name, "\n", " "); }

Achievement::Achievement(AchievementDefinition definition)
    : definition_(std::move(definition)), steps_(definition_.targets.size()) {}

double Achievement::getPercent(std::size_t target) const { return _value / threshold(target); }

double Achievement::getOverallPercent() const {
  int reached = 0;
  for (std::size_t i = 0; i < count(); ++i) reached += isObtained(i) || getPercent(i) >= 1;
  return count() ? double(reached) / double(count()) : 0;
}

void Achievement::operation(const std::string& name, const Value& argument) {
  if (name == AchOperation::INC) {
    _value += argument.number();
    if (_value < 0) _value = std::numeric_limits<int>::max();
  }
  if (name == AchOperation::SET_VALUE) _value = argument.number();
  if (name == AchOperation::RESET) _value = 0;
}

bool Achievement::check() {
  bool obtained = false;
  for (std::size_t i = 0; i < count(); ++i) {
    if (isObtained(i) || !isReached(i)) continue;
    steps_[i].status = STATUS_COMPLETE;
    steps_[i].stamp = newStamp();
    obtained = true;
  }
  return obtained;
}

Value Achievement::toObject() const {
  Value::List statuses, stamps;
  for (const auto& step : steps_) {
    statuses.push_back(step.status);
    stamps.push_back(step.stamp);
  }
  return Value::Map{{"id", id()}, {"value", _value}, {"statuses", statuses}, {"oreders", stamps}};
}

Value Achievement::toObjectWith(const char* key, Value own) const {
  Value stored = Achievement::toObject();
  stored.set(key, std::move(own));
  return stored;
}

// The definitions may have got more or fewer targets since. A value that can't be one begins anew.
void Achievement::fillFromObject(const Value& stored) {
  const double value = stored["value"].number();
  _value = value >= 0 && value <= std::numeric_limits<int>::max() ? value : 0;
  for (std::size_t i = 0; i < count(); ++i) {
    if (stored.has("statuses")) steps_[i].status = int(stored["statuses"].at(i).integer(STATUS_INPROGRESS));
    if (stored.has("oreders")) steps_[i].stamp = stored["oreders"].at(i).number(-1);
  }
}

bool Achievement::isBehind(const Value& stored) const {
  const auto earnedThere = std::ranges::count(stored["statuses"].list(), Value(STATUS_COMPLETE));
  const auto earned = std::ranges::count(steps_, STATUS_COMPLETE, &Step::status);
  return earned < earnedThere || (earned == earnedThere && _value < stored["value"].number());
}

std::string Achievement::getDescription(std::size_t target) const {
  return TextUtils::filled(definition_.description, "[X]", std::to_string(threshold(target)));
}

std::vector<AchVOPtr> Achievement::updateVOs() const {
  std::size_t first = 0;
  for (std::size_t i = 0; i < count(); ++i)
    if (isObtained(i)) first = i;
  std::vector<AchVOPtr> shown;
  for (std::size_t i = first; i < std::min(count(), first + 2); ++i) {
    auto vo = std::make_shared<AchVO>();
    vo->id = id();
    vo->name = definition_.name;
    vo->description = getDescription(i);
    vo->quip = definition_.quip;
    vo->texture = definition_.texture;
    vo->color = definition_.targets[i].color;
    vo->percent = isObtained(i) ? 1 : getPercent(i);
    vo->target = threshold(i);
    vo->step = count() > 1 ? int(i) + 1 : 0;
    vo->value = isObtained(i) ? threshold(i) : int(_value);
    vo->order = std::max(double(definition_.order), steps_[i].stamp);
    vo->isOneTime = definition_.isOneTime;
    shown.push_back(vo);
  }
  return shown;
}

}  // namespace quorbel
