import { Solar } from 'lunar-typescript';
import { clockOf, dayNumberOf } from '@/almanac/calendarDays';
import { doubleHourOf } from '@/almanac/doubleHours';
import { fourPillarsOf, yearGanzhi, yearGanzhiOf } from '@/almanac/pillars';
import { inChinese, type Say } from '../core/speaker';
import { placeNamed } from '../regions/placeNamed';

const CYCLES = 8;

/** The cycles of ten years that a life goes through; they run one way or the other by the year and the gender. */
export function luckCyclesOf(birth: Date, { isMale, say }: { isMale: boolean; say: Say }) {
  const solar = Solar.fromYmdHms(
    birth.getFullYear(),
    birth.getMonth() + 1,
    birth.getDate(),
    birth.getHours(),
    birth.getMinutes(),
    0,
  );
  const yun = solar
    .getLunar()
    .getEightChar()
    .getYun(isMale ? 1 : 0);
  const age = Object.entries({
    '{n}年': yun.getStartYear(),
    '{n}个月': yun.getStartMonth(),
    '{n}天': yun.getStartDay(),
  }).flatMap(([unit, n]) => (n ? [say(unit, { n })] : []));
  return {
    forward: yun.isForward(),
    startDesc: age.length
      ? say('出生后{age}', { age: age.join(say('，') === '，' ? '' : ' ') })
      : say('出生后当天'),
    startDate: yun.getStartSolar().toYmd(),
    // The years before the first cycle have none.
    list: yun
      .getDaYun(CYCLES + 1)
      .slice(1)
      .map((cycle) => ({
        ganZhi: cycle.getGanZhi(),
        startYear: cycle.getStartYear(),
        endYear: cycle.getEndYear(),
        startAge: cycle.getStartAge(),
        endAge: cycle.getEndAge(),
      })),
  };
}

/** The year in force, which begins with spring. */
export function yearInForce(now: Date) {
  const ganZhi = yearGanzhiOf(now);
  const year = now.getFullYear();
  return { year: ganZhi === yearGanzhi(year) ? year : year - 1, ganZhi };
}

/** Clocks in China follow this meridian. */
const CLOCK_LONGITUDE = 120;
const MINUTES_A_DEGREE = 4;

/** What the sun's own time at the place of birth says to the hour of the chart. */
export function sunTimeNote(birth: Date, region: string, say = inChinese): string | undefined {
  const place = placeNamed(region);
  // Elsewhere clocks follow other meridians.
  if (place?.country !== '中国') return undefined;
  const day = dayNumberOf(birth) - dayNumberOf(new Date(birth.getFullYear(), 0, 1)) + 1;
  const turn = (2 * Math.PI * (day - 81)) / 364;
  const sunAhead = 9.87 * Math.sin(2 * turn) - 7.53 * Math.cos(turn) - 1.5 * Math.sin(turn);
  const minutes = Math.round((place.longitude - CLOCK_LONGITUDE) * MINUTES_A_DEGREE + sunAhead);
  const sunTime = new Date(birth.getTime() + minutes * 60_000);
  const [told, real] = [birth, sunTime].map((time) => doubleHourOf(time.getHours()).name);
  const values = { place: place.name ?? '', time: clockOf(sunTime), hour: real };
  return told === real
    ? say('{place}的真太阳时为 {time}，仍在{hour}，时柱不变。', values)
    : say('{place}的真太阳时为 {time}，已在{hour}；若按真太阳时，时柱为{pillar}。', {
        ...values,
        pillar: fourPillarsOf(sunTime).hour.label,
      });
}
