#include "play/result/LoseQuestionScreen.h"

#include "core/Constants.h"
#include "core/TextsEnum.h"
#include "duels/missions/MissionStatusIcon.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double TITLE = 1.2, ON_CROSS = 44;
}

void LoseQuestionScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  content_ = page->column();
  content_->spring();
  const auto cross = content_->add(make<MissionStatusIcon>(MissionStatusIcon::FAILED));
  cross->star(page->roomy());
  cross_ = cross;
  _mcLabel = content_->add(picture("label_perdu", TITLE * page->roomy()), -ON_CROSS * page->roomy());
  _mcLabel->touchable(false);
  const auto text = content_->add(paragraph(Constants::LOSE_TEXT, STORY, STORY_WIDTH), 24);
  _replayBtn = content_->add(bigButton(TextsEnum::REPLAY, nullptr, page->roomy()), 50);
  _returnBtn = content_->add(button(TextsEnum::RETURN, 210), 24);
  _returnBtn->scale(page->roomy());
  content_->spring(1.4);
  content_->arrange();
  seatCrowd(false);
  announce(_mcLabel);
  popIn_->addHero(cross_);
  follow(text);
  follow(_replayBtn);
  follow(_returnBtn);
  initButtons(_replayBtn, _returnBtn);
  _nextButtonCallback = [this] { improveQuestionResult(); };
}

void LoseQuestionScreen::onAppearCompleteHandler() {
  QuestionResultScreen::onAppearCompleteHandler();
  regret(_mcLabel, cross_);
}

void LoseQuestionScreen::updateVisibility() { _mcLabel->texture(textureNamed("label_perdu")); }

}  // namespace quorbel
