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

// The popup in which the player chooses friends in the social network, to give them credits or ask for some.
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
  std::map<const char*, EventDispatcher::Listener> outcomes();  // the events that end the loading of friends
  void onFriends();
  void onFailure();
  void stopLoading();
  void usable(bool v);
  void state(int v);
  void onSearch();
  void onSelection();
  void tell(const std::string& message);  // shows a message in the grid's place
  DisplayPtr friends();
  void leaveOnly(const std::string& message);  // shows the message and a picture instead of everything else
  void showControls(bool v);                   // false: shows that message and picture
  void send();
  void reset();
  void empty();

  int state_ = CreditMail::STATE_REQUEST;
  std::shared_ptr<Row> choice_, last_;  // the controls above and below the grid
  std::shared_ptr<SwitchButton> modes_[2];
  std::shared_ptr<SearchField> search_;
  SpritePtr body_;
  std::shared_ptr<FriendGrid> grid_;
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<Showcase> nobody_;  // the picture shown when there are no friends to choose from
  ImagePtr failed_;
  TextFieldPtr message_;
  std::shared_ptr<Message> why_;
  std::shared_ptr<CheckBoxButton> all_;
  std::shared_ptr<Button> send_;
  std::shared_ptr<CreditMail> mail_;
};

}  // namespace quorbel
