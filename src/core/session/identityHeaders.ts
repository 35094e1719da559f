import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { getAnonId } from './anonId';
import { upcomingSupabase } from './authClient';
import { deviceTimeZone } from './deviceTimeZone';
import { noteToken } from './person';

export type IdentityHeaders = {
  'x-session'?: string;
  'x-anon-id': string;
  'x-lang': string;
  'x-time-zone': string;
};

export class SessionExpiredError extends Error {
  override name = 'SessionExpiredError';

  constructor() {
    super('登录已过期，请重新登录');
  }
}

interface Probe {
  token?: string;
  /** The client answered that there is no session. */
  isAbsent: boolean;
}

const PROBE_REUSE_MS = 2000;
const PROBE_TIMEOUT_MS = 3000;
const WARN_EVERY_MS = 30_000;

const UNANSWERED: Probe = { isAbsent: false };

let recorded: { probe: Probe; at: number } | undefined;
/** Also one past its end: the service refuses it, and the request is sent again with a new one. */
let lastKnownToken: string | undefined;
/** While the stored session is being read, nobody knows who asks. */
let firstNews: Promise<void> | undefined;
let tellFirstNews = () => {};
let pendingProbe: Promise<Probe> | undefined;
/** Rises whenever the session changes hands: answers about an older one are dropped. */
let generation = 0;
let warnedAt = -Infinity;

/**
 * Who is asking: the headers of every request to our API. `token` is the caller's copy of the access token.
 * Rejects with `SessionExpiredError` when the caller has one while the session has ended. Somebody who is signed in
 * never asks as a guest, however slowly their login is renewed.
 */
export async function identityHeaders(token?: string | null): Promise<IdentityHeaders> {
  await firstNews;
  const [anonId, probe] = await Promise.all([getAnonId(), probeSession()]);
  if (probe.isAbsent && token) throw new SessionExpiredError();
  const session = probe.isAbsent ? undefined : (probe.token ?? token ?? lastKnownToken);
  return {
    ...(session && { 'x-session': session }),
    'x-anon-id': anonId,
    'x-lang': getRuntimeLanguage(),
    'x-time-zone': deviceTimeZone(),
  };
}

/** Requests wait from now on until `clearSessionProbe` tells whose session the device holds. */
export function expectSession() {
  firstNews ??= new Promise((resolve) => (tellFirstNews = resolve));
}

/**
 * Forgets what was known of the session. `token` is that of a new one: requests need not ask the client for it, unless
 * it `isOld` and about to be renewed.
 */
export function clearSessionProbe(token?: string, { isOld = false }: { isOld?: boolean } = {}) {
  generation += 1;
  recorded = token && !isOld ? { probe: { token, isAbsent: false }, at: Date.now() } : undefined;
  lastKnownToken = token;
  if (token) noteToken(token);
  pendingProbe = undefined;
  tellFirstNews();
}

function probeSession(): Promise<Probe> {
  if (recorded && Date.now() - recorded.at < PROBE_REUSE_MS) return Promise.resolve(recorded.probe);
  if (pendingProbe) return pendingProbe;
  const probe = firstAnswer().finally(() => {
    if (pendingProbe === probe) pendingProbe = undefined;
  });
  pendingProbe = probe;
  return probe;
}

async function firstAnswer(): Promise<Probe> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<Probe>((resolve) => {
    timer = setTimeout(() => {
      warnOfSlowClient();
      resolve(UNANSWERED);
    }, PROBE_TIMEOUT_MS);
  });
  // A client that fails knows no more than one that stays silent.
  const answer = askClient().catch(() => UNANSWERED);
  const probe = await Promise.race([answer, timeout]);
  clearTimeout(timer);
  return probe;
}

/** Records the answer whenever it comes, also after the time limit. */
async function askClient(): Promise<Probe> {
  const askedIn = generation;
  const client = await upcomingSupabase();
  if (!client) return UNANSWERED;
  const { data, error } = await client.auth.getSession();
  // The answer is about a session that has ended or been replaced since: ask for the one there is now.
  if (askedIn !== generation) return askClient();
  // An error is no answer: without a network the client shows no session, although the stored one is still good.
  if (error) return UNANSWERED;
  const token = data.session?.access_token;
  const probe = { token, isAbsent: !token };
  recorded = { probe, at: Date.now() };
  lastKnownToken = token;
  if (token) noteToken(token);
  return probe;
}

function warnOfSlowClient() {
  if (Date.now() - warnedAt < WARN_EVERY_MS) return;
  warnedAt = Date.now();
  console.warn('[identity] getSession 探测超时(3s)——gotrue 锁被占用，回退快照/lastKnownToken');
}
