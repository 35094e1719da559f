export function onUncaughtError(listener: (error: unknown, isFatal: boolean) => void) {
  window.addEventListener('error', (event) => {
    // The browser's notices, such as that of a resize loop, come without an error.
    if (event.error) listener(event.error, false);
  });
}

export function onUnhandledRejection(listener: (reason: unknown) => void) {
  window.addEventListener('unhandledrejection', (event) => listener(event.reason));
}
