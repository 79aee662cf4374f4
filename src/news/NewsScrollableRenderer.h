#pragma once

#include "news/BaseNews.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/IconButton.h"
#include "ui/lists/ScrollableRow.h"

namespace quorbel {

// A message: on the colour of its kind the face of whoever it is from, or else a sign; its text; and a
// button, or a tick once it is done with.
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
  void refresh();
  void showFace(const std::string& avatarStr);

  NineImagePtr ground_, stub_;
  ImagePtr marker_, face_, ornament_, tick_;
  std::string avatarStr_;  // whose face it is
  TextFieldPtr text_;
  std::shared_ptr<IconButton> action_;
};

}  // namespace quorbel
