import {
  graveSideOf,
  isFromEffort,
  MEASURES,
  type MeasureName,
  type Values,
} from '@/hearing/danger/readings';
import { withDigits } from '@/hearing/chinese/withDigits';
import type { Draft } from '../../advice/gate';
import { BANDS, bandsFor, type Bands } from '../../archive/vitalBands';
import { traitsOf } from '../../person/traitsOf';
import type { Question } from './answer';

type Range = {
  unit: string;
  normal: string;
  /** Those by which a typed reading is judged too, where the archive keeps it. */
  bands: Bands;
  /** Those of the lower of two values. */
  second?: Bands;
  /** What to do at once when it is far too low, or far too high, or somebody feels unwell with it. */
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
    bands: BANDS.systolic,
    second: BANDS.diastolic,
    grave: {
      low: '太低了，马上打 120。躺下，把脚垫高，先别站起来，也先别吃降压药',
      high: '太高了，现在就去急诊；头疼、眼花、胸口疼或手脚麻，马上打 120。路上别自己开车，也别多吃降压药',
    },
  },
  心率: {
    unit: '次/分',
    normal: '安静时 60–100',
    bands: BANDS.heartRate,
    grave: {
      low: '太慢了，现在就去急诊，头晕或站不住就打 120。坐下或躺下，别一个人走动',
      high: '太快了，现在就去急诊，头晕、胸闷或喘就打 120。坐下，慢慢呼气，别再喝咖啡和酒',
    },
  },
  呼吸: { unit: '次/分', normal: '安静时 12–20', bands: BANDS.respRate },
  血氧: {
    unit: '%',
    normal: '95–100',
    bands: BANDS.bloodOxygen,
    grave: { low: '太低了，马上打 120。坐起来，松开衣领，家里有氧气就吸上；手冷的话捂一捂，边等边再测' },
  },
  空腹血糖: { unit: 'mmol/L', normal: '3.9–6.1', bands: BANDS.bloodSugar, grave: SUGAR },
  餐后血糖: { unit: 'mmol/L', normal: '两小时低于 7.8', bands: BANDS.sugarAfterMeal, grave: SUGAR },
  血糖: {
    unit: 'mmol/L',
    normal: '空腹 3.9–6.1，饭后两小时低于 7.8',
    bands: BANDS.sugarAnyTime,
    grave: SUGAR,
  },
  体温: {
    unit: '℃',
    normal: '腋下 36–37.2',
    bands: BANDS.temperature,
    grave: {
      low: '太低了，现在就去医院，人迷糊就打 120。换上干衣服，裹好被子，喝点热的，别搓手脚',
      high: '太高了，现在就去急诊，迷糊、抽搐或叫不醒就打 120。脱掉一层衣服，用温水擦身',
    },
  },
  糖化血红蛋白: {
    unit: '%',
    normal: '低于 5.7',
    bands: {
      all: [
        [5.7, '正常', ''],
        [6.5, '偏高', '糖前期，少甜的、多走动，三个月后再查'],
        [Infinity, '过高', '达到糖尿病的标准，去内分泌科'],
      ],
    },
  },
  尿酸: {
    unit: 'μmol/L',
    normal: '低于 420',
    bands: {
      all: [
        [420, '正常', ''],
        [540, '偏高', '多喝水，啤酒和内脏先停'],
        [Infinity, '过高', '去风湿科谈谈要不要用药'],
      ],
    },
  },
  总胆固醇: { unit: 'mmol/L', normal: '低于 5.2', bands: BANDS.tc },
  低密度脂蛋白: { unit: 'mmol/L', normal: '低于 3.4', bands: BANDS.ldl },
  甘油三酯: {
    unit: 'mmol/L',
    normal: '低于 1.7',
    bands: BANDS.tg,
    grave: { high: '太高了，又不舒服，要防胰腺炎，现在就去急诊；疼得厉害就打 120。先别吃东西' },
  },
  血红蛋白: {
    unit: 'g/L',
    normal: '女 115 以上，男 130 以上',
    bands: BANDS.hemoglobin,
    grave: { low: '贫血很重，今天就去急诊，可能要输血；喘、胸口疼或在流血，马上打 120。路上坐着，别爬楼' },
  },
  血钾: {
    unit: 'mmol/L',
    normal: '3.5–5.3',
    bands: {
      all: [
        [3.5, '偏低', '两三天内复查，吃利尿药的人今天就问医生'],
        [5.4, '正常', ''],
        [Infinity, '偏高', '香蕉、橙汁和低钠盐先停，明天就复查'],
      ],
    },
    grave: {
      low: '太低了，心脏会乱跳，现在就去急诊；心慌、没力气就打 120',
      high: '太高了，心脏会乱跳，现在就去急诊；心慌、没力气就打 120。香蕉、橙汁和低钠盐都别碰',
    },
  },
  血小板: {
    unit: '×10⁹/L',
    normal: '100–300',
    bands: {
      all: [
        [50, '过低', '容易出血，明天就去血液科，止疼药先停'],
        [100, '偏低', '一两周内复查，看看血液科'],
        [301, '正常', ''],
        [Infinity, '偏高', '一个月后复查'],
      ],
    },
    grave: {
      low: '太少了，会自己出血，今天就去急诊；头疼、黑便或血止不住，马上打 120。布洛芬和阿司匹林都别吃',
    },
  },
};

const AFTER_EFFORT = '正常，运动时就会这么快；歇十分钟该落到 120 以下，落不下来就去做心电图';

/** What a value asks of somebody, and whether it can wait. */
function judge(
  name: MeasureName,
  values: Values,
  { text, traits }: { text: string; traits: readonly string[] },
) {
  const { bands, second, grave } = RANGES[name];
  const [value, lower] = values;
  const bandIn = (one: Bands, of: number) => bandsFor(one, traits).find(([below]) => of < below)!;
  const found = [bandIn(bands, value), ...(second && lower ? [bandIn(second, lower)] : [])];
  const [, is, say, isPressing] =
    found.find(([, , , urgency]) => urgency) ?? found.find((band) => band[1] !== '正常') ?? found[0];
  const side = graveSideOf(name, values, text);
  // The general words for the worst go by what a grown-up bears.
  const worst = side && bandsFor(bands, traits) === bands.all ? grave?.[side] : undefined;
  if (!worst && value > 100 && isFromEffort(name, values, text)) return { meaning: AFTER_EFFORT };
  const usual = is === '正常' ? is : `${is}，${say}`;
  return { meaning: worst ?? (isPressing ? say : usual), isGrave: !!side || !!isPressing };
}

/** What is usual for them, where other limits hold than for most. */
function usualFor(name: MeasureName, traits: readonly string[]): string {
  const { normal, bands, second } = RANGES[name];
  const theirs = bandsFor(bands, traits);
  if (theirs === bands.all) return normal;
  const place = theirs.findIndex(([, is]) => is === '正常');
  const [below] = theirs[place];
  const lower = second && bandsFor(second, traits).find(([, is]) => is === '正常')![0];
  return below === Infinity
    ? `你是 ${theirs[place - 1][0]} 以上`
    : `你是低于 ${[below, lower].filter(Boolean).join('/')}`;
}

/** Reads measured values, typed or in a file, against what is usual for whom they are of. */
export function readingsAnswer({
  text,
  file,
  person,
}: Pick<Question, 'text' | 'file' | 'person'>): Draft | undefined {
  const source = withDigits(`${text}\n${file?.text ?? ''}`);
  const traits = traitsOf(person, [text]);
  const readings = (Object.keys(RANGES) as MeasureName[]).flatMap((name) => {
    const values = MEASURES[name].find(source);
    if (!values) return [];
    const { unit } = RANGES[name];
    const [first, second] = values;
    const measured = `${second ? `${first}/${second}` : first} ${unit}`;
    return [{ name, measured, normal: usualFor(name, traits), ...judge(name, values, { text, traits }) }];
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
    // Sugar also saves whoever must not eat it otherwise.
    ...(notable.isGrave && { isForAll: true }),
    text: [
      `${notable.name} ${notable.measured}：${notable.meaning}。`,
      ['| 项目 | 数值 | 怎么看 |', '|---|---|---|', ...rows].join('\n'),
      // Nobody shall wait for a better day to measure again.
      notable.isGrave
        ? '不舒服和数值对不上时，也先当真的办，到了医院再量一次。'
        : '一次的数值会受前一晚的饭菜和睡眠影响；报告上自带的参考范围和我写的不同时，以报告为准。',
      '孕期、儿童和正在吃药的人另有标准，带上报告去问开单的医生。',
    ].join('\n\n'),
  };
}
