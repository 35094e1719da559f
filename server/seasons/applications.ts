import { SERVICE, type RecordStore } from '../core/records';
import type { Application } from './applyPage';

/** Kept under the phone number: whoever applies again is still one person. */
export const applicationsIn = (records: RecordStore) =>
  records.of(SERVICE).many<Application>('season-applications');
