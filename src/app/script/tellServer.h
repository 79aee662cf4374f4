#pragma once

#include <string>

#include "core/Config.h"
#include "device/Http.h"

namespace quorbel {

// Tells the stand-in server what happens on its side: "WHAT JSON", see Backend::tell.
inline void tellServer(const std::string& what, Callback<const HttpReply&> done = {}) {
  const auto blank = what.find(' ');
  HttpRequest request;
  request.method = "POST";
  request.address = Config::server() + "/tell/" + what.substr(0, blank);
  if (blank != std::string::npos) request.body = what.substr(blank + 1);
  Http::send(request, std::move(done));
}

}  // namespace quorbel
