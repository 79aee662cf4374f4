#pragma once

#include "duels/SeatedPlayer.h"
#include "duels/results/BaseCompleteGameScreen.h"
#include "ui/layout/Parts.h"

namespace quorbel {

// Base of the screens that tell how a game has ended, with a jingle for victory or defeat. From top to bottom
// they show what fill() adds, which includes the title, and the buttons of addButtons(). Without a fill() of
// its own a screen shows its title and a few words.
class OutcomeScreen : public BaseCompleteGameScreen {
 public:
  struct Words {
    const char* title;  // a picture of the atlas "labels_results"
    std::string text = "";
    bool isVictory = false;
    Params map = {};  // MapParams for the way back to the map
    double foot = 0;  // how high the buttons stand above the lower edge; 0: right below the rest
    double head = 0;  // how much is kept free below the upper edge
  };
  explicit OutcomeScreen(Words words) : words_(std::move(words)) {}

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

  virtual void fill(Column& content);      // overrides have to add title_, too
  virtual void addButtons(Column& below);  // adds "Retour"
  virtual void returnHandler();            // what "Retour" does
  virtual void rejoice();                  // celebrates a victory
  void title(const std::string& name);     // gives the title another picture
  void arrange() { content_->arrange(); }  // after parts have changed

  // Adds a seat on a podium, with the title at its foot.
  std::shared_ptr<SeatedPlayer> addSeat(Column& content, double scale);
  double roomy() const { return page_->roomy(); }
  double pageHeight() const { return page_->pageHeight(); }

  // Writes the text, in slightly smaller letters if that saves a line.
  static void tell(TextField& story, const std::string& text);

  ImagePtr title_;
  DisplayPtr hero_;  // what was won or lost, if the effects are to stress it

 private:
  Words words_;
  Params data_;
  PagePtr page_;
  std::shared_ptr<Column> content_;
};

}  // namespace quorbel
