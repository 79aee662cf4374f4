#pragma once

#include "device/Database.h"

namespace quorbel {

// Opens the content that the game plays with: the working copy or, if that is damaged, the packaged content
// in its place. If the disk can't be written, a copy in memory is used until the game ends.
class ContentOpening : public Object {
 public:
  enum Source { WORKING, REPLACED, WORKING_IN_MEMORY, PACKAGED_IN_MEMORY, NOTHING };  // tried in this order
  using OnOpen = Callback<const std::shared_ptr<Database>&, Source>;

  explicit ContentOpening(OnOpen done) : done_(std::move(done)) {}
  void start();

 private:
  void check();
  void onError(const SqlError& error);

  OnOpen done_;
  std::shared_ptr<Database> database_;
  Source source_ = WORKING;
  SqlError writeError_;
};

}  // namespace quorbel
