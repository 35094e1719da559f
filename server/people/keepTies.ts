import { familyOf } from '../archive/family';
import type { Profile } from '../archive/profile';
import type { Call } from '../core/area';
import { bringIn } from '../tables/feedPosts';
import { LEFT_BEHIND } from '../core/ties';

/** Whom somebody wants to hear and to be heard by, and whom not. */
const LISTS = ['silenced', 'parted', 'alert-recipients', 'alert-senders', LEFT_BEHIND];

/**
 * Whoever has all their data deleted still belongs to their family, is told of those who count on them, and is not found
 * again by whom they had shut out. Gives what brings that back.
 */
export function keepTies({ db, mine, people, userId }: Call): () => void {
  const lists = LISTS.map((kind) => mine.many<object>(kind)).map((own) => ({ own, rows: own.list() }));
  const members = familyOf(mine)
    .list()
    .filter((member) => member.userId);
  // A child without a birth would be open to strangers.
  const birth = people.isChild(userId) && mine.one<Profile>('profile').read()?.birth_time;
  return () => {
    for (const { own, rows } of lists) {
      for (const { id, created_at, updated_at: _, ...row } of rows) {
        own.put(row, { id, at: Date.parse(created_at) });
      }
    }
    for (const { id, created_at, name, relation, userId: account, joinedAs } of members) {
      familyOf(mine).put({ name, relation, userId: account, joinedAs }, { id, at: Date.parse(created_at) });
    }
    if (birth) mine.one<Profile>('profile').write({ birth_time: birth });
    if (members.length || lists.some(({ rows }) => rows.length)) bringIn(db, userId);
  };
}
