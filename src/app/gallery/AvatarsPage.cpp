#include "app/gallery/GalleryPage.h"
#include "core/Constants.h"
#include "core/TextsEnum.h"
#include "player/avatar/AvatarCreator.h"
#include "player/avatar/AvatarPool.h"
#include "player/avatar/UserAvatarWithText.h"

namespace quorbel {

namespace {

constexpr double SCALE = 0.48;

template <class Icon>
std::shared_ptr<Icon> iconOf(int preset, int border) {
  auto icon = make<Icon>();
  icon->setAvatarStr(preset < 0 ? "" : Constants::AVATARS[std::size_t(preset)]);
  icon->type(border);
  if (border == AvatarBorderEnum::SELF) icon->color(AvatarPool::getColor(preset));
  icon->scale(SCALE);
  return icon;
}

std::shared_ptr<UserAvatarIcon> icon(int preset, int border, bool locked = false) {
  auto made = iconOf<UserAvatarIcon>(preset, border);
  made->isLocked(locked);
  return made;
}

DisplayPtr captioned(int preset, const char* caption) {
  auto made = iconOf<UserAvatarWithText>(preset, AvatarBorderEnum::SELF);
  made->text(caption);
  return made;
}

// The chooser, which pops in.
DisplayPtr chooser() {
  auto pool = make<AvatarPool>(0.29);
  ListView::Look look{true, 8};
  look.isVirtual = false;
  look.selection = ListView::Selection::Single;
  auto list = make<ListView>(552, 390, look, [pool] { return pool->getItem(); });
  std::vector<std::any> items{SelectableAvatarIcon::Data{BasePlayerInfo::EMPTY, AvatarPool::getColor(-1)}};
  for (std::size_t i = 0; i < Constants::AVATARS.size(); ++i)
    items.push_back(SelectableAvatarIcon::Data{Constants::AVATARS[i], AvatarPool::getColor(int(i))});
  pool->startApear();
  list->items(items);
  list->selectedIndex(5);
  return list;
}

}  // namespace

void showAvatars(GalleryPage& page) {
  AvatarCreator::instance().drawAhead({Constants::AVATARS.begin(), Constants::AVATARS.end()});
  using Border = AvatarBorderEnum;
  page.row({{icon(4, Border::SELF), "le joueur"},
            {icon(1, Border::CHAMPION), TextsEnum::CHAMPION},
            {icon(2, Border::SUPER_CHAMPION), TextsEnum::SUPER_CHAMPION}});
  page.row({{icon(3, Border::BEATEN_CHAMPION), "battu"},
            {icon(5, Border::FRIEND), "ami"},
            {icon(6, Border::CHAMPION, true), "à débloquer"}});
  page.row({{captioned(9, "ÉDITER"), "UserAvatarWithText"}, {captioned(-1, "MODIFIER"), "sans avatar"}});
  page.row({{chooser(), "SelectableAvatarIcon"}});
}

}  // namespace quorbel
