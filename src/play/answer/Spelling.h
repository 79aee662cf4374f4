#pragma once

#include <string>
#include <vector>

namespace quorbel::answers {

// Whether two texts differ in accents, capitals and the gaps between words only, like "lelion" and "Le lion".
bool haveSameLetters(const std::string& typed, const std::string& right);

// Whether a text is the other one with a slip of the thumb or two, or written as it sounds. Texts of less
// than three letters are too close to others.
bool isSpeltLike(const std::string& typed, const std::string& right);

// Whether two texts name different people who share a name, like Caroline and William Herschel. A title or a
// word of the known texts, which mean the same as the right one, is no other name.
bool areNamesakes(const std::string& typed, const std::string& right, const std::vector<std::string>& known);

// Whether one text has all words of the other, each spelt like it.
bool haveSameWords(const std::string& typed, const std::string& right);

}  // namespace quorbel::answers
