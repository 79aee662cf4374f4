#pragma once

namespace quorbel {

// Registers the screens and popups of credits, news and the daily gift by name.
void registerCreditViews();

}  // namespace quorbel
