// content [--draft] <folder> <database>: checks the game's content and turns it into the database that the
// game reads. With a mistake nothing is written; --draft leaves out what is faulty and writes the rest, to
// try content that is not finished.
#include "Checks.h"
#include "DatabaseFile.h"
#include "Readers.h"

using namespace quorbel::content;

namespace {

void printCounts(const Content& content) {
  size_t ofQuiz = 0;
  for (const Question& question : content.questions) ofQuiz += question.ofQuiz;
  std::cout << "Content: " << content.questions.size() << " questions (" << ofQuiz << " in "
            << content.quizzes.size() << " quizzes, " << content.questions.size() - ofQuiz
            << " stand-alone), " << content.themes.size() << " themes, " << content.champions.size()
            << " champions, " << content.levels.size() << " levels, " << content.missions.size()
            << " missions\n";
}

}  // namespace

int main(int argc, char** argv) {
  std::vector<std::string> arguments(argv + 1, argv + argc);
  bool draft = std::erase(arguments, "--draft") > 0;
  if (arguments.size() != 2) {
    std::cerr << "usage: content [--draft] <folder> <database>\n";
    return 2;
  }
  try {
    Mistakes mistakes;
    Content content = readFolder(arguments[0], mistakes);
    checkIds(content, mistakes);
    checkQuestions(content, mistakes);
    checkNumbers(content, mistakes);
    checkDraws(content, mistakes);
    printCounts(content);
    if (mistakes.count() > 0) std::cerr << mistakes.count() << " mistakes in the content\n";
    if (mistakes.count() > 0 && !draft) return 1;
    writeDatabase(content, arguments[1]);
  } catch (const std::exception& error) {
    std::cerr << "content: " << error.what() << "\n";
    return 1;
  }
  return 0;
}
