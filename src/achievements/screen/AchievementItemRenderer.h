#pragma once

#include "achievements/screen/AchIcon.h"
#include "stage/TextField.h"
#include "ui/ProgressBar.h"
#include "ui/buttons/BaseButton.h"
#include "ui/lists/renderers/BaseComponentListItemRenderer.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A badge on the badges screen; its data is an AchVOPtr. A tap opens the BadgePopup. Below the name a bar
// shows the progress, if there is any to show. An earned badge has a star and gleams now and then.
class AchievementItemRenderer : public BaseComponentListItemRenderer {
 public:
  explicit AchievementItemRenderer(bool popsIn) : popsIn_(popsIn) {}
  static DisplayPtr freePlace();  // returns the dark disc that is seen until the badge appears
  void data(std::any value) override;
  Rectangle ownBounds() const override;

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAdded() override;
  void onRemoved() override;

 private:
  void open();
  void glory();  // light runs over the badge; one that was just earned also hops and throws stars
  void scatterStars();
  void gleam();
  const AchVOPtr& vo() const { return std::any_cast<const AchVOPtr&>(_data); }

  bool popsIn_;
  SpritePtr face_;  // holds all parts but the shadow, so that they pop in together
  std::shared_ptr<BaseButton> button_;
  std::shared_ptr<AchIcon> icon_;
  TextFieldPtr label_;
  std::shared_ptr<ProgressBar> progress_;
  ImagePtr rays_, star_, new_;
  NineImagePtr seat_;                    // the disc behind the star
  ImagePtr free_;                        // the empty place of the star, when there is no bar
  std::shared_ptr<DelayedCall> gleams_;  // repeats gleam() while the badge is on the screen
  std::shared_ptr<PopIn> pop_;
};

}  // namespace quorbel
