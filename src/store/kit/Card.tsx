import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { MK } from './consolePalette';

const TONES = {
  plain: { backgroundColor: MK.card, borderColor: MK.lineSoft },
  purple: { backgroundColor: 'rgba(183,156,255,0.10)', borderColor: MK.line },
  green: { backgroundColor: MK.greenSoft, borderColor: 'rgba(111,207,151,0.35)' },
};

type CardProps = { tone?: keyof typeof TONES; children: ReactNode };

export const Card = ({ tone = 'plain', children }: CardProps) => (
  <View style={[styles.card, TONES[tone]]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { gap: 12 * REACH, padding: 16 * REACH, borderRadius: 20 * REACH, borderWidth: 1 },
});
