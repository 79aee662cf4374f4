// judge: reads lines "typed TAB right" and prints for each "accepted" or "refused", a tab and the number of
// the step at which the referee decided (see AnswerChecker::Step). With a third column, the question, it
// judges as the game does, which knows what was asked.
#include <iostream>
#include <string>

#include "play/answer/AnswerChecker.h"
#include "play/answer/TypedAnswer.h"

using quorbel::AnswerChecker;
using quorbel::TypedAnswer;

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
    const size_t second = line.find('\t', tab + 1);
    const std::string typed = line.substr(0, tab), right = line.substr(tab + 1, second - tab - 1);
    const auto verdict = AnswerChecker::judge(typed, right);
    bool accepted = verdict.accepted;
    if (second != std::string::npos)
      accepted = TypedAnswer(line.substr(second + 1), {right}, {}).meaning(typed) != nullptr;
    std::cout << (accepted ? "accepted" : "refused") << '\t' << static_cast<int>(verdict.step) << '\n';
  }
}
