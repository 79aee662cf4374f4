#pragma once

#include <cstdint>
#include <string>

#include <pugixml.hpp>

namespace quorbel::avatar {

// An attribute, or the property of that name in `style`, where drawing programs like to put it.
std::string property(const pugi::xml_node& element, const char* name);

std::uint32_t readColor(const std::string& text);  // #rgb, #rrggbb, black, white; 24 bits

// What an SVG element hands on to the elements inside it.
struct Style {
  std::string fill = "#000", stroke = "none", color = "#000";
  double strokeWidth = 1, opacity = 1, fillOpacity = 1, strokeOpacity = 1;

  Style inside(const pugi::xml_node& element) const;
};

}  // namespace quorbel::avatar
