/*
 * Builds a tile from a ground, an avatar, two lines for the name and a tick, then refills these
 * parts whenever data() or isSelected() is called. The parts hang in content_, not in the tile
 * itself, so that the press animation can move them together.
 */
#include "social/gifts/SelectableFriendItemRenderer.h"

#include "core/TextUtils.h"
#include "social/friendName.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double AVATAR = 0.25, NAME_LEFT = 88, NAME_WIDTH = 106, LINE = 32;
constexpr int LONGEST_NAME = 11;
}  // namespace

void SelectableFriendItemRenderer::prepareComponents() {
  content_ = make<Sprite>();
  ground_ = panel("rect_white", WIDTH, HEIGHT);
  avatar_ = make<UserAvatarIcon>(false);
  avatar_->type(AvatarBorderEnum::CHAMPION);
  avatar_->scale(AVATAR);
  firstName_ = words("", styles::BUTTON.sized(24), NAME_WIDTH, LINE);
  lastName_ = words("", styles::HINT, NAME_WIDTH, LINE);
  for (const auto& name : {firstName_, lastName_}) name->hAlign(Align::Left);
  tick_ = make<SwitchButton>("switch_active_small", "switch_unactive_small");
  tick_->touchable(false);  // the whole tile takes the tap
  press_ = make<ClickAnimation>();
}

void SelectableFriendItemRenderer::addChildren() {
  content_->addChildren(ground_, avatar_, firstName_, lastName_, tick_);
  addChild(content_);
}

void SelectableFriendItemRenderer::layout() {
  avatar_->place(48, HEIGHT / 2 - 3);
  // With a height of 90 the first name's box runs from 12 to 44 and the last name's from 42 to 74.
  // Both end at 194, which leaves 56 points for the tick.
  firstName_->place(NAME_LEFT, HEIGHT / 2 - LINE - 1);
  lastName_->place(NAME_LEFT, HEIGHT / 2 - 3);
  tick_->place(WIDTH - tick_->width() - 10, (HEIGHT - tick_->height()) / 2 - 3);
  press_->init(content_.get(), 0.5, "easeOutElastic");
}

void SelectableFriendItemRenderer::data(std::any value) {
  BaseComponentListItemRenderer::data(std::move(value));
  // The cast throws unless the data is exactly a PlayerRef. It refers into _data, so the base
  // class must have received the value first.
  const auto& friendly = std::any_cast<const PlayerRef&>(_data);
  const auto& profile = *friendly->fbInfo();
  // Without a first name, the full name takes the upper line.
  const std::string& first = profile.firstName.empty() ? profile.name : profile.firstName;
  firstName_->text(TextUtils::restrictString(friendName(first), "", LONGEST_NAME));
  lastName_->text(profile.lastName);
  avatar_->setAvatarStr(friendly->avatarURL());
}

void SelectableFriendItemRenderer::isSelected(bool v) {
  BaseComponentListItemRenderer::isSelected(v);
  tick_->state(v ? SwitchButton::ACTIVE : SwitchButton::INACTIVE);
}

}  // namespace quorbel
