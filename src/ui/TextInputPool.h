#pragma once

#include "ui/ITextInput.h"

namespace quorbel {

// The text inputs of a form. They are made once and used again each time that the form is shown: after
// releaseAll() they come back in the order in which they were first asked for. What the player dictates is
// written into the input from which he has asked to speak.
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
