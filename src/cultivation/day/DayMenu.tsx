/*
 * Draws a list of entries as a floating card at the upper end corner of the screen. It knows
 * nothing of what the entries do: the caller supplies words, icon, colour and action, and a press
 * closes the menu and then runs the action. The overlay hands in `presence`, which fades the card.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Overlay, PanelLight } from '@/core/screen/layers/Overlay';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { Palette } from '@/core/theme/palettes';
import { useResponsive } from '@/core/theme/responsive';

export type DayMenuEntry = {
  icon: IconName;
  /**
   * Also the React key of its row, so two entries of one menu must not share it. An entry whose
   * label changes gets a new row.
   */
  label: string;
  /** What it comes to, below its name. */
  about?: string;
  /**
   * Colours the icon and the label alike, while `about` stays subdued; without it both take
   * `text`.
   */
  tone?: keyof Palette;
  onPress: () => void;
};

type DayMenuProps = { visible: boolean; entries: readonly DayMenuEntry[]; onClose: () => void };

/** All that can be done with the calendar, below the plus sign. */
export function DayMenu({ visible, entries, onClose }: DayMenuProps) {
  const { palette, t } = useSettings();
  // The card hangs 56 below the safe area: a top inset of 47 puts it at 103.
  const { top } = useSafeAreaInsets();
  const { gutter } = useResponsive();
  return (
    <Overlay open={visible} label={t('更多')} onClose={onClose}>
      {(presence) => (
        <Animated.View
          style={[
            styles.card,
            { top: top + 56, end: gutter + 16, opacity: presence },
            { backgroundColor: palette.card, borderColor: palette.border },
          ]}
        >
          <PanelLight />
          {entries.map(({ icon, label, about, tone = 'text', onPress }) => (
            <Touch
              key={label}
              role="menuitem"
              onPress={() => {
                // Closing has to come first. The screen keeps its menu and its sheets in one
                // state, so an action that opens a sheet must write last; the other way round,
                // closing would wipe out the sheet just opened.
                onClose();
                onPress();
              }}
              style={styles.entry}
            >
              <Icon name={icon} size={20} tone={tone} />
              <View style={styles.words}>
                <Text weight="600" tone={tone}>
                  {label}
                </Text>
                {!!about && (
                  <Text size="note" tone="sub">
                    {about}
                  </Text>
                )}
              </View>
            </Touch>
          ))}
        </Animated.View>
      )}
    </Overlay>
  );
}

/**
 * `overflow` clips what is drawn inside the card to its rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: 268,
    paddingVertical: 8,
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
    overflow: 'hidden',
    boxShadow: '0 18px 50px rgba(20, 10, 60, 0.28)',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 18,
    paddingVertical: 7,
  },
  words: { flex: 1 },
});
