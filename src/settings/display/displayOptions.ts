import type { UserPrefs } from '@/core/preferences/userPrefs';
import { zh } from '@/i18n/zh';

import type { Option } from '../parts/options';

type Options<Pref extends keyof UserPrefs> = readonly Option<UserPrefs[Pref] & string>[];

export const FONT_SIZE_OPTIONS: Options<'fontSize'> = zh([
  { key: 'standard', label: '标准' },
  { key: 'large', label: '大字' },
  { key: 'xlarge', label: '特大' },
]);

export const CALENDAR_OPTIONS: Options<'calendar'> = zh([
  { key: 'lunar', label: '农历' },
  { key: 'gregorian', label: '公历' },
  { key: 'ganzhi', label: '干支历' },
  { key: 'wuyun', label: '五运六气' },
]);

export const CALENDAR_DETAIL_OPTIONS: Options<'calendarDetail'> = zh([
  { key: 'compact', label: '精简 · 月日' },
  { key: 'full', label: '完整 · 含年份' },
]);

export const FESTIVAL_OPTIONS: Options<'calendarFestival'> = zh([
  { key: 'festivalOnly', label: '仅节日名' },
  { key: 'withDate', label: '节日 + 日期' },
]);
