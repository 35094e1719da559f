import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';
import { listed, said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';
import { GoldRings } from '@/persona/GoldRings';

import type { InnateBirthChart } from './innateChart';
import { energyText } from './innateWords';

const RINGS = [
  { r: 74, opacity: 0.7 },
  { r: 84, opacity: 0.6, isDotted: true },
  { r: 120, opacity: 0.3 },
  { r: 165, opacity: 0.2 },
] as const;

type InnatePosterProps = { reading: InnateBirthChart; colors: readonly [string, string] };

/** The innate type as a picture to keep or to send. */
export function InnatePoster({ reading, colors }: InnatePosterProps) {
  const { t, palette } = useSettings();
  const { innateConstitution: innate, bazi, comparison, riZhu } = reading;
  return (
    <View style={[styles.card, { borderColor: GOLD_LINE }]}>
      <LinearGradient colors={colors} style={StyleSheet.absoluteFill} />
      <View style={styles.line}>
        <Text size="detail" weight="700" tone="warning" style={styles.grow}>
          {t('澄岚 · 先天命理卡')}
        </Text>
        <Text size="mark" tone="sub">
          {t(reading.wuyunYear)}
        </Text>
      </View>
      <View style={styles.figure}>
        <Svg width={340} height={340} viewBox="-170 -170 340 340" style={styles.rings}>
          <GoldRings rings={RINGS} />
        </Svg>
        <DigitalHumanAvatar names={[innate.code, innate.fullName]} style={styles.image} />
      </View>
      <Text size="display" weight="800" style={styles.title}>
        {t(innate.title)}
      </Text>
      <Text size="detail" weight="600" tone="primaryDeep" style={styles.centred}>
        {`${t(innate.fullName)} ｜ ${tpl(t, '{el}型', { el: t(innate.element) })} · ${t(innate.yinyang)}`}
      </Text>
      <Text size="detail" tone="sub" style={styles.centred}>
        {`${said(t, t(innate.verse))}\n—— ${t(innate.verseSource)}`}
      </Text>
      <View style={styles.line}>
        {bazi.pillars.map(({ label, ganZhi, colors: [color] }) => (
          <View key={label} style={[styles.pillar, { borderColor: color }]}>
            <Text size="mark" tone="sub">
              {t(label)}
            </Text>
            <Text size="heading" weight="800" style={{ color }}>
              {t(ganZhi)}
            </Text>
          </View>
        ))}
      </View>
      <Text size="note" style={styles.centred}>
        {energyText(t, reading, '  ')}
      </Text>
      {comparison && (
        <Text size="detail" weight="700" tone="warning" style={styles.centred}>
          {tpl(t, '先天 vs 当下 吻合度 {score}% · {level}', {
            score: comparison.matchScore,
            level: t(comparison.matchLevel),
          })}
        </Text>
      )}
      <View style={[styles.line, styles.foot, { borderTopColor: palette.border }]}>
        <Text size="mark" tone="sub" style={styles.grow}>
          {tpl(t, '日主{stem}{wx} · 喜用{xi}', {
            stem: t(riZhu.stem),
            wx: t(riZhu.wuxing),
            xi: listed(t, riZhu.xiYongShen),
          })}
        </Text>
        <Text size="mark" tone="sub">
          {t('澄岚APP · 生之来谓之精')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, borderWidth: 1, overflow: 'hidden', padding: 18, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  figure: { height: 170, alignItems: 'center', justifyContent: 'center' },
  rings: { position: 'absolute' },
  image: { width: 140, height: 170 },
  title: { textAlign: 'center', letterSpacing: 4 },
  centred: { textAlign: 'center' },
  pillar: { flex: 1, alignItems: 'center', borderWidth: 1, borderRadius: 12, paddingVertical: 5 },
  foot: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: 10 },
});
