import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

export type Control = {
  icon: IconName;
  label: string;
  isActive?: boolean;
  /** How many there are; 0 shows none. */
  badge?: number;
  onPress: () => void;
};

/** The shutter stands in the middle of the others. */
export function ControlRow({ shutter, others }: { shutter: Control; others: Control[] }) {
  const middle = Math.floor(others.length / 2);
  const controls = [...others.slice(0, middle), shutter, ...others.slice(middle)];
  return (
    <View style={styles.row}>
      {controls.map(({ icon, label, isActive, badge = 0, onPress }, index) => (
        <Touch
          key={index}
          aria-label={label}
          aria-pressed={isActive}
          onPress={onPress}
          style={styles.control}
        >
          <View style={[styles.button, isActive && styles.active]}>
            <Icon name={icon} size={24} color={isActive ? MK.purple : MK.text} />
            {badge > 0 && (
              <ConsoleText size="mark" weight="700" style={styles.badge}>
                {badge}
              </ConsoleText>
            )}
          </View>
          <ConsoleText size="detail" tone={isActive ? 'purple' : 'sub'}>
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
  badge: {
    position: 'absolute',
    top: -4 * REACH,
    right: -4 * REACH,
    minWidth: 20 * REACH,
    borderRadius: 10 * REACH,
    textAlign: 'center',
    color: MK.ink,
    backgroundColor: MK.green,
  },
  active: { borderColor: MK.purple, backgroundColor: hexToRgba(PAINT.crocus, 0.16) },
});
