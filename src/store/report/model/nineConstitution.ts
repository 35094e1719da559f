import type { FiveElement } from '@/almanac/fiveElements';
import { NINE_TYPES, type NineType } from '@/almanac/nineTypes';
import type { ObservedSign } from '@/store/customers/archive/visit';
import { NINE_KEYWORDS, NINE_TYPE_BY_ELEMENT } from '../content/nineKeywords';
import type { NineConstitutionJudgement, NineTypeScore } from './reportDoc';
import { clamp } from './scale';

export interface NineConstitutionInput {
  /** The inquiry model's own verdict. */
  modelName?: string;
  chief?: string;
  syndromeMain?: string;
  syndromeMinor?: string;
  signs?: readonly Partial<ObservedSign>[];
  yinYang?: { yin?: number | null; yang?: number | null } | null;
  qi?: number | null;
  jing?: number | null;
  shen?: number | null;
  baziDominant?: FiveElement;
}

interface Tally {
  name: NineType;
  raw: number;
  evidence: string[];
}

const NEGATIONS = ['无', '未见', '没有', '不', '未'];
const ENOUGH = 4;
const MODEL_BONUS = 6;
const CHART_BONUS = 1.5;
/** Whoever leans this much to another type is balanced by half at the most. */
const LEANING = 40;
const HALF = 50;

/** Whether the up to four characters before the position deny what stands there. */
export function negated(text: string, position: number): boolean {
  const before = text.slice(Math.max(0, position - 4), position);
  return NEGATIONS.some((word) => before.includes(word));
}

function affirmed(text: string, keyword: string): boolean {
  for (let at = text.indexOf(keyword); at >= 0; at = text.indexOf(keyword, at + keyword.length))
    if (!negated(text, at)) return true;
  return false;
}

function firstAffirmed(text: string, keyword: string): boolean {
  const at = text.indexOf(keyword);
  return at >= 0 && !negated(text, at);
}

const labelOf = ({ k, f }: Partial<ObservedSign>) => (k && f && k !== f ? `${k}：${f}` : f || k || '');

/** A second opinion by rule on the customer's constitution, beside the inquiry model's. */
export function judgeNineConstitution(input: NineConstitutionInput): NineConstitutionJudgement {
  const { tallies, modelType } = tally(input);
  const max = Math.max(...tallies.map(({ raw }) => raw));
  const evidenceCount = tallies.reduce((sum, { evidence }) => sum + evidence.length, 0);
  if (max < ENOUGH) return undecided(tallies, evidenceCount);

  const shareOf = (raw: number) => clamp(Math.round((raw / max) * 100), 0, 100);
  const lean = Math.max(...tallies.map(({ name, raw }) => (name === '平和质' ? 0 : shareOf(raw))));
  const mostBalanced = lean < LEANING ? 100 : HALF;
  const scores = ranked(
    tallies.map(({ name, raw, evidence }) => ({
      name,
      score: name === '平和质' ? Math.min(shareOf(raw), mostBalanced) : shareOf(raw),
      evidence: evidence.slice(0, 4),
    })),
  );
  const scoreOf = (name: NineType) => scores.find((entry) => entry.name === name)!.score;
  const best = scores.find(({ name }) => name !== '平和质')!;
  // With nothing but signs of balance there is no other type to name.
  const ruleType = best.score > 0 ? best.name : '平和质';
  const modelHolds = modelType !== undefined && scoreOf(modelType) >= scoreOf(ruleType) - 10;
  const primary = modelHolds ? modelType : ruleType;
  const margin = scoreOf(primary) - scores.find(({ name }) => name !== primary)!.score;

  return {
    primary,
    primarySource: modelHolds ? 'model' : 'rule',
    modelName: modelType ?? '',
    scores,
    agreement: modelType ? modelType === primary : null,
    confidence: evidenceCount >= 4 && margin >= 15 ? '高' : evidenceCount >= 2 ? '中' : '低',
    evidenceCount,
    note: `${comparison(modelType, primary, ruleType)}辅助判定，非诊断；仅作生活方式参考。`,
  };
}

function tally(input: NineConstitutionInput): { tallies: Tally[]; modelType?: NineType } {
  const tallies = NINE_TYPES.map((name): Tally => ({ name, raw: 0, evidence: [] }));
  const add = (name: NineType, weight: number, evidence: string) => {
    const entry = tallies.find((one) => one.name === name)!;
    entry.raw += weight;
    if (evidence && !entry.evidence.includes(evidence)) entry.evidence.push(evidence);
  };

  const complaint = [input.chief, input.syndromeMain, input.syndromeMinor]
    .filter((text) => text?.trim())
    .join(' ');
  for (const name of NINE_TYPES)
    for (const [keyword, weight] of Object.entries(NINE_KEYWORDS[name]))
      if (affirmed(complaint, keyword)) add(name, weight, `证型/主诉：${keyword}`);

  for (const sign of input.signs ?? []) {
    const text = [sign.k, sign.f, sign.t].join('');
    for (const name of NINE_TYPES) {
      const found = Object.entries(NINE_KEYWORDS[name]).find(([keyword]) => firstAffirmed(text, keyword));
      if (found) add(name, found[1], labelOf(sign));
    }
  }

  const { yinYang, qi, jing, shen } = input;
  const addLow = (name: NineType, score: unknown, low: number, rate: number, most: number, label: string) => {
    if (typeof score === 'number' && score < low)
      add(name, Math.min(most, (low - score) * rate), `${label} ${score}`);
  };
  addLow('阳虚质', yinYang?.yang, 40, 0.4, 6, '阴阳评分：阳');
  addLow('阴虚质', yinYang?.yin, 40, 0.4, 6, '阴阳评分：阴');
  addLow('气虚质', qi, 60, 0.35, 6, '气评分');
  addLow('阴虚质', jing, 60, 0.2, 4, '精评分');
  addLow('气郁质', shen, 60, 0.3, 5, '神评分');

  const element = input.baziDominant;
  if (element) add(NINE_TYPE_BY_ELEMENT[element], CHART_BONUS, `先天${element}形倾向`);

  const modelType = NINE_TYPES.find((name) => name === input.modelName);
  if (modelType) add(modelType, MODEL_BONUS, '本次模型辨证');
  return { tallies, modelType };
}

/** Highest first; equal scores keep the order of the types. */
const ranked = (scores: NineTypeScore[]) => scores.sort((a, b) => b.score - a.score);

const undecided = (tallies: Tally[], evidenceCount: number): NineConstitutionJudgement => ({
  primary: '平和质',
  primarySource: 'rule',
  modelName: '',
  scores: ranked(
    tallies.map(({ name, raw, evidence }) => ({
      name,
      score: name === '平和质' ? 60 : Math.min(40, Math.round(raw * 8)),
      evidence,
    })),
  ),
  agreement: null,
  confidence: '低',
  evidenceCount,
  note: '本次可解释证据不足，未判定明显偏颇体质，暂按平和质倾向记录；建议补充望诊或复察。辅助判定，非诊断。',
});

function comparison(modelType: NineType | undefined, primary: NineType, ruleType: NineType): string {
  if (!modelType) return '模型未给出九种体质判定，以下仅为规则辅助。';
  if (modelType === primary) return '模型判定与规则辅助一致。';
  return `模型判定「${modelType}」，规则辅助最高「${ruleType}」；两者不一致，报告按证据更充分者列主，建议复察。`;
}
