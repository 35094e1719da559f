import type { ColorBand, GaugeTick, RiskLevel, Unrated } from '../model/reportDoc';

export const GREY_BAND = '#e6e8ea';

/** `fraction` is the place on the scale, from 0 to 1. */
export const bandColorAt = (bands: readonly ColorBand[], fraction: number) =>
  (bands.find(({ to }) => fraction * 100 <= to + 0.0001) ?? bands[bands.length - 1]).color;

/** Each band's part of the scale, in percent. */
export const bandWidths = (bands: readonly ColorBand[]) =>
  bands.map(({ to }, i) => Math.max(to - (i === 0 ? 0 : bands[i - 1].to), 0.01));

/** Where the bands of a score meet, and both of its ends. */
export const levelTicks = (bands: readonly ColorBand[], max: number): GaugeTick[] =>
  [0, ...bands.map(({ to }) => to)].map((edge) => {
    const at = (edge / 100) * max;
    return { at, text: String(Math.round(at)) };
  });

/** What stands in the scale of a risk that has no place on it. */
export const UNRATED: Readonly<Partial<Record<RiskLevel | Unrated, string>>> = {
  未采集: '本次未采集，暂不评级',
  未测: '本次未测，暂不评级',
  建议做心电图: '脉诊不能评级，以心电图为准',
} satisfies Record<Unrated, string>;

export const isUnrated = (level: RiskLevel | Unrated): level is Unrated => level in UNRATED;

/** The colour of the band that stands for a risk, and its middle from 0 to 1: the two lowest levels share the first. */
export function riskMark(level: RiskLevel, bands: readonly ColorBand[]): { color: string; middle: number } {
  const i = Math.min({ 无风险: 0, 低风险: 0, 中风险: 1, 高风险: 2 }[level], bands.length - 1);
  return { color: bands[i].color, middle: (bands[i].to - bandWidths(bands)[i] / 2) / 100 };
}
