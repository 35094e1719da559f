import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { MK } from './consolePalette';

const TONES = {
  plain: { backgroundColor: MK.card, borderColor: MK.lineSoft },
  purple: { backgroundColor: hexToRgba(PAINT.crocus, 0.1), borderColor: MK.line },
  green: { backgroundColor: MK.greenSoft, borderColor: hexToRgba(PAINT.meadow, 0.35) },
};

type CardProps = { tone?: keyof typeof TONES; children: ReactNode };

export const Card = ({ tone = 'plain', children }: CardProps) => (
  <View style={[styles.card, TONES[tone]]}>{children}</View>
);

const styles = StyleSheet.create({
  card: { gap: 12 * REACH, padding: 16 * REACH, borderRadius: 20 * REACH, borderWidth: 1 },
});
