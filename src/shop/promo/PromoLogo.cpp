#include "shop/promo/PromoLogo.h"

#include "core/Dimension.h"
#include "device/OpenAddress.h"
#include "stage/Stage.h"
#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

void PromoLogo::initializeContent() {
  const double margin = 20 * Dimension::relativeScale();
  auto button = make<BaseButton>(true);
  button->addChild(make<Image>(texture_));
  button->place(Dimension::stageWidth() - button->width() - margin,
                Dimension::stageHeight() - button->height() - margin);
  button->addEventListener(BaseButton::CLICK, {this, [this] { openAddress(link_); }});
  asset()->addChild(button);
  asset()->alpha(0);
  auto appear = make<Tween>(asset().get(), 0.3);
  appear->alpha(1);
  Stage::current()->clock()->add(appear);
}

}  // namespace quorbel
