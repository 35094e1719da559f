import { SERVICE, type RecordStore } from '../core/records';
import { noteOperation, safetyOf } from './safetyRecords';

/** So long the user can change their mind. */
const COOLING_MS = 7 * 86_400_000;

const cancellationsIn = (records: RecordStore) =>
  records.of(SERVICE).many<{ effectiveAt: number }>('cancellations');

export const cancellationOf = (records: RecordStore, userId: string) => cancellationsIn(records).find(userId);

export function askToCancel(records: RecordStore, userId: string) {
  if (cancellationOf(records, userId)) return;
  cancellationsIn(records).put({ effectiveAt: Date.now() + COOLING_MS }, { id: userId });
  noteOperation(safetyOf(records, userId), '申请注销账号', '7 天冷静期内可随时撤回');
}

/** Also by signing in: whoever comes back wants to stay. Once it is due, their data are already going. */
export function withdrawCancellation(records: RecordStore, userId: string): boolean {
  if ((cancellationOf(records, userId)?.effectiveAt ?? 0) <= Date.now()) return false;
  cancellationsIn(records).remove(userId);
  noteOperation(safetyOf(records, userId), '撤回注销申请');
  return true;
}

export const dueCancellations = (records: RecordStore) =>
  cancellationsIn(records)
    .list()
    .filter(({ effectiveAt }) => effectiveAt <= Date.now());

export const forgetCancellation = (records: RecordStore, userId: string) =>
  cancellationsIn(records).remove(userId);
