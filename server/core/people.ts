import type { DatabaseSync, StatementSync } from 'node:sqlite';
import { NAMELESS } from '@/social/feed/feedRecords';
import { RINGING, type Tie } from '@/social/people/ties';
import { countOnEachOther, hasSilenced, isChild, isSeenBy, relativesOf, takesAlertsOf, tieSql } from './ties';

/** Who wants to reach whom. */
export type Way = { from: string; to: string };

export type People = ReturnType<typeof openPeople>;

/**
 * The one place that says what somebody may do to somebody. Whatever reaches a person from another asks here, or by the SQL
 * of `ties.ts` where rows are read and written.
 */
export function openPeople(db: DatabaseSync) {
  /** Prepared when it is first asked: the tables may not be there yet. */
  const ask = <Asked extends Record<string, string>>(sql: string) => {
    let statement: StatementSync | undefined;
    return (asked: Asked) => (statement ??= db.prepare(`SELECT ${sql} AS answer`)).get(asked)!.answer;
  };
  const tie = ask<Way>(tieSql(':from', ':to'));
  const silenced = ask<Way>(hasSilenced(':to', ':from'));
  const seen = ask<Way>(isSeenBy(':to', ':from'));
  const alerted = ask<Way>(takesAlertsOf(':to', ':from'));
  const alerts = ask<Way>(countOnEachOther(':from', ':to'));
  const child = ask<{ id: string }>(isChild(':id'));
  const relatives = ask<{ id: string }>(relativesOf(':id'));
  const name = ask<{ id: string }>(`coalesce(
    (SELECT nullif(body ->> 'nickname', '') FROM records WHERE owner = :id AND kind = 'profile' AND id = ''),
    (SELECT nickname FROM zoderer_profiles WHERE id = :id AND nickname <> '${NAMELESS}'), '')`);

  const silencedAs = ask<Way>(
    "(SELECT body ->> 'name' FROM records WHERE owner = :to AND kind = 'silenced' AND id = :from)",
  );
  const nameOf = (id: string) => name({ id }) as string;

  const tieOf = (way: Way) => tie(way) as Tie;
  /** Whether `to` wants to hear nothing more of `from`, who must never learn it. */
  const isSilenced = (way: Way) => !!silenced(way);
  return {
    tieOf,
    isSilenced,
    /** Whether a list shows `to` that `from` is there. */
    isSeen: (way: Way) => !!seen(way),
    /** Whether `to` is told of a health alert of `from`. */
    takesAlerts: (way: Way) => !!alerted(way),
    /** Whether calls ring: of those who know each other well, and of whoever would help in need. */
    mayRing: (way: Way) => {
      const between = tieOf(way);
      return RINGING.includes(between) || (between !== 'barred' && !!alerts(way));
    },
    isChild: (id: string) => !!child({ id }),
    /** Everybody who is a relative of theirs. */
    relativesOf: (id: string): string[] => JSON.parse(String(relatives({ id }))),
    /** As their profile has it, whatever their app says. */
    nameOf,
    /** The name of `from` where `to` reads it: whoever is silenced must not write by changing theirs. */
    nameTo: (way: Way) => (silencedAs(way) as string | null) || nameOf(way.from),
  };
}
