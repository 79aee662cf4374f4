#include "shop/popup/ShopList.h"

#include <algorithm>

#include "core/Constants.h"
#include "shop/popup/ShopListButtonDefaultContent.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr int MAX_LIST_ITEMS = 10;  // a longer list has rows only for what is seen of it
// Below five packs only the edge of the next row is seen, no words cut in half.
constexpr double GAP = 22, TOP = 6;
constexpr double PEEP = 22, FADING = 8;    // the first below its bounds
constexpr double SIGN = 0.6, PLATE = 290;  // the busy sign's scale; what lifts it off the rows below it
constexpr double STEP = 0.05, GROWTH = 0.5, SMALL = 0.01;  // the first two in seconds

}  // namespace

void ShopList::build() {
  pool_ = make<AnimationPool>();
  pool_->transitions = Constants::TRANSITION_LIGHT_EASY_OUT_BACK;
  pool_->time = GROWTH;
  pool_->startScale = SMALL;
  pool_->addEventListener(AnimationPool::COMPLETE, {this, &ShopList::onAppeared});
  busy_ = make<BusyIndicator>();
  busy_->place(width_ / 2, height_ / 2);
  busy_->scale(SIGN);
  const auto plate = picture("soft_disc");
  plate->box(PLATE, PLATE);
  plate->centrePivot();
  busy_->addChildAt(plate, 0);
}

void ShopList::expect(Rows rows) {
  hide();
  rows_ = std::move(rows);
  if (!rows_.empty()) setPlaces(rows_);
  addChild(busy_);
}

double ShopList::roomBelow(const Rows& rows) const {
  if (rows.empty()) return 0;
  const double row = ShopListButtonDefaultContent::heightFor(rows.front().vo->group) + GAP;
  return std::max(height_ - TOP - double(rows.size()) * row + GAP, 0.0);
}

void ShopList::setPlaces(Rows rows) {
  touchable(false);
  rows_ = later_ = std::move(rows);
  const int group = rows_.front().vo->group;
  const ListView::Look look{
      .gap = GAP, .paddingTop = TOP, .isVirtual = rows_.size() > MAX_LIST_ITEMS, .fading = FADING};
  list_ = make<ListView>(width_, height_ + PEEP, look, [this, group] { return newRow(group); });
  places_.clear();
  list_->expect(int(rows_.size()),
                [this](int i) { return places_.emplace_back(make<ShopPlace>(rows_[std::size_t(i)].vo)); });
  addChild(list_);
}

void ShopList::show(Rows rows) {
  if (!awaits(rows)) {
    hide();
    if (rows.empty()) return;
    setPlaces(rows);
  }
  busy_->removeFromParent();
  rows_ = later_ = std::move(rows);
  addNext();
}

// Their places are there, and nothing in them.
bool ShopList::awaits(const Rows& rows) const {
  return list_ && list_->count() == 0 && rows.size() == rows_.size() &&
         rows.front().vo->group == rows_.front().vo->group;
}

// Rows are hidden until their turn; those that come into view later are there at once.
std::shared_ptr<ShopListButton> ShopList::newRow(int group) {
  const auto row = make<ShopListButton>(group, chosen_);
  if (!touchable()) {
    row->visible(false);
    pool_->unshift(row);
  }
  return row;
}

// One in a frame: a long list doesn't stop the game.
void ShopList::addNext() {
  list_->append(rows_[std::size_t(list_->count())]);
  if (std::size_t(list_->count()) == rows_.size()) return bringIn();
  next_ = Stage::current()->clock()->delayCall({this, &ShopList::addNext}, STEP);
}

void ShopList::bringIn() {
  pool_->start(2 * STEP);
  double after = 0;
  for (const auto& place : places_) place->makeWay(after += STEP);
}

void ShopList::onAppeared() {
  touchable(true);
  list_->expect(0, nullptr);
  refill();
  dispatchEvent(COMPLETE);
}

void ShopList::update(Rows rows) {
  later_ = std::move(rows);
  if (list_ && touchable()) refill();
}

void ShopList::refill() {
  if (rows_ == later_) return;
  rows_ = later_;
  const double at = list_->verticalScrollPosition();
  list_->items(std::vector<std::any>(rows_.begin(), rows_.end()));
  list_->verticalScrollPosition(at);
}

void ShopList::hide() {
  if (next_) next_->cancel();
  pool_->clear();
  if (list_) list_->removeFromParent(true);
  list_ = nullptr;
  busy_->removeFromParent();
  touchable(true);
}

}  // namespace quorbel
