import { api } from '@/core/requests/api';
import { ServerError } from '@/core/requests/callServer';
import { isForGood } from '@/core/requests/isForGood';
import { NoReplyError } from '@/core/requests/exchange';
import { currentPerson } from '@/core/session/person';
import { changePersonal, onPersonChange, personalKv, readPersonal } from '@/core/storage/personalKv';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';

import { RingApi } from '../link/ringApi';

import { heartIndexAt, heartSamplesOf, type HeartBeat, type HeartIndex } from './heartIndex';

const KEPT_MS = 1_200_000;
const MOST_KEPT = 600;
const FASTEST = 240;

const LOOK_EVERY_MS = 30_000;
const UPLOAD_EVERY_MS = 60_000;
const UPLOADED_MS = 300_000;
const APART_MS = 600_000;
/** Two in a row from here on are a moment. */
const MOMENT_FROM = 70;

const LAST_MOMENT = 'heart.lastMomentAt';
/** The moments that wait for the network. */
const KEPT = 'heart.keptMoments';
const MOST_KEPT_MOMENTS = 50;

/** A stretch in which the heart beat clearly faster than in the minutes before. */
export interface HeartMoment {
  startedAt: string;
  endedAt: string;
  /** From 0 to 100. */
  hmi: number;
  peakHr: number;
  baseHr: number;
  peakRmssd: number | null;
  evidence: { baseline?: string; source?: string };
}

type Moment = { lastAt: string };

const NOTHING = { beats: [] as HeartBeat[], lastIndex: 0, momentAt: 0, uploadedAt: 0 };
let known = NOTHING;
// One person's heart is not another's.
onPersonChange(() => {
  known = NOTHING;
});

let sessionToken = '';
let isRunning = false;
const listeners = new Set<(moment: Moment) => void>();

/** Follows the heart while the ring reports it. Once it runs, another start brings only a newer token. */
export function startHeartMomentCollector(token: string): () => void {
  sessionToken = token;
  if (isRunning) return () => {};
  isRunning = true;
  const measurements = RingApi.onMeasurement(take);
  const looks = setInterval(look, LOOK_EVERY_MS);
  return () => {
    isRunning = false;
    measurements.remove();
    clearInterval(looks);
  };
}

/** Hears of each moment as soon as the server knows it. */
export function subscribeHeartMoment(listener: (moment: Moment) => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const getLastMomentAt = (): Promise<string | null> => personalKv.get(LAST_MOMENT).catch(() => null);

function take({ type, value = 0, extra = 0 }: RingMeasurementEvent) {
  if (type !== 'heartRate' || !(value > 0 && value <= FASTEST)) return;
  const ts = Date.now();
  const beat = { ts, hr: Math.round(value), rmssd: extra > 0 && Number.isFinite(extra) ? extra : null };
  const beats = [...known.beats, beat].filter((one) => one.ts >= ts - KEPT_MS).slice(-MOST_KEPT);
  known = { ...known, beats };
}

function look() {
  const now = Date.now();
  const index = heartIndexAt(now, known.beats);
  if (index) {
    const isMoment = Math.min(index.hmi, known.lastIndex) >= MOMENT_FROM && now - known.momentAt >= APART_MS;
    known = { ...known, lastIndex: index.hmi, momentAt: isMoment ? now : known.momentAt };
    if (isMoment) void keep(index, now);
  }
  const isDue = now - known.uploadedAt >= UPLOAD_EVERY_MS;
  if (isDue || known.momentAt === now) void sendKept();
  if (!isDue) return;
  known = { ...known, uploadedAt: now };
  const samples = heartSamplesOf(known.beats.filter(({ ts }) => ts >= now - UPLOADED_MS));
  if (samples.length) api.post('heart/samples', { samples }, { sessionToken }).catch(() => {});
}

async function keep({ hmi, hr, baseHr, rmssd }: HeartIndex, now: number) {
  const lastAt = new Date(now).toISOString();
  const moment: HeartMoment = {
    startedAt: new Date(now - 60_000).toISOString(),
    endedAt: lastAt,
    hmi,
    peakHr: hr,
    baseHr,
    peakRmssd: rmssd,
    evidence: { baseline: 'rolling10m', source: 'ring' },
  };
  void personalKv.set(LAST_MOMENT, lastAt).catch(() => {});
  // Kept before it is sent: when its person leaves meanwhile, it stays with them.
  await changeKept((moments) => [...moments, moment].slice(-MOST_KEPT_MOMENTS));
  hear(lastAt);
}

const momentsIn = (value: unknown) => (Array.isArray(value) ? (value as HeartMoment[]) : undefined);

const changeKept = (change: (moments: HeartMoment[]) => HeartMoment[]) =>
  changePersonal(KEPT, momentsIn, (moments = []) => change(moments));

/** Tells the server of all that it does not know yet, also from before the app was last closed. */
async function sendKept() {
  const { left } = currentPerson();
  for (const moment of (await readPersonal(KEPT, momentsIn)) ?? []) {
    // One person's moments are not told in another's name.
    if (left.aborted) return;
    let isKnown = true;
    try {
      await api.post('heart/moments', moment, { sessionToken });
    } catch (error) {
      if (error instanceof NoReplyError) return;
      if (!(error instanceof ServerError && isForGood(error.status))) continue;
      isKnown = false;
    }
    await changeKept((moments) => moments.filter(({ endedAt }) => endedAt !== moment.endedAt));
    if (isKnown) hear(moment.endedAt);
  }
}

/** Who listens asks the server how many there were today. */
function hear(lastAt: string) {
  for (const listener of listeners) {
    try {
      listener({ lastAt });
    } catch (error) {
      console.warn('[heartMoments] a listener failed', error);
    }
  }
}
