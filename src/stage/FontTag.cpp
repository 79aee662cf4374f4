#include "stage/FontTag.h"

#include <algorithm>
#include <charconv>

namespace quorbel {

namespace {

constexpr double SMALLEST = 0.6, LARGEST = 2;

std::string_view attribute(std::string_view tag, std::string_view name) {
  const auto at = tag.find(name);
  if (at == tag.npos || at + name.size() + 2 > tag.size() || tag[at + name.size()] != '=') return {};
  const auto value = tag.substr(at + name.size() + 2);  // after the quote
  return value.substr(0, value.find(tag[at + name.size() + 1]));
}

std::optional<std::uint32_t> number(std::string_view text, int base) {
  std::uint32_t value = 0;
  const auto end = text.data() + text.size();
  const auto [read, error] = std::from_chars(text.data(), end, value, base);
  return error == std::errc() && read == end ? std::optional(value) : std::nullopt;
}

}  // namespace

FontTag FontTag::read(std::string_view tag, const FontTag& outer) {
  FontTag font = outer;
  if (const auto size = number(attribute(tag, "size"), 10))
    font.scale = std::clamp(*size / ORDINARY, SMALLEST, LARGEST);
  const auto color = attribute(tag, "color");
  if (color.size() == 7 && color[0] == '#')
    if (const auto rgb = number(color.substr(1), 16)) font.color = rgb;
  return font;
}

}  // namespace quorbel
