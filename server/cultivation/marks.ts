import type { OwnRecords } from '../core/records';

/** One check-in, with the names that its task had on that day. */
export type Mark = {
  taskId: string;
  taskName: string;
  meridian: string;
  timeRange: string;
  subType?: string;
  microType?: string;
  /** The task's day, "2026-03-09". */
  date: string;
  note: string;
  imageKeys: string[];
};

export const marksOf = (own: OwnRecords) => own.many<Mark>('marks');

export const marksOn = (own: OwnRecords, date: string) =>
  marksOf(own).list({ with: { date }, oldestFirst: true });
