#pragma once

#include <iostream>

#include "Content.h"

namespace quorbel::content {

// Prints each mistake the way compilers do, so that editors can jump to its place.
class Mistakes {
 public:
  void add(const Place& place, const std::string& text) {
    std::cerr << place.file << ":" << place.line << ": " << text << "\n";
    ++count_;
  }
  int count() const { return count_; }

 private:
  int count_ = 0;
};

}  // namespace quorbel::content
