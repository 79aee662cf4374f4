#include "device/Http.h"

#include <curl/curl.h>

#include <algorithm>
#include <cctype>
#include <map>
#include <memory>

#include "device/Clock.h"
#include "device/EventLoop.h"

namespace quorbel {

namespace {

// A server may think for long, but a network that swallows everything must not hold up the start. On the
// slowest mobile ones the name, the connection and its encryption take three seconds each.
constexpr long REACH_TIMEOUT = 12000;
constexpr long LONGEST_REST = 5;  // of a connection, in seconds

struct Transfer {
  std::shared_ptr<Http> keep;
  CURL* handle = nullptr;
  curl_slist* headers = nullptr;
  HttpRequest request;
  HttpReply reply;
  std::int64_t lastProgress = 0;
  curl_off_t moved = 0;
};

std::size_t receive(char* data, std::size_t size, std::size_t count, void* closure) {
  auto& transfer = *static_cast<Transfer*>(closure);
  if (transfer.reply.body.size() + size * count > transfer.request.sizeLimit) return 0;
  transfer.reply.body.append(data, size * count);
  return size * count;
}

// Time without progress ends a request, not its whole length.
int progress(void* closure, curl_off_t, curl_off_t down, curl_off_t, curl_off_t up) {
  auto& transfer = *static_cast<Transfer*>(closure);
  const auto now = Clock::uptime();
  if (down + up != transfer.moved) {
    transfer.moved = down + up;
    transfer.lastProgress = now;
  }
  return now - transfer.lastProgress > transfer.request.idleTimeout;
}

// The system's proxy would look for it on its own machine.
bool isOnThisMachine(const std::string& address) {
  return address.starts_with("http://127.0.0.1:") || address.starts_with("http://localhost:");
}

}  // namespace

// All requests in flight, polled between frames.
class HttpQueue {
 public:
  static HttpQueue& instance() {
    static HttpQueue queue;
    return queue;
  }

  void add(const std::shared_ptr<Http>& http, const HttpRequest& request) {
    auto transfer = std::make_unique<Transfer>();
    transfer->keep = http;
    transfer->request = request;
    transfer->lastProgress = Clock::uptime();
    CURL* handle = transfer->handle = curl_easy_init();
    http->transfer_ = transfer.get();
    const auto& sent = transfer->request;
    curl_easy_setopt(handle, CURLOPT_URL, sent.address.c_str());
    if (isOnThisMachine(sent.address)) curl_easy_setopt(handle, CURLOPT_PROXY, "");
    curl_easy_setopt(handle, CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(handle, CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(handle, CURLOPT_FOLLOWLOCATION, sent.followsRedirects ? 1L : 0L);
    curl_easy_setopt(handle, CURLOPT_MAXREDIRS, 5L);
    curl_easy_setopt(handle, CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(handle, CURLOPT_QUICK_EXIT, 1L);  // the frame doesn't wait for a silent name server
    curl_easy_setopt(handle, CURLOPT_CONNECTTIMEOUT_MS, std::min(long(sent.idleTimeout), REACH_TIMEOUT));
    // A connection that has rested may be dead since the phone changed its network, and would swallow this
    // request. What is lost on a used one is sent again by itself: never what may give or take something.
    curl_easy_setopt(handle, CURLOPT_MAXAGE_CONN, LONGEST_REST);
    curl_easy_setopt(handle, CURLOPT_FRESH_CONNECT, sent.method == "GET" || sent.method == "HEAD" ? 0L : 1L);
    curl_easy_setopt(handle, CURLOPT_WRITEFUNCTION, receive);
    curl_easy_setopt(handle, CURLOPT_WRITEDATA, transfer.get());
    curl_easy_setopt(handle, CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(handle, CURLOPT_XFERINFOFUNCTION, progress);
    curl_easy_setopt(handle, CURLOPT_XFERINFODATA, transfer.get());
    transfer->headers = curl_slist_append(transfer->headers, ("Content-Type: " + sent.contentType).c_str());
    transfer->headers = curl_slist_append(transfer->headers, "Cache-Control: no-cache");
    transfer->headers = curl_slist_append(transfer->headers, "Expect:");
    curl_easy_setopt(handle, CURLOPT_HTTPHEADER, transfer->headers);
    if (sent.method == "HEAD") {
      curl_easy_setopt(handle, CURLOPT_NOBODY, 1L);
    } else if (sent.method != "GET") {
      curl_easy_setopt(handle, CURLOPT_CUSTOMREQUEST, sent.method.c_str());
      curl_easy_setopt(handle, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(sent.body.size()));
      curl_easy_setopt(handle, CURLOPT_POSTFIELDS, sent.body.c_str());
    }
    curl_multi_add_handle(multi_, handle);
    transfers_[handle] = std::move(transfer);
    EventLoop::beginWork(EventLoop::Work::Network);
    EventLoop::onTurn(this, [this] { poll(); });
  }

  void remove(Http* http) {
    if (!http->transfer_) return;
    auto* transfer = static_cast<Transfer*>(http->transfer_);
    http->transfer_ = nullptr;
    curl_multi_remove_handle(multi_, transfer->handle);
    curl_easy_cleanup(transfer->handle);
    curl_slist_free_all(transfer->headers);
    EventLoop::endWork(EventLoop::Work::Network);
    auto owned = std::move(transfers_[transfer->handle]);
    transfers_.erase(transfer->handle);
    if (transfers_.empty()) EventLoop::removeTurn(this);
  }

  void closeAll() {
    while (!transfers_.empty()) sharedOf(transfers_.begin()->second->keep.get())->close();
  }

 private:
  HttpQueue() {
    curl_global_init(CURL_GLOBAL_DEFAULT);
    multi_ = curl_multi_init();
  }

  void poll() {
    int running = 0;
    curl_multi_perform(multi_, &running);
    int left = 0;
    while (CURLMsg* message = curl_multi_info_read(multi_, &left)) {
      if (message->msg == CURLMSG_DONE) finish(message->easy_handle, message->data.result);
    }
  }

  void finish(CURL* handle, CURLcode code) {
    auto& transfer = *transfers_.at(handle);
    auto http = transfer.keep;
    HttpReply reply = std::move(transfer.reply);
    long status = 0;
    curl_easy_getinfo(handle, CURLINFO_RESPONSE_CODE, &status);
    reply.status = int(status);
    reply.ok = code == CURLE_OK;
    // The library's own text for an error names the host, never the query.
    if (!reply.ok) reply.error = code == CURLE_ABORTED_BY_CALLBACK ? "time-out" : curl_easy_strerror(code);
    remove(http.get());
    const auto done = std::exchange(http->done_, nullptr);  // whoever is called may keep this request
    EventLoop::guarded([&] { done(reply); });
  }

  CURLM* multi_;
  std::map<CURL*, std::unique_ptr<Transfer>> transfers_;
};

std::shared_ptr<Http> Http::send(const HttpRequest& request, Callback<const HttpReply&> done) {
  auto http = make<Http>();
  http->done_ = std::move(done);
  HttpQueue::instance().add(http, request);
  return http;
}

Http::~Http() = default;

void Http::close() {
  done_ = {};
  HttpQueue::instance().remove(this);
}

void Http::closeAll() { HttpQueue::instance().closeAll(); }

std::string Http::encode(std::string_view text) {
  static const char* digits = "0123456789ABCDEF";
  std::string encoded;
  for (const unsigned char c : text) {
    if (std::isalnum(c) || c == '-' || c == '_' || c == '.' || c == '~') {
      encoded += char(c);
    } else {
      encoded += {'%', digits[c >> 4], digits[c & 15]};
    }
  }
  return encoded;
}

std::string Http::query(const Value::Map& fields) {
  std::string text;
  for (const auto& [name, value] : fields) {
    const std::string written = value.isMap() || value.isList() ? value.json() : value.text();
    text += (text.empty() ? "?" : "&") + encode(name) + "=" + encode(written);
  }
  return text;
}

}  // namespace quorbel
