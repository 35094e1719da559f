import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE } from '@/core/theme/tokens';
import { withUnit } from '@/i18n/units';

type CodeButtonProps = { label: string; secondsLeft: number; isBusy: boolean; onPress: () => void };

/** Asks for a one-time code; while another one may not be sent yet it counts the seconds. */
export function CodeButton({ label, secondsLeft, isBusy, onPress }: CodeButtonProps) {
  const { resolvedLanguage } = useSettings();
  const isWaiting = secondsLeft > 0;
  return (
    <View style={styles.end}>
      <View style={styles.line} />
      <Touch disabled={isWaiting || isBusy} onPress={onPress} style={styles.button}>
        <Text size="body" weight="600" tone={isWaiting ? 'sub' : 'primaryDeep'}>
          {isWaiting ? withUnit(secondsLeft, 's', resolvedLanguage) : label}
        </Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  line: { width: 1, height: 18, backgroundColor: GOLD_LINE },
  button: { minHeight: 44, minWidth: 72, alignItems: 'center', justifyContent: 'center' },
});
