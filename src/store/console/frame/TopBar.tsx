import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';

import { MK } from '../kit/consolePalette';
import { ConsoleText } from '../kit/ConsoleText';

type TopBarProps = { onStore: () => void; onRest: () => void };

export function TopBar({ onStore, onRest }: TopBarProps) {
  return (
    <View style={styles.bar}>
      <View style={styles.dot} />
      <ConsoleText size={18} weight="700">
        澄岚澈影
      </ConsoleText>
      <ConsoleText size={12} tone="sub" style={styles.edition}>
        商家版
      </ConsoleText>
      <BarButton icon="storefront-outline" label="门店" onPress={onStore} />
      <BarButton icon="power-outline" label="回到待机" onPress={onRest} />
    </View>
  );
}

type BarButtonProps = { icon: IconName; label: string; onPress: () => void };

const BarButton = ({ icon, label, onPress }: BarButtonProps) => (
  <Touch aria-label={label} onPress={onPress} style={styles.button}>
    <Icon name={icon} size={20} color={MK.text} />
  </Touch>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 * REACH },
  dot: { width: 8 * REACH, height: 8 * REACH, borderRadius: 4 * REACH, backgroundColor: MK.green },
  edition: { flex: 1 },
  button: {
    width: 44 * REACH,
    height: 44 * REACH,
    borderRadius: 22 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
});
