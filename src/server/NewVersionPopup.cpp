#include "server/NewVersionPopup.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"

namespace quorbel {

void NewVersionPopup::fill(Column& content) {
  show(content, picture("icon_chairs"));
  content.add(paragraph(TextsEnum::NEW_VERSION_POPUP_TEXT, styles::BUTTON, WIDTH), 24);
  changelog_ = content.add(words("", styles::TEXT, WIDTH, 210), 8);
  content.spring();
  stand(content, mainButton(TextsEnum::DOWNLOAD, 360, {this, &NewVersionPopup::download}, 112));
}

void NewVersionPopup::data(Params value) {
  FramedPopup::data(std::move(value));
  changelog_->text(_data.get<std::string>("changelog"));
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
