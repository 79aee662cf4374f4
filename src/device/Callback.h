#pragma once

#include <array>
#include <atomic>
#include <cstring>
#include <functional>
#include <typeinfo>

#include "device/Object.h"

namespace quorbel {

// Logs that `owner` has made a callback in its constructor, where it can't work.
void reportUncallable(const std::type_info& owner);

// Tells whether two callbacks are the same: a method is known by its object and its address, a lambda by a
// number.
struct CallbackKey {
  const Object* owner = nullptr;
  const std::type_info* type = nullptr;
  std::array<char, 16> method{};
  bool operator==(const CallbackKey&) const = default;
};

// A function of an object, its owner, to be called later: {this, &Screen::onClick} or {this, [this] { ... }}.
// Once the owner is gone the call does nothing, so no owner has to unregister before it is destroyed. The
// function may leave out the arguments. Two callbacks are equal if they call the same method of the same
// object; one with a lambda equals only its own copies.
template <class... Args>
class Callback {
 public:
  Callback() = default;
  Callback(std::nullptr_t) {}

  template <class Owner, class Handler>
  Callback(Owner* owner, Handler handler) : owner_(static_cast<Object*>(owner)->weak_from_this()) {
    const std::weak_ptr<Object> nobody;
    if (!owner_.owner_before(nobody) && !nobody.owner_before(owner_)) reportUncallable(typeid(Owner));
    key_.owner = static_cast<Object*>(owner);
    if constexpr (std::is_member_function_pointer_v<Handler>) {
      static_assert(sizeof(handler) <= sizeof(key_.method));
      std::memcpy(key_.method.data(), &handler, sizeof(handler));
      key_.type = &typeid(Handler);
      if constexpr (std::is_invocable_v<Handler, Owner*, Args...>) {
        call_ = [owner, handler](Args... args) { (owner->*handler)(args...); };
      } else {
        static_assert(std::is_invocable_v<Handler, Owner*>,
                      "this method takes something else than it is called with");
        call_ = [owner, handler](Args...) { (owner->*handler)(); };
      }
    } else {
      static std::atomic<long> serial{0};  // each type of lambda has its own count
      const long number = ++serial;
      key_.type = &typeid(Handler);
      std::memcpy(key_.method.data(), &number, sizeof(number));
      if constexpr (std::is_invocable_v<Handler, Args...>) {
        call_ = std::move(handler);
      } else {
        static_assert(std::is_invocable_v<Handler>,
                      "this lambda takes something else than it is called with");
        call_ = [handler = std::move(handler)](Args...) mutable { handler(); };
      }
    }
  }

  // Turns `same` into a callback with other arguments, which `call` translates. The owner stays the same.
  template <class... Others>
  Callback(const Callback<Others...>& same, std::function<void(Args...)> call)
      : owner_(same.owner_), call_(std::move(call)), key_(same.key_) {}

  void operator()(Args... args) const {
    if (auto alive = owner_.lock()) {
      auto call = call_;  // the handler may replace this callback while it runs
      call(args...);
    }
  }

  explicit operator bool() const { return call_ && !owner_.expired(); }
  bool expired() const { return owner_.expired(); }
  const Object* owner() const { return key_.owner; }
  friend bool operator==(const Callback& a, const Callback& b) { return a.key_ == b.key_; }

 private:
  template <class... Others>
  friend class Callback;
  std::weak_ptr<Object> owner_;
  std::function<void(Args...)> call_;
  CallbackKey key_;
};

}  // namespace quorbel
