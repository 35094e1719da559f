import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { HIT_SLOP } from '@/core/screen/IconButton';
import { Touch } from '@/core/screen/Touch';

import { useQcStyles } from './feedColors';

type RoundButtonProps = {
  icon: IconName;
  label: string;
  onPress: () => void;
  testID?: string;
  /** Lies on its corner. */
  children?: ReactNode;
};

export const RoundButton = ({ icon, children, label, ...touch }: RoundButtonProps) => {
  const qcStyles = useQcStyles();
  return (
    <Touch aria-label={label} {...touch} style={styles.surface}>
      <View style={qcStyles.iconBtn}>
        <Icon name={icon} size={19} tone="text" />
      </View>
      {children}
    </Touch>
  );
};

const REACH_PX = HIT_SLOP.left / 2;
const styles = StyleSheet.create({ surface: { padding: REACH_PX, margin: -REACH_PX } });
