#include "device/Random.h"

#include <random>

namespace quorbel {

namespace {

std::mt19937_64& source() {
  static std::mt19937_64 engine{std::random_device{}()};
  return engine;
}

}  // namespace

void Random::seed(std::uint64_t seed) { source().seed(seed); }

double Random::real() { return double(source()() >> 11) / double(1ull << 53); }

int Random::below(int count) { return count > 0 ? std::min(int(real() * count), count - 1) : 0; }

}  // namespace quorbel
