import { currentType } from '../archive/constitution';
import { inquiriesOf } from '../archive/inquiries';
import { describeLifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { latestReading } from '../archive/readings';
import { lifeStateNow } from '../archive/scores/lifeScores';
import type { OwnRecords } from '../core/records';

/** What a store may read of a customer's archive, by the scopes that the customer granted. */
const PARTS: Record<string, (own: OwnRecords) => object> = {
  basic_profile: (own) => ({ basic_profile: basicProfile(own.one<Profile>('profile').read()) }),
  life_archive: (own) => ({
    life_archive: lifeArchive(own),
    // The birth chart is left to the mirror, which reckons it from the birth where that was granted.
    innate: { available: false, current: currentType(own) },
  }),
  vital_realtime: (own) => ({ vital_realtime: latestVitals(own) }),
  inquiry_report: (own) => ({ inquiry_report: latestReport(own) }),
};

export const SCOPES = Object.keys(PARTS);

export const grantedArchive = (own: OwnRecords, scopes: string[]) => ({
  available: !!own.one<Profile>('profile').read(),
  source: 'app',
  ...Object.assign({}, ...scopes.map((scope) => PARTS[scope](own))),
});

/** No more than the customer was told. */
const TOLD = ['nickname', 'real_name', 'gender', 'birth_time', 'birth_region', 'current_region'] as const;

const basicProfile = (profile: Profile = {}) => ({
  ...Object.fromEntries(TOLD.map((field) => [field, profile[field]])),
  height: Number(profile.height) || null,
  weight: Number(profile.weight) || null,
});

const MEASURED = ['heartRate', 'hrv', 'bloodOxygen', 'temperature', 'stress'] as const;
const RECENT_MS = 7 * 86_400_000;

/** What the ring has measured last, each by itself; nobody sees with it how it was weeks ago. */
function latestVitals(own: OwnRecords) {
  const readings = MEASURED.flatMap((metric) => {
    const reading = latestReading(own, metric);
    return reading && reading.at > Date.now() - RECENT_MS ? [{ metric, ...reading }] : [];
  });
  if (!readings.length) return { available: false, note: '近期没有可用的体征测量' };
  return {
    available: true,
    at: new Date(Math.max(...readings.map(({ at }) => at))).toISOString(),
    deviceName: '曜衡智能戒指',
    ...Object.fromEntries(readings.map(({ metric, value }) => [metric, value])),
  };
}

function lifeArchive(own: OwnRecords) {
  const state = lifeStateNow(own);
  const { value, level } = state ? describeLifeState(state, new Date()).lifeIndex : {};
  const history = reportsOf(own, 5).map(
    // The rest of a report is granted by itself.
    ({ at, lifeIndex, level, syndromeMain, syndromeMinor, constitutionKey, advice }) => ({
      at,
      lifeIndex,
      level,
      syndromeMain,
      syndromeMinor,
      constitutionKey,
      advice,
    }),
  );
  return {
    life_index: value,
    level,
    constitution_key: history[0]?.constitutionKey,
    report_at: history[0]?.at,
    history,
    ...(!history.length && { history_note: '还没有历次辨证记录' }),
  };
}

function latestReport(own: OwnRecords) {
  const [report] = reportsOf(own, 1);
  return report ? { ...report, available: true } : { available: false, note: '还没有辨证报告' };
}

/** The newest first. */
const reportsOf = (own: OwnRecords, limit: number) =>
  inquiriesOf(own)
    .list({ limit })
    .map(({ id, created_at: at, typeKey: constitutionKey, report }) => ({
      ...report,
      id,
      at,
      constitutionKey,
      advice: report.suggestions[0],
    }));
