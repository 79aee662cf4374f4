/*
 * Writes a small clip library as text, lets Avatar dress the figure in it and reads back on which
 * frame each part stands. Some parts have gaps or half-drawn frames, so the tests can tell the
 * number that was asked for from the frame that is shown. The avatar works on holder_ and
 * library_, which are declared before it and so are destroyed after it.
 */
#include "player/avatar/Avatar.h"

#include <gtest/gtest.h>

#include <sstream>

namespace quorbel {
namespace {

// A library of empty shapes: every part has eight frames, of which those in `filled` hold `children`
// drawings.
class Fixture {
 public:
  Fixture() {
    out_ << "clips 1 symbol dot 1 frame 1 - draw shape M 0 0 L 1 0 L 1 1 Z . solid ffffffff none 0\n";
    part("head", {3, 5}, "clip visage dot - 1 0 0 1 0 0");
    part("item", {1, 2, 3, 4, 5, 6, 7, 8}, "");
    // Frames 4 and 8 have skin and only one more clip, which makes them half drawn, while frame 2
    // has two more. Frame 6 holds the jacket and no skin. The odd frames are empty and, having no
    // skin either, count as whole.
    out_ << "symbol bust 8\n";
    const std::string skin = " clip peau dot - 1 0 0 1 0 0 ", dot = " clip - dot - 1 0 0 1 0 0 ";
    out_
        << "frame 2 - " << skin << dot << dot << "frame 4 - " << skin << dot << "frame 6 - "
        << " clip veste_champion_torse item - 1 0 0 1 0 0 clip veste_champion_torse_mask item - 1 0 0 1 0 0\n"
        << "frame 8 - " << skin << dot << "\n";
    for (const char* sex : {"man", "woman"}) {
      out_ << "symbol " << sex << " 1 frame 1 - ";
      for (const char* name : {"tete", "cheveux", "cheveuxb", "pieds"}) add(name, "head");
      for (const char* name : {"collier", "accessoire", "accessoire2", "bras1", "bras2"}) add(name, "item");
      add("buste", "bust");
      // The figure is only on the second frame of a pose, so figure() finds it only when the pose
      // stands there.
      out_ << "\nsymbol pose_" << sex << " 2 frame 2 wait ";
      add("avatar", sex);
    }
    // Frame 1 holds the man and frame 2 the woman, so the current frame of body() tells the sex.
    out_ << "symbol abw_avatar 2 frame 1 - ";
    add("mc_anim", "pose_man");
    out_ << "frame 2 - ";
    add("mc_anim", "pose_woman");
    library_ = ClipLibrary::parse(out_.str());
    avatar_ = std::make_unique<Avatar>(*library_, holder_, "avatar", 0);
  }

  // Head, hair, bust; everything else stays 1.
  void wear(int head, int hair, int bust, const std::string& items = "") {
    // wear(3, 5, 2, "veste/3") becomes "v3:1/3/1/5/1/1/1/2/1/1/1|veste/3".
    std::ostringstream text;
    text << "v3:1/" << head << "/1/" << hair << "/1/1/1/" << bust << "/1/1/1|" << items;
    avatar_->initFromString(text.str());
  }

  // Gives -1 if the clip asked for isn't there. With inner, the outer part itself must exist.
  int frame(const std::string& part, const std::string& inner = "") {
    Clip* clip = figure()->getChildByName(part);
    if (!inner.empty()) clip = clip->getChildByName(inner);
    return clip ? clip->currentFrame() : -1;
  }

  Clip* body() { return holder_.getChildByName("avatar"); }
  Clip* figure() { return body()->getChildByName("mc_anim")->getChildByName("avatar"); }
  Avatar& avatar() { return *avatar_; }

 private:
  void part(const char* name, std::vector<int> filled, const char* content) {
    out_ << "symbol " << name << " 8\n";
    for (int frame : filled) out_ << "frame " << frame << " - " << content << "\n";
  }
  void add(const std::string& name, const std::string& symbol) {
    out_ << " clip " << name << ' ' << symbol << " - 1 0 0 1 0 0\n";
  }

  std::ostringstream out_;
  std::shared_ptr<const ClipLibrary> library_;
  Clip holder_;
  std::unique_ptr<Avatar> avatar_;
};

TEST(Avatar, ShowsTheNearestDrawnFrame) {
  Fixture f;
  // Only 3 and 5 are drawn. 4 is as near to one as to the other and takes the lower, 0 and 1 go up
  // to 3, and 8 and 99 come down to 5.
  const struct { int value, shown; } heads[] = {{5, 5}, {4, 3}, {1, 3}, {0, 3}, {8, 5}, {99, 5}};
  for (auto [value, shown] : heads) {
    f.wear(value, value, 1);
    EXPECT_EQ(f.frame("tete"), shown) << value;
    EXPECT_EQ(f.frame("cheveuxb"), shown) << value;
  }
}

TEST(Avatar, PassesOverBustsThatAreHalfDrawn) {
  Fixture f;
  const struct {
    int value, shown;
  } busts[] = {{2, 2}, {4, 3}, {6, 6}, {8, 7}, {99, 7}};  // one without skin is whole, whatever it holds
  // 4 and 8 are half drawn and step back to 3 and 7. The arms have all eight frames, so they show
  // that the corrected number is passed on to them, not the one in the text.
  for (auto [value, shown] : busts) {
    f.wear(1, 1, value);
    EXPECT_EQ(f.frame("buste"), shown) << value;
    EXPECT_EQ(f.frame("bras1"), shown) << value;
  }
}

TEST(Avatar, WearsOnlyItsOwnItems) {
  Fixture f;
  // Bust 6 is the only one with the jacket clips. The mask doesn't follow the item's number:
  // jacket 3 puts it on frame 2, jacket 1 on frame 1. An unknown item is passed over.
  f.wear(1, 1, 6, "veste/3,accessoire/4,pieds/5,collier/2,unknown/7");
  EXPECT_EQ(f.frame("buste", "veste_champion_torse"), 3);
  EXPECT_EQ(f.frame("buste", "veste_champion_torse_mask"), 2);
  EXPECT_EQ(f.frame("accessoire2"), 4);
  EXPECT_EQ(f.frame("pieds"), 5);
  f.wear(1, 1, 6, "veste/1");
  for (const char* jacket : {"veste_champion_torse", "veste_champion_torse_mask"})
    EXPECT_EQ(f.frame("buste", jacket), 1);
  for (const char* item : {"accessoire", "accessoire2", "collier"}) EXPECT_EQ(f.frame(item), 1) << item;
  // Without its item this part falls back to 1, and since it uses the head's drawings, the nearest
  // drawn frame is 3.
  EXPECT_EQ(f.frame("pieds"), 3);
}

TEST(Avatar, ColoursSkinAndHairAlsoAfterAnItemChangedThem) {
  Fixture f;
  // The items move hair and head to frame 5 after the numbers have chosen 3, so the colours must
  // also reach the clips of the new frame.
  f.avatar().initFromString("v3:1/3/0/3/0/1/1/2/1/1/1|cheveux/5,tete/5");
  auto red = [&](const char* part) {
    // Turns the offset back into the colour that white gets: -170 / 255 becomes 85, which is 0x55.
    return f.figure()->getChildByName(part)->getChildByName("visage")->colorTransform.offset[0] * 255 + 255;
  };
  EXPECT_NEAR(red("tete"), 0x55, .01);  // 0 wraps around to the last colour
  auto clip = f.figure()->getChildByName("buste")->getChildByName("peau");
  EXPECT_NEAR(clip->colorTransform.offset[2] * 255 + 255, 0x1A, .01);
}

TEST(Avatar, KnowsTwoSexesAndKeepsItsLookWhenATextIsRefused) {
  Fixture f;
  const struct {
    const char* text;
    int shown;
  } sexes[] = {{"v3:0/5", 1}, {"v3:1/5", 1}, {"v3:2/5", 2}, {"v3:7/5", 2}, {"", 2}};
  // The rows build on each other: the empty text is accepted, but keeps the woman and the head 5
  // of the row before. Numbers below 2 show the man, those from 2 on the woman.
  for (auto [text, shown] : sexes) {
    f.avatar().initFromString(text);
    EXPECT_EQ(f.body()->currentFrame(), shown) << text;
  }
  EXPECT_THROW(f.avatar().initFromString("empty"), std::invalid_argument);
  EXPECT_EQ(f.body()->currentFrame(), 2);
  EXPECT_EQ(f.frame("tete"), 5);
}

}  // namespace
}  // namespace quorbel
