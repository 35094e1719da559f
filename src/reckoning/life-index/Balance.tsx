import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Polygon } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { balanceOfTreasures, type Treasure } from '@/home/life/treasures';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { GOLD_LINE } from '@/core/theme/tokens';
import { Points } from '@/reckoning/look/Lines';

import { TREASURE_COLORS } from './lifeIndexPalette';
import type { LifeIndexReport } from './lifeIndexReport';
import { getShengKeRelation, hoursOfNow, TREASURE_NAMES } from './lifeIndexRules';

const CARE: Record<Treasure, { reason: string; advice: string }> = zh({
  jing: {
    reason: '肾藏精，精足则元气充盈，宜早卧养精、节欲保精。',
    advice: '子时前入睡，养精蓄锐',
  },
  qi: {
    reason: '脾肺主气，气足则推动有力，宜规律饮食、适度运动以助气血运行。',
    advice: '顺时进餐，适度运动助气行',
  },
  shen: {
    reason: '心主神明，神足则思维敏捷，宜静心养神、午间小憩。',
    advice: '午时小憩或静坐，宁心安神',
  },
});

/** How evenly the three stand, what that says, and what to do for the weakest. */
export function Balance({ report }: { report: LifeIndexReport }) {
  const { t } = useSettings();
  const { current } = hoursOfNow(report);
  const { element = '', fullName = '' } = report.constitution;
  const { range, weakest, score, isEven } = balanceOfTreasures(report);
  const dim = t(TREASURE_NAMES[weakest]);
  const words = {
    dim,
    min: report[weakest],
    range,
    wx: t(element),
    fullName: t(fullName),
    name: t(current.name),
    meridian: t(current.meridian),
    organ: t(current.organ),
    desc: t(current.desc),
  };
  return (
    <>
      <Plaque>
        <Triangle report={report} />
        <Text size="body" weight="600" style={styles.centred}>
          {tpl(t, '平衡度：{score}分 ｜ 状态：{status}', {
            score,
            status: isEven ? t('三维均衡，状态协调') : tpl(t, '相对平衡，{dim}稍弱', { dim }),
          })}
        </Text>
      </Plaque>
      {!!element && (
        <>
          <Plaque title={t('中医关联解读')} icon="book-outline">
            <Text size="body">
              {`"${tpl(
                t,
                '{dim}指数相对偏低（{min}分），{tip}结合您{wx}型体质（{fullName}），当前{name}{meridian}当令，{desc}。',
                { ...words, tip: t(CARE[weakest].reason) },
              )}"`}
            </Text>
          </Plaque>
          <Plaque title={t('气质-时辰-失衡关联')} icon="git-network-outline">
            <Points
              lines={[
                tpl(t, '气质：{wx}型（{fullName}）', words),
                tpl(t, '当前时辰：{name}（{organ}经，属{wx}）→ {rel}', {
                  ...words,
                  wx: t(current.element),
                  rel: t(getShengKeRelation(element, current.element)),
                }),
                tpl(t, '失衡提示：三维极差 {range} 分，{dim}指数（{min}分）为当前短板', words),
                tpl(t, '建议：{tip}', { tip: t(CARE[weakest].advice) }),
              ]}
            />
          </Plaque>
        </>
      )}
    </>
  );
}

const SIDE = 150;
/** From the middle to the corners. */
const CORNERS: Record<Treasure, readonly [x: number, y: number]> = {
  jing: [0, -1],
  qi: [-0.866, 0.5],
  shen: [0.866, 0.5],
};

/** The three values at the corners of a triangle, and the shape that they span in it. */
function Triangle({ report }: { report: LifeIndexReport }) {
  const { t, palette } = useSettings();
  const keys = Object.keys(CORNERS) as Treasure[];
  const reach = SIDE / 2 - 6;
  const pointsAt = (shareOf: (key: Treasure) => number) =>
    keys.map((key) => CORNERS[key].map((part) => part * reach * shareOf(key)).join(',')).join(' ');
  const corner = (key: Treasure) => (
    <Text key={key} size="body" weight="700" color={TREASURE_COLORS[key]}>
      {`${t(TREASURE_NAMES[key])} (${report[key]})`}
    </Text>
  );
  return (
    <View style={styles.triangle}>
      {corner('jing')}
      <Svg
        aria-hidden
        width={SIDE}
        height={SIDE * 0.8}
        viewBox={`${-SIDE / 2} ${-SIDE / 2} ${SIDE} ${SIDE * 0.8}`}
      >
        {[1, 0.66, 0.33].map((share) => (
          <Polygon
            key={share}
            points={pointsAt(() => share)}
            fill="none"
            stroke={share === 1 ? GOLD_LINE : palette.border}
            strokeWidth={1}
          />
        ))}
        {keys.map((key) => (
          <Line key={key} x2={CORNERS[key][0] * reach} y2={CORNERS[key][1] * reach} stroke={palette.border} />
        ))}
        <Polygon
          points={pointsAt((key) => report[key] / 100)}
          fill={palette.primary}
          fillOpacity={0.16}
          stroke={palette.primary}
          strokeWidth={1.6}
          strokeLinejoin="round"
        />
        {keys.map((key) => (
          <Circle
            key={key}
            cx={(CORNERS[key][0] * reach * report[key]) / 100}
            cy={(CORNERS[key][1] * reach * report[key]) / 100}
            r={4}
            fill={TREASURE_COLORS[key]}
            stroke="#FFFFFF"
            strokeWidth={1.4}
          />
        ))}
      </Svg>
      <View style={[styles.base, LEFT_TO_RIGHT]}>
        {corner('qi')}
        {corner('shen')}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  triangle: { alignItems: 'center', gap: 2 },
  base: { flexDirection: 'row', justifyContent: 'space-between', width: SIDE + 90, marginTop: -14 },
});
