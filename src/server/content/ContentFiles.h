#pragma once

#include <string>

namespace quorbel {

// The files of the content database: the packaged one, the working copy that the game plays with, and a
// temporary copy. The working copy is only ever replaced as a whole. Unless it is damaged, open and close it
// before that, so that no unfinished changes lie beside it.
class ContentFiles {
 public:
  static std::string packaged();
  static std::string working();
  static std::string temporary();

  static int version();  // of the working copy; 0: older than any other content
  static void version(int v);

  static bool copyPackaged();  // replaces the working copy, by the next two steps
  static bool copyPackagedToTemporary();
  static bool usePackaged();      // replaces the working copy by the temporary one, with the packaged version
  static bool copyToTemporary();  // copies the working copy, which must be closed
  static bool useTemporary();     // replaces the working copy by the temporary one
  static void discardTemporary();
};

}  // namespace quorbel
