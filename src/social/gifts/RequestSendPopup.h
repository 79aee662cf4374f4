#pragma once

#include <map>

#include "core/MainPopups.h"
#include "social/gifts/CreditMail.h"
#include "social/gifts/FriendGrid.h"
#include "social/gifts/SearchField.h"
#include "ui/BusyIndicator.h"
#include "ui/buttons/CheckBoxButton.h"
#include "ui/popups/FramedPopup.h"
#include "ui/popups/Showcase.h"

namespace quorbel {

// The player chooses friends of the social network to ask for credits, or to give some to.
class RequestSendPopup : public FramedPopup {
 public:
  static constexpr const char *NAME = MainPopups::ASK_FRIENDS, *LABEL_SEND = "label_sendMode",
                              *LABEL_REQUEST = "label_requestMode";
  static constexpr int HEIGHT = 418;  // of the grid
  RequestSendPopup() : FramedPopup(LABEL_REQUEST) {}
  std::string name() const override { return NAME; }
  void hide() override;

 protected:
  void fill(Column& content) override;
  void prepareComponents() override;
  void appear() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  std::map<const char*, EventDispatcher::Listener> outcomes();  // of loading the friends
  void onFriends();
  void onFailure();
  void stopLoading();
  void usable(bool v);
  void state(int v);
  void onSearch();
  void onSelection();
  void tell(const std::string& message);  // in the place of the friends
  DisplayPtr friends();
  void leaveOnly(const std::string& message);
  void showControls(bool v);  // else why there is nobody
  void send();
  void reset();
  void empty();

  int state_ = CreditMail::STATE_REQUEST;
  std::shared_ptr<Row> choice_, last_;  // above and below the friends
  std::shared_ptr<SwitchButton> modes_[2];
  std::shared_ptr<SearchField> search_;
  SpritePtr body_;
  std::shared_ptr<FriendGrid> grid_;
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<Showcase> nobody_;  // instead of all these
  ImagePtr failed_;
  TextFieldPtr message_;
  std::shared_ptr<Message> why_;
  std::shared_ptr<CheckBoxButton> all_;
  std::shared_ptr<Button> send_;
  std::shared_ptr<CreditMail> mail_;
};

}  // namespace quorbel
