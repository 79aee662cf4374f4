#include "stage/gpu/Gpu.h"

#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>

#include <algorithm>
#include <cstddef>
#include <cstring>

#include "device/Clock.h"

namespace quorbel {

namespace {

constexpr int MAX_QUADS = 2048;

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

// Pixels are premultiplied: an offset of the filter counts by their alpha, so it stands in the fourth column.
const char* FRAGMENT_SHADER = R"(
precision mediump float;
uniform sampler2D picture;
uniform mat4 filter;
uniform highp vec3 hole;
varying vec2 uv;
varying vec2 point;
varying lowp vec4 tint;
void main() {
  gl_FragColor = filter * texture2D(picture, uv) * tint;
  if (hole.z > 0.0 && distance(point, hole.xy) < hole.z) gl_FragColor = vec4(0.0);
})";

GLuint program = 0, buffer = 0, indices = 0;
GLint stageUniform = 0, filterUniform = 0, holeUniform = 0;
double stageWidth = 1, stageHeight = 1;
int screenWidth = 1, screenHeight = 1;
std::size_t bytesHeld = 0;
bool blueFirst = false;  // the card takes pixels as Cairo draws them

double drawTime = 0;

struct Measured {
  const double began = Clock::workTime();
  ~Measured() { drawTime += Clock::workTime() - began; }
};

GLuint compile(GLenum kind, const char* source, std::string* error) {
  const GLuint shader = glCreateShader(kind);
  glShaderSource(shader, 1, &source, nullptr);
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

void useFilter(const Filter& filter) {
  float columns[16] = {1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1};
  float hole[3] = {0, 0, -1};
  if (filter.kind == Filter::Kind::Matrix || filter.kind == Filter::Kind::Fill) {
    for (int row = 0; row < 4; ++row) {
      for (int column = 0; column < 4; ++column)
        columns[column * 4 + row] = filter.values[std::size_t(row * 5 + column)];
      columns[12 + row] += filter.values[std::size_t(row * 5 + 4)];
    }
  } else if (filter.kind == Filter::Kind::Hole) {
    std::copy_n(filter.values.begin(), 3, hole);
  }
  glUniformMatrix4fv(filterUniform, 1, GL_FALSE, columns);
  glUniform3fv(holeUniform, 1, hole);
}

}  // namespace

GpuTexture::GpuTexture(unsigned id, int width, int height) : id(id), width(width), height(height) {
  bytesHeld += std::size_t(width) * std::size_t(height) * 4;
}

GpuTexture::~GpuTexture() {
  bytesHeld -= std::size_t(width) * std::size_t(height) * 4;
  if (program) glDeleteTextures(1, &id);
}

bool Gpu::start(std::string* error) {
  error->clear();
  program = glCreateProgram();
  glAttachShader(program, compile(GL_VERTEX_SHADER, VERTEX_SHADER, error));
  glAttachShader(program, compile(GL_FRAGMENT_SHADER, FRAGMENT_SHADER, error));
  glBindAttribLocation(program, 0, "place");
  glBindAttribLocation(program, 1, "coordinate");
  glBindAttribLocation(program, 2, "color");
  glLinkProgram(program);
  GLint linked = 0;
  glGetProgramiv(program, GL_LINK_STATUS, &linked);
  if (!linked) return false;
  glUseProgram(program);
  const auto* extensions = reinterpret_cast<const char*>(glGetString(GL_EXTENSIONS));
  blueFirst = extensions && std::strstr(extensions, "GL_EXT_texture_format_BGRA8888");
  stageUniform = glGetUniformLocation(program, "stage");
  filterUniform = glGetUniformLocation(program, "filter");
  holeUniform = glGetUniformLocation(program, "hole");

  std::vector<GLushort> order;
  for (int quad = 0; quad < MAX_QUADS; ++quad) {
    for (int corner : {0, 1, 2, 1, 3, 2}) order.push_back(GLushort(quad * 4 + corner));
  }
  glGenBuffers(1, &indices);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(order.size() * sizeof(GLushort)), order.data(),
               GL_STATIC_DRAW);
  glGenBuffers(1, &buffer);
  glBindBuffer(GL_ARRAY_BUFFER, buffer);
  auto offset = [](std::size_t at) { return reinterpret_cast<const void*>(at); };
  glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), offset(offsetof(Vertex, x)));
  glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), offset(offsetof(Vertex, u)));
  glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Vertex), offset(offsetof(Vertex, r)));
  for (GLuint attribute : {0u, 1u, 2u}) glEnableVertexAttribArray(attribute);
  glEnable(GL_BLEND);
  glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  return true;
}

void Gpu::stop() { program = 0; }  // the context goes with the window

int Gpu::largestTexture() {
  GLint size = 0;
  glGetIntegerv(GL_MAX_TEXTURE_SIZE, &size);
  return size;
}

std::shared_ptr<GpuTexture> Gpu::upload(const Bitmap& bitmap, bool repeat) {
  GLuint id = 0;
  glGenTextures(1, &id);
  glBindTexture(GL_TEXTURE_2D, id);
  const GLint wrap = repeat ? GL_REPEAT : GL_CLAMP_TO_EDGE;
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, wrap);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, wrap);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  const auto send = [&](GLenum order, const void* pixels) {
    glTexImage2D(GL_TEXTURE_2D, 0, GLint(order), bitmap.width(), bitmap.height(), 0, order, GL_UNSIGNED_BYTE,
                 pixels);
  };
  if (blueFirst) {
    send(GL_BGRA_EXT, bitmap.pixels());
  } else {
    const auto count = std::size_t(bitmap.width()) * std::size_t(bitmap.height());
    std::vector<std::uint32_t> swapped(count);
    std::transform(bitmap.pixels(), bitmap.pixels() + count, swapped.begin(),
                   [](std::uint32_t p) { return (p & 0xFF00FF00u) | (p & 0xFFu) << 16 | (p >> 16 & 0xFFu); });
    send(GL_RGBA, swapped.data());
  }
  return std::make_shared<GpuTexture>(id, bitmap.width(), bitmap.height());
}

std::size_t Gpu::textureBytes() { return bytesHeld; }
double Gpu::workTime() { return drawTime; }

void Gpu::beginFrame(int width, int height, std::uint32_t color) {
  const Measured measured;
  screenWidth = width, screenHeight = height;
  glViewport(0, 0, width, height);
  glDisable(GL_SCISSOR_TEST);
  glClearColor(float(color >> 16 & 255) / 255, float(color >> 8 & 255) / 255, float(color & 255) / 255, 1);
  glClear(GL_COLOR_BUFFER_BIT);
}

void Gpu::project(double width, double height) {
  stageWidth = width, stageHeight = height;
  glUniform2f(stageUniform, float(width), float(height));
}

void Gpu::clip(const Rectangle* points) {
  if (!points) return glDisable(GL_SCISSOR_TEST);
  const double sx = screenWidth / stageWidth, sy = screenHeight / stageHeight;
  const int left = int(points->x * sx + 0.5), top = int(points->y * sy + 0.5);
  const int right = int(points->right() * sx + 0.5), bottom = int(points->bottom() * sy + 0.5);
  glEnable(GL_SCISSOR_TEST);
  glScissor(left, screenHeight - bottom, std::max(right - left, 0), std::max(bottom - top, 0));
}

void Gpu::draw(const std::vector<Vertex>& corners, const GpuTexture& texture, const Filter& filter) {
  const Measured measured;
  glBindTexture(GL_TEXTURE_2D, texture.id);
  useFilter(filter);
  for (std::size_t at = 0; at < corners.size(); at += MAX_QUADS * 4) {
    const auto count = std::min(corners.size() - at, std::size_t(MAX_QUADS * 4));
    glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(count * sizeof(Vertex)), corners.data() + at, GL_STREAM_DRAW);
    glDrawElements(GL_TRIANGLES, GLsizei(count / 4 * 6), GL_UNSIGNED_SHORT, nullptr);
  }
}

void Gpu::finish() { glFinish(); }

Bitmap Gpu::read(int width, int height) {
  std::vector<std::uint32_t> rows(std::size_t(width) * std::size_t(height));
  glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, rows.data());
  Bitmap bitmap(width, height);
  auto* out = bitmap.pixels();
  for (int y = height - 1; y >= 0; --y) {
    for (int x = 0; x < width; ++x) {
      const std::uint32_t p = rows[std::size_t(y * width + x)];
      *out++ = 0xFF000000u | (p & 0xFF00u) | (p & 0xFFu) << 16 | (p >> 16 & 0xFFu);
    }
  }
  return bitmap;
}

}  // namespace quorbel
