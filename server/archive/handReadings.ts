import { numberOf, type Fields } from '@/core/requests/replyFields';
import { pressureGradeOf } from '@/metric/statistics/bloodPressureStats';
import { refuse } from '../core/refuse';
import type { OwnRecords } from '../core/records';
import { calibrationReading } from '../metric/calibration';
import { addReadings, latestReading, removeReading, type Reading } from './readings';
import { describeReading, type Vital, type VitalItem } from './vitalItems';

type Field = Vital & {
  /** The name under which the app sends it. */
  field: string;
  /** The name under which the archive keeps it, where that is another. */
  kept?: string;
  isOptional?: true;
};

const fat = (
  field: string,
  name: string,
  more: Pick<Field, 'usual' | 'tolerable' | 'valid' | 'ref'>,
): Field => ({
  ...more,
  field,
  key: field,
  name,
  icon: 'flask',
  unit: 'mmol/L',
  decimals: 2,
  desc: '血脂反映脂肪在血液中的运行，以空腹静脉血为准。',
  advice: ['饮食均衡即可，不必过分忌油', '保持清淡饮食与规律运动', '少油腻与甜食，三个月后空腹复查'],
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
        usual: [12, 20],
        tolerable: [9, 24],
        advice: ['起身活动片刻再测一次', '保持匀长的腹式呼吸', '坐下缓缓呼气，五分钟后再测；若伴胸闷请就医'],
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
        usual: [90, 129],
        tolerable: [80, 159],
        grave: [80, 180],
        advice: [
          '起身放慢一些，适量饮水，若伴头晕请就医',
          '少盐、规律作息，保持下去',
          '静坐五分钟后复测；连续几天偏高请就医',
        ],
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
        usual: [60, 84],
        tolerable: [50, 99],
        grave: [0, 110],
        advice: ['起身放慢一些，适量饮水，若伴头晕请就医', '', '静坐五分钟后复测；连续几天偏高请就医'],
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
        usual: [115, 175],
        tolerable: [90, 200],
        advice: [
          '多吃瘦肉、动物肝与深色蔬菜，并请医生查明原因',
          '饮食均衡，继续保持',
          '多饮水，并请医生查明原因',
        ],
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
        usual: [3.9, 6.1],
        tolerable: [3.3, 7],
        // One that is too low needs sugar before all else.
        grave: [0, 16.7],
        advice: [
          '立即吃些含糖的食物，并请就医查明原因',
          '三餐定时，饭后散步',
          '少甜食与精米白面，饭后走一走；连续偏高请就医',
        ],
      },
    ],
  ],
  [
    'bloodLipid',
    [
      fat('tc', '总胆固醇', {
        valid: [1, 20],
        usual: [2.8, 5.2],
        tolerable: [2, 6.2],
        ref: '< 5.2 mmol/L',
      }),
      fat('tg', '甘油三酯', {
        valid: [0.1, 30],
        usual: [0.3, 1.7],
        tolerable: [0.2, 2.3],
        ref: '< 1.7 mmol/L',
      }),
      fat('hdl', '高密度脂蛋白', {
        valid: [0.1, 5],
        usual: [1, 2.5],
        tolerable: [0.8, 3],
        ref: '> 1.0 mmol/L',
      }),
      fat('ldl', '低密度脂蛋白', {
        valid: [0.1, 15],
        usual: [0.8, 3.4],
        tolerable: [0.5, 4.1],
        ref: '< 3.4 mmol/L',
      }),
    ],
  ],
]);

export const isHandMetric = (metric: string): boolean => HAND.has(metric);

/** How the value is judged that tells most of a metric. */
export const vitalByHand = (metric: string): Vital => HAND.get(metric)![0];

const WORST: readonly VitalItem['level'][] = ['normal', 'warning', 'abnormal'];

const worstOf = (items: readonly VitalItem[]) =>
  items.reduce((a, b) => (WORST.indexOf(b.level) > WORST.indexOf(a.level) ? b : a));

/** What an instrument has shown, as a report tells it. */
function itemOf(field: Field, { value, value2 }: Pick<Reading, 'value' | 'value2'>): VitalItem {
  const { item } = describeReading(field, value);
  if (value2 === undefined) return item;
  const { level, levelText } = judgePressure({ value, value2 });
  return { ...item, value: `${item.value}/${Math.round(value2)}`, level, levelText };
}

/** Under which name the archive keeps what a field says. */
const keptUnder = (metric: string, { field, kept = field }: Field) =>
  metric === 'bloodPressure' ? metric : kept;

const BY_REPORT_KEY = new Map(
  [...HAND].flatMap(([metric, fields]) =>
    fields.map((field, index) => {
      const calibrated = index === 0 ? metric : undefined;
      return [field.key, { field, kept: keptUnder(metric, field), calibrated }] as const;
    }),
  ),
);

/** Tells by its key in a report what an instrument has shown last until a moment. */
export function instrumentsOf(own: OwnRecords) {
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
    return last && { item: itemOf(field, last), at: new Date(last.at) };
  };
}

/** Both values of a blood pressure as one, by the grades that its page tells. */
export function judgePressure({ value, value2 = NaN }: Pick<Reading, 'value' | 'value2'>) {
  const [systolic, diastolic] = HAND.get('bloodPressure')!;
  const parts = [describeReading(systolic, value), describeReading(diastolic, value2)];
  const worst = worstOf(parts.map(({ item }) => item));
  return {
    level: worst.level,
    levelText: pressureGradeOf(value, value2).level,
    advice: (parts.find(({ isGrave }) => isGrave) ?? parts.find(({ item }) => item === worst)!).advice,
  };
}

/** Takes back what somebody has typed. */
export function removeHandReading(own: OwnRecords, metric: string, at: number) {
  const fields = HAND.get(metric) ?? refuse(404, '没有这项指标');
  const kept = metric === 'bloodPressure' ? [metric] : fields.map(({ kept, field }) => kept ?? field);
  for (const name of kept) removeReading(own, name, at);
}

/** Keeps what another instrument has shown, and tells what it means. Ends the request where none can show that. */
export function noteHandReading(own: OwnRecords, metric: string, observed: Fields) {
  const read = HAND.get(metric)!.flatMap((field) => {
    const value = numberOf(observed[field.field]);
    if (value === null && field.isOptional) return [];
    const [low, high] = field.valid;
    if (value === null || value < low || value > high) {
      refuse(400, `${field.name}的读数不在仪器能测的范围内（${low}–${high} ${field.unit}），请核对`);
    }
    return [{ field, value, ...describeReading(field, value) }];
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
  const { level, levelText, advice } = isPair
    ? judgePressure({ value: first.value, value2: second.value })
    : { ...worstOf(read.map(({ item }) => item)), advice: [...new Set(read.flatMap((one) => one.advice))] };
  const others = read
    .slice(1)
    .map(({ item }) => `${item.name} ${item.value} ${item.unit}（${item.levelText}）`);
  const item: VitalItem = {
    ...first.item,
    value: isPair ? `${first.item.value}/${second.item.value}` : first.item.value,
    level,
    levelText,
    desc: isPair || !others.length ? first.item.desc : `${others.join('；')}。${first.item.desc}`,
  };
  return { item, advice, measuredAt: new Date(at).toISOString() };
}
