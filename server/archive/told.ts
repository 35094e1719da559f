import type { OwnRecords } from '../core/records';

/** What people write about themselves in the archive's forms. */
type Told =
  'past' | 'personal' | 'family' | 'medical_card' | 'emergency_card' | 'genetic' | 'dwelling' | 'diet';

export const toldBy = <T extends object = Record<string, unknown>>(own: OwnRecords, kind: Told) =>
  own.one<T>(`told/${kind}`);
