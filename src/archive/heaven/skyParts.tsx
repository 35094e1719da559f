/*
 * Draws labels, values and names as a row of icons, a grid of tiles, a square seal and a line of
 * chips. Strings are shown exactly as passed, without a call to `t`, so translation is up to the
 * caller. The pieces do not call one another; they share one stylesheet, and those with a themed
 * background or border read the palette from the settings.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

import type { Figure } from '../look/cardParts';

/** What can be seen in the sky, side by side. */
export const Items = ({ items }: { items: readonly (Figure & { icon: IconName })[] }) => (
  <View style={styles.items}>
    {items.map(({ icon, label, value }) => (
      <View key={icon} style={styles.item}>
        <Icon name={icon} size={20} tone="primary" />
        <Text size="body" weight="700" style={styles.centred}>
          {value}
        </Text>
        <Text size="mark" tone="sub" style={styles.centred}>
          {label}
        </Text>
      </View>
    ))}
  </View>
);

/** Values over their names, three in a row, or two where one would stand alone. */
export function Tiles({ items }: { items: readonly Figure[] }) {
  // Labels serve as React keys, so two tiles with the same label would clash. `Items` uses the
  // icon name in the same way.
  const { palette } = useSettings();
  // At 28% three tiles fit in a row and a fourth would need 112%, so it wraps; at 40% two fit. Six
  // items give two rows of three, and four give two rows of two. Five give 2, 2 and 1, where
  // `flexGrow` stretches the last tile over its whole row.
  const flexBasis = items.length % 3 ? '40%' : '28%';
  return (
    <View style={styles.tiles}>
      {items.map(({ label, value }) => (
        <View key={label} style={[styles.tile, { flexBasis, backgroundColor: palette.primaryLight }]}>
          <Text size="body" weight="700" style={styles.centred}>
            {value}
          </Text>
          <Text size="mark" tone="sub" style={styles.centred}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * `order` is a string here but a number in the section's `jieqi`, so the caller turns it into text
 * first. The seal has minimum sizes only, which lets it grow with a longer name or larger type.
 */
export function TermSeal({ name, order }: { name: string; order: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
      <Text size="heading" weight="700" tone="primaryDeep" style={styles.centred}>
        {name}
      </Text>
      <Text size="mark" tone="sub" style={styles.centred}>
        {order}
      </Text>
    </View>
  );
}

/**
 * The label is the first child of the same wrapping row, so the chips follow it and run on to
 * further lines. An empty list leaves the label standing alone. Each item is its own key and
 * should appear once.
 */
export function FoodChips({ label, items }: { label: string; items: readonly string[] }) {
  const { palette } = useSettings();
  return (
    <View style={styles.chips}>
      <Text size="detail" tone="sub">
        {label}
      </Text>
      {items.map((item) => (
        <View key={item} style={[styles.chip, { borderColor: palette.border }]}>
          <Text size="detail">{item}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  items: { flexDirection: 'row', gap: 6 },
  item: { flex: 1, alignItems: 'center', gap: 2 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexGrow: 1,
    minHeight: 58,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  seal: {
    minWidth: 76,
    minHeight: 76,
    padding: 8,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  chip: { paddingVertical: 3, paddingHorizontal: 11, borderRadius: 13, borderWidth: 1 },
});
