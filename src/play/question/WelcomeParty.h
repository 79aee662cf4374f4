#pragma once

#include <array>
#include <string>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The champions of the first level, who come up behind the logo one after another to see the new player. They
// shrink with the logo.
class WelcomeParty : public Sprite {
 public:
  explicit WelcomeParty(ImagePtr logo) : logo_(std::move(logo)) {}  // its middle is where the party stands
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  struct Guest {
    std::string face;
    ImagePtr head;
    // Radians from the logo's top; seconds until he comes, or more if he is drawn later.
    double angle = 0, comes = 0;
  };
  void forgetFaces();
  void onFrame(double seconds);
  void show(const Guest& guest);

  const ImagePtr logo_;
  std::array<Guest, 5> guests_;
  double time_ = 0;
};

}  // namespace quorbel
