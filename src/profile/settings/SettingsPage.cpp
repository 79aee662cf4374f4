/*
 * Fills the settings page with sections of switches and links, leaving out what is not supported
 * or configured. The builders run once, from top to bottom, and collect what they make in
 * sections_, switches_ and links_. refresh then brings switches, texts and visibility up to date
 * and ends in fitRows, the one place here where rows get their height, so it has to run before the
 * page is shown. Taps on links send notes or run commands, while a flipped switch is passed on to
 * the player's box.
 */
#include "profile/settings/SettingsPage.h"

#include <algorithm>

#include "core/Config.h"
#include "core/Constants.h"
#include "core/NavigationNotes.h"
#include "core/Platform.h"
#include "core/TextsEnum.h"
#include "device/PushService.h"
#include "device/ReminderService.h"
#include "device/SocialNetwork.h"
#include "notes/SettingsNotes.h"
#include "profile/OpenPageCommand.h"
#include "profile/SendMailToCommand.h"
#include "profile/help/FaqPopup.h"
#include "profile/help/ReinitialisationPopup.h"
#include "profile/settings/PageHead.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "shop/PurchaseManager.h"
#include "shop/RestorePurchasesPopup.h"
#include "social/connect/FacebookConnectPopup.h"
#include "tutorial/Tutorial.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double EDGE = 22, BOTTOM = 24, GAP = 6;
constexpr double LOWEST = 70, HIGHEST = 108;  // rows
constexpr double SMALLER = 0.75;              // buttons are drawn smaller than those of the game
constexpr double LETTERS = 39, ICON = 42.5, TEXT = 93, SIGNS = 0.85;  // of links
constexpr double BETWEEN = 10, FOOT = 22;  // sections, at least; the line below them
constexpr double AIR = 40;                 // between them, before the player's box takes the rest

}  // namespace

// Inside the page, lengths are in units before the scale that initializeContent sets. A width of
// 600 at a scale of 0.8 makes page_ 750 and width_ 750 - 44 = 706.
SettingsPage::SettingsPage(double width)
    : page_(width / Dimension::relativeScale()), width_(page_ - 2 * EDGE) {}

void SettingsPage::initializeContent() {
  const double r = Dimension::relativeScale();
  asset()->scale(r);
  content_ = make<Column>(page_, Dimension::stageHeight() / r - BOTTOM);
  asset()->addChild(content_);
  const auto head = content_->add(make<PageHead>("PARAMÈTRES", page_));
  addSwitches();
  addSocial();
  addLinks();
  addFoot();
  content_->addChild(player_);  // his fingers lie on the rail
  content_->addChild(head);     // and his box goes on behind the curtain
  if (!Config::hasTestFeature()) return;
  tools_ = make<TestTools>();
  tools_->place(EDGE + width_ - TestTools::WIDTH, EDGE);
  asset()->addChild(tools_);
}

void SettingsPage::addSwitches() {
  content_->spring();
  // Made before the early return below, because initializeContent, refresh and fitRows use it
  // without asking whether it exists.
  player_ = content_->add(make<Onlooker>(page_));
  const bool reminds = ReminderService::inst().isSupported(), isTold = PushService::inst().isSupported();
  // Each of the three brings at least one switch, so the section is never left empty.
  if (!reminds && !isTold && !Config::hasTestFeature()) return;
  auto& section = addSection("NOTIFICATIONS");
  if (reminds)
    addSwitch(section, Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION, "Questions\nrechargées à 100\u00A0%",
              "icon_recharged");
  if (isTold && !Platform::isIOS())
    addSwitch(section, Constants::SETTINGS_NEWS_NOTIFICATION, "Alertes nouveautés", "icon_novelties");
  if (isTold) addSwitch(section, Constants::SETTINGS_DEFI_NOTIFICATION, "Alertes Défi", "icon_challenge");
  if (Config::hasTestFeature())
    addSwitch(section, Constants::SETTINGS_SHOW_ANSWERS, "Show answers", "icon_faq");
}

void SettingsPage::addSocial() {
  if (!SocialNetwork::inst().isSupported()) return;
  content_->spring();
  auto& section = addSection("SOCIAL");
  connection_ = section.add(make<FBButton>("", LETTERS, SIGNS, "rect_link_blue"), GAP);
  connection_->alignLeft(ICON, TEXT);
  fit(connection_, width_);
  connection_->addEventListener(BaseButton::CLICK, {this, &SettingsPage::onConnection});
  reset_ = section.add(link("RÉINITIALISATION", "icon_restart", "rect_link_red", width_,
                            toPopup("Social::Reinitialisation", ReinitialisationPopup::NAME)),
                       GAP);
}

void SettingsPage::addLinks() {
  content_->spring();
  auto& section = addSection("AUTRES");
  if (PurchaseManager::instance().isSupported())
    section.add(link("RÉTABLIR LES ACHATS", "icon_restore", "rect_link_red", width_,
                     toPopup("Autres::Retablir_les_achats", RestorePurchasesPopup::NAME)),
                GAP);
  if (Config::hasServer()) addPages(section);
  section.add(link("VOTRE AVIS", "icon_opinion", "rect_link_orange", width_,
                   {this, [] { runCommand<SendMailToCommand>(); }}),
              GAP);
}

// They are the server's.
void SettingsPage::addPages(SettingsSection& section) {
  constexpr double SHORTER = 0.44;           // of the row, as its word is
  // The section being filled is counted too, so 1 means that neither switches nor social links
  // came before it.
  const bool alone = sections_.size() == 1;  // there is room for a row each
  const double shorter = SHORTER * width_;
  const auto faq = link("FAQ", "icon_faq", "rect_link_green", alone ? width_ : shorter,
                        toPopup("Autres::FAQ", FaqPopup::NAME));
  // With a width_ of 706, FAQ gets 310.64 and credits 706 - 6 - 310.64 = 389.36, so that both and
  // the gap fill one row exactly.
  const auto credits = link("CRÉDITS", "icon_credits", "rect_link_grey",
                            alone ? width_ : width_ - GAP - shorter, {this, &SettingsPage::onCredits});
  if (alone) {
    section.add(faq, GAP);
    section.add(credits, GAP);
  } else {
    auto both = make<Row>();
    both->add(faq);
    both->add(credits, GAP);
    section.add(both, GAP);
  }
}

void SettingsPage::addFoot() {
  constexpr TextStyle SMALL{styles::BUTTON.font, 16, 0xD9B8FF};
  userId_ = words("", SMALL, width_ * 0.7, FOOT);
  userId_->hAlign(Align::Left);
  auto version = words("ver. " + Config::appVersion(), SMALL, width_ * 0.3, FOOT);
  version->hAlign(Align::Right);
  auto foot = make<Row>();
  foot->add(userId_);
  foot->add(version);
  content_->spring();
  content_->add(foot);
}

SettingsSection& SettingsPage::addSection(const char* title) {
  sections_.push_back(content_->add(make<SettingsSection>(title, width_)));
  // Refers to the section, not to the vector's slot, so it stays valid when sections_ grows.
  return *sections_.back();
}

void SettingsPage::addSwitch(SettingsSection& section, Setting setting, const char* text, const char* icon) {
  switches_.push_back(section.add(make<SettingSwitch>(setting, text, icon, width_), GAP));
  // Captures a plain pointer, as a shared one would have the switch keep itself alive through its
  // own listener.
  const auto onFlipped = [this, flipped = switches_.back().get()] { player_->switched(flipped->isOn()); };
  switches_.back()->addEventListener(SettingSwitch::FLIPPED, {this, onFlipped});
}

SettingsPage::Link SettingsPage::link(const char* text, const char* icon, const char* colour, double width,
                                      Callback<> act) {
  auto made = make<IconAndTextButton>(icon, colour, text, LETTERS, SIGNS);
  made->alignLeft(ICON, TEXT);
  made->addEventListener(BaseButton::CLICK, {made.get(), [act] { act(); }});
  return fit(made, width);
}

SettingsPage::Link SettingsPage::fit(const Link& link, double width) {
  // Widened first and then scaled down, so it is drawn as wide as asked: 706 / 0.75 is about
  // 941.3, and 0.75 of that is 706 again. Being in links_ is what gets it a height in fitRows.
  link->width(width / SMALLER);
  link->scale(SMALLER);
  links_.push_back(link);
  return link;
}

// All are as high as the page has room for, once the player has a place.
void SettingsPage::fitRows() {
  double count = 0;
  for (const auto& section : sections_) count += section->rows();
  const double taken = PageHead::HEIGHT + double(sections_.size()) * (SettingsSection::HEAD + BETWEEN) +
                       BETWEEN + FOOT + count * GAP;
  const double room = content_->height() - taken;
  // The player only shows if the rows can still have their lowest height beside him. Were
  // Onlooker::LOWEST 200, a room of 900 with 8 rows would leave 700 against 560, so he is shown; a
  // room of 700 would leave 500, so he is hidden.
  player_->visible(room - Onlooker::LOWEST >= count * LOWEST);
  // In that example a room of 900 gives rows of 700 / 8 = 87.5. A room of 1300 would give 137.5,
  // which is cut to 108.
  const double height =
      std::clamp((room - (player_->visible() ? Onlooker::LOWEST : 0)) / count, LOWEST, HIGHEST);
  // He takes what the rows leave, less AIR, here 1300 - 864 - 40 = 396, but never less than his
  // lowest height.
  player_->height(std::max(room - count * height - AIR, Onlooker::LOWEST));
  for (const auto& row : switches_) row->height(height);
  // Links are scaled by SMALLER in fit, so dividing makes them as high as the switches.
  for (const auto& row : links_) row->height(height / SMALLER);
  for (const auto& section : sections_) section->arrange();
  content_->arrange();
}

void SettingsPage::refresh(bool loggedIn) {
  for (const auto& shown : switches_) shown->refresh();
  if (connection_) connection_->text(loggedIn ? FBButton::LOGOUT : FBButton::LOGIN);
  if (reset_) reset_->visible(loggedIn && Tutorial::isComplete());
  player_->refresh();
  if (tools_) tools_->refresh();
  const std::string id = Services::getInstance().userID();
  userId_->text(TextsEnum::USER_ID + (id.empty() ? "XXXX" : id));
  // Comes last, once the reset link has been shown or hidden.
  fitRows();
}

void SettingsPage::onConnection() {
  // Only a tap while connected is counted, but the same popup opens either way.
  if (Services::getInstance().isFBInit())
    StatisticManager::instance().sendClick("Parametres::Social::Deconnexion");
  sendNotification(ShowPopupNote(FacebookConnectPopup::NAME));
}

void SettingsPage::onCredits() {
  StatisticManager::instance().sendClick("Parametres::Autres::Credits");
  runCommand<OpenPageCommand>(Constants::CREDITS_URL());
}

Callback<> SettingsPage::toPopup(const char* click, const char* popup) {
  // The texts are kept as pointers, so callers must pass literals or constants. A click of
  // Autres::FAQ is counted as Parametres::Autres::FAQ, and the note that closes the panel goes out
  // before the one for the popup.
  return {this, [this, click, popup] {
            StatisticManager::instance().sendClick(std::string("Parametres::") + click);
            sendNotification(ShowSettingsNote::closed());
            sendNotification(ShowPopupNote(popup));
          }};
}

}  // namespace quorbel
