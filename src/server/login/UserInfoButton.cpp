#include "server/login/UserInfoButton.h"

#include "core/TextUtils.h"
#include "server/Services.h"
#include "server/login/ProgressSummary.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double CHAIR_SCALE = 0.78, CHAIR = 14, ROW_TOP = 146, ICON_SCALE = 0.94;
constexpr Rectangle WHERE{208, 26, 170, 100};  // the progression was made
constexpr Point CHOOSE{375, 37};
constexpr double FIRST_COUNTER = 30, COUNTER_WIDTH = 118;
constexpr int NUMBERS = 38;  // their size
}  // namespace

void UserInfoButton::build() {
  BaseButton::build();
  const auto ground = picture("progress_panel_bg");
  const auto chair = picture("half_chair", CHAIR_SCALE);
  const auto number = picture("number" + std::to_string(number_), CHAIR_SCALE);
  const auto choose = picture("card_choose");
  where_ = words("", styles::BUTTON.white(), WHERE.width, WHERE.height);
  where_->hAlign(Align::Left);
  addChild(ground);
  addChild(chair);
  addChild(number);
  addChild(where_);
  addChild(choose);
  chair->place(CHAIR, 16);
  number->place(CHAIR + (chair->width() - number->width()) / 2,
                chair->y() + (chair->height() - number->height()) / 2);
  where_->place(WHERE.x, WHERE.y);
  choose->place(CHOOSE.x, CHOOSE.y);
  superChampions_ = addCounter("schampion_view", FIRST_COUNTER);
  champions_ = addCounter("champion_view", FIRST_COUNTER + COUNTER_WIDTH);
  credits_ = addCounter("credits_view", FIRST_COUNTER + 2 * COUNTER_WIDTH);
}

TextFieldPtr UserInfoButton::addCounter(const std::string& icon, double x) {
  const auto image = picture(icon, ICON_SCALE);
  const auto field = words("", styles::NUMBER.white(), 112, 60);
  field->hAlign(Align::Left);
  image->place(x, ROW_TOP + (60 - image->height()) / 2);
  field->place(x + image->width() + 4, ROW_TOP);
  addChild(image);
  addChild(field);
  return field;
}

std::string UserInfoButton::placeOf(const Value& userInfo) {
  const bool isHere = userInfo["user_id"].text() == Services::getInstance().userID();
  return isHere ? "sur cet appareil" : "sur Facebook";
}

void UserInfoButton::userData(const Value& userInfo) {
  userData_ = userInfo;
  const auto summary = ProgressSummary::of(userInfo);
  const bool isYoung = summary.champions == 0 && summary.tokens > 0;  // the counters would show nothing
  where_->text("S" + placeOf(userInfo).substr(1) + (isYoung ? " : " + summary.inWords() : ""));
  const auto write = [](TextField& field, std::int64_t value) {
    field.text("");  // a number too long for its field is better missing than somebody else's
    TextUtils::chooseFontSize(field, std::to_string(value), {NUMBERS, NUMBERS, NUMBERS, NUMBERS});
  };
  write(*superChampions_, summary.superChampions);
  write(*champions_, summary.champions);
  write(*credits_, summary.credits);
}

}  // namespace quorbel
