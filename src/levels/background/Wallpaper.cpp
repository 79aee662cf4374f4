/*
 * Paints a rectangle of the stage as a gradient of ground colour, a motif tinted by a second
 * gradient, a darkness and a spotlight, in that order. show() keeps the colours and the motif that
 * render() draws from, so it comes first. The two lights are laid out by the stage, the other
 * layers by the rectangle itself.
 */
#include "levels/background/Wallpaper.h"

#include "core/Dimension.h"
#include "stage/Painter.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double DARKNESS = 0.72;  // the motif is still seen in the corners
}

Wallpaper::Wallpaper(const Rectangle& part)
    : part_(part), darkness_(textureNamed("darkness")), spotlight_(textureNamed("spotlight")) {
  place(part.x, part.y);
}

void Wallpaper::show(const BackgroundPattern& pattern, TexturePtr motif) {
  const double height = Dimension::stageHeight();
  motif_ = std::move(motif);
  shade_ = pattern.shade();
  // Heights count from the stage's top, so parts that meet share the colours at their seam: a part
  // from 320 to 640 on a stage 640 high takes those at 0.5 and 1.
  top_ = pattern.colorsAt(part_.y / height);
  bottom_ = pattern.colorsAt(part_.bottom() / height);
}

// Light and shade stand still over the stage, however the wallpaper moves under them.
void Wallpaper::light(Painter& painter) const {
  const Matrix onStage = matrixTo(nullptr);
  std::array<Painter::Corner, 4> corners;
  for (std::size_t i = 0; i < 4; ++i) {
    const Point own{i % 2 ? part_.width : 0, i / 2 ? part_.height : 0}, at = onStage.apply(own);
    corners[i] = {own, at.x / Dimension::stageWidth(), at.y / Dimension::stageHeight(), shade_, DARKNESS};
  }
  painter.quad(darkness_, corners);
  for (auto& corner : corners) {
    corner.color = 0xFFFFFF;
    corner.alpha = 1;
  }
  painter.quad(spotlight_, corners);
}

void Wallpaper::render(Painter& painter) {
  const auto fill = [&](const TexturePtr& texture, std::uint32_t top, std::uint32_t bottom) {
    const double w = part_.width, h = part_.height;
    painter.quad(
        texture,
        {{{{0, 0}, 0, 0, top}, {{w, 0}, 1, 0, top}, {{0, h}, 0, 1, bottom}, {{w, h}, 1, 1, bottom}}});
  };
  fill(Texture::white(), top_.ground, bottom_.ground);
  fill(motif_, top_.motif, bottom_.motif);
  light(painter);
}

}  // namespace quorbel
