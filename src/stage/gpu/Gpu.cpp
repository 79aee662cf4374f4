#include "stage/gpu/Gpu.h"

#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>

#include <algorithm>
#include <cstddef>
#include <cstring>
#include <utility>

#include "device/Clock.h"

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

// The shaders below begin with this and with one way to read a texture: a picture's, or a shape's.
const char* FRAGMENT_HEAD = R"(
precision mediump float;
uniform sampler2D picture;
varying vec2 uv;
varying lowp vec4 tint;
)";
const char* TEXEL[] = {"lowp vec4 texel() { return texture2D(picture, uv); }",
                       "lowp vec4 texel() { return vec4(texture2D(picture, uv).a); }"};

// Nearly everything is drawn as it is.
const char* PLAIN_SHADER = R"(
void main() {
  gl_FragColor = texel() * tint;
})";

// Pixels are premultiplied: an offset of the filter counts by their alpha, so it stands in the fourth column.
const char* FILTER_SHADER = R"(
uniform mat4 filter;
uniform highp vec3 hole;
varying vec2 point;
void main() {
  gl_FragColor = filter * texel() * tint;
  if (hole.z > 0.0 && distance(point, hole.xy) < hole.z) gl_FragColor = vec4(0.0);
})";

struct Shader {
  GLuint program = 0;
  GLint stage = -1, filter = -1, hole = -1;
};
Shader shaders[2][2];  // with a filter or without; for a picture, for a shape
bool started = false;
GLuint indices = 0, buffer = 0;

double stageWidth = 1, stageHeight = 1;
int screenWidth = 1, screenHeight = 1;
std::size_t bytesHeld = 0;
long frames = 0;
bool blueFirst = false;  // the card takes pixels as Cairo draws them

double drawTime = 0;

struct Measured {
  const double began = Clock::workTime();
  ~Measured() { drawTime += Clock::workTime() - began; }
};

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

bool link(Shader& shader, const char* texel, const char* fragment, std::string* error) {
  const GLuint program = shader.program = glCreateProgram();
  glAttachShader(program, compile(GL_VERTEX_SHADER, {VERTEX_SHADER}, error));
  glAttachShader(program, compile(GL_FRAGMENT_SHADER, {FRAGMENT_HEAD, texel, fragment}, error));
  glBindAttribLocation(program, 0, "place");
  glBindAttribLocation(program, 1, "coordinate");
  glBindAttribLocation(program, 2, "color");
  glLinkProgram(program);
  GLint linked = 0;
  glGetProgramiv(program, GL_LINK_STATUS, &linked);
  shader.stage = glGetUniformLocation(program, "stage");
  shader.filter = glGetUniformLocation(program, "filter");
  shader.hole = glGetUniformLocation(program, "hole");
  return linked;
}

void use(const Shader& shader) {
  glUseProgram(shader.program);
  glUniform2f(shader.stage, float(stageWidth), float(stageHeight));
}

void setFilter(const Shader& shader, const Filter& filter) {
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
  glUniformMatrix4fv(shader.filter, 1, GL_FALSE, columns);
  glUniform3fv(shader.hole, 1, hole);
}

void clip(const std::optional<Rectangle>& points) {
  if (!points) return glDisable(GL_SCISSOR_TEST);
  const double sx = screenWidth / stageWidth, sy = screenHeight / stageHeight;
  const int left = int(points->x * sx + 0.5), top = int(points->y * sy + 0.5);
  const int right = int(points->right() * sx + 0.5), bottom = int(points->bottom() * sy + 0.5);
  glEnable(GL_SCISSOR_TEST);
  glScissor(left, screenHeight - bottom, std::max(right - left, 0), std::max(bottom - top, 0));
}

std::size_t bytesOf(const GpuTexture& texture) {
  return std::size_t(texture.width) * std::size_t(texture.height) * (texture.shape ? 1 : 4);
}

// Every pixel hides what lies below.
bool isOpaque(const Bitmap& bitmap) {
  const auto* pixels = bitmap.pixels();
  return std::all_of(pixels, pixels + std::size_t(bitmap.width()) * std::size_t(bitmap.height()),
                     [](std::uint32_t pixel) { return pixel >> 24 == 255; });
}

}  // namespace

GpuTexture::GpuTexture(unsigned id, int width, int height, bool shape)
    : id(id), width(width), height(height), opaque(!shape), shape(shape) {
  bytesHeld += bytesOf(*this);
}

GpuTexture::~GpuTexture() {
  bytesHeld -= bytesOf(*this);
  if (started) glDeleteTextures(1, &id);
}

bool Gpu::start(std::string* error) {
  error->clear();
  for (std::size_t shape : {0, 1}) {
    if (!link(shaders[false][shape], TEXEL[shape], PLAIN_SHADER, error) ||
        !link(shaders[true][shape], TEXEL[shape], FILTER_SHADER, error))
      return false;
  }
  glReleaseShaderCompiler();  // several megabytes
  const auto* extensions = reinterpret_cast<const char*>(glGetString(GL_EXTENSIONS));
  blueFirst = extensions && std::strstr(extensions, "GL_EXT_texture_format_BGRA8888");

  std::vector<GLushort> order;
  for (int quad = 0; quad < int(MOST_CORNERS / 4); ++quad) {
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
  glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  return started = true;
}

void Gpu::stop() { started = false; }  // the context goes with the window

int Gpu::largestTexture() {
  GLint size = 0;
  glGetIntegerv(GL_MAX_TEXTURE_SIZE, &size);
  return size;
}

std::shared_ptr<GpuTexture> Gpu::make(int width, int height, bool repeat, bool shape) {
  GLuint id = 0;
  glGenTextures(1, &id);
  glBindTexture(GL_TEXTURE_2D, id);
  const GLint wrap = repeat ? GL_REPEAT : GL_CLAMP_TO_EDGE;
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, wrap);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, wrap);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  const GLenum order = shape ? GL_ALPHA : blueFirst ? GL_BGRA_EXT : GL_RGBA;
  glTexImage2D(GL_TEXTURE_2D, 0, GLint(order), width, height, 0, order, GL_UNSIGNED_BYTE, nullptr);
  return std::make_shared<GpuTexture>(id, width, height, shape);
}

void Gpu::write(GpuTexture& texture, int fromRow, const Bitmap& rows) {
  texture.opaque = texture.opaque && isOpaque(rows);
  glBindTexture(GL_TEXTURE_2D, texture.id);
  const auto send = [&](GLenum order, const void* pixels) {
    glTexSubImage2D(GL_TEXTURE_2D, 0, 0, fromRow, rows.width(), rows.height(), order, GL_UNSIGNED_BYTE,
                    pixels);
  };
  if (blueFirst) return send(GL_BGRA_EXT, rows.pixels());
  const auto count = std::size_t(rows.width()) * std::size_t(rows.height());
  std::vector<std::uint32_t> swapped(count);
  std::transform(rows.pixels(), rows.pixels() + count, swapped.begin(),
                 [](std::uint32_t p) { return (p & 0xFF00FF00u) | (p & 0xFFu) << 16 | (p >> 16 & 0xFFu); });
  send(GL_RGBA, swapped.data());
}

void Gpu::write(GpuTexture& texture, int fromRow, const Shape& rows) {
  glBindTexture(GL_TEXTURE_2D, texture.id);
  glTexSubImage2D(GL_TEXTURE_2D, 0, 0, fromRow, rows.width(), rows.height(), GL_ALPHA, GL_UNSIGNED_BYTE,
                  rows.pixels());
}

std::size_t Gpu::textureBytes() { return bytesHeld; }
double Gpu::workTime() { return drawTime; }

void Gpu::beginFrame(int width, int height, double widthInPoints, double heightInPoints) {
  const Measured measured;
  ++frames;
  screenWidth = width, screenHeight = height;
  stageWidth = widthInPoints, stageHeight = heightInPoints;
  glViewport(0, 0, width, height);
  glDisable(GL_SCISSOR_TEST);
  glClearColor(0, 0, 0, 1);
  glClear(GL_COLOR_BUFFER_BIT);
}

void Gpu::draw(const std::vector<DrawCall>& calls) {
  const Measured measured;
  std::vector<Vertex> corners;
  for (const auto& call : calls) corners.insert(corners.end(), call.corners.begin(), call.corners.end());
  glBufferData(GL_ARRAY_BUFFER, GLsizeiptr(corners.size() * sizeof(Vertex)), corners.data(), GL_STREAM_DRAW);
  const Shader* used = nullptr;
  std::size_t firstIndex = 0;
  for (const auto& call : calls) {
    const bool hasFilter = call.filter.kind != Filter::Kind::None;
    const Shader& shader = shaders[hasFilter][call.texture->shape];
    if (&shader != std::exchange(used, &shader)) use(shader);
    if (hasFilter) setFilter(shader, call.filter);
    clip(call.clip);
    call.opaque ? glDisable(GL_BLEND) : glEnable(GL_BLEND);
    glBindTexture(GL_TEXTURE_2D, call.texture->id);
    call.texture->drawn = frames;
    const std::size_t count = call.corners.size() / 4 * 6;
    glDrawElements(GL_TRIANGLES, GLsizei(count), GL_UNSIGNED_SHORT,
                   reinterpret_cast<const void*>(firstIndex * sizeof(GLushort)));
    firstIndex += count;
  }
}

long Gpu::frame() { return frames; }
void Gpu::finish() { glFinish(); }

Bitmap Gpu::read(int width, int height) {
  Bitmap bitmap(width, height);
  auto* pixels = bitmap.pixels();
  glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
  for (int top = 0, low = height - 1; top < low; ++top, --low)
    std::swap_ranges(pixels + top * width, pixels + (top + 1) * width, pixels + low * width);
  std::for_each(pixels, pixels + width * height, [](std::uint32_t& p) {
    p = 0xFF000000u | (p & 0xFF00u) | (p & 0xFFu) << 16 | (p >> 16 & 0xFFu);
  });
  return bitmap;
}

}  // namespace quorbel
