#pragma once

#include <functional>
#include <string>

#include "device/Value.h"
#include "stage/Sprite.h"
#include "tutorial/Lesson.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

// What a screen asks the tutorial at fixed moments of its life, its hooks. The table of lessons says what the
// guide tells there in each phase; the controller of a screen knows where things stand on it and what can be
// done with them. In each phase a hook speaks once. Nothing happens once the tutorial is complete.
class BaseTutorialViewController : public EventDispatcher {
 public:
  static bool inProgress() { return Tutorial::inProgress(); }
  static bool waitToUserAction() { return Tutorial::instance().waitToUserAction(); }
  static TutorialConditions& conditions() { return Tutorial::conditions(); }
  static int phase() { return Tutorial::instance().phase(); }

  // No mere question: if there is a lesson for this moment, it begins. True when the guide comes: the screen
  // waits until she has gone. With `save` she doesn't say it again after a restart either.
  bool hasPopupForMethod(const std::string& name, const Value::Map& data = {}, bool save = false);
  bool messageAlreadyShown(const std::string& name, int phase) const;
  // Does this once the guide has gone; at once when she isn't there.
  void pushCallback(std::function<void()> call) { Tutorial::instance().pushCallback(this, std::move(call)); }
  void hidePopup() { Tutorial::instance().hidePopup(); }

 protected:
  BaseTutorialViewController(LessonPlace place, const char* repKey) : place_(place), _rep_key(repKey) {}
  void build() override;

  virtual bool holds(LessonCondition) const { return true; }
  virtual std::optional<Rectangle> placeOf(LessonTarget) const { return std::nullopt; }  // on the stage
  virtual std::optional<double> edge() const { return std::nullopt; }  // that the guide may stand behind
  virtual void act(LessonAct what);  // overrides hand on what they don't know
  virtual std::string valueOf(const std::string& id, const std::string& tag) const;  // of a placeholder

  bool teach(const std::string& hook);               // whatever was said before
  void speak(const std::vector<LessonStep>& steps);  // which stay where they are
  void act(const std::vector<LessonAct>& acts);
  static Rectangle boundsOf(const DisplayObject& object) { return object.bounds(nullptr); }
  Value data_;  // that came with the hook: names and values of placeholders, among others

 private:
  const Lesson* find(const std::string& hook) const;

  const LessonPlace place_;
  const char* _rep_key;
  std::shared_ptr<ShownMessages> _methods;
};

}  // namespace quorbel
