import { callServer } from '@/core/requests/callServer';
import type { Page, PagesSource } from '@/core/requests/usePages';
import { timeOfDay } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

/** What somebody left after a practice. */
export type CultivationMark = {
  id: string;
  taskId: string;
  taskName: string;
  meridian: string;
  timeRange: string;
  note: string;
  imageUrls: readonly string[];
  subType?: string;
  microType?: string;
  /** The task's day, "2026-03-09". */
  markDate: string;
  /** When it was written. */
  createdAt: string;
};

type CultivationMarksPage = {
  items?: readonly CultivationMark[];
  total?: number;
  nextCursor?: string | null;
};

const PAGE = 20;

/** The end of each page that was loaded: the service counts on from there. */
const cursors: (string | null | undefined)[] = [];

export const MARKS: PagesSource<CultivationMark, Page<CultivationMark> & { total: number }> = {
  key: ['cultivation', 'marks'],
  idOf: ({ id }) => id,
  isOwn: true,
  async load(page) {
    const before = page > 0 ? (cursors[page - 1] ?? undefined) : undefined;
    try {
      const reply = await callServer<CultivationMarksPage>('/cultivation/marks', {
        query: { limit: PAGE, before },
      });
      const { items = [], total = items.length, nextCursor } = reply;
      cursors[page] = nextCursor;
      return { items, total, hasMore: !!nextCursor };
    } catch (error) {
      console.warn('加载印记记录失败:', error);
      throw error;
    }
  },
};

export const markTitleOf = ({ microType, subType, taskName }: CultivationMark): string =>
  microType || subType || taskName;

export function fmtDateCN(date: string, t: (text: string) => string): string {
  const parts = date.split('-');
  if (parts.length !== 3) return date;
  const [y, m, d] = parts.map(Number);
  return tpl(t, '{y}年{m}月{d}日', { y, m, d });
}

/** The time of day of a moment; empty where nobody knows it. */
export function markTimeOf(createdAt: string): string {
  const moment = new Date(createdAt);
  return Number.isNaN(moment.getTime()) ? '' : timeOfDay(moment);
}
