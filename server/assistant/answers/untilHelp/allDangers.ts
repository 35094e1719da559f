import { ACUTE } from './acute';
import { AFTER_BIRTH } from './afterBirth';
import { ALLERGY } from './allergy';
import { ALTITUDE } from './altitude';
import { APPENDIX } from './appendix';
import { BIRTH } from './birth';
import { BITE } from './bite';
import { BLACK_STOOL } from './blackStool';
import { BLEEDING } from './bleeding';
import { BLEEDS_EXPECTING } from './bleedsExpecting';
import { BLOOD } from './blood';
import { BLOOD_CLOT } from './bloodClot';
import { BREATH } from './breath';
import { BURN } from './burn';
import { CHEST } from './chest';
import { CHILD } from './child';
import { CHOKING } from './choking';
import { COLD } from './cold';
import { DRANK_ON_MEDICINE } from './drankOnMedicine';
import { DROWNING } from './drowning';
import { DRUNK } from './drunk';
import { ELECTRIC } from './electric';
import { EYE } from './eye';
import { FAINTED } from './fainted';
import { FALL } from './fall';
import { GAS } from './gas';
import { HARMED } from './harmed';
import { HEAD } from './head';
import { HEADACHE } from './headache';
import { HEARING } from './hearing';
import { HEAT } from './heat';
import { HEAVY_PERIOD } from './heavyPeriod';
import { HIP } from './hip';
import { INFANT } from './infant';
import { KIN_IN_DESPAIR } from './kinInDespair';
import { LESS_MOVING } from './lessMoving';
import { LOW_SUGAR } from './lowSugar';
import { MUSHROOM } from './mushroom';
import { NO_URINE } from './noUrine';
import { OTHER } from './other';
import { POISONED } from './poisoned';
import { SEIZURE } from './seizure';
import { SELF_HARM } from './selfHarm';
import { SIGHT } from './sight';
import { SNAKE } from './snake';
import { STROKE } from './stroke';
import { SWALLOWED } from './swallowed';
import { TESTICLE } from './testicle';
import { TOXAEMIA } from './toxaemia';
import { UNCONSCIOUS } from './unconscious';
import { VIOLENCE } from './violence';
import { WITHOUT_DEFENCE } from './withoutDefence';
import { SIGNS } from '../../../urgency/allSigns';
import { EMERGENCIES } from '../emergencies';
import type { Danger } from './dangerTold';
import { CALL, GO, type UntilHelp, type UntilWithGo } from './untilHelp';

const EACH: Readonly<Record<Danger, UntilHelp>> = {
  stroke: STROKE,
  chest: CHEST,
  unconscious: UNCONSCIOUS,
  seizure: SEIZURE,
  allergy: ALLERGY,
  breath: BREATH,
  choking: CHOKING,
  birth: BIRTH,
  bleedsExpecting: BLEEDS_EXPECTING,
  lessMoving: LESS_MOVING,
  infant: INFANT,
  child: CHILD,
  kinInDespair: KIN_IN_DESPAIR,
  selfHarm: SELF_HARM,
  harmed: HARMED,
  violence: VIOLENCE,
  drankOnMedicine: DRANK_ON_MEDICINE,
  drunk: DRUNK,
  withoutDefence: WITHOUT_DEFENCE,
  toxaemia: TOXAEMIA,
  noUrine: NO_URINE,
  headache: HEADACHE,
  afterBirth: AFTER_BIRTH,
  testicle: TESTICLE,
  altitude: ALTITUDE,
  fainted: FAINTED,
  mushroom: MUSHROOM,
  poisoned: POISONED,
  blackStool: BLACK_STOOL,
  blood: BLOOD,
  heavyPeriod: HEAVY_PERIOD,
  sight: SIGHT,
  hearing: HEARING,
  bloodClot: BLOOD_CLOT,
  appendix: APPENDIX,
  hip: HIP,
  head: HEAD,
  fall: FALL,
  heat: HEAT,
  lowSugar: LOW_SUGAR,
  burn: BURN,
  bite: BITE,
  snake: SNAKE,
  swallowed: SWALLOWED,
  gas: GAS,
  electric: ELECTRIC,
  drowning: DROWNING,
  eye: EYE,
  cold: COLD,
  bleeding: BLEEDING,
  acute: ACUTE,
  other: OTHER,
};

const goFor = (danger: string): string =>
  SIGNS[EMERGENCIES[danger as keyof typeof EMERGENCIES]?.sign]?.soon === '120' ? CALL : GO;

/** A physician reads in the file of each what holds while help is on its way. */
export const UNTIL_HELP = Object.fromEntries(
  Object.entries(EACH).map(([danger, row]) => [danger, { go: goFor(danger), ...row }]),
) as Readonly<Record<Danger, UntilWithGo>>;
