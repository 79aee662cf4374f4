#pragma once

#include <memory>
#include <string>

#include "player/avatar/drawAside.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Somebody in the seat who throws up his arms and waves them for as long as he is there. It takes the place
// of `quiet`, his ordinary picture, as soon as another thread has drawn it; should that fail the ordinary one
// stays. A player without an avatar (BasePlayerInfo::EMPTY) is masked. When the next screen shows him too, he
// comes there with raised arms already, which wave on after rejoice().
class RejoicingFigure : public Sprite {
 public:
  explicit RejoicingFigure(ImagePtr quiet) : quiet_(std::move(quiet)) {}
  void dress(const std::string& avatar);  // empty: nobody, and his pictures are freed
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
