#pragma once

#include <optional>

#include "credits/RisingLayer.h"
#include "ui/AnimatedCounterTextField.h"
#include "ui/Pictures.h"
#include "ui/motion/Flight.h"

namespace quorbel {

// The card of credits and their number. New credits fly to the card, above whatever popup is open, and the
// number counts up as they land. Those of a present are held back until it is unpacked.
class CreditCounter : public Sprite {
 public:
  explicit CreditCounter(RisingLayer& panel) : panel_(panel) {}

  int shown() const { return number_->currentCount(); }
  void shown(int value);  // at once
  // Called whenever the number changes.
  void onCount(Callback<> call) { number_->onCount = std::move(call); }
  Rectangle numberBounds() const { return number_->bounds(nullptr); }
  // A higher one is counted up to, once it is open. Only a gain flies there.
  void count(int value, bool isGain = true);
  void open();  // the player sees it
  void close();
  bool isBusy() const { return awaitsFirst_ || !number_->finished(); }

  // A present: hold() before its credits come in, then one of the others.
  void hold() { holds_ = true; }
  bool holds() const { return holds_; }
  void receive(Point from);  // they fly here from there on the stage
  void settle();             // nobody will see where they come from: they hurry, or are there at once
  Callback<> onSettled;      // credits have appeared without flying

 protected:
  void build() override;

 private:
  int take(int value, bool isGain);  // returns how many more that are, as does unpack()
  int unpack();
  // Whether they are worth it. The number has counted so many seconds when the first one lands.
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
  // None of these depends on another one.
  bool isOpen_ = false;       // the player sees the number: only then does it count
  int unseen_ = 0;            // gained while he didn't: they fly when it opens
  bool holds_ = false;        // there is a present that nobody has unpacked: the number knows nothing of it
  bool awaitsFirst_ = false;  // credits are flying: the number stands still until the first one has landed
};

}  // namespace quorbel
