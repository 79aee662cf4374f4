#pragma once

#include <array>
#include <string>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The champions of the first level come up behind the logo to see who is new, one after another. They shrink
// with it.
class WelcomeParty : public Sprite {
 public:
  explicit WelcomeParty(ImagePtr logo) : logo_(std::move(logo)) {}  // the party's place is its middle
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  struct Guest {
    std::string face;
    ImagePtr head;
    double angle = 0, comes = 0;  // from the logo's top, in radians; after seconds, or once he is drawn
  };
  void forgetFaces();
  void onFrame(double seconds);
  void show(const Guest& guest);

  const ImagePtr logo_;
  std::array<Guest, 5> guests_;
  double time_ = 0;
};

}  // namespace quorbel
