#pragma once

namespace quorbel {

// Which arrangement of a screen suits the stage. Each screen's folder holds the arrangements themselves.
class Layout {
 public:
  static bool questionGame640x960();  // otherwise the common arrangement
  static bool winQuestion480x800();   // for small or wide stages
  static bool isWide();               // wider than a phone, for its height
};

}  // namespace quorbel
