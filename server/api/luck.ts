import { Lunar } from 'lunar-typescript';
import { dayNumberOf } from '@/almanac/calendarDays';
import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { pillarFromGanZhi } from '@/almanac/pillars';
import { badFor, goodFor } from '../calendar/almanac';
import { currentType } from '../archive/constitution';
import { signedIn } from '../archive/signedIn';
import type { Area } from '../core/area';
import { seasonOf } from '../assistant/answers/personalNote';
import { SEASON_NOTES } from '../assistant/topics/notes';
import { calendarsOf } from '../calendar/calendars';

/** By how the day's element stands to the user's, in the order in which each nourishes the next. */
const MEETINGS = [
  {
    level: '吉',
    levelColor: '#2E9E6B',
    stars: 4,
    score: 84,
    mainComment: '今天和你同气，按平常的步子走就很顺。',
  },
  {
    level: '平',
    levelColor: '#5B7FD1',
    stars: 3,
    score: 70,
    mainComment: '今天付出的比收回来的多，给自己留点余力。',
  },
  {
    level: '吉',
    levelColor: '#2E9E6B',
    stars: 4,
    score: 80,
    mainComment: '今天你说了算，把拖着的那件事办掉。',
  },
  {
    level: '慎',
    levelColor: '#C98A2B',
    stars: 2,
    score: 58,
    mainComment: '今天宜慢半拍，话想好了再说，早点收工。',
  },
  {
    level: '大吉',
    levelColor: '#7853FD',
    stars: 5,
    score: 92,
    mainComment: '今天有人托着你，适合开口，也适合开始。',
  },
] as const;

const LUCKY: Record<FiveElement, { color: string; direction: string; time: string }> = {
  木: { color: '青绿', direction: '东', time: '卯时 5:00-7:00' },
  火: { color: '朱红', direction: '南', time: '午时 11:00-13:00' },
  土: { color: '米黄', direction: '中', time: '辰时 7:00-9:00' },
  金: { color: '月白', direction: '西', time: '申时 15:00-17:00' },
  水: { color: '玄蓝', direction: '北', time: '亥时 21:00-23:00' },
};

/** The generating order; the table of reckoning has it too. */
const stepsTo = (from: FiveElement, to: FiveElement) =>
  (ELEMENTS.indexOf(to) - ELEMENTS.indexOf(from) + ELEMENTS.length) % ELEMENTS.length;

const SHOWN = 4;

export default {
  'GET /today'(call) {
    const own = signedIn(call, '请先登录后查看今日运气');
    const now = new Date();
    const lunar = Lunar.fromDate(now);
    const { gregorian, ganzhi } = calendarsOf(now);
    const day = pillarFromGanZhi(lunar.getDayInGanZhi())!.stemElement;
    const notes = Object.values(SEASON_NOTES[seasonOf(now)]);
    return {
      date: gregorian.text,
      ganzhiDate: ganzhi.text,
      luck: {
        ...MEETINGS[stepsTo(currentType(own)?.element ?? day, day)],
        wuxingEnergy: ELEMENTS.map((element) => ({
          element,
          value: [90, 70, 50, 40, 60][stepsTo(day, element)],
        })),
        dominantWuxing: day,
        yi: goodFor(lunar).slice(0, SHOWN),
        ji: badFor(lunar).slice(0, SHOWN),
        healthTip: `${notes[dayNumberOf(now) % notes.length]}。`,
        lucky: LUCKY[day],
      },
    };
  },
} satisfies Area;
