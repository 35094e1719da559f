import { Path } from 'react-native-svg';

import { buildLiuchiModel, isInHarmony, QI_NAMES } from '@/almanac/movementsAndQi';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { tpl } from '@/i18n/tpl';

import { ChartFrame } from './ChartFrame';
import { PAPER } from './chartPaper';
import { polar, sectorPath } from './ringGeometry';
import { NowMark, RingText, Seal, YearRim } from './ringParts';
import type { YearChartProps } from './WuyunChart';

const DATES = ['01/20', '03/20', '05/20', '07/22', '09/22', '11/22'];
const SPAN = 60;
/** The third step, that of the heaven, is above; the sixth, that of the earth, below. */
const startOf = (step: number) => (step - 2) * SPAN - SPAN / 2;

/** The six qi of a year: guests without, hosts within, and in the middle the two that rule its halves. */
export function LiuchiChart({ yearGanzhi, size = 320 }: YearChartProps) {
  const { t } = useSettings();
  const { steps, siTian, zaiQuan, currentQi } = buildLiuchiModel(yearGanzhi);
  const centre = size / 2;
  const font = 0.028 * size;
  const [core, middle, outer] = [0.185 * size, 0.295 * size, 0.385 * size];
  const ringOf = (step: number, from: number, to: number) =>
    sectorPath(centre, from, to, startOf(step), startOf(step) + SPAN);
  const rulers = [
    { name: '司天', qi: siTian, side: -1, fill: PAPER.tints[0], path: sectorPath(centre, 0, core, -90, 90) },
    { name: '在泉', qi: zaiQuan, side: 1, fill: PAPER.tints[1], path: sectorPath(centre, 0, core, 90, 270) },
  ];
  return (
    <ChartFrame
      size={size}
      isOnPaper
      label={[
        tpl(t, '{gz}年六气图，司天{heaven}，在泉{earth}，现在是{step}', {
          gz: t(yearGanzhi),
          heaven: t(siTian),
          earth: t(zaiQuan),
          step: t(QI_NAMES[currentQi]),
        }),
        ...steps.map(({ keQi, zhuQi }, step) =>
          tpl(t, '{step}：主{host}，客{guest}', {
            step: t(QI_NAMES[step]),
            host: t(zhuQi),
            guest: t(keQi),
          }),
        ),
      ].join('\n')}
      caption={t(
        '外环客气随年而变，中环主气年年固定，中央司天主上半年、在泉主下半年；朱印示客主加临相得与否',
      )}
    >
      {steps.map((step, index) => {
        const angle = startOf(index) + SPAN / 2;
        return [
          <Path
            key={`${index}-guest`}
            d={ringOf(index, middle, outer)}
            fill={PAPER.tints[index % 2]}
            stroke={PAPER.light}
            strokeWidth={1}
          />,
          <RingText
            key={`${index}-guest-name`}
            point={polar(centre, middle + 0.36 * (outer - middle), angle)}
            turn={angle}
            lines={[{ text: `客 ${step.keQi}`, offset: 0, size: 0.94 * font, weight: 700 }]}
          />,
          <Seal
            key={`${index}-seal`}
            point={polar(centre, middle + 0.8 * (outer - middle), angle)}
            turn={angle}
            text={isInHarmony(step) ? '相得' : '不相得'}
            size={0.7 * font}
          />,
          <Path
            key={`${index}-host`}
            d={ringOf(index, core, middle)}
            fill={PAPER.tints[(index + 1) % 2]}
            stroke={PAPER.light}
            strokeWidth={1}
          />,
          <RingText
            key={`${index}-host-name`}
            point={polar(centre, (core + middle) / 2, angle)}
            turn={angle}
            lines={[
              { text: `主 ${step.zhuQi}`, offset: -0.66 * font, size: 0.9 * font, weight: 700 },
              { text: QI_NAMES[index], offset: 0.76 * font, size: 0.8 * font, color: PAPER.soft },
            ]}
          />,
        ];
      })}
      {rulers.map(({ name, qi, side, fill, path }) => [
        <Path key={name} d={path} fill={fill} stroke={PAPER.card} strokeWidth={1.4} />,
        <RingText
          key={`${name}-qi`}
          point={{ x: centre, y: centre + side * 0.52 * core }}
          lines={[
            { text: name, offset: -0.66 * font, size: 0.78 * font, weight: 700, color: PAPER.soft },
            { text: qi, offset: 0.62 * font, size: 0.94 * font, weight: 800 },
          ]}
        />,
      ])}
      <YearRim size={size} font={font} dates={DATES.map((text, step) => ({ text, angle: startOf(step) }))} />
      <NowMark size={size} font={font} path={ringOf(currentQi, middle, outer)} angle={startOf(currentQi)} />
    </ChartFrame>
  );
}
