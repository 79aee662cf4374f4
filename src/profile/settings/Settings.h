#pragma once

#include "core/AbstractView.h"
#include "core/MainPopups.h"
#include "notes/SettingsNotes.h"
#include "profile/settings/PanelMotion.h"
#include "profile/settings/PanelSheet.h"

namespace quorbel {

struct ShowExclamPointOnSettingsNote;
struct ShowScreenNote;
struct ShowSettingsNote;

// The settings panel, which lies above every screen at the stage's right edge. On the title and the map its
// tab is seen. A tap on the tab opens a column of buttons. Pulled out further, the panel also shows a page.
class Settings : public AbstractView {
 public:
  static constexpr const char* NAME = MainPopups::SETTINGS;
  static constexpr const char* BESIDE = "empty field";  // the name of beside_
  Settings() : sheet_(make<PanelSheet>()), motion_(sheet_->columnWidth(), sheet_->pageWidth()) {}
  std::string name() const override { return NAME; }

  static const std::string& type() { return SettingsPanelState::type; }
  bool newsIsVisible() const { return motion_.state == PanelState::Full && sheet_->showsMessages(); }
  void lock(bool value);  // closes the panel and keeps it closed

  void showClosedSettings() { go(PanelState::Closed); }
  void showFastSettings() { go(PanelState::Fast); }
  void showFullSettings() { go(PanelState::Full); }
  void showNews();

 protected:
  void initializeContent() override;

 private:
  void connect();
  void appear();
  void go(PanelState state);
  void close();      // closes the panel if it is open, even while a finger holds it
  void leaveFull();  // tells the screen below a page that it is seen again
  void spring();

  void hold(bool v);
  void onTouch(const Touch& touch);
  void onBeside(const Touch& touch);
  void onSettingsButton();
  void onNewsButton();
  void onScreen(const ShowScreenNote& note);
  void onShowSettings(const ShowSettingsNote& note);
  void onMark(const ShowExclamPointOnSettingsNote& note);
  void showMarks();

  std::shared_ptr<PanelSheet> sheet_;
  PanelMotion motion_;
  PanelMarks marks_;
  bool held_ = false;             // a finger holds the panel
  std::shared_ptr<Quad> beside_;  // takes the touches beside the open panel
};

}  // namespace quorbel
