/*
 * Builds the column of round buttons and answers their taps. A table, indexed by the Button enum,
 * gives each button its picture, name, height and kind; the board's signs and the opening
 * animation measure from the same table. initializeContent has to run first, since refresh, screen
 * and marks use the pictures it makes. Taps on sound and music change the player's settings and
 * come back through refresh, while the others send notes or call the owner's callbacks. The name
 * handed to screen is kept, as it decides how the next screen is opened.
 */
#include "profile/settings/QuickColumn.h"

#include <algorithm>

#include "achievements/screen/AchievementsScreen2.h"
#include "core/Config.h"
#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/NavigationNotes.h"
#include "core/PlayerSettings.h"
#include "notes/SettingsNotes.h"
#include "player/UserInfo.h"
#include "profile/editor/Profile.h"
#include "profile/help/HowToPlayPopup.h"
#include "social/ranking/RankingScreen.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"
#include "ui/GrayscaleFilter.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr const char *PROFILE_SCREEN = Profile::NAME, *BADGES_SCREEN = AchievementsScreen2::NAME,
                     *RANKING_SCREEN = RankingScreen::NAME, *GUIDE = HowToPlayPopup::NAME;
constexpr double OFF = 0.2, PALE = 0.5, TOUCH_WIDTH = 150, TOUCH_HEIGHT = 82, BOARD = 130, ENDS = 52;

// From the top of the stage, or from its bottom when it is negative.
struct Place {
  const char *picture, *name;
  double y;
  bool toggles;
};
// The entries follow the order of Button, so a new button needs its entry at the same position.
// The last value must be true for each button that is passed to toggle(), here PROFILE, BADGES,
// NEWS and SETTINGS, because toggle() casts without a check.
constexpr Place PLACES[] = {
    {"settings_head_btn", "Profil", 90, true},         {"settings_badge_btn", "Badges", 195, true},
    {"settings_mail_btn", "Messages", 300, true},      {"settings_classement_btn", "Classement", 382, false},
    {"settings_settings_btn", "Réglages", -400, true}, {"settings_faq_btn", "Aide", -300, false},
    {"settings_sound_btn", "Sons", -200, false},       {"settings_music_btn", "Musique", -100, false},
};

// Small devices bring all nearer to the ends but the settings.
double spread(QuickColumn::Button which) {
  return Dimension::isSmallDevice() && which != QuickColumn::SETTINGS ? Dimension::relativeScale() : 1;
}

// On a small device with a stage 1000 high and a relative scale of 0.8, MUSIC at -100 lands at
// 1000 - 80 = 920 and PROFILE at 72, while SETTINGS stays at 1000 - 400 = 600.
double middleOf(QuickColumn::Button which) {
  const double y = PLACES[which].y;
  return (y < 0 ? Dimension::stageHeight() : 0) + y * spread(which);
}

}  // namespace

void QuickColumn::initializeContent() {
  // Later children lie above earlier ones, so the board comes first and the marks last. The
  // buttons must exist before mark and addOff, which read their places.
  addBoard();
  for (int i = 0; i < COUNT; ++i) buttons_[std::size_t(i)] = add(Button(i));
  const auto mark = [this](Button which) {
    auto made = picture("settings_exclam", Dimension::relativeScale());
    const Rectangle icon = buttons_[which]->drawn();
    made->place(icon.right() - 0.7 * made->width(), icon.y - 0.3 * made->height());
    made->touchable(false);
    made->visible(false);
    asset()->addChild(made);
    return made;
  };
  buttons_[RANKING]->visible(Config::hasServer());
  soundOff_ = addOff(SOUND);
  musicOff_ = addOff(MUSIC);
  badgeMark_ = mark(BADGES);
  newsMark_ = mark(NEWS);

  const auto on = [this](Button which, Callback<> act) {
    buttons_[which]->addEventListener(BaseButton::CLICK, {this, [act] { act(); }});
  };
  on(PROFILE, {this, [this] { showScreen(PROFILE, PROFILE_SCREEN, BADGES_SCREEN); }});
  on(BADGES, {this, [this] { showScreen(BADGES, BADGES_SCREEN, PROFILE_SCREEN); }});
  on(NEWS, {this, [this] { onNews(); }});
  on(RANKING, {this, [this] { sendNotification(ShowScreenNote(RANKING_SCREEN)); }});
  on(SETTINGS, {this, [this] { onSettings(); }});
  on(HELP, {this, &QuickColumn::onHelp});
  on(SOUND, {this, [this] { flip(Constants::SETTINGS_SOUND); }});
  on(MUSIC, {this, [this] { flip(Constants::SETTINGS_MUSIC); }});
}

// Its frame is as wide as the column and goes on beyond the stage, round corners and all.
void QuickColumn::addBoard() {
  constexpr double BEYOND = 32;
  const double r = Dimension::relativeScale();
  auto board = panel("panel_board", BOARD * r, Dimension::stageHeight() + 2 * BEYOND * r);
  board->corners(r);
  board->place((WIDTH - BOARD) * r / 2, -BEYOND * r);
  asset()->addChild(board);
  addSign(Config::hasServer() ? RANKING : NEWS, SETTINGS);
  addSign(SETTINGS, HELP);
}

// Where two buttons stand far apart hangs the sign of the show, or a string of bulbs if it would be tiny.
void QuickColumn::addSign(Button above, Button below) {
  constexpr double SMALLEST = 0.5, APART = 30, SIZE = 0.9;
  // With r = 1 and a stage 1000 high, RANKING at 382 and SETTINGS at 600 give top = 434 and room =
  // 114. SETTINGS and HELP are 100 apart, less than twice ENDS, so room is -4 and nothing is hung.
  const double r = Dimension::relativeScale(), top = middleOf(above) + ENDS * r,
               room = middleOf(below) - ENDS * r - top;
  const auto hang = [&](const ImagePtr& part, double middle) {
    part->place((WIDTH * r - part->width()) / 2, middle - part->height() / 2);
    asset()->addChild(part);
  };
  const auto sign = picture("panel_sign");
  if (const double scale = std::min(r, room / sign->height()); scale >= SMALLEST * r) {
    sign->scale(scale);
    return hang(sign, top + room / 2);
  }
  // In a room of 114 with r = 1 there are 3 steps, so 4 bulbs hang 38 apart, the first and last at
  // the very ends of the room. Without a full step the loop doesn't start, which also avoids
  // dividing by zero.
  const int steps = int(room / (APART * r));
  for (int i = 0; steps > 0 && i <= steps; ++i) hang(picture("frame_bulb", SIZE * r), top + i * room / steps);
}

std::shared_ptr<CustomButton> QuickColumn::add(Button which) {
  const double r = Dimension::relativeScale(), small = Dimension::isSmallDevice() ? r : 1;
  const Place& place = PLACES[which];
  std::shared_ptr<CustomButton> made;
  if (place.toggles) {
    made = make<SettingsToggleButton>(place.picture, "full_settings_btn_active_bg");
  } else {
    made = make<CustomButton>(place.picture);
  }
  made->name(place.name);
  made->scale(r);
  const Point middle = made->middle();
  made->place(WIDTH * r / 2 - middle.x, middleOf(which) - middle.y);
  homes_[which] = {made->x(), made->y()};
  // The height shrinks only on small devices, as the distances in middleOf do. 82 is also the
  // distance between NEWS and RANKING, the closest neighbours in the table.
  made->setHitArea({0, 0, TOUCH_WIDTH * r, TOUCH_HEIGHT * small});
  asset()->addChild(made);
  return made;
}

// What is off is grey and struck out, so that it doesn't look as if it couldn't be touched.
SpritePtr QuickColumn::addOff(Button which) {
  auto off = make<Sprite>();
  const auto grey = picture(PLACES[which].picture);
  grey->filter(GrayscaleFilter());
  off->addChildren(grey, picture("settings_off"));
  off->touchable(false);
  off->scale(Dimension::relativeScale());
  off->place(buttons_[which]->x(), buttons_[which]->y());
  asset()->addChild(off);
  return off;
}

void QuickColumn::popIn() {
  constexpr double SECONDS = 0.3, APART = 0.02, SMALL = 0.4;
  auto& clock = *Stage::current()->clock();
  for (std::size_t i = 0; i < buttons_.size(); ++i) {
    auto& button = *buttons_[i];
    const double scale = Dimension::relativeScale();
    // A pop from an earlier opening may still be running and would resize the button against the
    // new one.
    clock.removeTweens(&button);
    button.scale(scale);
    // About the middle of its place.
    const Point middle{WIDTH * scale / 2, middleOf(Button(i))};
    const Point half{middle.x - homes_[i].x, middle.y - homes_[i].y};
    // At size 1 this gives the button's home again. With a middle at x = 60 and a home at x = 20,
    // half.x is 40, so at size 0.4 the corner moves to 60 - 16 = 44.
    const auto resize = [&button, scale, middle, half](double size) {
      button.scale(scale * size);
      button.place(middle.x - half.x * size, middle.y - half.y * size);
    };
    // Set at once, or a button would show at full size while it waits for its delay, which for the
    // last of the eight is 0.14 seconds.
    resize(SMALL);
    auto pop = clock.tween(&button, SECONDS, "easeOutBack");
    pop->value(SMALL, 1, resize);
    pop->delay(APART * double(i));
  }
}

void QuickColumn::refresh() {
  const auto& allowed = Tutorial::conditions();
  const auto& settings = PlayerSettings::inst();
  buttons_[PROFILE]->enabled(UserInfo::instance()->hasData());
  buttons_[BADGES]->enabled(allowed.settingsBadgeButtonEnabled());
  buttons_[NEWS]->enabled(allowed.settingsNewsButtonEnabled());
  buttons_[RANKING]->enabled(Tutorial::isComplete());
  buttons_[RANKING]->alpha(Tutorial::isComplete() ? 1 : PALE);
  buttons_[SOUND]->alpha(settings.get(Constants::SETTINGS_SOUND) ? 1 : OFF);
  buttons_[MUSIC]->alpha(settings.get(Constants::SETTINGS_MUSIC) ? 1 : OFF);
  soundOff_->visible(!settings.get(Constants::SETTINGS_SOUND));
  musicOff_->visible(!settings.get(Constants::SETTINGS_MUSIC));
}

void QuickColumn::screen(const std::string& name) {
  screen_ = name;
  toggle(PROFILE).selected(name == PROFILE_SCREEN);
  toggle(BADGES).selected(name == BADGES_SCREEN);
}

void QuickColumn::marks(const PanelMarks& marks) {
  badgeMark_->visible(marks.onBadges());
  newsMark_->visible(marks.onNews());
}

// Opens the screen or, when it is the one shown, leaves it. The way back skips the other of the two.
void QuickColumn::showScreen(Button by, const char* name, const char* besides) {
  // The toggle is read as the tap has left it: selected means the screen is to open, unselected
  // that it was the one shown. Going from the badges to the profile, screen_ equals besides, so
  // keepsWay is false and the badges are left out of the way back.
  const bool opens = toggle(by).selected(), keepsWay = screen_ != besides;
  sendNotification(ShowSettingsNote::closed());
  if (!opens) return sendNotification(ShowPreviousScreenNote());
  sendNotification(ShowScreenNote(name, {}, true, keepsWay));
  if (by == BADGES)
    sendNotification(ShowExclamPointOnSettingsNote(Constants::SETTINGS_EXCLAM_ON_BADGES, false));
}

void QuickColumn::onHelp() {
  sendNotification(ShowSettingsNote::closed());
  sendNotification(ShowPopupNote(GUIDE));
}

void QuickColumn::flip(Setting setting) {
  auto& settings = PlayerSettings::inst();
  settings.set(setting, !settings.get(setting));
  // Reads the setting back, so the button and its struck-out picture show what is stored.
  refresh();
}

}  // namespace quorbel
