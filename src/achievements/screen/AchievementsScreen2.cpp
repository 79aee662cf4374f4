#include "achievements/screen/AchievementsScreen2.h"

#include <cmath>

#include "achievements/Achievements.h"
#include "achievements/screen/AchievementItemRenderer.h"
#include "core/Constants.h"
#include "notes/SettingsNotes.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double FRAME = 566, BELOW = 180, EDGE = 12, FOOT = 30, HEAD = 84, BAR = 16,
                 ABOVE_SHELVES = 4;                       // points
constexpr double BEFORE_LIST = 0.5, BETWEEN_ROWS = 0.05;  // seconds
constexpr int COLUMNS = 3;
}  // namespace

void AchievementsScreen2::fill(Column& content) {
  frame_ = make<Sprite>();
  const double height = page()->pageHeight() - BELOW;
  completion_ = words("", styles::CAPTION.white(), FRAME, 40);
  completion_->y(12);
  progress_ = make<ProgressBar>(ProgressBar::GOLDEN);
  progress_->setSize(FRAME * 0.9, BAR);
  progress_->place(FRAME * 0.05, 54);
  busy_ = make<BusyIndicator>(Constants::COLOR_WHITE);
  busy_->place(FRAME / 2, height / 2);
  frame_->addChildren(panel("rect_purpur2", FRAME, height), completion_, progress_);
  content.add(frame_);
}

void AchievementsScreen2::appear() {
  clear();  // called back while it was leaving
  const double done = Achievements::instance().getProgress();
  completion_->text(std::to_string(std::lround(done * 100)) + "\u00A0% COMPLÉTÉ");
  progress_->progress(done);
  setShelves();
  RegistationScreen::appear();
}

void AchievementsScreen2::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  frame_->addChild(busy_);
  next_ = clock()->delayCall({this, &AchievementsScreen2::buildList}, BEFORE_LIST);
  sendNotification(ShowExclamPointOnSettingsNote(Constants::SETTINGS_EXCLAM_ON_BADGES, false));
}

// Those that are seen first, with places for the badges.
void AchievementsScreen2::setShelves() {
  const double width = FRAME - 2 * EDGE + 6, height = frame_->height() - HEAD - FOOT;
  const double shelf = textureNamed("ach_shelf")->height();
  foot_ = std::fmod(height - ABOVE_SHELVES, shelf);
  const ListView::Look look{.tiled = true, .paddingTop = ABOVE_SHELVES, .paddingBottom = foot_};
  // The first tile is made with the list itself.
  list_ = make<ListView>(width, height, look,
                         [this] { return make<AchievementItemRenderer>(!list_ || !waiting_.empty()); });
  list_->place(EDGE - 3, HEAD);
  frame_->addChild(list_);
  shelves_ = 0;
  addShelves(int(std::ceil(height / shelf)));
  list_->expect(shelves_ * COLUMNS, [](int) { return AchievementItemRenderer::freePlace(); });
}

void AchievementsScreen2::addShelves(int number) {
  for (; shelves_ < number; ++shelves_) {
    const auto shelf = picture("ach_shelf");
    shelf->width(list_->width() + 2);  // its sides aren't seen
    shelf->place(-1, ABOVE_SHELVES + shelves_ * shelf->height());
    list_->head(shelf);
  }
}

void AchievementsScreen2::buildList() {
  busy_->removeFromParent();
  waiting_ = Achievements::instance().getOpened();
  addShelves((int(waiting_.size()) + COLUMNS - 1) / COLUMNS);
  layFoot();
  addRow();
}

// It is as high as the rows leave room: with the last one in sight, whole ones stand above. If there is
// enough of it, the audience stands there and admires them.
void AchievementsScreen2::layFoot() {
  constexpr double ROUND = 30;  // out of sight
  const double top = ABOVE_SHELVES + shelves_ * textureNamed("ach_shelf")->height();
  const auto foot = panel("popup_floor", list_->width() + 2, foot_ + ROUND);
  foot->place(-1, top);
  list_->head(foot);
  for (const char* row : {"audience_back", "audience_front"}) {
    const auto people = picture(row);
    people->place((list_->width() - people->width()) / 2, top + foot_ - people->height());
    if (people->y() <= top) return;
    list_->head(people);
  }
  constexpr double RAIL = 14;  // in front of them
  const auto rail = panel("popup_floor", list_->width() + 2, RAIL + ROUND);
  rail->place(-1, top + foot_ - RAIL);
  list_->head(rail);
}

void AchievementsScreen2::addRow() {
  for (int i = 0; i < COLUMNS && !waiting_.empty(); ++i) {
    list_->append(waiting_.back());
    waiting_.pop_back();
  }
  if (!waiting_.empty()) next_ = clock()->delayCall({this, &AchievementsScreen2::addRow}, BETWEEN_ROWS);
}

// Who leaves before the list is there hasn't seen what is new.
void AchievementsScreen2::hide() {
  if (next_) next_->cancel();
  RegistationScreen::hide();
}

void AchievementsScreen2::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  clear();
}

void AchievementsScreen2::clear() {
  waiting_.clear();
  busy_->removeFromParent();
  if (list_) list_->removeFromParent(true);
  list_ = nullptr;
}

}  // namespace quorbel
