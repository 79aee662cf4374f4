#pragma once

#include <array>
#include <cstdint>
#include <string>

#include "core/BasicConstants.h"
#include "core/GameConst.h"

namespace quorbel {

// Numbers, names and texts that the whole game shares.
class Constants : public BasicConstants {
 public:
  // Rules
  static constexpr int CHAMPIONS_COUNT_IN_LEVEL = 6, QUESTIONS_COUNT_IN_SET = 6;

  // Delays in milliseconds
  static constexpr int DELAY_AFTER_ANSWER_TYPE_SELECT = 500, DELAY_AFTER_ANSWER = 1000,
                       DELAY_AFTER_CHECK_ANSWER_QUESTION = 1000, DELAY_AFTER_CHECK_ANSWER_DEFI = 2000,
                       DELAY_AFTER_CHECK_ANSWER_MISSION_PART1_OK_CASH_ANSWER = 200,
                       DELAY_AFTER_CHECK_ANSWER_MISSION_PART1_WRONG_CASH_ANSWER = 1000,
                       QUESTION_TIMER_DELAY_TIME = 2000,
                       NOTIFICATION_YOU_HAVENT_BEEN_FOR_A_LONG_TIME = 86400000;
  static constexpr int TIMER_OVER_AMINATION_THRESHOLD = 5;  // seconds

  static constexpr double SOUND_VOLUME = 0.15;  // volume of the music
  static constexpr bool USE_TEXTURES_OPTIMIZATION = true;

  // Keys of the player's settings, and of the marks on the settings panel
  static constexpr const char *SETTINGS_SOUND = "sound", *SETTINGS_MUSIC = "music",
                              *SETTINGS_FULL_QUESTIONS_NOTIFICATION = "full_questions",
                              *SETTINGS_NEWS_NOTIFICATION = "news",
                              *SETTINGS_DEFI_NOTIFICATION = "notifications_defi",
                              *SETTINGS_SHOW_ANSWERS = "showAnswers", *SETTINGS_EXCLAM_ON_NEWS = "news",
                              *SETTINGS_EXCLAM_ON_BADGES = "badge";

  // clang-format off
  static constexpr const char* LOSE_TEXT = "Vous n’avez pas donné la bonne\nréponse. Retentez votre chance !";
  static constexpr const char* CREDITS_COUNT_TEXT = "%COUNT% Crédits Question !";
  static constexpr const char* LOCKED_CAHAMPION_TEXT = "Vous ne pouvez pas encore défier ce Champion";
  static constexpr const char* CANNOT_PLAY_CAHAMPION_TEXT = "Vous ne pouvez pas encore accéder à ce Champion";
  static constexpr const char* ALREDY_DONE_CAHAMPION_TEXT = "Vous avez déjà battu ce Champion";
  static constexpr const char* CANNOT_PLAY_SC_TEXT = "Vous ne pouvez pas encore accéder à ce Super Champion";
  static constexpr const char* ALREDY_DONE_SC_TEXT = "Vous avez déjà battu ce Super Champion";
  static constexpr const char* ALREADY_FULL_TOKEN_TEXT = "Votre jeton est déjà au maximum";
  static constexpr const char* ALREADY_ALL_FULL_TOKEN_TEXT = "Tous vos jetons sont déjà au maximum, il est temps de défier le Champion !";
  // clang-format on

  // Links. Those that depend on the build are empty if it doesn't set them.
  static constexpr const char *PLAY_STORE_BASE_URI = "market://details?id=", *PLAY_REVIEW = "&reviewId=0";
  static std::string APPLE_APP_ID();
  static std::string APPLICATION_URL_IOS();
  static std::string APPLICATION_URL_ANDROID();
  static std::string APPLICATION_PICTURE_URL();
  static std::string CREDITS_URL();
  static std::string REWARD_CHECK_URL();               // answers if the advert service can be reached
  static constexpr const char* ON_DEVICE = "device:";  // an address that needs no network
  static std::string GOOGLE_CHECK_URL();

  static constexpr const char *XITI_DEVICE_UNKNOWN = "0", *XITI_DEVICE_IPHONE = "1", *XITI_DEVICE_IPAD = "2",
                              *XITI_DEVICE_ANDROID_PHONE = "3", *XITI_DEVICE_ANDROID_TABLET = "4";

  static constexpr const char* AVATAR_MODEL_VERSION = "v3";

  // Preset avatars and the colour of the disc behind each.
  static constexpr std::array<const char*, 20> AVATARS{
      "v3:1/7/3/15/2/2/14/20/59/9/1|",  "v3:2/8/1/6/3/14/13/4/11/10/1|",  "v3:1/7/2/19/1/5/12/3/17/9/1|",
      "v3:2/6/6/10/5/13/5/5/8/60/1|",   "v3:1/2/0/3/1/4/1/15/1/60/21|",   "v3:2/5/3/3/2/1/8/19/23/8/1|",
      "v3:1/4/3/6/3/5/12/6/15/6/1|",    "v3:2/2/1/3/2/2/4/2/15/59/1|",    "v3:1/2/6/24/6/8/5/2/3/11/21|",
      "v3:2/6/3/9/3/11/1/13/4/10/1|",   "v3:1/3/1/15/2/9/19/36/14/9/15|", "v3:2/5/2/11/5/17/7/61/7/19/1|",
      "v3:1/1/4/23/6/10/2/26/61/60/5|", "v3:2/1/0/9/1/13/6/8/8/15/1",     "v3:1/1/2/23/0/13/10/38/59/61/61|",
      "v3:2/3/3/7/6/5/4/2/14/7/1|",     "v3:1/3/6/18/0/10/1/6/61/11/6|",  "v3:2/3/0/7/10/1/19/5/16/11/1|",
      "v3:1/3/4/18/1/5/11/3/59/12/1|",  "v3:2/6/4/18/4/3/8/32/1/15/1|",
  };
  static constexpr std::array<std::uint32_t, 20> AVATAR_COLORS{
      0xBB6800, 0xEAD972, 0x5F791E, 0xFD54D0, 0x63725A, 0x92D4A7, 0x8A0E9E, 0x5A3EA2, 0x89FCD1, 0x45A501,
      0x4CFEA4, 0xB1A9F5, 0x45802F, 0xF9923D, 0xC801FD, 0x3CDC90, 0x908342, 0x5C8ECA, 0xF9923D, 0x822FFE,
  };

  // Set once at start.
  static inline bool available4096 = false;  // whether textures may be 4096 pixels wide
  static inline std::string xitiDeviceID = XITI_DEVICE_UNKNOWN;

  static GameConst& gameConst();
  static const Value& getGameConst(const std::string& name);  // null when the content has no such value
  static int gameNumber(const std::string& name);             // 0 when it has none
  static void setGameConstants(const std::vector<Value>& rows);
  static int ENERGY_FREE_QUESTIONS_COUNT();
  static int ENERGY_TIME_TO_RECHARGE();  // milliseconds
  static int NB_FREE_QUESTION();
};

}  // namespace quorbel
