#include <SDL_events.h>

#include "app/AppTest.h"
#include "app/links/LaunchLinks.h"
#include "app/links/OpenScreenCommand.h"
#include "app/links/ParseUtils.h"
#include "core/HowToPlayParams.h"
#include "device/Files.h"
#include "play/Model.h"
#include "shop/popup/ShopPopup.h"
#include "ui/popups/BasePopup.h"

using namespace quorbel;

namespace {

TEST(ParseUtilsTest, AddressesComeApart) {
  const std::pair<const char*, const char*> cases[] = {
      {"plain", R"({"scheme":"plain","path":null,"data":null})"},
      {"q://", R"({"scheme":"q","path":null,"data":null})"},
      {"q://open", R"({"scheme":"q","path":"open","data":null})"},
      {"q://open?", R"({"scheme":"q","path":"open","data":null})"},
      {"q://open?a=1&b&a=2%20=3", R"({"scheme":"q","path":"open","data":{"a":"2%20","b":""}})"},
      {"q://open?a=1?b=2://c", R"({"scheme":"q","path":"open","data":{"a":"1"}})"},
  };
  for (const auto& [address, parts] : cases) {
    Value expected = Value::parse(parts);
    expected.set("url", address);
    EXPECT_EQ(ParseUtils::urlToObject(address), expected) << address;
  }
}

class LinksTest : public AppTest {
 protected:
  static int open(const std::string& query) {
    return OpenScreenCommand::inst().execute(LaunchLinks::requestOf("quorbel://openscreen?" + query));
  }
  static Params popupData(const char* name) { return Core::getElement<BasePopup>(name)->data(); }
};

TEST_F(LinksTest, OnlyWhatTheListsAllowOpensAndOnlyFromTheTitleOrTheMap) {
  launch();
  // Without a profile there is little to see.
  EXPECT_EQ(open("name=Profile"), 0);
  EXPECT_EQ(open("name=QuestionGameScreen"), 0);
  Model::player()->save();
  EXPECT_EQ(open("name=MapScreen"), 1);
  EXPECT_EQ(ViewRegistry::currentScreen, "MapScreen");
  EXPECT_EQ(open("name=ShopPopup&panel=1&closeCallback=x"), 1);
  EXPECT_EQ(popupData("ShopPopup").get(ShopPopup::PANEL), 2);
  EXPECT_FALSE(popupData("ShopPopup").has("closeCallback"));
  EXPECT_EQ(open("name=Profile"), 1);
  EXPECT_EQ(open("name=MapScreen"), 0) << "from the profile";
}

TEST_F(LinksTest, TheNewestLinkWaitsForTheTitleScreen) {
  options_.links = {"quorbel://openscreen?name=HowToPlayPopup&page=2"};
  start();
  EXPECT_EQ(open("name=ShopPopup&panel=0"), 0);
  OpenScreenCommand::inst().execute(LaunchLinks::requestOf("quorbel://multiplayer?defiId=4&started"));
  for (int i = 0; i < 300 && !Core::getElement("ShopPopup"); ++i) frames(0.1);
  ASSERT_TRUE(Core::getElement("ShopPopup"));
  EXPECT_FALSE(Core::getElement("HowToPlayPopup"));
}

// As phones hand it over.
TEST_F(LinksTest, ALinkOpensInTheRunningGame) {
  launch();
  SDL_Event event{};
  event.type = SDL_DROPFILE;
  event.drop.file = SDL_strdup("quorbel://openscreen?name=HowToPlayPopup&page=2");
  SDL_PushEvent(&event);
  Window::poll();
  frames(0.1);
  ASSERT_TRUE(Core::getElement("HowToPlayPopup"));
  EXPECT_EQ(popupData("HowToPlayPopup").get(HowToPlayParams::PAGE), 2);
}

TEST_F(LinksTest, ALinkToldTwiceCountsOnceAndCanBeFollowedAgainLater) {
  launch();
  for (const auto& [seconds, opens] : {std::pair{0.0, true}, {0.5, false}, {4.0, true}}) {
    frames(seconds);
    InvokeHandler::inst().invoke({"quorbel://openscreen?name=HowToPlayPopup"});
    frames(0.1);
    EXPECT_EQ(Core::getElement<BasePopup>("HowToPlayPopup")->asset()->stage() != nullptr, opens) << seconds;
    send(HidePopupNote(HidePopupNote::ALL));
    frames(0.5);
  }
}

TEST_F(LinksTest, WhatALaunchLinkHoldsIsNotLogged) {
  launch();
  onLogLine([this](const std::string& line) { log_.push_back(line); });
  for (const char* link : {"fb123://authorize#access_token=geheim", "quorbel://openscreen?name=geheim",
                           "quorbel://multiplayer?defiId=geheim", "geheim", "://", "quorbel://geheim?a"}) {
    InvokeHandler::inst().invoke({link});
    frames(0.1);
  }
  std::string all = Files::read(options_.data + "/log.txt").value_or("");
  for (const auto& line : log_) all += line + "\n";
  EXPECT_EQ(all.find("geheim"), std::string::npos) << all;
  EXPECT_EQ(ViewRegistry::currentScreen, "StartScreen");
  InvokeHandler::inst().invoke({"quorbel://multiplayer?defiId=42&started"});
  EXPECT_TRUE(Core::getElement("FastLoadingPopup"));
}

TEST_F(LinksTest, BackAndForthIsToldOnceEachAndLinksWaitMeanwhile) {
  struct Ear : Core {
    std::vector<std::string> heard;
    void build() override {
      listen([this](const AppActivateDeactivateNote& note) { heard.push_back(note.eventType); });
    }
  };
  const auto ear = make<Ear>();
  launch();
  AppLife::inst().dispatchEvent(AppLife::ACTIVATE);  // as a device does at launch
  AppLife::inst().dispatchEvent(AppLife::DEACTIVATE);
  EXPECT_EQ(open("name=HowToPlayPopup&page=2"), 0);
  AppLife::inst().dispatchEvent(AppLife::ACTIVATE);
  EXPECT_EQ(ear->heard, (std::vector<std::string>{"deactivate", "activate"}));
  EXPECT_EQ(popupData("HowToPlayPopup").get(HowToPlayParams::PAGE), 2);
}

TEST_F(LinksTest, WhatNobodyCatchesIsReportedOnceWithoutTheToken) {
  start();
  for (int frame = 0; frame < 2; ++frame)
    EventLoop::guarded([] { throw std::string("GET https://x.y/api?token=geheim failed"); });
  std::string all;
  for (const auto& line : log_) all += line + "\n";
  const auto told = all.find("uncaughtErrorHandler");
  EXPECT_NE(told, std::string::npos) << all;
  EXPECT_EQ(all.find("uncaughtErrorHandler", told + 1), std::string::npos) << all;
  EXPECT_EQ(all.find("geheim"), std::string::npos) << all;
}

}  // namespace
