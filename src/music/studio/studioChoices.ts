import { useState } from 'react';

import { zh } from '@/i18n/zh';

import type {
  HealingCatalog,
  HealingDiagnosis,
  HealingGenerateRequest,
  HealingPick,
  HealingScene,
} from '../healingRecords';

export type StudioMode = 'constitution' | 'element' | 'solar-term' | 'wellness';

export const MODES: readonly StudioMode[] = ['constitution', 'element', 'solar-term', 'wellness'];
export const MODE_NAMES = zh({
  constitution: '辨证选乐',
  element: '五行自选',
  'solar-term': '节日音乐',
  wellness: '更多场景',
} satisfies Record<StudioMode, string>);

export const LENGTHS = [30, 60, 120];

/** What somebody has chosen for their own music. */
export type StudioChoices = {
  mode: StudioMode;
  scene: string;
  instrument: string;
  style: string;
  tuning: number;
  /** Empty where it follows the scene. */
  tune: string;
  durationSec: number;
};

const FIRST: StudioChoices = {
  mode: 'constitution',
  scene: 'sleep',
  instrument: 'guzheng',
  style: 'zen',
  tuning: 432,
  tune: '',
  durationSec: 60,
};

export function useStudioChoices() {
  const [choices, setChoices] = useState(FIRST);
  return {
    choices,
    choose: (changes: Partial<StudioChoices>) => setChoices((all) => ({ ...all, ...changes })),
  };
}

/** Two of the modes begin with a scene of their own. */
export function enteringMode(
  mode: StudioMode,
  catalog: Pick<HealingCatalog, 'currentFestival' | 'currentSolarTerm'> | undefined,
): Partial<StudioChoices> {
  if (mode === 'wellness') return { mode, scene: 'teahouse' };
  if (mode !== 'solar-term') return { mode };
  return { mode, scene: catalog?.currentFestival || catalog?.currentSolarTerm || 'st-lichun' };
}

const CATEGORY = { element: 'wuxing', 'solar-term': 'solar-term', wellness: 'wellness' } as const;

export const scenesIn = (mode: keyof typeof CATEGORY, scenes: readonly HealingScene[]) =>
  scenes.filter(({ category }) => (category ?? 'wuxing') === CATEGORY[mode]);

/** What is sent for these choices; undefined while there is nothing yet to go by. */
export function wishFor(
  choices: StudioChoices,
  { diagnosis, pick }: { diagnosis?: HealingDiagnosis; pick?: HealingPick },
): HealingGenerateRequest | undefined {
  const { mode, scene, instrument, style, tuning, tune, durationSec } = choices;
  if (mode !== 'constitution') {
    return { scene, durationSec, instrument, style, tuning, ...(tune && { tune }) };
  }
  if (diagnosis) {
    const { sceneKey, instrument: voice, style: manner, secondary } = diagnosis;
    return {
      scene: sceneKey,
      durationSec,
      instrument: voice,
      style: manner,
      tuning,
      ...(secondary && { secondary: secondary.element }),
    };
  }
  const picked = pick?.pick;
  return (
    picked && {
      scene: picked.sceneKey,
      durationSec,
      instrument: picked.instrument,
      style: picked.style,
      tuning,
    }
  );
}
