import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch, type TouchProps } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';

import { FeedText } from './FeedLook';
import { useFeedColors, useQcStyles } from './feedColors';

type FeedChipProps = Omit<TouchProps, 'children' | 'style'> & {
  label: string;
  icon?: IconName;
  iconColor?: string;
  isOn?: boolean;
  /** Turns in place of the icon. */
  isBusy?: boolean;
};

/** A word of the community to be tapped, filled while it is chosen. */
export const FeedChip = ({
  label,
  icon,
  iconColor: wanted,
  isOn = false,
  isBusy = false,
  ...touch
}: FeedChipProps) => {
  const { sub } = useFeedColors();
  const iconColor = wanted ?? sub;
  const qcStyles = useQcStyles();
  return (
    <Touch aria-label={label} {...touch} style={styles.surface}>
      <View style={[qcStyles.tabItem, styles.pill, isOn && qcStyles.tabItemActive]}>
        {isBusy && <ActivityIndicator size="small" color={iconColor} style={styles.busy} />}
        {icon && !isBusy && <Icon name={icon} size={14} color={isOn ? WHITE : iconColor} />}
        <FeedText look="tabText" numberOfLines={1} style={isOn && qcStyles.tabTextActive}>
          {label}
        </FeedText>
      </View>
    </Touch>
  );
};

const styles = StyleSheet.create({
  // A finger needs more than the pill.
  surface: { minHeight: 44, justifyContent: 'center', flexShrink: 1, paddingVertical: 3 },
  busy: { width: 14, height: 14 },
  pill: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
