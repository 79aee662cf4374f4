#ifdef __SANITIZE_ADDRESS__

// The graphics driver is unloaded before leaks are looked for, and its own would then have no names. It
// stays.
extern "C" int dlclose(void*) { return 0; }

// The driver's own thread data would be misread when leaks are looked for.
extern "C" const char* __asan_default_options() { return "intercept_tls_get_addr=0"; }

extern "C" const char* __lsan_default_suppressions() { return "leak:_dri.so\nleak:libgallium\n"; }

#endif
