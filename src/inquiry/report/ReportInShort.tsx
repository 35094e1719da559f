import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { REACH } from '@/core/theme/responsive';
import { GOLD_LINE } from '@/core/theme/tokens';
import { bracketed } from '@/i18n/joined';

import { GlassCard } from '../look/GlassCard';

import type { StoredInquiry } from './inquiryReport';
import { syndromeLine } from './syndromeLine';

/** The whole report in four lines. */
export function ReportInShort({ report, constitution }: StoredInquiry) {
  const { t } = useSettings();
  const { lifeIndex, level, riskLevel } = report;
  return (
    <GlassCard style={styles.card}>
      <LifeRing value={lifeIndex} />
      <View style={styles.lines}>
        <Text size="body">{`${t('状态：')}${t(level)} ｜ ${t('风险：')}${t(riskLevel)}`}</Text>
        {constitution && (
          <Text size="body">{`${t('气质：').replace(/:$/, ': ')}${typeNamed(t, constitution)}`}</Text>
        )}
        <Text role="heading" size="heading" weight="700">
          {syndromeLine(report, t)}
        </Text>
      </View>
      <Text size="mark" tone="sub" style={styles.note}>
        {t('基于天地人三才全息感知 · 澄岚问道·大模型辨证')}
      </Text>
    </GlassCard>
  );
}

/** Elsewhere than in Chinese a type's name and title are often one. */
function typeNamed(
  t: (text: string) => string,
  { code, name, title }: NonNullable<StoredInquiry['constitution']>,
): string {
  const type = `${t(code)}·${t(name)}`;
  return t(name) === t(title) ? type : bracketed(t, type, t(title));
}

const SIDE = 104;
const WIDTH = 6;
const RADIUS = (SIDE - WIDTH) / 2 - 3;
const LENGTH = 2 * Math.PI * RADIUS;

function LifeRing({ value }: { value: number }) {
  const { palette, t, fontScale } = useSettings();
  const side = SIDE * REACH * Math.max(1, fontScale);
  const share = Math.min(100, Math.max(0, value)) / 100;
  const circle = { cx: SIDE / 2, cy: SIDE / 2, fill: 'none' };
  return (
    <View style={[styles.ring, { width: side, height: side }]}>
      <Svg width={side} height={side} viewBox={`0 0 ${SIDE} ${SIDE}`} style={StyleSheet.absoluteFill}>
        <Circle {...circle} r={SIDE / 2 - 0.5} stroke={GOLD_LINE} strokeWidth={1} opacity={0.7} />
        <Circle {...circle} r={RADIUS} stroke={palette.primaryLight} strokeWidth={WIDTH} />
        {share > 0 && (
          <Circle
            {...circle}
            r={RADIUS}
            stroke={palette.primary}
            strokeWidth={WIDTH}
            strokeLinecap="round"
            strokeDasharray={[LENGTH]}
            strokeDashoffset={LENGTH * (1 - share)}
            transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
          />
        )}
      </Svg>
      <Text size="display" weight="700">
        {value}
      </Text>
      <Text size="mark" tone="sub">
        {t('生命指数')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  lines: { flex: 1, minWidth: 170, gap: 4 },
  note: { width: '100%', textAlign: 'center' },
  ring: { alignItems: 'center', justifyContent: 'center' },
});
