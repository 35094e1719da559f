import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { tpl } from '@/i18n/tpl';

/** The unit of a vital sign in the reader's words. */
export function useVitalUnit() {
  const { t } = useSettings();
  const { uu } = useUnits();
  // By itself the word for a day is also the one for heaven.
  return (unit: string): string => (unit === '天' ? tpl(t, '{n} 天', { n: '' }).trim() : uu(unit));
}
