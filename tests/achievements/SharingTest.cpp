#include "achievements/AchievementSet.h"
#include "achievements/screen/BadgePopup.h"
#include "app/AppTest.h"
#include "app/script/StageSearch.h"
#include "player/UserInfo.h"
#include "server/Services.h"
#include "support/ScriptedSocialNetwork.h"

namespace quorbel {

class SharingTest : public AppTest {
 protected:
  void share() {
    const auto badge = AchievementSet().list().back();
    badge->percent = 1;
    send(ShowPopupNote(BadgePopup::NAME, {BadgePopup::VO(badge)}));
    frames(1);
    const auto place = touchPointOf(*stage_, "Partager");
    ASSERT_TRUE(place);
    for (const auto kind : {WindowEvent::Kind::TouchBegan, WindowEvent::Kind::TouchEnded}) {
      WindowEvent event{kind};
      event.x = place->x, event.y = place->y;
      stage_->handle(event);
    }
    frames(1);
  }
  bool sees(const char* text) { return seesText(*stage_, text); }
};

TEST_F(SharingTest, ABadgeIsToldToFriends) {
  auto& network = ScriptedSocialNetwork::install();
  launch();
  network.current = network.account("Zoé");
  Services::getInstance().checkFBloginStatus();
  ASSERT_TRUE(Services::getInstance().isFBInit());
  auto& player = *UserInfo::instance();
  player.surname("Zoé [GENDER]");
  player.gender(2);
  network.dialogAnswer.failure = "Dialog cancelled";
  share();
  ASSERT_EQ(network.dialogs.size(), 1u);
  EXPECT_EQ(network.dialogs[0]["name"].text(),
            "Zoé [GENDER] a débloqué un nouveau Badge sur QUORBEL Mobile. Venez la rejoindre !");
  EXPECT_FALSE(sees("Impossible de se connecter"));
  send(HidePopupNote(HidePopupNote::ALL));
  frames(1);
  network.dialogAnswer.failure = "WRONG_FB";
  share();
  EXPECT_TRUE(sees("Impossible de se connecter"));
}

TEST_F(SharingTest, WhoIsNotLoggedInIsInvited) {
  auto& network = ScriptedSocialNetwork::install();
  launch();
  share();
  EXPECT_TRUE(network.dialogs.empty());
  EXPECT_TRUE(sees("Regardez ce que vos amis font"));
}

}  // namespace quorbel
