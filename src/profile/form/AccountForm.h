#pragma once

#include "player/LocalPlayerInfo.h"
#include "profile/form/FormEntry.h"
#include "ui/buttons/CheckBoxButton.h"
#include "ui/layout/Stack.h"

namespace quorbel {

// The form in which a player tells about himself: rows of questions, each for one field of his profile, and
// below them two boxes to tick if he wants mails. Raises FormEntry::WRITING and ANSWERED.
class AccountForm : public Column {
 public:
  struct Asked {
    std::string LocalPlayerInfo::*about;
    EntryPtr entry;
  };
  // `air` is added to the usual gaps between the rows.
  explicit AccountForm(double width, double air = 0) : Column(width), width_(width), air_(air) {}

  void row(const std::vector<Asked>& questions);
  void optIns();  // adds the boxes to tick; call this after the last row()

  void show(const LocalPlayerInfo& profile);
  void writeTo(LocalPlayerInfo& profile) const;  // writes only the fields that the form asks for
  std::string name() const { return asked_.front().entry->text(); }
  bool check();  // returns whether all answers are right, and shows what is wrong with the others

  std::vector<std::shared_ptr<TextInput>> fields() const;
  std::vector<DisplayPtr> parts() const;  // all that the player can fill in or tick
  DisplayPtr firstOptIn() const { return news_; }

 private:
  double width_, air_;
  std::vector<Asked> asked_;
  std::shared_ptr<CheckBoxButton> news_, tips_;
};

}  // namespace quorbel
