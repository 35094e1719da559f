import { Circle, Path } from 'react-native-svg';

import { buildLiuchiModel, buildWuyunModel, QI_ELEMENT } from '@/almanac/movementsAndQi';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ELEMENT_TINTS } from '@/core/theme/elementTints';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { ChartFrame } from './ChartFrame';
import { polar, sectorPath } from './ringGeometry';
import { RingText } from './ringParts';
import type { YearChartProps } from './WuyunChart';

const QI_SPAN = 60;
const YUN_SPAN = 72;
const QUIET = PAINT.heather;

/** What comes with a year, in one picture: five guests among the movements, six among the qi. */
export function WuyunLiuchiChart({ yearGanzhi, size = 340 }: YearChartProps) {
  const { t } = useSettings();
  const { keYun, currentYun, suiYunText } = buildWuyunModel(yearGanzhi);
  const { steps, currentQi } = buildLiuchiModel(yearGanzhi);
  const centre = size / 2;
  const [core, inner, outer] = [0.13 * size, 0.285 * size, 0.475 * size];
  const now = ' · 当今';
  const sectorOf = (step: number) => {
    const start = (step - 2) * QI_SPAN - 120;
    return sectorPath(centre, inner, outer, start, start + QI_SPAN);
  };
  return (
    <ChartFrame
      size={size}
      label={tpl(t, '{gz}年五运六气总图，{sui}，当今客运{yun}，当今客气{qi}', {
        gz: t(yearGanzhi),
        sui: t(suiYunText),
        yun: t(keYun[currentYun].note),
        qi: t(steps[currentQi].keQi),
      })}
      caption={t('内环为客运五步（岁运所化），外环为客气六步（司天在泉所布），运气加临以观一年气化之盛衰')}
    >
      {steps.map(({ keQi, position, jieqiText }, index) => {
        const start = (index - 2) * QI_SPAN - 120;
        const { strong, light } = ELEMENT_TINTS[QI_ELEMENT[keQi]];
        const isNow = index === currentQi;
        return [
          <Path key={position} d={sectorOf(index)} fill={light} stroke="#FFFFFF" strokeWidth={1.5} />,
          <RingText
            key={`${position}-text`}
            point={polar(centre, (inner + outer) / 2, start + QI_SPAN / 2)}
            lines={[
              { text: keQi, offset: -0.034 * size, size: 0.03 * size, weight: 800, color: strong },
              { text: isNow ? position + now : position, offset: 0, size: 0.024 * size, color: QUIET },
              { text: jieqiText, offset: 0.032 * size, size: 0.022 * size, color: QUIET },
            ]}
          />,
        ];
      })}
      {/* After its neighbours, so that they leave it whole. */}
      <Path
        d={sectorOf(currentQi)}
        fill="none"
        stroke={ELEMENT_TINTS[QI_ELEMENT[steps[currentQi].keQi]].strong}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      {keYun.map(({ element, note }, index) => {
        const start = index * YUN_SPAN - 126;
        const isNow = index === currentYun;
        return [
          <Path
            key={note}
            d={sectorPath(centre, core, inner, start, start + YUN_SPAN)}
            fill={ELEMENT_TINTS[element].strong}
            fillOpacity={isNow ? 0.96 : 0.66}
            stroke="#FFFFFF"
            strokeWidth={1.5}
          />,
          <RingText
            key={`${note}-text`}
            point={polar(centre, (core + inner) / 2, start + YUN_SPAN / 2)}
            lines={[
              {
                text: `${element}运`,
                offset: -0.015 * size,
                size: 0.028 * size,
                weight: 800,
                color: WHITE,
              },
              { text: isNow ? note + now : note, offset: 0.017 * size, size: 0.022 * size, color: WHITE },
            ]}
          />,
        ];
      })}
      <Circle cx={centre} cy={centre} r={core} fill="#3D2B7A" stroke={GOLD_LINE} strokeWidth={1.2} />
      <RingText
        point={{ x: centre, y: centre }}
        lines={[
          { text: yearGanzhi, offset: -0.024 * size, size: 0.05 * size, weight: 800, color: WHITE },
          { text: suiYunText, offset: 0.036 * size, size: 0.029 * size, weight: 700, color: PAINT.candle },
        ]}
      />
    </ChartFrame>
  );
}
