#include "play/result/LoseQuestionScreen.h"

#include "core/Constants.h"
#include "core/TextsEnum.h"
#include "duels/missions/MissionStatusIcon.h"
#include "duels/results/Ribbon.h"
#include "ui/layout/DesignPage.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double TITLE = 1.2, TEXT_WIDTH = 560, AROUND_TEXT = 34, ON_CROSS = 44;
}

void LoseQuestionScreen::initializeContent() {
  auto page = make<DesignPage>();
  asset()->addChild(page);
  content_ = page->column();
  content_->spring();
  cross_ = content_->add(make<MissionStatusIcon>(MissionStatusIcon::FAILED));
  cross_->scale(MissionStatusIcon::ALONE * page->roomy());
  _mcLabel = content_->add(picture("label_perdu", TITLE * page->roomy()), -ON_CROSS * page->roomy());
  _mcLabel->touchable(false);
  _descriptionTF = paragraph(Constants::LOSE_TEXT, styles::TEXT.white().sized(33), TEXT_WIDTH);
  content_->add(Ribbon::below(_descriptionTF, Ribbon::LOST, _descriptionTF->height() + 2 * AROUND_TEXT), 24);
  content_->spring(0.5);
  _replayBtn = content_->add(bigButton(TextsEnum::REPLAY), 50);
  _returnBtn = content_->add(button(TextsEnum::RETURN, 210), 24);
  content_->spring();
  content_->arrange();
  popIn_->add(cross_);
  popIn_->add(_mcLabel);
  initButtons(_replayBtn, _returnBtn);
  _nextButtonCallback = [this] { improveQuestionResult(); };
}

void LoseQuestionScreen::onAppearCompleteHandler() {
  QuestionResultScreen::onAppearCompleteHandler();
  regret(cross_);
}

void LoseQuestionScreen::updateVisibility() { _mcLabel->texture(textureNamed("label_perdu")); }

}  // namespace quorbel
