interface Runtime {
  ErrorUtils?: { setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void };
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean;
      onUnhandled(id: number, reason: unknown): void;
    }): void;
  } | null;
}

const runtime = globalThis as Runtime;

/** Takes the place of the runtime's own handler, so that an uncaught error does not end the app. */
export function onUncaughtError(listener: (error: unknown, isFatal: boolean) => void) {
  runtime.ErrorUtils?.setGlobalHandler((error, isFatal) => listener(error, isFatal === true));
}

export function onUnhandledRejection(listener: (reason: unknown) => void) {
  runtime.HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => listener(reason),
  });
}
