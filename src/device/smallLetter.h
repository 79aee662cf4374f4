#pragma once

namespace quorbel {

// The small letter of a capital of any alphabet; every other character stays. "İ" has none of one character.
char32_t smallLetter(char32_t c);

}  // namespace quorbel
