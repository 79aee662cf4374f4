/*
 * Reads drawing properties from SVG elements and works out what holds inside them. Style::inside
 * copies the outer style and lets the element's own values replace it, so a property that is
 * absent is inherited.
 */
#include "Style.h"

#include <cstdlib>
#include <stdexcept>

namespace quorbel::avatar {

std::string property(const pugi::xml_node& element, const char* name) {
  // The added semicolon lets the first property match like the others, and a name matches only as
  // a whole: "color" is not found in "stop-color:red".
  const std::string style = ";" + std::string(element.attribute("style").value());
  const std::size_t found = style.find(";" + std::string(name) + ":");
  if (found == std::string::npos) return element.attribute(name).value();
  const std::size_t start = style.find(':', found) + 1;
  return style.substr(start, style.find(';', start) - start);
}

std::uint32_t readColor(const std::string& text) {
  if (text == "white") return 0xFFFFFF;
  if (text == "black") return 0;
  // Each digit is doubled, so #f80 is read as #ff8800.
  if (text.size() == 4 && text[0] == '#')
    return readColor({'#', text[1], text[1], text[2], text[2], text[3], text[3]});
  char* end = nullptr;
  const unsigned long value =
      text.size() == 7 && text[0] == '#' ? std::strtoul(text.c_str() + 1, &end, 16) : 0;
  // end is still null when the form is wrong, and points at the offending character when a digit
  // is not hexadecimal.
  if (!end || *end) throw std::runtime_error("unknown colour \"" + text + "\"");
  return static_cast<std::uint32_t>(value);
}

Style Style::inside(const pugi::xml_node& element) const {
  Style style = *this;
  auto text = [&](const char* name, std::string& value) {
    if (std::string own = property(element, name); !own.empty()) value = own;
  };
  auto number = [&](const char* name, double& value) {
    if (std::string own = property(element, name); !own.empty()) value = std::strtod(own.c_str(), nullptr);
  };
  text("color", style.color);
  text("fill", style.fill);
  text("stroke", style.stroke);
  number("stroke-width", style.strokeWidth);
  number("fill-opacity", style.fillOpacity);
  number("stroke-opacity", style.strokeOpacity);
  // Opacity is multiplied instead of replaced: .5 inside .5 gives .25.
  double own = 1;
  number("opacity", own);
  style.opacity *= own;
  // The colour is that of the element which says currentColor, or of the one it comes from.
  if (style.fill == "currentColor") style.fill = style.color;
  if (style.stroke == "currentColor") style.stroke = style.color;
  return style;
}

}  // namespace quorbel::avatar
