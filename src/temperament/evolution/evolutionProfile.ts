import type { IconName } from '@/core/screen/Icon';
import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

type Level = { name: string; level: number; desc: string };
type Finding = { title: string; detail: string };

export type LifeSnapshot = {
  lifeIndex: number;
  jing?: number;
  qi?: number;
  shen?: number;
  jieqi?: string;
  weatherKey?: string;
  moonPhase?: string;
};

/** What the assistant has come to know of somebody. */
export type EvolutionProfile = {
  level: Level;
  /** From 0 to 1. */
  levelProgress: number;
  nextLevel?: { min: number; name: string };
  signalCount: number;
  firstSeenAt?: string;
  lifeInsight?: {
    latest?: LifeSnapshot;
    trend?: string;
    count: number;
    avgIndex: number;
    coPatterns?: readonly string[];
  };
  dimensions: Record<string, readonly { tag: string; score: number }[]>;
  dimensionMeta: Record<string, { label: string; color: string }>;
  insight?: {
    summary?: string;
    nextFocus?: string;
    patterns?: readonly Finding[];
    beyond?: readonly Finding[];
  };
  /** The service is still at it. */
  insightPending?: boolean;
};

/** A guest has one too, by the installation. */
export const EVOLUTION = ownResource(
  ['evolution'],
  () => callServer<EvolutionProfile>('/evolution/profile'),
  { isForGuests: true },
);

/** What is shown, in its order. */
export const DIMENSION_ICONS = {
  tian: 'planet-outline',
  di: 'partly-sunny-outline',
  ren: 'pulse-outline',
  constitution: 'body-outline',
  symptoms: 'medkit-outline',
  emotions: 'heart-outline',
  lifestyle: 'moon-outline',
  preferences: 'leaf-outline',
  adherence: 'checkmark-circle-outline',
  habits: 'time-outline',
} satisfies Record<string, IconName>;

export const EVOLUTION_DIMENSIONS = Object.keys(DIMENSION_ICONS) as (keyof typeof DIMENSION_ICONS)[];

const NAMELESS_COLOR = '#B79CFF';

/** The dimensions of which something is known. */
export const shownDimensions = ({ dimensions, dimensionMeta }: EvolutionProfile) =>
  EVOLUTION_DIMENSIONS.filter((key) => dimensions[key]?.length).map((key) => ({
    key,
    tags: dimensions[key],
    ...(dimensionMeta[key] ?? { label: key, color: NAMELESS_COLOR }),
  }));
