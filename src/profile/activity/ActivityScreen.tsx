import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GOLD_LINE } from '@/core/theme/tokens';

import { isOpenableWebUrl, SEASON_APPLY_URL, withAppSource } from './webAddresses';

const SEASON = 'season_42d';
const TOLD_MS = 2600;

/** Where one applies; undefined for an activity without that. */
function applyAddressOf(activityId: string, apply?: string): string | undefined {
  if (isOpenableWebUrl(apply)) return withAppSource(apply);
  return activityId === SEASON ? withAppSource(SEASON_APPLY_URL) : undefined;
}

/** An activity that a notice or a page of ours has named, with all that it was named with. */
export function ActivityScreen() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const { activityId, ...params } = useSafeSearchParams<'/activity'>();
  const id = String(activityId ?? '').trim();
  const address = applyAddressOf(id, params.apply);
  const rows = Object.entries(params).sort(([one], [other]) => (one < other ? -1 : 1));

  const hasApplied = params.applied === '1';
  useEffect(() => {
    if (hasApplied) showToast({ kind: 'success', title: t('报名已提交'), durationMs: TOLD_MS });
  }, [hasApplied, t]);

  return (
    <Screen>
      <PageHeader title={t('活动详情')} />
      <View style={styles.page}>
        <View style={[styles.hero, { backgroundColor: palette.card }]}>
          <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
            <Icon name="gift-outline" size={30} tone="primaryDeep" />
          </View>
          <Text role="heading" size="title" weight="700">
            {t('活动详情')}
          </Text>
          <Text size="body" tone="sub" style={styles.centred}>
            {t('以下内容由活动配置下发，参数已为您原样还原。')}
          </Text>
          {address && (
            <View style={styles.apply}>
              <Button
                label={t('立即报名')}
                onPress={router.to('/web', { url: address, title: t('首季报名') })}
              />
            </View>
          )}
        </View>
        <Facts title={t('活动编号')} rows={[['activityId', id]]} />
        {rows.length > 0 ? (
          <Facts title={t('活动参数')} rows={rows} />
        ) : (
          <Text size="detail" tone="sub" style={styles.centred}>
            {t('该活动未携带额外参数。')}
          </Text>
        )}
      </View>
    </Screen>
  );
}

type FactsProps = { title: string; rows: readonly (readonly [key: string, value: unknown])[] };

function Facts({ title, rows }: FactsProps) {
  const { palette } = useSettings();
  return (
    <View style={styles.facts}>
      <Text role="heading" size="detail" weight="600" tone="sub">
        {title}
      </Text>
      <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
        {rows.map(([key, value]) => (
          <View key={key} style={styles.row}>
            <Text size="detail" tone="sub" style={styles.key}>
              {key}
            </Text>
            <Text size="body" weight="600" selectable style={styles.value}>
              {String(value ?? '') || '-'}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', padding: 16, gap: 20 },
  hero: {
    alignItems: 'center',
    gap: 10,
    padding: 24,
    borderRadius: 26,
    borderWidth: 1,
    borderColor: GOLD_LINE,
  },
  seal: { width: 68, height: 68, borderRadius: 34, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  apply: { alignSelf: 'stretch', marginTop: 8 },
  facts: { gap: 8 },
  card: { borderRadius: 18, borderWidth: 1, paddingHorizontal: 16, paddingVertical: 6 },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 10 },
  key: { flex: 2 },
  value: { flex: 3, textAlign: 'right' },
});
