import { createServer } from 'node:net';

/** The first port from this one on that nobody listens on, such as an app that was started before. */
export const freePort = (first: number): Promise<number> =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(first + 1)));
    probe.listen(first, '127.0.0.1', () => probe.close(() => resolve(first)));
  });
