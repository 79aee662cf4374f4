#pragma once

#include "profile/form/FormEntry.h"

namespace quorbel {

// A question that is answered in one line of text.
class TextEntry : public FormEntry {
 public:
  struct Question {
    const char *caption = "", *placeholder = "";
    Value style;  // of the field, beside the usual one
    // Tidies the answer up and tells what is wrong with it; nothing when it will do.
    std::string (*fault)(std::string& answer) = nullptr;
    const char* icon = "";  // in the field, in front of the answer
  };
  TextEntry(Question question, double width, const std::string& align = "left")
      : FormEntry(question.caption, width, align), question_(std::move(question)) {}

  std::string text() const override { return field().isEmpty() ? "" : field().text(); }
  void text(const std::string& v) override { write(field(), v); }

 protected:
  void build() override;
  Fault fault() override;

 private:
  TextInput& field() const { return *fields()[0]; }

  Question question_;
};

}  // namespace quorbel
