import { DOWNLOAD_HOST, WEB_SITE } from '@/core/config/deployment';
import { EFFECTIVE_VERSION_CODE, VARIANT, VIROZA_CHANNEL } from '@/core/config/variant';
import { exchange } from '@/core/requests/exchange';

import type { UpdateManifest } from './updateManifest';
import { normalizeManifest } from './updateManifest';
import { IS_UPDATED_BY_STORE } from './updatedByStore';

const TIMEOUT_MS = 8000;

const MIRROR_MANIFEST = VIROZA_CHANNEL === 'beta' ? '/version-mirror-beta.json' : '/version-viroza.json';

export const UPDATE_MANIFEST_URL = DOWNLOAD_HOST + (VARIANT === 'viroza' ? MIRROR_MANIFEST : '/version.json');
export const UPDATE_PAGE_URL = WEB_SITE + (VARIANT === 'viroza' ? '/versions.html' : '/download.html');

/** The version that was offered or put off in this run; only another one is offered by itself. */
let offeredCode = 0;

/**
 * The published version, if it is newer than this one. With `force`, for someone who asked, also one that
 * was offered before. Fails when what is published cannot be read, which is not the same as nothing newer.
 */
export async function checkAppUpdate({ force = false } = {}): Promise<UpdateManifest | undefined> {
  if (IS_UPDATED_BY_STORE) return undefined;
  const { ok, status, json } = await exchange(`${UPDATE_MANIFEST_URL}?t=${Date.now()}`, {
    cache: 'no-store',
    timeoutMs: TIMEOUT_MS,
  });
  if (!ok) throw new Error(`The update manifest answered ${status}`);
  const manifest = normalizeManifest(json);
  if (!manifest) throw new Error('The update manifest lacks a version or a package');

  if (manifest.versionCode <= EFFECTIVE_VERSION_CODE) return undefined;
  if (!force && manifest.versionCode === offeredCode) return undefined;
  offeredCode = manifest.versionCode;
  return manifest;
}

/** Puts a version off until the app starts anew. */
export function dismissForSession(versionCode: number) {
  offeredCode = Math.max(offeredCode, versionCode);
}
