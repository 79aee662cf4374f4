#pragma once

#include "device/EventDispatcher.h"
#include "server/content/ContentOpening.h"
#include "server/content/ContentUpgrade.h"
#include "server/content/DatabaseManagerHelper.h"

namespace quorbel {

// The content of the game: champions, levels, questions, quizzes. At its first use it copies the packaged
// database into the game's folder if needed, brings it up to date and opens it. Meanwhile it raises
// "progressEvent" with the progress from 0 to 1, and at the end "complete", or "error" if there is no content
// at all. Reads before that are never answered. All others call back between two frames.
class DatabaseManager : public EventDispatcher {
 public:
  using Ids = std::vector<int>;
  using Rows = Database::Rows;
  using OnRows = Database::OnRows;
  using OnError = Database::OnError;
  using Helper = DatabaseManagerHelper;

  static constexpr const char* PROGRESS_EVENT = "progressEvent";
  static DatabaseManager& instance();
  void open();  // tries again after an error

  int dbVersion() const { return dbVersion_; }
  bool isOpen() const { return open_; }

  void getMission(const Ids& ids, OnRows resultHandler, OnError errorHandler = nullptr);
  void getQuestionsSet(const Ids& questionIDs, int limit, OnRows resultHandler,
                       OnError errorHandler = nullptr);
  void getThemesByIds(const Ids& ids, OnRows resultHandler, OnError errorHandler = nullptr);
  void getLevels(OnRows resultHandler, OnError errorHandler = nullptr);
  void getChampions(OnRows resultHandler, OnError errorHandler = nullptr);
  void getRewards(OnRows complete, OnError error = nullptr);

  // These draw at random, without repeating; see DatabaseManagerHelper for what the handlers get.
  void getQuestion(int type, int location, int specialTheme, OnRows resultHandler);
  void getQuizz(int championID, int step, int specialTheme, int location, Helper::OnDuel resultHandler);
  void getMissionQuestions(Helper::Mission mission, int location, int specialTheme,
                           Helper::OnMission resultHandler);
  void getMissionTheme(int specialTheme, int location, OnRows resultHandler);
  void getThemesForDD(int step, int specialTheme, int location, Helper::OnDefence callback);
  void getThemesForDA(const Ids& ids, int defenderThemeId, int attackerThemeId, int location,
                      Helper::OnAttack callback);
  void getThemes(const Ids& ids, int location, OnRows callback, OnError errorCallback);
  void checkShownChampionsThemes(bool weWon, int championID);

 protected:
  void build() override;

 private:
  bool isReady(const char* operation) const;
  void run(const char* operation, const DBStatement& statement, OnRows resultHandler, OnError errorHandler);
  void openContent(ContentOpening::OnOpen done);
  void onChecked(const std::shared_ptr<Database>& content, ContentOpening::Source source);
  void upgrade();
  void askServer();
  void onUpgraded(int version);
  void onOpen(const std::shared_ptr<Database>& content, ContentOpening::Source source);
  void logError(const SqlError& error);

  std::shared_ptr<ContentOpening> opening_;
  std::shared_ptr<ContentUpgrade> upgrade_;
  std::shared_ptr<Database> workingCopy_;
  std::shared_ptr<Helper> helper_;
  int dbVersion_ = 0;
  bool open_ = false;
};

}  // namespace quorbel
