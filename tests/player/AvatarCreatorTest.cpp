/*
 * Drives the shared AvatarCreator against a local HTTP server and watches which textures are
 * returned at once, which come later through a callback and which never come. While a picture
 * isn't there the getter returns a blank one; the callback later logs the avatar's text and leaves
 * the texture in arrived_. The work goes on while frames run, so the tests run frames both to wait
 * for an arrival and to show that none comes.
 */
#include "player/avatar/AvatarCreator.h"

#include "backend/HttpServer.h"
#include "play/Model.h"
#include "server/ExternalImagesManager.h"
#include "ui/Pictures.h"
#include "ui/UiTest.h"
#include "waitFor.h"

namespace quorbel {
namespace {

class AvatarCreatorTest : public UiTest {
 protected:
  AvatarCreatorTest()
      : server_(0, [this](const HttpServer::Request& request) {
          downloads_.push_back(request.path);
          return HttpServer::Response{200, Bitmap(100, 80).png()};
        }) {
    // Port 0 lets the system choose a free port, so the address is known only once server_ stands.
    // Frames then run until the creator is complete, because until then faces can't be drawn at
    // once.
    Config::init({"http://127.0.0.1:" + std::to_string(server_.port()), 0});
    while (!avatars_.complete()) frame();
  }
  AvatarCreator::OnTexture arrival() {
    return {listener_.get(), [this](const TexturePtr& texture, const std::string& text) {
              listener_->log.push_back(text);
              arrived_ = texture;
            }};
  }
  std::string preset(int index) { return Constants::AVATARS[std::size_t(index)]; }
  // Counts all entries since heard() last emptied the log, so a test that expects new arrivals
  // either empties it first or adds to its size.
  void waitFor(std::size_t arrivals) {
    EXPECT_TRUE(quorbel::waitFor([&] {
      frame();
      return listener_->log.size() >= arrivals;
    }));
  }

  // Declared before server_, so that it exists before the first request can be noted and outlives
  // the handler that writes to it.
  std::vector<std::string> downloads_;  // read while the server rests
  HttpServer server_;
  AvatarCreator& avatars_ = AvatarCreator::instance();
  TexturePtr blank_ = textureNamed("blank_avatar"), arrived_;
};

TEST_F(AvatarCreatorTest, DrawsEachFaceOnceAndKeepsThePlayersOwn) {
  for (const char* text : {"", "empty", "v3", "v31:1/2", "v3x"})
    EXPECT_EQ(avatars_.getAvatarTexture(text, arrival()), blank_) << text;
  const auto first = avatars_.getAvatarTexture(preset(1), arrival());
  const auto own = avatars_.getAvatarTexture(preset(2));
  EXPECT_NE(first, blank_);
  EXPECT_EQ(avatars_.getAvatarTexture(preset(1)), first);
  // The player now wears preset 2, so disposing of both faces drops only preset 1. The old texture
  // is still held in first, so a newly drawn one can't get the same address by chance.
  Model::player()->avatarIndex(2);
  for (int i : {1, 2}) avatars_.disposeAvatarTexture(preset(i));
  EXPECT_NE(avatars_.getAvatarTexture(preset(1)), first);
  EXPECT_EQ(avatars_.getAvatarTexture(preset(2)), own);
  // Gives a late callback time to show itself: neither the refused texts nor the face that was
  // returned directly may report anything.
  frames(0.2);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(AvatarCreatorTest, FacesOfAListComeByAndByWhatIsSeenFirst) {
  // The last text can't be drawn and must not hold up the others. Faces 2 and 3 are then asked for
  // in this order, and 3, the latest wish, arrives first.
  avatars_.drawAhead({preset(0), preset(1), preset(2), preset(3), "v3"});
  for (int i : {2, 3}) EXPECT_EQ(avatars_.getAvatarTexture(preset(i), arrival()), blank_);
  EXPECT_NE(avatars_.getAvatarTexture(preset(1)), blank_);  // nobody to tell later
  waitFor(2);
  EXPECT_EQ(heard(), (Words{preset(3), preset(2)}));
  EXPECT_EQ(avatars_.getAvatarTexture(preset(2)), arrived_);
}

TEST_F(AvatarCreatorTest, OfALongListOnlyTheFacesSeenLastAreKept) {
  constexpr std::size_t FRIENDS = 90, KEPT = 60;
  std::vector<std::string> faces;
  // Two of the numbers count like digits, i % 9 and i / 9, so all 90 texts differ: i = 0 gives 1
  // and 1, i = 89 gives 9 and 10.
  for (std::size_t i = 0; i < FRIENDS; ++i)
    faces.push_back("v3:1/1/1/" + std::to_string(1 + i % 9) + "/1/1/1/" + std::to_string(1 + i / 9) +
                    "/1/1/1|");
  avatars_.drawAhead(faces);
  // Returns the face whether it is known already or has to be waited for. The exchange empties
  // arrived_, which would otherwise keep the last texture alive and spoil the count below.
  const auto scrollTo = [&](const std::string& face) {
    const auto known = avatars_.getAvatarTexture(face, arrival());
    if (known != blank_) return known;
    waitFor(listener_->log.size() + 1);
    EXPECT_EQ(listener_->log.back(), face);
    return std::exchange(arrived_, nullptr);
  };
  const auto stillSeen = scrollTo(faces[0]);
  // Weak pointers don't keep a texture alive, so what hasn't expired is held by the creator or by
  // stillSeen. Face 0 is held by stillSeen all along, counts among the 60 and is handed out again
  // as the same texture.
  std::vector<std::weak_ptr<const Texture>> passed;
  for (const auto& face : faces) passed.push_back(scrollTo(face));
  EXPECT_EQ(std::ranges::count_if(passed, [](const auto& one) { return !one.expired(); }), KEPT);
  EXPECT_EQ(scrollTo(faces[0]), stillSeen);
  EXPECT_NE(scrollTo(faces[1]), blank_);  // once more

  heard();
  // The same callback object goes to the getter and to forgo(), which has to find the wish that it
  // belongs to.
  const auto scrolledOn = arrival();
  EXPECT_EQ(avatars_.getAvatarTexture(faces[2], scrolledOn), blank_);
  avatars_.forgo(faces[2], scrolledOn);
  frames(0.2);
  EXPECT_EQ(heard(), Words{});
}

TEST_F(AvatarCreatorTest, ThreeDrawnFiguresStaySeated) {
  std::map<int, TexturePtr> seen;
  // The second request for 0 makes it recent again, so 3 pushes out 1 and not 0. Asking for 1 has
  // to come last, since drawing it anew would push out another figure.
  for (int i : {0, 1, 2, 0, 3}) seen[i] = avatars_.getChearAvatarTexture(preset(i));
  for (int i : {2, 0, 3}) EXPECT_EQ(avatars_.getChearAvatarTexture(preset(i)), seen[i]) << i;
  EXPECT_NE(avatars_.getChearAvatarTexture(preset(1)), seen[1]);
  EXPECT_EQ(seen[0]->height(), 512);
}

TEST_F(AvatarCreatorTest, AFigureThatWillBeNeededIsDrawnAside) {
  avatars_.drawSeatedAhead(preset(1), arrival());
  // Asked for while it is still being drawn, the figure is a blank chair for now, and both
  // callbacks are told later.
  EXPECT_EQ(avatars_.getChearAvatarTexture(preset(1), arrival()), textureNamed("blank_chair"));
  waitFor(2);
  EXPECT_EQ(heard(), (Words{preset(1), preset(1)}));
  EXPECT_EQ(avatars_.getChearAvatarTexture(preset(1)), arrived_);
}

TEST_F(AvatarCreatorTest, AChampionsPicturesAreLoadedOnceAndCopied) {
  // The text names two pictures: the first is for the icon, the second for the seat.
  const std::string champion = "/img/icon.png,/img/seat.png";
  for (int i = 0; i < 2; ++i) EXPECT_EQ(avatars_.getAvatarTexture(champion, arrival()), blank_);
  waitFor(2);
  EXPECT_EQ(arrived_->width(), 256);
  EXPECT_EQ(avatars_.getAvatarTexture(champion), arrived_);
  // The local copy may be written after the texture has arrived, so frames run until the file
  // exists.
  const std::string copy = ExternalImagesManager::getInstance().getLocalImageFile("icon.png");
  while (!Files::exists(copy)) frame();

  // With the copy intact the icon comes back without a request, so the count stays at 1. Once the
  // copy holds something that is no picture, it has to be fetched again, which makes 2.
  const struct {
    const char* copy;
    std::size_t downloads;
  } again[] = {{nullptr, 1}, {"half a pic", 2}};
  for (const auto& [content, downloads] : again) {
    if (content) Files::write(copy, content);
    avatars_.disposeAvatarTexture(champion);
    heard();
    avatars_.getAvatarTexture(champion, arrival());
    waitFor(1);
    EXPECT_EQ(heard(), Words{champion});
    EXPECT_EQ(downloads_.size(), downloads);
  }

  // With false as the last argument nothing arrives for the seat; the same call without it loads
  // the picture.
  avatars_.getChearAvatarTexture(champion, arrival(), false);
  frames(0.2);
  EXPECT_EQ(heard(), Words{});
  avatars_.getChearAvatarTexture(champion, arrival());
  waitFor(1);
  EXPECT_EQ(downloads_.back(), "/api/img/seat.png");
  EXPECT_EQ(arrived_->width(), 100);
}

// People choose their avatar texts themselves: whoever looks at one mustn't visit any place that it names.
TEST_F(AvatarCreatorTest, PicturesComeFromTheGamesServerOnly) {
  std::atomic<int> visits = 0;
  const HttpServer elsewhere(0, [&](const HttpServer::Request&) {
    ++visits;
    return HttpServer::Response{200, Bitmap(100, 80).png()};
  });
  const std::string place = "http://127.0.0.1:" + std::to_string(elsewhere.port());
  // The second text names a known host only in its query, so finding that name somewhere in the
  // text must not be enough.
  for (const char* path : {"/face.png", "/?https://graph.facebook.com/"})
    avatars_.getAvatarTexture(place + path, arrival());
  avatars_.getChearAvatarTexture(place + "/seat.png", arrival());
  const std::string own = Config::server() + "/own.png";
  // Asked for last: its arrival shows that loading works, and its text must be the only one in the
  // log.
  avatars_.getAvatarTexture(own, arrival());
  waitFor(1);
  EXPECT_EQ(heard(), Words{own});
  EXPECT_EQ(visits, 0);
}

}  // namespace
}  // namespace quorbel
