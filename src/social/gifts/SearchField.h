#pragma once

#include "input/AndroidSpeechStrategy.h"

namespace quorbel {

// The field in which the player types or dictates the name of a friend. Raises "change" in both cases.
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
