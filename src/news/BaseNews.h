#pragma once

#include "news/NewsVO.h"
#include "ui/lists/IScrollableDataVO.h"

namespace quorbel {

// A piece of news as a row of the list shows it. Each type of news has a subclass, which reads the record in
// parse() and says what the row shows. Texts may hold simple tags.
class BaseNews : public IScrollableDataVO {
 public:
  void setInfo(const NewsVO& record);  // shows this record from now on

  const NewsVO& record() const { return record_; }
  bool is(const NewsVO& other) const { return record_.id == other.id && record_.type == other.type; }
  int category() const { return NewsCategoriesEnum::of(record_.type); }
  const std::string& text() const { return text_; }
  int actionStatus() const { return actionStatus_; }

  bool removable() const override { return true; }
  void doAction() override {}
  void dispose() override {}
  virtual void removeHandler() {}  // called when the player has removed the row
  // The picture at the end of a row without a button, if there is one.
  virtual const char* picture() const { return nullptr; }
  virtual bool isWish() const { return false; }  // a request for credits: its sign is in a speech bubble

 protected:
  virtual void parse(const Value& data) = 0;
  void show(std::string text, int actionStatus) {
    text_ = std::move(text);
    this->actionStatus(actionStatus);
  }
  void actionStatus(int v);
  // Call this when the action is done. The record is removed, but the row stays until the list is next opened
  // and says what was done.
  void nextState(int state);

 private:
  NewsVO record_;
  std::string text_;
  int actionStatus_ = NewsActionStatus::NO_ACTION;
};

using NewsPtr = std::shared_ptr<BaseNews>;

}  // namespace quorbel
