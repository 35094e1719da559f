/** One practice of the server's advice. Its name tells it from all others. */
export interface WellnessAdviceItem {
  name: string;
  taskType: string;
  effectLabel: string;
  brief: string;
  practiceTime: string;
  /** What is to be read in full. */
  sections: readonly { label: string; value: string }[];
  related: string;
  taboo: string;
  // Only where all that is known of a practice was asked for:
  subType?: string;
  microType?: string;
  /** Minutes. */
  durationMin?: number;
  /** From 1 to 5. */
  intensity?: number;
  steps?: readonly string[];
  materials?: string;
  principle?: string;
  /** Why it suits this person. */
  adaptNote?: string;
  /** Named parameters of the practice: texts, numbers, flags, lists or records of them. */
  detail?: Readonly<Record<string, unknown>>;
}

export interface WellnessAdviceCategory {
  category: 'diet' | 'lifestyle' | 'emotion' | 'breath' | 'meridian' | 'exercise';
  categoryName: string;
  items: readonly WellnessAdviceItem[];
}

/** One of the ways in which a subject hangs together with the rest of the body. */
export interface TcmAspect {
  title: string;
  /** Stands for the detail while that is folded. */
  summary: string;
  detail: string;
}

export interface WellnessAdviceData {
  tcmAnalysis: { overview: string; aspects: readonly TcmAspect[] };
  categories: readonly WellnessAdviceCategory[];
}
