#pragma once

#include <cstddef>

namespace quorbel {

// Somebody of the made-up social network with which the game is tried out.
struct NetworkPerson {
  const char *id, *first, *last;
  std::size_t face;  // a preset avatar
};

inline constexpr NetworkPerson NETWORK_PEOPLE[] = {
    {"alex", "Alex", "Martin", 0},         {"camille", "Camille", "Moreau", 7},
    {"hugo", "Hugo", "Bernard", 18},       {"lea", "Léa", "Petit", 5},
    {"karim", "Karim", "Benali", 4},       {"aicha", "Aïcha", "Diallo", 13},
    {"thomas", "Thomas", "Roux", 16},      {"ines", "Inès", "Garcia", 3},
    {"louis", "Louis", "Fontaine", 8},     {"manon", "Manon", "Girard", 9},
    {"nicolas", "Nicolas", "Lambert", 10}, {"sofia", "Sofia", "Rossi", 19},
    {"emile", "Émile", "Durand", 12},      {"jeanne", "Jeanne", "Faure", 15},
    {"omar", "Omar", "Haddad", 6},         {"chloe", "Chloé", "Mercier", 1},
    {"gabriel", "Gabriel", "Leroy", 14},   {"zoe", "Zoé", "Blanc", 11},
};

}  // namespace quorbel
