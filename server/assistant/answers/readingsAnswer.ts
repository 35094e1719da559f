import type { Answerer } from './answer';

type Measure = {
  name: string;
  /** Finds the value behind the name; blood pressure has two. */
  value: RegExp;
  unit: string;
  normal: string;
  /** The first row whose limits the values do not reach. */
  reads: readonly (readonly [below: number, meaning: string, secondBelow?: number])[];
};

const behind = (names: string) => new RegExp(`(?:${names})[^\\d\\n]{0,12}(\\d+(?:\\.\\d+)?)`);

const MEASURES: readonly Measure[] = [
  {
    name: '血压',
    value: /(?<![\d/.])([6-9]\d|[12]\d\d)\s*[/／]\s*(\d{2,3})(?![\d/／])/,
    unit: 'mmHg',
    normal: '低于 120/80',
    reads: [
      [90, '偏低，没有不舒服就不用处理', 60],
      [120, '正常', 80],
      [140, '正常偏高，少盐多动，每周量一次', 90],
      [180, '偏高，连量七天取平均，带去看心内科', 110],
      [Infinity, '太高，歇十分钟再量，仍这样就去急诊'],
    ],
  },
  {
    name: '心率',
    value: behind('心率|心跳|脉搏'),
    unit: '次/分',
    normal: '安静时 60–100',
    reads: [
      [45, '偏慢，常运动又没有不舒服就不要紧；头晕、没力气就去做心电图'],
      [101, '正常'],
      [121, '偏快，坐下歇十分钟再量'],
      [Infinity, '安静时这么快，今天去做心电图；刚运动完不算'],
    ],
  },
  {
    name: '血氧',
    value: behind('血氧'),
    unit: '%',
    normal: '95–100',
    reads: [
      [90, '太低，坐好再测一次，仍这样或觉得喘，马上去急诊'],
      [95, '偏低，手捂暖、戒指戴紧，再测两次'],
      [Infinity, '正常'],
    ],
  },
  {
    name: '空腹血糖',
    value: behind('空腹血糖|空腹葡萄糖|葡萄糖|GLU'),
    unit: 'mmol/L',
    normal: '3.9–6.1',
    reads: [
      [3.9, '偏低，心慌手抖就先吃点糖'],
      [6.1, '正常'],
      [7, '糖前期，现在改还来得及'],
      [Infinity, '偏高，换一天再查一次，并查糖化血红蛋白'],
    ],
  },
  {
    name: '餐后血糖',
    value: behind('[餐饭]后(?:两小时)?血糖'),
    unit: 'mmol/L',
    normal: '两小时低于 7.8',
    reads: [
      [3.9, '偏低，心慌手抖就先吃点糖'],
      [7.8, '正常'],
      [11.1, '偏高，饭后走 15 分钟，再查一次空腹血糖'],
      [Infinity, '很高，这周去内分泌科，查糖化血红蛋白'],
    ],
  },
  {
    name: '体温',
    value: behind('体温'),
    unit: '℃',
    normal: '腋下 36–37.2',
    reads: [
      [35, '太低，换一支体温计再量，仍这样就去医院'],
      [37.3, '正常'],
      [38.1, '低烧，多喝水、早点睡，先不用吃药'],
      [39.1, '发烧，难受就吃一种退烧药'],
      [Infinity, '高烧，吃退烧药；一小时不退或人迷糊，去医院'],
    ],
  },
  {
    name: '糖化血红蛋白',
    value: behind('糖化血红蛋白|HbA1c'),
    unit: '%',
    normal: '低于 5.7',
    reads: [
      [5.7, '正常'],
      [6.5, '糖前期'],
      [Infinity, '达到糖尿病的标准，去内分泌科'],
    ],
  },
  {
    name: '尿酸',
    value: behind('尿酸|UA'),
    unit: 'μmol/L',
    normal: '低于 420',
    reads: [
      [420, '正常'],
      [540, '偏高，多喝水，啤酒和内脏先停'],
      [Infinity, '明显偏高，去风湿科谈谈要不要用药'],
    ],
  },
  {
    name: '总胆固醇',
    value: behind('总胆固醇|TC'),
    unit: 'mmol/L',
    normal: '低于 5.2',
    reads: [
      [5.2, '正常'],
      [6.2, '边缘，先调三个月饮食'],
      [Infinity, '偏高，带着报告去心内科'],
    ],
  },
  {
    name: '低密度脂蛋白',
    value: behind('低密度脂蛋白(?:胆固醇)?|LDL-?C?'),
    unit: 'mmol/L',
    normal: '低于 3.4',
    reads: [
      [3.4, '正常；有糖尿病或心脏病的人要更低'],
      [4.1, '边缘，少肥肉和点心'],
      [Infinity, '偏高，和医生谈谈用药'],
    ],
  },
  {
    name: '甘油三酯',
    value: behind('甘油三酯|TG'),
    unit: 'mmol/L',
    normal: '低于 1.7',
    reads: [
      [1.7, '正常'],
      [2.3, '边缘，酒和甜的减一减'],
      [5.6, '偏高，停酒四周再查'],
      [Infinity, '很高，要防胰腺炎，这周就去看'],
    ],
  },
  {
    name: '血红蛋白',
    value: behind('(?<!糖化)血红蛋白|HGB|Hb(?!A)'),
    unit: 'g/L',
    normal: '女 115 以上，男 130 以上',
    reads: [
      [90, '贫血比较明显，这周去看血液科'],
      [115, '偏低，查一下铁蛋白，看看是不是缺铁'],
      [130, '女性正常，男性偏低'],
      [Infinity, '正常'],
    ],
  },
];

/** Reads measured values, typed or in a file, against what is usual. */
export const readingsAnswer: Answerer = ({ text, file }) => {
  const source = `${text}\n${file?.text ?? ''}`;
  const readings = MEASURES.flatMap(({ name, value, unit, normal, reads }) => {
    const found = value.exec(source);
    if (!found) return [];
    const [, first, second] = found;
    const [, meaning] = reads.find(
      ([below, , secondBelow = Infinity]) => Number(first) < below && Number(second ?? 0) < secondBelow,
    )!;
    return [{ name, measured: `${second ? `${first}/${second}` : first} ${unit}`, normal, meaning }];
  });
  if (!readings.length) return undefined;
  // A fourth column would not fit a phone.
  const rows = readings.map(
    ({ name, measured, normal, meaning }) => `| ${name} | ${measured}（参考：${normal}） | ${meaning} |`,
  );
  const notable = readings.find(({ meaning }) => !meaning.startsWith('正常')) ?? readings[0];
  return {
    text: [
      `${notable.name} ${notable.measured}：${notable.meaning}。`,
      ['| 项目 | 数值 | 怎么看 |', '|---|---|---|', ...rows].join('\n'),
      '一次的数值会受前一晚的饭、酒和睡眠影响；报告上自带的参考范围和我写的不同时，以报告为准。',
      '孕期、儿童和正在吃药的人另有标准，带上报告去问开单的医生。',
    ].join('\n\n'),
  };
};
