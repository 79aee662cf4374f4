#include "play/result/LoseQuestionScreen.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/TextsEnum.h"

namespace quorbel {

void LoseQuestionScreen::initializeContent() {
  const double scale = Dimension::scale();
  _mcLabel = picture("label_perdu");
  _mcLabel->touchable(false);
  _descriptionTF = make<TextField>(0.98 * Dimension::stageWidth(), 35, Constants::LOSE_TEXT,
                                   FontsEnum::DINPro_Regular, 40 * scale, Constants::COLOR_WHITE);
  _descriptionTF->letterSpacing(-2);
  _descriptionTF->autoSize(AutoSize::Vertical);
  _descriptionTF->shadow({0x2A0654, 0.6, 4, 1, 0, 2});
  _replayBtn = make<ButtonBig>();
  _replayBtn->labelSetup(Value::Map{
      {"fontName", FontsEnum::DINAlternate_Bold}, {"width", 355}, {"fontSize", 44}, {"autoSize", "none"}});
  _replayBtn->text(TextsEnum::REPLAY);
  _returnBtn = make<Button>();
  _returnBtn->labelSetup(Value::Map{
      {"fontName", FontsEnum::DINAlternate_Bold}, {"width", 187}, {"height", 65}, {"autoSize", "none"}});
  _returnBtn->text(TextsEnum::RETURN);
  for (const DisplayPtr& part :
       std::initializer_list<DisplayPtr>{_mcLabel, _descriptionTF, _replayBtn, _returnBtn})
    asset()->addChild(part);
  initButtons(_replayBtn, _returnBtn, "Jeu::Competition::Manche_solo::Echec_manche_solo");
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
