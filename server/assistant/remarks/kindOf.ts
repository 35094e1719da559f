import type { Group } from '../../person/person';
import { COLDS } from '../topics/body/colds';
import { EARS } from '../topics/body/ears';
import { EYES } from '../topics/body/eyes';
import { MOUTH } from '../topics/body/mouth';
import { NOSE } from '../topics/body/nose';
import { SIGHT } from '../topics/body/sight';
import { TEETH } from '../topics/body/teeth';
import { THROAT } from '../topics/body/throat';
import { TREATMENTS_AND_HABITS } from '../topics/body/treatmentsAndHabits';
import { DEVELOPMENT } from '../topics/children/development';
import { EATING } from '../topics/children/eating';
import { EVERY_DAY } from '../topics/children/everyDay';
import { GROWTH } from '../topics/children/growth';
import { MILK } from '../topics/children/milk';
import { PUBERTY } from '../topics/children/puberty';
import { SLEEP } from '../topics/children/sleep';
import type { FoundTopic } from '../topics/findTopic';
import type { Topic } from '../topics/topic';
import type { Kind } from './remark';

const KIND_OF_SHELF: Readonly<Record<string, Kind>> = {
  children: 'child',
  upbringing: 'upbringing',
  elders: 'elder',
  women: 'woman',
  pain: 'pain',
  digestion: 'stomach',
  skin: 'skin',
  sleep: 'sleep',
  body: 'body',
  medicine: 'medicine',
  remedies: 'medicine',
  checkups: 'finding',
  reports: 'finding',
  examinations: 'finding',
  mood: 'mood',
  food: 'food',
  movement: 'movement',
  upkeep: 'upkeep',
  seasons: 'upkeep',
  classics: 'upkeep',
  vitals: 'illness',
  longIllness: 'illness',
  immune: 'illness',
  heartAndBlood: 'illness',
  organs: 'illness',
  afterSurgery: 'illness',
  nerves: 'illness',
  eyesAndEars: 'illness',
};

/** Of shelves that hold several kinds. */
const KINDS_WITHIN: readonly (readonly [Kind, readonly Topic[]])[] = [
  ['growing', [...DEVELOPMENT, ...EATING, ...EVERY_DAY, ...GROWTH, ...MILK, ...PUBERTY, ...SLEEP]],
  ['cold', [...COLDS, ...THROAT, ...NOSE]],
  ['mouth', [...TEETH, ...MOUTH]],
  ['eyes', [...EYES, ...SIGHT]],
  ['ears', EARS],
  ['upkeep', TREATMENTS_AND_HABITS],
];

/** By their names, where a file has both kinds. */
const ILL = /^(?:一型糖尿病|孩子甲减|老口渴|食物过敏|剪指甲|肠绞痛|女儿痛经)(?: |$)/;
const GROWING = /^(?:戒尿不湿|尿床|白天尿裤子|扁头|囟门|尿布|长牙|刷牙|牙齿不齐|儿保|打疫苗|学校体检)(?: |$)/;

/** The kind of a matter; undefined for what no remark is written on, such as the app itself. */
export function kindOf({ topic, shelf, isHers }: FoundTopic, group?: Group): Kind | undefined {
  const [within] = KINDS_WITHIN.find(([, topics]) => topics.includes(topic)) ?? [];
  const kind = within ?? KIND_OF_SHELF[shelf];
  // What she has while she expects a child is another matter, but for what she eats.
  if (isHers || (group === 'expecting' && kind !== 'food')) return 'expecting';
  if (kind !== 'child' && kind !== 'growing') return kind;
  return (kind === 'growing' || GROWING.test(topic.words)) && !ILL.test(topic.words) ? 'growing' : 'child';
}
