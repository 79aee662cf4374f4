#include "profile/settings/SettingsPage.h"

#include "core/Config.h"
#include "core/NavigationNotes.h"
#include "core/Platform.h"
#include "core/TextsEnum.h"
#include "notes/SettingsNotes.h"
#include "profile/OpenPageCommand.h"
#include "profile/SendMailToCommand.h"
#include "server/Services.h"
#include "server/StatisticManager.h"
#include "tutorial/Tutorial.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double EDGE = 22, TOP = 16, BOTTOM = 12, GAP = 10;
constexpr double LINK = 88, SMALLER = 0.75;  // buttons are drawn lower than those of the game
}  // namespace

SettingsPage::SettingsPage(double width) : width_(width / Dimension::relativeScale() - 2 * EDGE) {}

void SettingsPage::initializeContent() {
  const double r = Dimension::relativeScale();
  asset()->scale(r);
  content_ = make<Column>(width_, Dimension::stageHeight() / r - TOP - BOTTOM);
  content_->place(EDGE, TOP);
  asset()->addChild(content_);
  content_->spring();
  content_->add(words("PARAMÈTRES", styles::BUTTON.sized(44), width_, 60));
  addSwitches();
  addSocial();
  addLinks();
  addFoot();
  if (!Config::hasTestFeature()) return;
  tools_ = make<TestTools>();
  tools_->place(EDGE + width_ - TestTools::WIDTH, TOP);
  asset()->addChild(tools_);
}

void SettingsPage::addSwitches() {
  title("NOTIFICATIONS");
  addSwitch(Constants::SETTINGS_FULL_QUESTIONS_NOTIFICATION, "Questions\nrechargées à 100%");
  if (!Platform::isIOS()) addSwitch(Constants::SETTINGS_NEWS_NOTIFICATION, "Alertes nouveautés");
  addSwitch(Constants::SETTINGS_DEFI_NOTIFICATION, "Alertes Défi");
  if (Config::hasTestFeature()) addSwitch(Constants::SETTINGS_SHOW_ANSWERS, "Show answers");
}

void SettingsPage::addSocial() {
  title("SOCIAL");
  connection_ = content_->add(make<FBButton>("", 42, 1), GAP);
  connection_->width(width_ / SMALLER);
  connection_->height(LINK / SMALLER);
  connection_->scale(SMALLER);
  connection_->addEventListener(BaseButton::CLICK, {this, &SettingsPage::onConnection});
  reset_ = content_->add(link("RÉINITIALISATION", AnswerStatesEnum::WRONG, width_,
                              toPopup("Social::Reinitialisation", "ReinitialisationPopup")),
                         GAP);
}

void SettingsPage::addLinks() {
  title("AUTRES");
  content_->add(link("RÉTABLIR LES ACHATS", AnswerStatesEnum::WRONG, width_,
                     toPopup("Autres::Retablir_les_achats", "RestorePurchasesPopup")),
                GAP);
  const double half = (width_ - GAP) / 2;
  auto both = make<Row>();
  both->add(link("FAQ", AnswerStatesEnum::RIGHT, half, toPopup("Autres::FAQ", "FaqPopup")));
  both->add(link("CRÉDITS", AnswerStatesEnum::GREY, half, {this, &SettingsPage::onCredits}), GAP);
  content_->add(both, GAP);
  content_->add(link("VOTRE AVIS", AnswerStatesEnum::SELECTED, width_,
                     {this, [this] { runCommand<SendMailToCommand>(); }}),
                GAP);
}

void SettingsPage::addFoot() {
  constexpr double SIZE = 16, HEIGHT = 22;
  userId_ = words("", styles::HINT.sized(SIZE), width_ * 0.7, HEIGHT);
  userId_->hAlign(Align::Left);
  auto version = words("ver. " + Config::appVersion(), styles::HINT.sized(SIZE), width_ * 0.3, HEIGHT);
  version->hAlign(Align::Right);
  auto foot = make<Row>();
  foot->add(userId_);
  foot->add(version);
  content_->spring();
  content_->add(foot, GAP);
}

void SettingsPage::title(const char* text) {
  constexpr double HEIGHT = 42;
  auto band = make<Sprite>();
  auto ground = panel("roundRect_white", width_, HEIGHT);
  ground->color(Constants::COLOR_LILAC);
  ground->corners(1.6);
  band->addChildren(ground, words(text, styles::BUTTON.white().sized(25), width_, HEIGHT));
  content_->spring();
  content_->add(band, GAP);
}

void SettingsPage::addSwitch(const char* setting, const char* text) {
  switches_.push_back(content_->add(make<SettingSwitch>(setting, text, width_), GAP));
}

std::shared_ptr<AnswerButton> SettingsPage::link(const char* text, int colour, double width,
                                                 Callback<> act) const {
  auto made = make<AnswerButton>(AnswerButton::TYPE_DUO, colour);
  made->width(width / SMALLER);
  made->height(LINK / SMALLER);
  made->fontSize(40);
  made->text(text);
  made->scale(SMALLER);
  made->addEventListener(BaseButton::CLICK, {made.get(), [act] { act(); }});
  return made;
}

void SettingsPage::refresh(bool loggedIn) {
  for (const auto& shown : switches_) shown->refresh();
  connection_->text(loggedIn ? FBButton::LOGOUT : FBButton::LOGIN);
  reset_->visible(loggedIn && Tutorial::isComplete());
  if (tools_) tools_->refresh();
  const std::string id = Services::getInstance().userID();
  userId_->text(TextsEnum::USER_ID + (id.empty() ? "XXXX" : id));
  content_->arrange();
}

void SettingsPage::onConnection() {
  if (Services::getInstance().isFBInit())
    StatisticManager::instance().sendClick("Parametres::Social::Deconnexion");
  sendNotification(ShowPopupNote("FacebookConnectPopup"));
}

void SettingsPage::onCredits() {
  StatisticManager::instance().sendClick("Parametres::Autres::Credits");
  runCommand<OpenPageCommand>(Constants::CREDITS_URL());
}

Callback<> SettingsPage::toPopup(const char* click, const char* popup) {
  return {this, [this, click, popup] {
            StatisticManager::instance().sendClick(std::string("Parametres::") + click);
            sendNotification(ShowSettingsNote({{"name", std::string("Closed")}}));
            sendNotification(ShowPopupNote(popup));
          }};
}

}  // namespace quorbel
