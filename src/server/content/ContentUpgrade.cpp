/*
 * Asks the server for what has changed since version_, writes it into a temporary copy of the
 * content and puts that copy in place if nothing speaks against it. Control runs from start()
 * through onReply() and onTemporaryOpen() to nextStep(), which onReport() calls again after each
 * step that had statements, and ends in close() and finish(). Failed statements are logged and the
 * work goes on; diskFailed_ and isRefused_ remember what must keep the copy from being used. The
 * code relies on the database answering in the order in which it was asked.
 */
#include "server/content/ContentUpgrade.h"

#include <algorithm>
#include <limits>

#include "core/Logger.h"
#include "server/ApiEnum.h"
#include "server/CheckInternetConnectionCommand.h"
#include "server/Services.h"
#include "server/content/ContentFiles.h"
#include "server/content/ContentLosses.h"
#include "server/content/ContentSchema.h"
#include "server/content/ShownLists.h"

namespace quorbel {

namespace {
constexpr int IDLE_TIMEOUT = 40000;  // the server may have to put the whole content together
constexpr int LOOKS = 3;             // for a network; then the player has waited long enough

// 0 for what can't be one: with a number that nothing exceeds no update would come again.
int versionIn(const Value& sent) {
  // The range is checked on 64 bits, before the cast: 4294967297 would otherwise be cut to 1 and
  // pass for a version.
  const std::int64_t version = sent.integer();
  return version > 0 && version < std::numeric_limits<int>::max() ? int(version) : 0;
}
}  // namespace

void ContentUpgrade::start() {
  request_ =
      make<ServiceRequest>(ApiEnum::with(ApiEnum::UPDATES_UPGRADE, std::to_string(version_)), "", Value(),
                           "GET", ServiceRequest::Reply(this, &ContentUpgrade::onReply), IDLE_TIMEOUT);
  request_->send();
  // Without any content there is nothing to play with meanwhile, so the request may then take its
  // whole IDLE_TIMEOUT.
  if (version_ == 0) return;
  patience_ = make<Timer>(CheckInternetConnectionCommand::TIMEOUT, LOOKS);
  patience_->onTimer = {this, [this] {
                          if (Services::isOffline()) giveUp();
                        }};
  // After the last look the wait ends even if there is a network.
  patience_->onComplete = {this, &ContentUpgrade::giveUp};
  patience_->start();
}

void ContentUpgrade::giveUp() {
  // onReply() clears request_, so once an answer has been handled a late call from the timer does
  // nothing.
  if (!request_) return;
  request_->cancel();
  // An empty reply has to_version 0, which ends the upgrade like a reply without news.
  onReply({});
}

void ContentUpgrade::onReply(const Value& reply) {
  request_ = nullptr;
  patience_ = nullptr;
  const Value& data = reply["data"];
  fromVersion_ = int(data["from_version"].integer());
  toVersion_ = versionIn(data["to_version"]);
  changes_ = ContentChanges(data["changes"]);
  if (toVersion_ <= version_) return finish(0);
  // From version 0 the tables are emptied before the changes go in, so such a reply must bring the
  // whole content. Changes from 12 to 15 may be partial, since they build on rows that stay.
  if (!data["changes"].isMap() || (fromVersion_ == 0 && !changes_.isWhole())) {
    Logger::logToFile("[DBM]", "synch", "refused, nobody could play with the changes to", toVersion_);
    return finish(0);
  }
  if (!ContentFiles::copyToTemporary()) {
    Logger::logToFile("[DBM]", "synch", "the content could not be copied");
    return finish(0);
  }
  temporary_ = make<Database>();
  const auto onError = [this](const SqlError& error) {
    onFailure("open", error);
    finish(0);
  };
  temporary_->open(ContentFiles::temporary(), {this, &ContentUpgrade::onTemporaryOpen}, {this, onError});
}

void ContentUpgrade::onTemporaryOpen() {
  // Only the finished file has to be safe on disk.
  temporary_->execute("PRAGMA journal_mode = MEMORY", {}, nullptr);
  // SQLite then doesn't wait for the disk after each write. A sudden end costs no more than the
  // temporary copy; close() sets FULL again.
  temporary_->execute("PRAGMA synchronous = OFF", {}, nullptr);
  // Has to run before the deletes and changes below, because close() looks for losses against what
  // was there before them.
  temporary_->execute(ContentLosses::remember(fromVersion_ == 0), {}, nullptr,
                      {this, [this](const SqlError& error) { onFailure("remember", error); }});
  if (fromVersion_ == 0) {
    for (const auto& table : contentTables()) {
      temporary_->execute(std::string("delete from ") + table.name, {}, nullptr,
                          {this, [this](const SqlError& error) { onFailure("delete", error); }});
    }
  }
  // At least 1, because progress is divided by it.
  expected_ = std::max(changes_.expectedReports(), 1);
  nextStep();
}

void ContentUpgrade::nextStep() {
  while (step_ < ContentChanges::steps().size()) {
    const auto& step = ContentChanges::steps()[step_++];
    const auto groups = changes_.groups(step);
    // Set before the first statement goes out, since onReport() counts it down. With 3 groups the
    // third report brings it to 0 and starts the next step, so steps don't overlap.
    running_ = std::max<std::size_t>(groups.size(), 1);
    for (const auto& group : groups) run(step, group);
    if (!groups.empty()) return;
    // A step without groups gets no answer from the database, so it is reported here and the loop
    // goes on.
    progress_(double(++reports_) / expected_);
  }
  close();
}

void ContentUpgrade::run(const ContentChanges::Step& step, const ContentChanges::Group& group) {
  // Step and group are captured by value: the list of groups in nextStep() is gone when the error
  // arrives. A failed group reports too, or running_ would never reach 0 and the upgrade would
  // hang. The single rows are sent before that report, and so before the statements of the next
  // step.
  const auto onError = [this, step, group](const SqlError& error) {
    onFailure(step.list, error);
    if (step.writes()) repeat(step, group);
    onReport();
  };
  group.statement.run(*temporary_, {this, &ContentUpgrade::onReport}, {this, onError});
}

// One bad row must not cost the others: they go in one by one.
void ContentUpgrade::repeat(const ContentChanges::Step& step, const ContentChanges::Group& group) {
  for (const auto& record : group.records) {
    ContentChanges::singleRow(step, record)
        .run(*temporary_, nullptr,
             {this, [this, step](const SqlError& error) { onFailure(step.list, error); }});
  }
}

void ContentUpgrade::onFailure(const std::string& what, const SqlError& error) {
  Logger::logToFile("[DBM]", "synch", what, error.message, error.details);
  // Once set, it stays set. A bad row is merely logged, but a disk error means that close() must
  // not use the copy.
  diskFailed_ |= error.isOfDisk();
}

void ContentUpgrade::onReport() {
  progress_(double(++reports_) / expected_);
  if (--running_ == 0) nextStep();
}

void ContentUpgrade::close() {
  changes_ = ContentChanges(Value());
  const Database::OnError failed{this, [this](const SqlError& error) { onFailure("close", error); }};
  const auto onLosses = [this](const Database::Rows& losses) {
    for (const auto& loss : losses)
      Logger::logToFile("[DBM]", "synch", "refused, it takes away", loss["part"].text());
    isRefused_ = !losses.empty();
  };
  temporary_->execute(ContentLosses::find(), {}, {this, onLosses}, failed);
  // Comes after the changes, because old questions are matched with the new rows by their text,
  // and before useTemporary(), because the marks are read from the working copy that it replaces.
  ShownLists::takeAlong(*temporary_, failed);
  temporary_->execute("PRAGMA synchronous = FULL", {}, nullptr, failed);
  // A last change, which brings all others to the disk.
  temporary_->execute("PRAGMA user_version = " + std::to_string(toVersion_), {}, nullptr, failed);
  const auto onClosed = [this] {
    // The order of the conditions matters: useTemporary() replaces the working copy, so it may be
    // reached only when both flags are clear.
    const bool done = !diskFailed_ && !isRefused_ && ContentFiles::useTemporary();
    if (!done) Logger::logToFile("[DBM]", "synch", "the new content could not be put in place");
    finish(done ? toVersion_ : 0);
  };
  temporary_->close({this, onClosed});
}

void ContentUpgrade::finish(int version) {
  // The database is let go before its file is discarded.
  temporary_ = nullptr;
  if (version == 0) ContentFiles::discardTemporary();
  // The callback is taken out of the object first, because its receiver may release this upgrade.
  // Nothing here may touch a member after the call.
  std::exchange(done_, nullptr)(version);
}

}  // namespace quorbel
