#include "duels/results/Confetti.h"

#include <cmath>

#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr std::uint32_t COLORS[] = {0xFFCB3D, 0xFF8CC0, 0x4FDDEA, 0xCB6BFF};
constexpr double SIDES[] = {0.14, 0.86}, BROAD = 0.28;  // of the width

// Up from the hall, and down again before it reaches the words.
Emitter papers(double width, double height, std::uint32_t color) {
  Emitter made;
  made.perSecond = 17;
  made.life[0] = 1.7, made.life[1] = 0.4;
  made.width = width;
  made.angle[0] = -M_PI / 2, made.angle[1] = 0.25;
  made.speed[0] = height * 0.35, made.speed[1] = height * 0.08;
  made.gravity = height * 0.5;
  made.startSize[0] = 22, made.startSize[1] = 6;
  made.endSize[0] = made.endSize[1] = 10;
  made.spin[1] = 9;
  made.startColor = made.endColor = color;
  made.endAlpha = 0.6;
  return made;
}

}  // namespace

void Confetti::build() {
  for (const std::uint32_t color : COLORS) {
    for (const double side : SIDES) {
      const auto burst =
          make<ParticleBurst>(papers(BROAD * width_, height_, color), textureNamed("confetti"));
      burst->x(side * width_);
      addChildAt(burst, 0);
      bursts_.push_back(burst);
    }
  }
}

void Confetti::start() {
  constexpr double SECONDS = 2.2;
  for (const auto& burst : bursts_) {
    burst->start(SECONDS);
    clock_.add(burst);
  }
}

void Confetti::stop() {
  for (const auto& burst : bursts_) burst->stop(true);
}

}  // namespace quorbel
