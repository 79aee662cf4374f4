#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

// What AnswerChecker does to letters and words before it compares them. Its texts are UTF-16, so that every
// letter of French is one unit. A text is cut at every single space: two in a row hold an empty word.
namespace quorbel::answers {

using Text = std::u16string;
using View = std::u16string_view;
using Words = std::vector<Text>;

Text fromUtf8(std::string_view bytes);

Words split(const Text& text);
Text replaceAll(const Text& text, View what, View with);
Text replaceOnce(Text text, View what, View with);
// The text with each of its words changed; its spaces stay.
Text changeWords(const Text& text, const std::function<Text(const Text& word)>& change);

Text trim(const Text& text);
Text trimStart(const Text& text);
Text removeUppercase(Text text);
Text removeAccent(Text text);
// Halves each run of spaces: three leave two.
Text removeDoubleSpaces(const Text& text);
// Punctuation becomes spaces.
Text removeSpecialChar(Text text);
// Drops articles, pronouns and other small words wherever they stand.
Text removePrefix(const Text& text);
// Symbols such as "&" become words.
Text replaceWords(const Text& text);
// Drops "l'" and "d'", inside words too.
Text replaceSpecialPrefix(const Text& text);
// Writes sounds that French spells in several ways in one way.
Text replacePhonetic(const Text& text);
// Reads the digit row of a French keyboard as if shift had been held, once for each key.
Text replaceCaracNumber(Text text);
Text removeLastS(Text text);

}  // namespace quorbel::answers
