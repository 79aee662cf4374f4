#pragma once

#include "duels/SeatedPlayer.h"
#include "duels/results/BaseCompleteGameScreen.h"
#include "ui/layout/Parts.h"

namespace quorbel {

// How a game ended, from top to bottom: what fill() puts there, with the title in its place, then the ways
// on. Titles pop in; victories have their jingle and a rain of stars. Without a fill() of its own a screen
// shows its title and a few words.
class OutcomeScreen : public BaseCompleteGameScreen {
 public:
  struct Words {
    const char* title;  // a picture of the atlas "labels_results"
    std::string text = "";
    bool isVictory = false;
    Params map = {};  // of the map screen, for the way back
    double foot = 0;  // the ways on stand so high above the lower edge; 0: right below the rest
    double head = 0;  // kept free below the upper edge
  };
  explicit OutcomeScreen(Words words) : words_(std::move(words)) {}

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

  virtual void fill(Column& content);      // with title_ somewhere
  virtual void addButtons(Column& below);  // "Retour"
  virtual void returnHandler();            // of that
  virtual void rejoice();                  // over a victory
  void title(const std::string& name);     // another picture for it
  void arrange() { content_->arrange(); }  // after parts have changed

  // On a podium, with the title at its foot
  std::shared_ptr<SeatedPlayer> addSeat(Column& content, double scale);
  double roomy() const { return page_->roomy(); }
  double pageHeight() const { return page_->pageHeight(); }

  // Or in a little smaller letters, if that saves a line.
  static void tell(TextField& story, const std::string& text);

  ImagePtr title_;
  DisplayPtr hero_;  // what was won or lost, if that shall show

 private:
  Words words_;
  Params data_;
  PagePtr page_;
  std::shared_ptr<Column> content_;
};

}  // namespace quorbel
