#include "play/result/LoseQuestionScreen.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/TextsEnum.h"
#include "ui/layout/Parts.h"

namespace quorbel {

void LoseQuestionScreen::initializeContent() {
  const double scale = Dimension::scale();
  _mcLabel = picture("label_perdu");
  _mcLabel->touchable(false);
  _descriptionTF =
      paragraph(Constants::LOSE_TEXT, styles::TEXT.white().sized(36 * scale), 0.7 * Dimension::stageWidth());
  _replayBtn = bigButton(TextsEnum::REPLAY);
  _returnBtn = button(TextsEnum::RETURN, 187, nullptr, 65);
  asset()->addChildren(_mcLabel, _descriptionTF, _replayBtn, _returnBtn);
  popIn_->add(_mcLabel);
  initButtons(_replayBtn, _returnBtn);
  _nextButtonCallback = [this] { improveQuestionResult(); };
  layout();
}

void LoseQuestionScreen::updateVisibility() { _mcLabel->texture(textureNamed("label_perdu")); }

// One column from a quarter of the stage down.
void LoseQuestionScreen::layout() {
  const double scale = Dimension::scale();
  const double natural = _mcLabel->height() / _mcLabel->width();
  _mcLabel->width(0.8 * Dimension::stageWidth());
  _mcLabel->height(_mcLabel->width() * natural);
  _replayBtn->scale((1 + scale) / 2);
  _returnBtn->scale((1 + scale) / 2);
  double top = 0.25 * Dimension::stageHeight();
  const auto put = [&top, scale](DisplayObject& part, double gap) {
    const Rectangle box = part.bounds(part.parent());
    part.place((Dimension::stageWidth() - box.width) / 2, top);
    top += box.height + gap * scale;
  };
  put(*_mcLabel, 30);
  put(*_descriptionTF, 60);
  put(*_replayBtn, 24);
  put(*_returnBtn, 0);
}

}  // namespace quorbel
