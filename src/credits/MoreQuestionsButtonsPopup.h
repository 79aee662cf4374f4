#pragma once

#include "credits/MoreQuestionsPopup.h"
#include "server/InternetConectionCheckFlow.h"
#include "server/PurchaseVO.h"
#include "ui/buttons/AnswerButton.h"
#include "ui/buttons/IconAndTextButton.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// Tells a player who hasn't enough credits how to get some: he can wait, watch an advert, ask friends or buy.
// What this system doesn't have is left out.
class MoreQuestionsButtonsPopup : public MoreQuestionsPopup {
 public:
  static constexpr const char* NAME = "MoreQuestionsButtonsPopup";
  static constexpr Param<int> NEED_CREDITS{"needCredits"};  // the cost of what the player wanted
  std::string name() const override { return NAME; }
  void appear() override;
  void hide() override;

 protected:
  void fill(Column& content) override;
  void layout() override;
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  void showButtons(bool withAdvert);
  void onAdvert();
  void onAdvertWatched(bool watched);
  void askFriends();
  void offerCredits();

  std::shared_ptr<Column> buttons_;
  std::shared_ptr<PopIn> popIn_;  // brings the buttons in when it is known which there are
  std::shared_ptr<AnswerButton> advert_;
  std::shared_ptr<InternetConectionCheckFlow> probe_;
  bool wantsToBuy_ = false;
};

}  // namespace quorbel
