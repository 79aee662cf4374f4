#include "profile/form/TextEntry.h"

namespace quorbel {

void TextEntry::build() {
  FormEntry::build();
  addField(question_.placeholder, 0, ownBounds().width, question_.style);
}

FormEntry::Fault TextEntry::fault() {
  if (!question_.fault) return {};
  std::string answer = text();
  const std::string wrong = question_.fault(answer);
  text(answer);
  return {wrong};
}

}  // namespace quorbel
