import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { T } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

type MeasureFooterProps = { onPress?: () => void; label?: string; testID?: string };

/** The one thing to do on a page of the archive, always in reach. */
export function MeasureFooter({
  onPress,
  label = zh('开始测量'),
  testID = 'measure-footer-btn',
}: MeasureFooterProps) {
  const { t } = useSettings();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, 8) + 8 }]}>
      <Touch testID={testID} onPress={onPress} style={styles.button}>
        <Text size={16} weight="700" style={styles.label}>
          {t(label)}
        </Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingTop: 8,
    paddingHorizontal: 16,
  },
  button: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: T.gold,
  },
  label: { color: '#FFFFFF' },
});
