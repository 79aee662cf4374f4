#pragma once

#include "stage/Image.h"

namespace quorbel {

class Sprite;
struct Emitter;

// How parts of a screen react when one of them is chosen, and to a right or wrong answer.

// Lets golden light beat behind the part, ever brighter, and returns it. A smaller size is softer, too. On a
// pale ground added light would be white on white, so gold is laid on it instead.
enum class Ground { DARK, PALE };
DisplayPtr shineAround(const DisplayObject& part, double seconds, Ground ground, double size = 1);
void stepBack(DisplayObject& part);                    // makes it pale, as another part was chosen
void shrinkAway(DisplayObject& part, double seconds);  // when it isn't needed any more
void comeBack(DisplayObject& part);                    // ends either and makes it opaque again
// Lets gold stars fly out from behind the part. With a larger size there are more, and they fly farther.
void celebrate(const DisplayObject& part, double size = 1);
void celebrateBehind(const DisplayObject& part, double size);  // also from behind all that stands beside it
// Lets stars fly out once from a point of `parent`, above the first `index` of its children.
void throwStars(const Emitter& stars, Sprite& parent, int index, Point from, double seconds);
void shakeHead(DisplayObject& part);
void glint(const Image& part);  // a light runs over it once

}  // namespace quorbel
