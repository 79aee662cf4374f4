#include "shop/promo/PromoLogo.h"

#include <algorithm>

#include "core/Dimension.h"
#include "device/OpenAddress.h"
#include "stage/Stage.h"
#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

namespace {
constexpr double LARGEST = 0.17;  // of the stage's width
}

void PromoLogo::initializeContent() {
  const double margin = 20 * Dimension::relativeScale();
  auto button = make<BaseButton>(true);
  const auto image = make<Image>(texture_);
  // It stands beside the way into the game, however large the server's picture is.
  image->scale(std::min(1.0, LARGEST * Dimension::stageWidth() / std::max(image->width(), image->height())));
  button->addChild(image);
  button->place(Dimension::stageWidth() - button->width() - margin,
                Dimension::stageHeight() - button->height() - margin);
  button->addEventListener(BaseButton::CLICK, {this, [this] { openAddress(link_); }});
  asset()->addChild(button);
  asset()->alpha(0);
  Stage::current()->clock()->tween(asset().get(), 0.3)->alpha(1);
}

}  // namespace quorbel
