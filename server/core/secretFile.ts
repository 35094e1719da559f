import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';

const LENGTH = 32;

/**
 * What this service signs with; its signatures hold over a restart. A full disk leaves a file without its content: with
 * that anybody could sign.
 */
export function readOrMakeSecret(path: string): Buffer {
  const kept = existsSync(path) ? readFileSync(path) : undefined;
  if (kept?.length === LENGTH) return kept;
  const fresh = randomBytes(LENGTH);
  // Under its name it is there whole, or not at all.
  writeFileSync(`${path}.new`, fresh, { mode: 0o600, flush: true });
  renameSync(`${path}.new`, path);
  return fresh;
}
