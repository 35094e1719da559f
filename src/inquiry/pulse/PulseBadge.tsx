import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { SealWord } from '@/core/screen/marks/SealWord';
import { REACH } from '@/core/theme/responsive';
import { inkOf } from '@/core/theme/skins';

import { pulseIn } from './pulseRecord';

/** A pulse by its one character; not each of the twenty-eight has a short word elsewhere. */
export function PulseBadge({ pulse, size }: { pulse: string; size: number }) {
  const { palette, isDark, t } = useSettings();
  const side = size * REACH;
  return (
    <View
      role="img"
      aria-label={pulseIn(t, pulse)}
      style={[
        styles.badge,
        { width: side, height: side, borderRadius: side / 2, backgroundColor: palette.primaryLight },
      ]}
    >
      <SealWord
        word={pulse}
        size={size * 0.42}
        room={size * 0.86}
        color={inkOf(palette.primaryDeep, isDark)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
