/*
 * A small outlined button whose border, icon and label share one colour passed in by the card.
 * While busy it swaps the icon for a spinner and takes no presses.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type SmallButtonProps = {
  label: string;
  icon: IconName;
  color: string;
  /**
   * Blocks the press by itself, so a caller need not set `disabled` as well.
   */
  busy: boolean;
  /**
   * For a button that has to wait without being the busy one: it is blocked but keeps its icon.
   */
  disabled?: boolean;
  onPress: () => void;
};

/** The one thing to do on a card, in the card's own colour. */
export const SmallButton = ({ label, icon, color, busy, disabled, onPress }: SmallButtonProps) => (
  <Touch
    aria-label={label}
    aria-busy={busy}
    disabled={busy || disabled}
    onPress={onPress}
    style={[styles.button, { borderColor: color }]}
  >
    {busy ? <ActivityIndicator size="small" color={color} /> : <Icon name={icon} size={15} color={color} />}
    <Text size="detail" weight="600" color={color}>
      {label}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
  },
});
