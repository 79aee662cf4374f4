#include "social/aboutOpponent.h"

#include <gtest/gtest.h>

#include "core/TextsEnum.h"

using namespace quorbel;

TEST(AboutOpponent, NoLineEndsBetweenTheNameAndTheWordBeforeIt) {
  EXPECT_EQ(aboutOpponent(TextsEnum::DEFI_ATTACK_WIN, "Luc"),
            "Vous avez pris la place de\u00A0<b>Luc</b> !\nVous remportez");
  EXPECT_EQ(aboutOpponent(TextsEnum::DEFI_ATTACK_WIN, "Alice"),
            "Vous avez pris la place d’<b>Alice</b> !\nVous remportez");
}
