#pragma once

#include "news/BaseNews.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/IconButton.h"
#include "ui/lists/ScrollableRow.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A message: the sign of its kind on that kind's colour, in a speech bubble if somebody asks for it, its
// text, and a button, or a tick once it is done with.
class NewsScrollableRenderer : public ScrollableRow {
 public:
  NewsScrollableRenderer();
  using ScrollableRow::data;
  void data(const ScrollableDataPtr& cell) override;
  bool active() const override { return action_->touchable(); }
  void active(bool v) override { action_->touchable(v); }

 protected:
  void build() override;
  void layout() override;

 private:
  std::shared_ptr<BaseNews> news() const { return std::static_pointer_cast<BaseNews>(cell_->data()); }
  void onChange();  // what has just been done is ticked before the player's eyes
  void refresh();

  NineImagePtr ground_, stub_;
  ImagePtr wish_, marker_, ornament_, tick_;  // the first one: the bubble around a wish
  TextFieldPtr text_;
  std::shared_ptr<IconButton> action_;
  std::shared_ptr<PopIn> done_ = make<PopIn>();
};

}  // namespace quorbel
