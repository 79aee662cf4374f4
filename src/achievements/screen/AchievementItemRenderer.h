#pragma once

#include "achievements/screen/AchIcon.h"
#include "stage/TextField.h"
#include "ui/ProgressBar.h"
#include "ui/buttons/BaseButton.h"
#include "ui/lists/renderers/BaseComponentListItemRenderer.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A tile of the badges screen; its data is an AchVOPtr. A tap opens the badge. Below its name a bar tells how
// far it is, or a star whether it was won, where nothing lies between. What was won gleams now and then.
class AchievementItemRenderer : public BaseComponentListItemRenderer {
 public:
  explicit AchievementItemRenderer(bool popsIn) : popsIn_(popsIn) {}
  static DisplayPtr freePlace();  // where its badge will hang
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
  void glory();  // a light passes, and what is new has its moment
  void scatterStars();
  void gleam();
  const AchVOPtr& vo() const { return std::any_cast<const AchVOPtr&>(_data); }

  bool popsIn_;
  SpritePtr face_;  // all that is seen: it pops in as one
  std::shared_ptr<BaseButton> button_;
  std::shared_ptr<AchIcon> icon_;
  TextFieldPtr label_;
  std::shared_ptr<ProgressBar> progress_;
  ImagePtr rays_, star_, new_;
  NineImagePtr seat_;                    // of the star, on the bar
  ImagePtr free_;                        // where the star of a badge without bar will be
  std::shared_ptr<DelayedCall> gleams_;  // as long as it is seen
  std::shared_ptr<PopIn> pop_;
};

}  // namespace quorbel
