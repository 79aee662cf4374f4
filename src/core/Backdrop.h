#pragma once

namespace quorbel {

// How the television studio looks behind a screen.
struct Backdrop {
  // With `up` the camera shows the studio's upper half, above a floor that fades out.
  bool grey = false, up = false;
  double opacity = 1;
  double slide = 0.5;  // seconds until the upper half is shown
  bool bare = false;   // without the podium, as something else stands in its place
  bool onAir = false;  // whether the lights move: not behind forms, only where the studio itself is the scene
  bool violet = false;
  bool looksLike(const Backdrop& other) const {
    return grey == other.grey && up == other.up && violet == other.violet && opacity == other.opacity;
  }

  static const Backdrop STUDIO, ON_AIR, QUESTION, ANNOUNCED_DUEL, DUEL, WON, WON_AT_ONCE, WON_DUEL, SENT_DUEL,
      LOST, LOST_SEAT, LOST_DUEL;
};

inline constexpr Backdrop Backdrop::STUDIO{};
inline constexpr Backdrop Backdrop::ON_AIR{.onAir = true};
inline constexpr Backdrop Backdrop::QUESTION{.bare = true, .onAir = true};
inline constexpr Backdrop Backdrop::ANNOUNCED_DUEL{.onAir = true, .violet = true};
inline constexpr Backdrop Backdrop::DUEL{.bare = true, .onAir = true, .violet = true};
inline constexpr Backdrop Backdrop::WON{.up = true, .opacity = 0.9, .onAir = true};
inline constexpr Backdrop Backdrop::WON_AT_ONCE{.up = true, .opacity = 0.9, .slide = 0, .onAir = true};
inline constexpr Backdrop Backdrop::WON_DUEL{.up = true, .onAir = true};  // a duel between players
inline constexpr Backdrop Backdrop::SENT_DUEL{.up = true, .onAir = true, .violet = true};
inline constexpr Backdrop Backdrop::LOST{.grey = true, .opacity = 0.5, .bare = true};
inline constexpr Backdrop Backdrop::LOST_SEAT{.grey = true, .up = true, .opacity = 0.5};
inline constexpr Backdrop Backdrop::LOST_DUEL{.grey = true, .up = true};

}  // namespace quorbel
