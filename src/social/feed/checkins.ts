import { addDays, fmtDate } from '@/almanac/calendarDays';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { feedTable, findMyProfileId } from './feedClient';
import { numberIn, type PlaceNames, type ZodererIdentity } from './feedRecords';
import { readFresh } from './keptRows';
import { localRead } from './localStore';
import { publishPost, type PublishResult } from './publishing';

/** A practice that one tap publishes as done. */
export interface CheckinItem {
  key: string;
  label: string;
  icon: IconName;
  topic: string;
  template: string;
}

const row = (key: string, label: string, icon: IconName, done: string): CheckinItem => ({
  key,
  label,
  icon,
  topic: '养生打卡',
  template: done,
});

export const CHECKIN_ITEMS: readonly CheckinItem[] = [
  row('baduanjin', zh('八段锦'), 'body-outline', zh('八段锦一遍，肩颈松快了些，继续坚持。')),
  row('water', zh('饮水'), 'water-outline', zh('温水七杯已达成，忌生冷，脾胃安稳。')),
  row('sleep', zh('早睡'), 'moon-outline', zh('子时前入睡，晨起神清气爽。')),
  row('moxa', zh('艾灸'), 'flame-outline', zh('艾灸足三里与关元，温热透达，腹中暖了。')),
  row('meditate', zh('静坐'), 'leaf-outline', zh('静坐观息二十分钟，心气渐平。')),
  row('meridian', zh('经络拍打'), 'fitness-outline', zh('胆经拍打加拉伸，腿脚轻快许多。')),
];

export const publishCheckin = (
  { template, topic, label }: CheckinItem,
  me: ZodererIdentity,
  place?: PlaceNames | null,
): Promise<PublishResult> =>
  publishPost(
    {
      content: tpl(tg, '今日印记 · {done}', { done: tg(template) }),
      images: [],
      kind: 'checkin',
      topic,
      tags: ['印记', label],
      place,
    },
    me,
  );

export interface MarkStats {
  /** Days with a check-in. */
  total: number;
  /** Such days in a row until today, or until yesterday while today has none. */
  streak: number;
  todayDone: boolean;
  /** Such as "2026-03-09", the earliest first. */
  days: string[];
}

const LONGEST_STREAK = 400;

export function buildMarkStats(times: readonly number[], now: number): MarkStats {
  const days = [...new Set(times.map((time) => fmtDate(new Date(time))))].sort();
  const today = fmtDate(new Date(now));
  const todayDone = days.includes(today);
  let streak = 0;
  for (
    let day = todayDone ? today : addDays(today, -1);
    days.includes(day) && streak < LONGEST_STREAK;
    day = addDays(day, -1)
  )
    streak += 1;
  return { total: days.length, streak, todayDone, days };
}

const MOST_TIMES = 500;

/** The signed-in user's check-ins. */
export async function fetchMarkStats(): Promise<MarkStats> {
  const times = await readFresh(readCheckinTimes);
  const kept = (await localRead('posts')).filter(({ kind }) => kind === 'checkin');
  return buildMarkStats([...times, ...kept.map(({ createdAt }) => createdAt)], Date.now());
}

async function readCheckinTimes(): Promise<number[]> {
  const me = await findMyProfileId();
  if (!me) return [];
  const posts = await feedTable('zoderer_posts');
  const { data } = await posts
    .select('created_at')
    .eq('author_id', me)
    .eq('kind', 'checkin')
    .eq('status', 'active')
    .order('created_at', { ascending: false })
    .limit(MOST_TIMES)
    .throwOnError();
  return data.map(({ created_at }) => numberIn(created_at, Date.now()));
}
