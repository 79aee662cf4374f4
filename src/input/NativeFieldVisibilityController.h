#pragma once

#include <set>
#include <vector>

#include "core/AbstractModel.h"

namespace quorbel {

struct SettingsUpdateNote;
struct ShowPopupNote;

// Switches the inputs of a form off while a popup or the settings panel covers them, so that the player can't
// type in what he doesn't see.
class NativeFieldVisibilityController : public AbstractModel {
 public:
  // Takes a callback for each input: {input.get(), &TextInput::setInputAreaVisible}.
  explicit NativeFieldVisibilityController(std::vector<Callback<bool>> textInputs)
      : textInputs_(std::move(textInputs)) {}

  bool active = false;  // whether the form is shown and may be used
  void setInputAreaVisible(bool visible);

 protected:
  void build() override;

 private:
  void onShowPopup(const ShowPopupNote& note);
  void onPopupGone(const Event& event);
  void onSettings(const SettingsUpdateNote& note);

  std::vector<Callback<bool>> textInputs_;
  std::set<const EventDispatcher*> openPopups_;
};

}  // namespace quorbel
