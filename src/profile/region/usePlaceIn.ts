import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { isZhLang } from '@/i18n/languageGroups';

import { placeInLetters } from './regionsApi';

/** A kept place as its reader can read it: "浙江省 杭州市" is "Zhejiang Hangzhou". */
export function usePlaceIn(place: string): string {
  const { resolvedLanguage } = useSettings();
  const isForeign = !!place && !isZhLang(resolvedLanguage);
  const shown = useResource(placeInLetters(place, resolvedLanguage), { enabled: isForeign });
  return (isForeign && shown.data) || place;
}
