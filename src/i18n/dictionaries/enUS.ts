import { ACCOUNT_EN } from './en/account';
import { ACUPOINTS_EN } from './en/acupoints';
import { ANALYSES_EN } from './en/analyses';
import { APPS_EN } from './en/apps';
import { ARCHIVE_EN } from './en/archive';
import { AROMA_EN } from './en/aroma';
import { AUTOMATION_EN } from './en/automation';
import { BODY_EN } from './en/body';
import { AUTHORIZATION_EN } from './en/authorization';
import { CALENDAR_DAYS_EN } from './en/calendarDays';
import { CALLS_EN } from './en/calls';
import { CHAT_EN } from './en/chat';
import { CHECKUP_EN } from './en/checkup';
import { CONSTITUTIONS_EN } from './en/constitutions';
import { CONNECTORS_EN } from './en/connectors';
import { CONNECTOR_SCREENS_EN } from './en/connectorScreens';
import { CORE_EN } from './en/core';
import { CULTIVATION_EN } from './en/cultivation';
import { CYCLE_EN } from './en/cycle';
import { DEVICES_EN } from './en/devices';
import { ELEMENT_PRACTICES_EN } from './en/elementPractices';
import { ELEMENTS_EN } from './en/elements';
import { EXAMINATIONS_EN } from './en/examinations';
import { FAMILY_EN } from './en/family';
import { FAMILY_PLAN_EN } from './en/familyPlan';
import { FAVORITES_EN } from './en/favorites';
import { HOME_EN } from './en/home';
import { INQUIRY_EN } from './en/inquiry';
import { INQUIRY_REPORT_EN } from './en/inquiryReport';
import { LEGAL_EN } from './en/legal';
import { LISTENING_EN } from './en/listening';
import { METRIC_EN } from './en/metric';
import { MUSIC_EN } from './en/music';
import { PHONE_EN } from './en/phone';
import { PERSONA_EN } from './en/persona';
import { POINTS_EN } from './en/points';
import { PROFILE_EN } from './en/profile';
import { RECKONING_EN } from './en/reckoning';
import { RECORDS_EN } from './en/records';
import { RING_EN } from './en/ring';
import { SAFETY_EN } from './en/safety';
import { SCANNER_EN } from './en/scanner';
import { SETTINGS_EN } from './en/settings';
import { SHOP_EN } from './en/shop';
import { SKILLS_EN } from './en/skills';
import { SOCIAL_EN } from './en/social';
import { SOLAR_TERMS_EN } from './en/solarTerms';
import { STORE_CONSOLE_EN } from './en/storeConsole';
import { STORE_MEMBERSHIP_EN } from './en/storeMembership';
import { STORE_REPORT_EN } from './en/storeReport';
import { TEMPERAMENT_EN } from './en/temperament';
import { TEMPERAMENT_PAIRS_EN } from './en/temperamentPairs';
import { TEMPERAMENT_PROFILES_EN } from './en/temperamentProfiles';
import { TEMPERAMENT_TYPES_EN } from './en/temperamentTypes';
import { TERMS_EN } from './en/terms';
import { TRAITS_EN } from './en/traits';
import { VERSES_EN } from './en/verses';
import { WELLNESS_EN } from './en/wellness';
import { WORDS_EN } from './en/words';
import type { UiDictionary } from './uiDictionary';

/** Every feature keeps its English texts in its own file. */
export const EN_DICT: UiDictionary = {
  ...TERMS_EN,
  ...SOLAR_TERMS_EN,
  ...ELEMENTS_EN,
  ...ELEMENT_PRACTICES_EN,
  ...TEMPERAMENT_PROFILES_EN,
  ...CONSTITUTIONS_EN,
  ...CORE_EN,
  ...HOME_EN,
  ...CULTIVATION_EN,
  ...CALENDAR_DAYS_EN,
  ...CALLS_EN,
  ...CHAT_EN,
  ...ACUPOINTS_EN,
  ...SOCIAL_EN,
  ...RECKONING_EN,
  ...TRAITS_EN,
  ...RING_EN,
  ...DEVICES_EN,
  ...BODY_EN,
  ...CHECKUP_EN,
  ...INQUIRY_EN,
  ...INQUIRY_REPORT_EN,
  ...LISTENING_EN,
  ...EXAMINATIONS_EN,
  ...ACCOUNT_EN,
  ...AUTHORIZATION_EN,
  ...SAFETY_EN,
  ...STORE_MEMBERSHIP_EN,
  ...STORE_REPORT_EN,
  ...STORE_CONSOLE_EN,
  ...TEMPERAMENT_EN,
  ...TEMPERAMENT_TYPES_EN,
  ...TEMPERAMENT_PAIRS_EN,
  ...VERSES_EN,
  ...ARCHIVE_EN,
  ...METRIC_EN,
  ...FAMILY_EN,
  ...FAMILY_PLAN_EN,
  ...RECORDS_EN,
  ...ANALYSES_EN,
  ...CYCLE_EN,
  ...MUSIC_EN,
  ...AROMA_EN,
  ...SKILLS_EN,
  ...AUTOMATION_EN,
  ...APPS_EN,
  ...CONNECTORS_EN,
  ...CONNECTOR_SCREENS_EN,
  ...FAVORITES_EN,
  ...WELLNESS_EN,
  ...PERSONA_EN,
  ...PHONE_EN,
  ...POINTS_EN,
  ...SHOP_EN,
  ...PROFILE_EN,
  ...SCANNER_EN,
  ...SETTINGS_EN,
  ...LEGAL_EN,
  ...WORDS_EN,
};
