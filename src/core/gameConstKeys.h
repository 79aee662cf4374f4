#pragma once

#include "core/GameConst.h"

namespace quorbel {

// All constants that the content database has to hold.
inline constexpr const char* GAME_CONST_KEYS[] = {GameConst::PARAM_COST_QUESTION,
                                                  GameConst::PARAM_COST_DEFY_C,
                                                  GameConst::PARAM_COST_DEFY_SC,
                                                  GameConst::PARAM_COST_DEFY_FRIEND,
                                                  GameConst::PARAM_COST_MISSION,
                                                  GameConst::PARAM_MISSION_AMOUNT_CREDITS,
                                                  GameConst::PARAM_MISSION_AMOUNT_FAILURES,
                                                  GameConst::PARAM_REWARD_QUESTION,
                                                  GameConst::PARAM_REWARD_DEFY_C,
                                                  GameConst::PARAM_REWARD_DEFY_SC,
                                                  GameConst::PARAM_REWARD_DEFY_FRIEND,
                                                  GameConst::PARAM_QUESTION_TIMER,
                                                  GameConst::PARAM_MULTIPLAYER_QUESTION_TIMER,
                                                  GameConst::PARAM_MULTIPLAYER_NB_QUESTIONS,
                                                  GameConst::PARAM_TIME_GAUGE,
                                                  GameConst::PARAM_MAX_GAUGE,
                                                  GameConst::PARAM_NB_FREE_QUESTION,
                                                  GameConst::PARAM_TEMPORARY_EXTENSION_TIME_LIMIT,
                                                  GameConst::PARAM_DEFAULT_OFFER_PRODUCT_ID};

}  // namespace quorbel
