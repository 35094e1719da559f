import { numberOf, type Fields } from '@/core/requests/replyFields';
import { pressureGradeOf } from '@/metric/statistics/bloodPressureStats';
import { refuse } from '../core/refuse';
import type { OwnRecords } from '../core/records';
import { calibrationReading } from './calibration';
import { addReadings, latestReading, removeReading, type Reading } from './readings';
import { BANDS, bandsFor } from '@/hearing/danger/vitalBands';
import { describeReading, type Described, type Vital, type VitalItem } from './vitalItems';

type Field = Vital & {
  /** The name under which the app sends it. */
  field: string;
  /** The name under which the archive keeps it, where that is another. */
  kept?: string;
  isOptional?: true;
};

const fat = (
  field: 'tc' | 'tg' | 'hdl' | 'ldl',
  name: string,
  more: Pick<Field, 'valid' | 'ref'>,
): Field => ({
  ...more,
  field,
  key: field,
  name,
  icon: 'flask',
  unit: 'mmol/L',
  decimals: 2,
  desc: '血脂反映脂肪在血液中的运行，以空腹静脉血为准。',
  bands: BANDS[field],
  isOptional: field === 'tc' ? undefined : true,
});

/** What the ring has no sensor for: it comes from another instrument, by hand. */
const HAND: ReadonlyMap<string, readonly Field[]> = new Map([
  [
    'breath',
    [
      {
        field: 'respRate',
        kept: 'breath',
        key: 'resp_rate',
        name: '呼吸频率',
        icon: 'wind',
        unit: '次/分',
        ref: '安静时 12–20 次/分',
        desc: '安静时每分钟呼吸的次数，匀长为佳。',
        decimals: 0,
        valid: [4, 60],
        bands: BANDS.respRate,
      },
    ],
  ],
  [
    'bloodPressure',
    [
      {
        field: 'systolic',
        key: 'blood_pressure',
        name: '血压',
        icon: 'gauge',
        unit: 'mmHg',
        ref: '90-129 / 60-84 mmHg',
        desc: '血液推动血管壁的力量，早晚各测一次最能看出变化。',
        decimals: 0,
        valid: [50, 280],
        bands: BANDS.systolic,
      },
      {
        field: 'diastolic',
        key: 'diastolic',
        name: '舒张压',
        icon: 'gauge',
        unit: 'mmHg',
        ref: '',
        desc: '',
        decimals: 0,
        valid: [30, 180],
        bands: BANDS.diastolic,
      },
    ],
  ],
  [
    'hemoglobin',
    [
      {
        field: 'hemoglobin',
        key: 'hemoglobin',
        name: '血红蛋白',
        icon: 'vial',
        unit: 'g/L',
        ref: '115–175 g/L',
        desc: '血红蛋白携带氧气，男女与地势高低各有不同。',
        decimals: 0,
        valid: [30, 250],
        bands: BANDS.hemoglobin,
      },
    ],
  ],
  [
    'bloodSugar',
    [
      {
        field: 'bloodSugar',
        key: 'blood_glucose',
        name: '空腹血糖',
        icon: 'cubes',
        unit: 'mmol/L',
        ref: '3.9–6.1 mmol/L',
        desc: '空腹八小时后的血糖，以静脉血复查为准。',
        decimals: 1,
        valid: [1, 35],
        bands: BANDS.bloodSugar,
      },
    ],
  ],
  [
    'bloodLipid',
    [
      fat('tc', '总胆固醇', {
        valid: [1, 20],
        ref: '< 5.2 mmol/L',
      }),
      fat('tg', '甘油三酯', {
        valid: [0.1, 30],
        ref: '< 1.7 mmol/L',
      }),
      fat('hdl', '高密度脂蛋白', {
        valid: [0.1, 5],
        ref: '> 1.0 mmol/L',
      }),
      fat('ldl', '低密度脂蛋白', {
        valid: [0.1, 15],
        ref: '< 3.4 mmol/L',
      }),
    ],
  ],
]);

export const isHandMetric = (metric: string): boolean => HAND.has(metric);

/** How the value is judged that tells most of a metric. */
export const vitalByHand = (metric: string): Vital => HAND.get(metric)![0];

type Judgement = Pick<VitalItem, 'level' | 'levelText' | 'urgent'> & Pick<Described, 'advice'>;

const judgementOf = ({ item: { level, levelText, urgent }, advice }: Described): Judgement => ({
  level,
  levelText,
  urgent,
  advice,
});

const urgencyOf = ({ item }: Described): number =>
  item.urgent ? 3 : ['normal', 'warning', 'abnormal'].indexOf(item.level);

/** The worst first. */
const byUrgency = (read: readonly Described[]): Described[] =>
  [...read].sort((a, b) => urgencyOf(b) - urgencyOf(a));

/** What an instrument has shown, as a report tells it. */
function itemOf(
  field: Field,
  { value, value2 }: Pick<Reading, 'value' | 'value2'>,
  traits: readonly string[],
): VitalItem {
  const { item } = describeReading(field, value, traits);
  if (value2 === undefined) return item;
  const { advice, ...judged } = judgePressure({ value, value2 }, traits);
  return { ...item, value: `${item.value}/${Math.round(value2)}`, ...judged };
}

/** Under which name the archive keeps what a field says. */
const keptUnder = (metric: string, { field, kept = field }: Field) =>
  metric === 'bloodPressure' ? metric : kept;

type Judge = (reading: Pick<Reading, 'value' | 'value2'>, traits: readonly string[]) => VitalItem;

/** How each reading of an instrument is judged, by the name under which the archive keeps it. */
export const HAND_JUDGES: ReadonlyMap<string, Judge> = new Map(
  [...HAND].flatMap(([metric, fields]) =>
    (metric === 'bloodPressure' ? fields.slice(0, 1) : fields).map((field): [string, Judge] => [
      keptUnder(metric, field),
      (reading, traits) => itemOf(field, reading, traits),
    ]),
  ),
);

const BY_REPORT_KEY = new Map(
  [...HAND].flatMap(([metric, fields]) =>
    fields.map((field, index) => {
      const calibrated = index === 0 ? metric : undefined;
      return [field.key, { field, kept: keptUnder(metric, field), calibrated }] as const;
    }),
  ),
);

/** Tells by its key in a report what an instrument has shown last until a moment. */
export function instrumentsOf(own: OwnRecords, traits: readonly string[]) {
  return (key: string, until: Date): { item: VitalItem; at: Date } | undefined => {
    const asked = BY_REPORT_KEY.get(key);
    if (!asked) return undefined;
    const { field, kept, calibrated = '' } = asked;
    const last = [latestReading(own, kept, until) ?? [], ...calibrationReading(own, calibrated)]
      .flat()
      .filter(({ at }) => at <= until.getTime())
      .reduce<Reading | undefined>(
        (latest, one) => (latest && latest.at >= one.at ? latest : one),
        undefined,
      );
    return last && { item: itemOf(field, last, traits), at: new Date(last.at) };
  };
}

/** Both values of a blood pressure as one, by the grades that its page tells. */
export function judgePressure(
  { value, value2 = 0 }: Pick<Reading, 'value' | 'value2'>,
  traits: readonly string[] = [],
): Judgement {
  const [systolic, diastolic] = HAND.get('bloodPressure')!;
  const [worst] = byUrgency([
    describeReading(systolic, value, traits),
    describeReading(diastolic, value2, traits),
  ]);
  // The grades are those of grown-ups: what is "slightly raised" for them may be far too high for a mother.
  const isGraded = bandsFor(systolic.bands, traits) === systolic.bands.all && worst.item.levelText !== '过低';
  return {
    ...judgementOf(worst),
    ...(isGraded && { levelText: pressureGradeOf(value, value2).level }),
  };
}

/** Takes back what somebody has typed. */
export function removeHandReading(own: OwnRecords, metric: string, at: number) {
  const fields = HAND.get(metric) ?? refuse(404, '没有这项指标');
  const kept = metric === 'bloodPressure' ? [metric] : fields.map(({ kept, field }) => kept ?? field);
  for (const name of kept) removeReading(own, name, at);
}

/** Keeps what another instrument has shown, and tells what it means. Ends the request where none can show that. */
export function noteHandReading(
  own: OwnRecords,
  metric: string,
  observed: Fields,
  traits: readonly string[] = [],
) {
  const read = HAND.get(metric)!.flatMap((field) => {
    const value = numberOf(observed[field.field]);
    if (value === null && field.isOptional) return [];
    const [low, high] = field.valid;
    if (value === null || value < low || value > high) {
      refuse(400, `${field.name}的读数不在仪器能测的范围内（${low}–${high} ${field.unit}），请核对`);
    }
    return [{ field, value, ...describeReading(field, value, traits) }];
  });
  const at = Date.now();
  const [first, second] = read;
  if (metric === 'bloodPressure') {
    if (second.value >= first.value) refuse(400, '收缩压应高于舒张压，请核对');
    addReadings(own, metric, [{ at, value: first.value, value2: second.value, source: 'manual' }]);
  } else {
    for (const { field, value } of read) {
      addReadings(own, keptUnder(metric, field), [{ at, value, source: 'manual' }]);
    }
  }

  const isPair = metric === 'bloodPressure';
  const sorted = byUrgency(read);
  const { advice, ...judged } = isPair
    ? judgePressure({ value: first.value, value2: second.value }, traits)
    : judgementOf(sorted[0]);
  const also = isPair ? [] : sorted.filter(({ item }) => item.level !== 'normal').map((one) => one.advice);
  const others = read
    .slice(1)
    .map(({ item }) => `${item.name} ${item.value} ${item.unit}（${item.levelText}）`);
  const item: VitalItem = {
    ...first.item,
    value: isPair ? `${first.item.value}/${second.item.value}` : first.item.value,
    ...judged,
    desc: isPair || !others.length ? first.item.desc : `${others.join('；')}。${first.item.desc}`,
  };
  return { item, advice: [...new Set([advice, ...also])], measuredAt: new Date(at).toISOString() };
}
