/*
 * Counts where the right answer stands by size among the answers to questions about numbers, and
 * reports a place that is right too often or too seldom. Only questions whose four answers all
 * read as numbers count. They are judged together, so a mistake names no single question.
 */
#include <algorithm>
#include <cmath>

#include "Checks.h"
#include "Text.h"
#include "play/answer/Numerals.h"
#include "play/answer/Reading.h"

namespace quorbel::content {

namespace {

constexpr int NONE = -1;

// In digits or in words; NONE when the answer is anything but a number.
int valueOf(const std::string& answer) {
  const answers::Words words = answers::read(answer);
  if (words.size() != 1 || !answers::isNumber(words[0])) return NONE;
  return number({words[0].begin(), words[0].end()});
}

}  // namespace

void checkNumbers(const Content& content, Mistakes& mistakes) {
  int count = 0, largerOfTwo = 0, places[4] = {};
  for (const Question& question : content.questions) {
    if (question.right.empty() || question.wrong.size() != 3) continue;
    const int right = valueOf(question.right[0]);
    std::vector<int> wrong;
    for (const std::string& answer : question.wrong) wrong.push_back(valueOf(answer));
    if (right == NONE || std::ranges::count(wrong, NONE)) continue;
    ++count;
    largerOfTwo += right > wrong[0];
    // With 10, 20 and 40 wrong and 30 right, two are smaller, so places[2] grows: the third by
    // size.
    ++places[std::ranges::count_if(wrong, [right](int value) { return value < right; })];
  }
  const auto expect = [&](int found, int choices, const std::string& what) {
    const double strayed = std::abs(found - double(count) / choices);
    // Of 100 questions, 50 are expected in DUO: 60 pass and 61 don't. Without questions, 0 isn't
    // above 0 and nothing is reported.
    if (strayed > std::sqrt(count))  // chance hardly ever goes that far
      mistakes.add({"questions", 0}, what + " is right in " + std::to_string(found) + " of " +
                                         std::to_string(count) + " questions about a number");
  };
  expect(largerOfTwo, 2, "the larger of the two in DUO");
  for (int i = 0; i < 4; ++i) expect(places[i], 4, "number " + std::to_string(i + 1) + " by size in CARRÉ");
}

}  // namespace quorbel::content
