#include "credits/EnergyExtensionIcon.h"

#include "core/Constants.h"
#include "notes/EnergyNotes.h"
#include "shop/PurchaseManager.h"

namespace quorbel {

namespace {
constexpr double SMALL = 0.1, TIME = 0.5;
}

void EnergyExtensionIcon::initializeContent() {
  auto frame = picture("bonus_HUD_bonus_icon"), full = picture("bonus_HUD_Bonus_icon_fill");
  empty_ = picture("bonus_HUD_Bonus_icon_fill2");
  for (const auto& part : {full, empty_, frame}) {
    part->place((frame->width() - part->width()) / 2, (frame->height() - part->height()) / 2);
    asset()->addChild(part);
  }
  animation_ = make<AppearAnimation>();
  auto& extension = PurchaseManager::instance().extensionEnergy();
  extension.updateCallback = {this, &EnergyExtensionIcon::update};
  update(extension.percent());
  asset()->visible(extension.percent() > 0);
  listen([this](const ExtensionEnergyNote& note) { state(note.status); });
}

// The empty picture keeps only its upper part.
void EnergyExtensionIcon::update(double percent) {
  const auto& texture = empty_->texture();
  empty_->window({0, 0, 1, 1 - percent});
  empty_->box(texture->width(), texture->height() * (1 - percent));
}

void EnergyExtensionIcon::state(int value) {
  if (std::exchange(state_, value) == value) return;
  if (value == ExtensionEnergyController::S_NON_ACTIVE)
    hide();
  else
    show();
}

void EnergyExtensionIcon::show() {
  if (asset()->visible()) return;
  asset()->visible(true);
  resize(SMALL, 1);
}

void EnergyExtensionIcon::hide() {
  if (asset()->visible()) resize(1, SMALL);
}

void EnergyExtensionIcon::resize(double from, double to) {
  animation_->startScale(from);
  animation_->endScale(to);
  const auto onResized = [this] {
    if (state_ == ExtensionEnergyController::S_NON_ACTIVE) asset()->visible(false);
  };
  animation_->init(asset().get(), TIME, Constants::TRANSITION_LIGHT_EASY_OUT_BACK, {this, onResized});
  animation_->start();
}

}  // namespace quorbel
