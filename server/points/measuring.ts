import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import type { FubaoTask } from '@/points/pointsApi';
import { readingsOn } from '../archive/readings';
import { nightOn } from '../archive/sleepNights';
import type { OwnRecords } from '../core/records';
import { uploadsOf } from '../core/uploads';
import type { EarningKey } from './earnings';
import { earn, pointsOf, spanOf } from './pointsBook';

export type DeviceKey = Extract<EarningKey, `device_${string}`>;

type DeviceTask = Pick<FubaoTask, 'title' | 'desc' | 'route'> & {
  category: '生命体征' | '心理健康' | '代谢健康' | '运动健康' | '中医特色' | '女性专属';
  wasDoneOn: (own: OwnRecords, day: Date) => boolean;
};

const hasReading = (metric: string) => (own: OwnRecords, day: Date) =>
  readingsOn(own, metric, day).length > 0;

const within = (day: Date) => spanOf('day', day);

const hasRecord =
  (...kinds: string[]) =>
  (own: OwnRecords, day: Date) =>
    kinds.some((kind) => own.many(kind).count(within(day)) > 0);

/** What the body can be asked, in the order in which the task centre lists it. */
export const DEVICE_TASKS = {
  device_heart_rate: {
    title: '测心率',
    desc: '静坐三十秒，听听心跳',
    category: '生命体征',
    route: '/vital-measure?metric=heartRate',
    wasDoneOn: hasReading('heartRate'),
  },
  device_oxygen: {
    title: '测血氧',
    desc: '手暖一些，读数更准',
    category: '生命体征',
    route: '/vital-measure?metric=bloodOxygen',
    wasDoneOn: hasReading('bloodOxygen'),
  },
  device_temperature: {
    title: '测体温',
    desc: '看看今天身上是冷是暖',
    category: '生命体征',
    route: '/vital-measure?metric=temperature',
    wasDoneOn: hasReading('temperature'),
  },
  device_breath: {
    title: '记呼吸',
    desc: '录入仪器上的呼吸频率',
    category: '生命体征',
    route: '/vital-measure?metric=breath',
    wasDoneOn: hasReading('breath'),
  },
  device_pressure: {
    title: '记血压',
    desc: '静坐五分钟再量，录入两个数',
    category: '生命体征',
    route: '/vital-measure?metric=bloodPressure',
    wasDoneOn: hasReading('bloodPressure'),
  },
  device_hrv: {
    title: '测心率变异性',
    desc: '两分钟体征监测里会一并量出',
    category: '心理健康',
    route: '/vital-checkup',
    wasDoneOn: hasReading('hrv'),
  },
  device_stress: {
    title: '测压力',
    desc: '看看身心此刻松还是紧',
    category: '心理健康',
    route: '/vital-measure?metric=stress',
    wasDoneOn: hasReading('stress'),
  },
  device_sleep: {
    title: '记一夜睡眠',
    desc: '戴着戒指睡，醒来自动同步',
    category: '心理健康',
    route: '/device-center',
    wasDoneOn: (own, day) => !!nightOn(own, day),
  },
  device_sugar: {
    title: '记空腹血糖',
    desc: '空腹八小时后测，录入读数',
    category: '代谢健康',
    route: '/vital-measure?metric=bloodSugar',
    wasDoneOn: hasReading('bloodSugar'),
  },
  device_lipid: {
    title: '记血脂',
    desc: '把化验单上的数录进来',
    category: '代谢健康',
    route: '/vital-measure?metric=bloodLipid',
    wasDoneOn: hasReading('tc'),
  },
  device_hemoglobin: {
    title: '记血红蛋白',
    desc: '把化验单上的数录进来',
    category: '代谢健康',
    route: '/vital-measure?metric=hemoglobin',
    wasDoneOn: hasReading('hemoglobin'),
  },
  device_weight: {
    title: '称体重',
    desc: '晨起空腹称，同一双拖鞋',
    category: '代谢健康',
    route: '/body-manage',
    wasDoneOn: hasRecord('body-records'),
  },
  device_steps: {
    title: '同步步数',
    desc: '戴着戒指走，一天里随时同步',
    category: '运动健康',
    route: '/device-center',
    wasDoneOn: hasReading('steps'),
  },
  device_exercise: {
    title: '动一动',
    desc: '选一项运动，开始到结束记一次',
    category: '运动健康',
    route: '/exercise',
    wasDoneOn: hasRecord('workouts'),
  },
  device_pulse: {
    title: '诊一次脉',
    desc: '心静、手平，三指轻按',
    category: '中医特色',
    route: '/pulse-diagnosis',
    wasDoneOn: hasRecord('pulse-diagnoses'),
  },
  device_voice: {
    title: '闻一次声',
    desc: '读一段话，听听底气',
    category: '中医特色',
    route: '/wen-diagnosis?type=voice',
    wasDoneOn: hasRecord('wen-diagnoses'),
  },
  device_tongue: {
    title: '看一次舌',
    desc: '自然光下伸舌，拍一张',
    category: '中医特色',
    route: '/camera?mode=tongue',
    wasDoneOn: (own, day) =>
      uploadsOf(own)
        .list(within(day))
        .some(({ part }) => part === 'tongue'),
  },
  device_cycle: {
    title: '记经期',
    desc: '来潮与结束，各点一下',
    category: '女性专属',
    route: '/menstrual',
    wasDoneOn: hasRecord('menstrual-records', 'menstrual-cycles'),
  },
} satisfies Record<DeviceKey, DeviceTask> as Record<DeviceKey, DeviceTask>;

export const DEVICE_KEYS = Object.keys(DEVICE_TASKS) as DeviceKey[];

/** A ring may bring a day's readings some days later. */
const DAYS_BACK = 6;

/** Books what measurements earn. Nobody has to claim that: whoever looks at their points finds it there. */
export function bookMeasurements(own: OwnRecords, now = new Date()) {
  for (let back = DAYS_BACK; back >= 0; back -= 1) {
    const of = addDays(fmtDate(now), -back);
    const day = parseDate(of);
    const evening = new Date(day.getFullYear(), day.getMonth(), day.getDate(), 21);
    for (const key of DEVICE_KEYS) {
      if (pointsOf(own).find(`${key}:${of}`) || !DEVICE_TASKS[key].wasDoneOn(own, day)) continue;
      earn(own, key, { of, now: back ? evening : now });
    }
  }
}
