import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Segments } from '@/core/form/Segments';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { usePages } from '@/core/requests/usePages';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import { PointsCard } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { PointsLook } from '../look/PointsLook';
import { ledgerOf, type FubaoLedgerEntry, type FubaoLedgerPage } from '../pointsApi';
import { EntryDialog } from './EntryDialog';
import { EntryRow } from './EntryRow';
import { PeriodDialog, PERIODS } from './PeriodDialog';

const TYPES = zh([
  { key: 'all', label: '全部' },
  { key: 'income', label: '收入' },
  { key: 'expense', label: '支出' },
]);

/** Every movement of the user's points. */
export function FubaoDetailScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const params = useSafeSearchParams<'/fubao-detail'>();
  const [type, setType] = useState(params.type || 'all');
  const [period, setPeriod] = useState(params.period || 'all');
  const [isChoosing, setIsChoosing] = useState(false);
  const [opened, setOpened] = useState<FubaoLedgerEntry>();
  const entries = usePages(ledgerOf({ type, period }));

  return (
    <PointsLook>
      <Screen scrollable>
        <PageHeader title={t('福气明细')} />
        <View style={styles.page}>
          <Totals summary={entries.latest?.summary} isKnown={!!entries.data} />
          <View style={styles.filters}>
            <View style={styles.types}>
              <Segments
                label={t('类型')}
                options={TYPES}
                nameOf={({ label }) => t(label)}
                isChosen={({ key }) => key === type}
                onChoose={({ key }) => setType(key)}
              />
            </View>
            <Touch aria-haspopup="dialog" onPress={() => setIsChoosing(true)} style={styles.period}>
              <Text size="body" weight="600" tone="primaryDeep">
                {t(PERIODS.find(({ key }) => key === period)?.label ?? '时间')}
              </Text>
              <Icon name="chevron-down" size={14} tone="primaryDeep" />
            </Touch>
          </View>
          <PagedList
            list={entries}
            moreLabel={t('加载更多')}
            empty={
              <Notice
                icon="receipt-outline"
                title={t('暂无福气流水记录')}
                text={t('去完成积福任务，收获第一份福气吧')}
              >
                <Button label={t('积福中心')} onPress={() => router.push('/fubao-tasks')} />
              </Notice>
            }
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <EntryRow entry={item} onPress={() => setOpened(item)} />}
            contentContainerStyle={styles.list}
          />
        </View>
        <PeriodDialog
          open={isChoosing}
          period={period}
          onChoose={(chosen) => {
            setPeriod(chosen);
            setIsChoosing(false);
          }}
          onClose={() => setIsChoosing(false)}
        />
        <EntryDialog entry={opened} onClose={() => setOpened(undefined)} />
      </Screen>
    </PointsLook>
  );
}

type TotalsProps = Pick<FubaoLedgerPage, 'summary'> & { isKnown: boolean };

function Totals({ summary, isKnown }: TotalsProps) {
  const { palette, t } = useSettings();
  const figures = [
    { label: t('总福气'), value: summary?.totalZeri, color: palette.text },
    { label: t('可布施'), value: summary?.consumableZeri, color: palette.primary },
    { label: t('已布施'), value: summary?.consumedZeri, color: POINTS_COLORS.goldInk },
  ];
  return (
    <PointsCard style={styles.totals}>
      {figures.map(({ label, value, color }) => (
        <View key={label} style={styles.total}>
          <Text size="title" weight="700" numberOfLines={1} adjustsFontSizeToFit color={color}>
            {value ?? (isKnown ? 0 : '–')}
          </Text>
          <Text size="note" tone="sub">
            {label}
          </Text>
        </View>
      ))}
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    gap: 12,
  },
  totals: { flexDirection: 'row', gap: 4 },
  total: { flex: 1, alignItems: 'center' },
  filters: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  types: { flex: 1 },
  period: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  list: { paddingBottom: 40 },
});
