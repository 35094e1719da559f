import type { FiveElement } from '@/almanac/fiveElements';
import { EARTH_REGIMEN } from './earth';
import type { ElementRegimen } from './elementRegimen';
import { FIRE_REGIMEN } from './fire';
import { METAL_REGIMEN } from './metal';
import { WATER_REGIMEN } from './water';
import { WOOD_REGIMEN } from './wood';

export const ELEMENT_REGIMENS: Readonly<Record<FiveElement, ElementRegimen>> = {
  木: WOOD_REGIMEN,
  火: FIRE_REGIMEN,
  土: EARTH_REGIMEN,
  金: METAL_REGIMEN,
  水: WATER_REGIMEN,
};
