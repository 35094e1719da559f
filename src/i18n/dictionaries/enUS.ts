import { ACCOUNT } from './en/account';
import { ARCHIVE } from './en/archive';
import { CALLS } from './en/calls';
import { CHAT } from './en/chat';
import { CORE } from './en/core';
import { CULTIVATION } from './en/cultivation';
import { DEVICES } from './en/devices';
import { HOME } from './en/home';
import { INQUIRY } from './en/inquiry';
import { PERSONA } from './en/persona';
import { POINTS } from './en/points';
import { PROFILE } from './en/profile';
import { RECKONING } from './en/reckoning';
import { RING } from './en/ring';
import { SETTINGS } from './en/settings';
import { SOCIAL } from './en/social';
import { STORE_CONSOLE } from './en/storeConsole';
import { STORE_MEMBERSHIP } from './en/storeMembership';
import { STORE_REPORT } from './en/storeReport';
import { TEMPERAMENT } from './en/temperament';
import { WELLNESS } from './en/wellness';
import type { UiDictionary } from './uiDictionary';

/** Every feature keeps its English texts in its own file. */
export const EN_DICT: UiDictionary = {
  ...CORE,
  ...HOME,
  ...CULTIVATION,
  ...CALLS,
  ...CHAT,
  ...SOCIAL,
  ...RECKONING,
  ...RING,
  ...DEVICES,
  ...INQUIRY,
  ...ACCOUNT,
  ...STORE_MEMBERSHIP,
  ...STORE_REPORT,
  ...STORE_CONSOLE,
  ...TEMPERAMENT,
  ...ARCHIVE,
  ...WELLNESS,
  ...PERSONA,
  ...POINTS,
  ...PROFILE,
  ...SETTINGS,
};
