#pragma once

#include "core/BaseScreen.h"
#include "ui/Button.h"
#include "ui/DesignPage.h"
#include "ui/Pictures.h"

namespace quorbel {

// How a game ended: a title picture, a few words, and the ways on from here.
class OutcomeScreen : public BaseScreen {
 public:
  struct Words {
    const char* title;  // a picture of the atlas "labels_results"
    std::string text;
    bool canReplay = false;
  };
  explicit OutcomeScreen(Words words) : words_(std::move(words)) {}

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void text(const std::string& v) { text_->text(v); }
  const PagePtr& page() const { return page_; }

 private:
  void addButton(const char* label, double top, std::function<void()> go);

  Words words_;
  Params data_;
  PagePtr page_;
  ImagePtr title_;
  TextFieldPtr text_;
};

}  // namespace quorbel
