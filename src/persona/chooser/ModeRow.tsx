import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type ModeRowProps = {
  icon: IconName;
  /** Source texts. */
  label: string;
  desc: string;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
};

/** One of the ways in which the figures can be spread over the app. */
export function ModeRow({ icon, label, desc, isChosen, onPress, testID }: ModeRowProps) {
  const { t, palette } = useSettings();
  return (
    <Touch
      testID={testID}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        styles.row,
        { backgroundColor: palette.card, borderColor: isChosen ? palette.primary : palette.border },
      ]}
    >
      <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={18} tone="primaryDeep" />
      </View>
      <View style={styles.words}>
        <Text weight="600">{t(label)}</Text>
        <Text size="detail" tone="sub">
          {t(desc)}
        </Text>
      </View>
      <Icon
        name={isChosen ? 'radio-button-on' : 'radio-button-off'}
        size={22}
        tone={isChosen ? 'primary' : 'dim'}
      />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderWidth: 1.5,
    borderRadius: 18,
  },
  tile: { width: 36, height: 36, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
});
