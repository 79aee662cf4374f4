#include "play/question/QuestionGameLayout.h"

#include <algorithm>
#include <cmath>

#include "core/Config.h"
#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/GameTypeEnum.h"
#include "core/Platform.h"
#include "play/question/QuestionGameLayout_640x960.h"
#include "stage/Stage.h"
#include "tutorial/overlay/GuidePanel.h"
#include "ui/layout/Layout.h"

namespace quorbel {

namespace {

constexpr double BELOW_TOP_BAR = 7, BELOW_ANSWERS = 20, DUO_GAP = 20, MODES_HEIGHT = 396;
constexpr double BUST = 330;     // what must be seen of the rival
constexpr double LARGER = 1.25;  // than in the footer's chair, where he has room
constexpr std::uint32_t HINT_COLOR = 0xE7B4FF, HINT_COLOR_DUEL = 0xB2D5E9;

double bottomOf(const DisplayObject& part) { return part.y() + part.height(); }

}  // namespace

const std::shared_ptr<QuestionGameLayout>& QuestionGameLayout::instance() {
  static const std::shared_ptr<QuestionGameLayout> layout =
      Layout::questionGame640x960() ? make<QuestionGameLayout_640x960>() : make<QuestionGameLayout>();
  return layout;
}

QuestionGameLayout::QuestionGameLayout()
    : W(Dimension::stageWidth()),
      H(Dimension::stageHeight()),
      rs(Dimension::relativeScale()),
      duoHeight(int(117 * rs)),
      carreHeight(int(150 * rs * std::sqrt(rs))) {}

void QuestionGameLayout::build() {
  topBar = make<TopBar>();
  topBar->color(Constants::COLOR_LILAC);
  questionPanel = make<QuestionPanel>();
  questionPanelThematic = make<QuestionPanelThematic>();
  for (QuestionPanel* panel :
       {questionPanel.get(), static_cast<QuestionPanel*>(questionPanelThematic.get())}) {
    panel->height(314 * rs);
    panel->setIconScaleAndPosition(0.67 * rs, 25, -85 * rs);
  }
  footer = make<QuestionGameScreenFooter>();
  footer->chair->state(Chair::STATE_SILVER);
  arrangeFooter();
  rival = make<Rival>();
  for (int i = 0; i < 3; ++i) answerTypes[i] = make<AnswerTypeButton>(i + 1);
  for (auto& answer : answers)
    answer = make<AnswerButton>(AnswerButton::TYPE_DUO, AnswerStatesEnum::NORMAL, false, true);
  input = make<NativeInputControl>();
  input->visible(false);
  input->editable(false);
  okBtn = make<Button>("OK");
  okBtn->labelSetup(Value::Map{{"fontName", FontsEnum::DINAlternate_Bold},
                               {"width", 120},
                               {"height", 84},
                               {"autoSize", "none"},
                               {"fontSize", Platform::isIOS() ? 36 : 36 * rs}});
  input->setActionButton(okBtn.get());
}

void QuestionGameLayout::arrangeFooter() {
  const double height = footer->footer->height();
  footer->footer->width(W);
  footer->scorePanel->scale(0.59 * rs);
  footer->scorePanel->place(0.03 * W, height - 0.74 * footer->scorePanel->height());
  footer->chair->scale(0.57 * rs);
  footer->chair->place(W - 0.93 * footer->chair->width(), height - 0.64 * footer->chair->height());
  footer->updateHelpers();
}

void QuestionGameLayout::updateUI() {
  topBar->width(W);
  for (QuestionPanel* panel :
       {questionPanel.get(), static_cast<QuestionPanel*>(questionPanelThematic.get())}) {
    panel->width(0.94 * W);
    place(*panel, 0.03 * W, topBar->height() + BELOW_TOP_BAR);
  }
  emptyAreaHeight_ = footer->scorePanelY() - panelBottom();
}

double QuestionGameLayout::panelBottom() const { return questionPanel->y() + questionPanel->height(); }

// Two buttons side by side and the third below, between them.
void QuestionGameLayout::initChooseAnswerType(bool gameTypeIsQuestion) {
  const double scale = std::min(emptyAreaHeight_ / MODES_HEIGHT, 1.0);
  const double size = answerTypes[0]->width() / answerTypes[0]->scaleX() * scale, apart = int(1.23 * size);
  const double top = panelBottom() + (gameTypeIsQuestion ? 70 * rs : (emptyAreaHeight_ - 390 * rs) / 2);
  place(*answerTypes[0], (W - apart - size) / 2, top, scale);
  place(*answerTypes[1], (W + apart - size) / 2, top, scale);
  place(*answerTypes[2], (W - size) / 2, top + 0.825 * apart, scale);
}

// In a question game there is no chair below, so the proposals may stand lower.
double QuestionGameLayout::answersTop(double height, double questionDrop, bool gameTypeIsQuestion) const {
  return panelBottom() + (footer->chearY() - panelBottom() - height) / 2 +
         (gameTypeIsQuestion ? questionDrop : duelDrop);
}

void QuestionGameLayout::initPlayDuo(bool gameTypeIsQuestion) {
  const double width = int(0.82 * W), top = answersTop(2 * duoHeight + DUO_GAP, 50, gameTypeIsQuestion);
  for (int i = 0; i < 2; ++i) {
    answers[i]->width(width);
    answers[i]->height(duoHeight);
    place(*answers[i], (W - width) / 2, top + i * (duoHeight + DUO_GAP));
  }
}

void QuestionGameLayout::initPlayCarre(bool gameTypeIsQuestion) {
  const double width = int(0.4625 * W), gap = int((W - 2 * width) / 3),
               top = answersTop(2 * carreHeight + gap, 60, gameTypeIsQuestion);
  for (int i = 0; i < 4; ++i) {
    answers[i]->width(width);
    answers[i]->height(carreHeight);
    place(*answers[i], gap + i % 2 * (width + gap), top + i / 2 * (carreHeight + gap));
  }
}

void QuestionGameLayout::initPlayCash(int gameType) {
  const double width = 474 * rs, height = 104 * rs, okWidth = 120 * rs, okHeight = 84 * rs, gap = 10 * rs;
  const double left = (W - width - gap - okWidth) / 2;
  // The icon of the chosen mode hangs out of the panel.
  const double top = panelBottom() + (0.67 * 196 - 85) * rs + 16 * rs;
  const double hintPadding = (Dimension::isIPhone5() ? 25 : 26) * rs;
  setupInput(
      gameType, {{"fontSize", Config::cashFS()}, {"topPadding", 27 * rs}, {"bottomPadding", 27 * rs}},
      {{"fontSize", Config::cashInitFS()}, {"topPadding", hintPadding}, {"bottomPadding", hintPadding}});
  input->width(width);
  input->height(height);
  place(*input, left, top);
  okBtn->width(okWidth);
  okBtn->height(okHeight);
  place(*okBtn, left + width + gap, top + (height - okHeight) / 2);
}

// Moves its pivot: what shines around the field finds it in its new place at once.
void QuestionGameLayout::centreInput(double seconds) {
  const double left = (W - input->width()) / 2, way = left - input->x();
  place(*input, left, input->y());
  auto glide = Stage::current()->clock()->tween(input.get(), seconds, "easeInOut");
  glide->value(way, 0, [this](double v) { input->pivotX(v); });
}

// In duels he has the footer's chair, sunk as low as the proposals want it. In a question game he brings his
// own and has the stage for himself until the question comes.
void QuestionGameLayout::seatRival(bool gameTypeIsQuestion) {
  rival->bringChair(gameTypeIsQuestion);
  const auto& chair = *footer->chair;
  if (gameTypeIsQuestion) return seatRival(W / 2, 0, LARGER * chair.scale());
  initPlayCarre(false);
  const double top = bottomOf(*answers[3]) + BELOW_ANSWERS - Rival::HEAD * chair.scale();
  rival->sit({chair.x(), std::max(footer->y() + chair.y(), top), chair.scale()});
}

void QuestionGameLayout::giveRivalTheStage() {
  constexpr double AIR = 24, HIGH = Chair::HEIGHT - Rival::HEAD;
  const double top = topBar->height() + AIR * rs, floor = H - GuidePanel::top() - AIR * rs;
  const double scale = std::min(LARGER * footer->chair->scale(), (floor - top) / HIGH);
  rival->bringChair(true);
  rival->sit({(W - Chair::WIDTH * scale) / 2, floor - Chair::HEIGHT * scale, scale});
}

void QuestionGameLayout::seatRivalAtModes() {
  constexpr double WIDE = 670, ABOVE = 570;  // his seat; above its arms, which may reach below CASH
  const auto &carre = *answerTypes[1], &cash = *answerTypes[2];
  const double left = cash.x() + cash.width(), scale = footer->chair->scale();
  if (H - bottomOf(cash) > scale * BUST) return seatRivalBelow(cash);
  const double fitting = std::min(scale, (W - left) / ABOVE);
  seatRival(std::min((left + W) / 2, W - WIDE / 2 * fitting), bottomOf(carre), fitting);
}

void QuestionGameLayout::seatRivalBelow(const DisplayObject& lowest, double hanging) {
  const double bottom = bottomOf(lowest) + hanging, room = H - bottom - BELOW_ANSWERS;
  seatRival(W / 2, bottom, std::min(LARGER * footer->chair->scale(), room / BUST));
}

// No higher than his seat reaches.
void QuestionGameLayout::seatRival(double middle, double below, double scale) {
  constexpr double SHOWN = Chair::HEIGHT - Rival::HEAD - 40;
  const double head = std::max(below + BELOW_ANSWERS, H - SHOWN * scale);
  rival->sit({middle - Chair::WIDTH / 2 * scale, head - Rival::HEAD * scale, scale});
}

void QuestionGameLayout::setupInput(int gameType, Value::Map style, Value::Map hint) {
  hint["color"] = int(GameTypeEnum::isDuel(gameType) ? HINT_COLOR_DUEL : HINT_COLOR);
  style["softKeyboardType"] = Config::textSoftKeyboardType();
  style["fontFamily"] = Config::fontFamily();
  style["color"] = int(Constants::COLOR_WHITE);
  style["initTextData"] = hint;
  input->setup(style);
}

void QuestionGameLayout::place(DisplayObject& part, double x, double y, double scale) {
  rests_[&part] = {x, y, scale};
  putToRest(part);
}

void QuestionGameLayout::putToRest(DisplayObject& part) const {
  const auto found = rests_.find(&part);
  if (found == rests_.end()) return;
  part.scale(found->second.scale);
  part.place(found->second.x, found->second.y);
}

double QuestionGameLayout::restScale(const DisplayObject& part) const {
  const auto found = rests_.find(&part);
  return found == rests_.end() ? 1 : found->second.scale;
}

// Moves their pivots: the places that are remembered for the parts stay as they are.
void QuestionGameLayout::clearFoot(bool clear, double seconds, bool withRival) {
  constexpr double DEEP = 420;  // design points
  if (clearing_) clearing_->cancel();
  clearing_ = make<Tween>(footer.get(), seconds, clear ? "easeIn" : "easeOut");
  const auto sink = [this, withRival](double deep) {
    footer->pivotY(-deep);
    if (withRival) rival->pivotY(-deep / rival->scale());
  };
  clearing_->value([this] { return -footer->pivotY(); }, sink, clear ? DEEP * rs : 0);
  Stage::current()->clock()->play(clearing_);
}

ImagePtr QuestionGameLayout::MakeLogo() const {
  auto logo = picture("logo", rs);
  logo->place((W - logo->width()) / 2, (H - logo->height()) / 2);
  return logo;
}

}  // namespace quorbel
