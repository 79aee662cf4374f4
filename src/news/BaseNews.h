#pragma once

#include "news/NewsVO.h"
#include "ui/lists/IScrollableDataVO.h"

namespace quorbel {

// A piece of news as a row of the list shows it, one class for each type. Subclasses read the record in
// parse(); texts may hold simple tags.
class BaseNews : public IScrollableDataVO {
 public:
  void setInfo(const NewsVO& record);  // it is about this from now on

  const NewsVO& record() const { return record_; }
  bool is(const NewsVO& other) const { return record_.id == other.id && record_.type == other.type; }
  int category() const { return NewsCategoriesEnum::of(record_.type); }
  const std::string& text() const { return text_; }
  int actionStatus() const { return actionStatus_; }

  bool removable() const override { return true; }
  void doAction() override {}
  void dispose() override {}
  virtual void removeHandler() {}                          // the player has swiped it away
  virtual const char* picture() const { return nullptr; }  // where others have a button
  virtual bool isWish() const { return false; }            // for what its sign shows

 protected:
  virtual void parse(const Value& data) = 0;
  void show(std::string text, int actionStatus) {
    text_ = std::move(text);
    this->actionStatus(actionStatus);
  }
  void actionStatus(int v);
  void nextState(int state);  // what was asked of it is done: it stays on the screen as a confirmation

 private:
  NewsVO record_;
  std::string text_;
  int actionStatus_ = NewsActionStatus::NO_ACTION;
};

using NewsPtr = std::shared_ptr<BaseNews>;

}  // namespace quorbel
