import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import type { SportCategory, SportType } from './sports';

type CategoryBlockProps = {
  category: SportCategory;
  isOpen: boolean;
  onToggle: () => void;
  onPick: (sportKey: string) => void;
};

/** A kind of sport, with its sports once it is open. */
export function CategoryBlock({ category, isOpen, onToggle, onPick }: CategoryBlockProps) {
  const { palette, t } = useSettings();
  const { name, icon, desc, sports } = category;
  return (
    <View>
      <Touch aria-expanded={isOpen} onPress={onToggle} style={styles.row}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={icon} size={18} tone="primaryDeep" />
        </View>
        <View style={styles.words}>
          <Text weight="600">{t(name)}</Text>
          <Text size="note" tone="sub">
            {t(desc)}
          </Text>
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-forward'} size={16} tone="dim" />
      </Touch>
      {isOpen && <SportChips marksGps sports={sports} onPick={onPick} />}
    </View>
  );
}

type SportChipsProps = {
  sports: readonly SportType[];
  /** Tells which of them are measured by position. */
  marksGps?: boolean;
  onPick: (sportKey: string) => void;
};

export function SportChips({ sports, marksGps = false, onPick }: SportChipsProps) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.chips}>
      {sports.map(({ key, name, icon, gps }) => (
        <Touch
          key={key}
          onPress={() => onPick(key)}
          style={[styles.chip, { backgroundColor: palette.primaryLight }]}
        >
          <Icon name={icon} size={15} tone="primaryDeep" />
          <Text size="body">{t(name)}</Text>
          {marksGps && gps && (
            <Text size="mark" weight="700" tone="safe">
              GPS
            </Text>
          )}
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  tile: { width: 38, height: 38, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
  },
});
