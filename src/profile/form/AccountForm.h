#pragma once

#include "player/LocalPlayerInfo.h"
#include "profile/form/FormEntry.h"
#include "ui/buttons/CheckBoxButton.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// What players tell about themselves: rows of questions, each about one entry of their profile, and below
// them whether they want mails. Raises FormEntry::WRITING and ANSWERED.
class AccountForm : public Column {
 public:
  struct Asked {
    std::string LocalPlayerInfo::*about;
    EntryPtr entry;
  };
  // `air` is kept free between its parts beside the usual gaps.
  explicit AccountForm(double width, double air = 0) : Column(width), width_(width), air_(air) {}

  void row(const std::vector<Asked>& questions);
  void optIns();  // after the last row

  void show(const LocalPlayerInfo& profile);
  void writeTo(LocalPlayerInfo& profile) const;  // what was asked for
  std::string name() const { return asked_.front().entry->text(); }
  bool check();  // says at every answer that is wrong why it is

  std::vector<std::shared_ptr<TextInput>> fields() const;
  std::vector<DisplayPtr> parts() const;  // to be filled in
  DisplayPtr firstOptIn() const { return news_; }

 private:
  double width_, air_;
  std::vector<Asked> asked_;
  std::shared_ptr<CheckBoxButton> news_, tips_;
};

}  // namespace quorbel
