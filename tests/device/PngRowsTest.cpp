#include "device/PngRows.h"

#include "device/Files.h"
#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

class PngRowsTest : public DeviceTest {};

TEST_F(PngRowsTest, GivesTheSamePixelsStripByStripUntilTheFileBreaks) {
  Bitmap drawn(50, 40);
  for (std::uint32_t i = 0; i < 2000; ++i)
    drawn.pixels()[i] = i % 256 << 24 | (i % 256) / 2 << 16 | i % 256 / 3;
  const std::string png = drawn.png(), path = data_ + "/picture.png";
  Files::write(path, png);
  const auto whole = Bitmap::decode(png);
  PngRows rows(path);
  int read = 0;
  while (const auto strip = rows.next(16)) {
    const auto* pixels = strip->pixels();
    EXPECT_TRUE(std::equal(pixels, pixels + 50 * strip->height(), whole->pixels() + 50 * read));
    read += strip->height();
  }
  EXPECT_EQ(read, 40);

  Files::write(path, png.substr(0, png.size() / 2));
  PngRows broken(path);
  EXPECT_FALSE(broken.next(40));
  EXPECT_FALSE(broken.next(40));
  EXPECT_FALSE(PngRows(data_ + "/missing.png").next(1));
}

}  // namespace
