#include "stage/gpu/Shader.h"

#include <SDL_opengles2.h>

#include <algorithm>
#include <vector>

namespace quorbel {

namespace {

const char* VERTEX_SHADER = R"(
attribute vec2 place;
attribute vec2 coordinate;
attribute vec4 color;
uniform vec2 stage;
varying vec2 uv;
varying vec2 point;
varying lowp vec4 tint;
void main() {
  uv = coordinate;
  point = place;
  tint = color;
  gl_Position = vec4(place.x / stage.x * 2.0 - 1.0, 1.0 - place.y / stage.y * 2.0, 0.0, 1.0);
})";

// The shaders below begin with this and with one way to read a texture, in the order of Texel. Of a picture
// that is shown much smaller than it is, one point would miss thin lines: sixteen, spread over the pixel, see
// them. Not every phone's card has highp for pixels.
const char* FRAGMENT_HEAD = R"(
#extension GL_OES_standard_derivatives : enable
#ifdef GL_FRAGMENT_PRECISION_HIGH
#define FINE highp
#else
#define FINE mediump
#endif
precision mediump float;
uniform sampler2D picture;
varying FINE vec2 uv;
varying lowp vec4 tint;
)";
const char* TEXEL[] = {"lowp vec4 texel() { return texture2D(picture, uv); }",
                       "lowp vec4 texel() { return vec4(texture2D(picture, uv).a); }", R"(
#ifdef GL_OES_standard_derivatives
vec4 texel() {
  FINE vec2 x = dFdx(uv) / 4.0, y = dFdy(uv) / 4.0;
  vec4 sum = vec4(0.0);
  for (int i = 0; i < 16; ++i)
    sum += texture2D(picture, uv + (mod(float(i), 4.0) - 1.5) * x + (floor(float(i) / 4.0) - 1.5) * y);
  return sum / 16.0;
}
#else
lowp vec4 texel() { return texture2D(picture, uv); }
#endif
)"};

// Nearly everything is drawn as it is.
const char* PLAIN_SHADER = R"(
void main() {
  gl_FragColor = texel() * tint;
})";

// Pixels are premultiplied: an offset of the filter counts by their alpha, so it stands in the fourth column.
// The hole goes into the dark over `edge` points up to its radius; without a hole that is -1.
const char* FILTER_SHADER = R"(
uniform mat4 matrix;
uniform FINE vec4 hole;
uniform FINE vec2 radius;  // and edge
varying FINE vec2 point;
void main() {
  float outside = length(max(abs(point - hole.xy) - hole.zw, 0.0)) - radius.x;
  gl_FragColor = matrix * texel() * tint * smoothstep(-radius.y, 0.0, outside);
})";

GLuint compile(GLenum kind, const std::vector<const char*>& sources, std::string* error) {
  const GLuint shader = glCreateShader(kind);
  glShaderSource(shader, GLsizei(sources.size()), sources.data(), nullptr);
  glCompileShader(shader);
  GLint done = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &done);
  if (!done) {
    char text[512] = "";
    glGetShaderInfoLog(shader, sizeof text, nullptr, text);
    *error = text;
  }
  return shader;
}

}  // namespace

bool Shader::link(bool hasFilter, Texel texel, std::string* error) {
  const char* fragment = hasFilter ? FILTER_SHADER : PLAIN_SHADER;
  const GLuint program = program_ = glCreateProgram();
  glAttachShader(program, compile(GL_VERTEX_SHADER, {VERTEX_SHADER}, error));
  glAttachShader(program, compile(GL_FRAGMENT_SHADER, {FRAGMENT_HEAD, TEXEL[int(texel)], fragment}, error));
  glBindAttribLocation(program, 0, "place");
  glBindAttribLocation(program, 1, "coordinate");
  glBindAttribLocation(program, 2, "color");
  glLinkProgram(program);
  GLint linked = 0;
  glGetProgramiv(program, GL_LINK_STATUS, &linked);
  stage_ = glGetUniformLocation(program, "stage");
  matrix_ = glGetUniformLocation(program, "matrix");
  hole_ = glGetUniformLocation(program, "hole");
  radius_ = glGetUniformLocation(program, "radius");
  return linked;
}

void Shader::use(double stageWidth, double stageHeight) const {
  glUseProgram(program_);
  glUniform2f(stage_, float(stageWidth), float(stageHeight));
}

void Shader::filter(const Filter& filter) const {
  float columns[16] = {1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1};
  float hole[6] = {0, 0, 0, 0, -1, 1};
  if (filter.kind == Filter::Kind::Matrix || filter.kind == Filter::Kind::Fill) {
    for (int row = 0; row < 4; ++row) {
      for (int column = 0; column < 4; ++column)
        columns[column * 4 + row] = filter.values[std::size_t(row * 5 + column)];
      columns[12 + row] += filter.values[std::size_t(row * 5 + 4)];
    }
  } else if (filter.kind == Filter::Kind::Hole) {
    std::copy_n(filter.values.begin(), 6, hole);
  }
  glUniformMatrix4fv(matrix_, 1, GL_FALSE, columns);
  glUniform4fv(hole_, 1, hole);
  glUniform2f(radius_, hole[4], hole[5]);
}

}  // namespace quorbel
