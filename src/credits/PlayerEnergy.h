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

// The panel of credits at the top of the map: how many there are, when the next one comes, and a way to the
// shop. It comes and goes by "EnergyPanelShowHideNote". It stands above the shop, and above any popup that
// new credits fly out of.
class PlayerEnergy : public AbstractView {
 public:
  static constexpr const char* NAME = "PlayerEnergy";
  PlayerEnergy() : PlayerEnergy(make<RisingLayer>()) {}
  std::string name() const override { return NAME; }

  int count() const { return credits_->shown(); }
  void count(int value) { credits_->count(value); }  // a higher one is counted up to, once the panel is there
  void await() { credits_->hold(); }  // what comes in isn't to be seen before a "GainShownNote"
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
  void hide(bool slides);  // out with the map, or at once
  void bounce();
  void showTime();
  void openShop();
  bool isShopOpen(const std::string& leaving) const;  // this popup no longer counts
  void sink(const std::string& leaving = "");         // unless there is a reason to stay above

  RisingLayer& layer_;  // its asset
  std::shared_ptr<CreditCounter> credits_;
  std::shared_ptr<SimpleTextView> time_;
  std::shared_ptr<EnergyExtensionIcon> extension_;
  std::shared_ptr<Timer> seconds_;
  TweenPtr arrival_;  // none: it is hidden
};

}  // namespace quorbel
