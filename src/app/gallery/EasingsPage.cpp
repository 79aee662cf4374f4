/*
 * Shows each named easing as a drawn curve with a ball beside it that moves by the same easing.
 * showEasings() asks moving() for one sample per name and hands them to the page row by row. Curve
 * and ball both take their heights from yOf(), so the ball starts level with the lower guide line
 * and ends level with the upper one.
 */
#include <cairo.h>

#include "app/gallery/GalleryPage.h"
#include "core/Dimension.h"
#include "stage/Easing.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr double WIDTH = 104, HEIGHT = 120, BALL = 16;
constexpr double LOWEST = -0.25, HIGHEST = 1.75;  // where the curves reach

// Turns an eased value into a y that grows downwards: 1.75 gives 0, 1 gives 45, 0 gives 105 and
// -0.25 gives 120. The room beyond 0 and 1 is for easings that overshoot.
double yOf(double value) { return HEIGHT * (HIGHEST - value) / (HIGHEST - LOWEST); }

TexturePtr curve(Easing ease) {
  const double scale = Dimension::stageScale();
  Bitmap bitmap(int(WIDTH * scale), int(HEIGHT * scale));
  bitmap.draw([&](cairo_t* cairo) {
    // The bitmap is sized in scaled pixels; this lets the drawing below go on in units of WIDTH
    // and HEIGHT.
    cairo_scale(cairo, scale, scale);
    cairo_set_source_rgb(cairo, 0.91, 0.84, 1);
    for (double line : {0.0, 1.0}) {
      cairo_move_to(cairo, 0, yOf(line));
      cairo_line_to(cairo, WIDTH, yOf(line));
    }
    cairo_stroke(cairo);
    cairo_set_source_rgb(cairo, 0.67, 0.16, 1);
    cairo_set_line_width(cairo, 3);
    // Stroking has emptied the path, and cairo treats a line_to without a current point as a
    // move_to, so x = 0 needs no special case.
    for (int x = 0; x <= int(WIDTH); ++x) cairo_line_to(cairo, x, yOf(ease(x / WIDTH)));
    cairo_stroke(cairo);
  });
  return Texture::fromBitmap(bitmap, scale);
}

// The curve, and a ball that moves by it.
SpritePtr moving(const char* name) {
  auto sample = make<Sprite>();
  auto graph = make<Image>(curve(easing(name)));
  auto ball = picture("avatar_background");
  ball->color(0xFAAF42);
  ball->scale(BALL / ball->width());
  ball->x(WIDTH + 2);
  auto run = [ball = ball.get(), name] {
    // Puts the ball back at the start before each run. Taking off half its size sets its centre on
    // the line: y goes from 97 to 37.
    ball->y(yOf(0) - BALL / 2);
    Stage::current()->clock()->tween(ball, 1.2, name)->y(yOf(1) - BALL / 2);
  };
  auto call = Stage::current()->clock()->delayCall({sample.get(), run}, 2, 0);
  // The delayed call belongs to the clock, not to the sample, so it is cancelled when the sample
  // leaves the stage.
  sample->addEventListener(DisplayObject::REMOVED_FROM_STAGE, {sample.get(), [call] { call->cancel(); }});
  run();
  sample->addChild(graph);
  sample->addChild(ball);
  return sample;
}

}  // namespace

void showEasings(GalleryPage& page) {
  const char* names[][4] = {
      {"linear", "easeIn", "easeOut", "easeInOut"},
      {"easeInBack", "easeOutBack", "lightEasyOutBack", "heavyEasyOutBack"},
      {"easeOutElastic", "veryEaseOutElastic", "lightEaseOutElastic", "quorbelEaseOutElastic"},
      {"customEaseInOut", "transitionColor"}};
  for (const auto& line : names) {
    std::vector<GalleryPage::Sample> samples;
    for (const char* name : line) {
      // The last row names two easings; the rest of its four places are null and are skipped.
      if (name) samples.push_back({moving(name), name});
    }
    page.row(samples);
  }
}

}  // namespace quorbel
