#pragma once

#include <set>
#include <vector>

#include "core/AbstractModel.h"

namespace quorbel {

struct SettingsUpdateNote;
struct ShowPopupNote;

// Lets the inputs of a form rest while a popup or the settings panel covers it, so that nothing is typed
// behind them.
class NativeFieldVisibilityController : public AbstractModel {
 public:
  // What to call of each input: {input.get(), &TextInput::setInputAreaVisible}.
  explicit NativeFieldVisibilityController(std::vector<Callback<bool>> textInputs)
      : textInputs_(std::move(textInputs)) {}

  bool active = false;  // the form is shown and may be used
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
