#pragma once

#include "profile/form/FormEntry.h"

namespace quorbel {

// A birthday in three fields: day, month and year. Its text joins them with "-", each as it was typed.
class DateInputControl : public FormEntry {
 public:
  DateInputControl(const std::string& caption, double width) : FormEntry(caption, width, "center") {}

  std::string text() const override;
  void text(const std::string& v) override;

 protected:
  void build() override;
  Fault fault() override;  // an empty date isn't wrong

 private:
  void goOn(std::size_t from);  // moves on to the next field if this one is full
};

}  // namespace quorbel
