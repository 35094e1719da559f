import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { isZhLang } from '@/i18n/languageGroups';

/** A kept place for those who read no Chinese. */
const placeInLetters = (place: string, language: string) =>
  openResource(['regions', 'shown', language, place], () =>
    callServer<string>('/regions/shown', { query: { place }, isAnonymous: true }),
  );

/** A kept place as its reader can read it: "浙江省 杭州市" is "Zhejiang Hangzhou". */
export function usePlaceIn(place: string): string {
  const { t, resolvedLanguage } = useSettings();
  const isForeign = !!place && !isZhLang(resolvedLanguage);
  const shown = useResource(placeInLetters(place, resolvedLanguage), { enabled: isForeign });
  return isForeign ? (shown.data ?? place) : t(place);
}
