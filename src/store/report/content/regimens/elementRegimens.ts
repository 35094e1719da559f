import type { FiveElement } from '@/almanac/fiveElements';
import { EARTH } from './earth';
import type { ElementRegimen } from './elementRegimen';
import { FIRE } from './fire';
import { METAL } from './metal';
import { WATER } from './water';
import { WOOD } from './wood';

export const ELEMENT_REGIMENS: Readonly<Record<FiveElement, ElementRegimen>> = {
  木: WOOD,
  火: FIRE,
  土: EARTH,
  金: METAL,
  水: WATER,
};
