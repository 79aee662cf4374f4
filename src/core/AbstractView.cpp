#include "core/AbstractView.h"

#include "core/NavigationNotes.h"
#include "device/contains.h"
#include "stage/Painter.h"

namespace quorbel {

void AbstractView::build() {
  static int views = 0;
  viewName_ = "view." + std::to_string(views++);
  if (!asset_) asset_ = make<Sprite>();
  asset_->name(viewName_);
  registerWithName(viewName_);
  pictures_ = make<SheetLoan>();
  listen(&AbstractView::onPopupGone);
  initializeContent();
}

void AbstractView::takePictures(Sprite& content, Callback<> ready) {
  std::vector<std::string> sheets = entry_.pictures;
  for (const auto& shown : Painter::sheetsOf(content)) sheets.push_back(shown);
  pictures_->take(sheets, std::move(ready));
}

void AbstractView::sendTag() {
  if (const std::string page = tag(); !page.empty()) sendNotification(PageTagNote(page));
}

void AbstractView::onPopupGone(const UpdateCurrentScreenTagNote& note) {
  const auto& after = entry_.tagAfter;
  if (asset_->stage() && contains(after, note.popupName)) sendTag();
}

}  // namespace quorbel
