#pragma once

#include "core/AbstractView.h"
#include "credits/CreditCounter.h"
#include "credits/EnergyExtensionIcon.h"
#include "device/Timer.h"
#include "stage/Tween.h"
#include "ui/SimpleTextView.h"

namespace quorbel {

struct ChangeEnergyNote;
struct EnergyPanelShowHideNote;
struct GainShownNote;

// The panel at the top of the map that shows how many credits the player has and when the next one comes. A
// button opens the shop. An EnergyPanelShowHideNote shows or hides the panel. It rises in front of the shop,
// and of any popup that new credits fly out of.
class PlayerEnergy : public AbstractView {
 public:
  static constexpr const char* NAME = "PlayerEnergy";
  PlayerEnergy() : PlayerEnergy(make<RisingLayer>()) {}
  std::string name() const override { return NAME; }

  int count() const { return credits_->shown(); }
  void count(int value) { credits_->count(value); }  // counts up to a higher number, once the panel is there
  void await() { credits_->hold(); }                 // new credits aren't shown before the next GainShownNote
  Rectangle getEnergyTFGlobalBounds() const { return credits_->numberBounds(); }

 protected:
  void initializeContent() override;

 private:
  explicit PlayerEnergy(const std::shared_ptr<RisingLayer>& layer) : AbstractView(layer), layer_(*layer) {}
  void addParts();
  void onChange(const ChangeEnergyNote& change);
  void onGainShown(const GainShownNote& note);
  void onShowHide(const EnergyPanelShowHideNote& note);
  void show();
  void hide(bool slides);  // `slides`: it slides out with the map instead of vanishing at once
  void bounce();
  void showTime();
  void openShop();
  bool isShopOpen(const std::string& leaving) const;  // `leaving`: a popup that doesn't count any more
  void sink(const std::string& leaving = "");         // goes back behind the popups, if nothing keeps it

  RisingLayer& layer_;  // the same as asset()
  std::shared_ptr<CreditCounter> credits_;
  std::shared_ptr<SimpleTextView> time_;
  std::shared_ptr<EnergyExtensionIcon> extension_;
  std::shared_ptr<Timer> seconds_;
  TweenPtr arrival_;  // null while the panel is hidden
};

}  // namespace quorbel
