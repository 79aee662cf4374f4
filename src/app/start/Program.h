#pragma once

#include <functional>

#include "app/MainLoop.h"
#include "app/start/QUORBEL_Mobile.h"

namespace quorbel {

// Opens the machine, lets `play` use it, and closes it again. Returns the program's exit status.
int runProgram(const Options& options, const std::function<int(MainLoop&)>& play);

std::shared_ptr<QUORBEL_Mobile> startGame(const Options& options, MainLoop& loop);

}  // namespace quorbel
