#pragma once

#include "profile/form/FormEntry.h"

namespace quorbel {

// A question that is answered in one line of text.
class TextEntry : public FormEntry {
 public:
  struct Question {
    const char *caption = "", *placeholder = "";
    Value style;  // settings of the field that differ from the usual ones
    // Tidies up the answer, and returns what is wrong with it or "" if it is right.
    std::string (*fault)(std::string& answer) = nullptr;
    const char* icon = "";  // a picture in the field, in front of the answer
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
