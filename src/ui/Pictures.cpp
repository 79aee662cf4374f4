/*
 * Turns names into textures and into images ready to be placed. textureNamed() and panel() look
 * among the game's assets, while packagedTexture() reads and decodes a file during the call. A
 * missing picture becomes a null texture that is passed on, so callers of picture() and panel()
 * still get an object to size and place.
 */
#include "ui/Pictures.h"

#include "core/Dimension.h"
#include "core/Game.h"
#include "core/ScaleAssets.h"
#include "device/Files.h"
#include "device/Log.h"

namespace quorbel {

TexturePtr textureNamed(const std::string& name) {
  auto texture = Game::assets().picture(name);
  if (!texture) logLine("no picture named " + name);
  return texture;
}

TexturePtr packagedTexture(const std::string& name) {
  const std::string folder = Dimension::isHdDevice() ? "/pictures/2x/" : "/pictures/1x/";
  const auto bytes = Files::read(Files::assets() + folder + name + ".png");
  // A file that can't be read and one that can't be decoded end alike, with one log line and null.
  const auto bitmap = bytes ? Bitmap::decode(*bytes) : std::nullopt;
  if (!bitmap) logLine("no packaged picture named " + name);
  return bitmap ? Texture::fromBitmap(*bitmap, Dimension::stageScale()) : nullptr;
}

ImagePtr picture(const std::string& name) { return make<Image>(textureNamed(name)); }

ImagePtr picture(const std::string& name, double scale) {
  auto image = picture(name);
  image->scale(scale);
  return image;
}

NineImagePtr panel(const std::string& name) {
  auto texture = ScaleAssets::get9Texture(name);
  if (!texture) logLine("no panel named " + name);
  return make<NineImage>(texture);
}

NineImagePtr panel(const std::string& name, double width, double height) {
  // The size is set after the lookup, so it holds for a missing panel too.
  auto image = panel(name);
  image->width(width);
  image->height(height);
  return image;
}

}  // namespace quorbel
