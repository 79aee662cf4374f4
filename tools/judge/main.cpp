// judge: reads lines "typed TAB right" and prints for each "accepted" or "refused", a tab and the number of
// the step that decided (see AnswerChecker::Step).
#include <iostream>
#include <string>

#include "play/answer/AnswerChecker.h"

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
    const auto verdict = quorbel::AnswerChecker::judge(line.substr(0, tab), line.substr(tab + 1));
    std::cout << (verdict.accepted ? "accepted" : "refused") << '\t' << static_cast<int>(verdict.step)
              << '\n';
  }
}
