#include "core/AbstractView.h"

namespace quorbel {

void AbstractView::build() {
  static int views = 0;
  viewName_ = "view." + std::to_string(views++);
  if (!asset_) asset_ = make<Sprite>();
  asset_->name(viewName_);
  registerWithName(viewName_);
  initializeContent();
}

}  // namespace quorbel
