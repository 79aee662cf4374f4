#include "Readers.h"

namespace quorbel::content {

namespace {

// Reads a file of questions line by line:
//   theme 7, locations 013, special 1   hold for what follows
//   quiz 71 step 2                      begins a quiz, which takes the six questions after it; step 3 is
//                                       for super champions
//   [711] Quelle est ... ?              begins a question
//   = right | also right                its accepted answers
//   x wrong | wrong | wrong             its three wrong answers
//   ! alike | alike                     refused when typed, however near they are to the right one
// Without locations, quizzes serve all ordinary levels and duels between players, and stand-alone questions
// the levels after the first.
class QuestionReader {
 public:
  QuestionReader(Content& content, Mistakes& mistakes) : content_(content), mistakes_(mistakes) {}

  void read(const Line& line) {
    if (line.text[0] == '[') return beginQuestion(line);
    if (line.text[0] == '=') return readAnswers(line, question_.right);
    if (line.text.starts_with("x ")) return readAnswers(line, question_.wrong);
    if (line.text[0] == '!') return readAnswers(line, question_.alike);
    std::vector<std::string> found = words(line.text);
    int value = found.size() > 1 ? number(found[1]) : -1;
    if (value < 0) return mistakes_.add(line.place, "unknown line");
    if (found[0] == "theme") {
      theme_ = value;
    } else if (found[0] == "special") {
      pool_.special = value;
    } else if (found[0] == "locations") {
      pool_.locations = found[1];
    } else if (found[0] == "quiz" && found.size() == 4 && found[2] == "step") {
      finishQuiz();
      const int step = number(found[3]);
      if (step != 2 && step != 3)
        mistakes_.add(line.place,
                      "nobody plays a quiz of this step (2: champions and players, 3: super champions)");
      quiz_ = {value, theme_, step, {}, poolOr("013"), line.place};
    } else {
      mistakes_.add(line.place, "unknown line");
    }
  }

  void finishQuiz() {
    finishQuestion();
    if (quiz_.id == 0) return;
    if (quiz_.questions.size() == 6) {
      content_.quizzes.push_back(quiz_);
    } else {
      mistakes_.add(quiz_.place,
                    "quiz with " + std::to_string(quiz_.questions.size()) + " questions in place of 6");
    }
    quiz_ = {};
  }

 private:
  void beginQuestion(const Line& line) {
    finishQuestion();
    size_t end = line.text.find(']');
    question_.place = line.place;
    question_.id = end == std::string::npos ? -1 : number(line.text.substr(1, end - 1));
    if (question_.id < 1) return mistakes_.add(line.place, "question without a number");
    question_.text = split(line.text.substr(end + 1), '\n')[0];
    question_.ofQuiz = quiz_.id > 0;
    question_.pool = poolOr(question_.ofQuiz ? "013" : "0");
  }

  void readAnswers(const Line& line, std::vector<std::string>& answers) {
    if (question_.id == 0) return mistakes_.add(line.place, "answers without a question");
    if (!answers.empty()) return mistakes_.add(line.place, "second line of these answers");
    answers = split(line.text.substr(1), '|');
  }

  void finishQuestion() {
    const Question& question = question_;
    if (question.id > 0) {
      if (question.right.empty()) {
        mistakes_.add(question.place, "question without a right answer");
      } else if (question.wrong.size() != 3) {
        mistakes_.add(question.place, std::to_string(question.wrong.size()) + " wrong answers in place of 3");
      } else {
        content_.questions.push_back(question);
        if (question.ofQuiz) quiz_.questions.push_back(question.id);
      }
    }
    question_ = {};
  }

  Pool poolOr(const char* locations) const {
    return {pool_.special, pool_.locations.empty() ? locations : pool_.locations};
  }

  Content& content_;
  Mistakes& mistakes_;
  Pool pool_;
  int theme_ = 0;
  Quiz quiz_;
  Question question_;
};

}  // namespace

void readQuestions(const std::filesystem::path& file, Content& content, Mistakes& mistakes) {
  QuestionReader reader(content, mistakes);
  for (const Line& line : readLines(file)) reader.read(line);
  reader.finishQuiz();
}

}  // namespace quorbel::content
