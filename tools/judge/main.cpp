// judge: reads lines "typed TAB right" and prints for each "accepted" or "refused", a tab and the number of
// the step that decided (see AnswerChecker::Step). With a third column, the question, its own words may stand
// in the typed answer, as in the game.
#include <algorithm>
#include <iostream>
#include <string>

#include "play/answer/AnswerChecker.h"

using quorbel::AnswerChecker;

int main() {
  std::ios::sync_with_stdio(false);
  std::string line;
  for (int number = 1; std::getline(std::cin, line); number++) {
    const size_t tab = line.find('\t');
    if (tab == std::string::npos) {
      std::cout.flush();
      std::cerr << "judge: line " << number << " has no tab\n";
      return 1;
    }
    const size_t second = std::min(line.find('\t', tab + 1), line.size());
    const std::string typed = line.substr(0, tab), right = line.substr(tab + 1, second - tab - 1);
    auto verdict = AnswerChecker::judge(typed, right);
    if (!verdict.accepted && second < line.size())
      verdict = AnswerChecker::judge(AnswerChecker::withoutWordsOf(line.substr(second + 1), typed), right);
    std::cout << (verdict.accepted ? "accepted" : "refused") << '\t' << static_cast<int>(verdict.step)
              << '\n';
  }
}
