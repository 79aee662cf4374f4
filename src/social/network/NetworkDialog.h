#pragma once

#include "device/SocialNetwork.h"
#include "stage/Sprite.h"

namespace quorbel {

// A dialog of DevelopmentNetwork. It covers the whole stage and shows what would be sent, and to whom.
class NetworkDialog : public Sprite {
 public:
  NetworkDialog(std::string method, Value params, SocialNetwork::OnAnswer done)
      : method_(std::move(method)), params_(std::move(params)), done_(std::move(done)) {}

 protected:
  void build() override;

 private:
  void close(const SocialNetwork::Answer& answer);

  std::string method_;
  Value params_;
  SocialNetwork::OnAnswer done_;
};

}  // namespace quorbel
