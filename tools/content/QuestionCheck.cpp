#include <algorithm>
#include <map>
#include <set>

#include "Checks.h"
#include "Text.h"
#include "play/answer/AnswerChecker.h"
#include "play/answer/TypedAnswer.h"

namespace quorbel::content {

namespace {

constexpr size_t longestQuestion = 120;
constexpr size_t longestAnswer = 30;  // what a button of CARRÉ shows at a good size

bool accepts(const Question& question, const std::string& typed) {
  return TypedAnswer(question.text, question.right, question.refused()).meaning(typed) != nullptr;
}

// As most people type it. A first word of up to three letters is taken for an article.
std::string withoutArticle(const std::string& answer) {
  size_t end = answer.find_first_of(" '");
  const bool article = end <= 3 && !std::isdigit(static_cast<unsigned char>(answer[0]));
  return article ? answer.substr(end + 1) : answer;
}

// AnswerChecker takes the name of a kind for the thing itself: "Désert" for "Désert d'Atacama", "Le" for
// "Le son". Where one word is enough, it is written as an answer of its own.
bool passesByFirstWord(const Question& question, const std::string& answer) {
  const std::string first = answer.substr(0, answer.find(' '));
  if (first == answer || !AnswerChecker::isValidAnswer(first, answer) || !accepts(question, first))
    return false;
  return std::ranges::none_of(question.right, [&](const std::string& other) {
    return withoutArticle(other).find(' ') == std::string::npos && AnswerChecker::isValidAnswer(first, other);
  });
}

void checkAnswers(const Question& question, Mistakes& mistakes) {
  std::set<std::string> seen;
  auto look = [&](const std::string& answer) {
    if (answer.empty()) mistakes.add(question.place, "empty answer");
    if (!seen.insert(answer).second) mistakes.add(question.place, "twice among the answers: " + answer);
  };
  for (const std::string& answer : question.right) {
    look(answer);
    if (!accepts(question, withoutAccents(answer)))
      mistakes.add(question.place, "right answer refused when typed without accents: " + answer);
    // Little is left of a short answer, or one like "année", once AnswerChecker has dropped filler words.
    if (AnswerChecker::isValidAnswer("Le zzz", answer) || AnswerChecker::isValidAnswer("Le", answer))
      mistakes.add(question.place, "right answer that lets anything pass for it: " + answer);
    else if (passesByFirstWord(question, answer))
      mistakes.add(question.place, "right answer whose first word alone is accepted: " + answer);
  }
  for (const std::string& answer : question.wrong) {
    look(answer);
    if (accepts(question, answer) || accepts(question, withoutArticle(answer)))
      mistakes.add(question.place, "wrong answer taken for the right one: " + answer);
  }
  std::vector<std::string> shown = question.wrong;
  shown.push_back(question.right[0]);
  for (const std::string& answer : shown)
    if (length(answer) > longestAnswer)
      mistakes.add(question.place, "answer too long for its button: " + answer);
}

}  // namespace

void checkQuestions(const Content& content, Mistakes& mistakes) {
  std::map<std::string, int> asked;
  for (const Question& question : content.questions) {
    size_t size = length(question.text);
    if (size > longestQuestion)
      mistakes.add(question.place, "question of " + std::to_string(size) + " characters (120 at most)");
    auto [first, isNew] = asked.emplace(lettersOnly(question.text), question.id);
    if (!isNew) mistakes.add(question.place, "asked already by question " + std::to_string(first->second));
    checkAnswers(question, mistakes);
  }
}

}  // namespace quorbel::content
