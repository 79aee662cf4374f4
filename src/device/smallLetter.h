#pragma once

namespace quorbel {

// Returns the small letter of a capital, in any alphabet. Every other character stays, and so does "İ", whose
// small letter takes two characters.
char32_t smallLetter(char32_t c);

}  // namespace quorbel
