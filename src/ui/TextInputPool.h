#pragma once

#include "ui/ITextInput.h"

namespace quorbel {

// Text fields of a form, made once and used again at each showing; what the player dictates is written into
// the field that asked. Asked for in the same order after releaseAll(), each field comes back to its place.
class TextInputPool : public Object {
 public:
  struct Item {
    std::string name, bgTextureName;  // a field that is used again keeps its first background
    double width = 0, height = 0;
    bool editable = true;
    Value setup;
    std::string initText;
  };
  TextInputPtr getItem(const Item& item);
  void releaseAll();

 private:
  void onDictation(const Event& event);
  void onHeard(const std::optional<std::string>& text);

  std::vector<TextInputPtr> free_, active_;
  std::weak_ptr<ITextInput> speaking_;
};

}  // namespace quorbel
