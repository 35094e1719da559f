import { solarTermOf, type HomeNow } from './calendarLine';
import type { LifeOverview } from './life/lifeOverview';

type Moment = { overview: LifeOverview | undefined; now: HomeNow | undefined; hour: number };

/** What the mindful line of this moment is made from. */
export const mindfulContextOf = ({ overview, now, hour, lang }: Moment & { lang: string }) => ({
  lifeIndex: overview?.lifeIndex.value,
  hour,
  solarTerm: now && solarTermOf(now),
  lang,
});

/** What the questions of this moment are chosen by. */
export function questionContextOf({ overview, now, hour }: Moment) {
  const { jing, qi, shen } = overview?.jingQiShen ?? {};
  const lifeIndex = overview?.lifeIndex.value;
  const sky = now && (solarTermOf(now) ?? now.calendars?.ganzhi?.text);
  return {
    hour,
    lifeIndex,
    jing: jing?.value,
    qi: qi?.value,
    shen: shen?.value,
    solarTerm: sky,
    astronomy: sky,
    geography: now?.weather?.text,
    stateText: overview?.stateText,
    human: lifeIndex === undefined ? overview?.stateText : `生命指数 ${lifeIndex}`,
  };
}
