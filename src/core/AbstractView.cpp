#include "core/AbstractView.h"

#include <algorithm>

#include "core/NavigationNotes.h"

namespace quorbel {

void AbstractView::build() {
  static int views = 0;
  viewName_ = "view." + std::to_string(views++);
  if (!asset_) asset_ = make<Sprite>();
  asset_->name(viewName_);
  registerWithName(viewName_);
  pictures_ = make<SheetLoan>();
  addListener(UpdateCurrentScreenTagNote::NAME, {this, &AbstractView::onPopupGone});
  initializeContent();
}

void AbstractView::takePictures(Callback<> ready) { pictures_->take(entry_.pictures, std::move(ready)); }

void AbstractView::sendTag() {
  if (const std::string page = tag(); !page.empty()) sendNotification(PageTagNote(page));
}

void AbstractView::onPopupGone(const Notification& note) {
  const auto& popup = note.as<UpdateCurrentScreenTagNote>().popupName;
  const auto& after = entry_.tagAfter;
  if (asset_->stage() && std::find(after.begin(), after.end(), popup) != after.end()) sendTag();
}

}  // namespace quorbel
