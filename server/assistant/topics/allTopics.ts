import { AFTER_SURGERY } from './afterSurgery';
import { alsoTold } from './alsoTold';
import { BODY } from './body';
import { CHECKUPS } from './checkups';
import { CHILDREN } from './children';
import { CHINESE_MEDICINE } from './chineseMedicine';
import { DAILY_LIFE } from './dailyLife';
import { DEVICES } from './devices';
import { DIGESTION } from './digestion';
import { ELDERS } from './elders';
import { EXAMINATIONS } from './examinations';
import { EYES_AND_EARS } from './eyesAndEars';
import { FIRST_AID } from './firstAid';
import { FOOD } from './food';
import { HEART_AND_BLOOD } from './heartAndBlood';
import { IMMUNE } from './immune';
import { LONG_ILLNESS } from './longIllness';
import { MEDICINE } from './medicine';
import { MOOD } from './mood';
import { MOVEMENT } from './movement';
import { NERVES } from './nerves';
import { OF_CHILDREN } from './ofChildren';
import { OF_FOOD } from './ofFood';
import { OF_SLEEP } from './ofSleep';
import { OF_STOMACH } from './ofStomach';
import { OF_MOOD } from './ofMood';
import { OF_PAIN } from './ofPain';
import { OF_SKIN } from './ofSkin';
import { OF_BODY } from './ofBody';
import { OF_WOMEN } from './ofWomen';
import { OF_UPKEEP } from './ofUpkeep';
import { OF_EXAMINATIONS } from './ofExaminations';
import { OF_ELDERS, OF_ILLNESS } from './ofIllness';
import { OF_MEDICINES } from './ofMedicines';
import { ORGANS } from './organs';
import { OWN_APP } from './ownApp';
import { PAIN } from './pain';
import { REMEDIES } from './remedies';
import { REPORTS } from './reports';
import { SEASONS } from './seasons';
import { SKIN } from './skin';
import { SLEEP } from './sleep';
import { UPBRINGING } from './upbringing';
import { UPKEEP } from './upkeep';
import { VITALS } from './vitals';
import { PREGNANCY, WOMEN } from './women';
import { BABIES } from './babies';
import { SICK_CHILDREN } from './sickChildren';
import { GYNAECOLOGY } from './gynaecology';
import { AFTER_BIRTH } from './afterBirth';
import { WITH_CHILD } from './withChild';
import { ELDERS_AT_HOME } from './eldersAtHome';
import { RASHES } from './rashes';
import { NOSE_AND_MOUTH } from './noseAndMouth';
import { SIGHT_AND_HEARING } from './sightAndHearing';
import { INJURIES } from './injuries';
import { STOMACH } from './stomach';
import { WORK_AND_HOME } from './workAndHome';
import { MEN } from './men';
import { EATING } from './eating';
import { FINDINGS } from './findings';
import { PHARMACY } from './pharmacy';
import type { Group } from '../../person/person';
import type { Area, Topic } from './topic';

/** Topics of one shelf; those of a group are for nobody else. */
type Shelf = {
  /** The file in `asked/` that holds its questions. */
  name: string;
  area: Area;
  group?: Group;
  /** Whoever asks and whenever: a burn is cooled in any season. */
  isSameForAll?: true;
  /** What troubles people, rather than what they do or take: several of them in one question are all answered. */
  isComplaint?: true;
  topics: readonly Topic[];
  /** Only whoever is expecting has it. */
  isHers?: true;
  /** What is said of any of them that has no word of its own on it. */
  ofAll?: Pick<Topic, 'things' | 'signs'>;
};

const ILLNESS = { area: 'body', isSameForAll: true, isComplaint: true, ofAll: OF_ILLNESS } as const;

/** What cannot wait stands before the rest: of several matters it is answered first. */
export const SHELVES: readonly Shelf[] = [
  { name: 'firstAid', area: 'body', isSameForAll: true, topics: FIRST_AID },
  {
    name: 'medicine',
    area: 'body',
    isSameForAll: true,
    topics: [...MEDICINE, ...PHARMACY],
    ofAll: OF_MEDICINES,
  },
  { name: 'remedies', area: 'body', isSameForAll: true, topics: REMEDIES, ofAll: OF_MEDICINES },
  { name: 'longIllness', area: 'body', isSameForAll: true, topics: LONG_ILLNESS, ofAll: OF_ILLNESS },
  { name: 'immune', ...ILLNESS, topics: IMMUNE },
  { name: 'heartAndBlood', ...ILLNESS, topics: HEART_AND_BLOOD },
  { name: 'organs', ...ILLNESS, topics: ORGANS },
  { name: 'afterSurgery', ...ILLNESS, topics: AFTER_SURGERY },
  { name: 'nerves', ...ILLNESS, topics: NERVES },
  { name: 'eyesAndEars', ...ILLNESS, topics: EYES_AND_EARS },
  {
    name: 'children',
    area: 'body',
    group: 'child',
    isComplaint: true,
    topics: [...CHILDREN, ...BABIES, ...SICK_CHILDREN],
    ofAll: OF_CHILDREN,
  },
  {
    name: 'upbringing',
    area: 'mood',
    group: 'child',
    isSameForAll: true,
    topics: UPBRINGING,
    ofAll: OF_CHILDREN,
  },
  {
    name: 'elders',
    area: 'body',
    group: 'elder',
    isComplaint: true,
    topics: [...ELDERS, ...ELDERS_AT_HOME],
    ofAll: OF_ELDERS,
  },
  {
    name: 'withChild',
    area: 'body',
    isHers: true,
    isSameForAll: true,
    isComplaint: true,
    topics: WITH_CHILD,
    ofAll: PREGNANCY,
  },
  {
    name: 'women',
    area: 'body',
    isComplaint: true,
    topics: [...WOMEN, ...GYNAECOLOGY, ...AFTER_BIRTH],
    ofAll: OF_WOMEN,
  },
  { name: 'sleep', area: 'sleep', isComplaint: true, topics: SLEEP, ofAll: OF_SLEEP },
  { name: 'vitals', area: 'body', isSameForAll: true, isComplaint: true, topics: VITALS, ofAll: OF_ILLNESS },
  {
    name: 'digestion',
    area: 'food',
    isComplaint: true,
    topics: [...DIGESTION, ...STOMACH],
    ofAll: OF_STOMACH,
  },
  { name: 'food', area: 'food', topics: [...FOOD, ...EATING].map(alsoTold), ofAll: OF_FOOD },
  { name: 'mood', area: 'mood', isComplaint: true, topics: [...MOOD, ...WORK_AND_HOME], ofAll: OF_MOOD },
  { name: 'pain', area: 'body', isComplaint: true, topics: [...PAIN, ...INJURIES], ofAll: OF_PAIN },
  { name: 'movement', area: 'movement', topics: MOVEMENT.map(alsoTold) },
  { name: 'checkups', area: 'body', isSameForAll: true, topics: CHECKUPS, ofAll: OF_ILLNESS },
  { name: 'reports', area: 'body', isSameForAll: true, topics: [...REPORTS, ...FINDINGS], ofAll: OF_ILLNESS },
  {
    name: 'examinations',
    area: 'body',
    isSameForAll: true,
    topics: EXAMINATIONS,
    ofAll: OF_EXAMINATIONS,
  },
  { name: 'skin', area: 'body', isComplaint: true, topics: [...SKIN, ...RASHES], ofAll: OF_SKIN },
  {
    name: 'body',
    area: 'body',
    isComplaint: true,
    topics: [...BODY, ...NOSE_AND_MOUTH, ...SIGHT_AND_HEARING, ...MEN],
    ofAll: OF_BODY,
  },
  { name: 'seasons', area: 'body', topics: SEASONS },
  { name: 'upkeep', area: 'body', topics: [...UPKEEP, ...CHINESE_MEDICINE].map(alsoTold), ofAll: OF_UPKEEP },
  { name: 'dailyLife', area: 'body', isSameForAll: true, topics: [...DAILY_LIFE, ...DEVICES] },
  { name: 'ownApp', area: 'body', isSameForAll: true, topics: OWN_APP },
];
