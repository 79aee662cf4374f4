#pragma once

#include "news/BaseNews.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/IconButton.h"
#include "ui/lists/ScrollableRow.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A row of the news list: the sign of the category on its colour, the text, and a button for the action,
// which becomes a tick when the action is done. For a request for credits the sign is in a speech bubble.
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
  void onChange();  // draws the row anew; if the action has just been done, the tick pops in
  void refresh();

  NineImagePtr ground_, stub_;
  ImagePtr wish_, marker_, ornament_, tick_;  // wish_ is the speech bubble, marker_ the sign
  TextFieldPtr text_;
  std::shared_ptr<IconButton> action_;
  std::shared_ptr<PopIn> done_ = make<PopIn>();
};

}  // namespace quorbel
