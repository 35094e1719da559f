import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Text as SvgText } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { inReadersClock } from '@/i18n/timeOfDay';

import type { SleepQuality } from '../metricCard';
import { fmtSpan } from './sleepFigures';

const EVALUATION_COLORS: Readonly<Record<string, string | undefined>> = {
  good: PAINT.meadow,
  warn: PAINT.straw,
  bad: PAINT.melon,
};
const MOST_EVALUATIONS = 4;

type Tint = { core: string; glow: string };

/** The better the night, the warmer the moon. */
export const moonTint = (score: number): Tint =>
  score >= 85
    ? { core: PAINT.butter, glow: hexToRgba(PAINT.candle, 0.3) }
    : score >= 70
      ? { core: PAINT.snow, glow: hexToRgba(PAINT.moonlight, 0.26) }
      : { core: PAINT.moonlight, glow: hexToRgba(PAINT.bluebell, 0.22) };

const LETTERS = [
  { x: 76, y: 34, size: 17, opacity: 0.92 },
  { x: 87, y: 23, size: 12, opacity: 0.72 },
  { x: 95, y: 15, size: 9, opacity: 0.52 },
];

const Moon = ({ core, glow }: Tint) => (
  <Svg width={96} height={96} viewBox="0 0 104 104" aria-hidden style={LEFT_TO_RIGHT}>
    <Circle cx={58} cy={50} r={42} fill={glow} />
    <Circle cx={58} cy={50} r={30} fill={glow} opacity={0.55} />
    <Path d="M66 22 A30 30 0 1 0 78 74 A34 34 0 0 1 66 22 Z" fill={core} opacity={0.95} />
    {LETTERS.map(({ x, y, size, opacity }) => (
      <SvgText key={x} x={x} y={y} fontSize={size} fontWeight="700" fill={core} opacity={opacity}>
        Z
      </SvgText>
    ))}
  </Svg>
);

type SleepScoreHeroProps = {
  data: Pick<
    SleepQuality,
    | 'score'
    | 'level'
    | 'bedTime'
    | 'wakeTime'
    | 'efficiency'
    | 'totalHours'
    | 'inBedHours'
    | 'evaluations'
    | 'summary'
    | 'scoreOrigin'
  >;
};

/** How well somebody slept. It is night in this card, whatever the theme. */
export function SleepScoreHero({ data }: SleepScoreHeroProps) {
  const { t } = useSettings();
  const { score, level, bedTime, wakeTime, evaluations = [] } = data;
  const facts = [
    `${t('卧床')} ${fmtSpan(data.inBedHours * 60, t)}`,
    `${t('实睡')} ${fmtSpan(data.totalHours * 60, t)}`,
    `${t('效率')} ${data.efficiency}%`,
  ];
  return (
    <LinearGradient
      colors={[PAINT.plum, PAINT.nightIris, PAINT.dusk]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <View style={styles.between}>
        <Text role="heading" weight="700" style={styles.bright}>
          {t('睡眠评分')}
        </Text>
        <View style={styles.level}>
          <Text size="note" weight="600" style={styles.bright}>
            {t(level)}
          </Text>
        </View>
      </View>
      <View style={styles.between}>
        <View>
          <View style={[styles.score, LEFT_TO_RIGHT]}>
            <Text size="figure" weight="700" style={styles.bright}>
              {score}
            </Text>
            <Text style={styles.soft}>/100</Text>
          </View>
          <Text size="body" style={styles.soft}>
            {inReadersClock(`${bedTime} – ${wakeTime}`)}
          </Text>
        </View>
        <Moon {...moonTint(score)} />
      </View>
      <View style={styles.pills}>
        {evaluations.slice(0, MOST_EVALUATIONS).map(({ label, status }) => {
          const color = EVALUATION_COLORS[status] ?? EVALUATION_COLORS.good!;
          return (
            <View
              key={label}
              style={[styles.pill, { borderColor: `${color}66`, backgroundColor: `${color}1F` }]}
            >
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text size="note" numberOfLines={1} style={[styles.label, { color }]}>
                {t(label)}
              </Text>
            </View>
          );
        })}
      </View>
      <Text size="body" style={styles.bright}>
        {t(data.summary)}
      </Text>
      <Text size="note" style={styles.soft}>
        {facts.join(' · ')}
      </Text>
      <Text size="mark" style={styles.faint}>
        {t('评分与分项均由本次佩戴实测分期计算，非人群均值。') +
          (data.scoreOrigin === 'derived' ? t('历史记录未存评分，按官方口径同源复算。') : '')}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 18, borderRadius: 22, borderWidth: 1, borderColor: `${GOLD_LINE}55` },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bright: { color: WHITE },
  soft: { color: hexToRgba(WHITE, 0.78) },
  faint: { color: hexToRgba(WHITE, 0.6) },
  level: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 13,
    backgroundColor: hexToRgba(WHITE, 0.16),
  },
  score: { flexDirection: 'row', alignItems: 'baseline', alignSelf: 'flex-start', gap: 4 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 13,
    borderWidth: 1,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  label: { flexShrink: 1 },
});
