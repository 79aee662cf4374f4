#pragma once

#include <memory>
#include <string>

#include "player/avatar/drawAside.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Somebody in the seat who throws up his arms and waves them for as long as he is there, in the place of his
// quiet picture. He is drawn for it on another thread; who has no avatar (BasePlayerInfo::EMPTY) is the
// masked player, below his head. Who can't be drawn stays quiet. Who rejoices on the screen that leaves comes
// with raised arms on the next one; they wave on when he is to rejoice there, for it slides in as a still.
class RejoicingFigure : public Sprite {
 public:
  explicit RejoicingFigure(ImagePtr quiet) : quiet_(std::move(quiet)) {}
  void dress(const std::string& avatar);  // nobody: he takes no memory
  void rejoice();                         // as soon as he is drawn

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
  static inline std::weak_ptr<RejoicingFigure> latest_;  // whose arms went up
};

}  // namespace quorbel
