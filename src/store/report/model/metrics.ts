import { isFit } from '@/hearing/unfit/unfitFor';
import { ELEMENTS } from '@/almanac/fiveElements';
import { isChild } from './ageOfLife';
import { isForChildren } from './childPlan';
import { clamp } from './scale';
import type { ReportDoc } from './reportDoc';

export type Emotion = '怒' | '喜' | '思' | '忧' | '恐';

export interface EmotionSpec {
  organ: string;
  /** Joined by "、". */
  moods: string;
  look: string;
  impact: string;
  /** The first is the advice of the period. */
  care: readonly string[];
}

/** The care of an emotion that fits whoever the report is of. */
export const careOf = (
  emotion: Emotion,
  { excluded, meta }: Pick<ReportDoc, 'excluded' | 'meta'>,
): string[] =>
  EMO_SPEC[emotion].care.filter(
    (advice) => isFit(advice, excluded) && (!isChild(meta) || isForChildren(advice)),
  );

/** The key order is the order of the charts and decides between equal scores. */
export const EMO_SPEC: Readonly<Record<Emotion, EmotionSpec>> = {
  怒: {
    organ: '肝',
    moods: '易怒、烦躁、憋闷、爱叹气',
    look: '易怒、喜叹息、胸胁胀满、目赤、舌边偏红',
    impact: '怒则气上：肝气一路上冲，头胀、目赤、夜里易醒会跟着来；闷着不发，又会横过来压住脾胃。',
    care: [
      '火气上来先离开现场，慢慢呼气十次再开口',
      '每天快走或舒展两胁 20 分钟，把郁住的气走开',
      '23 点前躺下，少酒少辛辣，让肝血有时间归位',
    ],
  },
  喜: {
    organ: '心',
    moods: '亢奋、心神不定、易惊、入睡难',
    look: '心神不宁、入睡慢、易惊、舌尖偏红',
    impact: '过喜则气缓：心气涣散收不回来，白天静不下心，夜里躺下了脑子还亮着。',
    care: [
      '睡前一小时不看刺激内容，只留一盏暖灯',
      '午间闭目静坐 15 分钟，让心神歇一歇',
      '下午起不再喝咖啡与浓茶，热闹的聚会隔开安排',
    ],
  },
  思: {
    organ: '脾',
    moods: '反复想、纠结、放不下、食欲差',
    look: '思虑多、饭后腹胀、食欲时好时坏、舌淡胖有齿痕',
    impact: '思则气结：念头绕在一处，中焦的气也跟着打结，吃不香、腹胀，久了人容易乏。',
    care: [
      '把反复想的事写成三行字，写完合上本子',
      '吃饭时不看屏幕、不谈工作，每口多嚼几下',
      '饭后缓步 15 分钟，用身体带走停不下来的念头',
    ],
  },
  忧: {
    organ: '肺',
    moods: '低落、提不起劲、易感伤、气短',
    look: '情绪低落、易感、气短、语声低微、面色偏白',
    impact: '悲则气消：肺气一点点耗散，说话没力气、懒得动，换季时也更容易着凉。',
    care: [
      '每天上午到户外晒太阳 20 分钟，边走边深呼吸',
      '每周约一位信得过的人见面或通话，把话说出来',
      '唱一首歌或朗读一页书，让胸中的气舒展开',
    ],
  },
  恐: {
    organ: '肾',
    moods: '不安、易惊、没底、腰膝酸软',
    look: '易惊、腰膝酸软、夜尿、手足偏凉',
    impact: '恐则气下：肾气往下沉、固摄不住，心里没底，腰膝发软，夜尿也会变多。',
    care: [
      '睡前搓热双手捂住后腰，让身体先安稳',
      '把担心的事分成「能做的」和「先放着的」，只做第一件',
      '少看惊悚与灾难内容，入夜后留一盏小灯',
    ],
  },
};

export interface ReportMetrics {
  /** 天, 地 and 人: the birth chart, the place, the person. */
  tian: number;
  tianBasis: string;
  di: number;
  diBasis: string;
  ren: number;
  jing: number;
  qi: number;
  shen: number;
  life: number;
  score: number | null;
  e5: ReportDoc['elements5'];
  eTotal: number;
  emo: Record<Emotion, number>;
  /** The share of face, tongue and hand that has signs. */
  cover: number;
}

/** The life index by its formula; an archive's own may differ. */
export const weightedLife = ({ jing, qi, shen }: Pick<ReportMetrics, 'jing' | 'qi' | 'shen'>): number =>
  Math.round(jing * 0.4 + qi * 0.35 + shen * 0.25);

const EMOTION_BASE = 35;
const EMOTION_RULES: { words: string[]; raises: Partial<Record<Emotion, number>> }[] = [
  { words: ['肝郁', '肝火', '气滞'], raises: { 怒: 38 } },
  { words: ['心火', '心神', '失眠'], raises: { 喜: 22, 恐: 10 } },
  { words: ['脾虚', '湿', '痰'], raises: { 思: 34 } },
  { words: ['肺气虚', '悲', '忧'], raises: { 忧: 34 } },
  { words: ['肾虚', '阳虚', '恐'], raises: { 恐: 30 } },
];

/** The numbers that the charts draw and the document does not store. */
export function metricsOf(doc: ReportDoc): ReportMetrics {
  const { signs, analysis, vital, geo, special } = doc;
  const state = analysis.pattern.name + analysis.constitution.name;
  const names = (...words: string[]) => words.some((word) => state.includes(word));

  const cover = [signs.face, signs.tongue, signs.hand].filter((rows) => rows.length > 0).length / 3;
  const ren =
    62 +
    22 * cover -
    (names('虚', '不足') ? 10 : 0) -
    (names('郁', '滞', '瘀') ? 6 : 0) -
    (names('火', '热') ? 4 : 0);

  const thinBlood = names('血虚', '阴虚');
  const rated = (measured: number | undefined, weak: boolean, loss: number) =>
    measured || clamp((weak ? 60 : 74) - (thinBlood ? loss : 0), 40, 96);
  const jing = rated(vital?.jing, names('肾虚', '阳虚', '精亏'), 6);
  const qi = rated(vital?.qi, names('气虚', '气滞', '脾虚'), 4);
  const shen = rated(vital?.shen, names('心神', '失眠', '肝郁', '心火'), 0);

  const emo: Record<Emotion, number> = { 怒: 0, 喜: 0, 思: 0, 忧: 0, 恐: 0 };
  const raises = EMOTION_RULES.filter(({ words }) => names(...words)).map((rule) => rule.raises);
  for (const emotion of Object.keys(emo) as Emotion[])
    emo[emotion] = raises.reduce((sum, raise) => Math.min(92, sum + (raise[emotion] ?? 0)), EMOTION_BASE);

  return {
    ...heavenOf(doc.elements5),
    ...earthOf(geo),
    ren: clamp(Math.round(ren), 35, 96),
    jing,
    qi,
    shen,
    life: vital?.life ?? weightedLife({ jing, qi, shen }),
    score: special.score,
    e5: doc.elements5,
    emo,
    cover,
  };
}

/** A chart reckoned here counts its eight characters and the month's branch once more; an archive has shares. */
export const isCounted = (total: number): boolean => total === 9;

function heavenOf(elements: ReportDoc['elements5']) {
  const counts = ELEMENTS.map((element) => elements[element] ?? 0);
  const eTotal = counts.reduce((sum, count) => sum + count, 0);
  if (eTotal === 0) return { tian: 70, tianBasis: '未排盘，按标准值', eTotal };
  const deviation = counts.reduce((sum, count) => sum + Math.abs((count / eTotal) * 100 - 20), 0) / 2;
  return {
    tian: clamp(Math.round(100 - deviation), 45, 96),
    tianBasis: `按八字五行分布折算（偏离度 ${Math.round(deviation)}）`,
    eTotal,
  };
}

function earthOf(geo: ReportDoc['geo']) {
  if (!geo) return { di: 70, diBasis: '未取得地域数据，按标准值' };
  const byHeight = geo.elevation > 2000 ? 80 : geo.elevation > 800 ? 85 : 90;
  return {
    di: byHeight - (geo.climate.includes('湿热') ? 3 : 0),
    diBasis: `${geo.place} 海拔 ${Math.round(geo.elevation)}m · ${geo.climate}`,
  };
}

/** The yang and the yin characters among the birth pillars. */
export function yinYangOfPillars(pillars: readonly { ganZhi: string }[]): { yang: number; yin: number } {
  const written = pillars.filter(({ ganZhi }) => ganZhi.length >= 2);
  const yang = written.reduce(
    (sum, { ganZhi }) =>
      sum + Number('甲丙戊庚壬'.includes(ganZhi[0])) + Number('子寅辰午申戌'.includes(ganZhi[1])),
    0,
  );
  return { yang, yin: written.length * 2 - yang };
}
