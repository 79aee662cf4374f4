/*
 * Shows the question's text on a board and refits it to whatever size the board gets. Changes of
 * size or of the icon's place end in layout(), which measures the background and places the other
 * parts from it; a new text only runs centreText(). layout() is virtual and already runs at the
 * end of build(), so the parts that a subclass places there must exist by then.
 */
#include "play/question/QuestionPanel.h"

#include <algorithm>
#include <cmath>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/TextUtils.h"
#include "play/question/AnswerMode.h"
#include "ui/buttons/Hotspot.h"

namespace quorbel {

namespace {
constexpr double ABOVE_DISC = 0.63;     // of the panel; a long text ends there
constexpr double BOARD_MIDDLE = 0.465;  // of the panel; a short text stands there
constexpr double CLOSER = 4;            // are its lines than the font wants them
constexpr double LONGEST_LINE = 538;    // of the text: a tablet's panel is wider
}  // namespace

void QuestionPanel::build() {
  touchable(false);
  background_ = makeBackground();
  label_ = make<TextField>(0, 0, "Question", FontsEnum::DINAlternate_BoldBMPBlured,
                           std::round(38 * Dimension::relativeScale()), Constants::COLOR_WHITE);
  label_->leading(-CLOSER * Dimension::relativeScale());
  label_->autoScale(true);
  label_->shadow({0x2A0654, 0.55, 4, 1, 0, 2});
  hotspot_ = picture("hotspot", 1.4);
  icon_ = picture(AnswerMode::of(0).icon);
  sign_ = picture(AnswerMode::of(0).sign);
  sign_->centrePivot();
  icon_->visible(false);
  sign_->visible(false);
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{background_, label_, hotspot_, icon_, sign_})
    addChild(part);
  layout();
}

DisplayPtr QuestionPanel::makeBackground() { return panel("question_panel_lilac"); }

void QuestionPanel::type(int answerType) {
  icon_->visible(answerType != AnswerTypeEnum::NONE);
  sign_->visible(icon_->visible());
  icon_->texture(textureNamed(AnswerMode::of(answerType).icon));
  sign_->texture(textureNamed(AnswerMode::of(answerType).sign));
}

void QuestionPanel::text(const std::string& v) {
  if (v.empty()) return;
  std::string shown = TextUtils::convertToFrench(v);
  // Only the first tab followed by a line break is cut out.
  if (const auto at = shown.find("\t\n"); at != std::string::npos) shown.erase(at, 2);
  label_->text(shown);
  centreText();
}

void QuestionPanel::centreText() {
  const double height = background_->height(), top = V_PADDING * 0.8, box = label_->boxHeight();
  const double spare = std::max((box - label_->textBounds().height) / 2, 0.0);
  // With a panel 400 high and a box of 252, top is 25.6. A text 100 high has 76 to spare, but the
  // limit is 34.4, so the box's middle lands on 186, which is 0.465 of 400. A text that fills the
  // box gets 0 and starts at top.
  label_->y(top + std::min(BOARD_MIDDLE * height - top - box / 2, spare));
  makeWay(*hotspot_, *label_);
}

void QuestionPanel::setIconScaleAndPosition(double scale, double x, double y) {
  icon_->scale(scale);
  sign_->scale(AnswerMode::SIGN * scale);
  iconPlace_ = {x, y};
  layout();
}

void QuestionPanel::width(double v) {
  background_->width(v);
  layout();
}

void QuestionPanel::height(double v) {
  background_->height(v);
  layout();
}

void QuestionPanel::layout() {
  const double width = background_->width(), height = background_->height();
  label_->x(H_PADDING);
  label_->width(width - 2 * H_PADDING);
  // A panel 800 wide at scale 1 gets 96 on each side, which leaves 538 for the lines; a narrow one
  // gets 0.
  label_->padding(std::max(width / 2 - H_PADDING - LONGEST_LINE / 2 * Dimension::relativeScale(), 0.0), 0);
  // The fixed margin of 70 is the tighter limit only for panels lower than about 189.
  label_->height(std::min(height - 70, ABOVE_DISC * height));
  hotspot_->place(width - 50 - hotspot_->width(), V_PADDING);
  centreText();
  icon_->place(iconPlace_.x, height + iconPlace_.y);
  // The sign's pivot is its centre, set in build(), so this point is its middle.
  sign_->place(icon_->x() + icon_->width() / 2, icon_->y() + AnswerMode::DISC_MIDDLE * icon_->height());
}

}  // namespace quorbel
