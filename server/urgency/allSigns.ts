import { BRAIN } from './signs/brain';
import { EYES_AND_EARS } from './signs/eyesAndEars';
import { MOUTH_AND_THROAT } from './signs/mouthAndThroat';
import { HEART } from './signs/heart';
import { LUNGS } from './signs/lungs';
import { BELLY } from './signs/belly';
import { BLOOD } from './signs/blood';
import { WATER_AND_SEX } from './signs/waterAndSex';
import { SKIN } from './signs/skin';
import { BONES } from './signs/bones';
import { FEVER } from './signs/fever';
import { INJURIES } from './signs/injuries';
import { BITES_AND_POISONS } from './signs/bitesAndPoisons';
import { MEDICINES } from './signs/medicines';
import { AFTER_OPERATIONS } from './signs/afterOperations';
import { BIRTH } from './signs/birth';
import { CHILDREN } from './signs/children';
import { LONG_ILLNESS } from './signs/longIllness';
import { MIND } from './signs/mind';
import { RARE } from './signs/rare';
import type { Sign } from './sign';

const ALL = {
  ...BRAIN,
  ...EYES_AND_EARS,
  ...MOUTH_AND_THROAT,
  ...HEART,
  ...LUNGS,
  ...BELLY,
  ...BLOOD,
  ...WATER_AND_SEX,
  ...SKIN,
  ...BONES,
  ...FEVER,
  ...INJURIES,
  ...BITES_AND_POISONS,
  ...MEDICINES,
  ...AFTER_OPERATIONS,
  ...BIRTH,
  ...CHILDREN,
  ...LONG_ILLNESS,
  ...MIND,
  ...RARE,
};

export type SignName = keyof typeof ALL;

/** The one place that says how soon something has to be seen to. How people tell of it stands in `told/`. */
export const SIGNS: Readonly<Record<string, Sign>> = ALL;
