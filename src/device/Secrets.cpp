#include "device/Secrets.h"

#include <libsecret/secret.h>
#include <sodium.h>

#include <cstdlib>

#include "device/Files.h"
#include "device/Log.h"

namespace quorbel {

namespace {

constexpr std::size_t KEY = crypto_secretbox_KEYBYTES, NONCE = crypto_secretbox_NONCEBYTES;

std::string fixedKey;

const SecretSchema* schema() {
  static const SecretSchema schema = {
      "quorbel.installation", SECRET_SCHEMA_NONE, {{"folder", SECRET_SCHEMA_ATTRIBUTE_STRING}, {}}};
  return &schema;
}

std::string randomBytes(std::size_t count) {
  std::string bytes(count, '\0');
  randombytes_buf(bytes.data(), count);
  return bytes;
}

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

// A prompt that is dismissed leaves the ring locked, and a locked ring doesn't say which keys it holds.
bool ringIsLocked() {
  SecretService* service = secret_service_get_sync(SECRET_SERVICE_LOAD_COLLECTIONS, nullptr, nullptr);
  if (!service) return true;
  bool locked = false;
  GList* collections = secret_service_get_collections(service);
  for (GList* at = collections; at; at = at->next)
    locked |= bool(secret_collection_get_locked(SECRET_COLLECTION(at->data)));
  g_list_free_full(collections, g_object_unref);
  g_object_unref(service);
  return locked;
}

// The desktop's key ring, where one answers. Nothing otherwise.
std::string keyFromRing(const std::string& folder) {
  if (!std::getenv("DBUS_SESSION_BUS_ADDRESS")) return {};
  GError* error = nullptr;
  if (gchar* found =
          secret_password_lookup_sync(schema(), nullptr, &error, "folder", folder.c_str(), nullptr)) {
    const std::string key = fromHex(found);
    secret_password_free(found);
    return key;
  }
  if (error) {
    g_error_free(error);
    return {};
  }
  if (ringIsLocked()) return {};
  const std::string key = randomBytes(KEY);
  const bool stored =
      secret_password_store_sync(schema(), SECRET_COLLECTION_DEFAULT, "QUORBEL", toHex(key).c_str(), nullptr,
                                 nullptr, "folder", folder.c_str(), nullptr);
  return stored ? key : std::string();
}

// Nothing while the key lies in a key ring that doesn't answer: another key would lock the player out for
// good.
std::string installationKey() {
  static std::string key;
  if (key.size() == KEY) return key;
  const std::string path = Files::data() + "/installation.key", inRing = Files::data() + "/installation.ring";
  if (auto stored = Files::read(path); stored && stored->size() == KEY) return key = *stored;
  // It stays under the folder's first name, wherever that has moved since.
  const std::string name = Files::read(inRing).value_or(""), folder = name.empty() ? Files::data() : name;
  key = keyFromRing(folder);
  if (key.size() == KEY) {
    if (name.empty()) Files::write(inRing, folder, 0600);
    return key;
  }
  if (Files::exists(inRing)) return {};
  key = randomBytes(KEY);
  if (!Files::write(path, key, 0600)) logLine("[Secrets], the key could not be kept");
  return key;
}

std::string currentKey() {
  static const int ready = sodium_init();
  (void)ready;
  return fixedKey.empty() ? installationKey() : fixedKey;
}

const unsigned char* raw(const std::string& bytes) {
  return reinterpret_cast<const unsigned char*>(bytes.data());
}

}  // namespace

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
