import { Circle, Path } from 'react-native-svg';

import { buildWuyunModel, YUN_NAMES } from '@/almanac/movementsAndQi';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { tpl } from '@/i18n/tpl';

import { ChartFrame } from './ChartFrame';
import { PAPER } from './chartPaper';
import { polar, sectorPath } from './ringGeometry';
import { NowMark, RingText, Seal, YearRim } from './ringParts';

export type YearChartProps = { /** Stem and branch. */ yearGanzhi: string; size?: number };

/** The days on which the calendar has the terms that begin each movement. */
const DATES = ['01/20', '04/02', '06/15', '08/30', '11/11'];
const SPAN = 72;
/** The third movement is above, and the year goes round with the clock. */
const startOf = (step: number) => (step - 2) * SPAN - SPAN / 2;

/** The five movements of a year: the same hosts every year, and the guests that come with it. */
export function WuyunChart({ yearGanzhi, size = 320 }: YearChartProps) {
  const { t } = useSettings();
  const { zhuYun, keYun, currentYun, suiYunText } = buildWuyunModel(yearGanzhi);
  const centre = size / 2;
  const font = 0.03 * size;
  const [inner, outer] = [0.235 * size, 0.385 * size];
  const ringOf = (step: number) => sectorPath(centre, inner, outer, startOf(step), startOf(step) + SPAN);
  const stepText = (step: number) =>
    tpl(t, '{step}：主{host}，客{guest}', {
      step: t(YUN_NAMES[step]),
      host: t(zhuYun[step].note),
      guest: t(keYun[step].note),
    });
  return (
    <ChartFrame
      size={size}
      isOnPaper
      label={[
        tpl(t, '{gz}年五运图，{sui}，现在是{step}', {
          gz: t(yearGanzhi),
          sui: t(suiYunText),
          step: t(YUN_NAMES[currentYun]),
        }),
        ...YUN_NAMES.map((_, step) => stepText(step)),
      ].join('\n')}
      caption={t('中央内圈为五运次序，外环每步上为主运、下为客运，朱印标客运太少；圆周列二十四气与交运日')}
    >
      <Circle cx={centre} cy={centre} r={outer} fill={PAPER.light} stroke={PAPER.rim} strokeWidth={1.2} />
      {YUN_NAMES.map((name, step) => {
        const angle = startOf(step) + SPAN / 2;
        return [
          <Path
            key={`${name}-ring`}
            d={ringOf(step)}
            fill={PAPER.tints[step % 2]}
            stroke={PAPER.light}
            strokeWidth={1}
          />,
          <RingText
            key={`${name}-notes`}
            point={polar(centre, inner + 0.38 * (outer - inner), angle)}
            turn={angle}
            lines={[
              { text: `主 ${zhuYun[step].note}`, offset: -0.78 * font, size: font, weight: 700 },
              { text: `客 ${keYun[step].note}`, offset: 0.78 * font, size: 0.9 * font, color: PAPER.soft },
            ]}
          />,
          <Seal
            key={`${name}-seal`}
            point={polar(centre, inner + 0.82 * (outer - inner), angle)}
            turn={angle}
            text={keYun[step].note.charAt(0) + keYun[step].element}
            size={0.74 * font}
          />,
          <Path
            key={`${name}-disc`}
            d={sectorPath(centre, 0, inner, startOf(step), startOf(step) + SPAN)}
            fill={PAPER.tints[(step + 1) % 2]}
            stroke={PAPER.card}
            strokeWidth={1.4}
          />,
          <RingText
            key={`${name}-name`}
            point={polar(centre, 0.58 * inner, angle)}
            lines={[{ text: name.replace('运', '之运'), offset: 0, size: 1.02 * font, weight: 800 }]}
          />,
        ];
      })}
      <YearRim size={size} font={font} dates={DATES.map((text, step) => ({ text, angle: startOf(step) }))} />
      <NowMark size={size} font={font} path={ringOf(currentYun)} angle={startOf(currentYun)} />
    </ChartFrame>
  );
}
