#pragma once

namespace quorbel {

// Registers the popup for dictation, and provides all forms with text inputs and dictation.
void registerInputViews();

}  // namespace quorbel
