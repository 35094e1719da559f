import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';
import { GoldRings } from '@/persona/GoldRings';
import { listed, said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { TaijiDiagram } from '@/reckoning/look/TaijiDiagram';
import { pillarsIn } from '@/i18n/pillarWords';

import { LuckLevelRow } from './LuckLevelRow';
import { FocusChip } from './LuckSummary';
import type { LuckPersonalTip, LuckToday } from './luckToday';
import { luckyWords } from './luckWords';

const RINGS = [
  { r: 56, opacity: 0.7 },
  { r: 66, opacity: 0.6, isDotted: true },
  { r: 104, opacity: 0.3 },
  { r: 150, opacity: 0.2 },
] as const;
const SHOWN = 2;

type DailyFortuneCardProps = { today: LuckToday; tip?: LuckPersonalTip; colors: readonly [string, string] };

/** The day as a picture to keep or to send. */
export function DailyFortuneCard({ today, tip, colors }: DailyFortuneCardProps) {
  const { t, palette } = useSettings();
  const { luck, jieqi, ganzhiDate } = today;
  return (
    <View style={[styles.card, { borderColor: GOLD_LINE }]}>
      <LinearGradient colors={colors} style={StyleSheet.absoluteFill} />
      <View style={styles.line}>
        <Text size="detail" weight="700" tone="warning" style={styles.grow}>
          {t('澄岚 · 天命日签')}
        </Text>
        <Text size="mark" tone="sub">
          {pillarsIn(t, ganzhiDate)}
        </Text>
      </View>
      <View style={styles.emblem}>
        <Svg width={340} height={340} viewBox="-170 -170 340 340" style={styles.rings}>
          <GoldRings rings={RINGS} />
          <TaijiDiagram size={88} borderColor={luck.levelColor} />
        </Svg>
      </View>
      <LuckLevelRow luck={luck} size={34} />
      <Text size="heading" weight="600" style={styles.centred}>
        {said(t, t(luck.mainComment))}
      </Text>
      <View style={styles.line}>
        <Text size="detail" weight="600" tone="safe" style={styles.grow}>
          {tpl(t, '宜 {v}', { v: listed(t, luck.yi.slice(0, SHOWN), '·') })}
        </Text>
        <Text size="detail" weight="600" tone="danger">
          {tpl(t, '忌 {v}', { v: listed(t, luck.ji.slice(0, SHOWN), '·') })}
        </Text>
      </View>
      <Text size="note" tone="sub" style={styles.centred}>
        {tpl(t, '幸运色 {color} ｜ 幸运方 {dir} ｜ 幸运时 {time}', luckyWords(t, luck.lucky))}
      </Text>
      {tip && (
        <View style={styles.focus}>
          <FocusChip text={t(tip.stateFocus)} />
        </View>
      )}
      <View style={[styles.line, styles.foot, { borderTopColor: palette.border }]}>
        <Text size="mark" tone="sub" style={styles.grow}>
          {`${t(jieqi.name)} · ${t(jieqi.feature)}`}
        </Text>
        <Text size="mark" tone="sub">
          {t('澄岚APP · 天人相应')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, borderWidth: 1, overflow: 'hidden', padding: 18, gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  emblem: { height: 132, alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute' },
  centred: { textAlign: 'center' },
  focus: { flexDirection: 'row', justifyContent: 'center' },
  foot: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: 10 },
});
