import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Fold } from '@/core/screen/Fold';
import type { IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { AdviceItemCard } from './AdviceItemCard';
import type { WellnessAdviceCategory, WellnessAdviceItem } from './adviceRecords';

const CATEGORY_ICONS: Record<WellnessAdviceCategory['category'], IconName> = {
  diet: 'restaurant-outline',
  lifestyle: 'bed-outline',
  emotion: 'happy-outline',
  breath: 'cloud-outline',
  meridian: 'radio-button-on-outline',
  exercise: 'walk-outline',
};

type AdviceCategoryCardProps = {
  category: WellnessAdviceCategory;
  isAdded: (item: WellnessAdviceItem) => boolean;
  onAdd: (item: WellnessAdviceItem) => Promise<void>;
  onFailure: (reason: string) => void;
};

export function AdviceCategoryCard({ category, isAdded, onAdd, onFailure }: AdviceCategoryCardProps) {
  const { palette, t } = useSettings();
  const { category: key, categoryName, items } = category;
  return (
    <Fold
      icon={entryIn(CATEGORY_ICONS, key) ?? 'leaf-outline'}
      title={categoryName}
      aside={
        <View style={[styles.count, { backgroundColor: palette.primaryLight }]}>
          <Text size={12} tone="sub">
            {tpl(t, '{n}项', { n: items.length })}
          </Text>
        </View>
      }
    >
      {items.map((item) => (
        <AdviceItemCard
          key={item.name}
          item={item}
          isAdded={isAdded(item)}
          onAdd={onAdd}
          onFailure={onFailure}
        />
      ))}
    </Fold>
  );
}

const styles = StyleSheet.create({ count: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 } });
