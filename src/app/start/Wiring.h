#pragma once

namespace quorbel {

// Answers what subsystems ask of those that stand above them, or beside them: they don't know those. What
// they ask stands in IdentityLinks, NewsLinks and TutorialLinks, or in the class that asks.
void wireSubsystems();

}  // namespace quorbel
