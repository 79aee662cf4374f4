#pragma once

#include "stage/Image.h"

namespace quorbel {

class Sprite;
struct Emitter;

// What a part does when it was chosen, right or wrong. It keeps its place.
// Golden light beats behind it, ever brighter; it is returned. The smaller, the softer. Light added to a pale
// ground would be white on white: there it is gold that is laid on.
enum class Ground { DARK, PALE };
DisplayPtr shineAround(const DisplayObject& part, double seconds, Ground ground, double size = 1);
void stepBack(DisplayObject& part);                    // pale, once another was chosen
void shrinkAway(DisplayObject& part, double seconds);  // once it has nothing more to do
void comeBack(DisplayObject& part);                    // after either
// Gold stars fly out from behind it; a larger size has more of them, and they fly farther.
void celebrate(const DisplayObject& part, double size = 1);
void celebrateBehind(const DisplayObject& part, double size);  // and behind all that stands around it
// Such stars fly out once from a point of `parent`, above `index` of its children.
void throwStars(const Emitter& stars, Sprite& parent, int index, Point from, double seconds);
void shakeHead(DisplayObject& part);
void glint(const Image& part);  // a light runs over it, once

}  // namespace quorbel
