#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The small stage on which the player's avatar stands. Its picture is loaded with the screens that show it.
class AvatarScene : public Sprite {
 public:
  static constexpr const char* PICTURE = "avatar_scene";
  explicit AvatarScene(DisplayPtr avatar, double size = 1) : avatar_(std::move(avatar)), size_(size) {}

  void light() {  // the picture is there
    ground_->texture(textureNamed(PICTURE));
    ground_->box(WIDTH * size_, HEIGHT * size_);
  }
  Rectangle ownBounds() const override { return {0, 0, WIDTH * size_, HEIGHT * size_}; }

 protected:
  void build() override {
    addChildren(ground_, avatar_);
    avatar_->place(WIDTH / 2 * size_, HEIGHT / 2 * size_);
  }

 private:
  static constexpr double WIDTH = 440, HEIGHT = 216;
  ImagePtr ground_ = make<Image>();
  DisplayPtr avatar_;
  double size_;
};

}  // namespace quorbel
