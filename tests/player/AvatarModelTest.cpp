/*
 * Checks the text form of an avatar in both directions: what initFromString() accepts, what
 * avatarString() writes back, and that a refused text changes nothing.
 */
#include "player/avatar/AvatarModel.h"

#include <gtest/gtest.h>

namespace quorbel {
namespace {

TEST(AvatarModel, ReadsLenientlyAndWritesTheWholeForm) {
  // Missing or unreadable numbers become 0, only a missing eleventh becomes 1. In "1/x/2.9//5" x
  // and the empty place give 0 and 2.9 is cut to 2; a twelfth number is dropped. Items are written
  // in alphabetical order, and those without a number, after a second bar or after a further colon
  // are left out.
  const struct {
    const char *text, *written;
  } cases[] = {
      {"v3:1/1/7/7/6/9/7/1/2/13/5|", "v3:1/1/7/7/6/9/7/1/2/13/5|"},
      {"v3:2/1/0/9/1/13/6/8/8/15/1", "v3:2/1/0/9/1/13/6/8/8/15/1|"},
      {"v3:1/2/3/4/5/6/7/8/9/10", "v3:1/2/3/4/5/6/7/8/9/10/1|"},
      {"v3:", "v3:0/0/0/0/0/0/0/0/0/0/1|"},
      {"v3:1/x/2.9//5/6/7/8/9/10/11/12|", "v3:1/0/2/0/5/6/7/8/9/10/11|"},
      {"v3:1/1/1/1/1/1/1/1/1/1/1|veste/5,collier/3", "v3:1/1/1/1/1/1/1/1/1/1/1|collier/3,veste/5"},
      {"v3:1/1/1/1/1/1/1/1/1/1/1|collier,veste/5/6|surf/2", "v3:1/1/1/1/1/1/1/1/1/1/1|veste/5"},
      {"v3:1/1/1/1/1/1/1/1/1/1/1|veste/5:,surf/2", "v3:1/1/1/1/1/1/1/1/1/1/1|veste/5"},
  };
  for (const auto& [text, written] : cases) {
    AvatarModel model;
    model.initFromString(text);
    EXPECT_EQ(model.avatarString(), written) << text;
  }
}

TEST(AvatarModel, RefusesOtherTextsAndKeepsWhatItHeld) {
  AvatarModel model;
  model.initFromString("v3:1/2/3/4/5/6/7/8/9/10/11|surf/2");
  // Taken from a filled model, so that a refusal which cleared or half replaced it would show.
  const std::string before = model.avatarString();
  for (const std::string text : {"empty", "v4:1/1/1", "v31:1", "v3", ""}) {
    try {
      model.initFromString(text);
      ADD_FAILURE() << text << " was taken";
    } catch (const std::exception& error) {
      EXPECT_EQ(error.what(), "Incorrect data, avatar incorrect; params value is " + text);
    }
    EXPECT_EQ(model.avatarString(), before);
  }
}

}  // namespace
}  // namespace quorbel
