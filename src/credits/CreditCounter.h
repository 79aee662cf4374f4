#pragma once

#include <optional>

#include "credits/RisingLayer.h"
#include "ui/AnimatedCounterTextField.h"
#include "ui/Pictures.h"
#include "ui/motion/Flight.h"

namespace quorbel {

// The number of credits, beside the picture of a card. New credits fly to the card, in front of any popup,
// and the number counts up as they land. Credits that come in a present, like those that were bought, wait
// until the present has opened.
class CreditCounter : public Sprite {
 public:
  explicit CreditCounter(RisingLayer& panel) : panel_(panel) {}

  int shown() const { return number_->currentCount(); }
  void shown(int value);  // shows it at once
  // Called whenever the number changes.
  void onCount(Callback<> call) { number_->onCount = std::move(call); }
  Rectangle numberBounds() const { return number_->bounds(nullptr); }
  // Counts up to a higher number, but only while the counter is open. With `isGain` credits fly to the card.
  void count(int value, bool isGain = true);
  void open();  // to be called when the player sees the counter
  void close();
  bool isBusy() const { return awaitsFirst_ || !number_->finished(); }

  // For credits that come in a present: hold() before they are added, then receive() or settle().
  void hold() { holds_ = true; }
  bool holds() const { return holds_; }
  void receive(Point from);  // lets them fly to the card from the present, which is there on the stage
  void settle();             // the present isn't seen any more: shows them at once, or hurries those that fly
  Callback<> onSettled;      // is called when credits have appeared without flying

 protected:
  void build() override;

 private:
  int take(int value, bool isGain);  // take() and unpack() return by how many credits the number has grown
  int unpack();
  // Lets credits fly to the card, if there are enough to be worth it, and returns whether they do. `counted`:
  // how many seconds the number will have been counting when the first one lands.
  bool fly(int credits, double counted = 0, std::optional<Point> from = {});
  std::vector<double> landings(int credits, double counted) const;
  void onLanded();
  void awaitFirst();
  void countOn();
  void beat();

  RisingLayer& panel_;
  ImagePtr card_;
  std::shared_ptr<AnimatedCounterTextField> number_;
  std::shared_ptr<Flight> flight_;  // the latest
  // These four change independently.
  bool isOpen_ = false;       // whether the player sees the number: it counts only then
  int unseen_ = 0;            // credits won while it was closed: they fly when it opens
  bool holds_ = false;        // whether a present waits to be opened: its credits aren't counted yet
  bool awaitsFirst_ = false;  // whether the number stands still until the first flying credit has landed
};

}  // namespace quorbel
