#include "social/friends/DuelStage.h"

namespace quorbel {

void DuelStage::build() {
  SignStage::build();
  addChild(podium_);
}

void DuelStage::light() {
  podium_->texture(textureNamed(PODIUM));
  podium_->sizeToTexture();
  SignStage::light();
}

void DuelStage::tall(double height) {
  constexpr double ABOVE = 36;  // the feet
  SignStage::tall(height);
  podium_->place((WIDTH - podium_->width()) / 2, height - FEET - ABOVE);
}

}  // namespace quorbel
