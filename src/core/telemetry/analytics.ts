import { AppState, Platform } from 'react-native';

import { API } from '@/core/config/deployment';
import { EFFECTIVE_VERSION_NAME } from '@/core/config/variant';
import { isChildPrivate } from '@/core/preferences/prefsStore';
import { exchange } from '@/core/requests/exchange';
import { currentPerson, type Person } from '@/core/session/person';
import { kv } from '@/core/storage/kv';

import { mayTell } from './mayTell';
import { pageTitleOf } from './pageTitles';

const DEVICE_ID = 'cl.analytics.device_id';
const DISABLED = 'cl.analytics.disabled';

const MAX_QUEUED = 500;
const SEND_AT = 20;
const SEND_EVERY_MS = 30_000;
const SEND_TIMEOUT_MS = 15_000;
const SHORTEST_STAY_MS = 200;

interface AnalyticsEvent {
  event_type: 'session_start' | 'session_end' | 'page_view' | 'page_exit' | 'feature_use';
  occurred_at: number;
  page?: string;
  page_title?: string;
  duration_ms?: number;
  feature?: string;
  feature_title?: string;
  payload?: unknown;
}

/** Each with whoever did it: a guest's events also belong to the account with which they then sign in. */
type Queued = { event: AnalyticsEvent; by: Person };
const hasLeft = ({ by: { id, left } }: Queued) => id !== null && left.aborted;

let queue: Queued[] = [];
let sessionId = randomId();
let isStarted = false;
let isDisabled = false;
let isSending = false;
let periodicSend: ReturnType<typeof setInterval> | undefined;
let deviceId: Promise<string> | undefined;
let sessionToken: () => Promise<string | undefined> = async () => undefined;

function randomId(): string {
  return `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
}

/** Starts the counting, once in a run. */
export async function initAnalytics(): Promise<void> {
  if (isStarted) return;
  isStarted = true;
  // An unreadable choice counts as none.
  isDisabled = (await kv.get(DISABLED).catch(() => null)) === '1';
  if (isDisabled) queue = [];
  await ensureDeviceId();
  startSession();
  periodicSend = setInterval(flush, SEND_EVERY_MS);
  AppState.addEventListener('change', (state) => {
    if (state === 'active') return startSession();
    push({ event_type: 'session_end', occurred_at: Date.now() });
    void flush();
  });
  Object.assign(globalThis, {
    __clAnalytics: {
      flush,
      disable: () => void (isDisabled = true),
      enable: () => void (isDisabled = false),
    },
  });
}

/** Stops the periodic send after a last one. */
export function stopAnalytics() {
  clearInterval(periodicSend);
  void flush();
}

/** Names whose events these are; asked anew before every send. */
export function setSessionTokenProvider(provider: () => Promise<string | undefined>) {
  sessionToken = provider;
}

export function trackPageView(page: string) {
  push({ event_type: 'page_view', page, page_title: pageTitleOf(page), occurred_at: Date.now() });
}

/** Counts how long a page stayed open; a page that was only passed through does not count. */
export function trackPageExit(page: string, stayMs: number) {
  if (!(stayMs >= SHORTEST_STAY_MS)) return;
  push({
    event_type: 'page_exit',
    page,
    page_title: pageTitleOf(page),
    duration_ms: Math.round(stayMs),
    occurred_at: Date.now(),
  });
}

export function trackFeature(feature: string, title?: string, payload?: unknown) {
  push({
    event_type: 'feature_use',
    feature,
    feature_title: title ?? feature,
    occurred_at: Date.now(),
    payload,
  });
}

function startSession() {
  sessionId = randomId();
  push({ event_type: 'session_start', occurred_at: Date.now() });
}

function push(event: AnalyticsEvent) {
  if (isDisabled || isChildPrivate()) return;
  if (queue.length >= MAX_QUEUED) queue.shift();
  queue.push({ event, by: currentPerson() });
  if (queue.length >= SEND_AT) void flush();
}

async function flush(): Promise<void> {
  if (isDisabled || isSending || !queue.length || !mayTell()) return;
  isSending = true;
  const batch = queue;
  queue = [];
  if (!(await send(batch))) queue = [...batch.slice(0, MAX_QUEUED - queue.length), ...queue];
  isSending = false;
}

async function send(batch: readonly Queued[]): Promise<boolean> {
  try {
    const token = await sessionToken().catch(() => undefined);
    // What somebody did before they signed out would be told of the next one.
    const events = batch.filter((queued) => !hasLeft(queued)).map(({ event }) => event);
    if (!events.length) return true;
    const { ok } = await exchange(`${API}/analytics/track`, {
      headers: { ...(token && { 'x-session': token }) },
      body: {
        device_id: await ensureDeviceId(),
        session_id: sessionId,
        platform: Platform.OS,
        app_version: EFFECTIVE_VERSION_NAME,
        channel: 'beta',
        events,
      },
      timeoutMs: SEND_TIMEOUT_MS,
    });
    return ok;
  } catch {
    // The events go back into the queue and with the next send.
    return false;
  }
}

function ensureDeviceId(): Promise<string> {
  return (deviceId ??= loadDeviceId());
}

async function loadDeviceId(): Promise<string> {
  try {
    const stored = await kv.get(DEVICE_ID);
    if (stored) return stored;
    const made = `${Platform.OS}-${randomId()}`;
    await kv.set(DEVICE_ID, made);
    return made;
  } catch {
    // Without a store the device is known for this run only.
    return `temp-${randomId()}`;
  }
}
