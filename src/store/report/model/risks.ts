import type { RingReading, StoreInquiryReport } from '@/store/customers/archive/visit';
import { DISEASES } from '../content/diseases';
import type { ElementProfile } from '../content/profiles/elementProfile';
import { hasPeriods } from './ageOfLife';
import type { DiseaseRisk, RiskLevel, RiskProbability } from './reportDoc';
import { clamp } from './scale';
import { isHeavy, weightBand } from './weightBand';

/** How many of the conditions hold, of so many that somebody could tell. */
export interface Burden {
  points: number;
  known: number;
  unknown: number;
}

/** One point for each condition that holds, 0 to 8. What nobody has measured neither holds nor doesn't. */
export function burdenOf(
  age: number | undefined,
  bmi: number | null,
  ring: RingReading | null,
  sleepScore: number | null,
): Burden {
  const { hr, hrv, temp } = ring ?? {};
  const conditions = [
    age == null ? null : age >= 45,
    age == null ? null : age >= 60,
    bmi == null ? null : isHeavy(bmi, age),
    bmi == null ? null : weightBand(bmi, age) === '肥胖',
    hr == null ? null : hr >= 90,
    hrv == null ? null : hrv < 30,
    sleepScore == null ? null : sleepScore >= 8,
    temp == null ? null : temp >= 37.2,
  ];
  const known = conditions.filter((holds) => holds !== null);
  return {
    points: known.filter(Boolean).length,
    known: known.length,
    unknown: conditions.length - known.length,
  };
}

const burdenText = ({ points, known, unknown }: Burden): string =>
  `${points}/${known}${unknown ? `，另 ${unknown} 项未测` : ''}`;

/** One scale for all tendencies, so that every page gives the same one the same level. */
const LEVELS: readonly { from: number; level: RiskLevel }[] = [
  { from: 60, level: '高风险' },
  { from: 42, level: '中风险' },
  { from: 0, level: '低风险' },
];

export const levelOf = (p: number): RiskLevel => LEVELS.find(({ from }) => p >= from)!.level;

export const probOf = (burden: number, weight: number, hasInquiry: boolean): number =>
  clamp(Math.round(20 + burden * 5 + weight * 12 + (hasInquiry ? 6 : 0)), 12, 82);

export interface DiseaseGrounds {
  /** That of the birth chart's weakest element: the examination does not choose the diseases. */
  profile: ElementProfile;
  /** "男", "女" or empty. */
  gender: string;
  /** In whole years, where it is known. */
  age?: number;
  /** What the customer has told to have, take or expect, as `hearing/unfit` calls it. */
  told?: readonly string[];
  burden: Burden;
  hasInquiry: boolean;
  /** There is a BMI or a ring's reading. */
  measured: boolean;
}

/** Those that somebody can get, the strongest link first. */
const linkedDiseases = ({ profile, gender, age, told = [], burden, hasInquiry }: DiseaseGrounds) =>
  profile.diseases
    .map(({ key, weight }) => ({
      weight,
      disease: DISEASES[key],
      p: probOf(burden.points, weight, hasInquiry),
    }))
    .filter(
      ({ disease: { isOfCycle, fromAge = 0, untilAge = Infinity, toldAs = '' } }) =>
        (!isOfCycle || hasPeriods({ gender, age, isExpecting: told.includes('怀孕') })) &&
        (age === undefined || (age >= fromAge && age <= untilAge)) &&
        !told.includes(toldAs),
    )
    .sort((a, b) => b.weight - a.weight);

export const diseaseRisks = (grounds: DiseaseGrounds): DiseaseRisk[] =>
  linkedDiseases(grounds).map(({ p, disease: { name, text, basis } }) => ({
    name,
    level: levelOf(p),
    text,
    basis,
    source: grounds.burden.points > 0 || grounds.measured ? '推算' : '推导',
  }));

const DISEASE_WATCH: Record<RiskLevel, string> = {
  高风险: '建议 3 个月内做一次针对性体检（含专科项目），并带着本报告与医师沟通。',
  中风险: '建议 6 个月内复查相关指标；日常按本次六大层面方案执行。',
  低风险: '保持现有节律即可，每年常规体检时一并关注。',
  无风险: '',
};

/** Of whom no more than a date of birth is known, nobody can say that all may stay as it is. */
const UNMEASURED = '这次没有身高体重和设备读数，看不出实际高低；每年体检时一并查一查。';

export function diseaseProbs(grounds: DiseaseGrounds): RiskProbability[] {
  const { profile, burden, measured } = grounds;
  const basis = `按出生日期推算（先天${profile.element}弱，易见${profile.patternShort || profile.pattern}）；负担分 ${burdenText(burden)}`;
  return linkedDiseases(grounds)
    .filter(({ p }) => p >= 25)
    .map(({ weight, p, disease: { name } }) => ({
      name,
      p,
      level: levelOf(p),
      basis: weight >= 2 ? `${basis}；关联权重高` : basis,
      watch: measured || levelOf(p) !== '低风险' ? DISEASE_WATCH[levelOf(p)] : UNMEASURED,
    }));
}

export interface SymptomGrounds {
  sleep: number | null;
  ring: RingReading | null;
  llm: Pick<StoreInquiryReport, 'chief' | 'syndromeMain'> | null;
  /** Null also of whoever must not lose weight. */
  bmi: number | null;
  age?: number;
}

/** Said by whoever has nothing to complain of. */
const NO_COMPLAINT = /保养|保健/;

/** The most urgent first. */
export function symptomProbs({ sleep, ring, llm, bmi, age }: SymptomGrounds): RiskProbability[] {
  const { hr, hrv } = ring ?? {};
  const chief = llm?.chief.trim();
  const found: Omit<RiskProbability, 'level'>[] = [];

  if (sleep != null && sleep >= 8) {
    const degree = sleep <= 14 ? '轻度' : sleep <= 21 ? '中度' : '重度';
    found.push({
      name: '入睡困难 / 夜间易醒',
      p: clamp(28 + sleep * 2 + (hrv != null && hrv < 40 ? 8 : 0), 20, 78),
      basis: `戒指睡眠记录：失眠评分 ${sleep}/28（${degree}）${hrv == null ? '' : `；HRV ${hrv}ms`}`,
      watch: '连续两周记录入睡时间与夜醒次数；若持续加重，建议到睡眠门诊评估。',
    });
  }
  if (hrv != null && hrv < 40)
    found.push({
      name: '日间疲乏、恢复慢',
      p: clamp(38 + Math.round((40 - hrv) * 0.8), 30, 76),
      basis: `戒指读数：HRV ${hrv}ms${hrv < 20 ? '（偏低提示自主神经恢复储备不足）' : ''}${hr == null ? '' : `；静息心率 ${hr}bpm`}`,
      watch: '先保证连续 7 天 23 点前入睡，再看晨起精神是否改善；不要用咖啡因硬顶。',
    });
  if (chief && !NO_COMPLAINT.test(chief))
    found.push({
      name: chief,
      p: 52,
      basis: `本次探询主诉：${chief}${llm?.syndromeMain ? `；辨证 ${llm.syndromeMain}` : ''}`,
      watch: '按本次方案的起居与导引执行 2–4 周复评；症状明显加重时及时就医。',
    });
  if (bmi != null && isHeavy(bmi, age)) {
    const band = weightBand(bmi, age);
    found.push({
      name: '体重相关的代谢负担',
      p: clamp(30 + Math.round((bmi - 24) * 9), 26, 72),
      basis: `身高体重：BMI ${bmi.toFixed(1)}（${band}）${band === '肥胖' ? '；建议同时关注腰围' : ''}`,
      watch: '每周固定同一时间称重；先减 3%–5% 体重，代谢指标通常就会改善。',
    });
  }
  return byUrgency(found.map((one) => ({ ...one, level: levelOf(one.p) })));
}

export const byUrgency = (tendencies: readonly RiskProbability[]): RiskProbability[] =>
  [...tendencies].sort((a, b) => b.p - a.p);
