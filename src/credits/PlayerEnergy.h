#pragma once

#include <optional>

#include "core/AbstractView.h"
#include "credits/EnergyExtensionIcon.h"
#include "device/Timer.h"
#include "stage/Tween.h"
#include "ui/AnimatedCounterTextField.h"
#include "ui/Pictures.h"
#include "ui/SimpleTextView.h"
#include "ui/motion/Flight.h"

namespace quorbel {

// The panel of credits at the top of the map: how many there are, when the next one comes, and a way to the
// shop. It comes and goes by "EnergyPanelShowHideNote". It stands above the shop, and above any popup that
// new credits fly out of.
class PlayerEnergy : public AbstractView {
 public:
  static constexpr const char* NAME = "PlayerEnergy";
  std::string name() const override { return NAME; }

  int count() const { return counter_->currentCount(); }
  void count(int value);  // a higher one is counted up to, as soon as the panel is there
  Rectangle getEnergyTFGlobalBounds() const;
  void await();              // what comes in now isn't to be seen yet
  void receive(Point from);  // now it flies here from there on the stage, and is counted as it lands
  void settle();             // nobody sees where it comes from any more: it is all there at once

 protected:
  void initializeContent() override;

 private:
  void addParts();
  void onShowHide(const Notification& note);
  void show();
  void hide();
  void onAppeared();
  void updateTime();
  void openShop();
  // They fly here, from where popups show them if no other place is given. The number has counted so many
  // seconds when the first one lands.
  bool welcome(int credits, double counted = 0, std::optional<Point> from = {});
  std::vector<double> landings(int credits, double counted) const;
  void countOn();
  void pulse();
  void bounce();
  bool isCovered() const;
  bool isShopOpen(const std::string& leaving) const;  // this popup no longer counts
  void rise();
  void sink(const std::string& leaving = "");

  std::shared_ptr<AnimatedCounterTextField> counter_;
  std::shared_ptr<SimpleTextView> time_;
  SpritePtr beside_;  // the number: the time until the next one, and the way to more
  std::shared_ptr<EnergyExtensionIcon> extension_;
  std::shared_ptr<Timer> seconds_;
  TweenPtr tween_;
  bool appeared_ = false, awaits_ = false, flying_ = false;  // the last one: what isn't counted yet
  std::shared_ptr<Flight> flight_;                           // the latest
  ImagePtr card_;
  DisplayPtr above_;  // the layer over it, while it has risen
};

}  // namespace quorbel
