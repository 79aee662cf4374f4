#include "stage/ParticleBurst.h"

#include <algorithm>
#include <cmath>

#include "device/Random.h"
#include "stage/Painter.h"
#include "stage/mix.h"

namespace quorbel {

struct ParticleBurst::Particle {
  double x, y, speedX, speedY, angle, spin, startSize, endSize, life, age;
};

namespace {

double around(const double (&range)[2]) { return range[0] + (Random::real() * 2 - 1) * range[1]; }

}  // namespace

ParticleBurst::ParticleBurst(Emitter emitter, TexturePtr texture)
    : emitter_(emitter), texture_(std::move(texture)) {
  touchable(false);
}

ParticleBurst::~ParticleBurst() = default;

void ParticleBurst::start(double seconds) {
  left_ = seconds;
  due_ = 0;
  emitting_ = true;
}

void ParticleBurst::stop(bool clear) {
  left_ = 0;
  if (clear) particles_.clear();
}

void ParticleBurst::emit() {
  const double angle = around(emitter_.angle), speed = around(emitter_.speed);
  particles_.push_back({(Random::real() - 0.5) * emitter_.width, 0, std::cos(angle) * speed,
                        std::sin(angle) * speed, 0, around(emitter_.spin),
                        std::max(around(emitter_.startSize), 0.0), std::max(around(emitter_.endSize), 0.0),
                        std::max(around(emitter_.life), 0.1), 0});
}

void ParticleBurst::advanceTime(double seconds) {
  for (auto& p : particles_) {
    p.age += seconds;
    p.speedY += emitter_.gravity * seconds;
    p.x += p.speedX * seconds;
    p.y += p.speedY * seconds;
    p.angle += p.spin * seconds;
  }
  std::erase_if(particles_, [](const Particle& p) { return p.age >= p.life; });
  for (due_ += std::min(seconds, left_) * emitter_.perSecond; due_ >= 1; --due_) emit();
  left_ = std::max(left_ - seconds, 0.0);
  if (emitting_ && left_ <= 0 && particles_.empty()) {
    emitting_ = false;
    dispatchEvent(COMPLETE);
  }
}

void ParticleBurst::render(Painter& painter) {
  for (const auto& p : particles_) {
    const double ratio = p.age / p.life, half = (p.startSize + (p.endSize - p.startSize) * ratio) / 2;
    const double c = std::cos(p.angle) * half, s = std::sin(p.angle) * half;
    const auto color = mix(emitter_.startColor, emitter_.endColor, ratio);
    const double alpha = 1 + (emitter_.endAlpha - 1) * ratio;
    painter.quad(texture_, {{{{p.x - c + s, p.y - s - c}, 0, 0, color, alpha},
                             {{p.x + c + s, p.y + s - c}, 1, 0, color, alpha},
                             {{p.x - c - s, p.y - s + c}, 0, 1, color, alpha},
                             {{p.x + c - s, p.y + s + c}, 1, 1, color, alpha}}});
  }
}

}  // namespace quorbel
