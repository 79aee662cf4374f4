#include "tutorial/BaseTutorialViewController.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>

#include "core/TextUtils.h"
#include "core/ViewRegistry.h"
#include "device/Log.h"

namespace quorbel {

void BaseTutorialViewController::build() {
  _methods = std::make_shared<ShownMessages>();
  const Value kept = Tutorial::instance().loadFrom(_rep_key);
  for (const auto& [hook, phases] : kept.map()) {
    for (const auto& [phase, shown] : phases.map())
      (*_methods)[hook][std::atoi(phase.c_str())] = shown.boolean();
  }
  Tutorial::instance().pushMethodsObject(_methods);
}

bool BaseTutorialViewController::hasPopupForMethod(const std::string& name, const Value::Map& data,
                                                   bool save) {
  if (Tutorial::isComplete()) return false;
  const int now = phase();  // the lesson may lead on
  if (messageAlreadyShown(name, now)) return false;
  data_ = data;
  const bool speaks = teach(name);
  (*_methods)[name][now] = speaks;
  if (!save) return speaks;
  Value::Map record;
  for (const auto& [hook, phases] : *_methods) {
    Value shown = Value::Map{};
    for (const auto& [phase, spoke] : phases) shown.set(std::to_string(phase), spoke);
    record[hook] = shown;
  }
  Tutorial::instance().saveTo(_rep_key, record);
  return speaks;
}

bool BaseTutorialViewController::messageAlreadyShown(const std::string& name, int phase) const {
  const auto hook = _methods->find(name);
  if (hook == _methods->end()) return false;
  const auto shown = hook->second.find(phase);
  return shown != hook->second.end() && shown->second;
}

const Lesson* BaseTutorialViewController::find(const std::string& hook) const {
  const int now = phase();
  const auto& lessons = Lesson::all();
  const auto found = std::find_if(lessons.begin(), lessons.end(), [&](const Lesson& lesson) {
    return lesson.place == place_ && hook == lesson.hook && now >= lesson.first && now <= lesson.last &&
           (lesson.condition == LessonCondition::ALWAYS || holds(lesson.condition));
  });
  return found == lessons.end() ? nullptr : &*found;
}

bool BaseTutorialViewController::teach(const std::string& hook) {
  const Lesson* lesson = find(hook);
  if (!lesson) return false;
  act(lesson->before);
  if (!lesson->steps.empty()) speak(lesson->steps);
  if (lesson->leadsOn) Tutorial::instance().nextPhase();
  auto& tutorial = Tutorial::instance();
  // Of the calls that wait the last one goes first, so the guide's second visit begins when everything else
  // has been done. She doesn't come if another screen shows by then: there would be nothing to touch.
  const auto comeAgain = [this, lesson, screen = ViewRegistry::currentScreen] {
    if (ViewRegistry::currentScreen == screen) speak(lesson->then);
  };
  if (!lesson->then.empty()) tutorial.pushCallback(this, comeAgain, "then" + hook);
  if (!lesson->after.empty())
    tutorial.pushCallback(
        this, [this, lesson] { act(lesson->after); }, "after" + hook);
  return lesson->comes();
}

void BaseTutorialViewController::act(LessonAct what) {
  if (what == LessonAct::HOLD_CLOCK)
    conditions().timerIsActive = false;
  else
    logLine("[Lesson], no act " + std::to_string(int(what)) + " in place " + std::to_string(int(place_)));
}

void BaseTutorialViewController::act(const std::vector<LessonAct>& acts) {
  for (const LessonAct next : acts) act(next);
}

std::string BaseTutorialViewController::valueOf(const std::string&, const std::string& tag) const {
  std::string key = tag.substr(1, tag.size() - 2);  // "[NAME]": name
  std::transform(key.begin(), key.end(), key.begin(), [](unsigned char c) { return std::tolower(c); });
  return data_[key].text();
}

void BaseTutorialViewController::speak(const std::vector<LessonStep>& steps) {
  std::vector<GuideStep> taken;
  for (const LessonStep& step : steps) {
    GuideStep next{.id = step.id, .pointer = step.pointer, .turn = step.turn};
    for (const char* tag : step.tags)
      next.words.emplace_back(tag, TextUtils::wholeName(valueOf(step.id, tag)));
    if (step.pointer > 0) next.target = placeOf(step.target);
    next.onShown = [this, kept = std::weak_ptr(weak_from_this()), &step] {
      if (kept.lock()) act(step.acts);
    };
    taken.push_back(std::move(next));
  }
  Tutorial::instance().showPopup(taken, edge());
}

}  // namespace quorbel
