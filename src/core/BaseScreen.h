#pragma once

#include <any>
#include <functional>
#include <map>

#include "core/AbstractView.h"
#include "core/Params.h"
#include "stage/Tween.h"

namespace quorbel {

// Base of every screen: slides in from the right when it joins the stage and out to the left when hidden,
// half a second each, frozen and deaf to touches meanwhile. Its clock stops with it when it leaves the stage.
class BaseScreen : public AbstractView {
 public:
  static constexpr double SLIDE = 0.5;  // seconds
  static constexpr const char* SLIDING = "easeOutQuad";
  static constexpr Param<Params> DATA{"data"};  // of screens that take all they need in one bag
  explicit BaseScreen(bool appearing = true) : appearing_(appearing) {}

  virtual void appear();
  virtual void hide();
  virtual void veil(bool) {}  // beneath a popup, whose edge may cut through something of the screen

  // Sets the parameter of that name, as given by whoever asks for the screen; false when there is none.
  bool setParam(const std::string& name, const std::any& value);

 protected:
  void build() override;
  virtual void updateVisibility() {}  // each time the screen joins the stage, before appear()
  virtual void addedToStageHandler();
  virtual void onNext();
  virtual void onAppearCompleteHandler();
  virtual void onHideCompleteHandler();

  // Declares what the screen takes: param(MapParams::LEVEL, level_). It comes after appear() and
  // before onNext(), also when the pictures had to be loaded first: read a field from onNext() on, or let a
  // setter do at once what is to be done with it.
  template <class T>
  void param(const Param<T>& param, T& field) {
    setters_[param.name] = [&field](const std::any& value) { field = Params::read<T>(value, field); };
  }
  template <class T>
  void param(const Param<T>& param, std::type_identity_t<std::function<void(T)>> setter) {
    setters_[param.name] = [setter](const std::any& value) { setter(Params::read<T>(value)); };
  }
  const ClockPtr& clock() const { return clock_; }  // this screen's animations
  // What draws the new scene over the old one: it stands left of the screen while that slides in. For
  // initializeContent().
  void slideBehind(const DisplayPtr& edge) { edge_ = edge; }

 private:
  void onPictures();
  void slide(double to, Callback<> done);

  bool appearing_, waits_ = false;         // for its pictures
  std::map<std::string, std::any> early_;  // what was asked for meanwhile
  std::map<std::string, std::function<void(const std::any&)>> setters_;
  ClockPtr clock_;
  TweenPtr slide_;
  DisplayPtr edge_;
};

}  // namespace quorbel
