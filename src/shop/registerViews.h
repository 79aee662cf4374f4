#pragma once

namespace quorbel {

// Registers the screens and popups of the shop by name.
void registerShopViews();

}  // namespace quorbel
