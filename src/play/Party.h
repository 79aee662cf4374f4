#pragma once

#include "core/Jeton.h"

namespace quorbel {

// How large the celebration of a right answer is: a DUO only gets a handful of stars, a CASH the whole hall.
struct Party {
  double stars, rays, lights;
  double rain;  // seconds during which stars rain

  static const Party& worth(int points) {
    static constexpr Party PARTIES[] = {{1.05, 0.8, 0.4, 0}, {1.25, 1, 0.7, 0}, {1.5, 1.35, 1, 2.5}};
    return PARTIES[points >= Jeton::TRICOLOR_POINTS ? 2 : points >= Jeton::BICOLOR_POINTS ? 1 : 0];
  }
};

}  // namespace quorbel
