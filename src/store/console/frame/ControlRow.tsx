import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';

import { MK } from '../kit/consolePalette';
import { ConsoleText } from '../kit/ConsoleText';

export type Control = {
  icon: IconName;
  label: string;
  isActive?: boolean;
  onPress: () => void;
};

/** The shutter stands in the middle of the others. */
export function ControlRow({ shutter, others }: { shutter: Control; others: Control[] }) {
  const middle = Math.floor(others.length / 2);
  const controls = [...others.slice(0, middle), shutter, ...others.slice(middle)];
  return (
    <View style={styles.row}>
      {controls.map(({ icon, label, isActive = false, onPress }, index) => (
        <Touch
          key={index}
          aria-label={label}
          aria-pressed={isActive}
          onPress={onPress}
          style={styles.control}
        >
          <View style={[styles.button, isActive && styles.active]}>
            <Icon name={icon} size={24} color={isActive ? MK.purple : MK.text} />
          </View>
          <ConsoleText size={13} tone={isActive ? 'purple' : 'sub'}>
            {label}
          </ConsoleText>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 28 * REACH },
  control: { minWidth: 64 * REACH, alignItems: 'center', gap: 6 * REACH },
  button: {
    width: 58 * REACH,
    height: 58 * REACH,
    borderRadius: 29 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
  active: { borderColor: MK.purple, backgroundColor: 'rgba(183,156,255,0.16)' },
});
