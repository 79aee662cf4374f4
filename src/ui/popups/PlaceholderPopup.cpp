#include "ui/popups/PlaceholderPopup.h"

#include "core/TextsEnum.h"
#include "core/ViewRegistry.h"

namespace quorbel {

void PlaceholderPopup::add(std::initializer_list<const char*> names) {
  // Copied into a std::string, so that the factory keeps its own name after the list is gone.
  for (const std::string name : names)
    ViewRegistry::popup({.name = name, .make = [name] { return make<PlaceholderPopup>(name); }});
}

void PlaceholderPopup::fill(Column& content) {
  content.add(words(title_, styles::TEXT, WIDTH, 60));
  content.spring();
  content.add(button(TextsEnum::RETURN, 210, {this, &PlaceholderPopup::hide}));
}

}  // namespace quorbel
