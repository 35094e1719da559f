import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';

type SharingRowProps = {
  icon: IconName;
  color: string;
  label: string;
  desc: string;
  isBusy?: boolean;
  onPress: () => void;
};

/** One of the things that can be done with a result. */
export function SharingRow({ icon, color, label, desc, isBusy = false, onPress }: SharingRowProps) {
  const { palette } = useSettings();
  return (
    <Touch
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={[styles.row, { borderColor: palette.border }]}
    >
      <View style={[styles.tile, { backgroundColor: hexToRgba(color, 0.14) }]}>
        {isBusy ? <ActivityIndicator size="small" color={color} /> : <Icon name={icon} color={color} />}
      </View>
      <View style={styles.words}>
        <Text weight="600">{label}</Text>
        <Text size="detail" tone="sub">
          {desc}
        </Text>
      </View>
      <Icon name="chevron-forward" size={16} tone="dim" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 62,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  tile: { width: 40, height: 40, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
});
