/** What a customer's own archive in the phone app hands over once they have authorised the console. */

/** One of the twenty-five constitution types. */
export interface ArchiveType {
  key: string;
  name: string;
  fullName: string;
  element: string;
  trait: string;
  tendency: string;
  nourish: string;
}

/** The innate chart, reckoned by the phone app's service with true solar time. */
export interface InnateProfile {
  available: boolean;
  birthTimeUsed: string;
  /** Year, month, day, hour. */
  pillars: { label: string; ganZhi: string; shishen: string }[];
  dayMaster: string;
  dayElement: string;
  dayYinYang: string;
  strength: string;
  /** The elements that help, and those to avoid. */
  xiYong: string[];
  ji: string[];
  dominant: string;
  weakest: string;
  energy: { element: string; value: number }[];
  innate: ArchiveType | null;
  current: ArchiveType | null;
  comparison: { relation: string; text: string };
  impact: string[];
  advice: string[];
  note: string;
}

export interface ArchiveEntry {
  at: string;
  lifeIndex: number | null;
  level: string;
  syndromeMain: string;
  syndromeMinor: string;
  constitutionKey: string;
  advice: string;
}

export interface ArchiveVitals {
  available: boolean;
  at: string;
  deviceName: string;
  durationSec: number | null;
  dataSource: string;
  heartRate: number | null;
  hrv: number | null;
  bloodOxygen: number | null;
  temperature: number | null;
  stress: number | null;
  anxiety: number | null;
  depression: number | null;
  note: string;
}

interface ArchiveRating {
  score: number | null;
  note: string;
}

export interface ArchiveInquiry {
  available: boolean;
  id: string;
  at: string;
  lifeIndex: number | null;
  level: string;
  syndromeMain: string;
  syndromeMinor: string;
  constitutionKey: string;
  chief: string;
  advice: string;
  suggestions: string[];
  avoid: string[];
  jing: ArchiveRating;
  qi: ArchiveRating;
  shen: ArchiveRating;
  yinYang: { yin: number | null; yang: number | null; state: string; advice: string };
  note: string;
}
