#pragma once

#include <any>
#include <functional>
#include <map>

#include "core/AbstractView.h"
#include "core/Params.h"
#include "stage/Tween.h"

namespace quorbel {

// Base class of all screens. A screen slides in from the right when it is added to the stage, and out to the
// left when it is hidden. While it slides it doesn't change, and it can't be touched. Its own animations stop
// while it is off the stage.
class BaseScreen : public AbstractView {
 public:
  static constexpr double SLIDE = 0.5;  // seconds
  static constexpr const char* SLIDING = "easeOutQuad";
  static constexpr Param<Params> DATA{"data"};  // for screens that take all their parameters together
  explicit BaseScreen(bool appearing = true) : appearing_(appearing) {}

  virtual void appear();
  virtual void hide();
  // Told when a popup covers the screen (true) or no longer does. The popup's edge may cut through something.
  virtual void veil(bool) {}

  // Sets a parameter that came with the request for this screen. Returns false if the screen has none of that
  // name.
  bool setParam(const std::string& name, const std::any& value);

 protected:
  void build() override;
  virtual void updateVisibility() {}  // called each time the screen joins the stage, before appear()
  virtual void addedToStageHandler();
  virtual void onNext();
  virtual void onAppearCompleteHandler();
  virtual void onHideCompleteHandler();

  // Declares a parameter of this screen: param(MapParams::LEVEL, level_). Its value comes after appear() and
  // before onNext(). So read the field in onNext() or later, or give a function instead, which gets the value
  // when it comes.
  template <class T>
  void param(const Param<T>& param, T& field) {
    setters_[param.name] = [&field](const std::any& value) { field = Params::read<T>(value, field); };
  }
  template <class T>
  void param(const Param<T>& param, std::type_identity_t<std::function<void(T)>> setter) {
    setters_[param.name] = [setter](const std::any& value) { setter(Params::read<T>(value)); };
  }
  const ClockPtr& clock() const { return clock_; }  // for this screen's animations
  // Sets what stands at the screen's left edge while the screen slides in, as if it drew the new scene over
  // the old one. Call it in initializeContent().
  void slideBehind(const DisplayPtr& edge) { edge_ = edge; }

 private:
  void onPictures();
  void slide(double to, Callback<> done);

  bool appearing_, waits_ = false;         // waits_: the screen waits for its pictures
  std::map<std::string, std::any> early_;  // the parameters that came while the screen waited
  std::map<std::string, std::function<void(const std::any&)>> setters_;
  ClockPtr clock_;
  TweenPtr slide_;
  DisplayPtr edge_;
};

}  // namespace quorbel
