#pragma once

#include <string>

namespace quorbel {

// The places of the content database. The working copy is only ever replaced as a whole.
class ContentFiles {
 public:
  static std::string packaged();
  static std::string working();
  static std::string temporary();

  static bool copyPackaged();     // over the working copy
  static bool copyToTemporary();  // the closed working copy, with what a sudden end left unfinished
  static bool useTemporary();     // in place of the working copy
  static void discardTemporary();
};

}  // namespace quorbel
