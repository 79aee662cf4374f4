#pragma once

#include <cstdint>

namespace quorbel {

// Names of the fonts that text fields ask for, and the two common text colours.
struct FontsEnum {
  static constexpr const char* DINPro_Regular = "DINPro-Regular";
  static constexpr const char* DINPro_Medium = "DINPro-Medium";
  static constexpr const char* DINPro_Bold = "DINPro-Bold";
  static constexpr const char* DINAlternate_Medium = "DINAlternate-Medium";
  static constexpr const char* DINAlternate_Bold = "DINAlternate-Bold";
  static constexpr const char* DINAlternate_RegularTTF = "DIN-RegularAlternateTTF";
  static constexpr const char* DINAlternate_BoldCFF = "DINAlternate-BoldCFF";
  static constexpr const char* DINAlternate_device = "DIN Alternate";
  static constexpr const char* CandiceFontName = "Candice";
  static constexpr const char* NEWS_FONT = "DIN";
  static constexpr const char* DINAlternate_Regular = "DIN-RegularAlternate";
  static constexpr const char* CandiceBMP = "CandiceBMP";
  static constexpr const char* DINAlternate_BoldBMPBlured = "DINAlternate-BoldBMPBlured";
  static constexpr std::uint32_t FB_POPUP_TEXT_COLOR = 0x3D5A98;
  static constexpr std::uint32_t MAIN_POPUP_TEXT_COLOR = 0xAA28FF;
};

}  // namespace quorbel
