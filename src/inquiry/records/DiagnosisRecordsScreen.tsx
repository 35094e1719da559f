import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { usePages, type Page, type PagesSource } from '@/core/requests/usePages';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { useReloadOnFocus } from '../findings/useReloadOnFocus';
import { meanScore, recordsWithin, type RecordRange } from './recordFigures';
import { RecordRow } from './RecordRow';
import { DetailModal } from './DetailModal';
import type { DiagnosisRecord, RecordsKind } from './recordsKind';

const RANGES: Record<RecordRange, string> = zh({ all: '全部', week: '近 7 天', month: '近 30 天' });
const UNKNOWN = '—';

/** Everything that one kind of examination has found so far. */
export function DiagnosisRecordsScreen<R extends DiagnosisRecord>({ kind }: { kind: RecordsKind<R> }) {
  const { palette, isLargeType, t } = useSettings();
  const router = useSafeRouter();
  const [range, setRange] = useState<RecordRange>('all');
  const [opened, setOpened] = useState<R>();
  const source = useMemo(() => withLoadTime(kind.source), [kind]);
  const list = usePages(source);
  useReloadOnFocus(list.reload);

  const { data: records, latest: page } = list;
  const total = page?.total;
  const shown = records && page && recordsWithin(records, range, page.loadedAt);
  const isWhole = range === 'all';
  const measure = () => router.push(kind.route, kind.params);
  const figures = [
    [t('累计测量'), total],
    [t('近30天'), records && page && recordsWithin(records, 'month', page.loadedAt).length],
    [t('平均评分'), records && meanScore(records)],
    [t(kind.latest.label), records?.length ? kind.latest.of(records[0], t) : undefined],
  ] as const;

  return (
    <Screen scrollable>
      <PageHeader
        title={t(kind.title)}
        right={
          <Touch onPress={measure} style={styles.measure}>
            {!isLargeType && <Icon name={kind.icon} size={16} tone="primaryDeep" />}
            <Text size="detail" weight="600" tone="primaryDeep" style={styles.action}>
              {t('去测量')}
            </Text>
          </Touch>
        }
      />
      <View style={styles.page}>
        <PagedList
          list={{ ...list, data: shown, hasMore: isWhole && list.hasMore }}
          ListHeaderComponent={
            <>
              <View style={[styles.figures, { backgroundColor: palette.card, borderColor: palette.border }]}>
                {figures.map(([label, value], index) => (
                  <StatCell key={label} label={label} value={value} isFirst={index === 0} />
                ))}
              </View>
              <Choices
                label={t('时段')}
                options={Object.keys(RANGES) as RecordRange[]}
                nameOf={(option) => t(RANGES[option])}
                isChosen={(option) => option === range}
                onChoose={setRange}
              />
            </>
          }
          empty={
            <Notice
              icon={kind.icon}
              title={t(isWhole ? kind.none.title : '该时间范围内暂无记录')}
              text={t(kind.none.text)}
            >
              <Button label={t('立即测量')} onPress={measure} />
            </Notice>
          }
          moreLabel={tpl(t, '加载更多（已显示 {shown}/{total}）', {
            shown: records?.length ?? 0,
            total: total ?? 0,
          })}
          end={isWhole ? tpl(t, '已加载全部 {n} 条记录', { n: total ?? 0 }) : undefined}
          closing={
            <Text size="note" tone="sub" style={styles.closing}>
              {t('* 本数据仅供参考，不构成医疗诊断。如有不适请及时就医。*')}
            </Text>
          }
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <RecordRow
              record={item}
              text={kind.rowOf(item, t)}
              isFirst={index === 0}
              isLast={index === (shown?.length ?? 0) - 1}
              onPress={() => setOpened(item)}
            />
          )}
          contentContainerStyle={styles.list}
        />
      </View>
      <DetailModal kind={kind} record={opened} onClose={() => setOpened(undefined)} />
    </Screen>
  );
}

/** The ranges count back from the moment at which the service answered, however long the page stays open. */
export const withLoadTime = <R, P extends Page<R>>(
  source: PagesSource<R, P>,
): PagesSource<R, P & { loadedAt: number }> => ({
  ...source,
  load: async (page) => ({ ...(await source.load(page)), loadedAt: Date.now() }),
});

type StatCellProps = { label: string; value: string | number | undefined; isFirst: boolean };

function StatCell({ label, value, isFirst }: StatCellProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.figure, !isFirst && [styles.ruled, { borderColor: palette.border }]]}>
      <Text size="heading" weight="700" numberOfLines={2} style={styles.centred}>
        {value ?? UNKNOWN}
      </Text>
      <Text size="mark" tone="sub" style={styles.centred}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  action: { flexShrink: 1 },
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  measure: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
  list: { paddingHorizontal: 16, paddingBottom: 40 },
  figures: { flexDirection: 'row', paddingVertical: 16, marginBottom: 8, borderRadius: 20, borderWidth: 1 },
  // A long word takes from the short ones instead of breaking.
  figure: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 2, paddingHorizontal: 4 },
  ruled: { borderStartWidth: StyleSheet.hairlineWidth },
  centred: { textAlign: 'center' },
  closing: { textAlign: 'center', paddingTop: 6, paddingBottom: 18, paddingHorizontal: 12 },
});
