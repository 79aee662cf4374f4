#include "stage/gpu/Gpu.h"

#include <SDL_opengles2.h>

#include <algorithm>
#include <bit>
#include <cstddef>
#include <cstring>
#include <utility>

#include "device/Clock.h"
#include "stage/gpu/Shader.h"

namespace quorbel {

namespace {

Shader shaders[2][3];  // with a filter or without; by Texel
bool started = false;
GLuint indices = 0, buffer = 0;

double stageWidth = 1, stageHeight = 1;
Window::Area screen;
std::size_t bytesHeld = 0;
long frames = 0;
bool blueFirst = false;  // the card takes pixels as Cairo draws them

double drawTime = 0;

struct Measured {
  const double began = Clock::workTime();
  ~Measured() { drawTime += Clock::workTime() - began; }
};

void clip(const std::optional<Rectangle>& points) {
  if (!points) return glDisable(GL_SCISSOR_TEST);
  const double sx = screen.width / stageWidth, sy = screen.height / stageHeight;
  const int left = int(points->x * sx + 0.5), top = int(points->y * sy + 0.5);
  const int right = int(points->right() * sx + 0.5), bottom = int(points->bottom() * sy + 0.5);
  glEnable(GL_SCISSOR_TEST);
  glScissor(screen.left + left, screen.low + screen.height - bottom, std::max(right - left, 0),
            std::max(bottom - top, 0));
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
  for (std::size_t texel : {0, 1, 2}) {
    for (std::size_t filter : {0, 1}) {
      if (!shaders[filter][texel].link(filter, Shader::Texel(texel), error)) return false;
    }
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
  // Phones show nothing of a texture that repeats unless its sides are powers of two.
  const bool repeats =
      repeat && std::has_single_bit(unsigned(width)) && std::has_single_bit(unsigned(height));
  const GLint wrap = repeats ? GL_REPEAT : GL_CLAMP_TO_EDGE;
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, wrap);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, wrap);
  const GLint between = width * height == 1 ? GL_NEAREST : GL_LINEAR;  // there is nothing between one pixel
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, between);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, between);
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

void Gpu::beginFrame(const Window::Area& area, double widthInPoints, double heightInPoints) {
  ++frames;
  screen = area;
  stageWidth = widthInPoints;
  stageHeight = heightInPoints;
}

void Gpu::clear() {
  const Measured measured;
  glViewport(screen.left, screen.low, screen.width, screen.height);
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
    const auto texel = call.texture->shape ? Shader::Texel::Shape
                       : call.small        ? Shader::Texel::SmallPicture
                                           : Shader::Texel::Picture;
    const Shader& shader = shaders[hasFilter][std::size_t(texel)];
    if (&shader != std::exchange(used, &shader)) shader.use(stageWidth, stageHeight);
    if (hasFilter) shader.filter(call.filter);
    clip(call.clip);
    if (call.opaque)
      glDisable(GL_BLEND);
    else
      glEnable(GL_BLEND);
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

Bitmap Gpu::read() {
  const int width = screen.width, height = screen.height;
  Bitmap bitmap(width, height);
  auto* pixels = bitmap.pixels();
  glReadPixels(screen.left, screen.low, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
  for (int top = 0, low = height - 1; top < low; ++top, --low)
    std::swap_ranges(pixels + top * width, pixels + (top + 1) * width, pixels + low * width);
  std::for_each(pixels, pixels + width * height, [](std::uint32_t& p) {
    p = 0xFF000000u | (p & 0xFF00u) | (p & 0xFFu) << 16 | (p >> 16 & 0xFFu);
  });
  return bitmap;
}

}  // namespace quorbel
