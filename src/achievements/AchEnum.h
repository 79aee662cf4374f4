#pragma once

namespace quorbel {

// The ids of the badges. Their names, texts and steps are in assets/badges.
struct AchEnum {
  static constexpr const char *prodigal = "com.quorbel.mobile.prodigal",
                              *newbie = "com.quorbel.mobile.newbie",
                              *ultraconnect = "com.quorbel.mobile.ultraconnect",
                              *perfecto = "com.quorbel.mobile.perfecto", *boost = "com.quorbel.mobile.boost",
                              *tough = "com.quorbel.mobile.tough",
                              *exterminatorchampion = "com.quorbel.mobile.exterminatorchampion",
                              *headhunter = "com.quorbel.mobile.headhunter",
                              *answertoeverything = "com.quorbel.mobile.answertoeverything",
                              *monochrome = "com.quorbel.mobile.monochrome",
                              *fouraces = "com.quorbel.mobile.fouraces",
                              *perfectionist = "com.quorbel.mobile.perfectionist",
                              *tandem = "com.quorbel.mobile.tandem",
                              *cashmachine = "com.quorbel.mobile.cashmachine",
                              *fouraces2 = "com.quorbel.mobile.fouraces2",
                              *meticulous = "com.quorbel.mobile.meticulous",
                              *sprinter = "com.quorbel.mobile.sprinter",
                              *peculiar = "com.quorbel.mobile.peculiar",
                              *peculiar2 = "com.quorbel.mobile.peculiar2",
                              *peculiar3 = "com.quorbel.mobile.peculiar3",
                              *bursar = "com.quorbel.mobile.bursar",
                              *directkill = "com.quorbel.mobile.directkill",
                              *leastone = "com.quorbel.mobile.leastone", *time = "com.quorbel.mobile.time",
                              *time2 = "com.quorbel.mobile.time2", *grandday = "com.quorbel.mobile.grandday";
};

// The operations that change badges when something happens. Each kind of badge knows some of them.
struct AchOperation {
  static constexpr const char *INC = "increment", *DEACTIVATE = "deactivate", *SET_VALUE = "setValue",
                              *RESET = "reset", *SET_RESULT = "setResult", *SET_WINNER = "setWinner",
                              *SET_LOSER = "setLoser", *REINITAPP = "reinitapp";
};

}  // namespace quorbel
