// judge <folder>: tries answers on the referee as the game would. Reads lines "question's number TAB typed
// answer" and prints each again with "accepted" and the right answer that it was taken for, or "refused".
#include <map>

#include "Readers.h"
#include "play/answer/TypedAnswer.h"

using namespace quorbel::content;

int main(int argc, char** argv) {
  if (argc != 2) {
    std::cerr << "usage: judge assets/content < answers\n";
    return 2;
  }
  Mistakes mistakes;
  const Content content = readFolder(argv[1], mistakes);
  std::map<std::string, const Question*> questions;
  for (const Question& question : content.questions) questions[std::to_string(question.id)] = &question;

  int unread = 0;
  for (std::string line; std::getline(std::cin, line);) {
    const size_t tab = line.find('\t');
    const auto found = questions.find(line.substr(0, tab));
    if (tab == std::string::npos || found == questions.end()) {
      std::cerr << "judge: no question and answer: " << line << "\n";
      unread++;
      continue;
    }
    const Question& asked = *found->second;
    const std::vector<std::string> refused = asked.refused();
    const std::string* meant =
        quorbel::TypedAnswer(asked.text, asked.right, refused).meaning(line.substr(tab + 1));
    std::cout << line << '\t' << (meant != nullptr ? "accepted\t" + *meant : "refused") << '\n';
  }
  return unread > 0 ? 1 : 0;
}
