/*
 * Puts an owner's health records into short texts and photo addresses, one summary for each
 * granted scope. summariesOf picks the writer for a scope from a table; the writers read the
 * archive and mostly build their text with `lines`, which drops whatever is missing. Vital signs
 * come as latest readings, as means over seven days, or judged by `watched`, on which both the
 * alerts and the sharing of the region depend. previewOf draws on the same sources but returns
 * separate fields.
 */
import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import { constitutionLabel, currentType } from '../archive/constitution';
import { inquiriesOf, latestInquiry } from '../archive/inquiries';
import { describeLifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import { latestReading, meanOn, readingsOn } from '../archive/readings';
import { lifeStateNow } from '../archive/scores/lifeScores';
import { isAlarming, VITAL_JUDGES } from '../archive/vitalJudges';
import { VITALS, type VitalMetric } from '../archive/vitalItems';
import type { OwnRecords } from '../core/records';
import { uploadsOf } from '../core/uploads';
import { medicinesTold } from '../person/healthTold';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';

type Summary = { text?: string; images?: string[] };
type AddressOf = (photoId: string) => string;

/**
 * Calendar days with today among them, not 7 × 24 hours.
 */
const DAYS = 7;
const MOST_PHOTOS = 6;

/** What can tell of danger. */
const WATCHED = [...VITAL_JUDGES].filter(([metric]) => metric !== 'hrv' && metric !== 'stress');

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
    // The `!` holds because items can only be there when an inquiry was found.
    return items.length ? lines([items.join('；')], [dayOf(inquiry!.created_at)]) : {};
  },
  life_archive: (own) => {
    const state = lifeStateNow(own);
    const { value, level } = state ? describeLifeState(state, new Date()).lifeIndex : {};
    const history = inquiriesOf(own).list({ limit: 3 });
    // Compared with undefined, so that an index of 0 is still shown.
    return lines(
      [value !== undefined && `生命力指数 ${value}（${level}）`],
      ...history.map(({ created_at, report }) => [dayOf(created_at), report.syndromeMain]),
    );
  },
  // Each reading carries its own day and time, since the three may have been taken at different
  // moments.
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
    const { measured, alerts } = watched(own);
    // What was not measured is not well for that reason.
    if (!measured.length) return {};
    // Without alerts the join is empty, and the sentence names what was measured instead.
    return { text: alerts.join('\n') || `近 ${DAYS} 天测过${measured.join('、')}，没有异常` };
  },
  medication: (own) => {
    const medicines = medicinesTold(own);
    // An empty list is an answer, namely that no medicine is taken; a missing one means nothing
    // was told and gives an empty summary.
    return medicines ? { text: medicines.join('\n') || '本人说没有在用的药' } : {};
  },
  location: (own) => {
    // The region is told only while the last seven days hold an alarming reading. It is the one
    // written in the profile, not a measured position.
    if (!watched(own).alerts.length) return { text: '没有触发预警，不共享位置' };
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

/**
 * Each argument becomes one line, its words joined by a dot; empty words go first, then lines left
 * without any. A nickname without gender, no birth time and only a height thus give two lines,
 * with no stray dots or gaps.
 */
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
    // Every entry needs its own Date, as setDate changes it in place. It also crosses months: on 3
    // March of a common year, index 5 sets day -2, which is 26 February.
    day.setDate(day.getDate() - index);
    return day;
  });

function meanOfDays(own: OwnRecords, metric: VitalMetric): number | undefined {
  // A day without readings is left out instead of counting as 0. Each remaining day weighs the
  // same however often it was measured: daily means of 60 and 70 give 65.
  const means = lastDays().flatMap((day) => meanOn(own, metric, day) ?? []);
  return means.length ? means.reduce((sum, value) => sum + value, 0) / means.length : undefined;
}

function trend(own: OwnRecords, metric: VitalMetric) {
  const mean = meanOfDays(own, metric);
  // False when nothing was measured, which `lines` drops.
  return mean !== undefined && `近 ${DAYS} 天${valueOf(metric, mean)}`;
}

/** What was measured these days, and one line a day and metric: the worst reading that no body should have at rest. */
function watched(own: OwnRecords) {
  const traits = traitsOf(personOf(own));
  // One entry for each day and metric that has readings, today first, and the alerts keep that
  // order.
  const read = lastDays().flatMap((day) =>
    WATCHED.flatMap(([metric, judge]) => {
      const readings = readingsOn(own, metric, day).map((reading) => ({
        at: new Date(reading.at),
        item: judge(reading, traits),
      }));
      const alarming = readings.filter(({ item }) => isAlarming(item));
      // An urgent reading goes before the others, even if it comes later in the day's list;
      // otherwise the first alarming one stands for the day.
      const worst = alarming.find(({ item }) => item.urgent) ?? alarming[0];
      return readings.length ? [{ name: readings[0].item.name, worst }] : [];
    }),
  );
  const alerts = read.flatMap(({ worst }) => {
    if (!worst) return [];
    const { at, item } = worst;
    return [`${fmtDate(at)} ${clockOf(at)} ${item.name} ${item.value} ${item.unit}（${item.levelText}）`];
  });
  // A metric measured on three days appears three times in `read`, but is named once.
  return { measured: [...new Set(read.map(({ name }) => name))], alerts };
}

/** The same for the phone's preview of what a store sees. */
export function previewOf(own: OwnRecords) {
  const type = currentType(own);
  const inquiry = latestInquiry(own);
  const findings = inquiry?.report.sensing.vision.items ?? [];
  const mean = (metric: VitalMetric) => {
    const value = meanOfDays(own, metric);
    // Leaves undefined as it is, where Math.round would make NaN of it.
    return value && Math.round(value);
  };
  const vitals = { restingHr: mean('heartRate'), hrv: mean('hrv'), spo2: mean('bloodOxygen') };
  // Spreading a falsy value adds no key, so a part without data is absent, not empty. One mean
  // other than 0 is enough for `tizheng`; the others may then be undefined.
  return {
    ...(type && { wuxing: { temperament: type.fullName, constitution: constitutionLabel(own) ?? '—' } }),
    ...(findings.length && {
      wangzhen: { conclusion: findings.join('；'), date: dayOf(inquiry!.created_at) },
    }),
    ...(Object.values(vitals).some(Boolean) && { tizheng: vitals }),
  };
}
