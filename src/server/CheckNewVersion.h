#pragma once

#include "core/AbstractModel.h"
#include "core/SORepository.h"
#include "server/ServiceRequest.h"

namespace quorbel {

// Announces a newer version of the game, each version once.
class CheckNewVersion : public AbstractModel {
 public:
  CheckNewVersion();
  static CheckNewVersion& inst();

  void execute(const std::string& platform, const std::string& localVersion);  // asks the server
  bool hasAnswer() const { return !remoteVersion_.empty(); }
  // Shows the popup if there is a new version to announce. Returns true then, and calls back when the popup
  // has gone. Otherwise it calls back at once and returns false.
  bool check(Callback<> callback = nullptr);

 private:
  void onGetChangelogComplete(const Value& reply);
  bool isDue();
  void onAction();
  void onClose();

  SORepository repository_;
  std::shared_ptr<ServiceRequest> request_;
  std::string localVersion_, remoteVersion_, savedVersion_, changelog_;
  Callback<> callback_;
};

}  // namespace quorbel
