#pragma once

#include <string>
#include <vector>

#include "core/SheetLoan.h"

namespace quorbel {

// Holds the pictures that one game needs. They are loaded when the game starts, and given back when the
// player returns to the map.
class InGameTextureManager : public Object {
 public:
  static InGameTextureManager& inst();

  void clean() { asked_.clear(); }  // forgets what was asked for and isn't loaded yet
  void addTextureToLoad(const std::string& name) { asked_.push_back(name); }
  void addAtlasToLoad(const std::string& name) { asked_.push_back(name); }
  void load(Callback<> done = nullptr);                     // `done` comes at once if nothing is missing
  void unload(const std::vector<std::string>& names = {});  // without names: everything

 private:
  std::vector<std::string> asked_;
  std::shared_ptr<SheetLoan> loan_ = make<SheetLoan>();
};

}  // namespace quorbel
