import { readFileSync } from 'node:fs';
import type { UserPrefs } from '@/core/preferences/userPrefs';
import type { CultivationSettings } from '@/cultivation/cultivationSettings';
import type { ArchiveSwitch } from '@/records/settings/archiveNotifications';
import type { PrivacyChoices } from '@/safety/privacy/privacyChoices';
import type { NoticeKind } from '@/settings/notices/noticeCategories';

type SwitchIn<Settings> = {
  [Key in keyof Settings]: Settings[Key] extends boolean ? Key & string : never;
}[keyof Settings];

type SettingsSwitch =
  NoticeKind | ArchiveSwitch | SwitchIn<PrivacyChoices> | SwitchIn<UserPrefs> | SwitchIn<CultivationSettings>;

/** What asks each switch of the settings before it acts. A switch that nothing asks is not shown. */
const ASKED_IN = {
  'cultivation/solar': 'server/calendar/dayNotices.ts',
  'cultivation/plan': 'server/calendar/dayNotices.ts',
  'archive/device': 'server/devices/deviceOwners.ts',
  'system/security': 'server/safety/tellOfSafety.ts',
  auto_save: 'server/assistant/talk/noteHealth.ts',
  family_alert: 'server/family/urgentReading.ts',
  wearableSync: 'server/archive/readings.ts',
  healthUse: 'server/assistant/talk/noteHealth.ts',
  photoUse: 'src/inquiry/wizard/InquirySteps.tsx',
  elderMode: 'src/core/preferences/SettingsProvider.tsx',
  aiClassicQuote: 'server/assistant/answers/topicAnswer.ts',
  personalizedRecommend: 'server/assistant/answers/topicAnswer.ts',
  productRecommend: 'server/assistant/answers/topicAnswer.ts',
  showCrossMonth: 'src/cultivation/calendar/MonthGrid.tsx',
  showWeekNumber: 'src/cultivation/calendar/MonthGrid.tsx',
  showHuangli: 'src/cultivation/day/DayOverview.tsx',
  remindSchedule: 'src/cultivation/taskReminders.ts',
  remindFestival: 'server/calendar/dayNotices.ts',
  remindPlan: 'server/calendar/dayNotices.ts',
} satisfies Record<SettingsSwitch, string>;

test.each(Object.entries(ASKED_IN))('the switch %s has something behind it', (name, file) => {
  expect(readFileSync(file, 'utf8')).toContain(name);
});
