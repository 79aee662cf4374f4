#pragma once

#include "core/AbstractView.h"
#include "core/Params.h"
#include "stage/Quad.h"
#include "stage/Tween.h"

namespace quorbel {

// Base of every popup: content over a dim layer that covers the stage. Built once by three steps, in which
// each override calls its base first; pops in whenever it enters the stage and leaves it when its exit has
// ended.
class BasePopup : public AbstractView {
 public:
  using AbstractView::AbstractView;

  virtual void data(Params value) { data_ = std::move(value); }
  const Params& data() const { return data_; }
  virtual void appear();
  virtual void hide();  // nothing while it is already leaving
  void destroy() override;

 protected:
  void initializeContent() final;
  virtual void prepareComponents();  // makes the parts
  virtual void addChildren();        // adds them to the content
  virtual void layout() {}           // places them
  virtual void addedToStageHandler() { appear(); }
  virtual void onAppearCompleteHandler();
  virtual void onHideCompleteHandler();
  void finishHiding() { hiding_ = false; }

  std::shared_ptr<Quad> blackBackground;
  SpritePtr _item;  // the content
  TweenPtr _tween;
  Params data_;
  bool notForScreenStateUpdate = false;
  std::string _appearSoundName = "shortpop";
  double _appearSoundVolume = 1;

 private:
  bool hiding_ = false;
};

}  // namespace quorbel
