/*
 * Prepares the content database and then answers reads from it. open() first opens the file as a
 * check and closes it again; upgrade() may put newer packaged content in its place, askServer()
 * fetches changes, and onOpen() opens the result for good and raises "complete". The file stays
 * closed between these stages because it gets copied and replaced. Plain reads go through run(),
 * random draws through helper_, and both use the connection in workingCopy_. Until open_ is set,
 * reads are dropped, not kept for later.
 */
#include "server/content/DatabaseManager.h"

#include "core/Config.h"
#include "core/ContentRows.h"
#include "core/Logger.h"
#include "device/Files.h"
#include "server/content/ContentFiles.h"
#include "server/content/ShownLists.h"

namespace quorbel {

using Statements = StatementBuilder;

DatabaseManager& DatabaseManager::instance() {
  static const auto manager = make<DatabaseManager>();
  return *manager;
}

// weak_from_this() gives nothing inside a constructor, so this can't be moved into one.
void DatabaseManager::build() {
  helper_ = make<Helper>();
  // The hook may outlive the manager, so it holds it weakly. With the manager gone, a query is
  // dropped without calling either handler.
  ContentRows::query = [self = weak_from_this()](const std::string& sql, OnRows done, OnError failed) {
    if (const auto manager = std::static_pointer_cast<DatabaseManager>(self.lock())) {
      manager->run("query", {sql, {}}, std::move(done), std::move(failed));
    }
  };
  open();
}

void DatabaseManager::open() {
  // A working file that exists is kept, whatever its version; upgrade() decides whether the
  // packaged one replaces it.
  if (!Files::exists(ContentFiles::working())) ContentFiles::copyPackaged();
  dbVersion_ = ContentFiles::version();
  Logger::logToFile("[DBM]", "version", dbVersion_);
  openContent({this, &DatabaseManager::onChecked});
}

void DatabaseManager::openContent(ContentOpening::OnOpen done) {
  opening_ = make<ContentOpening>(std::move(done));
  opening_->start();
}

// The engine has finished what a sudden end left undone. Closed again, the file can be copied and replaced.
void DatabaseManager::onChecked(const std::shared_ptr<Database>& content, ContentOpening::Source source) {
  // The order of the Source values counts here. From WORKING_IN_MEMORY on, the upgrade is skipped
  // and the content is used as it was opened.
  if (source >= ContentOpening::WORKING_IN_MEMORY) return onOpen(content, source);
  content->close({this, &DatabaseManager::upgrade});
  // Holds the database while it closes; upgrade() is called when that is done.
  workingCopy_ = content;
}

void DatabaseManager::upgrade() {
  // With packaged version 14 and a working file at 12, the packaged content goes in first and the
  // server is asked afterwards. With 14 and 14 the server is asked at once.
  const bool isNewer = Config::dbVersion() > ContentFiles::version();
  if (!isNewer || !ContentFiles::copyPackagedToTemporary()) return askServer();
  // Reached after the marks were copied, but also when the temporary copy can't be opened. The
  // packaged content is then used without the marks of what was shown.
  const auto use = [this] {
    ContentFiles::usePackaged();
    askServer();
  };
  const Database::OnError failed{this, &DatabaseManager::logError};
  const auto onOpen = [this, use, failed] {
    // The working file is still the old one here, and takeAlong() attaches it to read the marks.
    // After usePackaged() they would be gone.
    ShownLists::takeAlong(*workingCopy_, failed);
    workingCopy_->close({this, use});
  };
  workingCopy_ = make<Database>();
  workingCopy_->open(ContentFiles::temporary(), {this, onOpen}, {this, use});
}

void DatabaseManager::askServer() {
  // Still the older version when the copy failed: an upgrade must not leave out what lies between.
  dbVersion_ = ContentFiles::version();
  // The value called percent is a fraction: 3 reports of 12 expected arrive as 0.25 and are passed
  // on unchanged.
  upgrade_ = make<ContentUpgrade>(
      dbVersion_, Callback<int>(this, &DatabaseManager::onUpgraded),
      Callback<double>(this, [this](double percent) { dispatchEvent(PROGRESS_EVENT, percent); }));
  upgrade_->start();
}

void DatabaseManager::onUpgraded(int version) {
  upgrade_ = nullptr;
  // With 0 nothing was replaced, so the version from askServer() stays valid. The content is
  // opened in both cases.
  if (version > 0) {
    dbVersion_ = version;
    // Stored with the files too, because open() and askServer() take the version from there.
    ContentFiles::version(version);
    Logger::logToFile("[DBM]", "sync is complete", version);
  }
  openContent({this, &DatabaseManager::onOpen});
}

void DatabaseManager::onOpen(const std::shared_ptr<Database>& content, ContentOpening::Source source) {
  opening_ = nullptr;
  // open_ isn't set on this way, so reads go on being refused until open() is called again and
  // succeeds.
  if (!content) return dispatchEvent("error");
  // In these two cases the content comes from the package and not from the working file, so the
  // version read from the files doesn't describe it.
  if (source == ContentOpening::REPLACED || source == ContentOpening::PACKAGED_IN_MEMORY)
    dbVersion_ = Config::dbVersion();
  workingCopy_ = content;
  open_ = true;
  // Must come before "complete": a listener may draw at once, and the helper can't draw without a
  // connection.
  helper_->setSQLConnection(workingCopy_);
  dispatchEvent("complete");
}

void DatabaseManager::logError(const SqlError& error) {
  Logger::logToFile("[DBM]", "Error message:", error.message);
  Logger::logToFile("[DBM]", "Details:", error.details);
}

bool DatabaseManager::isReady(const char* operation) const {
  if (!open_) Logger::logToFile("[DBM]", std::string("on ") + operation + " Connection isn't ready!");
  return open_;
}

void DatabaseManager::run(const char* operation, const DBStatement& statement, OnRows resultHandler,
                          OnError errorHandler) {
  // Neither handler is called in this case; the log is the only trace of the read.
  if (!isReady(operation)) return;
  // Failures of callers that gave no handler still reach the log.
  if (!errorHandler) errorHandler = {this, &DatabaseManager::logError};
  statement.run(*workingCopy_, std::move(resultHandler), std::move(errorHandler));
}

void DatabaseManager::getMission(const Ids& ids, OnRows resultHandler, OnError errorHandler) {
  run("getMission,", Statements::buildMissionsStatement(ids), resultHandler, errorHandler);
}

void DatabaseManager::getQuestionsSet(const Ids& questionIDs, int limit, OnRows resultHandler,
                                      OnError errorHandler) {
  run("getQuestionsSet", Statements::buildQuestionSetByIdStatement(questionIDs, limit), resultHandler,
      errorHandler);
}

void DatabaseManager::getThemesByIds(const Ids& ids, OnRows resultHandler, OnError errorHandler) {
  run("getThemesByIds", Statements::buildThemesByIdsStatement(ids), resultHandler, errorHandler);
}

void DatabaseManager::getLevels(OnRows resultHandler, OnError errorHandler) {
  run("getLevels", Statements::buildSelectLevelsStatement(), resultHandler, errorHandler);
}

void DatabaseManager::getChampions(OnRows resultHandler, OnError errorHandler) {
  run("getChampions", Statements::buildSelectChampionsStatement(), resultHandler, errorHandler);
}

void DatabaseManager::getRewards(OnRows complete, OnError error) {
  run("getRewards", Statements::buildSelectRewardsStatement(), complete, error);
}

void DatabaseManager::getQuestion(int type, int location, int specialTheme, OnRows resultHandler) {
  // The helper has no connection before onOpen(), so this check also guards the draws below. The 1
  // asks for a single question.
  if (isReady("getQuestion")) helper_->getQuestions(type, location, specialTheme, 1, resultHandler);
}

void DatabaseManager::getQuizz(int championID, int step, int specialTheme, int location,
                               Helper::OnDuel resultHandler) {
  if (isReady("getQuizz")) helper_->getQuizz(championID, step, specialTheme, location, resultHandler);
}

void DatabaseManager::getMissionQuestions(Helper::Mission mission, int location, int specialTheme,
                                          Helper::OnMission resultHandler) {
  if (isReady("getMissionQuestions,")) {
    // The 0 is the question type, TYPE_ACCUMULATION. It counts only for missions whose own type is
    // 0 or less.
    helper_->getMissionQuestions(std::move(mission), 0, location, specialTheme, resultHandler);
  }
}

void DatabaseManager::getMissionTheme(int specialTheme, int location, OnRows resultHandler) {
  if (isReady("getMissionTheme,")) helper_->getMissionTheme(specialTheme, location, resultHandler);
}

void DatabaseManager::getThemesForDD(int step, int specialTheme, int location, Helper::OnDefence callback) {
  if (isReady("getThemesForDD")) helper_->getThemesForDD(step, specialTheme, location, callback);
}

void DatabaseManager::getThemesForDA(const Ids& ids, int defenderThemeId, int attackerThemeId, int location,
                                     Helper::OnAttack callback) {
  if (isReady("getThemesForDA")) {
    helper_->getThemesForDA(ids, defenderThemeId, attackerThemeId, location, callback);
  }
}

void DatabaseManager::getThemes(const Ids& ids, int location, OnRows callback, OnError errorCallback) {
  // Runs one statement through run() like getLevels(), so unlike the draws above it marks nothing
  // as shown.
  run("getThemes", Statements::buildSelectThemesByID(ids, location), callback, errorCallback);
}

void DatabaseManager::checkShownChampionsThemes(bool weWon, int championID) {
  // Skipped without a log entry when nothing is open, since there is no result that anyone waits
  // for.
  if (open_) helper_->checkShownChampionsThemes(weWon, championID);
}

}  // namespace quorbel
