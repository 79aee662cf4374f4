#pragma once

#include "core/AbstractModel.h"

namespace quorbel {

// Asks the store and the server what the player has bought earlier, and shows him how that went.
class RestoreCommand : public AbstractModel {
 public:
  static RestoreCommand& inst();
  void execute();

 protected:
  void build() override;

 private:
  void onStore(bool succeeded);
  void count(bool succeeded) { ++(succeeded ? _successCount : _failCount); }
  void showResult();

  bool _inProgress = false;
  int _successCount = 0, _failCount = 0;
};

}  // namespace quorbel
