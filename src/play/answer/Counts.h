#pragma once

#include <string>
#include <vector>

namespace quorbel::answers {

// The numbers that a text names, in digits or words: 14 and 1789 for "le 14 juillet 1789", 42 for
// "quarante-deux kilomètres", 1852 for "1 852 m". "Un" alone is taken for an article.
std::vector<int> numbersIn(const std::string& text);

// Whether a text is a number and nothing else.
bool isNumber(const std::string& text);

bool countSame(const std::string& typed, const std::string& right);

// Whether a text counts something, but not what the right answer counts.
bool countsOtherwise(const std::string& typed, const std::vector<std::string>& right);

}  // namespace quorbel::answers
