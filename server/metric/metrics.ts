/*
 * Holds the table of metrics that a card can be made for, each with its texts, the source of its
 * readings and the function that judges them. A card asks the entry's source for readings from a
 * person's records and hands the one it shows to the judge. Judges are made by small factories:
 * judgedBy for vitals, judgedMind for scales of tension, and judgedLife for the scores. Anxiety,
 * depression and fatigue are derived from stress, so their scales and the limits of their judges
 * must be changed together.
 */
import type { FiveElement } from '@/almanac/fiveElements';
import type { IconName } from '@/core/screen/Icon';
import { DEFAULT_ALGORITHMS } from '@/checkup/estimates/defaultAlgorithms';
import { estimateBy } from '@/checkup/estimates/vitalAlgorithm';
import type { OwnRecords } from '../core/records';
import { judgePressure, vitalByHand } from '../archive/handReadings';
import { levelOf, type LifeState } from '../archive/lifeState';
import { isSynced, type Reading } from '../archive/readings';
import { AT_ONCE } from '@/hearing/danger/vitalBands';
import { describeReading, VITALS, type Vital, type VitalItem } from '../archive/vitalItems';
import type { Classic } from './classics';
import { breathing, derived, FROM_HEARTBEAT, lifeIndexScore, measured, scored, type Source } from './sources';

/**
 * The verdict on one reading. Its levelText becomes the status of the card, while level and urgent
 * decide whether the advice is also set out as something to do.
 */
export type Judged = Pick<VitalItem, 'level' | 'levelText' | 'urgent'> & {
  /** What to do about it. */
  advice?: string;
};

/**
 * What a card needs to know of a metric. Entries are constant and belong to nobody; whatever
 * depends on a person comes in through the arguments of source and judge.
 */
export type Metric = {
  title: string;
  icon: IconName;
  /** Behind the value, in short international form. */
  unit: string;
  /**
   * Values are rounded to this before they are judged as well as shown, so a change can move a
   * reading across a limit.
   */
  decimals: 0 | 1;
  /** What is usual. */
  range: string;
  desc: string;
  /**
   * Set against the element of a person's constitution to tell what the metric means to them.
   */
  element: FiveElement;
  classics: readonly [Classic, Classic];
  /**
   * Takes the records on each call, so that one table serves every person.
   */
  source: (own: OwnRecords) => Source;
  /** `traits` are those of whose reading it is. */
  judge: (reading: Reading, traits: readonly string[]) => Judged;
  /** A value in words, where a number alone says little. */
  inWords?: (reading: Reading) => string;
  /** Another instrument shows it, now and then: the last value holds until the next one. */
  isByHand?: true;
};

/**
 * Makes a judge out of a vital's description. The traits are passed on, so the same value can be
 * told differently to different people.
 */
const judgedBy =
  (vital: Vital) =>
  ({ value, source }: Reading, traits: readonly string[]): Judged => {
    const { item, advice } = describeReading(vital, value, traits);
    const { level, levelText, urgent } = item;
    // An urgent value that was synced from a device gets the advice of AT_ONCE in place of its
    // own, and the urgent mark is left out. Only a reading that was not synced can therefore carry
    // the mark on to the card.
    return urgent && isSynced({ source })
      ? { level, levelText, advice: AT_ONCE }
      : { level, levelText, advice, urgent };
  };

/** States of mind are told by how tense the body is, like those of a checkup. */
const estimateOf = (key: string, tension: number) =>
  estimateBy(DEFAULT_ALGORITHMS[key], { stress: tension })!;

/** Brings the steps of a checkup's scale onto those of the metric's own. */
const onScale =
  (steps: readonly (readonly [from: number, to: number])[]) =>
  (tension: number): number => {
    // Finds the first step whose upper end is not below the tension, so the steps must rise. A
    // tension equal to an end still belongs to the lower step.
    const index = steps.findIndex(([from]) => tension <= from);
    // Above the last step findIndex gives -1, and the last step is used.
    const [toFrom, toScale] = steps[index < 0 ? steps.length - 1 : index];
    // The first step starts from zero on both scales. A tension beyond the last step also lands
    // here, because index - 1 is then -2.
    const [from, scale] = steps[index - 1] ?? [0, 0];
    // Draws a straight line within the step. On MIND_SCALE a tension of 52 lies between 40 and 65,
    // which gives 25 + 12 / 25 * 25 = 37, and 20 gives 20 / 40 * 25 = 12.5. A tension of 110 would
    // give 110 and is held to 100.
    return Math.min(100, scale + ((tension - from) / (toFrom - from)) * (toScale - scale));
  };

/** Up to 40 a checkup says calm, up to 65 that it is worth a look. */
const MIND_SCALE = onScale([
  [40, 25],
  [65, 50],
  [100, 100],
]);
/**
 * The same limits of tension as above, brought to 50 and 75: a tension of 20 gives 25 here and
 * 12.5 on the scale of the mind. The judge of fatigue uses the same 50 and 75.
 */
const FATIGUE_SCALE = onScale([
  [40, 50],
  [65, 75],
  [100, 100],
]);

/**
 * One sentence for each level, shared by all metrics that judgedMind grades.
 */
const MIND_ADVICE: Record<VitalItem['level'], string> = {
  normal: '心神安定，继续保持',
  warning: '闭目静坐十分钟，把呼气放长',
  abnormal: '放下手边的事，按揉内关穴三分钟',
};

/** The scale is the metric's own, the judgement that of the tension behind it. */
const judgedMind =
  (steps: readonly [normal: number, warning: number]) =>
  ({ value }: Reading): Judged => {
    // Both limits belong to the milder level: with [25, 50], 25 is normal, 26 to 50 a warning and
    // 51 abnormal. On MIND_SCALE these are tensions of 40 and 65, the very limits that emotion
    // uses on the unscaled stress value, so the same tension is graded alike.
    const level = value <= steps[0] ? 'normal' : value <= steps[1] ? 'warning' : 'abnormal';
    const levelText = { normal: '平稳', warning: '需关注', abnormal: '建议调节' }[level];
    // No urgent mark is given: a state of mind inferred from tension does not raise an alarm.
    return { level, levelText, advice: MIND_ADVICE[level] };
  };

/**
 * Here more is better, unlike the scales of tension: 70 and above is normal, 55 to 69 a warning,
 * less is abnormal. The word shown comes from levelOf, and no advice is given, so these metrics
 * lead to no to-do.
 */
const judgedLife = ({ value }: Reading): Judged => ({
  level: value >= 70 ? 'normal' : value >= 55 ? 'warning' : 'abnormal',
  levelText: levelOf(value).level,
});

/**
 * Makes the entry for one part of the life state. The part picks both the icon and the score,
 * while unit, range and judge are the same for all three and match those of lifeIndex.
 */
const life = (
  part: keyof LifeState,
  told: Pick<Metric, 'title' | 'desc' | 'element' | 'classics'>,
): Metric => ({
  ...told,
  icon: ({ jing: 'water', qi: 'cloud', shen: 'sunny' } as const)[part],
  unit: '',
  decimals: 0,
  range: '70-100',
  source: scored((state) => state[part]),
  judge: judgedLife,
});

/** All metrics that the archive follows by the day, but sleep and the cycle. */
export const METRICS = {
  heartRate: {
    title: '心率详情',
    icon: 'heart',
    unit: 'bpm',
    decimals: 0,
    range: '60-100 bpm，睡着时可低到 50',
    desc: VITALS.heartRate.desc,
    element: '火',
    classics: ['ruler', 'vessels'],
    source: measured('heartRate'),
    judge: judgedBy(VITALS.heartRate),
  },
  pulse: {
    title: '脉搏详情',
    icon: 'pulse',
    unit: 'bpm',
    decimals: 0,
    range: '60-100 bpm，睡着时可低到 50',
    desc: '脉搏与心率同源：心跳一次，脉动一次。戒指在指端读到的，就是这一下一下的搏动。',
    element: '火',
    classics: ['pulseAndBreath', 'vessels'],
    source: measured('heartRate'),
    judge: judgedBy(VITALS.heartRate),
  },
  hrv: {
    title: '心率变异性详情',
    icon: 'pulse',
    unit: 'ms',
    decimals: 0,
    range: '20-120 ms',
    desc: VITALS.hrv.desc,
    element: '木',
    classics: ['spiritInPulse', 'balance'],
    source: measured('hrv'),
    judge: judgedBy(VITALS.hrv),
  },
  bloodOxygen: {
    title: '血氧详情',
    icon: 'water',
    unit: '%',
    decimals: 0,
    range: '95-100%',
    desc: VITALS.bloodOxygen.desc,
    element: '金',
    classics: ['lungs', 'lungsMeetVessels'],
    source: measured('bloodOxygen'),
    judge: judgedBy(VITALS.bloodOxygen),
  },
  temperature: {
    title: '体温详情',
    icon: 'thermometer',
    unit: '°C',
    decimals: 1,
    range: '36.0-37.2 °C',
    desc: VITALS.temperature.desc,
    element: '火',
    classics: ['sun', 'coldAndHeat'],
    source: measured('temperature'),
    judge: judgedBy(VITALS.temperature),
  },
  stress: {
    title: '压力详情',
    icon: 'body',
    unit: '',
    decimals: 0,
    range: '1-60',
    desc: VITALS.stress.desc,
    element: '木',
    classics: ['general', 'stillness'],
    source: measured('stress'),
    judge: judgedBy(VITALS.stress),
  },
  anxiety: {
    title: '焦虑详情',
    icon: 'sad',
    unit: '',
    decimals: 0,
    range: '0-25',
    desc: '由戒指的压力指数推演，与压力、疲劳同源，并非独立测量，仅供自我觉察，不能替代专业评估。',
    element: '木',
    classics: ['moods', 'stillness'],
    source: derived('stress', MIND_SCALE),
    judge: judgedMind([25, 50]),
  },
  depression: {
    title: '抑郁详情',
    icon: 'cloudy',
    unit: '',
    decimals: 0,
    range: '0-25',
    desc: '由戒指的压力指数推演，看的是身体的紧绷，并非独立测量。心情持续低落时，请与亲友或专业人士谈一谈。',
    element: '木',
    classics: ['moods', 'ruler'],
    source: derived('stress', MIND_SCALE),
    judge: judgedMind([25, 50]),
  },
  fatigue: {
    title: '疲劳详情',
    icon: 'cafe',
    unit: '',
    decimals: 0,
    range: '0-50',
    desc: '由戒指的压力指数推演：身体绷得越久，累得越快。睡一觉之后再看，最能说明问题。',
    element: '水',
    classics: ['toil', 'fiveToils'],
    source: derived('stress', FATIGUE_SCALE),
    judge: judgedMind([50, 75]),
  },
  emotion: {
    title: '情绪详情',
    icon: 'happy',
    unit: '',
    decimals: 0,
    range: '0-40',
    desc: '由戒指的压力指数推演情绪的起伏：数值越低越平静。它看不出你为什么高兴或难过。',
    element: '木',
    classics: ['moods', 'spirit'],
    source: measured('stress'),
    judge: judgedMind([40, 65]),
    // The card shows this word as its current value, while the comparisons, the curves and the
    // analysis keep the number. The value is the measured stress itself, not brought onto another
    // scale.
    inWords: ({ value }) => estimateOf('emotion', value).value,
  },
  breath: {
    title: '呼吸详情',
    icon: 'leaf',
    unit: '次/分',
    decimals: 0,
    range: '12-20 次/分',
    desc: '没有仪器读数的时段，由实测心率按心呼比推算，并非独立传感器实测；运动时会明显偏高。',
    element: '金',
    classics: ['lungs', 'pulseAndBreath'],
    source: breathing,
    // Graded like any breath reading, but one reckoned from the heartbeat keeps only its level and
    // word. Advice and the urgent mark are dropped, since a fast heart would otherwise be told as
    // a trouble of breathing.
    judge(reading, traits) {
      const judged = judgedBy(vitalByHand('breath'))(reading, traits);
      // Nobody gasps because their heart beats fast.
      return reading.source === FROM_HEARTBEAT
        ? { level: judged.level, levelText: judged.levelText }
        : judged;
    },
  },
  bloodPressure: {
    title: '血压详情',
    icon: 'fitness',
    unit: 'mmHg',
    decimals: 0,
    range: '90-129 / 60-84 mmHg',
    desc: '血液推动血管壁的力量，早晚各测一次最能看出变化。',
    element: '木',
    classics: ['vessels', 'harmony'],
    source: measured('bloodPressure'),
    judge: judgePressure,
    isByHand: true,
  },
  bloodSugar: {
    title: '血糖详情',
    icon: 'cube',
    unit: 'mmol/L',
    decimals: 1,
    range: '3.9-6.1 mmol/L',
    desc: '空腹八小时后的血糖，以静脉血复查为准。',
    element: '土',
    classics: ['granary', 'sweetness'],
    source: measured('bloodSugar'),
    judge: judgedBy(vitalByHand('bloodSugar')),
    isByHand: true,
  },
  bloodLipid: {
    title: '血脂详情',
    icon: 'nutrition',
    unit: 'mmol/L',
    decimals: 1,
    range: '<5.2 mmol/L',
    desc: '这里看的是总胆固醇，以空腹静脉血为准。',
    element: '火',
    classics: ['vessels', 'sweetness'],
    source: measured('tc'),
    judge: judgedBy(vitalByHand('bloodLipid')),
    isByHand: true,
  },
  hemoglobin: {
    title: '血红蛋白详情',
    icon: 'flask',
    unit: 'g/L',
    decimals: 0,
    range: '115-175 g/L',
    desc: '血红蛋白携带氧气，男女与地势高低各有不同。',
    element: '金',
    classics: ['blood', 'harmony'],
    source: measured('hemoglobin'),
    judge: judgedBy(vitalByHand('hemoglobin')),
    isByHand: true,
  },
  lifeIndex: {
    title: '生命指数详情',
    icon: 'leaf',
    unit: '',
    decimals: 0,
    range: '70-100',
    desc: '精、气、神三者合起来的样子。它从最近一次四诊的结果出发，随戒指读数与十二时辰起落。',
    element: '土',
    classics: ['lifespan', 'balance'],
    source: scored(lifeIndexScore),
    judge: judgedLife,
  },
  jing: life('jing', {
    title: '肾精详情',
    desc: '精是身体的底子：睡得够、耗得少，它就慢慢回来。',
    element: '水',
    classics: ['essence', 'storing'],
  }),
  qi: life('qi', {
    title: '元气详情',
    desc: '气是当下的力气：吃得下、走得动、声音亮，都是气足。',
    element: '土',
    classics: ['qi', 'granary'],
  }),
  shen: life('shen', {
    title: '心神详情',
    desc: '神是心里的光：静得下来，也提得起兴致。',
    element: '火',
    classics: ['spirit', 'ruler'],
  }),
} as const satisfies Record<string, Metric>;

/**
 * Taken from the table itself, so a new entry there becomes a valid key without being listed a
 * second time.
 */
export type MetricKey = keyof typeof METRICS;
