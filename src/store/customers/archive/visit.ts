import type { Matter } from '@/hearing/unfit/untold';
import type { GeoClimate } from '@/store/customers/sky/skyService';

export type BodyPart = 'face' | 'tongue' | 'hand';

/** One recognised sign: the aspect looked at, what was seen, what it suggests. */
export interface ObservedSign {
  k: string;
  f: string;
  t: string;
}

/** What the service read from one photo of the session. */
export interface VisionFinding {
  valid: boolean;
  slot: string;
  part: BodyPart;
  label: string;
  observation: string;
  signs: ObservedSign[];
  /** The console itself writes "poor" (no photo) and "fair" (taken, but not recognised). */
  quality: string;
  distance?: 'too_far' | 'too_close';
  imageUrl?: string;
  imageKey?: string;
  /** A photo was taken but not validly recognised. */
  captured?: boolean;
}

export interface InquiryRating {
  score: number | null;
  note: string;
}

export interface InquiryAcupoint {
  name: string;
  effect: string;
  duration: string;
}

/** The service's analysis of one session. It is stored with the visit, so its field names stay. */
export interface StoreInquiryReport {
  chief: string;
  intro: string;
  advice: string;
  suggestions: string[];
  syndromeMain: string;
  /** "无明显兼证" means none. */
  syndromeMinor: string;
  syndromeDetails: { title: string; evidence: string[]; dataBasis: string[] }[];
  constitution: string;
  constitution25Key: string;
  threeTalent: { tian: string; ren: string; link: string };
  jing: InquiryRating;
  qi: InquiryRating;
  shen: InquiryRating;
  lifeIndex: number | null;
  yinYang: { yin: number | null; yang: number | null; state: string; advice: string } | null;
  faceSigns: ObservedSign[];
  tongueSigns: ObservedSign[];
  handSigns: ObservedSign[];
  wellness: {
    acupoint: InquiryAcupoint[];
    living: string[];
    /** What to favour, what to avoid. */
    diet: { yi: string[]; ji: string[]; recipes: string[] };
    exercise: string[];
  };
  avoid: string[];
  /** What the customer told that rules out foods, points or movements. */
  health?: string;
  /** The same by each choice, with those that nobody can compare; the next visit asks whether it is still so. */
  told?: readonly string[];
  /** What they would not say of it, or were not asked; absent where nobody knows whether they were. */
  untold?: readonly Matter[];
  meta: { answeredCount: number };
  findings: VisionFinding[];
}

/** One photo of a session kept for the report. */
export interface ReportShot {
  slot: string;
  label: string;
  part: BodyPart;
  src: string;
  /** The service's key of the stored image; a shot without one is not published. */
  key?: string;
  signs: ObservedSign[];
  /** Taken but not recognised as valid; every kept shot was taken. */
  captured: boolean;
}

/** So many visits of a customer are kept, the newest first. */
export const MOST_REPORTS = 20;

export type CapturedParts = Record<BodyPart, boolean>;

export interface VisitReport {
  id: string;
  /** Milliseconds since the epoch. */
  at: number;
  title: string;
  conclusion: string;
  pattern: string;
  suggestion: string;
  captured: CapturedParts;
  listened: boolean;
  asked: number;
  cut: string;
  /** Absent when the visit was archived without one. */
  inquiry?: StoreInquiryReport;
  shots: ReportShot[];
  geo?: GeoClimate;
  /** Absent in a store without devices. */
  readings?: VisitReadings;
}

/** A pulse device's reading; a text the device did not give is "—". */
export interface PulseReading {
  /** Beats per minute, above 0. */
  rate: number;
  shape: string;
  depth: string;
  rhythm: string;
  left: string;
  right: string;
  /** The positions 寸, 关 and 尺. */
  leftPos?: string[];
  rightPos?: string[];
}

/** The ring's vitals of a visit: bpm, %, °C, ms. */
export interface RingReading {
  hr: number | null;
  spo2: number | null;
  temp: number | null;
  hrv: number | null;
  /** A duration such as "7h30m", or "未采集". */
  sleep: string;
}

/** What the devices told of the customer when the report was made. */
export interface VisitReadings {
  pulse: PulseReading | null;
  ring: RingReading | null;
}
