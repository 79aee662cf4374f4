#pragma once

#include <SDL_misc.h>

#include <string>

#include "device/SystemService.h"

namespace quorbel {

// Opens web pages, mails and store pages in the system's own programs. open() returns false if there is no
// program for them.
class Browser : public SystemService<Browser> {
 public:
  virtual bool open(const std::string& address) { return SDL_OpenURL(address.c_str()) == 0; }
};

}  // namespace quorbel
