import { graveSideOf, isFromEffort, MEASURES, type MeasureName } from '@/core/emergency/readings';
import { withDigits } from '@/core/emergency/withDigits';
import type { Draft } from '../../advice/gate';
import type { Question } from './answer';

type Range = {
  unit: string;
  normal: string;
  /** The first row whose limits the values do not reach. */
  reads: readonly (readonly [below: number, meaning: string, secondBelow?: number])[];
  /** What to do at once when it is far too low, or far too high. */
  grave?: { low?: string; high?: string };
};

const SUGAR = {
  low: '太低了，马上喝半杯糖水或果汁，十五分钟后再测；人迷糊、咽不下，别硬喂，打 120',
  high: '太高了，现在就去急诊，恶心、喘或人发困就打 120。多喝白水，别运动，胰岛素别自己加量',
};

const RANGES: Record<MeasureName, Range> = {
  血压: {
    unit: 'mmHg',
    normal: '低于 120/80',
    reads: [
      [90, '偏低，没有不舒服就不用处理', 60],
      [120, '正常', 80],
      [140, '正常偏高，少盐多动，每周量一次', 90],
      [180, '偏高，连量七天取平均，带去看心内科', 110],
      [Infinity, '太高，歇十分钟再量，仍这样就去急诊'],
    ],
    grave: {
      low: '太低了，马上打 120。躺下，把脚垫高，先别站起来，也先别吃降压药',
      high: '太高了，现在就去急诊；头疼、眼花、胸口疼或手脚麻，马上打 120。路上别自己开车，也别多吃降压药',
    },
  },
  心率: {
    unit: '次/分',
    normal: '安静时 60–100',
    reads: [
      [60, '偏慢，常运动又没有不舒服就不要紧；头晕、没力气就去做心电图'],
      [101, '正常'],
      [121, '偏快，坐下歇十分钟再量'],
      [Infinity, '安静时这么快，今天去做心电图；刚运动完不算'],
    ],
    grave: {
      low: '太慢了，现在就去急诊，头晕或站不住就打 120。坐下或躺下，别一个人走动',
      high: '太快了，现在就去急诊，头晕、胸闷或喘就打 120。坐下，慢慢呼气，别再喝咖啡和酒',
    },
  },
  血氧: {
    unit: '%',
    normal: '95–100',
    reads: [
      [90, '太低，坐好再测一次，仍这样或觉得喘，马上去急诊'],
      [95, '偏低，手捂暖、戒指戴紧，再测两次'],
      [Infinity, '正常'],
    ],
    grave: { low: '太低了，马上打 120。坐起来，松开衣领，家里有氧气就吸上；手冷的话捂一捂，边等边再测' },
  },
  空腹血糖: {
    unit: 'mmol/L',
    normal: '3.9–6.1',
    reads: [
      [3.9, '偏低，心慌手抖就先吃点糖'],
      [6.1, '正常'],
      [7, '糖前期，现在改还来得及'],
      [Infinity, '偏高，换一天再查一次，并查糖化血红蛋白'],
    ],
    grave: SUGAR,
  },
  餐后血糖: {
    unit: 'mmol/L',
    normal: '两小时低于 7.8',
    reads: [
      [3.9, '偏低，心慌手抖就先吃点糖'],
      [7.8, '正常'],
      [11.1, '偏高，饭后走 15 分钟，再查一次空腹血糖'],
      [Infinity, '很高，这周去内分泌科，查糖化血红蛋白'],
    ],
    grave: SUGAR,
  },
  血糖: {
    unit: 'mmol/L',
    normal: '空腹 3.9–6.1，饭后两小时低于 7.8',
    reads: [
      [3.9, '偏低，心慌手抖就先吃点糖'],
      [6.1, '正常'],
      [7.8, '饭后测的算正常，空腹测的就偏高'],
      [11.1, '偏高，明早空腹再测一次'],
      [Infinity, '很高，这周去内分泌科，查糖化血红蛋白'],
    ],
    grave: SUGAR,
  },
  体温: {
    unit: '℃',
    normal: '腋下 36–37.2',
    reads: [
      [35, '太低，换一支体温计再量，仍这样就去医院'],
      [36, '偏低，多半是没夹紧，夹满五分钟再量'],
      [37.3, '正常'],
      [38.1, '低烧，多喝水、早点睡，先不用吃药'],
      [39.1, '发烧，难受就吃一种退烧药'],
      [Infinity, '高烧，吃退烧药；一小时不退或人迷糊，去医院'],
    ],
    grave: {
      low: '太低了，现在就去医院，人迷糊就打 120。换上干衣服，裹好被子，喝点热的，别搓手脚',
      high: '太高了，现在就去急诊，迷糊、抽搐或叫不醒就打 120。脱掉一层衣服，用温水擦身',
    },
  },
  糖化血红蛋白: {
    unit: '%',
    normal: '低于 5.7',
    reads: [
      [5.7, '正常'],
      [6.5, '糖前期'],
      [Infinity, '达到糖尿病的标准，去内分泌科'],
    ],
  },
  尿酸: {
    unit: 'μmol/L',
    normal: '低于 420',
    reads: [
      [420, '正常'],
      [540, '偏高，多喝水，啤酒和内脏先停'],
      [Infinity, '明显偏高，去风湿科谈谈要不要用药'],
    ],
  },
  总胆固醇: {
    unit: 'mmol/L',
    normal: '低于 5.2',
    reads: [
      [5.2, '正常'],
      [6.2, '边缘，先调三个月饮食'],
      [Infinity, '偏高，带着报告去心内科'],
    ],
  },
  低密度脂蛋白: {
    unit: 'mmol/L',
    normal: '低于 3.4',
    reads: [
      [3.4, '正常；有糖尿病或心脏病的人要更低'],
      [4.1, '边缘，少肥肉和点心'],
      [Infinity, '偏高，和医生谈谈用药'],
    ],
  },
  甘油三酯: {
    unit: 'mmol/L',
    normal: '低于 1.7',
    reads: [
      [1.7, '正常'],
      [2.3, '边缘，酒和甜的减一减'],
      [5.6, '偏高，停酒四周再查'],
      [Infinity, '很高，要防胰腺炎，这周就去看'],
    ],
    grave: { high: '太高了，又不舒服，要防胰腺炎，现在就去急诊；疼得厉害就打 120。先别吃东西' },
  },
  血红蛋白: {
    unit: 'g/L',
    normal: '女 115 以上，男 130 以上',
    reads: [
      [90, '贫血比较明显，这周去看血液科'],
      [115, '偏低，查一下铁蛋白，看看是不是缺铁'],
      [130, '女性正常，男性偏低'],
      [Infinity, '正常'],
    ],
    grave: { low: '贫血很重，今天就去急诊，可能要输血；喘、胸口疼或在流血，马上打 120。路上坐着，别爬楼' },
  },
  血钾: {
    unit: 'mmol/L',
    normal: '3.5–5.3',
    reads: [
      [3.5, '偏低，两三天内复查，吃利尿药的人今天就问医生'],
      [5.4, '正常'],
      [Infinity, '偏高，香蕉、橙汁和低钠盐先停，明天就复查'],
    ],
    grave: {
      low: '太低了，心脏会乱跳，现在就去急诊；心慌、没力气就打 120',
      high: '太高了，心脏会乱跳，现在就去急诊；心慌、没力气就打 120。香蕉、橙汁和低钠盐都别碰',
    },
  },
  血小板: {
    unit: '×10⁹/L',
    normal: '100–300',
    reads: [
      [50, '太少，容易出血，明天就去血液科，止疼药先停'],
      [100, '偏少，一两周内复查，看看血液科'],
      [301, '正常'],
      [Infinity, '偏多，一个月后复查'],
    ],
    grave: {
      low: '太少了，会自己出血，今天就去急诊；头疼、黑便或血止不住，马上打 120。布洛芬和阿司匹林都别吃',
    },
  },
};

const AFTER_EFFORT = '正常，运动时就会这么快；歇十分钟该落到 120 以下，落不下来就去做心电图';

/** Reads measured values, typed or in a file, against what is usual. */
export function readingsAnswer({ text, file }: Pick<Question, 'text' | 'file'>): Draft | undefined {
  const source = withDigits(`${text}\n${file?.text ?? ''}`);
  const readings = (Object.keys(RANGES) as MeasureName[]).flatMap((name) => {
    const values = MEASURES[name].find(source);
    if (!values) return [];
    const { unit, normal, reads, grave } = RANGES[name];
    const [first, second] = values;
    const [, usual] = reads.find(
      ([below, , secondBelow = Infinity]) => first < below && (second ?? 0) < secondBelow,
    )!;
    const graveSide = graveSideOf(name, values, text);
    const meaning =
      (graveSide && grave?.[graveSide]) ||
      (first > 100 && isFromEffort(name, values, text) ? AFTER_EFFORT : usual);
    return [
      {
        name,
        measured: `${second ? `${first}/${second}` : first} ${unit}`,
        normal,
        meaning,
        isGrave: !!graveSide,
      },
    ];
  });
  if (!readings.length) return undefined;
  // A fourth column would not fit a phone.
  const rows = readings.map(
    ({ name, measured, normal, meaning }) => `| ${name} | ${measured}（参考：${normal}） | ${meaning} |`,
  );
  const notable =
    readings.find(({ isGrave }) => isGrave) ??
    readings.find(({ meaning }) => !meaning.startsWith('正常')) ??
    readings[0];
  return {
    text: [
      `${notable.name} ${notable.measured}：${notable.meaning}。`,
      ['| 项目 | 数值 | 怎么看 |', '|---|---|---|', ...rows].join('\n'),
      // Nobody shall wait for a better day to measure again.
      notable.isGrave
        ? '不舒服和数值对不上时，也先当真的办，到了医院再量一次。'
        : '一次的数值会受前一晚的饭、酒和睡眠影响；报告上自带的参考范围和我写的不同时，以报告为准。',
      '孕期、儿童和正在吃药的人另有标准，带上报告去问开单的医生。',
    ].join('\n\n'),
  };
}
