import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { Palette } from '@/core/theme/palettes';

type PlaqueProps = {
  title?: string;
  icon?: IconName;
  /** Of the icon and, where it is a shade of text, the title's own meaning. */
  tone?: keyof Palette;
  /** Stands at the end of the title's line. */
  aside?: ReactNode;
  /** The colour of the frame, where it says something. */
  edge?: string;
  /** The whole panel leads somewhere. */
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One matter on a page, in a panel of its own. */
export function Plaque({
  title,
  icon,
  tone = 'primaryDeep',
  aside,
  edge,
  style,
  children,
  ...rest
}: PlaqueProps) {
  const { palette } = useSettings();
  const look = [styles.panel, { backgroundColor: palette.card, borderColor: edge ?? palette.border }, style];
  const content = (
    <>
      {title !== undefined && (
        <View style={styles.head}>
          {icon && <Icon name={icon} size={18} tone={tone} />}
          <Text role="heading" weight="700" style={styles.title}>
            {title}
          </Text>
          {aside ?? (rest.onPress && <Icon name="chevron-forward" size={16} tone="dim" />)}
        </View>
      )}
      {children}
    </>
  );
  return rest.onPress ? (
    <Touch {...rest} style={look}>
      {content}
    </Touch>
  ) : (
    <View testID={rest.testID} style={look}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: 20, borderWidth: 1, padding: 16, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
