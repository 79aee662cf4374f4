#pragma once

#include <string>

namespace quorbel {

// The places of the content database and the version of its working copy. The working copy is only ever
// replaced as a whole, and a sound one only after it was opened and closed: then nothing unfinished lies
// beside it.
class ContentFiles {
 public:
  static std::string packaged();
  static std::string working();
  static std::string temporary();

  static int version();  // 0: whatever lies there is older than all content
  static void version(int v);

  static bool copyPackaged();  // over the working copy: both of these steps
  static bool copyPackagedToTemporary();
  static bool usePackaged();      // from there, with its number
  static bool copyToTemporary();  // the closed working copy
  static bool useTemporary();     // in place of the working copy
  static void discardTemporary();
};

}  // namespace quorbel
