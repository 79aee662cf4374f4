#pragma once

#include "credits/news/BaseNews.h"
#include "stage/TextField.h"
#include "ui/Pictures.h"
#include "ui/buttons/IconButton.h"
#include "ui/lists/IScrollableRenderer.h"

namespace quorbel {

// A message: what kind it is, its text, and a button, or a tick once it is done with.
class NewsScrollableRenderer : public IScrollableRenderer {
 public:
  NewsScrollableRenderer();
  bool isRemovable() const override { return cell_ && cell_->removable(); }
  void rendererNum(int) override {}
  const ScrollableDataPtr& data() const override { return cell_; }
  void data(const ScrollableDataPtr& cell) override;
  bool active() const override { return action_->touchable(); }
  void active(bool v) override { action_->touchable(v); }

  double width() const override { return size_.x; }
  double height() const override { return size_.y; }
  void width(double v) override;
  void height(double v) override;

 protected:
  void build() override;

 private:
  std::shared_ptr<BaseNews> news() const { return std::static_pointer_cast<BaseNews>(cell_->data()); }
  void refresh();
  void layout();

  Point size_{100, 100};
  ScrollableDataPtr cell_;
  NineImagePtr ground_;
  ImagePtr marker_, tick_;
  TextFieldPtr text_;
  std::shared_ptr<IconButton> action_;
};

}  // namespace quorbel
