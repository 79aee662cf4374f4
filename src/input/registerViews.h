#pragma once

namespace quorbel {

void registerInputViews();  // and the text inputs of all forms, with their dictation

}  // namespace quorbel
