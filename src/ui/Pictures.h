#pragma once

#include <string>

#include "stage/Image.h"
#include "stage/NineImage.h"

namespace quorbel {

using ImagePtr = std::shared_ptr<Image>;
using NineImagePtr = std::shared_ptr<NineImage>;

// The pictures that widgets are made of, by name. A missing one is logged and shows nothing.
TexturePtr textureNamed(const std::string& name);
TexturePtr packagedTexture(const std::string& name);  // a picture outside the atlases, read at once
ImagePtr picture(const std::string& name);
ImagePtr picture(const std::string& name, double scale);
NineImagePtr panel(const std::string& name);  // nine-slice, at its natural size
NineImagePtr panel(const std::string& name, double width, double height);

}  // namespace quorbel
