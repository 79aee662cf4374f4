#pragma once

#include <cstdint>
#include <optional>
#include <string_view>

namespace quorbel {

// What a tag in a text changes, such as <font size="22" color="#AA28FF">. Size 18 is the size of the text
// field itself.
struct FontTag {
  static constexpr double ORDINARY = 18;
  double scale = 1;
  std::optional<std::uint32_t> color;

  // Reads a tag that stands inside another one. What it doesn't name is taken from `outer`.
  static FontTag read(std::string_view tag, const FontTag& outer);
};

}  // namespace quorbel
