#pragma once

namespace quorbel {

// Registers the popups of this folder.
void registerServerViews();

}  // namespace quorbel
