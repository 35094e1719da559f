import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { EARNINGS, type Earning, type EarningKey } from './earnings';
import { levelAt } from './levels';

/** One movement of points. */
export type PointsEntry = {
  type: 'income' | 'expense';
  amount: number;
  source: string;
  description: string;
  earning?: EarningKey;
  /** What comes back was earned before: it adds nothing to the total that makes the level. */
  isRefund?: true;
};

/** The most that quick tasks bring together in a day. */
export const DAILY_TASK_POINTS = 100;

const BOOK = 'fubao';

export const pointsOf = (own: OwnRecords) => own.many<PointsEntry>(BOOK);

/** The same records with the book as it stands now: whoever asks it a hundred things in a row reads it once. */
export function withOpenBook(own: OwnRecords): OwnRecords {
  const entries = pointsOf(own).list();
  const many: OwnRecords['many'] = <T extends object>(kind: string) => ({
    ...own.many<T>(kind),
    ...(kind === BOOK && { list: () => entries as unknown as Kept<T>[] }),
  });
  return { ...own, many };
}

type Deed = {
  /** The id of the post, the guest or the order that it is about: the same deed counts once, however often it is told. */
  of?: string;
  /** In place of the usual points and words. */
  points?: number;
  description?: string;
  now?: Date;
};

/** Books what was done, and gives the points that it brought: 0 when it counts no more. */
export function earn(own: OwnRecords, earning: EarningKey, deed: Deed = {}): number {
  const { source, isTask, ...rule }: Earning = EARNINGS[earning];
  const { of, points = rule.points, description = rule.description, now = new Date() } = deed;
  const id = of && `${earning}:${of}`;
  if ((id && pointsOf(own).find(id)) || timesLeft(own, earning, now) === 0) return 0;
  const amount = isTask
    ? Math.min(
        Math.round(points * (1 + levelAt(balanceOf(own).total).bonus)),
        DAILY_TASK_POINTS - taskPointsOn(own, now),
      )
    : points;
  // A day's tasks may bring nothing any more: what was done is done all the same.
  pointsOf(own).put(
    { type: 'income', amount, source, description, earning },
    { id, at: deed.now?.getTime() },
  );
  return amount;
}

type Purchase = { amount: number; source: string; description: string; of?: string; at?: number };

/** Ends the request when the user has not as many points. Told again of the same thing, it takes nothing more. */
export function spend(own: OwnRecords, { amount, source, description, of, at }: Purchase) {
  const id = of && `spent:${of}`;
  if (id && pointsOf(own).find(id)) return;
  if (!Number.isInteger(amount) || amount < 0) refuse(400, '福气数量不正确');
  if (amount > balanceOf(own).left) refuse(409, '可布施福气不足');
  pointsOf(own).put({ type: 'expense', amount, source, description }, { id, at });
}

/** Gives back, once, what was spent on something. */
export function refund(own: OwnRecords, of: string, description: string) {
  const spent = pointsOf(own).find(`spent:${of}`);
  if (!spent || pointsOf(own).find(`refund:${of}`)) return;
  const { amount, source } = spent;
  pointsOf(own).put({ type: 'income', amount, source, description, isRefund: true }, { id: `refund:${of}` });
}

export function balanceOf(own: OwnRecords, now = new Date()) {
  const entries = pointsOf(own).list();
  const sum = (isMeant: (entry: (typeof entries)[number]) => boolean) =>
    entries.filter(isMeant).reduce((points, { amount }) => points + amount, 0);
  const total = sum(({ type, isRefund }) => type === 'income' && !isRefund);
  const spent = sum(({ type }) => type === 'expense') - sum(({ isRefund }) => !!isRefund);
  const today = startOf('day', now);
  return {
    /** All that was ever earned. */
    total,
    spent,
    left: total - spent,
    today: sum(
      ({ type, isRefund, created_at }) => type === 'income' && !isRefund && Date.parse(created_at) >= today,
    ),
  };
}

/** How often something has earned points in the day, the week or the month that it counts by. */
export function timesDone(own: OwnRecords, earning: EarningKey, now = new Date()): number {
  const { per }: Earning = EARNINGS[earning];
  return pointsOf(own)
    .list()
    .filter((entry) => entry.earning === earning && isIn(per, entry.created_at, now)).length;
}

export const timesLeft = (own: OwnRecords, earning: EarningKey, now = new Date()): number =>
  Math.max(0, EARNINGS[earning].times - timesDone(own, earning, now));

export const timesSince = (own: OwnRecords, earning: EarningKey, since: number): number =>
  pointsOf(own)
    .list()
    .filter((entry) => entry.earning === earning && Date.parse(entry.created_at) >= since).length;

/** The beginnings of the days since a moment on which any of these has earned points. */
export const daysOf = (own: OwnRecords, earnings: readonly EarningKey[], since = 0): ReadonlySet<number> =>
  new Set(
    pointsOf(own)
      .list()
      .filter(({ earning }) => earning && earnings.includes(earning))
      .map(({ created_at }) => startOf('day', new Date(created_at)))
      .filter((day) => day >= since),
  );

/** The days in a row, up to today or yesterday, on which something earned points. */
export function streakOf(own: OwnRecords, earning: EarningKey, now = new Date(), since = 0): number {
  const days = daysOf(own, [earning], since);
  const dayBefore = (back: number) => +new Date(now.getFullYear(), now.getMonth(), now.getDate() - back);
  const first = days.has(dayBefore(0)) ? 0 : 1;
  let length = 0;
  while (days.has(dayBefore(first + length))) length += 1;
  return length;
}

export const taskPointsOn = (own: OwnRecords, now: Date): number =>
  pointsOf(own)
    .list()
    .filter(({ earning, created_at }) => {
      const { isTask }: Partial<Earning> = earning ? EARNINGS[earning] : {};
      return isTask && isIn('day', created_at, now);
    })
    .reduce((points, { amount }) => points + amount, 0);

const isIn = (per: Earning['per'], moment: string, now: Date) =>
  startOf(per, new Date(moment)) === startOf(per, now);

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
