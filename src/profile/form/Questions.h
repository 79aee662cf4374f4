#pragma once

#include "profile/form/TextEntry.h"

namespace quorbel {

// What the game asks its players about themselves.
namespace questions {
TextEntry::Question name();
TextEntry::Question gender();
TextEntry::Question city();
TextEntry::Question email();
}  // namespace questions

}  // namespace quorbel
