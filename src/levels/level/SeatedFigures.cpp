/*
 * Stores up to five textures by avatar string, in order of use. prepare() orders the drawing of
 * one that is missing and keep() receives it; get() answers from the store or else passes the
 * request on to AvatarCreator, without storing that answer.
 */
#include "levels/level/SeatedFigures.h"

#include <algorithm>

namespace quorbel {

namespace {
constexpr std::size_t LIMIT = 5;
}

SeatedFigures& SeatedFigures::inst() {
  static const auto figures = make<SeatedFigures>();
  return *figures;
}

// Taking out the same avatar first keeps each entry unique and moves it to the end. A sixth avatar
// pushes out the front one.
void SeatedFigures::keep(const TexturePtr& texture, const std::string& avatarStr) {
  std::erase_if(figures_, [&](const auto& known) { return known.first == avatarStr; });
  if (figures_.size() >= LIMIT) figures_.erase(figures_.begin());
  figures_.emplace_back(avatarStr, texture);
}

TexturePtr SeatedFigures::get(const std::string& avatarStr, AvatarCreator::OnTexture later,
                              bool canLoadAvatars) {
  const auto known = std::find_if(figures_.begin(), figures_.end(),
                                  [&](const auto& figure) { return figure.first == avatarStr; });
  if (known == figures_.end())
    return AvatarCreator::instance().getChearAvatarTexture(avatarStr, std::move(later), canLoadAvatars);
  // This copy is needed, since keep() erases the entry that known points to.
  const TexturePtr texture = known->second;
  keep(texture, avatarStr);
  return texture;
}

void SeatedFigures::prepare(const std::string& avatarStr) {
  const bool known = std::any_of(figures_.begin(), figures_.end(),
                                 [&](const auto& figure) { return figure.first == avatarStr; });
  if (!known) AvatarCreator::instance().drawSeatedAhead(avatarStr, {this, &SeatedFigures::keep});
}

}  // namespace quorbel
