import { wishesIn } from '../../advice/asksWhether';
import { isExpecting } from '@/hearing/expecting/isExpecting';
import { neverExpect } from '../../person/kin';
import { isSame, whoIsMeant } from '../../person/whoIsMeant';
import { withoutFears } from '../../person/withoutFears';
import { findTopic } from '../../topics/findTopic';
import type { Asked, Question } from './answer';
import { deniesIllness } from './toldAnswer';

/** "朋友怀孕了" and then "我头疼": the headache is the asker's, and the child is not. */
export function earlierOfThem({ text, earlier }: { text: string; earlier: readonly Asked[] }) {
  const { self, others } = whoIsMeant(text);
  const isOfAsker = text.includes('我') && self && !others.length;
  if (isOfAsker) return earlier.filter((one) => whoIsMeant(one.text).self);
  // "孕妇能吃布洛芬吗" and then "我爸头疼": no father is with child.
  const isNeverExpecting = neverExpect(others);
  return isNeverExpecting ? earlier.filter((one) => !isExpecting(one.text)) : earlier;
}

/** "我妈也有" and "孩子呢" go on about what was told of somebody else. */
const GOES_ON = /也|呢[？?]?$/;

/** "孩子发烧" and then "我也发烧了": what is written for the one is not for the other. */
const isOtherAge = (asked: Asked, before?: Asked) =>
  !!before && (asked.person.group === 'child') !== (before.person.group === 'child');

/** "能自己推回去吗" asks what hands may do about what was told, whoever has it. */
export const BY_HAND = /自己(?:在家|先|动手|用手)*(?:[推按塞接掰扳拔挑挤掏剪拆弄]|复位|处理)/;

/** "姐姐还能跟他一块玩吗" asks it because of what he has. */
const WITH_THEM = /[跟和给离陪抱亲][^，。我你]{0,2}[他她]/;

/** "我能吃香蕉吗" and "我头疼" need nothing that was said before; "我好担心" does. */
function standsAlone({ text, person }: Asked): boolean {
  if (BY_HAND.test(text) || WITH_THEM.test(text)) return false;
  if (/能|可以|适合/.test(text) && wishesIn(text).length) return true;
  const found = findTopic(text, person.group);
  return !!found?.isComplaint && found.area !== 'mood' && text.includes(found.word);
}

/**
 * What an answer goes by of what was said before: where a talk has turned from one to the other, nothing of what the first
 * one has.
 */
export function turnedTo({ earlier: all, ...asked }: Question): readonly Asked[] {
  const isAlone = standsAlone(asked);
  // Whoever wonders "会不会是胃癌" eats like everybody.
  const hasNone = ({ text }: Asked) => deniesIllness(text) || (isAlone && !withoutFears(text).trim());
  const earlier = all.some(hasNone) ? all.filter((one) => !hasNone(one)) : all;
  const isAbout = (one: Asked) => (other: Asked) =>
    !one.person.meant || !other.person.meant || isSame(one.person.meant, other.person.meant);
  const isTheirs = isAbout(asked);
  if (earlier.every(isTheirs)) return earlier;
  if (isAlone && (!GOES_ON.test(asked.text) || isOtherAge(asked, earlier[0])))
    return earlier.filter(isTheirs);
  const turn = earlier.findIndex(standsAlone);
  if (turn < 0) return earlier;
  const isOfTurn = isAbout(earlier[turn]);
  return earlier.filter((one, at) => at <= turn || isOfTurn(one) || isTheirs(one));
}
