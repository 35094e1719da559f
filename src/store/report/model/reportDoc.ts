import type { VirozaCustomer } from '@/store/customers/archive/customer';
import type { SpokenAge } from '@/almanac/age';
import type { BaziChart } from '@/almanac/baziChart';
import type { Constitution25 } from '@/almanac/constitutions25';
import type { FiveElement } from '@/almanac/fiveElements';
import type { NineType } from '@/almanac/nineTypes';
import type { Matter } from '@/hearing/unfit/untold';
import type { GeoClimate, SkyNow } from '@/store/customers/sky/skyService';
import type {
  CapturedParts,
  PulseReading,
  ReportShot,
  RingReading,
  StoreInquiryReport,
  VisitReport,
} from '@/store/customers/archive/visit';

/** How a value of the report came about: measured, computed by a rule, read from the birth chart's profile. */
export type ReportSource = '实测' | '推算' | '推导' | '未采集';

export type RiskLevel = '无风险' | '低风险' | '中风险' | '高风险';
/** In place of a level, where what was measured allows none. */
export type Unrated = '未采集' | '未测' | '建议做心电图';

/** A label and its text; a row without a text is the title row of its table. */
export interface KvItem {
  k: string;
  v: string;
}

export interface NamedText {
  name: string;
  text: string;
}

/** One band of a coloured scale: its upper end in percent of the scale. */
export interface ColorBand {
  to: number;
  color: string;
}

export interface GaugeTick {
  /** In the gauge's own unit. */
  at: number;
  text: string;
}

export interface ReportDocInput {
  customer: VirozaCustomer;
  report: VisitReport;
  bazi: BaziChart;
  captured: CapturedParts;
  pulse?: PulseReading | null;
  ring?: RingReading | null;
  llm?: StoreInquiryReport | null;
  geo?: GeoClimate | null;
  sky?: SkyNow | null;
  shots?: ReportShot[];
}

export interface ReportMeta {
  /** 16 digits. */
  no: string;
  name: string;
  gender: string;
  /** In whole years; 0 is a baby. */
  age?: number;
  spokenAge?: SpokenAge;
  date: string;
  isExpecting?: boolean;
}

export interface ReportBazi {
  year: string;
  month: string;
  day: string;
  hour: string;
  dayMaster: string;
  dayMasterElement: FiveElement;
  dominant: FiveElement;
  weakest: FiveElement;
  term: string;
}

export interface ReportVital {
  jing: number;
  qi: number;
  shen: number;
  life: number | null;
}

export interface ReportYinYang {
  yin: number;
  yang: number;
  state: string;
  advice: string;
}

export interface ReportOverview {
  chief: string;
  pattern: string;
  constitution: string;
  intro: string;
  advice: string;
  risks: { name: string; level: RiskLevel }[];
}

export interface SleepLevel {
  label: string;
  range: string;
  color: string;
}

export interface SleepAssessment {
  /** 0 to 28, higher for more disturbed sleep; null when no sleep time was read. */
  score: number | null;
  max: 28;
  level: string;
  levels: readonly SleepLevel[];
  note: string;
}

export interface ReportRow {
  /** The first cell is the row's label. */
  cells: string[];
  /** Colours by the cell's index. */
  tones?: Record<number, string>;
}

export interface ReportPulse {
  rate: number | null;
  shape: string;
  depth: string;
  rhythm: string;
  /** 寸, 关, 尺. */
  left: string[];
  right: string[];
  source: ReportSource;
}

export interface EcgIndex {
  key: 'ans' | 'bal' | 'stress' | 'hr';
  label: string;
  value: number;
  min: number;
  max: number;
  unit: string;
  bands: readonly ColorBand[];
  ticks: readonly GaugeTick[];
  judgment: string;
  tone: string;
  source: ReportSource;
  note: string;
}

export interface RhythmRisk {
  key: 'af' | 'ec';
  label: string;
  level: RiskLevel | Unrated;
  bands: readonly ColorBand[];
  source: ReportSource;
  note: string;
}

export interface DiseaseRisk {
  name: string;
  level: RiskLevel;
  text: string;
  /** The literature on the disease. */
  basis: string;
  source: ReportSource;
}

/** A tendency among symptoms or diseases. */
export interface RiskProbability {
  name: string;
  /** A relative score from 0 to 100, not a clinical probability. */
  p: number;
  level: RiskLevel;
  basis: string;
  watch: string;
}

export interface ReportSigns {
  faceCaptured: boolean;
  tongueCaptured: boolean;
  face: ReportRow[];
  tongue: ReportRow[];
  hand: ReportRow[];
  handCaptured: boolean;
  faceSource: ReportSource;
  tongueSource: ReportSource;
  handSource: ReportSource;
  pulse: ReportPulse;
  ecg: EcgIndex[];
  rhythms: RhythmRisk[];
  general: ReportRow[];
  symptom: ReportSymptom;
  diseases: DiseaseRisk[];
}

export interface ReportSymptom {
  chief: string;
  explain: string;
  pathogenesis: string;
  /** Told by the customer, or expected from the birth chart. */
  source: ReportSource;
}

export interface ReportAnalysis {
  /** Found by the inquiry, or expected from the birth chart. */
  source: ReportSource;
  intro: string;
  constitution: NamedText;
  pattern: NamedText;
}

/** One of the twenty-five five-element types. */
/** The relation of the current type's element to the innate type's. */
export type ConstitutionRelation =
  | 'unknown'
  | 'same'
  | 'current_generates_innate'
  | 'innate_generates_current'
  | 'current_controls_innate'
  | 'innate_controls_current'
  | 'neutral';

export interface ConstitutionPair {
  innate: Constitution25 | null;
  current: Constitution25 | null;
  currentSource: 'inquiry' | 'app' | '';
  relation: ConstitutionRelation;
  relationText: string;
}

export interface NineTypeScore {
  name: NineType;
  /** 0 to 100, relative to the best type. */
  score: number;
  evidence: string[];
}

export interface NineConstitutionJudgement {
  primary: NineType;
  primarySource: 'rule' | 'model';
  modelName: NineType | '';
  /** Best first. */
  scores: NineTypeScore[];
  /** Null when the model named no type. */
  agreement: boolean | null;
  confidence: '高' | '中' | '低';
  evidenceCount: number;
  note: string;
}

export interface InnateImpact {
  baziKnown: boolean;
  source: 'archive' | 'local';
  birthTimeUsed: string;
  pillars: { label: string; ganZhi: string }[];
  dayMaster: string;
  dayElement: string;
  strength: string;
  /** The favourable elements, and the unfavourable ones. */
  xiYong: string[];
  ji: string[];
  dominant: string;
  bullets: string[];
  advice: string[];
  note: string;
}

export interface ConstitutionInsight {
  pair: ConstitutionPair;
  nine: NineConstitutionJudgement;
  impact: InnateImpact;
}

export type WellnessLayerKey = 'diet' | 'living' | 'emotion' | 'exercise' | 'external' | 'breath';

export type WellnessLayerTitle = '饮食搭配' | '生活起居' | '情志修养' | '武术导引' | '外治调理' | '呼吸吐纳';

/** What a check-in records. */
export type PracticeMetric = 'intake' | 'sleep' | 'mood' | 'duration' | 'sets' | 'volume' | 'distance';

export interface Wellness6Item {
  name: string;
  subType?: string;
  microType?: string;
  /** "辰时 07:30", "三餐" or "随时". */
  practiceTime: string;
  durationMin: number;
  /** 1 to 5. */
  intensity: number;
  effectLabel: string;
  /** 1 to 5. */
  effectGain: number;
  /** "无需" means none. */
  materials: string;
  principle: string;
  taboo: string;
  adaptNote: string;
  detail: { label: string; value: string }[];
  metricKey: PracticeMetric;
  ratio?: string;
  steps: string[];
  video?: { title: string; url: string; poster: string };
  acupoints?: { name: string; code: string; method: string }[];
  note?: string;
}

export interface Wellness6Layer {
  key: WellnessLayerKey;
  title: WellnessLayerTitle;
  subtitle: string;
  /** All that its catalogue holds; reports of older versions lack it. */
  catalogLine?: string;
  items: Wellness6Item[];
}

export interface EvidenceGroup {
  group: string;
  items: { text: string; note: string }[];
}

export interface ReportExecution {
  headSpa: KvItem[];
  herbal: { name: string; ingredients: string; effect: string };
}

export interface ExerciseGuide {
  title: string;
  points: string[];
}

export interface ReportTherapy {
  title: string;
  points: string;
  method: string;
  acupoints: readonly NamedText[];
}

export interface ReportDiet {
  dish: KvItem[];
  principle: string;
  staple: string;
  veg: string;
  fruit: string;
  meat: string;
  avoid: string;
}

export interface ReportMusic {
  intro: string;
  element: string;
  note: string;
  tracks: { name: string; desc: string }[];
}

export interface ReportLifestyle {
  bedtime: string;
  taboos: string[];
  sleepTip: KvItem[];
  therapy: ReportTherapy;
  diet: ReportDiet;
  music: ReportMusic;
  exercise: readonly ExerciseGuide[];
}

/** A measured value that cannot wait. */
export interface PressingReading {
  name: string;
  /** With its unit. */
  value: string;
  is: string;
  /** What to do now. */
  todo: string;
}

/** The whole content of one printed report: renderers lay it out and decide nothing. */
export interface ReportDoc {
  elements5: Partial<Record<FiveElement, number>>;
  geo: GeoClimate | null;
  sky: SkyNow | null;
  bazi: ReportBazi | null;
  meta: ReportMeta;
  element: FiveElement;
  baziKnown: boolean;
  /** Illnesses, allergies and the like that the customer told, one after the other with "；" between them. */
  told: string;
  /** What of it a doctor looks after. */
  underCare: readonly string[];
  /** What they did not say of it, or were not asked. */
  untold: readonly Matter[];
  /** How many of the questions about how they are they answered. */
  answered?: number;
  /** With one of these nobody exercises. */
  pressing: readonly PressingReading[];
  vital: ReportVital | null;
  yinYang: ReportYinYang | null;
  /** Why a plan is missing or partial; empty when the chart is known. */
  planNote: string;
  overview: ReportOverview;
  special: SleepAssessment;
  signs: ReportSigns;
  analysis: ReportAnalysis;
  constitutionInsight: ConstitutionInsight;
  shots: ReportShot[];
  probSymptoms: RiskProbability[];
  probDiseases: RiskProbability[];
  wellness6: Wellness6Layer[];
  evidence: EvidenceGroup[];
  execution: ReportExecution;
  lifestyle: ReportLifestyle;
  /** Patterns of what the customer cannot eat or should not do. */
  excluded: readonly string[];
  notice: string;
  refs: readonly string[];
}
