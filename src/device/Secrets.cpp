#include "device/Secrets.h"

#include <sodium.h>

#include <vector>

#include "device/EventLoop.h"
#include "device/Files.h"
#include "device/KeyRing.h"
#include "device/Log.h"
#include "device/Timer.h"
#include "device/Worker.h"

namespace quorbel {

namespace {

constexpr std::size_t KEY = crypto_secretbox_KEYBYTES, NONCE = crypto_secretbox_NONCEBYTES;

constexpr double MOMENT = 500;  // milliseconds
constexpr int MOMENTS = 5;

std::string fixedKey, keyInUse;

std::string randomBytes(std::size_t count) {
  std::string bytes(count, '\0');
  randombytes_buf(bytes.data(), count);
  return bytes;
}

std::string keyFile() { return Files::data() + "/installation.key"; }
std::string ringMark() { return Files::data() + "/installation.ring"; }  // the key lies in the ring

// Returns "" while the key lies in a ring that doesn't give it: another key would lock the player out for
// good.
std::string installationKey() {
  if (keyInUse.size() == KEY) return keyInUse;
  if (auto stored = Files::read(keyFile()); stored && stored->size() == KEY) return keyInUse = *stored;
  if (Files::exists(ringMark())) return {};
  keyInUse = randomBytes(KEY);
  if (!Files::write(keyFile(), keyInUse, 0600)) logLine("[Secrets], the key could not be kept");
  return keyInUse;
}

std::string currentKey() {
  static const int ready = sodium_init();
  (void)ready;
  return fixedKey.empty() ? installationKey() : fixedKey;
}

// Waits for the key ring's answer, but for a silent ring only a few seconds.
struct Question : Object {
  Question(std::string name, Callback<> ready) : name(std::move(name)), ready(std::move(ready)) {}

  void build() override {
    patience = make<Timer>(MOMENT, 0);
    patience->onTimer = {this, [this] {
                           if (!KeyRing::inst().isAsking() && ++moments >= MOMENTS) goOn();
                         }};
    patience->start();
  }
  // A new installation has nothing to lose: it does without the ring.
  void goOn() {
    patience->stop();
    if (!Files::exists(ringMark())) currentKey();
    std::exchange(ready, nullptr)();
  }
  // The ring keeps the key under the first path of the data folder, even if that has moved since.
  void answer(const std::string& key) {
    if (keyInUse.empty() && key.size() == KEY) {
      keyInUse = key;
      if (!Files::exists(ringMark())) Files::write(ringMark(), name, 0600);
    }
    patience->stop();
    std::exchange(ready, nullptr)();
    for (const auto& next : std::exchange(waiting, {})) next();
  }

  const std::string name;
  Callback<> ready;
  std::vector<Callback<>> waiting;
  std::shared_ptr<Timer> patience;
  int moments = 0;
};
std::shared_ptr<Question> question;

const unsigned char* raw(const std::string& bytes) {
  return reinterpret_cast<const unsigned char*>(bytes.data());
}

}  // namespace

void Secrets::prepare(Callback<> ready) {
  keyInUse.clear();
  if (!fixedKey.empty() || Files::exists(keyFile()) || !KeyRing::inst().exists()) return ready();
  const std::string name = Files::read(ringMark()).value_or("");
  question = make<Question>(name.empty() ? Files::data() : name, std::move(ready));
  Worker::run([name = question->name] {
    const std::string key = KeyRing::inst().key(name, KEY);
    EventLoop::post([key] {
      if (const auto asked = std::exchange(question, nullptr)) asked->answer(key);
    });
  });
}

bool Secrets::isAwaited() { return question && keyInUse.empty(); }

void Secrets::whenAnswered(Callback<> next) {
  if (isAwaited())
    question->waiting.push_back(std::move(next));
  else
    next();
}

void Secrets::giveUp() {
  KeyRing::inst().giveUp();
  question = nullptr;
}

bool Secrets::available() { return currentKey().size() == KEY; }

std::string Secrets::seal(const std::string& plain) {
  const std::string key = currentKey(), nonce = randomBytes(NONCE);
  std::string box(plain.size() + crypto_secretbox_MACBYTES, '\0');
  crypto_secretbox_easy(reinterpret_cast<unsigned char*>(box.data()), raw(plain), plain.size(), raw(nonce),
                        raw(key));
  return nonce + box;
}

std::optional<std::string> Secrets::open(const std::string& sealed) {
  if (sealed.size() < NONCE + crypto_secretbox_MACBYTES) return std::nullopt;
  const std::string key = currentKey(), box = sealed.substr(NONCE);
  std::string plain(box.size() - crypto_secretbox_MACBYTES, '\0');
  if (crypto_secretbox_open_easy(reinterpret_cast<unsigned char*>(plain.data()), raw(box), box.size(),
                                 raw(sealed), raw(key)) != 0) {
    return std::nullopt;
  }
  return plain;
}

void Secrets::useFixedKeyForTests(const std::string& key) {
  fixedKey = key;
  if (!key.empty()) fixedKey.resize(KEY, '.');
}

}  // namespace quorbel
