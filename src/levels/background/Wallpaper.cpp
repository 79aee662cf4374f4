#include "levels/background/Wallpaper.h"

#include "core/Dimension.h"
#include "stage/Painter.h"

namespace quorbel {

Wallpaper::Wallpaper(const Rectangle& part) : part_(part) { place(part.x, part.y); }

void Wallpaper::show(const BackgroundPattern& pattern, TexturePtr motif) {
  const double height = Dimension::stageHeight();
  motif_ = std::move(motif);
  top_ = pattern.colorsAt(part_.y / height);
  bottom_ = pattern.colorsAt(part_.bottom() / height);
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
}

}  // namespace quorbel
