import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isElement } from '@/almanac/fiveElements';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { zh } from '@/i18n/zh';

import { ELEMENT_WELLNESS, elementTip, type WellnessPlanCategory } from '../wellness/elementWellness';

import { DailyPlan } from './DailyPlan';
import { Inset, ResultPanel, Tile } from './ResultPanel';
import type { TemperamentResult } from './temperamentApi';

const WELLNESS_DIRECTIONS: readonly { key: string; title: string; icon: IconName }[] = zh([
  { key: 'diet', title: '饮食搭配', icon: 'restaurant-outline' },
  { key: 'lifestyle', title: '起居调摄', icon: 'moon-outline' },
  { key: 'emotion', title: '情志调节', icon: 'heart-outline' },
  { key: 'external', title: '外治理疗', icon: 'hand-left-outline' },
  { key: 'exercise', title: '武术导引', icon: 'fitness-outline' },
  { key: 'breath', title: '呼吸吐纳', icon: 'leaf-outline' },
  { key: 'meridian', title: '经络穴位', icon: 'git-network-outline' },
]);

const tipOf = (element: string, key: string) => elementTip(element, key).replace('专属要点：', '');

const planWithout = (names: readonly string[], plan: readonly WellnessPlanCategory[]) =>
  plan
    .map((category) => ({ ...category, items: category.items.filter(({ name }) => !names.includes(name)) }))
    .filter(({ items }) => items.length > 0);

/** How the type cares for itself: seven directions, a plan for the day, and what brings luck. */
export function WellnessSection({ result }: { result: TemperamentResult }) {
  const { t } = useSettings();
  const { element, form = '', luckyElements: lucky, careNotFor = [] } = result;
  const [isPlanOpen, setIsPlanOpen] = useState(false);
  const fortunes = [
    { label: t('幸运色'), value: lucky.color },
    { label: t('幸运数'), value: lucky.number },
    { label: t('幸运方位'), value: lucky.direction },
    { label: t('幸运材质'), value: lucky.material },
    { label: t('幸运植物'), value: lucky.plant },
  ];
  return (
    <ResultPanel icon="leaf-outline" title={t('养生建议')}>
      <Text size="detail" tone="sub">
        {`${t('按「')}${t(element)}${t('形 · ')}${t(form)}${t('」生成的七类专属调养方向，展开下方每日方案可逐项加入日历')}`}
      </Text>
      {WELLNESS_DIRECTIONS.map(({ key, title, icon }) => (
        <View key={key} style={styles.direction}>
          <Tile icon={icon} isRound />
          <View style={styles.grow}>
            <Text weight="600">{t(title)}</Text>
            <Text size="detail" tone="sub">
              {t(careNotFor.includes(key) ? '这一项你先放下，问过医生再做。' : tipOf(element, key))}
            </Text>
          </View>
        </View>
      ))}
      {/* The practices to choose from are in the plan below. */}
      <Button icon="sparkles" label={t('现在去定制')} onPress={() => setIsPlanOpen(true)} />
      <Touch aria-expanded={isPlanOpen} onPress={() => setIsPlanOpen(!isPlanOpen)} style={styles.toggle}>
        <Icon name="calendar-outline" tone="primaryDeep" />
        <Text weight="700" style={styles.grow}>{`${t(element)}${t('行每日养生方案')}`}</Text>
        <Icon name={isPlanOpen ? 'chevron-up' : 'chevron-down'} size={18} tone="dim" />
      </Touch>
      <DailyPlan
        result={result}
        isOpen={isPlanOpen}
        plan={planWithout(careNotFor, ELEMENT_WELLNESS[isElement(element) ? element : '木'])}
      />
      <Text role="heading" weight="700" tone="primaryDeep">
        {t('幸运元素')}
      </Text>
      <View style={styles.fortunes}>
        {fortunes.map(({ label, value }) => (
          <Inset key={label} style={styles.fortune}>
            <Text size="note" tone="sub">
              {label}
            </Text>
            <Text size="body" weight="600">
              {value}
            </Text>
          </Inset>
        ))}
      </View>
    </ResultPanel>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  direction: { flexDirection: 'row', gap: 12 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  fortunes: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  fortune: { flexBasis: '28%', flexGrow: 1, gap: 3, padding: 12 },
});
