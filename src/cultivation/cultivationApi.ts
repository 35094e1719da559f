import { callServer, ServerError, uploadTo } from '@/core/requests/callServer';

import type { CultivationDay, CultivationMonthDay } from './cultivationDay';
import type { CultivationSettings, WorkSchedule } from './cultivationSettings';
import type { CultivationTask } from './cultivationTask';

/** `date` is a day of the device's own calendar, "2026-03-09". */
export const fetchCultivationDay = (date: string): Promise<CultivationDay> =>
  callServer('/cultivation/daily', { query: { date } });

/** The days of a month, "2026-03", by their dates. */
export async function fetchCultivationMonth(month: string): Promise<Map<string, CultivationMonthDay>> {
  const [year, number] = month.split('-').map(Number);
  const { days = [] } = await callServer<{ days?: readonly CultivationMonthDay[] }>('/cultivation/month', {
    query: { year, month: number },
  });
  return new Map(days.map((day) => [day.date, day]));
}

/** Those that the server knows; the defaults hold for the rest. */
export const fetchCultivationSettings = (): Promise<Partial<CultivationSettings>> =>
  callServer('/cultivation/settings');

export const saveWorkSchedule = (schedule: WorkSchedule): Promise<unknown> =>
  callServer('/cultivation/settings', { method: 'PUT', body: schedule });

/** Changes what is named and leaves the rest. */
export const saveCultivationSettings = (changes: Partial<CultivationSettings>): Promise<unknown> =>
  callServer('/cultivation/settings', { method: 'PUT', body: changes });

/** Brings back the tasks of the double-hours after "everything" was cleared. */
export const restoreBaseTasks = (): Promise<unknown> =>
  callServer('/cultivation/settings', { method: 'PUT', body: { baseTasksHidden: false } });

export async function fetchConstitutionName(): Promise<string | undefined> {
  type LifeIndex = { constitution?: { element?: string; elegantName?: string } };
  const { constitution } = await callServer<LifeIndex>('/life-archive/life-index');
  return constitution?.element || constitution?.elegantName || undefined;
}

/** A picked photo or video. */
export type MarkMedia = { uri: string; fileName?: string | null; mimeType?: string; isVideo: boolean };

/** Resolves to the key by which a check-in names the upload. */
export async function uploadMarkMedia({ uri, fileName, mimeType, isVideo }: MarkMedia): Promise<string> {
  const name = fileName || `mark_${Date.now()}${isVideo ? '.mp4' : '.jpg'}`;
  const type = mimeType || (isVideo ? 'video/mp4' : 'image/jpeg');
  const { key } = await uploadTo<{ key?: string }>('/cultivation/marks/upload-image', { uri, name, type });
  if (!key) throw new ServerError(200);
  return key;
}

/** One check-in. */
export type MarkCreateRequest = {
  taskId: CultivationTask['id'];
  /** The day that the task belongs to. */
  date: string;
  /** At most 200 characters. */
  note: string;
  /** At most three, in the order of their adding. */
  imageKeys: readonly string[];
  subType?: string;
  microType?: string;
};

export const createMark = (mark: MarkCreateRequest): Promise<unknown> =>
  callServer('/cultivation/marks', { body: mark });

/** Its check-ins go with it. */
export const removeCustomTask = (dbId: string | number): Promise<unknown> =>
  callServer(`/cultivation/custom-tasks/${encodeURIComponent(dbId)}`, { method: 'DELETE' });

/** The tasks that were added; these and the plan; these and, until they are restored, those of the double-hours. */
export type ClearTasksScope = 'custom' | 'all' | 'everything';

export async function clearTasks(
  scope: ClearTasksScope,
): Promise<{ removedCustom: number; planArchived: number }> {
  type Cleared = { removedCustom?: number; planArchived?: number };
  const { removedCustom = 0, planArchived = 0 } = await callServer<Cleared>('/cultivation/tasks', {
    method: 'DELETE',
    query: { scope },
  });
  return { removedCustom, planArchived };
}
