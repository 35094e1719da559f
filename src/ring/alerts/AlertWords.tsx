import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

const ALERT_RED = PAINT.tomato;

/** On a low screen, as cars have, what was measured needs the place of the sign. */
const TALL = 700;

/** The head of a dialog that tells of an alert; what it says comes as children. */
export function AlertWords({ title, children }: { title: string; children?: ReactNode }) {
  const isTall = useWindowDimensions().height >= TALL;
  return (
    <View style={styles.words}>
      {isTall && (
        <View style={styles.disc}>
          <Icon name="warning" size={34} color={ALERT_RED} />
        </View>
      )}
      <Text role="heading" size="heading" weight="700" style={styles.centred}>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { alignItems: 'center', gap: 10 },
  disc: {
    width: 72,
    height: 72,
    borderRadius: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(PAINT.tomato, 0.12),
  },
  centred: { textAlign: 'center' },
});
