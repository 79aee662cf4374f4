#pragma once

namespace quorbel {

// The sounds, named for what they are used for. Music plays at Constants::SOUND_VOLUME.
struct SoundEnum {
  static constexpr const char* BAD_ANSWER = "Perdu_court";
  static constexpr const char* GOOD_ANSWER = "GOOD ANSWER";
  static constexpr const char* GOOD_ANSWER_2 = "BRAVO";
  static constexpr const char* GOOD_ANSWER_4 = "clap audotorium court";
  static constexpr const char* GOOD_ANSWER_5 = "foule football court";
  static constexpr const char* GOOD_ANSWER_6 = "clap_court";
  static constexpr const char* ANSWER_VALIDATION_RESPONSE = "Fin Bcle2_ validation reponse";
  static constexpr const char* TIK_TAK = "kitchen_timer_counts_down";
  static constexpr const char* POPUP_OPEN = "shortpop";
  static constexpr const char* POPUP_CLOSE = "pop2";
  static constexpr const char* SLIDE = "Slide1";
  static constexpr const char* CANNOT_DO_IT = "oowee fi";
  static constexpr const char* DEFI_WIN = "Jingle Gagne challenger 1";
  static constexpr const char* DEFI_LOSE = "Jingle 2 Perdu2";
  static constexpr const char* BONUS_SELECT_THEME_USED = "Jingle Gagne challenger 1";
  static constexpr const char* BONUS_SCORE_CHAMPION_USED = "jingle manche new";
  static constexpr const char* MISSION_LOGO_APPEARS = "Jingle Depart Pub";
  static constexpr const char* LAUNCH = "launchapp";
  static constexpr const char* QUESTION_SPLASHSCREEN = "Jingle 1-4sec";
  static constexpr const char* QUESTION_PLAY = "Chrono Bcle2";
  static constexpr const char* MISSION_BACKGROUND = "mission_background";
  static constexpr const char* CHOOSE_THEME = "choix themes";
  static constexpr const char* GALLERY_SUPERCHAMP = "BCLE COULOIR CHAMP";
  static constexpr const char* MAP_CHAMPION = "LOOP MAP";

  static constexpr const char* FX_SOUNDS[] = {BAD_ANSWER,
                                              GOOD_ANSWER,
                                              GOOD_ANSWER_2,
                                              GOOD_ANSWER_4,
                                              GOOD_ANSWER_5,
                                              GOOD_ANSWER_6,
                                              DEFI_WIN,
                                              BONUS_SCORE_CHAMPION_USED,
                                              MISSION_LOGO_APPEARS,
                                              ANSWER_VALIDATION_RESPONSE,
                                              TIK_TAK,
                                              POPUP_OPEN,
                                              POPUP_CLOSE,
                                              SLIDE,
                                              DEFI_LOSE,
                                              CANNOT_DO_IT};
  static constexpr const char* LOOP_SOUNDS[] = {
      LAUNCH,       MISSION_BACKGROUND,   CHOOSE_THEME, QUESTION_PLAY, GALLERY_SUPERCHAMP,
      MAP_CHAMPION, QUESTION_SPLASHSCREEN};
};

}  // namespace quorbel
