#pragma once

namespace quorbel {

// Registers the screens and popups of credits and the daily gift by name.
void registerCreditViews();

}  // namespace quorbel
