#include "tutorial/TutorialReset.h"

namespace quorbel {

void TutorialReset::clearRepositories() {
  for (const char* key : RECORDS) store_.clear(key);
  for (const auto& record : records_) {
    if (const auto shown = record.lock()) shown->clear();
  }
}

}  // namespace quorbel
