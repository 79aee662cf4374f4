/*
 * Draws the guide from separate pictures and moves them by mood. build() creates every face and
 * arm once, and later only their visibility changes. speak() picks a pose and notes the angles
 * from which to start; onFrame() then blends towards that pose, moves the mouth for a while, and
 * lets her breathe and blink. time_ drives the steady motions, while spoken_ counts from the
 * latest message.
 */
#include "tutorial/overlay/Guide.h"

#include <cmath>

#include "ui/motion/CustomTransition.h"

namespace quorbel {

namespace {

// Where each picture's upper left corner lies in the drawing that they share.
struct Part {
  const char* picture;
  Point at;
};
constexpr Point EYES{46, 84}, MOUTH{65, 138};
constexpr Part FACES[] = {{"hostess_eyes_open", EYES},    {"hostess_eyes_joy", EYES},
                          {"hostess_eyes_wink", EYES},    {"hostess_eyes_sorry", EYES},
                          {"hostess_eyes_shut", EYES},    {"hostess_mouth_smile", MOUTH},
                          {"hostess_mouth_laugh", MOUTH}, {"hostess_mouth_talk", MOUTH},
                          {"hostess_mouth_smirk", MOUTH}, {"hostess_mouth_pout", MOUTH}};
constexpr Part ARMS[] = {{"hostess_arm_explain", {101, 151}},
                         {"hostess_arm_wave", {128, 10}},
                         {"hostess_arm_point", {128, 10}},
                         {"hostess_arm_sorry", {60, 190}}};

constexpr Point WAIST{87, Guide::HEIGHT}, NECK{87, 178}, SHOULDER{136, 221}, ELBOW{150, 262};

// By mood. The hand turns around its joint: it comes from `from`, and moves while she speaks.
constexpr struct {
  // Rows are fetched as POSES[mood], so their order must match that of the Mood values.
  const char *eyes, *mouth, *arm;
  Point joint;
  double tilt, from, waves;  // radians
} POSES[] = {
    {"hostess_eyes_open", "hostess_mouth_smile", "hostess_arm_explain", ELBOW, 0.02, 0.6, 0.05},
    {"hostess_eyes_joy", "hostess_mouth_laugh", "hostess_arm_wave", SHOULDER, -0.06, 0.5, 0.12},
    {"hostess_eyes_wink", "hostess_mouth_smirk", "hostess_arm_point", SHOULDER, 0.07, 0.4, 0.03},
    {"hostess_eyes_sorry", "hostess_mouth_pout", "hostess_arm_sorry", ELBOW, 0.09, 0.3, 0},
};

constexpr double SPEAKS = 1.4, SYLLABLE = 0.13, MOVES = 0.45, BLINKS_EVERY = 3.7, BLINK = 0.13;

// What is added to the part turns around that point.
void hinge(Sprite& part, Point at) {
  // Pivot and position are the same point, so children keep the coordinates of the shared drawing,
  // however often the joint changes.
  part.pivotX(at.x);
  part.pivotY(at.y);
  part.place(at.x, at.y);
}

}  // namespace

ImagePtr Guide::add(const SpritePtr& to, const char* name, Point at) {
  auto made = picture(name);
  made->place(at.x, at.y);
  to->addChild(made);
  return made;
}

void Guide::build() {
  for (SpritePtr* part : {&body_, &head_, &hand_}) *part = make<Sprite>();
  hinge(*body_, WAIST);
  hinge(*head_, NECK);
  add(body_, "hostess_body", {0, 158});
  add(head_, "hostess_head", {0, 0});
  body_->addChild(head_);
  // Added after the head and before the hand, because later children lie in front.
  add(body_, "hostess_microphone", {0, 156});
  body_->addChild(hand_);
  addChild(body_);
  for (const auto& [name, at] : FACES) faces_[name] = add(head_, name, at);
  for (const auto& [name, at] : ARMS) arms_[name] = add(hand_, name, at);
  call();
  addFrameListener({this, &Guide::onFrame});
}

void Guide::call() {
  time_ = 0;
  speak(GLAD);
  // speak() has just set this to 0. At 1.4 both moves and speaks are false, so she takes the pose
  // without gesture or talk.
  spoken_ = SPEAKS;  // she says nothing yet
}

void Guide::speak(Mood mood) {
  // The head sets out from its present angle, so a new message doesn't make it jump.
  tilt_ = head_->rotation();
  // Must be read before mood_ changes. In the same mood the hand goes on from where it is; in
  // another it starts at that pose's own angle.
  raised_ = mood == mood_ ? hand_->rotation() : POSES[mood].from;
  mood_ = mood;
  spoken_ = 0;
  hinge(*hand_, POSES[mood].joint);
  for (const auto& [name, arm] : arms_) arm->visible(name == POSES[mood].arm);
  wear(POSES[mood].eyes, POSES[mood].mouth);
}

void Guide::wear(const char* eyes, const char* mouth) {
  for (const auto& [name, part] : faces_) part->visible(name == eyes || name == mouth);
}

void Guide::onFrame(double seconds) {
  const auto& pose = POSES[mood_];
  // She may have stopped in the middle of a blink or a syllable, so the resting face is put back.
  if (!awake()) return wear(pose.eyes, pose.mouth);  // not with her eyes shut
  constexpr int STEPS = 20;                          // a second: she breathes by less than a pixel
  time_ += seconds;
  spoken_ += seconds;
  const bool moves = spoken_ < MOVES, speaks = spoken_ < SPEAKS;
  // The gesture is drawn on every frame, but afterwards stirs() decides which frames count. The
  // clocks have already advanced, so skipped frames lose no time.
  if (!moves && !stirs(STEPS)) return;
  const double way = moves ? CustomTransition::lightEasyOutBack(spoken_ / MOVES) : 1;
  // Falls from 1 to 0 over 1.4 seconds, so the nodding and waving die away; at 0.7 seconds they
  // are half as strong.
  const double fading = speaks ? 1 - spoken_ / SPEAKS : 0;
  body_->scaleY(1 + 0.008 * std::sin(time_ * 2.4));
  head_->rotation(std::lerp(tilt_, pose.tilt, way) + 0.012 * std::sin(time_ * 1.3) +
                  0.03 * fading * std::sin(spoken_ * 9));
  hand_->rotation((1 - way) * raised_ + pose.waves * fading * std::sin(spoken_ * 13));
  // Odd syllables open the mouth: shut until 0.13 seconds, open until 0.26, then shut again.
  const bool opensMouth = speaks && int(spoken_ / SYLLABLE) % 2;
  // She blinks only in the SMILE mood and when not speaking, for 0.13 seconds in every 3.7.
  const bool blinks = mood_ == SMILE && !speaks && std::fmod(time_, BLINKS_EVERY) < BLINK;
  wear(blinks ? "hostess_eyes_shut" : pose.eyes, opensMouth ? "hostess_mouth_talk" : pose.mouth);
}

}  // namespace quorbel
