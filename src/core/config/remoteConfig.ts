import { API } from '@/core/config/deployment';
import { exchange } from '@/core/requests/exchange';
import { readStored, writeStored } from '@/core/storage/kv';

/** What the server can switch in every installed app, as texts. */
export type RemoteConfig = Record<string, string>;

const CACHE_KEY = 'cl.remote_config.v1';
const TIMEOUT_MS = 8000;

let config: RemoteConfig = {};
let cacheRead: Promise<void> | undefined;

/** Only texts can be compared with a switch's values; a number or a yes is read as its text. */
function textsOf(value: unknown): RemoteConfig | undefined {
  if (!value || typeof value !== 'object' || Array.isArray(value)) return undefined;
  return Object.fromEntries(Object.entries(value).map(([key, text]) => [key, String(text ?? '')]));
}

async function readCache(): Promise<void> {
  config = { ...config, ...(await readStored(CACHE_KEY, textsOf)) };
}

async function fetchConfig(): Promise<RemoteConfig> {
  const { ok, json } = await exchange(`${API}/app/config?t=${Date.now()}`, {
    cache: 'no-store',
    timeoutMs: TIMEOUT_MS,
  });
  return (ok && textsOf((json as { data?: unknown } | null)?.data)) || {};
}

/** Brings the switches up to date as far as the network allows; never fails. */
export async function loadRemoteConfig(): Promise<RemoteConfig> {
  await (cacheRead ??= readCache());
  try {
    const news = await fetchConfig();
    if (Object.keys(news).length > 0) {
      config = { ...config, ...news };
      await writeStored(CACHE_KEY, config);
    }
  } catch {
    // Without an answer the last known switches hold.
  }
  return config;
}

export const getRemoteConfig = () => config;

export function valueIn(values: RemoteConfig, key: string, fallback = ''): string {
  return (Object.hasOwn(values, key) && values[key]) || fallback;
}

export function flagIn(values: RemoteConfig, key: string, fallback = false): boolean {
  const value = valueIn(values, key);
  return value ? value === '1' || value.toLowerCase() === 'true' : fallback;
}

export const remoteValue = (key: string, fallback?: string) => valueIn(config, key, fallback);
export const remoteFlag = (key: string, fallback?: boolean) => flagIn(config, key, fallback);
