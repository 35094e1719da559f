import { todayStr } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import type { ScreenPath, Screens } from '@/core/navigation/screens';
import { ARCHIVE_FAMILY, ARCHIVE_OVERVIEW, memberRecordOf, SELF } from '@/core/profiles/lifeRecords';
import { healthRecordOf } from '@/core/profiles/healthRecords';
import { prefetch, type ResourceSource } from '@/core/requests/resource';
import { prefetchPages, type AnyPages } from '@/core/requests/usePages';
import { isArchiveOpen, useArchiveLock } from '@/archive/lock/archiveLockStore';
import { NOTICES } from '@/core/notices/inbox';
import { initialTabOf } from '@/favorites/favoritesTabs';
import type { ExaminationType } from '@/inquiry/listening/wenDiagnosisApi';

import { isBehindLock } from './behindLock';

type Source = ResourceSource<unknown> | AnyPages;
type Sources = readonly Source[];

type Reader = { userId: string; lang: string; token?: string };

/**
 * What the screens load that show most. The finger may only have come to scroll: what counts as read, seen or claimed
 * by being asked for has no place here.
 */
const SHOWN: {
  readonly [P in ScreenPath]?: (params: Partial<Screens[P]>, reader: Reader) => Promise<Sources>;
} = {
  '/ai-inquiry': async ({ reportId }) => {
    const { INQUIRY_CONTEXT, inquiryReportOf } = await import('@/inquiry/context/inquiryResources');
    return [reportId ? inquiryReportOf(reportId) : INQUIRY_CONTEXT];
  },
  '/aroma': async () => {
    const aroma = await import('@/aroma/aromaApi');
    const { TODAYS_BLEND, TODAYS_PRODUCTS, AROMA_OILS, AROMA_BASE_OILS, AROMA_SCENES, AROMA_SYMPTOMS } =
      aroma;
    const own = [TODAYS_BLEND, TODAYS_PRODUCTS, aroma.AROMA_HEALTH, aroma.FORMULAS];
    return [...own, AROMA_OILS, AROMA_BASE_OILS, AROMA_SCENES, AROMA_SYMPTOMS];
  },
  '/authorization-center': async () => {
    const { GRANTS, GRANT_AUDIT, RECEIVED_GRANTS } = await import('@/authorization/grants/grants');
    return [GRANTS, GRANT_AUDIT, RECEIVED_GRANTS];
  },
  '/calorie': async () => [(await import('@/body/calories/caloriesApi')).calorieSummaryOf(todayStr())],
  '/chat-list': async () => [(await import('@/chat/conversations/chatListApi')).CHAT_LIST],
  '/cultivation': async ({ date = todayStr() }) => {
    const { CULTIVATION_SETTINGS, dayOn, monthOn } = await import('@/cultivation/cultivationResources');
    return [dayOn(date), monthOn(date.slice(0, 'yyyy-mm'.length)), CULTIVATION_SETTINGS];
  },
  '/current-state': async (_, { lang }) =>
    (await import('@/reckoning/current-state/currentStateApi')).stateOn(todayStr(), lang),
  '/evolution': async () => [(await import('@/temperament/evolution/evolutionProfile')).EVOLUTION],
  '/exercise': async () => {
    const { EXERCISE_SUMMARY, WORKOUTS } = await import('@/body/exercise/exerciseApi');
    return [EXERCISE_SUMMARY, WORKOUTS];
  },
  '/family-chats': async () => [(await import('@/core/profiles/useConsultProfiles')).FAMILY_BOTH_WAYS],
  '/family-invite': async () => [(await import('@/points/pointsApi')).INVITE_CODE],
  '/favorites': async ({ tab }) => {
    const chosen = initialTabOf(tab);
    if (chosen !== 'chat' && chosen !== 'wuxing') return [];
    return [(await import('@/favorites/favoritesApi')).favoritesIn(chosen)];
  },
  '/five-elements-temperament': async (asked) => [
    (await import('@/temperament/result/temperamentApi')).temperamentOf(asked),
  ],
  '/fubao': async () => {
    const { POINTS_OVERVIEW, TASK_BOARD, POINTS_NEWS } = await import('@/points/pointsApi');
    return [POINTS_OVERVIEW, TASK_BOARD, POINTS_NEWS];
  },
  '/fubao-detail': async ({ type = 'all', period = 'all' }) => [
    (await import('@/points/pointsApi')).ledgerOf({ type, period }),
  ],
  '/fubao-rank': async () => [(await import('@/points/pointsApi')).rankingOf('total', undefined)],
  '/fubao-shop': async () => [(await import('@/points/pointsApi')).GIFT_SHOP],
  '/fubao-tasks': async () => [(await import('@/points/pointsApi')).TASK_BOARD],
  '/healing-music': async () => {
    const music = await import('@/music/musicApi');
    const { PRESCRIPTIONS, MUSIC_CATALOG, MY_TRACKS, TODAYS_PICK, RECOMMENDATIONS } = music;
    return [PRESCRIPTIONS, MUSIC_CATALOG, MY_TRACKS, TODAYS_PICK, RECOMMENDATIONS];
  },
  '/innate': async () => [(await import('@/reckoning/innate/innateChart')).INNATE_CHART],
  '/inquiry-history': async () => [(await import('@/temperament/history/inquiryHistory')).INQUIRY_HISTORY],
  '/life-archive': async ({ memberId = SELF, subTab }) => {
    const own = [ARCHIVE_OVERVIEW, ARCHIVE_FAMILY, memberRecordOf(SELF)];
    if (memberId !== SELF) return [...own, memberRecordOf(memberId)];
    const { sectionAt, TAB_SECTIONS, THREE_TALENT } = await import('@/archive/sections/useSection');
    const section = entryIn(TAB_SECTIONS, subTab ?? '') ?? TAB_SECTIONS.astronomy;
    return [...own, sectionAt(section), sectionAt(THREE_TALENT)];
  },
  '/life-archive-constitution': async ({ source }) => {
    const { CURRENT_CONSTITUTION, INNATE_CONSTITUTION } =
      await import('@/temperament/constitution/constitutionApi');
    return [source === 'innate' ? INNATE_CONSTITUTION : CURRENT_CONSTITUTION];
  },
  '/life-archive-digital': async () => {
    const [{ DIGITAL_HUMAN, ARCHIVE_GRACE }, { CURRENT_CONSTITUTION }] = await Promise.all([
      import('@/analyses/digital/digitalApi'),
      import('@/temperament/constitution/constitutionApi'),
    ]);
    return [DIGITAL_HUMAN, ARCHIVE_GRACE, CURRENT_CONSTITUTION];
  },
  '/life-archive-emergency-card': async () => [healthRecordOf('emergency_card'), healthRecordOf('past')],
  '/life-archive-emotion': async () => [
    (await import('@/analyses/emotion/emotionApi')).emotionsOn(todayStr()),
  ],
  '/life-archive-family': async () => [(await import('@/family/familyApi')).WHOLE_FAMILY],
  '/life-archive-family-edit': async () => [(await import('@/family/familyApi')).WHOLE_FAMILY],
  '/life-archive-genetic-card': async () => [(await import('@/family/genetic/geneticApi')).GENETIC],
  '/life-archive-health-family': async ({ memberId }) => [healthRecordOf('family', memberId)],
  '/life-archive-health-past': async ({ memberId }) => [healthRecordOf('past', memberId)],
  '/life-archive-health-personal': async ({ memberId }) => [healthRecordOf('personal', memberId)],
  '/life-archive-info-manage': async () => [(await import('@/family/familyApi')).WHOLE_FAMILY],
  '/life-archive-medical': async () => {
    const { MEDICAL_SECTIONS, ATTACHMENTS } = await import('@/records/papers/papersApi');
    return [MEDICAL_SECTIONS, ATTACHMENTS];
  },
  '/life-archive-medical-card': async () => [healthRecordOf('medical_card')],
  '/life-archive-meridian': async () => [(await import('@/analyses/meridian/meridianApi')).MERIDIANS],
  '/life-archive-metric': async ({ key, memberId }) =>
    key ? [(await import('@/metric/metricApi')).metricCardResource({ key, day: todayStr(), memberId })] : [],
  '/life-archive-model': async () => [(await import('@/analyses/model/lifeModelApi')).LIFE_MODEL],
  '/life-archive-module': async ({ key }) =>
    key ? [(await import('@/analyses/modules/moduleApi')).moduleOn(key, todayStr())] : [],
  '/life-archive-notifications': async () => [
    (await import('@/records/settings/settingsApi')).ARCHIVE_NOTIFICATIONS,
  ],
  '/life-archive-permission': async () => {
    const { MANAGED_MEMBERS, permissionsOf } = await import('@/records/settings/settingsApi');
    return [MANAGED_MEMBERS, permissionsOf(SELF)];
  },
  '/life-archive-profile': async () => {
    const own = (['past', 'personal', 'family'] as const).map((kind) => healthRecordOf(kind));
    return [...own, (await import('@/family/familyApi')).WHOLE_FAMILY];
  },
  '/life-archive-record-folder': async () => [(await import('@/records/papers/papersApi')).ATTACHMENTS],
  '/life-archive-share': async ({ key }) =>
    key ? [(await import('@/analyses/modules/moduleApi')).moduleOn(key)] : [],
  '/life-archive-visit-records': async () => [(await import('@/records/papers/papersApi')).VISIT_RECORDS],
  '/life-index': async () => [(await import('@/reckoning/life-index/lifeIndexReport')).LIFE_INDEX],
  '/luck': async () => [(await import('@/reckoning/luck/luckToday')).luckOn(todayStr())],
  '/marks': async () => [(await import('@/cultivation/marks/cultivationMarks')).MARKS],
  '/menstrual': async () => [(await import('@/cycle/cycleApi')).CYCLE_OVERVIEW],
  '/my-orders': async () => [(await import('@/shop/shopApi')).ordersIn('all')],
  '/notification-settings': async () => [(await import('@/core/notices/wantedNotices')).NOTICE_SETTINGS],
  '/notifications': async () => [NOTICES],
  '/occupation-select': async () => [(await import('@/profile/occupation/occupationsApi')).OCCUPATIONS],
  '/product-detail': async ({ id }) => (id ? [(await import('@/shop/shopApi')).productOf(id)] : []),
  '/pulse-diagnosis-records': async () => {
    const [{ PULSE_RECORDS }, { withLoadTime }] = await Promise.all([
      import('@/inquiry/pulse/pulseApi'),
      import('@/inquiry/records/DiagnosisRecordsScreen'),
    ]);
    return [withLoadTime(PULSE_RECORDS)];
  },
  '/region-select': async () => [
    (await import('@/profile/region/regionsApi')).regionsAt({ kind: 'countries' }),
  ],
  '/safety-account': async () => [(await import('@/safety/account/accountSafety')).SAFETY_ACCOUNT],
  '/safety-center': async () => {
    const { SAFETY_OVERVIEW, LOGIN_DEVICES, BOUND_HARDWARE } = await import('@/safety/safetyRequests');
    return [SAFETY_OVERVIEW, LOGIN_DEVICES, BOUND_HARDWARE];
  },
  '/safety-device': async () => {
    const { LOGIN_DEVICES, BOUND_HARDWARE } = await import('@/safety/safetyRequests');
    return [LOGIN_DEVICES, BOUND_HARDWARE];
  },
  '/safety-log': async () => {
    const [{ LOGINS, OPERATIONS }, { LOGIN_DEVICES }] = await Promise.all([
      import('@/safety/log/SafetyLogScreen'),
      import('@/safety/safetyRequests'),
    ]);
    return [LOGINS, LOGIN_DEVICES, OPERATIONS];
  },
  '/safety-privacy': async () => {
    const [{ PRIVACY }, { SILENCED }] = await Promise.all([
      import('@/safety/privacy/privacyChoices'),
      import('@/social/people/standing'),
    ]);
    return [PRIVACY, SILENCED];
  },
  '/settings': async () => [(await import('@/settings/realname/realNameApi')).REAL_NAME],
  '/settings-realname': async () => [(await import('@/settings/realname/realNameApi')).REAL_NAME],
  '/share-fubao': async () => {
    const { INVITE_CODE, SHARE_STATUS } = await import('@/points/pointsApi');
    return [INVITE_CODE, SHARE_STATUS];
  },
  '/shop': async () => {
    const { SHOP_CATEGORIES, SHOP_RECOMMENDATION, productsIn } = await import('@/shop/shopApi');
    return [SHOP_CATEGORIES, SHOP_RECOMMENDATION, productsIn()];
  },
  '/skill-center': async (_, { token }) => [(await import('@/skills/skillsApi')).skillsOf(token)],
  '/social-pairing': async ({ temperamentCode }) => [
    (await import('@/temperament/pairing/pairingApi')).pairingCatalog(temperamentCode),
  ],
  '/store-center': async () => [(await import('@/store/membership/myStores')).MY_STORES],
  '/vital-checkup-records': async () => [(await import('@/checkup/records/healthReports')).HEALTH_REPORTS],
  '/vital-checkup-report': async ({ id }) =>
    id ? [(await import('@/checkup/checkupApi')).checkupReport(id)] : [],
  '/wen-smell-records': async () => [await wenRecordsOf('smell')],
  '/wen-voice-records': async () => [await wenRecordsOf('voice')],
  '/zoderer': async () => [(await import('@/social/feed/feedResources')).streamOf('recommend')],
  '/zoderer-chat': async ({ peerId }) =>
    peerId ? [(await import('@/social/feed/feedResources')).memberProfileOf(peerId)] : [],
  '/zoderer-notifications': async () => [(await import('@/social/feed/feedResources')).SOCIAL_INBOX],
  '/zoderer-post': async ({ postId }) =>
    postId ? [(await import('@/social/feed/feedResources')).postOf(postId)] : [],
  '/zoderer-user': async ({ userId }, reader) => {
    if (!userId) return [];
    const feed = await import('@/social/feed/feedResources');
    const profile = feed.memberProfileOf(userId);
    void prefetch(profile, reader.userId);
    // One's own page shows more than others see.
    const isMe = (await prefetch(feed.MY_PROFILE_ID, reader.userId)) === userId;
    return [profile, feed.worksOf(userId, isMe), feed.statsOf(userId, isMe)];
  },
  '/zoderer-user-list': async ({ userId, kind }) => {
    const [{ followsOf }, { followKindIn }] = await Promise.all([
      import('@/social/feed/feedResources'),
      import('@/social/people/ZodererUserListScreen'),
    ]);
    return userId ? [followsOf(userId, followKindIn(kind))] : [];
  },
};

async function wenRecordsOf(type: ExaminationType): Promise<Source> {
  const [{ WenDiagnosisApi }, { withLoadTime }] = await Promise.all([
    import('@/inquiry/listening/wenDiagnosisApi'),
    import('@/inquiry/records/DiagnosisRecordsScreen'),
  ]);
  return withLoadTime(WenDiagnosisApi.records(type));
}

/** Asks for it while the screen itself is still on its way. What fails is that screen's to tell. */
export async function askForScreen<P extends ScreenPath>(
  path: P,
  params: Partial<Screens[P]>,
  reader: Reader,
): Promise<void> {
  // Whoever does not get past the lock has asked for nothing.
  if (isBehindLock(path.slice(1)) && !isArchiveOpen(useArchiveLock.getState())) return;
  const sources = await SHOWN[path]?.(params, reader).catch(() => []);
  sources?.forEach(
    (source) =>
      void ('idOf' in source ? prefetchPages(source, reader.userId) : prefetch(source, reader.userId)),
  );
}
