import { Solar } from 'lunar-typescript';
import { clockOf, dayNumberOf } from '@/almanac/calendarDays';
import { doubleHourOf } from '@/almanac/doubleHours';
import { fourPillarsOf, yearGanzhi, yearGanzhiOf } from '@/almanac/pillars';
import { placeNamed } from '../regions/placeNamed';

const CYCLES = 8;

/** The cycles of ten years that a life goes through; they run one way or the other by the year and the gender. */
export function luckCyclesOf(birth: Date, isMale: boolean) {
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
  const age = [
    [yun.getStartYear(), '年'],
    [yun.getStartMonth(), '个月'],
    [yun.getStartDay(), '天'],
  ] as const;
  return {
    forward: yun.isForward(),
    startDesc: `出生后${age.flatMap(([count, unit]) => (count ? [count + unit] : [])).join('') || '当天'}`,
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
export function sunTimeNote(birth: Date, region: string): string | undefined {
  const place = placeNamed(region);
  // Elsewhere clocks follow other meridians.
  if (place?.country !== '中国') return undefined;
  const day = dayNumberOf(birth) - dayNumberOf(new Date(birth.getFullYear(), 0, 1)) + 1;
  const turn = (2 * Math.PI * (day - 81)) / 364;
  const sunAhead = 9.87 * Math.sin(2 * turn) - 7.53 * Math.cos(turn) - 1.5 * Math.sin(turn);
  const minutes = Math.round((place.longitude - CLOCK_LONGITUDE) * MINUTES_A_DEGREE + sunAhead);
  const sunTime = new Date(birth.getTime() + minutes * 60_000);
  const [told, real] = [birth, sunTime].map((time) => doubleHourOf(time.getHours()).name);
  const start = `${place.name}的真太阳时为 ${clockOf(sunTime)}`;
  return told === real
    ? `${start}，仍在${told}，时柱不变。`
    : `${start}，已在${real}；若按真太阳时，时柱为${fourPillarsOf(sunTime).hour.label}。`;
}
