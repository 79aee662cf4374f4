#pragma once

#include "core/Core.h"
#include "core/SheetLoan.h"
#include "core/ViewEntry.h"
#include "stage/Sprite.h"

namespace quorbel {

struct UpdateCurrentScreenTagNote;

// Base class of everything that owns a display object: screens, popups, panels. initializeContent() makes the
// content, once, when the view is made.
class AbstractView : public Core {
 public:
  explicit AbstractView(SpritePtr asset = nullptr) : asset_(std::move(asset)) {}
  const SpritePtr& asset() const { return asset_; }
  const std::string& viewName() const { return viewName_; }
  void entry(const ViewEntry& known) { entry_ = known; }  // the entry with which the view was registered

 protected:
  void build() override;
  virtual void initializeContent() {}

  // Loads the sheets that the view's entry names and those that `content` shows, and keeps them until
  // leavePictures() is called.
  void takePictures(Sprite& content, Callback<> ready);
  void leavePictures() { pictures_->giveBack(); }
  SheetLoan& pictures() { return *pictures_; }
  virtual std::string tag() const { return entry_.tag; }
  void sendTag();  // tells the audience measurement what the player sees

 private:
  void onPopupGone(const UpdateCurrentScreenTagNote& note);

  SpritePtr asset_;
  std::string viewName_;
  ViewEntry entry_;
  std::shared_ptr<SheetLoan> pictures_;
};

}  // namespace quorbel
