import type { FiveElement } from '@/almanac/fiveElements';

/** When an oil is smelled: first, through the whole, or last. */
export type AromaNote = 'top' | 'middle' | 'base';

export type AromaBlendOil = {
  id: string;
  name: string;
  role: string;
  effect: string;
  drops: number;
  note: AromaNote;
};

/** Goes back to the service as it came. */
export type AromaBlend = {
  name: string;
  element: FiveElement;
  oils: AromaBlendOil[];
  baseOil: string;
  totalDrops: number;
  reason: string;
  narrative: string;
  /** "llm" when a language model wrote the narrative. */
  narrativeBy: string;
  method: string;
  cautions: string[];
};

export type AromaOil = {
  id: string;
  name: string;
  latin: string;
  note: AromaNote;
  element: FiveElement;
  zangfu: string;
  qiType: string;
  scentType: string;
  /** Phrases with "，" between them; the first stands for all. */
  scent: string;
  effects: string[];
  fit: string[];
  /** Such as that the skin has to keep out of the sun. */
  caution?: string;
  /** So many in 10 ml may touch the skin; 0 for what is only smelled. */
  mostDrops?: number;
};

export type AromaBaseOil = { id: string; label: string; desc: string };

/** What a blend can be for; `recommend` names oils to begin with. */
export type AromaScene = { key: string; label: string; desc: string; recommend?: string[] };
export type AromaHealthFocus = { key: string; label: string; basis: string; recommend?: string[] };

export type AromaHealthContext = {
  constitution: string;
  jing: number;
  qi: number;
  shen: number;
  weakestElement: FiveElement;
  focuses: AromaHealthFocus[];
};

export type AromaPurpose = { type: 'health' | 'scene'; label: string };

/** A blend of somebody's own, with what it was made for. */
export type MadeBlend = { blend: AromaBlend; purpose: AromaPurpose };

export type AromaSymptomGroup = { organ: string; element: FiveElement; items: string[] };

export type AromaFormulaItem = {
  id: string;
  /** 君, 臣 or 佐使. */
  role: string;
  name: string;
  note: AromaNote;
  qiType: string;
  effect: string;
  drops: number;
};

export type AromaDiagnosisFormula = {
  formulaName: string;
  /** "llm" when a language model named it. */
  narrativeBy: string;
  narrative: string;
  items: AromaFormulaItem[];
  description: string;
  structureTips: string[];
  baseOil: string;
  totalDrops: number;
  cautions?: string[];
};

export type AromaDiagnosis = {
  dominantElement: FiveElement;
  dominantZangfu: string;
  dominantQi: string;
  qiMeaning: string;
  /** From 0 to 1, like each of the scores. */
  confidence: number;
  zangfuScores: Partial<Record<string, number>>;
  principle: string;
  formula: AromaDiagnosisFormula;
  recommended: AromaOil[];
  profile: { feedbackCount: number };
};

export type AromaFormula = {
  id: string;
  name: string;
  purposeType: string;
  purposeLabel: string;
  blend: AromaBlend;
  /** Begins with the date, such as "2026-12-23". */
  createdAt: string;
};

export type AromaProduct = {
  id: number | string;
  title: string;
  brand?: string;
  oil_name: string;
  spec: string;
  price_range: string;
  origin?: string;
  ingredients?: string;
  usage_guide?: string;
  selection_tips: string;
  image_url: string;
  buy_url?: string;
};
