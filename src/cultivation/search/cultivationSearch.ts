import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { zh } from '@/i18n/zh';

/** A task of today that has to do with the word. */
export type CultivationSearchHit = {
  id: string;
  /** A task without a time has none of these. */
  shichen?: string;
  meridian?: string;
  timeRange?: string;
  taskName?: string;
  taskType: string;
  taskBrief: string;
  practiceTime: string;
};

/** Each word has its own answer: a late one never stands under another. */
export const hitsFor = (word: string) =>
  ownResource(['cultivation', 'search', word], () =>
    callServer<readonly CultivationSearchHit[]>('/cultivation/search', { query: { q: word } }),
  );

export const SEARCH_HOT_WORDS = zh([
  '茶饮',
  '呼吸',
  '拉伸',
  '穴位',
  '音乐',
  '穿搭',
  '胆经',
  '肺经',
  '心经',
  '睡前',
]);
