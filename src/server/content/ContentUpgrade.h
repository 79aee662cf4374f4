#pragma once

#include "device/Database.h"
#include "device/Timer.h"
#include "server/ServiceRequest.h"
#include "server/content/ContentChanges.h"

namespace quorbel {

// Brings the working copy of the content up to date from the server; the copy must be closed. All changes go
// into a temporary copy, which replaces the working copy only if it is complete and players lose nothing that
// they need (see ContentLosses). Players who have content already don't wait for a bad network: the next
// start asks again.
class ContentUpgrade : public Object {
 public:
  // `done` gets the new version, or 0 if nothing has changed. `progress` goes from 0 to about 1.
  ContentUpgrade(int version, Callback<int> done, Callback<double> progress)
      : version_(version), done_(std::move(done)), progress_(std::move(progress)) {}

  void start();

 private:
  void giveUp();
  void onReply(const Value& reply);
  void onTemporaryOpen();
  void nextStep();
  void run(const ContentChanges::Step& step, const ContentChanges::Group& group);
  void repeat(const ContentChanges::Step& step, const ContentChanges::Group& group);
  void onFailure(const std::string& what, const SqlError& error);
  void onReport();
  void close();
  void finish(int version);

  int version_, fromVersion_ = 0, toVersion_ = 0;
  Callback<int> done_;
  Callback<double> progress_;
  std::shared_ptr<ServiceRequest> request_;
  std::shared_ptr<Timer> patience_;
  std::shared_ptr<Database> temporary_;
  ContentChanges changes_{Value()};
  std::size_t step_ = 0, running_ = 0;
  int reports_ = 0, expected_ = 1;
  bool diskFailed_ = false, isRefused_ = false;
};

}  // namespace quorbel
