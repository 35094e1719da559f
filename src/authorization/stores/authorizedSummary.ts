import { callServer } from '@/core/requests/callServer';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';
import type { BcScope, LegacyStoreBinding } from '@/store/membership/storeBindings';

type WuxingProfile = { temperament: string; constitution: string };
type LastDiagnosis = { conclusion: string; date: string };
type LatestVitals = { restingHr?: number; hrv?: number; spo2?: number };

/** What a bound store may see. A scope that was not granted has no field, one without data an empty one. */
export type AuthorizedSummary = {
  storeId: string;
  storeName: string;
  scopes: BcScope[];
  generatedAt: number;
  /** Photos are never part of a preview. */
  yuanwen: null;
  wuxing?: WuxingProfile | null;
  wangzhen?: LastDiagnosis | null;
  tizheng?: LatestVitals | null;
};

const KEYS = {
  wuxing: 'cl_wuxing_profile',
  wangzhen: 'cl_last_diagnosis',
  tizheng: 'cl_vital_latest',
} as const;
const NOT_TESTED: WuxingProfile = { temperament: '尚未完成五行气质测评', constitution: '—' };

/** Whoever wants to see the preview is waiting. */
const PATIENCE_MS = 5000;

type Told = { wuxing?: WuxingProfile; wangzhen?: LastDiagnosis; tizheng?: LatestVitals };

/** Brings what the service would show a store to this device; without a connection the last copies serve. */
export async function refreshSummaries(): Promise<void> {
  const told = await callServer<Told>('authorization/preview', { timeoutMs: PATIENCE_MS }).catch(
    () => undefined,
  );
  if (!told) return;
  for (const scope of ['wuxing', 'wangzhen', 'tizheng'] as const) {
    await writePersonal(KEYS[scope], told[scope] ?? null);
  }
}

const recordAt = <T>(key: string) =>
  readPersonal(key, (value) => (typeof value === 'object' && value ? (value as T) : undefined));

export async function buildAuthorizedSummary({
  storeId,
  storeName,
  scopes,
}: LegacyStoreBinding): Promise<AuthorizedSummary> {
  const summary: AuthorizedSummary = { storeId, storeName, scopes, generatedAt: Date.now(), yuanwen: null };
  if (scopes.includes('wuxing')) summary.wuxing = (await recordAt<WuxingProfile>(KEYS.wuxing)) ?? NOT_TESTED;
  if (scopes.includes('wangzhen')) summary.wangzhen = (await recordAt<LastDiagnosis>(KEYS.wangzhen)) ?? null;
  if (scopes.includes('tizheng')) summary.tizheng = (await recordAt<LatestVitals>(KEYS.tizheng)) ?? null;
  return summary;
}
