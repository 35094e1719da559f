/*
 * Describes the records that the music pages work with: what is prescribed, what can be chosen,
 * what is asked for and what was made. These are types alone, so nothing is checked when the
 * program runs. Elements and notes tie the records together, as the screens take their colours
 * from the element. Optional fields may be missing, and readers have to allow for that.
 */
import type { FiveElement } from '@/almanac/fiveElements';

/**
 * A closed set, so that `scores` below can be keyed by it.
 */
export type ToneNote = '角' | '徵' | '宫' | '商' | '羽';

type Tone = { note: ToneNote; organ: string; virtue: string };
type Option = { key: string; label: string; desc?: string };

export type HealingPrescription = {
  scene: { key: string; label: string; element: FiveElement; beat: { label: string } };
  tone: Tone;
  suggestedMinutes: number;
  reason: string;
  bestTime: string;
};

/** In order of priority. */
export type HealingPrescriptionSet = {
  weakestWuxing: FiveElement;
  dominantWuxing: FiveElement;
  /**
   * May lack elements, which the energy bars count as 0. Entirely empty means that nothing is
   * known, and the card then speaks of the season.
   */
  wuxingEnergy: Partial<Record<FiveElement, number>>;
  /**
   * The position in the list is what the cards print: index 0 becomes P1.
   */
  prescriptions: HealingPrescription[];
};

export type HealingScene = {
  key: string;
  label: string;
  /** One without is of the five elements. */
  category?: 'wuxing' | 'wellness' | 'solar-term';
  element: FiveElement;
  tone?: Tone;
  beat: { label: string };
  description?: string;
};

export type HealingTune = {
  key: string;
  note: ToneNote;
  western: string;
  element: FiveElement;
  organ: string;
  desc: string;
};

export type HealingCatalog = {
  scenes: HealingScene[];
  instruments: Option[];
  styles: Option[];
  /**
   * These have no key or label, unlike the instruments and styles; `hz` is what tells them apart.
   */
  tunings: { hz: number; desc?: string }[];
  tunes: HealingTune[];
  symptomGroups: { organ: string; element: FiveElement; items: string[] }[];
  emotions: { label: string; hint?: string }[];
  /** Keys of scenes; the festival is empty on most days. */
  currentSolarTerm: string;
  currentFestival: string;
};

/** What suits the user's constitution. */
export type HealingPick = {
  /**
   * `source` is compared with 'inquiry' on the page, and just then is the line about the
   * constitution shown above the prescriptions.
   */
  constitution: { name: string; source: string; tendency: string };
  scene?: { label: string };
  instrument: { label: string };
  style: { label: string };
  pick: { sceneKey: string; instrument: string; style: string; principle: string };
};

export type HealingPreset = {
  presetId: string;
  title: string;
  element: FiveElement;
  artistLabel: string;
  /** Beats a minute in the score. */
  tempo: number;
  story: string;
  emotionTags: string[];
  /**
   * Without it the card simply leaves out the solid badge.
   */
  reason?: string;
  wuyin: ToneNote;
  synth: {
    scene: string;
    instrument: string;
    style: string;
    secondaryElement?: FiveElement;
    tempoScale?: number;
  };
};

export type HealingRecommendation = {
  reason: string;
  profile: { feedbackCount: number };
  tracks: HealingPreset[];
};

/** One that was made for the user. */
export type HealingTrack = {
  /**
   * A number, which is also what the player card checks for before it offers to post a track.
   */
  id: number;
  url: string;
  element: FiveElement;
  sceneLabel: string;
  tone?: { note: ToneNote };
  instrumentLabel?: string;
  styleLabel?: string;
  tuning?: number;
  durationSec: number;
  createdAt: string;
};

/**
 * Scene and duration are the least that a request needs; the rest may be left out.
 */
export type HealingGenerateRequest = {
  scene: string;
  durationSec: number;
  instrument?: string;
  style?: string;
  tuning?: number;
  tune?: string;
  secondary?: FiveElement;
  tempoScale?: number;
  classicTitle?: string;
};

/**
 * Labels are nested here but flat in `HealingTrack`: a tuning of 432 is `{ hz: 432 }` in this
 * result and plain 432 there, so one cannot stand in for the other.
 */
export type HealingGenerateResult = {
  id: number;
  url: string;
  scene: { label: string; beat: { label: string } };
  tone: { note: ToneNote; virtue: string };
  instrument?: { label: string };
  style?: { label: string };
  tuning?: { hz: number };
  secondaryTone?: { note: ToneNote };
  durationSec: number;
};

export type HealingDiagnosis = {
  /** `confidence` is from 0 to 1. */
  primary: Tone & { element: FiveElement; confidence: number; freqHz: number };
  secondary?: { note: ToneNote; element: FiveElement };
  sceneKey: string;
  scene?: { label: string };
  /**
   * The plain string is always there, while the detail with its label is optional. The same holds
   * for `style`.
   */
  instrument: string;
  instrumentDetail?: { label: string };
  style: string;
  styleDetail?: { label: string };
  principle: string;
  tempoHint: string;
  jqsUsed?: { jing: number; qi: number; shen: number };
  recommendedMinutes: number;
  recommendedTime: string;
  /**
   * A note may be missing, so a lookup can give `undefined`.
   */
  scores: Partial<Record<ToneNote, number>>;
};
