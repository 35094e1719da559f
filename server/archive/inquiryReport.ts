import { fieldsOf, numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { balanceOfTreasures } from '@/home/life/treasures';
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
  yinYang: { yin: number; yang: number; state: string; advice: string };
};

/** An analysis as the phone app shows it. */
export function reportOf(analysis: FullAnalysis, body: Call['body']) {
  const { lifeIndex, jing, qi, shen, threeTalent, syndromeMinor, chief } = analysis;
  const state = { jing: jing.score, qi: qi.score, shen: shen.score };
  const { score, isEven } = balanceOfTreasures(state);
  const { yinYang, syndromeMain, syndromeDetails, suggestions, avoid } = analysis;
  return {
    lifeIndex,
    level: describeLifeState(state, new Date()).lifeIndex.level,
    riskLevel: lifeIndex >= 70 ? '低' : lifeIndex >= 55 ? '中' : '高',
    jing,
    qi,
    shen,
    balance: {
      score,
      note: isEven ? '三项相差不大，步子一致' : '三项高低不齐，先补最低的那一项',
    },
    threeTalent: {
      ...threeTalent,
      di: '地理水土的影响没有单独测量，按常住地的气候看待。',
      ren: threeTalent.ren + vitalsText(body.realtimeVitals),
    },
    syndromeMain,
    ...(syndromeMinor !== NO_MINOR && { syndromeMinor }),
    yinYang: { ...yinYang, ...sharesOf(yinYang) },
    syndromeDetails,
    suggestions,
    avoid,
    sensing: {
      vision: examined(
        body.findings,
        (count) => `面、舌、手共记下${count}处所见，已与问诊的回答对照。`,
        body.skippedVision === false ? '照片已留存，没有经过识别，不计入这次辨证。' : '',
      ),
      voice: examined(body.voiceFindings, (count) => `声音里听出${count}条线索，已与问诊的回答对照。`),
      smell: examined(body.smellFindings, (count) => `气味由本人自述，共${count}条，已与问诊的回答对照。`),
    },
    nineConstitutions: judgeNineConstitution({
      modelName: analysis.constitution,
      ...{ chief, syndromeMain, syndromeMinor, yinYang },
      ...state,
      signs: [...textsOf(body.findings), ...recordsOf(body.answers).map(({ a }) => textOf(a))].map((f) => ({
        f,
      })),
    }).scores.flatMap(({ name, score }) => (score > 0 ? [{ name, percent: score }] : [])),
    reportComplete: true,
  };
}

/** The note says how much there is; what it is stands below it. */
function examined(findings: unknown, noteOf: (count: number) => string, otherwise = '') {
  const items = textsOf(findings);
  return { note: items.length ? noteOf(items.length) : otherwise, items };
}

/** Both are levels; the report shows how they share a hundred. */
function sharesOf({ yin, yang }: { yin: number; yang: number }) {
  const share = Math.round((yin / (yin + yang)) * 100);
  return { yin: share, yang: 100 - share };
}

const VITALS = [
  ['heartRate', '心率', '次/分'],
  ['bloodOxygen', '血氧', '%'],
  ['temperature', '体温', '℃'],
  ['hrv', '心率变异性', '毫秒'],
] as const;

/** What a ring has measured during the inquiry. */
function vitalsText(vitals: unknown): string {
  const read = VITALS.flatMap(([key, name, unit]) => {
    const value = numberOf(fieldsOf(vitals)[key]);
    return value && value > 0 ? [`${name}${value}${unit}`] : [];
  });
  return read.length ? `采集时戒指实测：${read.join('、')}。` : '';
}
