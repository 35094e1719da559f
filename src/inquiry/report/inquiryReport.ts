export type ScoredState = { score: number; note: string };

/** What an examination found, and in which words. */
export type SensingNote = { note?: string; items?: readonly string[] };

type SyndromeDetail = { title: string; evidence: readonly string[]; dataBasis: readonly string[] };

/** What the service made of one inquiry. */
export type InquiryReport = {
  /** Of a hundred, like every score below. */
  lifeIndex: number;
  level: string;
  riskLevel: string;
  jing: ScoredState;
  qi: ScoredState;
  shen: ScoredState;
  balance: ScoredState;
  /** Heaven, earth, man, and how they meet. */
  threeTalent: { tian: string; di: string; ren: string; link: string };
  syndromeMain: string;
  syndromeMinor?: string;
  /** Shares of a hundred. */
  yinYang: { yin: number; yang: number; state: string; advice: string };
  syndromeDetails: readonly SyndromeDetail[];
  suggestions: readonly string[];
  avoid: readonly string[];
  /** An examination that was left out is missing. */
  sensing?: { vision?: SensingNote; voice?: SensingNote; smell?: SensingNote };
  nineConstitutions: readonly { name: string; percent: number }[];
  /** False when the service had to complete some sections itself. */
  reportComplete?: boolean;
};

type MatchingType = { code: string; name: string; reason?: string };

/** The five-element temperament that an inquiry found. */
export type InquiryTemperament = {
  code: string;
  name: string;
  title: string;
  englishName?: string;
  deruDazName: string;
  stateWord?: string;
  element?: string;
  yinyang: string;
  fullName?: string;
  verse?: string;
  verseSource?: string;
  totem?: string;
  persona?: string;
  tags?: readonly string[];
  oneLiner?: string;
  health?: Record<'food' | 'exercise' | 'time' | 'warning', string>;
  match?: Partial<Record<'best' | 'buddy' | 'worst', MatchingType>>;
  celebrities?: readonly string[];
  lucky?: Record<'color' | 'numbers' | 'direction' | 'material' | 'plant', string>;
};

/** A report as it is stored. */
export type StoredInquiry = { report: InquiryReport; constitution?: InquiryTemperament | null };
