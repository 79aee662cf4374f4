#include "device/Adverts.h"

namespace quorbel {

namespace {
std::unique_ptr<Adverts> adverts = std::make_unique<Adverts>();
}

Adverts& Adverts::inst() { return *adverts; }
void Adverts::use(std::unique_ptr<Adverts> other) { adverts = std::move(other); }

}  // namespace quorbel
