import { callServer, ServerError } from '@/core/requests/callServer';
import { openResource, ownResource } from '@/core/requests/resource';

import type {
  HealingCatalog,
  HealingDiagnosis,
  HealingGenerateRequest,
  HealingGenerateResult,
  HealingPick,
  HealingPrescriptionSet,
  HealingRecommendation,
  HealingTrack,
  ToneNote,
} from './healingRecords';

const ROOT = 'healing-music';
/** A long track takes its time. */
const MAKING_MS = 180_000;
const RECOMMENDED = 6;

const listOf = <Entry>(entries: readonly Entry[] | undefined): Entry[] =>
  Array.isArray(entries) ? [...entries] : [];

/** What the service has for whoever uses the app, signed in or not. */
const listenersOwn = <T>(name: string, load: () => Promise<T>) =>
  ownResource([ROOT, name], load, { isForGuests: true });

export const PRESCRIPTIONS = listenersOwn('prescriptions', async () => {
  try {
    const set = await callServer<HealingPrescriptionSet>('/healing-music/prescriptions');
    return { ...set, prescriptions: listOf(set.prescriptions) };
  } catch (error) {
    if (error instanceof ServerError && error.status === 401) {
      throw new ServerError(401, { reason: '身份标识缺失，请重试', cause: error });
    }
    throw error;
  }
});

export const MUSIC_CATALOG = openResource([ROOT, 'catalog'], async (): Promise<HealingCatalog> => {
  const all = await callServer<HealingCatalog>('/healing-music/scenes', { isAnonymous: true });
  return {
    ...all,
    scenes: listOf(all.scenes),
    instruments: listOf(all.instruments),
    styles: listOf(all.styles),
    tunings: listOf(all.tunings),
    tunes: listOf(all.tunes),
    symptomGroups: listOf(all.symptomGroups),
    emotions: listOf(all.emotions),
  };
});

export const MY_TRACKS = listenersOwn('tracks', async () =>
  listOf((await callServer<{ tracks: HealingTrack[] }>('/healing-music/tracks')).tracks),
);

export const TODAYS_PICK = listenersOwn('pick', () => callServer<HealingPick>('/healing-music/healing-pick'));

export const RECOMMENDATIONS = listenersOwn('recommendation', () =>
  callServer<HealingRecommendation>('/healing-music/recommend', { query: { topK: RECOMMENDED } }),
);

/** What is left out is as usual: a tempo of 1 goes without saying. */
export function generateTrack({
  tempoScale,
  ...wish
}: HealingGenerateRequest): Promise<HealingGenerateResult> {
  const body = { ...wish, ...(tempoScale && tempoScale !== 1 && { tempoScale }) };
  return callServer('/healing-music/generate', { body, timeoutMs: MAKING_MS });
}

export const diagnoseMusic = (symptoms: readonly string[], emotion: string): Promise<HealingDiagnosis> =>
  callServer('/healing-music/diagnose', {
    body: { ...(symptoms.length > 0 && { symptoms }), ...(emotion && { emotion }) },
  });

type Felt = { title: string; rating: number; trackId: number | string; position: number };

/** Tells how a track did; `position` is in milliseconds. */
export const rateTrack = ({ title, rating, trackId, position }: Felt): Promise<{ tip?: string } | null> =>
  callServer('/healing-music/feedback', {
    body: {
      wuyin: noteIn(title),
      rating,
      ...(typeof trackId === 'number' && { trackId }),
      listenedSeconds: Math.round(position / 1000),
    },
  });

/** The note that a title names; a title in another language, or somebody else's, names none. */
export const noteIn = (title: string): ToneNote => (/([角徵宫商羽])音/.exec(title)?.[1] ?? '宫') as ToneNote;
