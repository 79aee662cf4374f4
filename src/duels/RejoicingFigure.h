#pragma once

#include <memory>
#include <string>

#include "player/avatar/drawAside.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The figure of somebody in the seat who throws up his arms and waves them. It replaces `quiet`, his ordinary
// picture, as soon as another thread has drawn it; if that fails, the ordinary one stays. A player without an
// avatar (BasePlayerInfo::EMPTY) wears a mask. If the next screen shows the same player, his arms are raised
// there from the beginning, and wave on after rejoice().
class RejoicingFigure : public Sprite {
 public:
  explicit RejoicingFigure(ImagePtr quiet) : quiet_(std::move(quiet)) {}
  void dress(const std::string& avatar);  // loads his pictures; without an avatar it frees them
  void rejoice();                         // begins as soon as the pictures are there

 protected:
  void build() override;

 private:
  void wear(const TexturePtr& body, const TexturePtr& left, const TexturePtr& right);
  void begin();
  void goOnFrom(const RejoicingFigure& before);
  void onFrame(double seconds);
  void show();

  ImagePtr quiet_, body_, arms_[2];
  std::string avatar_;
  bool isGlad_ = false;
  double time_ = 0;                                      // seconds since his arms went up
  static inline std::weak_ptr<RejoicingFigure> latest_;  // the last figure whose arms went up
};

}  // namespace quorbel
