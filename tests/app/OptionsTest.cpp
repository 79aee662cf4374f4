#include "app/development/DevelopmentOptions.h"

#include <gtest/gtest.h>

#include <vector>

#include "device/DeviceInfo.h"

using namespace quorbel;

namespace {

TEST(OptionsTest, AnybodyCanTryTheTutorialBesideHisOwnGame) {
  const auto folderOf = [](std::vector<std::string> words) {
    std::vector<char*> arguments;
    for (auto& word : words) arguments.push_back(word.data());
    DevelopmentOptions options;
    EXPECT_TRUE(DevelopmentOptions::read(int(arguments.size()), arguments.data(), options));
    return options.data;
  };
  const std::string own = folderOf({"quorbel"});
  EXPECT_NE(folderOf({"quorbel", "--tutorial", "12"}), own);
  EXPECT_EQ(folderOf({"quorbel", "--tutorial", "12", "--data", own}), own);
}

TEST(OptionsTest, WhoPlaysThePublishedGameCantLetItPlayForHim) {
  for (std::string word : {"--script", "--tutorial", "--sale", "--gallery"}) {
    std::string name = "quorbel", value = "27";
    char* arguments[] = {name.data(), word.data(), value.data()};
    Options options;
    EXPECT_FALSE(Options::read(3, arguments, options)) << word;
  }
}

TEST(OptionsTest, AnEmptyPlaceForDataCountsAsNone) {
  unsetenv("XDG_DATA_HOME");
  const std::string usual = DeviceInfo::dataFolder("quorbel");
  setenv("XDG_DATA_HOME", "", 1);
  EXPECT_EQ(DeviceInfo::dataFolder("quorbel"), usual);
}

TEST(OptionsTest, OnlyScreensThatTheGameCanBePlayedOnAreTaken) {
  const std::pair<const char*, bool> cases[] = {
      {"480x800", true},   {"1536x2048", true},  {"904x2316", true}, {"1840x2208", true},
      {"300x2000", false}, {"3000x500", false},  {"320x480", false}, {"800x600", false},
      {"640", false},      {"9000x9000", false}, {"wide", false}};
  for (const auto& [screen, taken] : cases) {
    std::string words[] = {"quorbel", "--screen", screen};
    char* arguments[] = {words[0].data(), words[1].data(), words[2].data()};
    Options options;
    EXPECT_EQ(Options::read(3, arguments, options), taken) << screen;
  }
}

}  // namespace
