import { usePlaceIn } from '@/core/profiles/usePlaceIn';

import type { ScopeTab } from './rankScopes';

/** The place of a list: in Chinese its own name, for other readers in letters and with where it lies. */
export function useScopeName({ name, place = '' }: ScopeTab): string | undefined {
  const shown = usePlaceIn(place);
  return shown === place ? name : shown;
}
