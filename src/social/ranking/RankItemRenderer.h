#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/lists/renderers/BaseComponentListItemRenderer.h"

namespace quorbel {

// A row of the ranking; its data is a RankVO. The player's own row has another colour, and light shines
// behind it when it appears. The first three rows have a medal and a rim in the medal's colour.
class RankItemRenderer : public BaseComponentListItemRenderer {
 public:
  static constexpr double WIDTH = 566, HEIGHT = 112;
  void data(std::any value) override;
  void free(int rank, const std::string& word);  // shows a place that nobody has yet, and says `word`
  Rectangle ownBounds() const override { return {0, 0, WIDTH, HEIGHT}; }

 protected:
  void prepareComponents() override;
  void addChildren() override;
  void layout() override;
  void onAdded() override;
  void onRemoved() override;

 private:
  void greet();
  void paint(std::uint32_t metal, bool hasRim);

  NineImagePtr rim_, ground_, ownGround_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr label_, rank_, score_;
  ImagePtr ownEdge_, icon_, medal_, free_;
  DisplayPtr light_;  // behind the player's own row
};

}  // namespace quorbel
