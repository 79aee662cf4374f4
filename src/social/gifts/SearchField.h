#pragma once

#include "input/AndroidSpeechStrategy.h"

namespace quorbel {

// Where the player writes or says whom he looks for. Raises "change" either way.
class SearchField : public TextInput {
 public:
  SearchField();
  std::string wanted() const;
  void clear();

 protected:
  void build() override;

 private:
  std::shared_ptr<AndroidSpeechStrategy> dictation_;
};

}  // namespace quorbel
