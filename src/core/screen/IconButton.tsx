import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Touch } from './Touch';

/** How far around a small button a finger still hits it. */
export const HIT_SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

type IconButtonProps = {
  icon: IconName;
  /** What it does, for those who cannot see the icon. */
  label: string;
  onPress: () => void;
  disabled?: boolean;
  tone?: ComponentProps<typeof Icon>['tone'];
};

export function IconButton({ icon, label, onPress, disabled, tone }: IconButtonProps) {
  return (
    <Touch aria-label={label} onPress={onPress} disabled={disabled} style={styles.button}>
      <Icon name={icon} size={22} tone={tone} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  // The slop is real surface that takes no room: browsers know no other.
  button: {
    width: 34 + HIT_SLOP.left + HIT_SLOP.right,
    height: 34 + HIT_SLOP.top + HIT_SLOP.bottom,
    marginHorizontal: -HIT_SLOP.left,
    marginVertical: -HIT_SLOP.top,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
