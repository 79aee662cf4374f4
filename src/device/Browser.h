#pragma once

#include <SDL_misc.h>

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Whoever shows pages, mails and stores on this system. False: nobody does.
class Browser : public SystemService<Browser> {
 public:
  virtual bool open(const std::string& address) { return SDL_OpenURL(address.c_str()) == 0; }
};

}  // namespace quorbel
