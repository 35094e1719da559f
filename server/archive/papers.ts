import type { VisitTexts } from '@/records/papers/visitRecord';
import type { OwnRecords } from '../core/records';

/** A file of the record folder; it lies among the uploads under its key. */
export type Paper = { key: string; name: string; size: number; mimeType: string };

export const papersOf = (own: OwnRecords) => own.many<Paper>('papers');

export const visitsOf = (own: OwnRecords) => own.many<VisitTexts>('visits');
