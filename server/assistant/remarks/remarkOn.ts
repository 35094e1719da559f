import type { Group } from '../../person/person';
import { asks } from '../topics/askedFor';
import type { FoundTopic } from '../topics/findTopic';
import type { AskedFor, AskedNext } from '../topics/topic';
import { HEARD, heardAs } from './heardAs';
import { HOW_IT_IS } from './howItIs';
import { kindOf } from './kindOf';

/** Whether it sounds like just that. */
export function isHeardAs(text: string, remark: string): boolean {
  const { name, share } = heardAs(text);
  return name === remark && share >= HEARD;
}

/** Whether somebody tells more of what was spoken of, though they name what may be a matter of its own: "他有高血压". */
export function tellsMore(text: string, { word }: FoundTopic): boolean {
  const { name, share } = heardAs(text);
  // How it is with them may be about that.
  return !asks(text) && share >= HEARD && !(name in HOW_IT_IS && text.includes(word));
}

export type RemarkOn = {
  /** What somebody wants to know of the matter, where it may have been written about. */
  asksFor: readonly AskedFor[];
  /** What fits what they said, the nearest first; none where it is no more than a fact: "二年级". */
  texts: readonly string[];
};

const OF_NEXT: readonly string[] = [
  'kin',
  'spread',
  'harm',
  'stop',
  'check',
  'worse',
  'watch',
  'normal',
  'cure',
];
const isNext = (key: AskedFor | AskedNext): key is AskedNext => OF_NEXT.includes(key);

/** What is said to a remark that could be made of anything. Undefined where nobody knows what they mean. */
export function remarkOn(text: string, found: FoundTopic, group?: Group): RemarkOn | undefined {
  const { remark, share } = heardAs(text);
  if (share < HEARD) return undefined;
  const { own = [], any, ...ofKinds } = remark;
  const kind = kindOf(found, group);
  // What holds of anybody is not said to a child or an old man of whom nothing is written.
  const ofAny = kind === 'child' || kind === 'growing' || kind === 'elder' ? undefined : any;
  const ofMatter = own.filter(isNext).map((key) => found.topic.next?.[key]);
  return {
    asksFor: own.filter((key) => !isNext(key)),
    texts: [...ofMatter, (kind && ofKinds[kind]) ?? ofAny].filter((one) => one !== undefined),
  };
}
