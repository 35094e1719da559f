export type Talent = 'tian' | 'di' | 'ren';
export type LifePart = 'jing' | 'qi' | 'shen';

export type TalentPart = {
  score: number;
  /** From "A" to "E". */
  grade: string;
  /** By the keys of `TALENT_SUB_DIMENSIONS`. */
  sub_scores: Record<string, number>;
  conclusion: string;
};

/** What somebody was born with. */
export type InnateDetails = {
  genetic?: {
    status: string;
    constitution_scores?: Record<string, number>;
    dominant_constitution?: string;
  };
  /** Each pillar in two characters. */
  bazi?: Record<'year' | 'month' | 'day' | 'hour', string>;
  /** In percent, by element. */
  wuxing_energy?: Record<string, number>;
  dominant_wuxing?: string;
  yinyang_ratio?: { yang: number; yin: number };
  yinyang25?: {
    display_name: string;
    type: string;
    /** From 0 to 1. */
    confidence: number;
    description: { physical: string[]; color: string; sound: string };
  };
};

/** The life index, layer by layer, as the service reckons it. */
export type LifeModel = {
  /** As it is in the present double-hour, the same as on the home screen. */
  current?: Record<LifePart, number> & { value: number; level: string };
  life_index: {
    life_index: number;
    grade: string;
    grade_label: string;
    component_scores: Record<LifePart, number>;
    /** From 0 to 1. */
    weights: Record<LifePart, number>;
  };
  jing_qi_shen: Record<LifePart, number> &
    Record<`${LifePart}_breakdown`, Partial<Record<Talent, number>>> & {
      balance_analysis: { type: string; balance_score: number; suggestion: string };
    };
  formulas: Record<LifePart | 'lvi', string>;
  tian: TalentPart & { details: InnateDetails };
  di: TalentPart;
  ren: TalentPart;
  classics: string;
};
