#pragma once

#include "core/AbstractView.h"
#include "core/Params.h"
#include "core/SoundEnum.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// Base of every popup: content over a dim layer that covers the stage. Built once by three steps, in which
// each override calls its base first; pops in whenever it enters the stage and leaves it when its exit has
// ended. Published under its name(), so that whoever asked for it can listen to its "close".
class BasePopup : public AbstractView {
 public:
  static constexpr const char* CLOSE = "close";
  using AbstractView::AbstractView;

  virtual void data(Params value) { _data = std::move(value); }
  const Params& data() const { return _data; }
  virtual void appear();
  virtual void hide();  // nothing while it is already leaving
  void finishHiding();  // at once, if it is leaving: it is wanted again
  void retire();        // it isn't seen again before it is hidden: what covers it now also ends it
  void destroy() override;

 protected:
  void initializeContent() override;
  virtual void prepareComponents();  // makes the parts
  virtual void addChildren();        // adds them to the content
  virtual void layout() {}           // places them
  virtual void addedToStageHandler();
  virtual void onAppearCompleteHandler();
  virtual void onHideCompleteHandler();
  virtual TweenPtr exit();  // how it leaves
  virtual bool isHiding() const { return hiding_; }
  void play(TweenPtr tween, Callback<> done);               // in place of the entry or exit that still runs
  void playJingle(const std::string& name, double volume);  // ends with the popup
  void closed() { asset()->dispatchEvent(CLOSE); }

  std::shared_ptr<Quad> blackBackground;
  double dim_ = 0.4;  // of that layer: at once, also while the popup's pictures are still on their way
  Params _data;
  TweenPtr _tween;
  SpritePtr _item;  // the content
  bool notForScreenStateUpdate = false;
  std::string _appearSoundName = SoundEnum::POPUP_OPEN;
  double _appearSoundVolume = 1;                        // less: it is a jingle
  std::string hideSoundName_ = SoundEnum::POPUP_CLOSE;  // may be empty

 private:
  double takePlace();  // returns the scale at which its entry begins

  std::string jingle_;
  bool hiding_ = false;
};

}  // namespace quorbel
