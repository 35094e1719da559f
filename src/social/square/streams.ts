import { zh } from '@/i18n/zh';

/** The streams of the tab, in the order of their chips. "place" bears the name of the user's own. */
export const STREAMS = zh({
  recommend: '推荐',
  mark: '印记',
  follow: '关注',
  topic: '话题',
  place: '同城',
} as const);

export type Stream = keyof typeof STREAMS;

export const STREAM_KEYS = Object.keys(STREAMS) as Stream[];

/** What stands where a stream has no posts; the one of the place tells more. */
export const EMPTY_STREAMS = zh({
  recommend: '这里还很安静，来发布第一条动态',
  mark: '还没有打卡印记，点上方按钮留下今日功课',
  follow: '还没有关注任何人，去「推荐」里找到同修',
  topic: '这里还很安静，来发布第一条动态',
} as const);
