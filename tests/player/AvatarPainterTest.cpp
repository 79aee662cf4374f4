/*
 * Paints each avatar found in the list of champions as icon, seated and standing, probes a few
 * pixels and compares whole pictures by their PNG bytes. One painter serves for all of them, so
 * anything that a mood or a missing arm leaves behind shows when the plain avatar is painted
 * again. The paths are relative, so the test has to run in the directory that holds both build and
 * assets.
 */
#include "player/avatar/AvatarPainter.h"

#include <gtest/gtest.h>

#include <fstream>
#include <iterator>
#include <map>

#include "player/avatar/Mood.h"

namespace quorbel {
namespace {

// Runs on the packaged drawings: a part that lost its name, its place or a frame shows here.
TEST(AvatarPainter, DrawsEveryChampionWholeAndLikeNoOther) {
  std::ifstream file("build/assets/avatar.clips", std::ios::binary);
  const auto library = ClipLibrary::parse({std::istreambuf_iterator<char>(file), {}});
  ASSERT_TRUE(library);
  AvatarPainter painter(*library, .25);

  std::map<std::string, std::string> seen;
  std::ifstream champions("assets/content/champions.txt");
  for (std::string line; std::getline(champions, line);) {
    const std::size_t at = line.find("v3:1"), other = line.find("v3:2");
    // npos is the largest size_t, so min() picks whichever form was found and gives npos only if
    // neither is there.
    const std::size_t start = std::min(at, other);
    if (start == std::string::npos) continue;
    // Without a space or carriage return the length gets far too large, and substr() then stops at
    // the end of the line.
    const std::string avatar = line.substr(start, line.find_first_of(" \r", start) - start);
    Bitmap icon = painter.icon(avatar), seated = painter.seated(avatar);
    auto alpha = [](const Bitmap& bitmap, int x, int y) {
      // Pixels lie row by row, with alpha in the top eight bits.
      return bitmap.pixels()[y * bitmap.width() + x] >> 24;
    };
    EXPECT_EQ(alpha(icon, 0, 0), 0u);
    EXPECT_EQ(alpha(icon, 32, 35), 255u) << "no face: " << line;
    EXPECT_EQ(alpha(icon, 32, 60), 255u) << "no clothes: " << line;
    for (int y : {25, 60, 80}) EXPECT_EQ(alpha(seated, 32, y), 255u) << "a hole at " << y << ": " << line;
    const std::string face = icon.png();
    // Runs through the moods 2 to 7 as seen grows, so the champions share them out.
    const Mood mood = Mood(2 + seen.size() % 6);
    EXPECT_NE(painter.icon(inMood(avatar, mood)).png(), face) << "no mood: " << line;
    EXPECT_NE(painter.seated(inMood(avatar, mood)).png(), seated.png()) << "no mood: " << line;
    EXPECT_EQ(painter.icon(avatar).png(), face) << "a mood stays: " << line;
    EXPECT_NE(painter.seatedWithoutArms(avatar).png(), seated.png()) << "hands on the knees: " << line;
    // One index picks both the arm and its shade, so the two belong together, and the sides take
    // turns from champion to champion.
    const char* arm = AvatarPainter::ARMS[seen.size() % 2];
    const char* shade = AvatarPainter::ARM_SHADES[seen.size() % 2];
    const Rectangle whole{0, 0, 256, 452};
    const std::string complete = painter.standing(avatar, whole).png();
    const std::string armless = painter.standingInPieces(avatar, whole, {arm}, false).png();
    EXPECT_NE(armless, complete) << "no arm: " << line;
    EXPECT_NE(painter.standingInPieces(avatar, whole, {arm, shade}, false).png(), armless)
        << "no shade: " << line;
    EXPECT_EQ(painter.standing(avatar, whole).png(), complete) << "an arm stays away: " << line;
    // If the picture is known already, emplace() keeps the earlier line, so the message can name
    // both champions.
    const auto [twin, fresh] = seen.emplace(face, line);
    EXPECT_TRUE(fresh) << line << "\nlooks like\n" << twin->second;
  }
  // Without this a missing or empty list would pass, as the loop would check nothing.
  EXPECT_GT(seen.size(), 20u);
}

}  // namespace
}  // namespace quorbel
