#pragma once

#include <cstdint>
#include <iterator>

#include "notes/NewsNotes.h"

namespace quorbel {

// What a piece of news is about.
struct NewsTypeEnum {
  using Local = AddLocalNewsNote;  // news that comes from this device, not from the server
  static constexpr int CHALLENGE = 0, BADGE = Local::BADGE, SUPER_CHAMPION = Local::SUPER_CHAMPION,
                       NEW_LEVEL = Local::NEW_LEVEL, NOVELTY = Local::NOVELTY, RECEIVE_CREDITS = 5,
                       ASKED_BY_CREDITS = 6, PROMOTION = 7, APP_UPDATE = 8, SERVER_NEWS = 9,
                       NEW_PURCHASE = Local::PURCHASE;
  // Whether the server sends such news to one player alone.
  static constexpr bool isPersonal(int type) {
    return type == CHALLENGE || type == ASKED_BY_CREDITS || type == RECEIVE_CREDITS;
  }
};

struct NewsCategoriesEnum {
  static constexpr int ALL = 0, CHALLENGE = 1, GAMEPLAY = 2, CREDITS = 3, SYSTEM = 4;
  static constexpr std::uint32_t COLOURS[] = {0xFFFFFF, 0x00ADBE, 0xAA28FF, 0x1D6BDD, 0xFBB03B};
  static constexpr int BY_TYPE[] = {CHALLENGE, GAMEPLAY, GAMEPLAY, GAMEPLAY, GAMEPLAY, CREDITS,
                                    CREDITS,   SYSTEM,   SYSTEM,   SYSTEM,   GAMEPLAY};
  static constexpr int of(int type) {
    return type >= 0 && type < int(std::size(BY_TYPE)) ? BY_TYPE[type] : ALL;
  }
};

// What a row of the news offers: nothing, a button, or a tick because its action is done.
struct NewsActionStatus {
  static constexpr int NO_ACTION = 0, HAS_ACTION = 1, ACTION_COMPLETED = 2;
};

}  // namespace quorbel
