import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import { ShareMeter } from '../ShareMeter';
import type { ArchiveGrace } from './digitalRecords';

/** The plan that goes with the user's temperament, and how far it is done. */
export function GracePlanCard({ grace: { plan, yangshengPlan } }: { grace: ArchiveGrace }) {
  const { palette, t } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle
        icon="leaf-outline"
        title={[t('养生方案'), plan.name && t(plan.name)].filter(Boolean).join(' · ')}
        extra={
          <Text size="detail" weight="700" tone="primaryDeep">
            {`${plan.percent}%`}
          </Text>
        }
      />
      <View style={styles.content}>
        <ShareMeter value={plan.percent} color={palette.primary} />
        <Text size="detail" tone="sub">
          {tpl(t, '已完成 {done}/{total} 项 · 连续 {streak} 天 · 剩余 {remain} 项达成周目标', {
            done: plan.done,
            total: plan.total,
            streak: plan.streak,
            remain: plan.remain,
          })}
        </Text>
        <View style={styles.grid}>
          {yangshengPlan.dimensions.map(({ name, icon, value }) => (
            <View key={name} style={styles.place}>
              <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
                <Icon name={icon} size={18} tone="primary" />
                <Text size="detail" weight="700">
                  {t(name)}
                </Text>
                <Text size="note" tone="sub" style={styles.centred}>
                  {t(value)}
                </Text>
              </View>
            </View>
          ))}
        </View>
        <Text size="detail" weight="600">
          {labelled(t, t('当前重点'), t(yangshengPlan.current))}
        </Text>
      </View>
    </ArchiveCard>
  );
}

const firstOf = (...texts: readonly (string | undefined)[]) =>
  texts.map((text) => text?.trim()).find(Boolean) ?? '';

export function CheckInCard({ checkins }: Pick<ArchiveGrace, 'checkins'>) {
  const { palette, t } = useSettings();
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="checkmark-done-outline" title={t('今日修炼打卡')} />
      {checkins.length ? (
        <View style={styles.content}>
          {checkins.map(({ time, date, content, taskName, points = 0, note }, index) => (
            <View key={index} style={styles.row}>
              <View style={[styles.time, { backgroundColor: palette.primaryLight }]}>
                <Text size="note" weight="600" tone="primaryDeep">
                  {firstOf(time, date)}
                </Text>
              </View>
              <View style={styles.fill}>
                <Text size="body">
                  {`${t(firstOf(content, taskName) || '养生打卡')}${points > 0 ? ` +${points}` : ''}`}
                </Text>
                {!!note && (
                  <Text size="note" tone="sub">
                    {t(note)}
                  </Text>
                )}
              </View>
            </View>
          ))}
        </View>
      ) : (
        <Text size="detail" tone="sub">
          {t('今日暂无打卡记录，完成修炼计划后自动同步')}
        </Text>
      )}
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { width: `${100 / 3}%`, padding: 4 },
  tile: { flex: 1, alignItems: 'center', gap: 4, padding: 10, borderRadius: 14 },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { minWidth: 56, alignItems: 'center', paddingVertical: 5, paddingHorizontal: 8, borderRadius: 10 },
  fill: { flex: 1 },
});
