#include "duels/themes/themeEmblem.h"

namespace quorbel {

namespace {

constexpr struct {
  const char *word, *picture;
} EMBLEMS[] = {
    {"Géographie", "theme_globe"},   {"Révolution", "theme_flag"},    {"Histoire", "theme_crown"},
    {"Rois", "theme_crown"},         {"Antiquité", "theme_temple"},   {"Mythes", "theme_temple"},
    {"monuments", "theme_temple"},   {"Moyen Âge", "theme_castle"},   {"Pays", "theme_globe"},
    {"Francophonie", "theme_globe"}, {"montagnes", "theme_mountain"}, {"nature", "theme_mountain"},
    {"Paris", "theme_tower"},        {"chimie", "theme_flask"},       {"Corps", "theme_heart"},
    {"Inventions", "theme_bulb"},    {"Nombres", "theme_numbers"},    {"Animaux", "theme_paw"},
    {"jardins", "theme_flower"},     {"Météo", "theme_weather"},      {"Littérature", "theme_book"},
    {"Contes", "theme_wand"},        {"Voyages", "theme_wand"},       {"Langue", "theme_speech"},
    {"Expressions", "theme_speech"}, {"Peinture", "theme_palette"},   {"Cinéma", "theme_clapper"},
    {"Chanson", "theme_music"},      {"Musique", "theme_music"},      {"Sport", "theme_ball"},
    {"Jeux", "theme_dice"},          {"Cuisine", "theme_pot"},        {"quotidienne", "theme_house"},
    {"Planètes", "theme_planet"},    {"spatiale", "theme_rocket"},    {"Étoiles", "theme_stars"},
    {"Fromages", "theme_cheese"},    {"Pâtisserie", "theme_cake"},    {"Fruits", "theme_apple"}};

}  // namespace

const char* themeEmblem(const std::string& theme) {
  for (const auto& [word, picture] : EMBLEMS) {
    if (theme.find(word) != std::string::npos) return picture;
  }
  return "theme_question";
}

}  // namespace quorbel
