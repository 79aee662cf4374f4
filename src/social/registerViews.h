#pragma once

namespace quorbel {

// Registers the screens and popups of duels between players and of the social network by name.
void registerSocialViews();

}  // namespace quorbel
