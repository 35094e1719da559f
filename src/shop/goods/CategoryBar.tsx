import { StyleSheet } from 'react-native';

import { ChoiceChip } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { SideRow } from '@/core/screen/lists/SideRow';

import type { ShopCategory } from '../shopApi';

type CategoryBarProps = {
  categories: readonly ShopCategory[];
  /** Undefined for the whole shop. */
  chosen: string | undefined;
  onChoose: (category: string | undefined) => void;
};

export function CategoryBar({ categories, chosen, onChoose }: CategoryBarProps) {
  const { t } = useSettings();
  const pills = [
    { key: undefined, label: t('全部') },
    ...categories.map(({ name, count }) => ({ key: name, label: `${t(name)} ${count}` })),
  ];
  return (
    <SideRow role="tablist" contentContainerStyle={styles.bar}>
      {pills.map(({ key, label }) => (
        <ChoiceChip
          key={label}
          role="tab"
          name={label}
          isChosen={key === chosen}
          onPress={() => onChoose(key)}
        />
      ))}
    </SideRow>
  );
}

const styles = StyleSheet.create({ bar: { gap: 8, paddingHorizontal: 16 } });
