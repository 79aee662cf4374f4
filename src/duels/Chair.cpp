/*
 * Shows the seat in silver or gold, with an optional shadow centred at its foot. state() sets
 * texture, size and the shadow's place together, and leaving the stage switches the seat back to
 * silver.
 */
#include "duels/Chair.h"

namespace quorbel {

void Chair::build() {
  seat_ = picture("chear");
  if (showShadow_) {
    shadow_ = picture("soft_disc");
    shadow_->color(0xC9D3DE);
    shadow_->width(427);
    shadow_->height(130);
    addChild(shadow_);
  }
  addChild(seat_);
  // The golden one is in memory for some duels only.
  addEventListener(REMOVED_FROM_STAGE, {this, [this] { state(STATE_SILVER); }});
}

void Chair::state(int v) {
  state_ = v;
  if (v != STATE_SILVER && v != STATE_GOLD) return;
  seat_->texture(textureNamed(v == STATE_GOLD ? "chear_gold" : "chear"));
  seat_->sizeToTexture();
  seat_->width(WIDTH);
  seat_->height(HEIGHT);
  if (shadow_) shadow_->place((WIDTH - shadow_->width()) / 2, HEIGHT - shadow_->height());
}

}  // namespace quorbel
