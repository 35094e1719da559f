import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { WellnessAdviceCategory, WellnessAdviceItem } from '@/devices/advice/adviceRecords';
import { tpl } from '@/i18n/tpl';

import { GlassCard } from '../../look/GlassCard';

import { PlanItemCard } from './PlanItemCard';
import { Unfolding } from './Unfolding';

const ICONS: Readonly<Record<string, IconName>> = {
  diet: 'cafe-outline',
  lifestyle: 'bed-outline',
  emotion: 'heart-outline',
  breath: 'leaf-outline',
  meridian: 'flash-outline',
  exercise: 'fitness-outline',
};

type PlanCategoryCardProps = {
  category: WellnessAdviceCategory;
  isAdded: (item: WellnessAdviceItem) => boolean;
  onAdd: (item: WellnessAdviceItem) => Promise<void>;
  onFailure: (reason: string) => void;
};

/** One of the six directions of the plan. */
export function PlanCategoryCard({ category, isAdded, onAdd, onFailure }: PlanCategoryCardProps) {
  const { palette, t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const { category: key, categoryName, items } = category;
  const summary = items.map(({ name }) => t(name)).join(' · ');
  return (
    <GlassCard style={styles.card}>
      <Touch aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.head}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={ICONS[key] ?? 'leaf-outline'} size={18} tone="primaryDeep" />
        </View>
        <View style={styles.fill}>
          <Text weight="700">{t(categoryName)}</Text>
          {!isOpen && !!summary && (
            <Text size={12} tone="sub" numberOfLines={1}>
              {summary}
            </Text>
          )}
        </View>
        <View style={[styles.count, { backgroundColor: palette.primaryLight }]}>
          <Text size={12} tone="sub">
            {tpl(t, '{n}项', { n: items.length })}
          </Text>
        </View>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
      </Touch>
      <Unfolding isOpen={isOpen}>
        <View style={styles.items}>
          {items.map((item) => (
            <PlanItemCard
              key={item.name}
              item={item}
              isAdded={isAdded(item)}
              onAdd={onAdd}
              onFailure={onFailure}
            />
          ))}
        </View>
      </Unfolding>
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 6, gap: 0 },
  head: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 10 },
  tile: { width: 38, height: 38, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  count: { paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 },
  items: { gap: 12, paddingTop: 8, paddingBottom: 10 },
});
