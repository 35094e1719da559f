import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { MatchSnapshot } from '@/temperament/match/matchApi';

/** One of the four pairs of a birth chart. */
export type InnatePillar = {
  /** Such as 年柱. */
  label: string;
  ganZhi: string;
  gan: string;
  zhi: string;
  wuxing: string;
  /** How its stem stands to the day master. */
  shishen?: string;
  /** Of the stem and of the branch. */
  colors: readonly [string, string];
};

export type PatternParts = {
  geJu?: string;
  strength?: string;
  method?: string;
  xiYongShen?: readonly string[];
  jiShen?: readonly string[];
};

type Compared = { innate: string; current: string; change: string };

/** What the server reads from the user's birth. What is optional was not known. */
export type InnateBirthChart = {
  bazi: {
    pillars: readonly InnatePillar[];
    pattern?: string;
    patternParts?: PatternParts;
    geJu?: string;
    quYongMethod?: string;
    dayAnalysis: string;
    dayun?: {
      forward: boolean;
      startDesc: string;
      startDate: string;
      list: readonly {
        ganZhi: string;
        startYear: number;
        endYear: number;
        startAge: number;
        endAge: number;
      }[];
    };
    liunian?: { year: number; ganZhi: string };
    climate?: { assessment: string; dryWet: string };
    luckyDirections?: readonly string[];
    avoidDirections?: readonly string[];
    trueSolarNote?: string;
    xiYongSources?: readonly string[];
    xiYongReason?: string;
  };
  riZhu: {
    stem: string;
    wuxing: string;
    yinYang: string;
    wangShuai?: string;
    xiYongShen: readonly string[];
    jiShen: readonly string[];
  };
  dominantWuxing: string;
  innateConstitution: {
    code: string;
    title: string;
    name: string;
    fullName: string;
    element: string;
    yinyang: string;
    deruDazName: string;
    oneLiner: string;
    motto?: string;
    verse: string;
    verseSource: string;
  };
  innateWuxingEnergy: readonly { element: string; value: number; color: string }[];
  innateFeatures: Record<'advantages' | 'weaknesses' | 'healthTendency', readonly string[]>;
  /** Once an inquiry has found what the user is like now. */
  comparison?: {
    matchScore: number;
    matchLevel: string;
    matchComment: string;
    interpretation: string;
    energySimilarity: number;
    currentConstitution: { name: string; title: string; element: string };
    currentEnergy: readonly { element: string; value: number }[];
    detail: Record<'wuxing' | 'strength' | 'weakness', Compared>;
  };
  wisdom: string;
  classicFull: string;
  wuyunYear: string;
  shareText?: string;
};

export const INNATE_CHART = ownResource(['innate', 'profile'], () =>
  callServer<InnateBirthChart>('/innate/profile'),
);

export const patternPartsOf = ({ bazi, riZhu }: InnateBirthChart): PatternParts =>
  bazi.patternParts ?? {
    geJu: bazi.geJu,
    method: bazi.quYongMethod,
    xiYongShen: riZhu.xiYongShen,
    jiShen: riZhu.jiShen,
  };

/** The ten years that the year in force lies in. */
export const currentCycleOf = ({ dayun, liunian }: InnateBirthChart['bazi']) =>
  liunian &&
  dayun?.list.find(({ startYear, endYear }) => startYear <= liunian.year && liunian.year <= endYear);

/** How a friend is shown the user. */
export function innateSnapshot(reading: InnateBirthChart): MatchSnapshot {
  const { code, title, yinyang } = reading.innateConstitution;
  return {
    element: reading.dominantWuxing,
    title,
    code,
    yinyang,
    energy: reading.innateWuxingEnergy.map(({ element, value, color }) => ({ element, value, color })),
    source: 'innate',
  };
}
