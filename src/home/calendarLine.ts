import { entryIn } from '@/almanac/entryIn';
import type { UserPrefs } from '@/core/preferences/userPrefs';
import { isZhLang } from '@/i18n/languageGroups';
import { zh } from '@/i18n/zh';

type CalendarParts = { year?: string; date?: string; extra?: string; festival?: string };

/** The moment as the server sees it: the day in four calendars, and the weather. */
export type HomeNow = {
  lunar: { text: string };
  calendars?: Partial<Record<UserPrefs['calendar'], { text: string; parts?: CalendarParts }>>;
  weather?: { text: string; temperature: string | number; icon?: string; color?: string };
  weatherCity?: string;
  weatherCityZh?: string;
};

type CalendarPrefs = Pick<UserPrefs, 'calendar' | 'calendarDetail' | 'calendarFestival'>;

/** Today as the user's calendar writes it. */
export function calendarLineOf(now: HomeNow | undefined, prefs: CalendarPrefs): string {
  if (!now) return '…';
  const entry = now.calendars?.[prefs.calendar];
  if (!entry?.parts) return entry?.text ?? now.lunar.text;
  const { year = '', date = '', extra = '', festival = '' } = entry.parts;
  if (festival && prefs.calendarFestival === 'festivalOnly') return festival;

  const isFull = prefs.calendarDetail === 'full' && year !== '';
  const feast = festival && `·${festival}`;
  switch (prefs.calendar) {
    case 'gregorian':
      return `${isFull ? year : ''}${date}${extra && ` ${extra}`}${feast}`;
    case 'wuyun':
      return isFull ? `${year} · ${date}${extra && `（${extra}）`}` : date;
    default:
      return `${isFull ? `${year} ` : ''}${date}${feast}`;
  }
}

/** Alone, the word for an overcast sky is also that for yin, and those for snow are solar terms. */
const SKIES = zh({ 阴: '阴天', 小雪: '下小雪', 大雪: '下大雪' });

/** Place, weather and calendar on one line. */
export function momentLineOf(
  now: HomeNow | undefined,
  { prefs, language, t }: { prefs: CalendarPrefs; language: string; t: (text: string) => string },
): string {
  const calendar = calendarLineOf(now, prefs);
  if (!now?.weather?.text) return t(calendar);
  const { text, temperature } = now.weather;
  const isChinese = isZhLang(language);
  const city = (isChinese && now.weatherCityZh) || now.weatherCity;
  const sky = t((!isChinese && entryIn(SKIES, text)) || text);
  // Chinese words stand close to their numbers.
  const line = [city, `${sky}${isChinese ? '' : ' '}${temperature}°`, calendar].filter(Boolean).join(' ');
  // What comes in Chinese is told in the characters of its reader.
  return isChinese ? t(line) : line;
}

/** The day's festival or solar term, which may be empty; undefined where no calendar names one. */
export const solarTermOf = ({ calendars }: Pick<HomeNow, 'calendars'>): string | undefined =>
  calendars?.lunar?.parts?.festival ?? calendars?.gregorian?.parts?.festival;
