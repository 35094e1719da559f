import { StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import { Meter } from './Meter';

type EnergyBarProps = {
  label: string;
  /** Of the column of labels, where they are longer than an element's name. */
  labelWidth?: number;
  /** Percent. */
  value: number;
  color: string;
  delay: number;
  /** It is the one that leads. */
  boost?: boolean;
};

/** How much of an element there is. */
export const EnergyBar = ({
  label,
  // All bars begin below each other, whether a name is a character or a word.
  labelWidth = label.length > 1 ? 58 : 32,
  value,
  color,
  delay,
  boost,
}: EnergyBarProps) => (
  <View accessible aria-label={`${label} ${value}%${boost ? ' ★' : ''}`} style={styles.row}>
    <Text size="body" weight="600" numberOfLines={1} style={{ minWidth: labelWidth }}>
      {label}
    </Text>
    <Meter value={value} color={color} delayMs={delay} />
    <Text size="detail" tone="sub" style={styles.value}>
      {`${value}%`}
    </Text>
    <View style={styles.star}>{boost && <Icon name="star" size={13} tone="warning" />}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { width: 42, textAlign: 'right' },
  star: { width: 15 },
});
