#include "tutorial/overlay/Guide.h"

#include <cmath>

#include "core/ClipLibraryManager.h"
#include "core/Dimension.h"
#include "device/EventLoop.h"
#include "device/Worker.h"
#include "player/avatar/AvatarPainter.h"

namespace quorbel {

namespace {

// The eyes and the mouth are hers to change.
constexpr const char *BEFORE_FACE = "v3:2/5/2/24/4/", *AFTER_FACE = "/13/1/1/1|accessoire/29,veste/7,verre/3";
constexpr int OPEN = 9, SHUT = 13, WINKING = 7;
constexpr int LIPS = 1, LAUGH = 4, SMIRK = 10, POUT = 8;
constexpr struct {
  std::pair<int, int> still, speaking;
} FACES[] = {{{OPEN, LIPS}, {OPEN, LAUGH}},
             {{SHUT, LAUGH}, {SHUT, LIPS}},
             {{WINKING, SMIRK}, {WINKING, LAUGH}},
             {{OPEN, POUT}, {OPEN, LIPS}}};

constexpr double BELOW = 30;  // what is seen when she springs up
constexpr Rectangle FIGURE{0, 0, AvatarPainter::AVATAR_SIZE, Guide::HEIGHT + BELOW}, FACE{82, 72, 92, 112};
constexpr double SPEAKS = 1.1, SYLLABLE = 0.13, BLINKS_EVERY = 3.7, BLINK = 0.13;

}  // namespace

void Guide::build() {
  body_ = make<Sprite>();
  figure_ = make<Image>();
  face_ = make<Image>();
  face_->place(FACE.x, FACE.y);
  body_->addChildren(figure_, face_);
  body_->pivotX(FIGURE.width / 2);
  body_->pivotY(HEIGHT);
  body_->place(FIGURE.width / 2, HEIGHT);
  addChild(body_);
  addFrameListener({this, &Guide::onFrame});
}

void Guide::call() {
  ++visit_;
  time_ = speaking_ = 0;
  mood_ = SMILE;
  draw(FACES[SMILE].still, FIGURE, [this](const TexturePtr& drawn) { figure_->texture(drawn); });
}

void Guide::leave() {
  ++visit_;
  faces_.clear();
  figure_->texture(nullptr);
  face_->texture(nullptr);
}

void Guide::speak(Mood mood) {
  mood_ = mood;
  speaking_ = SPEAKS;
  for (const Face& face : {FACES[mood].still, FACES[mood].speaking, Face{SHUT, LIPS}}) {
    if (faces_.emplace(face, nullptr).second)
      draw(face, FACE, [this, face](const TexturePtr& drawn) { faces_[face] = drawn; });
  }
}

void Guide::draw(Face face, const Rectangle& part, std::function<void(const TexturePtr&)> done) {
  const auto library = ClipLibraryManager::getInstance().getLibrary("avatar");
  if (!library) return;
  const double scale = Dimension::stageScale();
  const Callback<const Bitmap&> arrived{this, [this, scale, done, visit = visit_](const Bitmap& drawn) {
                                          if (visit == visit_) done(Texture::fromBitmap(drawn, scale));
                                        }};
  const std::string avatar =
      BEFORE_FACE + std::to_string(face.first) + "/" + std::to_string(face.second) + AFTER_FACE;
  Worker::run([=] {
    const auto drawn = std::make_shared<const Bitmap>(AvatarPainter(*library, scale).standing(avatar, part));
    EventLoop::post([=] { arrived(*drawn); });
  });
}

void Guide::wear(Face face) {
  if (const auto drawn = faces_.find(face); drawn != faces_.end() && drawn->second)
    face_->texture(drawn->second);
}

void Guide::onFrame(double seconds) {
  constexpr int STEPS = 20;                       // a second: she breathes by less than a pixel
  if (!awake()) return wear(FACES[mood_].still);  // not with her eyes shut
  time_ += seconds;
  speaking_ = std::max(speaking_ - seconds, 0.0);
  if (!stirs(STEPS)) return;
  body_->scaleY(1 + 0.008 * std::sin(time_ * 2.4));
  body_->rotation(0.012 * std::sin(time_ * 1.3) + (speaking_ > 0 ? 0.02 * std::sin(speaking_ * 9) : 0));
  const bool opensMouth = speaking_ > 0 && int(speaking_ / SYLLABLE) % 2;
  const bool blinks = mood_ == SMILE && speaking_ <= 0 && std::fmod(time_, BLINKS_EVERY) < BLINK;
  wear(blinks ? Face{SHUT, LIPS} : opensMouth ? FACES[mood_].speaking : FACES[mood_].still);
}

}  // namespace quorbel
