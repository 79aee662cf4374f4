#pragma once

#include "core/AbstractModel.h"

namespace quorbel {

// Has the store and the server tell what the player bought earlier, and says how it went.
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
