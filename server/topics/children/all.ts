import { AT_THE_DOCTOR } from './atTheDoctor';
import { BLADDER_AND_GROIN } from './bladderAndGroin';
import { BONES } from './bones';
import { CONTAGIOUS } from './contagious';
import { COUGH } from './cough';
import { DEVELOPMENT } from './development';
import { EATING } from './eating';
import { EVERY_DAY } from './everyDay';
import { EYES } from './eyes';
import { FEVER } from './fever';
import { GROWTH } from './growth';
import { HEAD } from './head';
import { HEART_AND_BLOOD } from './heartAndBlood';
import { INJURIES } from './injuries';
import { MILK } from './milk';
import { MOUTH_AND_TEETH } from './mouthAndTeeth';
import { NEWBORNS } from './newborns';
import { NOSE_AND_EARS } from './noseAndEars';
import { PUBERTY } from './puberty';
import { RASHES } from './rashes';
import { SKIN_AND_HAIR } from './skinAndHair';
import { SLEEP } from './sleep';
import { STOMACH } from './stomach';
import type { Topic } from '../topic';

export const CHILDREN: readonly Topic[] = [
  ...FEVER,
  ...CONTAGIOUS,
  ...COUGH,
  ...NOSE_AND_EARS,
  ...EYES,
  ...MOUTH_AND_TEETH,
  ...STOMACH,
  ...BLADDER_AND_GROIN,
  ...RASHES,
  ...SKIN_AND_HAIR,
  ...BONES,
  ...INJURIES,
  ...HEAD,
  ...HEART_AND_BLOOD,
  ...GROWTH,
  ...PUBERTY,
  ...SLEEP,
  ...MILK,
  ...EATING,
  ...NEWBORNS,
  ...DEVELOPMENT,
  ...EVERY_DAY,
  ...AT_THE_DOCTOR,
];
