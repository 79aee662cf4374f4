#pragma once

#include "core/AbstractView.h"
#include "core/Params.h"
#include "core/SoundEnum.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// The base of every popup: content over a dim layer that covers the stage. It is built once, in the steps
// prepareComponents(), addChildren() and layout(); a subclass that overrides a step calls the base's first.
// The popup pops in whenever it is added to the stage, and is taken off the stage when its exit has ended. It
// is registered under its name(), so that others can find it and listen to its "close".
class BasePopup : public AbstractView {
 public:
  static constexpr const char* CLOSE = "close";
  using AbstractView::AbstractView;

  virtual void data(Params value) { _data = std::move(value); }
  const Params& data() const { return _data; }
  virtual void appear();
  virtual void hide();  // does nothing while the popup is already leaving
  void finishHiding();  // ends a running exit at once, as the popup is to be shown again
  // Hides the content, as another popup covers it and it won't be seen again. hide() still has to be called.
  void retire();
  void destroy() override;

 protected:
  void initializeContent() override;
  virtual void prepareComponents();  // makes the parts
  virtual void addChildren();        // adds them to the content
  virtual void layout() {}           // places them
  virtual void addedToStageHandler();
  virtual void onAppearCompleteHandler();
  virtual void onHideCompleteHandler();
  virtual TweenPtr exit();  // the animation with which the popup leaves
  virtual bool isHiding() const { return hiding_; }
  void play(TweenPtr tween, Callback<> done);               // replaces the entry or exit that still runs
  void playJingle(const std::string& name, double volume);  // ends with the popup
  void closed() { asset()->dispatchEvent(CLOSE); }

  std::shared_ptr<Quad> blackBackground;
  double dim_ = 0.4;  // how dark the dim layer is, also while the popup's pictures are being loaded
  Params _data;
  TweenPtr _tween;
  SpritePtr _item;  // the content
  bool notForScreenStateUpdate = false;
  std::string _appearSoundName = SoundEnum::POPUP_OPEN;
  double _appearSoundVolume = 1;                        // below 1 the sound is a jingle
  std::string hideSoundName_ = SoundEnum::POPUP_CLOSE;  // may be empty

 private:
  double takePlace();  // returns the scale at which the entry begins

  std::string jingle_;
  bool hiding_ = false;
};

}  // namespace quorbel
