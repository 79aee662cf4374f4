/*
 * Declares the compiler, which holds the parsed drawings along with the text that grows from them.
 */
#pragma once

#include <filesystem>
#include <map>
#include <set>
#include <string>
#include <vector>

#include <pugixml.hpp>

#include "Outline.h"
#include "Style.h"

namespace quorbel::avatar {

// Turns SVG files into the text of a clip library (src/stage/clips/ClipLibrary.cpp describes it).
// assets/avatar/README.md tells how the SVG files are written.
class Compiler {
 public:
  void read(const std::filesystem::path& file);
  // Call it once, after the last read: written_ is not emptied, so symbols that went out before
  // would be skipped.
  std::string compile();

 private:
  struct Frame;
  using Node = pugi::xml_node;

  Node find(const Node& from, const std::string& reference) const;
  void writeSymbol(const std::string& id);
  void writeFrame(std::string& out, const std::string& symbol, int number, const Node& source,
                  const Style& style, bool withSelf);
  void add(Frame& frame, const Node& element, const Style& outer, const cairo_matrix_t& outerMatrix);
  void addContent(Frame& frame, const Node& element, const Style& style, const cairo_matrix_t& matrix);
  void addShape(Frame& frame, const Node& element, const Style& style, const cairo_matrix_t& matrix);
  std::string paint(const Node& element, const std::string& text, double opacity, const Outline& outline,
                    const cairo_matrix_t& matrix) const;

  // Owns the memory behind the nodes in symbols_.
  std::vector<std::unique_ptr<pugi::xml_document>> documents_;
  // Sorted by id, so the order of the output does not depend on the order of the files.
  std::map<std::string, Node> symbols_;
  // An id that is in open_ but not yet in written_ is still being written.
  std::set<std::string> written_, open_;
  std::string out_;
};

}  // namespace quorbel::avatar
