import type { UserPrefs } from '@/core/preferences/userPrefs';
import { bloodUnitIn, type BloodUnit } from '@/core/vitals/bloodUnits';
import type { Call } from './area';

/** In which the caller's own meter shows sugar and fat in the blood: as they chose, else as is usual where they are. */
export function bloodUnitOf({ mine, header }: Pick<Call, 'mine' | 'header'>): BloodUnit {
  const { bloodUnit = 'place' } = mine.one<Partial<UserPrefs>>('preferences').read() ?? {};
  return bloodUnit === 'place' ? bloodUnitIn(header('x-time-zone') ?? '') : bloodUnit;
}
