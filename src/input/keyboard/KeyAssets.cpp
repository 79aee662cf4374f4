/*
 * Gives the keys their faces and icons, and keeps the textures it has read in one map, so that all
 * keys share them.
 */
#include "input/keyboard/KeyAssets.h"

#include <map>

#include "input/keyboard/KeyBoardTypes.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr Rectangle FACE_CENTRE{14, 14, 12, 14};
constexpr std::pair<const char*, const char*> ICONS[] = {{KeyBoardTypes::SHIFT, "key_shift"},
                                                         {KeyBoardTypes::DELETE, "key_del"},
                                                         {KeyBoardTypes::TAB, "tab_icon"},
                                                         {KeyBoardTypes::DICTATION, "key_mic"}};

TexturePtr once(const std::string& name) {
  static std::map<std::string, TexturePtr> pictures;
  // A new name gets an empty entry here, which is what makes the next line read the picture.
  auto& picture = pictures[name];
  if (!picture) picture = packagedTexture(name);
  return picture;
}

}  // namespace

NineTexture KeyAssets::face(const std::string& name) { return {once(name), FACE_CENTRE}; }

TexturePtr KeyAssets::icon(const std::string& key) {
  for (const auto& [id, name] : ICONS) {
    if (key == id) return once(name);
  }
  // Key::content() then writes the id as text.
  return nullptr;
}

}  // namespace quorbel
