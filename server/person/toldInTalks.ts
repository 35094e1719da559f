import { conversationsOf, messagesOf } from '../assistant/talk/conversations';
import type { Profile } from '../archive/profile';
import type { OwnRecords } from '../core/records';
import { stillHolds } from './stillHolds';

const MOST_TALKS = 12;
/** "我对虾过敏", "奶奶在吃华法林". */
const TELLS =
  /有|得了|得过|过敏|怀孕|怀了|生了|流产|哺乳|喂奶|患|确诊|查出|做了|做过|换了|装了|在?吃着?|在?服|打着?|不吃|不能吃|忌口|吃素/;
const ASKS = /[吗么呢？?]|怎么|什么|哪|多少|[能可想]|推荐|如果|要是|会不会|是不是/;

/** What somebody has told in their talks, the latest first; questions tell nothing. */
export function toldInTalks(
  own: OwnRecords,
  now: Date,
  partsOf: (text: string) => readonly string[],
): string[] {
  // All guests of a mirror share one list of talks: what one of them said is not another's.
  if (!own.one<Profile>('profile').read()) return [];
  const told = conversationsOf(own)
    .list({ sortedBy: 'updated_at', limit: MOST_TALKS })
    .flatMap(({ id }) => messagesOf(own, id).list())
    .flatMap(({ role, content, created_at: at }) =>
      role === 'user' && TELLS.test(content)
        ? partsOf(content).filter(
            (part) => TELLS.test(part) && !ASKS.test(part) && stillHolds(part, { at, now }),
          )
        : [],
    );
  // Every answer goes through all of it: what was said a hundred times counts once.
  return [...new Set(told)];
}
