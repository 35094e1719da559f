import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Plaque } from '@/core/screen/Plaque';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import type { WellnessAdviceCategory } from '@/devices/advice/adviceRecords';
import type { TemperamentProfile } from '@/reckoning/content/temperamentProfiles';
import { WellnessPlanDetail } from '@/reckoning/content/WellnessPlanDetail';

import { buildPlanRows, type PlanRow } from './planRows';

type PlanCardProps = { adviceCategories: readonly WellnessAdviceCategory[]; profile?: TemperamentProfile };

/** The regimen, one direction open at a time. */
export function PlanCard({ adviceCategories, profile }: PlanCardProps) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const [openPlanKey, setOpenPlanKey] = useState<string>();
  const rows = buildPlanRows(adviceCategories, profile, t);
  const subtitle =
    adviceCategories.length > 0
      ? t('按六大养生方案 v2.1 的三级分类生成专属调养方向')
      : profile?.health.emotional.method;
  return (
    <Plaque title={t('养生建议')} icon="leaf-outline">
      {!!subtitle && (
        <Text size="detail" tone="sub">
          {subtitle}
        </Text>
      )}
      {rows.length === 0 && (
        <Text size="body" tone="sub">
          {t('完成五行气质测定后，获得专属饮食起居导引建议')}
        </Text>
      )}
      <View>
        {rows.map((row, index) => {
          const isOpen = row.key === openPlanKey;
          return (
            <View key={row.key} style={index > 0 && [styles.next, { borderTopColor: palette.border }]}>
              <Touch
                aria-expanded={isOpen}
                onPress={() => setOpenPlanKey(isOpen ? undefined : row.key)}
                style={styles.head}
              >
                <View style={styles.words}>
                  <Text weight="600">{t(row.title)}</Text>
                  {!isOpen && !!row.brief && (
                    <Text size="detail" tone="sub" numberOfLines={1}>
                      {row.brief}
                    </Text>
                  )}
                </View>
                <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} tone="dim" />
              </Touch>
              {isOpen && <OpenRow row={row} />}
            </View>
          );
        })}
      </View>
      <View style={[styles.ask, { borderTopColor: palette.border }]}>
        <Text size="detail" tone="sub">
          {t('基于当前的养生方案，需要让我进一步帮你定制更加贴心合理的养生执行计划吗？')}
        </Text>
        <Button kind="quiet" label={t('现在去定制')} onPress={router.to('/ai-inquiry')} />
      </View>
    </Plaque>
  );
}

function OpenRow({ row: { category, lines } }: { row: PlanRow }) {
  const { t, palette } = useSettings();
  if (lines.length === 0) return <WellnessPlanDetail category={category} t={t} />;
  return (
    <View style={[styles.lines, { backgroundColor: palette.primaryLight }]}>
      {lines.map((line) => (
        <Text key={line} size="body">
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  head: { minHeight: 58, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  words: { flex: 1 },
  ask: { gap: 12, paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  lines: { gap: 6, padding: 12, borderRadius: 14, marginBottom: 12 },
});
