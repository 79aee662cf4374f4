#pragma once

#include <functional>
#include <string>

#include "device/Value.h"
#include "stage/Sprite.h"
#include "tutorial/Lesson.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

// Connects a screen with the tutorial. At certain moments, the hooks, the screen calls its controller with
// the hook's name. If the table in Lessons.cpp has a lesson for this hook in the present phase, the
// controller begins it, but only once in each phase. Subclasses know where things stand on their screens and
// what can be done with them. Nothing happens once the tutorial is complete.
class BaseTutorialViewController : public EventDispatcher {
 public:
  static bool inProgress() { return Tutorial::inProgress(); }
  static bool waitToUserAction() { return Tutorial::instance().waitToUserAction(); }
  static TutorialConditions& conditions() { return Tutorial::conditions(); }
  static int phase() { return Tutorial::instance().phase(); }

  // Begins the lesson for the hook `name`, if there is one. Returns whether the guide comes: then the screen
  // has to wait until she has gone. With `save` she doesn't say it again after a restart either.
  bool hasPopupForMethod(const std::string& name, const Value::Map& data = {}, bool save = false);
  bool messageAlreadyShown(const std::string& name, int phase) const;
  // Makes the call when the guide has gone, or at once if she isn't there.
  void pushCallback(std::function<void()> call) { Tutorial::instance().pushCallback(this, std::move(call)); }
  void hidePopup() { Tutorial::instance().hidePopup(); }

 protected:
  BaseTutorialViewController(LessonPlace place, const char* repKey) : place_(place), _rep_key(repKey) {}
  void build() override;

  virtual bool holds(LessonCondition) const { return true; }
  virtual std::optional<Rectangle> placeOf(LessonTarget) const { return std::nullopt; }  // on the stage
  // The upper edge, on the stage, of something that the guide may stand behind.
  virtual std::optional<double> edge() const { return std::nullopt; }
  virtual void act(LessonAct what);  // overrides call it for acts that they don't know
  // Returns what replaces the placeholder `tag` in the message `id`.
  virtual std::string valueOf(const std::string& id, const std::string& tag) const;

  bool teach(const std::string& hook);               // begins the lesson even if it was given before
  void speak(const std::vector<LessonStep>& steps);  // `steps` must stay in memory until the guide has gone
  void act(const std::vector<LessonAct>& acts);
  static Rectangle boundsOf(const DisplayObject& object) { return object.bounds(nullptr); }
  Value data_;  // what the screen has given with the hook, like values of placeholders

 private:
  const Lesson* find(const std::string& hook) const;

  const LessonPlace place_;
  const char* _rep_key;
  std::shared_ptr<ShownMessages> _methods;
};

}  // namespace quorbel
