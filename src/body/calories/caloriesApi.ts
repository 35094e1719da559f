import { callServer, uploadTo, type LocalFile } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';

import type { CalorieGoal, CalorieIntake, CalorieSummary, FoodRecognition } from './calories';

export const CALORIES = ['calories'];

/** A day such as "2026-03-08". */
export const calorieSummaryOf = (date: string) =>
  ownResource([...CALORIES, date], () => callServer<CalorieSummary>('/calorie/summary', { query: { date } }));

export async function saveIntake(intake: CalorieIntake) {
  await callServer('/calorie/intakes', { body: intake, once: true });
  void markStale(CALORIES);
}

export async function deleteIntake(id: string) {
  try {
    await callServer(`/calorie/intakes/${encodeURIComponent(id)}`, { method: 'DELETE' });
  } finally {
    void markStale(CALORIES);
  }
}

export async function saveGoal(goal: CalorieGoal) {
  await callServer('/calorie/goal', { method: 'PUT', body: goal });
  void markStale(CALORIES);
}

export const recognisePhoto = (photo: LocalFile) =>
  uploadTo<FoodRecognition | null>('/calorie/recognize', photo);
