#include "server/NewVersionPopup.h"

#include "core/Constants.h"
#include "core/FontsEnum.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"

namespace quorbel {

void NewVersionPopup::prepareComponents() {
  CommonMainPopup::prepareComponents();
  _bg->width(Constants::POPUP_BIG_SIZE.x);
  _bg->height(Constants::POPUP_BIG_SIZE.y);
  text(TextsEnum::NEW_VERSION_POPUP_TEXT);
  _button->text(TextsEnum::DOWNLOAD);
  changelog_ = make<TextField>(_border->width(), 100, "", FontsEnum::DINAlternate_RegularTTF, 28,
                               FontsEnum::MAIN_POPUP_TEXT_COLOR);
  changelog_->autoScale(true);
  changelog_->visible(false);
}

void NewVersionPopup::addChildren() {
  CommonMainPopup::addChildren();
  _hotspot->removeFromParent();
  _item->addChild(changelog_);
}

void NewVersionPopup::layout() {
  CommonMainPopup::layout();
  _text->height(44);
  centreOnFrame(*changelog_);
  changelog_->y(_text->y() + _text->height() + 10);
  changelog_->height(_button->y() - changelog_->y() - 10);
}

void NewVersionPopup::data(Params value) {
  CommonMainPopup::data(std::move(value));
  changelog_->visible(_data.has("changelog"));
  changelog_->text(_data.get<std::string>("changelog"));
}

void NewVersionPopup::onButtonClick() {
  asset()->dispatchEvent(ACTION_COMPLETE);
  hide();
}

void NewVersionPopup::onHideCompleteHandler() {
  CommonMainPopup::onHideCompleteHandler();
  sendNotification(RemoveViewInstanceNote(NAME, RemoveViewInstanceNote::TYPE_POPUP));
}

}  // namespace quorbel
