import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import { constitutionLabel, currentType } from '../archive/constitution';
import { inquiriesOf, latestInquiry } from '../archive/inquiries';
import { describeLifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { latestReading, meanOn, readingsOn } from '../archive/readings';
import { lifeStateNow } from '../archive/scores/lifeScores';
import { describeVital, VITALS, type VitalMetric } from '../archive/vitalItems';
import type { OwnRecords } from '../core/records';
import { uploadsOf } from '../core/uploads';

type Summary = { text?: string; images?: string[] };
type AddressOf = (photoId: string) => string;

const DAYS = 7;
const MOST_PHOTOS = 6;

/** What can tell of danger. */
const WATCHED = ['heartRate', 'bloodOxygen'] as const;

/** Those that were taken for an inspection. */
export const photosOf = (own: OwnRecords) =>
  uploadsOf(own)
    .list()
    .filter(({ part }) => part);

/** What somebody reads who was granted a scope: words and figures, the original photos only where they were ticked. */
const SUMMARIES: Record<string, (own: OwnRecords, addressOf: AddressOf) => Summary> = {
  basic_profile: (own) => {
    const profile = own.one<Profile>('profile').read() ?? {};
    const { nickname, gender, birth_time, birth_region, current_region, height, weight } = profile;
    const body = [height && `身高 ${height} cm`, weight && `体重 ${weight} kg`];
    return lines([nickname, gender], [birth_time], [birth_region, current_region], body);
  },
  wuxing: (own) => {
    const type = currentType(own);
    return lines([constitutionLabel(own)], [type && `${type.fullName}：${type.tendency}`]);
  },
  wangzhen: (own) => {
    const inquiry = latestInquiry(own);
    const items = inquiry?.report.sensing.vision.items ?? [];
    return items.length ? lines([items.join('；')], [dayOf(inquiry!.created_at)]) : {};
  },
  life_archive: (own) => {
    const state = lifeStateNow(own);
    const { value, level } = state ? describeLifeState(state, new Date()).lifeIndex : {};
    const history = inquiriesOf(own).list({ limit: 3 });
    return lines(
      [value !== undefined && `生命力指数 ${value}（${level}）`],
      ...history.map(({ created_at, report }) => [dayOf(created_at), report.syndromeMain]),
    );
  },
  vital_realtime: (own) =>
    lines(...(['heartRate', 'bloodOxygen', 'hrv'] as const).map((name) => [latest(own, name)])),
  inquiry_report: (own) => {
    const { report, created_at } = latestInquiry(own) ?? {};
    if (!report || !created_at) return {};
    return lines([dayOf(created_at), report.syndromeMain], [report.suggestions.slice(0, 2).join('；')]);
  },
  tizheng: (own) =>
    lines(...(['heartRate', 'hrv', 'bloodOxygen'] as const).map((name) => [trend(own, name)])),
  alert: (own) => {
    // Who was not measured is not well for that reason.
    const isMeasured = WATCHED.some((metric) => meanOfDays(own, metric) !== undefined);
    return isMeasured ? { text: alertsOf(own).join('\n') || `近 ${DAYS} 天没有异常` } : {};
  },
  location: (own) => {
    if (!alertsOf(own).length) return { text: '没有触发预警，不共享位置' };
    return lines([own.one<Profile>('profile').read()?.current_region]);
  },
  yuanwen: (own, addressOf) => {
    const photos = photosOf(own).slice(0, MOST_PHOTOS);
    return photos.length ? { images: photos.map(({ id }) => addressOf(id)) } : {};
  },
};

/** By the ticked scopes and no others; one without anything to tell has neither text nor images. */
export const summariesOf = (own: OwnRecords, scopes: readonly string[], addressOf: AddressOf) =>
  scopes.map((key) => ({ key, ...entryIn(SUMMARIES, key)?.(own, addressOf) }));

function lines(...parts: (string | false | undefined)[][]): Summary {
  const text = parts
    .map((words) => words.filter(Boolean).join(' · '))
    .filter(Boolean)
    .join('\n');
  return text ? { text } : {};
}

const dayOf = (time: string) => fmtDate(new Date(time));

const valueOf = (metric: VitalMetric, value: number) => {
  const { name, unit, decimals } = VITALS[metric];
  return `${name} ${value.toFixed(decimals)} ${unit}`.trim();
};

function latest(own: OwnRecords, metric: VitalMetric) {
  const reading = latestReading(own, metric);
  return (
    reading &&
    `${valueOf(metric, reading.value)}（${fmtDate(new Date(reading.at))} ${clockOf(new Date(reading.at))}）`
  );
}

const lastDays = () =>
  Array.from({ length: DAYS }, (_, index) => {
    const day = new Date();
    day.setDate(day.getDate() - index);
    return day;
  });

function meanOfDays(own: OwnRecords, metric: VitalMetric): number | undefined {
  const means = lastDays().flatMap((day) => meanOn(own, metric, day) ?? []);
  return means.length ? means.reduce((sum, value) => sum + value, 0) / means.length : undefined;
}

function trend(own: OwnRecords, metric: VitalMetric) {
  const mean = meanOfDays(own, metric);
  return mean !== undefined && `近 ${DAYS} 天${valueOf(metric, mean)}`;
}

/** One line a day and metric: its first reading that no body should have at rest. */
function alertsOf(own: OwnRecords): string[] {
  return lastDays().flatMap((day) =>
    WATCHED.flatMap((metric) => {
      const reading = readingsOn(own, metric, day).find(
        ({ value }) => describeVital(metric, value).item.level === 'abnormal',
      );
      return reading
        ? [`${fmtDate(day)} ${clockOf(new Date(reading.at))} ${valueOf(metric, reading.value)}`]
        : [];
    }),
  );
}

/** The same for the phone's preview of what a store sees. */
export function previewOf(own: OwnRecords) {
  const type = currentType(own);
  const inquiry = latestInquiry(own);
  const findings = inquiry?.report.sensing.vision.items ?? [];
  const mean = (metric: VitalMetric) => {
    const value = meanOfDays(own, metric);
    return value && Math.round(value);
  };
  const vitals = { restingHr: mean('heartRate'), hrv: mean('hrv'), spo2: mean('bloodOxygen') };
  return {
    ...(type && { wuxing: { temperament: type.fullName, constitution: constitutionLabel(own) ?? '—' } }),
    ...(findings.length && {
      wangzhen: { conclusion: findings.join('；'), date: dayOf(inquiry!.created_at) },
    }),
    ...(Object.values(vitals).some(Boolean) && { tizheng: vitals }),
  };
}
