import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { usePages } from '@/core/requests/usePages';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Icon, type IconName } from '@/core/screen/Icon';
import { PagedList } from '@/core/screen/lists/PagedList';
import { YearRow } from '@/core/screen/lists/YearRow';
import { Notice } from '@/core/screen/Notice';
import { useThisYear } from '@/core/screen/presence/useClock';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useRoomForWords, WORDS_ROW } from '@/core/screen/text/useRoomForWords';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { BRAND } from '@/core/theme/tokens';
import { momentInFull } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { deleteHealthReport, HEALTH_REPORTS, healthReportsFrom, type HealthReportRow } from './healthReports';

const MARKS: Record<HealthReportRow['kind'], { icon: IconName; color: string }> = {
  vital: { icon: 'pulse', color: PAINT.coral },
  inquiry: { icon: 'chatbubbles', color: BRAND },
  health: { icon: 'document-text', color: PAINT.emerald },
};

/** Checkups, inquiries and reports from elsewhere, as one list. */
export function VitalCheckupRecordsScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const now = useThisYear();
  const [year, setYear] = useState(now);
  const { latest: newest } = usePages(HEALTH_REPORTS);
  const reports = usePages(year < now ? healthReportsFrom(year) : HEALTH_REPORTS);
  const [shown, setShown] = useState<HealthReportRow | null>(null);

  const open = (row: HealthReportRow) => {
    if (row.kind === 'vital') router.push('/vital-checkup-report', { id: row.id });
    else if (row.kind === 'inquiry') router.push('/inquiry-history');
    else if (row.hasPage) router.push('/store-report', { token: row.id });
    else setShown(row);
  };
  return (
    <Screen scrollable>
      <PageHeader title={t('健康报告')} />
      <View style={styles.page}>
        {newest?.since && (
          <View style={styles.years}>
            <YearRow
              padding={16}
              first={new Date(newest.since).getFullYear()}
              last={now}
              year={year}
              onChoose={setYear}
            />
          </View>
        )}
        <PagedList
          key={year}
          list={reports}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => <ReportRow row={item} onPress={() => open(item)} />}
          ListHeaderComponent={
            newest?.total && year === now ? (
              <Text size="detail" tone="sub" style={styles.count}>
                {tpl(t, '共 {n} 份报告', { n: newest.total })}
              </Text>
            ) : null
          }
          empty={
            <Notice
              icon="documents-outline"
              title={t('暂无健康报告')}
              text={t(
                '完成一次 AI 探询或微体检后，报告会自动汇总到这里；机构上传与档案登记的健康检查报告也会显示在此。',
              )}
            >
              <Button label={t('去探询')} onPress={router.to('/ai-inquiry')} />
              <Button kind="quiet" label={t('去测量')} onPress={router.to('/vital-checkup')} />
            </Notice>
          }
          end={t('暂无更多报告')}
          contentContainerStyle={styles.list}
        />
      </View>
      <Dialog open={!!shown} label={shown?.title ?? ''} onClose={() => setShown(null)}>
        <Text role="heading" size="heading" weight="700">
          {shown?.title}
        </Text>
        <ScrollView>
          <Text size="body" tone="sub">
            {shown?.detailText || shown?.meta}
          </Text>
        </ScrollView>
        <Button label={t('知道了')} onPress={() => setShown(null)} />
      </Dialog>
    </Screen>
  );
}

function ReportRow({ row, onPress }: { row: HealthReportRow; onPress: () => void }) {
  const { palette, t } = useSettings();
  const removal = useWrite(deleteHealthReport, {
    otherwise: zh('删除失败'),
    onFailure: (reason) => showAlert(t('提示'), t(reason)),
  });
  const askToRemove = () =>
    showAlert(t('删除这份报告？'), t('报告和其中测得的数值会一并删除，不能恢复。'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void removal.run(row) },
    ]);
  const { icon, color } = MARKS[row.kind];
  const words = useRoomForWords();
  const tones = { warn: palette.danger, ok: palette.safe, info: palette.primaryDeep };
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Touch onPress={onPress} style={styles.words}>
        <View style={styles.head}>
          <View style={[styles.mark, { backgroundColor: hexToRgba(color, 0.12) }]}>
            <Icon name={icon} size={17} color={color} />
          </View>
          <Text weight="600" style={words}>
            {row.title}
          </Text>
          {row.badge && (
            <Text size="note" weight="600" color={tones[row.badge.tone]}>
              {row.badge.text}
            </Text>
          )}
        </View>
        <Text size="detail" tone="sub" numberOfLines={2}>
          {row.meta}
        </Text>
        <View style={styles.line}>
          <Text size="note" tone="sub" style={styles.title}>
            {momentInFull(row.at)}
          </Text>
          <Text size="note" weight="600" tone="primaryDeep">
            {t('查看报告')}
          </Text>
          <Icon name="chevron-forward" size={13} tone="primaryDeep" />
        </View>
      </Touch>
      <Touch
        aria-label={`${t('删除')} ${row.title}`}
        disabled={removal.isBusy}
        onPress={askToRemove}
        style={styles.remove}
      >
        <Icon name="trash-outline" size={17} tone="sub" />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  years: { paddingHorizontal: 16 },
  list: { paddingHorizontal: 16 },
  count: { marginTop: 6, marginBottom: 12, marginHorizontal: 4 },
  card: { flexDirection: 'row', alignItems: 'center', marginBottom: 12, borderRadius: 20, borderWidth: 1 },
  words: { flex: 1, gap: 8, padding: 16, paddingEnd: 4 },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  head: { ...WORDS_ROW, columnGap: 8, rowGap: 2 },
  mark: { width: 32, height: 32, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
