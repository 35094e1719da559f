import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import type { CultivationPlan } from '../cultivationPlan';

import { DayCard } from './DayCard';
import { PlanPanel } from './PlanPanel';
import type { Tick } from './planTicks';

const GOLD = { day: PAINT.ochre, night: PAINT.wheat };

type WholePlanCardProps = {
  plan: CultivationPlan;
  ticks: readonly Tick[];
  onTick: (tick: Tick) => void;
  /** The server keeps it, so that it can be applied. */
  isKept: boolean;
  isApplied: boolean;
  onApply: () => unknown;
};

/** A whole plan, day by day, and its way into the calendar. */
export function WholePlanCard({ plan, ticks, onTick, isKept, isApplied, onApply }: WholePlanCardProps) {
  const { palette, t, isDark } = useSettings();
  const [openDay, setOpenDay] = useState<number | undefined>(1);
  const {
    title,
    days,
    intensity,
    principles = [],
    summary,
    taboos = [],
    dayList = [],
    reviewNotes = [],
  } = plan;
  const facts = [
    days && tpl(t, '{days} 天', { days }),
    intensity && tpl(t, '强度 {intensity}/5', { intensity }),
  ].filter((fact) => !!fact) as string[];
  return (
    <PlanPanel>
      <Text role="heading" size="heading" weight="700">
        {title}
      </Text>
      <View style={styles.tags}>
        {facts.map((fact) => (
          <Tag key={fact} text={fact} color={palette.primaryDeep} />
        ))}
        {principles.slice(0, 2).map((principle) => (
          <Tag key={principle} text={principle} color={isDark ? GOLD.night : GOLD.day} />
        ))}
      </View>
      {!!summary && (
        <Text size="body" tone="sub">
          {summary}
        </Text>
      )}
      <Points title={t('需要规避')} items={taboos.slice(0, 6)} isWarning />
      <View style={[styles.tip, { borderColor: palette.border }]}>
        <Icon name="checkbox-outline" size={16} tone="sub" />
        <Text size="detail" tone="sub" style={styles.words}>
          {t('勾选想加入的任务卡片，格式与原有卡片一致')}
        </Text>
      </View>
      {dayList.map((day) => (
        <DayCard
          key={day.day}
          day={day}
          isOpen={day.day === openDay}
          onToggle={() => setOpenDay(day.day === openDay ? undefined : day.day)}
          ticks={ticks}
          onTick={onTick}
        />
      ))}
      <Points title={t('审核校订')} items={reviewNotes.slice(0, 4)} />
      {isApplied ? (
        <Added />
      ) : (
        <Button
          icon="add"
          label={t('添加到任务卡片')}
          disabled={!ticks.length || !isKept}
          onPress={onApply}
        />
      )}
      <Text size="detail" weight="600" tone="primaryDeep" style={styles.centred}>
        {isApplied
          ? t('已添加到任务卡片')
          : ticks.length
            ? tpl(t, '{count} 项任务将加入任务卡片', { count: ticks.length })
            : t('请至少勾选一项任务')}
      </Text>
      <Text size="note" tone="sub" style={styles.centred}>
        {t('添加后的卡片与原有任务卡片格式一致、不区分来源；不满意可在上方输入调整要求重新生成')}
      </Text>
    </PlanPanel>
  );
}

/** Stands where the button was: there is nothing left to press. */
function Added() {
  const { t } = useSettings();
  return (
    <LinearGradient colors={[PAINT.mint, PAINT.emerald]} style={styles.added}>
      <Icon name="checkmark" size={18} color={WHITE} />
      <Announced size="heading" weight="600" style={styles.white}>
        {t('已添加到任务卡片')}
      </Announced>
    </LinearGradient>
  );
}

const Tag = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.tag, { backgroundColor: hexToRgba(color, 0.12) }]}>
    <Text size="note" weight="600" numberOfLines={1} color={color}>
      {text}
    </Text>
  </View>
);

function Points({
  title,
  items,
  isWarning,
}: {
  title: string;
  items: readonly string[];
  isWarning?: boolean;
}) {
  const { palette } = useSettings();
  if (!items.length) return null;
  const ground = isWarning ? hexToRgba(palette.danger, 0.08) : palette.primaryLight;
  return (
    <View style={[styles.points, { backgroundColor: ground }]}>
      <Text size="detail" weight="700" tone={isWarning ? 'danger' : 'primaryDeep'}>
        {title}
      </Text>
      {items.map((item) => (
        <Text key={item} size="detail">{`· ${item}`}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { maxWidth: '100%', paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10 },
  points: { gap: 3, padding: 12, borderRadius: 16 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 14, borderTopWidth: 1 },
  words: { flex: 1 },
  added: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 50,
    borderRadius: 25,
  },
  white: { color: WHITE },
  centred: { textAlign: 'center' },
});
