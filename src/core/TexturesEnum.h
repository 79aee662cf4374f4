#pragma once

namespace quorbel {

// Colours of the answer panels: CARRE_ and a colour name a nine-slice picture, except for grey.
struct TexturesEnum {
  static constexpr const char *LILAC = "lilac", *RED = "red", *ORANGE = "orange", *BLUE = "blue",
                              *GREEN = "green", *GREY = "grey", *CARRE_ = "carre_";
};

}  // namespace quorbel
