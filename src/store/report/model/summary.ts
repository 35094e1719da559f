import type { Matter } from '@/hearing/unfit/untold';
import type { CapturedParts } from '@/store/customers/archive/visit';
import { plannedPractices, type PlannedPractice } from './plannedPractices';
import type { ReportDoc, RiskLevel } from './reportDoc';

/** What a published report is listed and searched by. */
export interface ReportSummary {
  v: 1;
  no: string;
  at: number;
  name: string;
  gender: string;
  /** 0 also where it is not known. */
  age: number;
  /** What they complained of; a birth chart complains of nothing. */
  chief: string;
  pattern: string;
  constitution: string;
  risks: { name: string; level: RiskLevel }[];
  vitals: { hr: number | null; pulseRate: number | null };
  captured: CapturedParts;
  baziKnown: boolean;
  /** What the customer told that advice has to respect. */
  told: string;
  /** Of what they said neither yes nor no. */
  untold: readonly Matter[];
  advice: string;
  /** Their key among the twenty-five types, as this visit found it. */
  typeKey: string;
  practices: readonly PlannedPractice[];
}

export function docToSummary(doc: ReportDoc, at: number): ReportSummary {
  const { meta, overview, signs } = doc;
  const { pair } = doc.constitutionInsight;
  return {
    v: 1,
    no: meta.no,
    at,
    name: meta.name,
    gender: meta.gender,
    age: meta.age ?? 0,
    chief: signs.symptom.source === '实测' ? overview.chief : '',
    pattern: overview.pattern,
    constitution: overview.constitution,
    risks: overview.risks.map(({ name, level }) => ({ name, level })),
    vitals: {
      hr: signs.ecg.find((gauge) => gauge.key === 'hr')?.value ?? null,
      pulseRate: signs.pulse.rate,
    },
    captured: {
      face: signs.face.length > 0,
      tongue: signs.tongue.length > 0,
      hand: signs.hand.length > 0,
    },
    baziKnown: doc.baziKnown,
    told: doc.told,
    untold: doc.untold,
    advice: overview.advice,
    typeKey: pair.currentSource === 'inquiry' ? (pair.current?.key ?? '') : '',
    practices: plannedPractices(doc),
  };
}
