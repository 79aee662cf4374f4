#include "social/entry/RevengePopup.h"

#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "device/Split.h"
#include "social/aboutOpponent.h"
#include "ui/CostView.h"

namespace quorbel {

namespace {

constexpr double SEAT = 0.385, LOW = 13;  // LOW: that high hair stays clear of the frame
constexpr double HATS = 40;               // above the seat
constexpr double STORY = 29, APART = 20;  // STORY: so that its lines stay whole
constexpr double CLOSING = 25;

// What has happened, and the question that is to be decided.
std::vector<std::string> paragraphs() { return split(TextsEnum::REVANCHE_POPUP_TEXT, "\n\n\n"); }

}  // namespace

void RevengePopup::fill(Column& content) {
  CommonMainPopup::fill(content);
  _showcase->stand();
  _button->text(TextsEnum::ACCEPT);
  CostView::on(*_button)->text(Constants::getGameConst(GameConst::PARAM_COST_DEFY_FRIEND).text());
}

// The rival, in the seat between the arrows; its foot is below the frame.
DisplayPtr RevengePopup::icon() {
  const auto arrows = picture(_iconTextureName);
  seat_ = make<SeatedPlayer>();
  seat_->scale(SEAT);
  seat_->place((arrows->width() - seat_->width()) / 2, LOW);
  auto both = make<Sprite>();
  both->addChildren(arrows, seat_);
  both->clipRect(Rectangle{0, -HATS, arrows->width(), HATS + arrows->height()});
  return both;
}

void RevengePopup::tell(Column& content) {
  story_ = content.add(paragraph("", styles::TEXT.sized(STORY), WIDTH));
  story_->markup(true);
  story_->autoScale(false);  // a long name takes another line
  content.add(paragraph(paragraphs().back(), styles::BUTTON.sized(37), WIDTH), APART);
  content.add(paragraph(TextsEnum::REVANCHE_POPUP_CLOSING, styles::TEXT.sized(CLOSING), WIDTH), APART);
}

void RevengePopup::data(Params value) {
  CommonMainPopup::data(std::move(value));
  answer_ = _data.get(CALLBACK);
  seat_->show(_data.get(OPPONENT), Chair::STATE_GOLD);
  story_->text(aboutOpponent(paragraphs().front(), _data.get(OPPONENT_NAME)));
  arrange();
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
