import type { FubaoLedgerEntry, FubaoLedgerPage } from '@/points/pointsApi';
import type { OwnRecords } from '../core/records';
import { balanceOf, pointsOf, startOf } from './pointsBook';

const PAGE = 20;

type Asked = { type?: string; period?: string; page?: string };

/** A page of all movements, the latest first. */
export function ledgerPage(
  own: OwnRecords,
  { type, period, page }: Asked,
  now = new Date(),
): FubaoLedgerPage {
  const since = period === 'today' ? 'day' : period === 'week' || period === 'month' ? period : 'life';
  const first = (Math.max(1, Math.floor(Number(page)) || 1) - 1) * PAGE;
  const meant = pointsOf(own)
    .each({ since: startOf(since, now) })
    // After a day's fill a task brings nothing, and moved nothing.
    .filter(({ amount }) => amount > 0)
    .filter((entry) => (type !== 'income' && type !== 'expense') || entry.type === type)
    .drop(first)
    .take(PAGE + 1)
    .toArray();
  const { total, left, spent } = balanceOf(own, now);
  return {
    list: meant
      .slice(0, PAGE)
      .map(({ id, type, amount, source, description, created_at }): FubaoLedgerEntry => ({
        id,
        type,
        amount,
        source,
        description,
        created_at,
      })),
    summary: { totalZeri: total, consumableZeri: left, consumedZeri: spent },
    hasMore: meant.length > PAGE,
  };
}
