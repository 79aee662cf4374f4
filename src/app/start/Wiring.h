#pragma once

namespace quorbel {

// Fills in the functions by which subsystems ask for something from others that they don't know, because
// those stand above or beside them. The functions are in IdentityLinks, NewsLinks and TutorialLinks, or in
// the class that asks.
void wireSubsystems();

}  // namespace quorbel
