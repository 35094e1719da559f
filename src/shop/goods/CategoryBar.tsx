import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { SideRow } from '@/core/screen/SideRow';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { accentFillOf } from '@/core/theme/skins';

import type { ShopCategory } from '../shopApi';

type CategoryBarProps = {
  categories: readonly ShopCategory[];
  /** Undefined for the whole shop. */
  chosen: string | undefined;
  onChoose: (category: string | undefined) => void;
};

export function CategoryBar({ categories, chosen, onChoose }: CategoryBarProps) {
  const { palette, t } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  const pills = [
    { key: undefined, label: t('全部') },
    ...categories.map(({ name, count }) => ({ key: name, label: `${name} ${count}` })),
  ];
  return (
    <SideRow role="tablist" contentContainerStyle={styles.bar}>
      {pills.map(({ key, label }) => {
        const isChosen = key === chosen;
        return (
          <Touch
            key={label}
            role="tab"
            aria-selected={isChosen}
            onPress={() => onChoose(key)}
            style={styles.surface}
          >
            <View style={[styles.pill, { backgroundColor: isChosen ? accent : palette.primaryLight }]}>
              <Text size={14} weight="600" tone="sub" style={isChosen && styles.chosen}>
                {label}
              </Text>
            </View>
          </Touch>
        );
      })}
    </SideRow>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: 16 },
  surface: { minHeight: 44, justifyContent: 'center' },
  pill: { paddingVertical: 7, paddingHorizontal: 15, borderRadius: 18 },
  chosen: { color: '#FFFFFF' },
});
