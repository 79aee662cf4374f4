#include <netinet/in.h>
#include <sys/socket.h>
#include <unistd.h>

#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "app/start/LoadingBar.h"

using namespace quorbel;

namespace {

namespace fs = std::filesystem;

class LoadingTest : public AppTest {};

// The packaged content is missing at first.
TEST_F(LoadingTest, WhenAPartFailsATapTriesAgain) {
  const fs::path built = fs::current_path() / "build/assets", broken = fs::path(options_.data) / "assets";
  fs::create_directories(broken);
  for (const auto& entry : fs::directory_iterator(built))
    if (entry.path().filename() != "database")
      fs::create_symlink(entry.path(), broken / entry.path().filename());
  setenv("QUORBEL_ASSETS", broken.c_str(), 1);
  start();
  frames(5);
  ASSERT_TRUE(seesText(*stage_, "Chargement impossible. Touchez l'écran pour réessayer."));
  EXPECT_EQ(ViewRegistry::currentScreen, "");

  fs::create_symlink(built / "database", broken / "database");
  WindowEvent finger{WindowEvent::Kind::TouchBegan};
  finger.x = 10, finger.y = 10;
  stage_->handle(finger);
  finger.kind = WindowEvent::Kind::TouchEnded;
  stage_->handle(finger);
  frames(5);
  EXPECT_EQ(ViewRegistry::currentScreen, "StartScreen");
}

// Its connections open, and nothing ever comes.
TEST_F(LoadingTest, ASilentNetworkHoldsTheStartUpOnlyOnce) {
  const int server = socket(AF_INET, SOCK_STREAM, 0);
  listen(server, 16);
  sockaddr_in address{};
  socklen_t size = sizeof address;
  getsockname(server, reinterpret_cast<sockaddr*>(&address), &size);
  options_.server = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port));
  start();
  frames(1);
  EXPECT_EQ(ViewRegistry::currentScreen, "");
  Clock::advance(15000);
  frames(5);
  EXPECT_EQ(ViewRegistry::currentScreen, "StartScreen");
  close(server);
}

TEST_F(LoadingTest, TheBarOnlyMovesForward) {
  start();
  const auto bar = make<LoadingBar>(300, 20);
  const std::pair<double, double> cases[] = {{0.5, 0.5}, {0.3, 0.5}, {1.5, 1}, {0, 1}};
  for (const auto& [written, kept] : cases) {
    bar->ratio(written);
    EXPECT_EQ(bar->ratio(), kept);
  }
}

}  // namespace
