import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { T, WHITE } from '@/core/theme/tokens';

type FeatureItemProps = { icon: IconName; color: string; title: string; text: string };

export const FeatureItem = ({ icon, color, title, text }: FeatureItemProps) => (
  <View style={styles.feature}>
    <View style={[styles.disc, { backgroundColor: hexToRgba(color, 0.12) }]}>
      <Icon name={icon} size={22} color={color} />
    </View>
    <Text size="body" weight="600" style={styles.centred}>
      {title}
    </Text>
    <Text size="mark" tone="sub" style={styles.centred}>
      {text}
    </Text>
  </View>
);

type StepItemProps = { number: number; icon: IconName; title: string; text: string; isLast: boolean };

export const StepItem = ({ number, icon, title, text, isLast }: StepItemProps) => (
  <View style={styles.step}>
    <View style={styles.rail}>
      <View style={styles.number}>
        <Text size="detail" weight="700" style={styles.light}>
          {number}
        </Text>
      </View>
      {!isLast && <View style={styles.stroke} />}
    </View>
    <View style={[styles.words, !isLast && styles.apart]}>
      <Text weight="600">{title}</Text>
      <Text size="note" tone="sub">
        {text}
      </Text>
    </View>
    <Icon name={icon} size={22} tone="primary" />
  </View>
);

export const BenefitItem = ({ text }: { text: string }) => (
  <View style={styles.benefit}>
    <Icon name="checkmark-circle" size={18} color={T.success} />
    <Text size="body" style={styles.words}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  light: { color: WHITE },
  centred: { textAlign: 'center' },
  words: { flex: 1 },
  apart: { paddingBottom: 18 },
  feature: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  disc: {
    width: 48,
    height: 48,
    marginBottom: 4,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  step: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  number: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: T.gold,
  },
  stroke: { flex: 1, width: 2, marginVertical: 4, borderRadius: 1, backgroundColor: hexToRgba(T.gold, 0.2) },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28 },
});
