import { kv } from '@/core/storage/kv';

import { applyBundle } from './vitalEstimates';

const BUNDLE = 'vital:algorithmBundle';

/** Brings back the bundle of the last run. */
export async function restoreCachedBundle(): Promise<void> {
  try {
    const text = await kv.get(BUNDLE);
    if (text) applyBundle(JSON.parse(text));
  } catch (error) {
    console.warn('[vitalAlgorithm] 恢复缓存配置失败', error);
  }
}

/** Whether the fetched bundle is in force and kept for the next run. */
export async function fetchAndApplyBundle(fetcher: () => Promise<unknown>): Promise<boolean> {
  try {
    const bundle = await fetcher();
    if (!applyBundle(bundle)) return false;
    await kv.set(BUNDLE, JSON.stringify(bundle));
    return true;
  } catch (error) {
    console.warn('[vitalAlgorithm] 拉取远程配置失败，保持当前配置', error);
    return false;
  }
}
