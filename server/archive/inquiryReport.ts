import { textOf, textsOf } from '@/core/requests/replyFields';
import { judgeNineConstitution } from '@/store/report/model/nineConstitution';
import type { NineType } from '@/almanac/nineTypes';
import type { Call } from '../core/area';
import type { analyze } from '../inquiry/analysis';
import { describeLifeState } from './lifeState';

const NO_MINOR = '无明显兼证';

type Scored = { score: number; note: string };

/** What is reckoned here lacks nothing; only reports from elsewhere may. */
export type FullAnalysis = ReturnType<typeof analyze> & {
  constitution: NineType;
  lifeIndex: number;
  jing: Scored;
  qi: Scored;
  shen: Scored;
};

/** An analysis as the phone app shows it. */
export function reportOf(analysis: FullAnalysis, body: Call['body']) {
  const { lifeIndex, jing, qi, shen, threeTalent, syndromeMinor, chief } = analysis;
  const state = { jing: jing.score, qi: qi.score, shen: shen.score };
  const scores = Object.values(state);
  const spread = Math.max(...scores) - Math.min(...scores);
  const { yinYang, syndromeMain, syndromeDetails, suggestions, avoid } = analysis;
  return {
    lifeIndex,
    level: describeLifeState(state, new Date()).lifeIndex.level,
    riskLevel: lifeIndex >= 70 ? '低' : lifeIndex >= 55 ? '中' : '高',
    jing,
    qi,
    shen,
    balance: {
      score: 100 - spread * 2,
      note: spread < 12 ? '三项相差不大，步子一致' : '三项高低不齐，先补最低的那一项',
    },
    threeTalent: { ...threeTalent, di: '地理水土的影响没有单独测量，按常住地的气候看待。' },
    syndromeMain,
    ...(syndromeMinor !== NO_MINOR && { syndromeMinor }),
    yinYang,
    syndromeDetails,
    suggestions,
    avoid,
    sensing: {
      vision: { note: textOf(body.visionNote), items: textsOf(body.findings) },
      voice: { note: textOf(body.voiceNote), items: textsOf(body.voiceFindings) },
      smell: { note: textOf(body.smellNote), items: textsOf(body.smellFindings) },
    },
    nineConstitutions: judgeNineConstitution({
      chief,
      signs: textsOf(body.findings).map((f) => ({ f })),
    }).scores.map(({ name, score }) => ({ name, percent: score })),
    reportComplete: true,
  };
}
