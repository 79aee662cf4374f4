#pragma once

#include <map>
#include <memory>
#include <string>

#include "stage/clips/Clip.h"

namespace quorbel {

// A packaged file with vector animations; ClipLibrary.cpp explains its format. A symbol can only use symbols
// that stand before it in the file, so none can contain itself.
class ClipLibrary {
 public:
  // Returns null if the text is no library or is damaged.
  static std::shared_ptr<const ClipLibrary> parse(const std::string& text);

  std::unique_ptr<Clip> create(const std::string& symbol) const;  // null if there is no such symbol

 private:
  std::map<std::string, std::shared_ptr<const ClipSymbol>, std::less<>> symbols_;
};

}  // namespace quorbel
