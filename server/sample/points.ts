/*
 * Builds a month of points by replaying the user's deeds through the same functions that book real
 * ones, each with its past date. News and the neighbours' totals are written first, and her own
 * book only if it is still empty. Neighbours and posts are read from the community tables, so the
 * feed has to be filled before this sample.
 */
import type { Profile } from '../archive/profile';
import type { OwnRecords } from '../core/records';
import { daysAgo, type Sample } from '../household/household';
import { PEOPLE } from '../household/people';
import { checkIn } from '../points/checkIn';
import { donate } from '../points/donations';
import type { EarningKey } from '../points/earnings';
import { redeem } from '../points/gifts';
import { pointsNews, type PointsNews } from '../points/news';
import { book, earn, pointsOf } from '../points/pointsBook';
import { levelsOf } from '../regions/placeNamed';
import { MEMBERS } from '../household/feedTexts';

const NEWS: (PointsNews & { at: number })[] = [
  { icon: 'gift', content: '福气铺的优品券，现在下单就能抵扣。', at: daysAgo(0, '08:00') },
  { icon: 'fire', content: '连着签到满七天，第七天起每天得 25 福气。', at: daysAgo(1, '09:30') },
  {
    icon: 'heart-pulse',
    content: '戴着戒指的日子，心率、血氧和步数会自动记入今日福气。',
    at: daysAgo(3, '10:00'),
  },
  { icon: 'user-group', content: '把祝福语邀请码交给亲友，你们双方都得福气。', at: daysAgo(6, '19:00') },
  { icon: 'tree', content: '累计福气满两千，便入「仁者」之境。', at: daysAgo(11, '08:30') },
];

/** What she did in the last month, by the days before today. */
const DEEDS: Partial<Record<EarningKey, readonly number[]>> = {
  share: [23, 17, 9, 2],
  luck: [27, 24, 21, 15, 12, 8, 5, 3, 1],
  constitution_quick: [26, 13, 4],
  inquiry: [28, 6],
  radu: [19, 10, 2],
  innate_constitution: [22],
  practice: [2, 1],
};
/**
 * These gaps split the check-ins into runs of 9, 8, 3 and 6 days, so a check-in today would be the
 * seventh in a row.
 */
const MISSED_MORNINGS = [20, 11, 7];

/** A month of her points, and the community that she is ranked in. */
const fill: Sample = ({ db, records, userId }) => {
  for (const { at, ...news } of NEWS) pointsNews(records).put(news, { at });
  addNeighbours(records.of, db.prepare('SELECT user_id, nickname FROM zoderer_profiles').all());

  const own = records.of(userId);
  // Who used the app before this sample came has a book of their own.
  if (pointsOf(own).count()) return;
  const on = (days: number, time: string) => new Date(daysAgo(days, time));
  // From the oldest day to yesterday, so that each check-in finds the earlier ones already booked.
  // Today stays free for the user.
  for (let days = 29; days > 0; days -= 1) {
    if (!MISSED_MORNINGS.includes(days)) checkIn(own, on(days, '07:20'));
    for (const [key, dates] of Object.entries(DEEDS)) {
      if (dates.includes(days)) earn(own, key as EarningKey, { now: on(days, '20:15') });
    }
    if (days === 16) {
      // The invitation is booked as an earning and also listed under 'invited', both tied to the
      // same person and time.
      earn(own, 'invite', { of: PEOPLE.zhiqiu.id, now: on(days, '12:05') });
      own.many('invited').put({}, { id: PEOPLE.zhiqiu.id, at: daysAgo(days, '12:05') });
    }
  }
  const posts = db
    .prepare('SELECT id, created_at FROM zoderer_posts WHERE author_id = ? ORDER BY created_at')
    .all(userId);
  // Each of her posts earns once, under its own id and at the time it was written.
  for (const { id, created_at } of posts) {
    earn(own, 'moment', { of: String(id), now: new Date(Number(created_at)) });
  }
  // Spending comes after all earnings are in the book, though its dates lie within the month.
  redeem(own, 'coupon_5', daysAgo(14, '21:00'));
  donate(own, { objectKey: 'prayer', note: '愿妈妈睡得安稳', at: daysAgo(8, '06:50') });
  donate(own, { objectKey: 'lamp', note: '', at: daysAgo(3, '22:10') });
};

export default fill;

type Row = Record<string, unknown>;

function addNeighbours(recordsOf: (id: string) => OwnRecords, rows: readonly Row[]) {
  for (const [index, { nickname, place }] of MEMBERS.entries()) {
    const id = rows.find((row) => row.nickname === nickname)?.user_id;
    // Members whose nickname has no profile are left out.
    if (!id) continue;
    // Places run from small to large, and levelsOf is given the reverse. The copy is needed
    // because reverse changes its array in place.
    const { province = '', city = '', district = '' } = levelsOf([...place].reverse());
    // A city that bears the name of its province is not repeated, and empty levels leave no double
    // spaces.
    const home = [province, city === province ? '' : city, district].filter(Boolean).join(' ');
    const own = recordsOf(String(id));
    own.one<Profile>('profile').merge({ nickname, current_region: home });
    // From 1.2 to 6 thousand and down to some tens, each a little apart.
    const amount = Math.round(6240 / (1 + index * 0.55)) + ((index * 37) % 90);
    book(
      own,
      { type: 'income', amount, source: '积福', description: '往日所积福气' },
      { id: 'before', at: daysAgo(30 + index, '09:00') },
    );
  }
}
