/*
 * Holds the table of ordinary people from which DevelopmentNetwork takes its accounts and friends.
 * An id serves as the key for looking somebody up and is also what a login stores.
 */
#pragma once

namespace quorbel {

// A made-up person in the DevelopmentNetwork. His avatar is one that players can't choose, so that nobody
// else looks like him.
struct NetworkPerson {
  // The entries fill these fields by position. None may be null, because strings are built from
  // them; a missing name is "".
  const char *id, *first, *last, *avatar;
};

// Ids must be unique, here and among the strange people, since a search stops at the first match.
// Keep "alex", the account used until another is chosen. If an id is renamed, a login stored under
// it no longer finds anybody.
inline constexpr NetworkPerson NETWORK_PEOPLE[] = {
    {"alex", "Alex", "Martin", "v3:1/4/3/10/2/3/5/8/1/9/1|"},
    {"camille", "Camille", "Moreau", "v3:2/3/3/12/4/9/8/15/4/10/1|"},
    {"hugo", "Hugo", "Bernard", "v3:1/2/3/24/3/1/10/22/15/6/21|"},
    {"lea", "Léa", "Petit", "v3:2/6/1/20/5/1/5/50/1/15/1|"},
    {"karim", "Karim", "Benali", "v3:1/7/5/15/1/10/2/38/61/11/6|"},
    {"aicha", "Aïcha", "Diallo", "v3:2/1/7/24/1/17/4/32/14/7/1|"},
    {"thomas", "Thomas", "Roux", "v3:1/3/1/19/4/8/12/20/17/12/5|"},
    {"ines", "Inès", "Garcia", "v3:2/2/5/16/2/14/13/10/15/11/1|"},
    {"louis", "Louis", "Fontaine", "v3:1/8/3/18/7/6/5/44/20/61/50|"},
    {"manon", "Manon", "Girard", "v3:2/5/3/18/4/2/6/36/2/19/1|"},
    {"nicolas", "Nicolas", "Lambert", "v3:1/1/2/24/2/5/11/17/5/11/1|"},
    {"sofia", "Sofia", "Rossi", "v3:2/3/5/22/1/3/10/61/4/59/1|"},
    {"emile", "Émile", "Durand", "v3:1/4/1/6/7/12/1/3/14/60/61|"},
    {"jeanne", "Jeanne", "Faure", "v3:2/8/3/14/7/5/1/19/7/7/1|"},
    {"omar", "Omar", "Haddad", "v3:1/2/7/21/1/9/14/26/30/9/21|"},
    {"chloe", "Chloé", "Mercier", "v3:2/6/2/10/8/8/19/26/16/60/1|"},
    {"gabriel", "Gabriel", "Leroy", "v3:1/7/6/12/10/2/13/50/59/12/1|"},
    {"zoe", "Zoé", "Blanc", "v3:2/7/1/3/3/6/7/44/8/8/1|"},
};

}  // namespace quorbel
