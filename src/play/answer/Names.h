#pragma once

#include <string>
#include <vector>

#include "play/answer/AnswerCheckerText.h"

// Names of people and places, and what stands around them.
namespace quorbel::answers {

// A name that is counted, as in "Henri IV", "Ramsès 2", "François Ier" or "Louis quatorze".
struct NumberedName {
  Text name;
  int number = 0;  // 0: the text is no such name

  explicit NumberedName(const std::string& text);
};

// "la déesse Isis" is Isis.
std::string withoutTitle(const std::string& typed);

// Whether two texts name different people who share a name, like Caroline and William Herschel. A title or a
// word of the known texts, which mean the same as the right one, is no other name.
bool areNamesakes(const std::string& typed, const std::string& right, const std::vector<std::string>& known);

}  // namespace quorbel::answers
