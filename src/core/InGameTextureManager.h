#pragma once

#include <string>
#include <vector>

#include "core/SheetLoan.h"

namespace quorbel {

// The pictures of one game: taken when it starts, given back when the player goes back to the map.
class InGameTextureManager : public Object {
 public:
  static InGameTextureManager& inst();

  void clean() { asked_.clear(); }  // forgets what was asked for and isn't loaded yet
  void addTextureToLoad(const std::string& name) { asked_.push_back(name); }
  void addAtlasToLoad(const std::string& name) { asked_.push_back(name); }
  void load(Callback<> done = nullptr);                     // at once when nothing is missing
  void unload(const std::vector<std::string>& names = {});  // none: all

 private:
  std::vector<std::string> asked_;
  std::shared_ptr<SheetLoan> loan_ = make<SheetLoan>();
};

}  // namespace quorbel
