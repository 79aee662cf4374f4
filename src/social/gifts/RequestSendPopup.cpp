#include "social/gifts/RequestSendPopup.h"

#include "core/TextsEnum.h"
#include "social/Friends.h"
#include "social/connect/friendsWith.h"
#include "ui/buttons/SwitchIconButton.h"

namespace quorbel {

namespace {
constexpr double GRID = 520, GAP = 8;
constexpr double SEARCH_WIDTH = 496, SEARCH_HEIGHT = 68;  // as wide as the two columns of friends
constexpr double SHOWCASE = 430, FRIENDS = 1.5, CROSS = 0.66;
constexpr Point CROSS_AT{0.86, 0.8};  // in parts of the friends' picture
}  // namespace

void RequestSendPopup::fill(Column& content) {
  choice_ = make<Row>();
  for (const int id : {CreditMail::STATE_SEND, CreditMail::STATE_REQUEST}) {
    const bool gives = id == CreditMail::STATE_SEND;
    modes_[id] =
        make<SwitchIconButton>("rect_fiolet", "rect_white", Rectangle{0, 0, 178, 100}, id,
                               gives ? "icon_sendMode" : "icon_requestMode", gives ? "Offrir" : "Demander");
    modes_[id]->addEventListener(BaseButton::CLICK, {this, [this, id] { state(id); }});
    choice_->add(modes_[id], GAP);
  }
  choice_->arrange();
  nobody_ = content.add(make<Showcase>(friends(), SHOWCASE, "rect_blue_medium"));
  nobody_->stand();
  content.spring();
  content.add(choice_);

  search_ = content.add(make<SearchField>(), GAP);
  search_->width(SEARCH_WIDTH);
  search_->height(SEARCH_HEIGHT);
  search_->addEventListener(IEngineTextField::CHANGE, {this, &RequestSendPopup::onSearch});

  body_ = content.add(make<Column>(GRID, HEIGHT), GAP);
  grid_ = make<FriendGrid>(GRID, HEIGHT);
  grid_->addEventListener(FriendGrid::CHANGE, {this, &RequestSendPopup::onSelection});
  message_ = paragraph("", MESSAGE, WIDTH);
  busy_ = make<BusyIndicator>();
  busy_->place(GRID / 2, HEIGHT / 2);
  body_->addChildren(grid_, message_);
  why_ = content.add(make<Message>(MESSAGE.sized(35), WIDTH));

  last_ = make<Row>();
  all_ = last_->add(make<CheckBoxButton>(TextsEnum::SELECT_ALL, 24));
  all_->width(290);
  all_->addEventListener(BaseButton::CLICK, {this, [this] { grid_->selectAll(all_->selected()); }});
  send_ = last_->add(mainButton(TextsEnum::SEND, 200, {this, &RequestSendPopup::send}, 84), GAP);
  send_->fontSize(32);
  last_->arrange();
  content.add(last_, GAP);
  content.spring();

  mail_ = make<CreditMail>();
  mail_->addEventListener(CreditMail::COMPLETE, {this, &RequestSendPopup::reset});
}

// Out of reach, if the cross is there.
DisplayPtr RequestSendPopup::friends() {
  failed_ = picture("icon_cross", CROSS);
  return friendsWith(failed_, CROSS_AT, FRIENDS);
}

void RequestSendPopup::prepareComponents() {
  FramedPopup::prepareComponents();
  empty();
}

void RequestSendPopup::appear() {
  body_->addChild(busy_);
  FramedPopup::appear();
}

void RequestSendPopup::onAppearCompleteHandler() {
  FramedPopup::onAppearCompleteHandler();
  for (const auto& [outcome, handler] : outcomes()) Friends::instance().addEventListener(outcome, handler);
  Friends::instance().update();
}

std::map<const char*, EventDispatcher::Listener> RequestSendPopup::outcomes() {
  const EventDispatcher::Listener failed{this, &RequestSendPopup::onFailure};
  return {{Friends::FB_FRIENDS_UPDATED, {this, &RequestSendPopup::onFriends}},
          {Friends::FRIENDS_ERROR, failed},
          {Friends::NO_FB_LOGIN, failed}};
}

void RequestSendPopup::stopLoading() {
  for (const auto& [outcome, handler] : outcomes()) Friends::instance().removeEventListener(outcome, handler);
  busy_->removeFromParent();
}

void RequestSendPopup::onFailure() {
  stopLoading();
  failed_->visible(true);
  leaveOnly(TextsEnum::FB_LOGIN_FAIL);
}

// There is nobody: the controls would have nothing to do.
void RequestSendPopup::leaveOnly(const std::string& message) {
  why_->text(message);
  showControls(false);
}

void RequestSendPopup::showControls(bool v) {
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{choice_, search_, body_, last_})
    part->visible(v);
  nobody_->visible(!v);
  why_->visible(!v);
  arrange();
}

void RequestSendPopup::onFriends() {
  stopLoading();
  const auto& friends = Friends::instance().friendsFB();
  if (friends.empty()) return leaveOnly(TextsEnum::LIST_EMPTY);
  grid_->show(friends, {this, [this] { usable(true); }});
}

void RequestSendPopup::usable(bool v) {
  for (const auto& mode : modes_) mode->enabled(v && mode->id() != state_);
  search_->setInputAreaVisible(v);
  all_->touchable(v);
  send_->enabled(v && !grid_->chosen().empty());
}

void RequestSendPopup::state(int v) {
  state_ = v;
  for (const auto& mode : modes_) {
    mode->state(mode->id() == v ? SwitchButton::ACTIVE : SwitchButton::INACTIVE);
    mode->enabled(mode->id() != v);
  }
  _titleImage->texture(textureNamed(v == CreditMail::STATE_SEND ? LABEL_SEND : LABEL_REQUEST));
  reset();
}

void RequestSendPopup::onSearch() {
  grid_->search(search_->wanted());
  all_->selected(false);
  tell(grid_->isEmpty() ? TextsEnum::LIST_EMPTY : "");
}

void RequestSendPopup::onSelection() {
  send_->enabled(!grid_->chosen().empty());
  if (!grid_->allSelected()) all_->selected(false);
}

void RequestSendPopup::tell(const std::string& message) {
  message_->text(message);
  message_->place((GRID - message_->width()) / 2, (HEIGHT - message_->height()) / 2);
}

void RequestSendPopup::send() {
  search_->setInputAreaVisible(false);
  send_->enabled(false);
  mail_->send(state_, grid_->chosen());
}

void RequestSendPopup::reset() {
  grid_->reset();
  tell("");
  search_->clear();
  search_->setInputAreaVisible(true);
  all_->selected(false);
}

void RequestSendPopup::hide() {
  stopLoading();
  usable(false);
  FramedPopup::hide();
}

void RequestSendPopup::onHideCompleteHandler() {
  FramedPopup::onHideCompleteHandler();
  empty();
}

// As each opening finds it.
void RequestSendPopup::empty() {
  grid_->clear();
  failed_->visible(false);
  showControls(true);
  state(CreditMail::STATE_REQUEST);
  usable(false);
}

}  // namespace quorbel
