import { createHmac, timingSafeEqual } from 'node:crypto';
import { join } from 'node:path';
import { readOrMakeSecret } from './secretFile';

const HOUR_MS = 3_600_000;

/** What is added to a private file's address, so that it opens for some hours: a picture on a screen shows no session. */
export function openFileSeals(dataDir: string) {
  const secret = readOrMakeSecret(join(dataDir, 'file-secret'));
  const sealOf = (key: string, until: number) =>
    createHmac('sha256', secret).update(`${key} ${until}`).digest('base64url');

  return {
    /** Of one hour they are all alike, so that a picture that is shown again need not load again. */
    make(key: string, hours: number) {
      const until = (Math.floor(Date.now() / HOUR_MS) + 1 + hours) * HOUR_MS;
      return { until: String(until), seal: sealOf(key, until) };
    },

    holds(key: string, { until, seal = '' }: Record<string, string | undefined>): boolean {
      const expected = Buffer.from(sealOf(key, Number(until)));
      const given = Buffer.from(seal);
      return (
        Number(until) > Date.now() && given.length === expected.length && timingSafeEqual(given, expected)
      );
    },
  };
}
