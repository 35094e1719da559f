import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Fold } from '@/core/screen/press/Fold';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { AdviceItemCard } from './AdviceItemCard';
import { ADVICE_PLACES, type AdvicePlace } from './advicePlaces';
import type { WellnessAdviceCategory, WellnessAdviceItem } from './adviceRecords';

type AdviceCategoryCardProps = {
  category: WellnessAdviceCategory;
  place: AdvicePlace;
  isAdded: (item: WellnessAdviceItem) => boolean;
  onAdd: (item: WellnessAdviceItem) => Promise<void>;
  onFailure: (reason: string) => void;
};

/** One of the six directions in which something does good. */
export function AdviceCategoryCard({ category, isAdded, ...rest }: AdviceCategoryCardProps) {
  const { palette, t } = useSettings();
  const { icons, isSummed } = ADVICE_PLACES[rest.place];
  const { category: key, categoryName, items } = category;
  return (
    <Fold
      icon={entryIn(icons, key) ?? 'leaf-outline'}
      title={t(categoryName)}
      summary={isSummed ? items.map(({ name }) => t(name)).join(' · ') : undefined}
      aside={
        <View style={[styles.count, { backgroundColor: palette.primaryLight }]}>
          <Text size="note" tone="sub">
            {tpl(t, '{n}项', { n: items.length })}
          </Text>
        </View>
      }
    >
      {items.map((item) => (
        <AdviceItemCard key={item.name} item={item} isAdded={isAdded(item)} {...rest} />
      ))}
    </Fold>
  );
}

const styles = StyleSheet.create({ count: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 } });
