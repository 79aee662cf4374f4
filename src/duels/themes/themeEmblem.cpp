#include "duels/themes/themeEmblem.h"

namespace quorbel {

namespace {

constexpr struct {
  const char *word, *picture;
} EMBLEMS[] = {{"Géographie", "emblem_france"},  {"Révolution", "emblem_flag"},
               {"Histoire", "emblem_scroll"},    {"Rois", "emblem_crown"},
               {"Antiquité", "emblem_temple"},   {"Mythes", "emblem_temple"},
               {"Architecture", "emblem_arch"},  {"Moyen Âge", "emblem_castle"},
               {"Pays", "emblem_globe"},         {"Francophonie", "emblem_tricolour"},
               {"montagnes", "emblem_mountain"}, {"nature", "emblem_mountain"},
               {"Paris", "emblem_tower"},        {"chimie", "emblem_flask"},
               {"Corps", "emblem_heart"},        {"Inventions", "emblem_bulb"},
               {"Nombres", "emblem_numbers"},    {"Animaux", "emblem_paw"},
               {"jardins", "emblem_flower"},     {"Météo", "emblem_weather"},
               {"Littérature", "emblem_book"},   {"Contes", "emblem_wand"},
               {"Voyages", "emblem_wand"},       {"Langue", "emblem_letter"},
               {"Expressions", "emblem_speech"}, {"Peinture", "emblem_palette"},
               {"Cinéma", "emblem_clapper"},     {"Chanson", "emblem_microphone"},
               {"Musique", "emblem_music"},      {"Sport", "emblem_ball"},
               {"Jeux", "emblem_dice"},          {"Cuisine", "emblem_pot"},
               {"quotidienne", "emblem_house"},  {"Planètes", "emblem_planet"},
               {"spatiale", "emblem_rocket"},    {"Étoiles", "emblem_stars"},
               {"Fromages", "emblem_cheese"},    {"Pâtisserie", "emblem_cake"},
               {"Fruits", "emblem_apple"}};

}  // namespace

const char* themeEmblem(const std::string& theme) {
  for (const auto& [word, picture] : EMBLEMS) {
    if (theme.find(word) != std::string::npos) return picture;
  }
  return "emblem_question";
}

}  // namespace quorbel
