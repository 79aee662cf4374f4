#pragma once

namespace quorbel {

// Registers the popups of the server link by name.
void registerServerViews();

}  // namespace quorbel
