#pragma once

#include <cstdint>
#include <optional>
#include <string_view>

namespace quorbel {

// What <font size="22" color="#AA28FF"> asks for. Text of the size 18 is as large as the field's own.
struct FontTag {
  static constexpr double ORDINARY = 18;
  double scale = 1;
  std::optional<std::uint32_t> color;

  // Within `outer`: what the tag doesn't name stays.
  static FontTag read(std::string_view tag, const FontTag& outer);
};

}  // namespace quorbel
