import { transfer } from './exchange';

/** What lies at an address, for a browser. A page that tells of a failure is not it. */
export const fetchBlob = (url: string, timeoutMs: number): Promise<Blob> =>
  transfer(url, { timeoutMs }, (reply) => {
    if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
    return reply.blob();
  });
