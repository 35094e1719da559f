import { useMemo } from 'react';

import { localizeUnit, localizeUnits } from '@/i18n/units';

import { useSettings } from './SettingsProvider';

/** `u` for a text that holds units, `uu` for a bare unit. */
export function useUnits() {
  const { resolvedLanguage } = useSettings();
  return useMemo(
    () => ({
      u: <T extends string | null | undefined>(text: T): T => localizeUnits(text, resolvedLanguage),
      uu: (unit: unknown): string => localizeUnit(unit, resolvedLanguage),
    }),
    [resolvedLanguage],
  );
}
