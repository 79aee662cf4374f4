#include "social/entry/RevengePopup.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "social/aboutOpponent.h"

namespace quorbel {

namespace {
constexpr double LEADING = -4;  // seven lines and more
}

void RevengePopup::fill(Column& content) {
  CommonMainPopup::fill(content);
  _text->markup(true);
  _text->autoScale(false);  // a long name takes another line
  _text->leading(LEADING);
  _button->text(TextsEnum::ACCEPT);
}

void RevengePopup::data(Params value) {
  CommonMainPopup::data(std::move(value));
  answer_ = _data.get<Callback<int>>("callback");
  text(aboutOpponent(TextsEnum::REVANCHE_POPUP_TEXT, _data.get<std::string>("name")));
}

void RevengePopup::leave(int action) {
  action_ = action;
  hide();
}

void RevengePopup::onHideCompleteHandler() {
  CommonMainPopup::onHideCompleteHandler();
  const auto answer = std::exchange(answer_, {});
  answer(std::exchange(action_, ACTION_UNDEFINED));
  // The next offer is another one.
  sendNotification(RemoveViewInstanceNote(NAME, RemoveViewInstanceNote::TYPE_POPUP));
}

}  // namespace quorbel
