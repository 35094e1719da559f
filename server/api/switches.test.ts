import { readFileSync } from 'node:fs';
import type { UserPrefs } from '@/core/preferences/userPrefs';
import type { CultivationSettings } from '@/cultivation/cultivationSettings';
import { ARCHIVE_NOTIFY_GROUPS } from '@/records/settings/archiveNotifications';
import type { PrivacyChoices } from '@/safety/privacy/privacyChoices';
import type { NoticeKind } from '@/core/notices/noticeCategories';

type SwitchIn<Settings> = {
  [Key in keyof Settings]-?: Settings[Key] extends boolean ? Key & string : never;
}[keyof Settings];

type SettingsSwitch =
  NoticeKind | SwitchIn<PrivacyChoices> | SwitchIn<UserPrefs> | SwitchIn<CultivationSettings>;

/** What asks each switch of the settings before it acts. A switch that nothing asks says so. */
const ASKED_IN = {
  'cultivation/goal': 'src/cultivation/taskReminders.ts',
  'cultivation/solar': 'server/cultivation/dayNotices.ts',
  'cultivation/plan': 'server/cultivation/dayNotices.ts',
  'archive/medSelf': 'src/skills/skillReminders.ts',
  'archive/familyActive': 'src/ring/alerts/FamilyAlerts.tsx',
  'archive/metricAbnormal': 'server/family/urgentReading.ts',
  'archive/memberChange': 'server/people/tellOfFamily.ts',
  'archive/realtime': 'src/ring/alerts/vitalAlerts.ts',
  'archive/device': 'server/devices/deviceOwners.ts',
  'activity/eco': 'server/shop/orders.ts',
  'activity/memberBenefit': 'server/points/gifts.ts',
  'system/version': 'server/releases/tellOfRelease.ts',
  'system/security': 'server/safety/tellOfSafety.ts',
  'service/report': 'server/archive/tellOfReport.ts',
  'service/consultReply': 'src/chat/conversation/tellOfAnswer.ts',
  wearableSync: 'server/archive/readings.ts',
  healthUse: 'server/talk/noteHealth.ts',
  photoUse: 'src/inquiry/wizard/InquirySteps.tsx',
  elderMode: 'src/core/preferences/SettingsProvider.tsx',
  aiClassicQuote: 'server/assistant/answers/topicAnswer.ts',
  personalizedRecommend: 'server/assistant/answers/topicAnswer.ts',
  productRecommend: 'server/assistant/answers/topicAnswer.ts',
  showCrossMonth: 'src/cultivation/calendar/MonthGrid.tsx',
  showWeekNumber: 'src/cultivation/calendar/MonthGrid.tsx',
  showHuangli: 'src/cultivation/day/DayOverview.tsx',
  remindSchedule: 'src/cultivation/taskReminders.ts',
  remindFestival: 'server/cultivation/dayNotices.ts',
  remindPlan: 'server/cultivation/dayNotices.ts',
} satisfies Record<SettingsSwitch, string>;

const OF_ARCHIVE: Record<string, string> = {
  auto_save: 'server/talk/noteHealth.ts',
  family_alert: 'server/family/urgentReading.ts',
  data_alert: 'server/family/urgentReading.ts',
};

test.each(Object.entries({ ...ASKED_IN, ...OF_ARCHIVE }))(
  'the switch %s has something behind it',
  (name, file) => {
    expect(readFileSync(file, 'utf8')).toContain(name);
  },
);

test('each switch of the archive is asked, or says that nothing is sent', () => {
  const own = ARCHIVE_NOTIFY_GROUPS.flatMap(({ switches }) => switches)
    .filter(({ notice, isUnused }) => !notice && !isUnused)
    .map(({ id }) => id);
  expect(own.sort()).toEqual(Object.keys(OF_ARCHIVE).sort());
});
