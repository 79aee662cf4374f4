#pragma once

#include <map>
#include <memory>
#include <string>

#include "stage/clips/Clip.h"

namespace quorbel {

// A packaged library of vector clips. The file is text, one word or number after the other (see the reader);
// a symbol only uses symbols written before it, so a library can hold no ring.
class ClipLibrary {
 public:
  // Nothing when the text is no library or is damaged.
  static std::shared_ptr<const ClipLibrary> parse(const std::string& text);

  std::unique_ptr<Clip> create(const std::string& symbol) const;  // none when there is no such symbol

 private:
  std::map<std::string, std::shared_ptr<const ClipSymbol>, std::less<>> symbols_;
};

}  // namespace quorbel
