#pragma once

namespace quorbel {

// Colours of the panels with answers. CARRE_ followed by a colour is the name of a nine-slice picture; only
// grey has none.
struct TexturesEnum {
  static constexpr const char *LILAC = "lilac", *RED = "red", *ORANGE = "orange", *BLUE = "blue",
                              *GREEN = "green", *GREY = "grey", *CARRE_ = "carre_";
};

}  // namespace quorbel
