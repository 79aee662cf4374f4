/*
 * Reads the questions of a game from the content and hands them out one after the other. A request
 * for a new game starts with begin(), queries the content and ends in finish(), which calls the
 * waiting callback; rows become questions in take(). Quizzes go through loadSet(), which asks for
 * their questions by id. The number in request_ ties an answer to its request, so that a late one
 * can't overwrite newer data.
 */
#include "play/QuestionManager.h"

#include <algorithm>
#include <numeric>

#include "core/Constants.h"
#include "core/Logger.h"
#include "device/Random.h"
#include "levels/Level.h"
#include "server/content/DatabaseManager.h"
#include "server/content/QuestionEnum.h"
#include "social/MultiplayerManager.h"

namespace quorbel {

namespace {

constexpr const char* MARKER = "[QuestionManager]";
constexpr int PLAYERS_STEP = 2;  // duels between players share the quizzes of the champions

DatabaseManager& content() { return DatabaseManager::instance(); }

int playersQuestions() { return Constants::gameNumber(GameConst::PARAM_MULTIPLAYER_NB_QUESTIONS); }

}  // namespace

// A handler of the current request: what an older one still brings is dropped.
template <class... Args, class Handler>
Callback<Args...> QuestionManager::answer(Handler handler) {
  // The number is copied when the query is made: if request 3 is still being read when begin()
  // makes it 4, the answer to 3 does nothing. So call this after request_ has risen.
  return {this, [this, request = request_, handler](Args... args) {
            if (request == request_) handler(args...);
          }};
}

// Returns false when the content is closed; the callback has then already had its false, and the
// caller must just return. A total of -1 stands until loadSet() knows the number.
bool QuestionManager::begin(const char* name, OnReady ready, int total) {
  Logger::log(MARKER, name);
  ++request_;
  ready_ = std::move(ready);
  total_ = total;
  current_ = -1;
  set_.clear();
  reading_ = true;
  questionsReady_ = false;
  if (content().isOpen()) return true;
  finish(false);
  return false;
}

void QuestionManager::finish(bool ready) {
  if (!ready) Logger::logToFile(MARKER, "there are no questions for this game");
  reading_ = false;
  questionsReady_ = ready;
  // Emptied before the call, because the callback may start a new request that stores its own.
  std::exchange(ready_, {})(ready);
}

// While questions are being read, this callback takes the place of the one that waited.
void QuestionManager::whenReady(OnReady ready) {
  if (!reading_) return ready(questionsReady_);
  ready_ = std::move(ready);
}

void QuestionManager::initQuestion(const Level& level, OnReady ready) {
  if (!begin("initQuestion", std::move(ready), 1)) return;
  content().getQuestion(QuestionEnum::TYPE_ACCUMULATION, level.location, level.special_theme,
                        answer<const Database::Rows&>([this](const auto& rows) { take(rows); }));
}

void QuestionManager::initQuizz(int championID, int step, const Level& level, OnReady ready) {
  if (!begin("initQuizz", std::move(ready), -1)) return;
  const auto take = [this](const auto& themes, const auto& quizzes) {
    if (quizzes.empty()) return finish(false);
    // The champion's own quiz comes first: nobody should know it by its place.
    std::vector<std::size_t> order(quizzes.size());
    // One shuffled list of places, used for both vectors, keeps each theme beside its quiz.
    std::iota(order.begin(), order.end(), 0);
    Random::shuffle(order);
    themes_.clear();
    quizzes_.clear();
    for (const std::size_t i : order) {
      themes_.push_back(themes[i]);
      quizzes_.push_back(quizzes[i]);
    }
    // Reads the first quiz of the unshuffled list ahead; another choice goes through
    // changeQuizzTo().
    loadSet(quizzes.front(), -1);
  };
  content().getQuizz(championID, step, level.special_theme, level.location,
                     answer<const std::vector<ThemeVO>&, const std::vector<QuizzVO>&>(take));
}

void QuestionManager::getThemesForFriend(OnReady ready) {
  if (!begin("getThemesForFriend", std::move(ready), -1)) return;
  const auto take = [this](const auto& quizzes, const auto& themes) {
    if (quizzes.empty()) return finish(false);
    quizzes_ = quizzes;
    themes_ = themes;
    loadSet(quizzes.front(), playersQuestions());
  };
  content().getThemesForDD(PLAYERS_STEP, 0, MultiplayerManager::location,
                           answer<const std::vector<QuizzVO>&, const std::vector<ThemeVO>&>(take));
}

void QuestionManager::getThemesForFriendByIDs(const std::vector<int>& ids, int defender_theme_id,
                                              int attacker_theme_id, OnReady ready) {
  if (!begin("getThemesForFriendByIDs", std::move(ready), -1)) return;
  content().getThemesForDA(
      ids, defender_theme_id, attacker_theme_id, MultiplayerManager::location,
      answer<const std::vector<QuizzVO>&, const std::vector<ThemeVO>&, const QuizzVO*, const QuizzVO*>(
          [this](const auto& quizzes, const auto& themes, const QuizzVO* player, const QuizzVO*) {
            if (!player) return finish(false);
            quizzes_ = quizzes;
            themes_ = themes;
            loadSet(*player, playersQuestions());
          }));
}

void QuestionManager::initMission(const Mission& mission, const Level& level, OnReady ready) {
  if (!begin("initMission", std::move(ready), mission->amount_questions)) return;
  const auto onRows = [this, level](const Database::Rows& rows, const Mission& of) {
    if (rows.empty() && of->isOnTheme()) {  // there is no theme for it here
      // This changes the shared mission itself, while only the copy below turns ordinary.
      of->theme.clear();
      auto ordinary = std::make_shared<MissionVO>(*of);
      ordinary->type = MissionVO::ORDINARY;
      // Asks again with the copy and hands on the waiting callback, which begin() stores anew.
      return initMission(ordinary, level, std::exchange(ready_, {}));
    }
    if (rows.empty()) return finish(false);
    if (!of->isOnTheme()) {
      // The rows found set the total here, even when the mission asked for more.
      total_ = int(rows.size());
      return take(rows);
    }
    if (of->themeID == -1) of->takeTheme(rows.front());
    QuizzVO quizz;
    quizz.fromObj(rows.front());
    // For a theme the first row only describes a quiz; its questions need a second query.
    loadSet(quizz, of->amount_questions);
  };
  content().getMissionQuestions(mission, level.location, level.special_theme,
                                answer<const Database::Rows&, Mission>(onRows));
}

void QuestionManager::changeQuizzTo(int index) {
  if (index < 0 || index >= int(quizzes_.size())) return;
  Logger::log(MARKER, "changeQuizzTo", index);
  // Drops what is still being read for the quiz before. Without begin(), a callback that waits
  // stays in place and gets the result of the new quiz.
  ++request_;
  loadSet(quizzes_[std::size_t(index)], total_);
}

void QuestionManager::loadSet(const QuizzVO& quizz, int limit) {
  const auto ids = quizz.questionIDs();
  // A quiz with 12 ids and a limit of -1 makes a total of 12; with a limit of 5 it is 5.
  total_ = limit == -1 ? int(ids.size()) : limit;
  current_ = -1;
  reading_ = true;
  questionsReady_ = false;
  content().getQuestionsSet(
      {ids.begin(), ids.end()}, total_,
      answer<const Database::Rows&>([this, id = quizz.id](const auto& rows) { take(rows, id); }),
      answer<const SqlError&>([this](const SqlError& error) {
        Logger::logToFile(MARKER, "Error", error.message);
        finish(false);
      }));
}

void QuestionManager::take(const Database::Rows& rows, int quizzID) {
  Logger::log(MARKER, "getQuestionHandler count", rows.size());
  set_.clear();
  for (const auto& row : rows) {
    QuestionVO question;
    question.parse(row);
    question.quizzID = quizzID;
    if (question.canBeAsked()) {
      set_.push_back(std::move(question));
    } else {
      Logger::logToFile(MARKER, "left out, a text is missing, question", question.id);
    }
  }
  // Questions left out shrink the set; only an empty set counts as a failure.
  finish(!set_.empty());
}

// With three questions current_ goes from -1 to 0, 1, 2 and then 3, where it stays: past the end
// the last question is returned unchanged. The casts to int matter, since -1 compared with an
// unsigned size would count as huge.
std::shared_ptr<Question> QuestionManager::getNextQuestion() {
  if (current_ < int(set_.size()) && ++current_ < int(set_.size()))
    question_->questionVO(set_[std::size_t(current_)]);
  return question_;
}

// The content may hold fewer questions than the game should have.
bool QuestionManager::hasNext() const { return current_ < std::min(total_, int(set_.size())) - 1; }

}  // namespace quorbel
