#pragma once

namespace quorbel {

// Registers the screens of a game by name.
void registerPlayViews();

}  // namespace quorbel
