#include "device/Utf8.h"

#include <gtest/gtest.h>

using namespace quorbel;

TEST(Utf8Test, LowersEveryFrenchLetter) {
  const std::string small = "àâæçéèêëîïôœùûüÿ ’1a", capital = "ÀÂÆÇÉÈÊËÎÏÔŒÙÛÜŸ ’1A";
  EXPECT_EQ(Utf8::lower(capital), small);
  EXPECT_EQ(Utf8::lower("ŽŁŐİЖΩ÷×ȘȚƠƯΆ"), "žłőİжω÷×șțơưά");
}

TEST(Utf8Test, CountsCharactersAndSurvivesBrokenBytes) {
  EXPECT_EQ(Utf8::length("l’été 🎲"), 7);
  for (const std::string& text : {std::string("é🎲€"), std::string("a")}) {
    EXPECT_EQ(Utf8::encode(Utf8::decode(text)), text);
    EXPECT_EQ(Utf8::decode(text.substr(0, text.size() - 1) + "\xFF").back(), char32_t(0xFFFD));
  }
}
