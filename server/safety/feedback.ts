import { SERVICE, type RecordStore } from '../core/records';

type Feedback = { type: string; content: string; contact: string; source: string; userId?: string };

export const feedbackIn = (records: RecordStore) => records.of(SERVICE).many<Feedback>('feedback');
