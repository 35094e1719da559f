import type { FiveElement } from '@/almanac/fiveElements';
import { EARTH_PROFILE } from './earth';
import type { ElementProfile } from './elementProfile';
import { FIRE_PROFILE } from './fire';
import { METAL_PROFILE } from './metal';
import { WATER_PROFILE } from './water';
import { WOOD_PROFILE } from './wood';

export const PROFILES: Readonly<Record<FiveElement, ElementProfile>> = {
  木: WOOD_PROFILE,
  火: FIRE_PROFILE,
  土: EARTH_PROFILE,
  金: METAL_PROFILE,
  水: WATER_PROFILE,
};
