/*
 * Declares three popups that differ in their base class and content but share the same background
 * and cross, for use as gallery samples.
 */
#pragma once

#include "ui/popups/CommonAdvancedPopup.h"
#include "ui/popups/CommonMainPopup.h"
#include "ui/popups/CommonMultiPagesPopup.h"

namespace quorbel {

// The kinds of framed popup, with something in them.
class MainSample : public CommonMainPopup {
 public:
  MainSample() : CommonMainPopup("popup_bg_large", "label_jauge_pleine", "cross_fiolet", "icon_tick") {}

 protected:
  void fill(Column& content) override;
  // The sample's button has no task of its own, so a click just closes the popup.
  void onButtonClick() override { hide(); }
};

class AdvancedSample : public CommonAdvancedPopup {
 public:
  AdvancedSample() : CommonAdvancedPopup("popup_bg_large", "label_plus_de_question", "cross_fiolet") {}
};

// Its pages are added in prepareComponents(), after those of the base class are ready.
class PagesSample : public CommonMultiPagesPopup {
 public:
  PagesSample() : CommonMultiPagesPopup("popup_bg_large", "label_informaion", "cross_fiolet") {}

 protected:
  void prepareComponents() override;
};

}  // namespace quorbel
