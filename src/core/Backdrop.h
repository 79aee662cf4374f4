#pragma once

namespace quorbel {

// How the studio looks behind a screen.
struct Backdrop {
  bool grey = false, up = false;  // up: one sees its upper half, above a floor that fades out
  double opacity = 1;
  double slide = 0.5;  // seconds until it is up
  bool bare = false;   // without the podium: something else stands there
  bool onAir = false;  // its lights move: the studio is the scene, not what lies behind a form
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
inline constexpr Backdrop Backdrop::WON_DUEL{.up = true, .onAir = true};  // between players
inline constexpr Backdrop Backdrop::SENT_DUEL{.up = true, .onAir = true, .violet = true};
inline constexpr Backdrop Backdrop::LOST{.grey = true, .opacity = 0.5, .bare = true};
inline constexpr Backdrop Backdrop::LOST_SEAT{.grey = true, .up = true, .opacity = 0.5};
inline constexpr Backdrop Backdrop::LOST_DUEL{.grey = true, .up = true};

}  // namespace quorbel
