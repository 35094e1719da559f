import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { withoutGaps } from '@/core/requests/withoutGaps';

import { CALORIES } from '../calories/caloriesApi';
import type { ExerciseRecord, ExerciseSummary, ListedWorkout } from './exerciseRecord';

const EXERCISE = ['exercise'];
const MOST = 50;

export const EXERCISE_SUMMARY = ownResource([...EXERCISE, 'summary'], () =>
  callServer<ExerciseSummary>('/exercise/summary'),
);

export const WORKOUTS = ownResource([...EXERCISE, 'records'], async () =>
  withoutGaps(await callServer<ListedWorkout[] | null>('/exercise/records', { query: { limit: MOST } })),
);

const tellChange = () => {
  void markStale(EXERCISE);
  // The day has taken more, or less.
  void markStale(CALORIES);
};

export async function saveWorkout(record: ExerciseRecord) {
  await callServer('/exercise/records', { body: record });
  tellChange();
}

export async function deleteWorkout(id: string) {
  await callServer(`/exercise/records/${encodeURIComponent(id)}`, { method: 'DELETE' });
  tellChange();
}
