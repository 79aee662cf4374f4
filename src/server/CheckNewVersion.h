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
  // True: the popup is shown, and the callback comes when it has gone. Else the callback has been called.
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
