/*
 * Shows a picture, a title, the news text and a download button inside a framed popup. fill()
 * makes the text field empty; data() then gives it its words, alignment and size, so the field
 * must exist by then. The button dispatches ACTION_COMPLETE before hiding starts, and the note to
 * remove the view goes out only when hiding has ended.
 */
#include "server/NewVersionPopup.h"

#include <cmath>

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"

namespace quorbel {

namespace {
constexpr double MOST = 210, AROUND = 8;  // of what is new: its height, and what its letters need around them
}

void NewVersionPopup::fill(Column& content) {
  content.add(make<Showcase>(picture("icon_chairs")));
  content.spring();
  say(content, styles::BUTTON)->text(TextsEnum::NEW_VERSION_POPUP_TEXT);
  changelog_ = content.add(words("", styles::TEXT, WIDTH, MOST), 24);
  content.spring();
  stand(content, mainButton(TextsEnum::DOWNLOAD, 360, {this, &NewVersionPopup::download}, 112));
}

void NewVersionPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  const std::string news = _data.get(CHANGELOG);
  const bool isList = news.starts_with("•") || news.starts_with("-");
  changelog_->hAlign(isList ? Align::Left : Align::Center);
  changelog_->width(WIDTH);
  changelog_->height(MOST);
  changelog_->text(news);
  // Measured while the field still has its full WIDTH: a list 300.2 wide gets a field of 302.
  if (isList) changelog_->width(std::ceil(changelog_->textBounds().width) + 1);
  changelog_->height(changelog_->textBounds().height + AROUND);
  arrange();
}

void NewVersionPopup::download() {
  asset()->dispatchEvent(ACTION_COMPLETE);
  hide();
}

void NewVersionPopup::onHideCompleteHandler() {
  FramedPopup::onHideCompleteHandler();
  sendNotification(RemoveViewInstanceNote(NAME, RemoveViewInstanceNote::TYPE_POPUP));
}

}  // namespace quorbel
