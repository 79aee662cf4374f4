#pragma once

#include <memory>
#include <utility>

namespace quorbel {

// Base of everything that others may call back. Objects are made with make<T>(...), which constructs them and
// then runs build(): the place for whatever calls virtual functions or registers callbacks.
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

// A shared pointer to an object that only knows itself by `this`.
template <class T>
std::shared_ptr<T> sharedOf(T* object) {
  return object ? std::static_pointer_cast<T>(object->shared_from_this()) : nullptr;
}

}  // namespace quorbel
