#include "tutorial/overlay/GuidePanel.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double MOVE = 0.8, POP = 0.35;
constexpr double GUIDE_LEFT = -34, BUBBLE_LEFT = 146, BUBBLE_TOP = 36, MARGIN = 6,
                 MOUTH = 116;  // design points

}  // namespace

void GuidePanel::build() {
  const double scale = Dimension::relativeScale(), height = Guide::HEIGHT * scale;
  const double stageWidth = Dimension::stageWidth();
  place(0, Dimension::stageHeight() - height);
  band_ = make<Quad>(stageWidth, height);
  for (const auto corner : {Quad::TopLeft, Quad::TopRight}) band_->corner(corner, 0xFFFFFF, 0);
  guide_ = make<Guide>();
  guide_->scale(scale);
  guide_->place(GUIDE_LEFT * scale, height);
  bubble_ = make<SpeechBubble>();
  bubble_->bgWidth(stageWidth - (BUBBLE_LEFT + MARGIN) * scale);
  bubble_->pivotY(MOUTH * scale);  // it grows out of her mouth
  bubble_->place(BUBBLE_LEFT * scale, (BUBBLE_TOP + MOUTH) * scale);
  words_ = make<SpeechBubbleContent>();
  tokens_ = make<FTUE_K1_02Content>();
  addChildren(band_, guide_, bubble_);
  band_->alpha(0);
  bubble_->visible(false);
}

void GuidePanel::move(const DisplayPtr& part, const TweenPtr& tween, Callback<> done) {
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(part.get());
  tween->onComplete = std::move(done);
  clock.add(tween);
}

void GuidePanel::rise(Callback<> done) {
  guide_->call();
  auto light = make<Tween>(band_.get(), MOVE);
  light->alpha(1);
  move(band_, light);
  auto comes = make<Tween>(guide_.get(), MOVE, Constants::TRANSITION_LIGHT_EASY_OUT_BACK);
  comes->delay(MOVE).y(0);
  move(guide_, comes, std::move(done));
}

void GuidePanel::sink(Callback<> done) {
  bubble_->visible(false);
  auto dims = make<Tween>(band_.get(), MOVE);
  dims->alpha(0);
  move(band_, dims);
  auto goes = make<Tween>(guide_.get(), MOVE, "easeOutBack");
  goes->y(band_->height());
  move(guide_, goes, {this, [this, done = std::move(done)] {
                        guide_->leave();
                        done();
                      }});
}

void GuidePanel::say(const std::string& id, const std::string& text) {
  const auto& message = GuideMessage::of(id);
  const auto content = id == "FTUE-K1-02" ? std::shared_ptr<SpeechBubbleContent>(tokens_) : words_;
  content->fontSize(int(message.size * Dimension::relativeScale()));
  content->text(text);
  bubble_->content(content);
  bubble_->visible(true);
  bubble_->scale(0.6);
  auto pop = make<Tween>(bubble_.get(), POP, "easeOutBack");
  pop->scale(1);
  move(bubble_, pop);
  guide_->speak(message.mood);
}

}  // namespace quorbel
