import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Touch } from '@/core/screen/Touch';

import { KEEPS_FOCUS } from './fieldManners';

type BarButtonProps = { label: string; onPress: () => void; isFilled?: boolean; children: ReactNode };

/** A round button in or beside the bar; its sign comes as children. */
export function BarButton({ label, onPress, isFilled, children }: BarButtonProps) {
  return (
    <Touch {...KEEPS_FOCUS} aria-label={label} onPress={onPress} style={styles.button}>
      {isFilled && <AccentFill style={styles.fill} />}
      {children}
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  fill: { position: 'absolute', top: 4, left: 4, right: 4, bottom: 4, borderRadius: 18 },
});
