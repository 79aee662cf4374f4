#include "ui/motion/ParticleAnim.h"

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

Emitter fallingStars() {
  const double height = Dimension::stageHeight();
  Emitter stars;
  stars.perSecond = 60;
  stars.life[0] = 1.3, stars.life[1] = 0.25;
  stars.width = Dimension::stageWidth();
  stars.angle[1] = 0.35;
  stars.speed[0] = height * 0.12, stars.speed[1] = height * 0.08;
  stars.gravity = height * 0.22;
  stars.startSize[0] = 44, stars.startSize[1] = 18;
  stars.endSize[0] = stars.endSize[1] = 0;  // they shrink instead of fading: gold to the end
  stars.endAlpha = 1;
  return stars;
}

}  // namespace

void ParticleAnim::build() {
  touchable(false);
  stars_ = make<ParticleBurst>(fallingStars(), textureNamed("rating_star"));
  addChild(stars_);
}

void ParticleAnim::start(double duration) {
  stars_->start(duration);
  stars_->addEventListener(ParticleBurst::COMPLETE, {this, &ParticleAnim::onComplete});
  Stage::current()->clock()->add(stars_);
}

void ParticleAnim::stop(bool clearParticles) {
  stars_->removeEventListener(ParticleBurst::COMPLETE, {this, &ParticleAnim::onComplete});
  stars_->stop(clearParticles);
  Stage::current()->clock()->remove(stars_.get());
  removeFromParent();
}

void ParticleAnim::dispose() {
  if (disposed()) return;
  Stage::current()->clock()->remove(stars_.get());
  Sprite::dispose();
}

}  // namespace quorbel
