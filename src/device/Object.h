#pragma once

#include <memory>
#include <utility>

namespace quorbel {

// Base class of everything that has callbacks. Make such an object with make<T>(...), which constructs it and
// then calls build(). Only there may it call virtual functions and make callbacks, not in its constructor.
class Object : public std::enable_shared_from_this<Object> {
 public:
  virtual ~Object() = default;
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;

 protected:
  Object() = default;
  virtual void build() {}

 private:
  template <class T, class... Args>
  friend std::shared_ptr<T> make(Args&&... args);
};

template <class T, class... Args>
std::shared_ptr<T> make(Args&&... args) {
  auto made = std::make_shared<T>(std::forward<Args>(args)...);
  static_cast<Object&>(*made).build();
  return made;
}

// Returns a shared pointer to an object that is known by a plain one, such as `this`.
template <class T>
std::shared_ptr<T> sharedOf(T* object) {
  return object ? std::static_pointer_cast<T>(object->shared_from_this()) : nullptr;
}

}  // namespace quorbel
