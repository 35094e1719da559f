import { familyOf } from '../archive/family';
import type { Profile } from '../archive/profile';
import { conversationsOf, messagesOf } from '../assistant/talk/conversations';
import type { OwnRecords } from '../core/records';
import { relationsFor } from './familyNames';
import { stillHolds } from './stillHolds';
import { clausesOf, type Clause } from './whoIsMeant';

const MOST_TALKS = 12;
/** "我对虾过敏", "奶奶在吃华法林". */
const TELLS =
  /有|得了|得过|过敏|怀孕|怀了|生了|流产|哺乳|喂奶|患|确诊|查出|做了|做过|换了|装了|在?吃着?|在?服|打着?|不吃|不能吃|忌口|吃素/;
const ASKS = /[吗么呢？?]|怎么|什么|哪|多少|[能可想]|推荐|如果|要是|会不会|是不是/;

/** Whether somebody tells something there that may hold for long; questions tell nothing. */
export const tells = ({ text }: Clause): boolean => TELLS.test(text) && !ASKS.test(text);

/** What somebody has told in their talks, and of whom, the latest first. */
export function toldInTalks(own: OwnRecords, now: Date): Clause[] {
  // All guests of a mirror share one list of talks: what one of them said is not another's.
  if (!own.one<Profile>('profile').read()) return [];
  const byRelation = relationsFor(familyOf(own).list());
  // What was said a hundred times counts once.
  const told = new Map<string, { clause: Clause; at: string }>();
  for (const { id } of conversationsOf(own).each({ sortedBy: 'updated_at', limit: MOST_TALKS })) {
    for (const { content, created_at: at } of messagesOf(own, id).each({ with: { role: 'user' } })) {
      if (!TELLS.test(content)) continue;
      for (const clause of clausesOf(byRelation(content)).filter(tells)) {
        const key = JSON.stringify(clause);
        const before = told.get(key)?.at ?? '';
        told.set(key, { clause, at: before > at ? before : at });
      }
    }
  }
  return [...told.values()]
    .filter(({ clause, at }) => stillHolds(clause.text, { at, now }))
    .map(({ clause }) => clause);
}
