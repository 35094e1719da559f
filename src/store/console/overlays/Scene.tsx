import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { FAR } from './farType';

type SceneProps = { picture?: ReactNode; title: string; text: string; children?: ReactNode };

/** A calm moment between two steps: the customer's picture steps back behind a few large words. */
export const Scene = ({ picture, title, text, children }: SceneProps) => (
  <View style={styles.scene}>
    {picture}
    <ConsoleText role="heading" size={TYPE.display * FAR} weight="700" style={styles.title}>
      {title}
    </ConsoleText>
    <ConsoleText size={TYPE.reading * FAR} tone="sub" style={styles.text}>
      {text}
    </ConsoleText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  scene: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14 * REACH,
    padding: 28 * REACH,
    backgroundColor: hexToRgba(PAINT.ink, 0.8),
  },
  title: { textAlign: 'center', letterSpacing: 2 * REACH },
  text: { textAlign: 'center' },
});
