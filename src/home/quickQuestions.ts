import { doubleHourOf } from '@/almanac/doubleHours';
import { zh } from '@/i18n/zh';

type Known<T> = T | null | undefined;

/** What is known of the person and the moment that the questions are for. */
export type QuickQuestionContext = {
  /** The present hour unless given. */
  hour?: Known<number>;
  /** The sky and calendar of the day. */
  astronomy?: Known<string>;
  /** Place and weather. */
  geography?: Known<string>;
  /** How the person is. */
  human?: Known<string>;
  solarTerm?: Known<string>;
  jing?: Known<number>;
  qi?: Known<number>;
  shen?: Known<number>;
  lifeIndex?: Known<number>;
  constitution?: Known<string>;
  stateText?: Known<string>;
};

const QUICK_QUESTION_TEXTS = zh({
  astronomy: '今日天文运气于我何宜？',
  geography: '地理水土与我体质合吗？',
  human: '心身人事此刻如何调？',
  solarTerm: '当前节气顺时怎么调？',
  weakest: '我今日精气神哪项偏弱？',
  liLow: '生命指数偏低先调哪头？',
  liHigh: '生命指数不错如何稳住？',
  constitution: '我的体质今日宜忌？',
  diet: '按我状态给个食疗方？',
});

const SHICHEN_QUESTIONS: Record<string, string> = zh({
  子时: '子时胆经当令，如何安眠？',
  丑时: '丑时肝经当令，怎样养血？',
  寅时: '寅时肺经当令，如何护肺？',
  卯时: '卯时大肠当令，晨起怎么调？',
  辰时: '辰时胃经当令，早餐如何吃？',
  巳时: '巳时脾经当令，怎样健脾？',
  午时: '午时心经当令，小憩多久好？',
  未时: '未时小肠当令，午后如何养？',
  申时: '申时膀胱当令，如何补水？',
  酉时: '酉时肾经当令，怎样藏精？',
  戌时: '戌时心包当令，如何宽胸？',
  亥时: '亥时三焦当令，怎样入睡？',
});

/** All that may ever be proposed. */
export const PROPOSED_QUESTIONS: readonly string[] = [
  ...Object.values(QUICK_QUESTION_TEXTS),
  ...Object.values(SHICHEN_QUESTIONS),
];

/** The six questions that fit this person at this moment, best first. */
export function generateQuickQuestions(context: QuickQuestionContext): string[] {
  const { jing, qi, shen, constitution } = context;
  const hour = context.hour ?? new Date().getHours();
  const lifeIndex = context.lifeIndex ?? NaN;
  const weakest = Math.min(...[jing, qi, shen].filter((value) => typeof value === 'number'));
  const known = (text: Known<string>) => (text ? 50 : 0);

  const Q = QUICK_QUESTION_TEXTS;
  const candidates: { text: string; score: number; fits?: boolean }[] = [
    { text: SHICHEN_QUESTIONS[doubleHourOf(hour).name], score: 1220 },
    { text: Q.astronomy, score: 1000 + known(context.astronomy) },
    { text: Q.geography, score: 990 + known(context.geography) },
    { text: Q.human, score: 980 + known(context.human) },
    { text: Q.solarTerm, score: 780 + known(context.solarTerm) },
    { text: Q.weakest, score: weakest < 60 ? 770 : 760, fits: Number.isFinite(weakest) },
    { text: Q.liLow, score: 750, fits: lifeIndex < 60 },
    { text: Q.liHigh, score: 750, fits: lifeIndex >= 85 },
    { text: Q.constitution, score: 740, fits: !!constitution },
    { text: Q.diet, score: context.stateText ? 520 : 500 },
  ];
  const best = candidates.filter(({ fits = true }) => fits).sort((a, b) => b.score - a.score);
  return assembleQuickQuestions(best.map(({ text }) => text));
}

/** Up to `most` different questions, those of an earlier list first. */
export const assembleQuickQuestions = (
  first: readonly string[],
  second: readonly string[] = [],
  third: readonly string[] = [],
  most = 6,
): string[] => [...new Set([...first, ...second, ...third])].filter(Boolean).slice(0, most);
