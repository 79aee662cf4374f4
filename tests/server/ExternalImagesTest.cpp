#include "server/ExternalImagesManager.h"

#include "server/ServerTest.h"

namespace quorbel {

class ExternalImagesTest : public ServerTest {
 protected:
  ExternalImagesTest()
      : pictures_(0, [this](const HttpServer::Request&) {
          ++downloads_;
          return HttpServer::Response{200, Bitmap(3, 2).png()};
        }) {}
  std::string url(const std::string& name) {
    return "http://127.0.0.1:" + std::to_string(pictures_.port()) + "/" + name;
  }
  ExternalImagesManager::OnPicture into(std::vector<int>& widths) {
    return {listener_.get(),
            [&widths](const auto& picture) { widths.push_back(picture ? picture->width() : 0); }};
  }

  std::atomic<int> downloads_ = 0;
  HttpServer pictures_;
  ExternalImagesManager& images_ = ExternalImagesManager::getInstance();
  std::vector<int> first_, second_;
};

TEST_F(ExternalImagesTest, OneDownloadServesEverybody) {
  images_.loadRemoteBitmap(url("a.png"), into(first_));
  images_.loadRemoteBitmap(url("a.png"), into(second_));
  ASSERT_TRUE(waitFor([&] { return !second_.empty(); }));
  EXPECT_EQ(first_, std::vector{3});
  EXPECT_EQ(downloads_, 1);
}

TEST_F(ExternalImagesTest, ANewRequestReplacesTheOldOneOfTheSameCaller) {
  const auto callback = into(first_);
  images_.loadRemoteBitmap(url("a.png"), callback);
  images_.loadRemoteBitmap(url("b.png"), callback);
  images_.loadRemoteBitmap("file:///etc/passwd", into(second_));
  ASSERT_TRUE(waitFor([&] { return !first_.empty() && !second_.empty(); }));
  pass(100);
  EXPECT_EQ(first_.size(), 1u);
  EXPECT_EQ(second_, std::vector{0});
}

TEST_F(ExternalImagesTest, ABrokenLocalPictureIsForgotten) {
  const std::string file = images_.getLocalImageFile("a.png");
  const auto picture = std::make_shared<const Bitmap>(3, 2);
  images_.saveImageToLocal(picture, "../a.png");
  images_.saveImageToLocal(picture, "a.png");
  ASSERT_TRUE(waitFor([&] { return Files::exists(file); }));
  EXPECT_EQ(Files::list(images_.imagesDir()).size(), 1u);
  EXPECT_TRUE(images_.loadLocalBitmap(file, into(first_)));
  ASSERT_TRUE(waitFor([&] { return !first_.empty(); }));
  Files::write(file, "half a pic");
  EXPECT_TRUE(images_.loadLocalBitmap(file, into(first_)));
  ASSERT_TRUE(waitFor([&] { return first_.size() == 2; }));
  EXPECT_FALSE(images_.loadLocalBitmap(file, into(first_)));
  EXPECT_EQ(first_, (std::vector{3, 0, 0}));
}

}  // namespace quorbel
