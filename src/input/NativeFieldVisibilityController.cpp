#include "input/NativeFieldVisibilityController.h"

#include "core/NavigationNotes.h"
#include "notes/SettingsNotes.h"
#include "ui/popups/BasePopup.h"

namespace quorbel {

void NativeFieldVisibilityController::build() {
  listen(&NativeFieldVisibilityController::onShowPopup);
  listen(&NativeFieldVisibilityController::onSettings);
}

void NativeFieldVisibilityController::setInputAreaVisible(bool visible) {
  for (const auto& input : textInputs_) input(visible);
}

void NativeFieldVisibilityController::onShowPopup(const ShowPopupNote& note) {
  const auto popup = getElement<BasePopup>(note.popupName);
  if (!active || !popup || !popup->asset()->stage()) return;
  openPopups_.insert(popup->asset().get());
  popup->asset()->addEventListener(DisplayObject::REMOVED_FROM_STAGE,
                                   {this, &NativeFieldVisibilityController::onPopupGone});
  setInputAreaVisible(false);
}

void NativeFieldVisibilityController::onPopupGone(const Event& event) {
  event.target->removeEventListener(event.type, {this, &NativeFieldVisibilityController::onPopupGone});
  openPopups_.erase(event.target);
  if (active && openPopups_.empty() && SettingsPanelState::type == SettingsPanelState::CLOSE)
    setInputAreaVisible(true);
}

void NativeFieldVisibilityController::onSettings(const SettingsUpdateNote& note) {
  if (active) setInputAreaVisible(!note.status);
}

}  // namespace quorbel
