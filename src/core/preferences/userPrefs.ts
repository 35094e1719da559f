import { VARIANT } from '@/core/config/variant';
import type { ThemeKey } from '@/core/theme/palettes';
import type { SkinKey } from '@/core/theme/skins';
import type { BloodUnit } from '@/core/vitals/bloodUnits';

export type AppMode = 'standard' | 'elder' | 'child';

/** The user's preferences: one record a device, with a copy on the server for a signed-in user. */
export type UserPrefs = {
  theme: 'system' | ThemeKey;
  skin: SkinKey;
  fontSize: 'standard' | 'large' | 'xlarge';
  elderMode: boolean;
  appMode: AppMode;
  /** "system" or one of the supported language tags. */
  language: string;
  aiStyle: 'warm' | 'concise' | 'detailed' | 'professional';
  aiDepth: 'brief' | 'balanced' | 'deep';
  aiClassicQuote: boolean;
  /** How the assistant addresses the user. */
  aiAddress: string;
  personalizedRecommend: boolean;
  productRecommend: boolean;
  calendar: 'lunar' | 'gregorian' | 'ganzhi' | 'wuyun';
  calendarDetail: 'compact' | 'full';
  calendarFestival: 'festivalOnly' | 'withDate';
  /** In which their meter shows sugar and fat in the blood; "place" is what is usual where they are. */
  bloodUnit: 'place' | BloodUnit;
};

export const PREF_DEFAULTS: UserPrefs = {
  // A mirror is dark, whatever hangs behind it.
  theme: VARIANT === 'viroza' ? 'dark' : 'system',
  skin: 'brand',
  fontSize: 'standard',
  elderMode: false,
  appMode: 'standard',
  language: 'zh-CN',
  aiStyle: 'warm',
  aiDepth: 'balanced',
  aiClassicQuote: true,
  aiAddress: '',
  personalizedRecommend: true,
  productRecommend: true,
  calendar: 'lunar',
  calendarDetail: 'compact',
  calendarFestival: 'festivalOnly',
  bloodUnit: 'place',
};

/** What choosing an app mode sets besides the mode itself. */
export const MODE_COMPANIONS: Record<AppMode, Partial<UserPrefs>> = {
  standard: { elderMode: false },
  elder: { elderMode: true },
  child: { elderMode: false, personalizedRecommend: false, productRecommend: false },
};

/** It collects no picture of its user, sells nothing, and lets relatives alone reach them. */
export const isChildForm = ({ appMode }: Partial<UserPrefs>) => appMode === 'child';

/** From here on what stands side by side in usual type needs another place. */
export const LARGE_TYPE = 1.3;

const MODE_SCALES: Record<AppMode, number | undefined> = { standard: undefined, elder: 1.5, child: 1.2 };
const SIZE_SCALES: Record<UserPrefs['fontSize'], number | undefined> = {
  standard: undefined,
  large: 1.15,
  xlarge: LARGE_TYPE,
};

export const fontScaleOf = ({ appMode, elderMode, fontSize }: UserPrefs) =>
  MODE_SCALES[appMode] ?? (elderMode ? LARGE_TYPE : (SIZE_SCALES[fontSize] ?? 1));

/** "system" follows the device's darkness; "light" is only ever chosen. */
export const themeOf = (theme: UserPrefs['theme'], isDeviceDark: boolean): ThemeKey =>
  theme !== 'system' ? theme : isDeviceDark ? 'dark' : 'purple';
