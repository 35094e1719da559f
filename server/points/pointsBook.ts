import type { DatabaseSync } from 'node:sqlite';
import type { OwnRecords, RecordStore } from '../core/records';
import { refuse } from '../core/refuse';
import { inTransaction } from '../tables/inTransaction';
import { EARNINGS, type Earning, type EarningKey } from './earnings';
import { levelAt } from './levels';

/** One movement of points. */
export type PointsEntry = {
  type: 'income' | 'expense';
  amount: number;
  source: string;
  description: string;
  earning?: EarningKey;
  /** By how many minutes the clock of whoever earned it was ahead of UTC. */
  clock?: number;
  /** What comes back was earned before: it adds nothing to the total that makes the level. */
  isRefund?: true;
};

/** The most that quick tasks bring together in a day. */
export const DAILY_TASK_POINTS = 100;

const BOOK = 'fubao';
const BALANCE = 'fubao-balance';

export const pointsOf = (own: OwnRecords) => own.many<PointsEntry>(BOOK);

/** What somebody has earned and spent in all, beside the book: nobody has to add it up. */
type Balance = { total: number; spent: number; /** Of how many entries it is the sum. */ entries: number };

const NOTHING: Balance = { total: 0, spent: 0, entries: 0 };

const balanceIn = (own: OwnRecords) => own.one<Balance>(BALANCE);

function withEntry({ total, spent, entries: before }: Balance, entry: PointsEntry): Balance {
  const { type, amount, isRefund } = entry;
  const entries = before + 1;
  if (isRefund) return { total, spent: spent - amount, entries };
  return type === 'income'
    ? { total: total + amount, spent, entries }
    : { total, spent: spent + amount, entries };
}

/** Writes an entry into the book. One that is already there must not come again. */
export function book(own: OwnRecords, entry: PointsEntry, place?: { id?: string; at?: number }) {
  const balance = balanceIn(own).read() ?? NOTHING;
  pointsOf(own).put(entry, place);
  balanceIn(own).write(withEntry(balance, entry));
}

/** Adds up the books whose balance is missing or not that of all entries: a service that was older for a while wrote them. */
export function reckonBalances(db: DatabaseSync, records: RecordStore) {
  const books = db
    .prepare(
      `SELECT owner FROM records WHERE kind = ? GROUP BY owner
       EXCEPT SELECT balance.owner FROM records balance WHERE balance.kind = ? AND json_extract(balance.body, '$.entries') =
         (SELECT count(*) FROM records entry WHERE entry.owner = balance.owner AND entry.kind = ?)`,
    )
    .all(BOOK, BALANCE, BOOK);
  inTransaction(db, () => {
    for (const { owner } of books) {
      const own = records.of(String(owner));
      balanceIn(own).write(pointsOf(own).list().reduce(withEntry, NOTHING));
    }
  });
}

type Deed = {
  /** The id of the post, the guest or the order that it is about: the same deed counts once, however often it is told. */
  of?: string;
  /** In place of the usual points and words. */
  points?: number;
  description?: string;
  now?: Date;
};

const idOf = (earning: EarningKey, of: string) => `${earning}:${of}`;

export const hasEarned = (own: OwnRecords, earning: EarningKey, of: string): boolean =>
  !!pointsOf(own).find(idOf(earning, of));

/** Books what was done, and gives the points that it brought: 0 when it counts no more. */
export function earn(own: OwnRecords, earning: EarningKey, deed: Deed = {}): number {
  const { source, isTask, ...rule }: Earning = EARNINGS[earning];
  const { of, points = rule.points, description = rule.description, now = new Date() } = deed;
  const id = of && idOf(earning, of);
  if ((id && pointsOf(own).find(id)) || timesLeft(own, earning, now) === 0) return 0;
  const amount = isTask
    ? Math.min(
        Math.round(points * (1 + levelAt(balanceOf(own).total).bonus)),
        DAILY_TASK_POINTS - taskPointsOn(own, now),
      )
    : points;
  // A day's tasks may bring nothing any more: what was done is done all the same.
  const entry = { type: 'income', amount, source, description, earning, clock: clockAt(now) } as const;
  book(own, entry, { id, at: deed.now?.getTime() });
  return amount;
}

type Purchase = { amount: number; source: string; description: string; of?: string; at?: number };

/** Ends the request when the user has not as many points. Told again of the same thing, it takes nothing more. */
export function spend(own: OwnRecords, { amount, source, description, of, at }: Purchase) {
  const id = of && `spent:${of}`;
  if (id && pointsOf(own).find(id)) return;
  if (!Number.isInteger(amount) || amount < 0) refuse(400, '福气数量不正确');
  if (amount > balanceOf(own).left) refuse(409, '可布施福气不足');
  book(own, { type: 'expense', amount, source, description }, { id, at });
}

/** Gives back, once, what was spent on something. */
export function refund(own: OwnRecords, of: string, description: string) {
  const spent = pointsOf(own).find(`spent:${of}`);
  if (!spent || pointsOf(own).find(`refund:${of}`)) return;
  const { amount, source } = spent;
  book(own, { type: 'income', amount, source, description, isRefund: true }, { id: `refund:${of}` });
}

export function balanceOf(own: OwnRecords, now = new Date()) {
  const { total, spent } = balanceIn(own).read() ?? NOTHING;
  const earned = pointsOf(own)
    .list({ since: startOf('day', now) })
    .filter(({ type, isRefund }) => type === 'income' && !isRefund);
  return {
    /** All that was ever earned. */
    total,
    spent,
    left: total - spent,
    today: earned.reduce((points, { amount }) => points + amount, 0),
  };
}

/** How often something has earned points in the day, the week or the month that it counts by. */
export const timesDone = (own: OwnRecords, earning: EarningKey, now = new Date()): number =>
  pointsOf(own).count({ with: { earning }, ...spanOf(EARNINGS[earning].per, now) });

export const timesLeft = (own: OwnRecords, earning: EarningKey, now = new Date()): number =>
  Math.max(0, EARNINGS[earning].times - countedIn(own, EARNINGS[earning].per, now, earning).length);

const clockAt = (moment: Date) => -moment.getTimezoneOffset();
const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
/** No place on earth is that much ahead of another. */
const FURTHEST_MS = 27 * HOUR_MS;
/** Whoever says that they are elsewhere has no new day there before so long. A change to summer time is no journey. */
const DAY_ELSEWHERE_MS = 20 * HOUR_MS;
const SAME_PLACE_MINUTES = 60;

/** What has earned points in this day, week or month, by the clock of where somebody was: midnight comes once a day. */
function countedIn(own: OwnRecords, per: Earning['per'], now: Date, earning?: EarningKey) {
  const { since = 0, before = Infinity } = spanOf(per, now);
  const entries = pointsOf(own).list({
    ...(earning && { with: { earning } }),
    since: since - FURTHEST_MS,
    ...(before < Infinity && { before: before + FURTHEST_MS }),
  });
  return entries.filter(({ created_at, clock = clockAt(now) }) => {
    const at = Date.parse(created_at);
    const ahead = clock - clockAt(now);
    const there = at + ahead * MINUTE_MS;
    const isElsewhere = Math.abs(ahead) > SAME_PLACE_MINUTES;
    return (since <= there && there < before) || (isElsewhere && Math.abs(+now - at) < DAY_ELSEWHERE_MS);
  });
}

export const timesSince = (own: OwnRecords, earning: EarningKey, since: number): number =>
  pointsOf(own).count({ with: { earning }, since });

type Days = { since?: number; /** No more than so many are looked for. */ most?: number };

/** The beginnings of the latest days on which any of these has earned points. */
export function daysOf(
  own: OwnRecords,
  earnings: readonly EarningKey[],
  { since, most = Infinity }: Days = {},
): ReadonlySet<number> {
  const days = new Set<number>();
  for (const earning of earnings)
    for (const { created_at } of pointsOf(own).each({ with: { earning }, since })) {
      if (days.size >= most) return days;
      days.add(startOf('day', new Date(created_at)));
    }
  return days;
}

/** The days in a row, up to today or yesterday, on which something earned points. */
export function streakOf(own: OwnRecords, earning: EarningKey, now = new Date(), since = 0): number {
  const dayBefore = (back: number) => +new Date(now.getFullYear(), now.getMonth(), now.getDate() - back);
  const first = timesSince(own, earning, dayBefore(0)) ? 0 : 1;
  let length = 0;
  for (const { created_at } of pointsOf(own).each({
    with: { earning },
    since,
    before: dayBefore(first - 1),
  })) {
    const day = startOf('day', new Date(created_at));
    if (day === dayBefore(first + length)) length += 1;
    else if (day < dayBefore(first + length)) break;
  }
  return length;
}

export const taskPointsOn = (own: OwnRecords, now: Date): number =>
  countedIn(own, 'day', now)
    .filter(({ earning }) => earning && (EARNINGS[earning] as Earning).isTask)
    .reduce((points, { amount }) => points + amount, 0);

/** From the beginning of the day, the week or the month of a moment to its end. */
export function spanOf(per: Earning['per'], now: Date) {
  const since = startOf(per, now);
  const [year, month, day] = [now.getFullYear(), now.getMonth(), new Date(since).getDate()];
  switch (per) {
    case 'day':
      return { since, before: +new Date(year, month, day + 1) };
    case 'week':
      return { since, before: new Date(since).setDate(day + 7) };
    case 'month':
      return { since, before: +new Date(year, month + 1, 1) };
    case 'life':
      return {};
  }
}

/** When the day, the week from Monday or the month of a moment began. */
export function startOf(per: Earning['per'], now: Date): number {
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  switch (per) {
    case 'day':
      return +new Date(year, month, day);
    case 'week':
      return +new Date(year, month, day - ((now.getDay() + 6) % 7));
    case 'month':
      return +new Date(year, month, 1);
    case 'life':
      return 0;
  }
}
