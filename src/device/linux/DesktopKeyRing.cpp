/*
 * Keeps random keys in the desktop's secret service through libsecret, each under its name as the
 * attribute "folder". key() first asks whether the ring is locked, then looks the key up, and
 * makes a new one only if that lookup ended without an error and a second look finds the ring
 * unlocked. The calls block and share one cancellable, so giveUp() ends those that wait and makes
 * later ones fail, too.
 */
#include "device/linux/DesktopKeyRing.h"

#include <libsecret/secret.h>
#include <sodium.h>

#include <cstdlib>

namespace quorbel {

namespace {

const SecretSchema* schema() {
  static const SecretSchema schema = {
      "quorbel.installation", SECRET_SCHEMA_NONE, {{"folder", SECRET_SCHEMA_ATTRIBUTE_STRING}, {}}};
  return &schema;
}

// The secret is stored as a C string, so key bytes, which may contain zeros, have to become text.
// Sodium also writes a closing zero, hence the extra character that is removed again.
std::string toHex(const std::string& bytes) {
  std::string hex(bytes.size() * 2 + 1, '\0');
  sodium_bin2hex(hex.data(), hex.size(), reinterpret_cast<const unsigned char*>(bytes.data()), bytes.size());
  hex.pop_back();
  return hex;
}

std::string fromHex(const std::string& hex) {
  std::string bytes(hex.size() / 2, '\0');
  std::size_t length = 0;
  sodium_hex2bin(reinterpret_cast<unsigned char*>(bytes.data()), bytes.size(), hex.data(), hex.size(),
                 nullptr, &length, nullptr);
  bytes.resize(length);
  return bytes;
}

}  // namespace

bool DesktopKeyRing::exists() const { return std::getenv("DBUS_SESSION_BUS_ADDRESS") != nullptr; }

// Whoever looks for a key in a locked ring has the player asked for its password. One that he refuses leaves
// the ring locked, and a locked ring doesn't say which keys it holds.
std::string DesktopKeyRing::key(const std::string& name, std::size_t size) {
  const auto locked = isLocked();
  if (!locked) return {};  // nobody answers
  isAsking_ = *locked;
  bool failed = false;
  const std::string key = find(name, failed);
  isAsking_ = false;
  // isLocked() may return nothing here, which doesn't equal false, so a ring that has stopped
  // answering gets no new key either.
  return key.empty() && !failed && isLocked() == false ? make(name, size) : key;
}

std::optional<bool> DesktopKeyRing::isLocked() const {
  SecretService* service = secret_service_get_sync(SECRET_SERVICE_LOAD_COLLECTIONS, patience_, nullptr);
  if (!service) return std::nullopt;
  bool locked = false;
  GList* collections = secret_service_get_collections(service);
  for (GList* at = collections; at; at = at->next)
    locked |= bool(secret_collection_get_locked(SECRET_COLLECTION(at->data)));
  g_list_free_full(collections, g_object_unref);
  g_object_unref(service);
  return locked;
}

std::string DesktopKeyRing::find(const std::string& name, bool& failed) const {
  GError* error = nullptr;
  gchar* found = secret_password_lookup_sync(schema(), patience_, &error, "folder", name.c_str(), nullptr);
  failed = error != nullptr;
  g_clear_error(&error);
  if (!found) return {};
  const std::string key = fromHex(found);
  secret_password_free(found);
  return key;
}

std::string DesktopKeyRing::make(const std::string& name, std::size_t size) const {
  std::string key(size, '\0');
  if (sodium_init() < 0) return {};  // the game's thread may draw its first random bytes just now
  randombytes_buf(key.data(), size);
  const bool stored =
      secret_password_store_sync(schema(), SECRET_COLLECTION_DEFAULT, "QUORBEL", toHex(key).c_str(),
                                 patience_, nullptr, "folder", name.c_str(), nullptr);
  // A key that couldn't be stored isn't handed out, since no later lookup would find it again.
  return stored ? key : std::string();
}

}  // namespace quorbel
