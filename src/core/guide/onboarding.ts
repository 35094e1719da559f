import { callServer, type CallOptions } from '@/core/requests/callServer';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';

const CACHE = 'cl_onboarding_cache';

const DEFAULTS = {
  profileDone: false,
  handDone: false,
  inquiryDone: false,
  welcomeShown: false,
  handHintClosed: false,
  inquiryHintClosed: false,
  completedAt: null as string | null,
  allDone: false,
  nextStep: 'profile',
  completeness: 0,
  requiredDone: false,
  /** Required fields of the profile that are still empty. */
  missing: [
    { key: 'nickname', label: '昵称' },
    { key: 'gender', label: '性别' },
    { key: 'birth_time', label: '出生时间' },
    { key: 'birth_region', label: '出生地' },
  ],
  bonusHit: 0,
  bonusTotal: 6,
  shouldRemindProfile: false,
  /** The reminder to complete the profile rests. */
  snoozed: false,
  remindCount: 0,
  lastRemindDate: null as string | null,
};

/** How far a new user has come, as the server keeps it. */
export type OnboardingState = typeof DEFAULTS;

function stateOf(value: unknown): OnboardingState | undefined {
  const record = value as Partial<OnboardingState> | null | undefined;
  if (typeof record?.profileDone !== 'boolean') return undefined;
  const missing = Array.isArray(record.missing) ? record.missing : DEFAULTS.missing;
  return { ...DEFAULTS, ...record, missing };
}

/** Guidance must never stand in the way: a request that fails gives nothing. */
async function request(path: string, options: CallOptions): Promise<OnboardingState | undefined> {
  try {
    const state = stateOf(await callServer(`/onboarding${path}`, options));
    if (state) await writePersonal(CACHE, state);
    return state;
  } catch {
    return undefined;
  }
}

/** Without a server a new user is reminded of the profile, but not welcomed twice. */
const lastKnown = async (): Promise<OnboardingState> =>
  (await readPersonal(CACHE, stateOf)) ?? { ...DEFAULTS, welcomeShown: true };

export const fetchOnboarding = async () => (await request('', {})) ?? lastKnown();

/** Reads the state and tells the server that the user is being reminded. */
export const registerRemind = async () => (await request('/remind', { method: 'POST' })) ?? lastKnown();

export const markStep = (step: string) => request('', { method: 'PUT', body: { step, done: true } });

export const closeHint = (hint: 'hand' | 'inquiry') => request('', { method: 'PUT', body: { hint } });

/** Reports that a step was done where it is done. */
export const trackOnboarding = (event: 'profile.saved' | 'scan.hand' | 'inquiry.done') =>
  request('/track', { body: { event } });

/** 0 hours leave the length of the rest to the server. */
export const snoozeRemind = (hours = 0) => request('/snooze', { body: { hours } });

export const resetOnboarding = () => request('/reset', { method: 'POST' });
