import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { fmtDate, todayStr } from '@/almanac/calendarDays';
import { ArchiveTimeNav } from '@/core/chart/ArchiveTimeNav';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Further } from '@/core/screen/frame/Further';
import { SignInFirst } from '@/core/screen/frame/SignInFirst';
import { sayKept } from '@/core/screen/layers/sayKept';
import { Breath } from '@/core/screen/motion/Breath';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { useShownDate } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { takesLogin } from '@/core/requests/callServer';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';

import { CalendarGrid } from './CalendarGrid';
import { CurrentCycle } from './CurrentCycle';
import {
  addPeriod,
  changePeriod,
  CYCLE,
  CYCLE_INSIGHT,
  CYCLE_OVERVIEW,
  dayRecordsOf,
  deletePeriod,
  saveCycleSettings,
  saveDayRecord,
} from './cycleApi';
import { periodDaysOf, periodsWithin, predictedDaysOf, trendWindow } from './cycleCalendar';
import { CycleForecast } from './CycleForecast';
import { BASAL_TEMP } from './cycleRecords';
import { Hint, NotDone, cycleStyles as parts } from './cycleParts';
import { CycleReading } from './CycleReading';
import { SettingsCard } from './SettingsCard';
import { CycleTrend, MENSTRUAL_RANGE_LABELS } from './CycleTrend';
import { DayRecordSheet } from './DayRecordSheet';
import { PeriodList } from './PeriodList';
import { buildTrendView } from './trendView';
import { useCycleWrite } from './useCycleWrite';

const monthOf = (day: Date, later = 0) => new Date(day.getFullYear(), day.getMonth() + later, 1);

/** Her cycle: where she is in it, what comes next, and what she has noted. */
export function MenstrualScreen() {
  const { t } = useSettings();
  const [range, setRange] = useState<ArchiveRange>('day');
  const [anchor, setAnchor] = useShownDate();
  /** The month that is leafed through, where it is another than the anchor's. */
  const [leafed, setLeafed] = useState<Date>();
  const month = leafed ?? monthOf(anchor);
  const [picked, setPicked] = useState<string>();
  const write = useCycleWrite();
  const units = useReadersUnits();
  const { busy } = write;

  const overview = useResource(CYCLE_OVERVIEW);
  const insight = useResource(CYCLE_INSIGHT, { enabled: overview.data !== undefined });
  const lastOfMonth = new Date(month.getFullYear(), month.getMonth() + 1, 0);
  const monthRecords = useResource(dayRecordsOf(fmtDate(month), fmtDate(lastOfMonth)));
  const { from, to } = trendWindow(anchor, range);
  const trendRecords = useResource(dayRecordsOf(from, to));

  const { settings, prediction, cycles } = overview.data ?? { settings: null, prediction: null, cycles: [] };
  const running = cycles.find(({ endDate }) => !endDate);
  const trendDays = trendRecords.error ? [] : (trendRecords.data ?? []);
  const trend = buildTrendView(trendDays, cycles, anchor, range, { ...units, t });
  const recordsByDay = new Map(monthRecords.data?.map((record) => [record.dayDate.slice(0, 10), record]));

  const goTo = (day: Date) => {
    setAnchor(day);
    setLeafed(undefined);
  };
  const retryRecords = () => {
    setPicked(undefined);
    void markStale([...CYCLE, 'records']);
  };
  /** What is known of the day has to be there first: saving replaces it. */
  const pick = (day: string) => {
    setPicked(day);
    if (!monthRecords.data) void monthRecords.reload();
  };
  const startToday = () => write.run(() => addPeriod({ startDate: todayStr() }));
  const endToday = () =>
    running &&
    write.run(() => changePeriod(running.id, { startDate: running.startDate, endDate: todayStr() }));
  const closeDay = () => setPicked(undefined);
  const saveRecord = async (edits: Parameters<typeof saveDayRecord>[0]) => {
    const isSaved = await write.run(() => saveDayRecord(edits));
    if (isSaved) {
      closeDay();
      const { temperature } = edits.after;
      void sayKept(picked, !!temperature && units.asRead(`${temperature} ℃`, BASAL_TEMP));
    }
    return isSaved;
  };

  const isWaiting = overview.isLoading || write.isReloading;
  const content = overview.data && (
    <>
      <CurrentCycle prediction={prediction} hasPeriods={cycles.length > 0} busy={busy} onStart={startToday} />
      <CycleTrend view={trend} range={range} />
      <CycleForecast prediction={prediction} />
      <Group title={t('每日记录')}>
        <View style={parts.content}>
          <CalendarGrid
            year={month.getFullYear()}
            month={month.getMonth()}
            records={recordsByDay}
            periodDays={periodDaysOf(cycles, prediction)}
            predictedDays={predictedDaysOf(prediction, settings)}
            onPick={pick}
            onShift={(months) => {
              setPicked(undefined);
              setLeafed(monthOf(month, months));
            }}
          />
          {monthRecords.error && (
            <TextLink
              size="detail"
              tone="danger"
              label={t('当日记录加载失败，点击重试')}
              onPress={retryRecords}
            />
          )}
          <Hint text={t('点击日期可记录经量、痛经、情绪、症状与基础体温')} />
        </View>
      </Group>
      <Further>
        <PeriodList
          cycles={cycles}
          shownCycles={periodsWithin({ from, to }, cycles, prediction)}
          rangeLabel={t(MENSTRUAL_RANGE_LABELS[range])}
          busy={busy}
          onStart={startToday}
          onEnd={endToday}
          onSave={(id, dates) => write.run(() => (id ? changePeriod(id, dates) : addPeriod(dates)))}
          onDelete={(id) => write.run(() => deletePeriod(id))}
        />
        <CycleReading insight={insight.data} />
        <Group title={t('经期设置')}>
          {settings ? (
            <SettingsCard
              key={write.count}
              initial={settings}
              busy={busy}
              onSave={(after) => void write.run(() => saveCycleSettings({ before: settings, after }))}
            />
          ) : (
            <View style={parts.content}>
              <Hint text={t('设置加载失败，点击上方重试')} />
            </View>
          )}
        </Group>
        <Text size="note" tone="sub" style={styles.foot}>
          {t('经期与排卵预测基于您记录的真实数据统计推算，仅供养生参考，不构成医疗诊断')}
        </Text>
      </Further>
    </>
  );

  return (
    <Screen>
      <PageHeader title={t('女性健康 · 经期管理')} />
      <ArchiveTimeNav range={range} onRangeChange={setRange} date={anchor} onDateChange={goTo} />
      {/* In view wherever on the page the button was. */}
      {write.hasFailed && !picked && (
        <View style={styles.failure}>
          <NotDone />
        </View>
      )}
      <ScrollView contentContainerStyle={styles.page}>
        {/* It keeps its place while it loads again. */}
        <View aria-hidden={isWaiting} style={isWaiting && styles.away}>
          {content}
        </View>
        {!content && !isWaiting && takesLogin(overview.error) && <SignInFirst />}
        {!content && !isWaiting && !takesLogin(overview.error) && (
          <Notice icon="cloud-offline-outline" title={t('经期数据加载失败，请检查网络后重试')}>
            <Button kind="quiet" icon="refresh" label={t('重试')} onPress={() => write.reload()} />
          </Notice>
        )}
      </ScrollView>
      {isWaiting && (
        <View style={styles.waiting}>
          <Breath />
          <Text size="detail" tone="sub">
            {t('正在加载经期数据')}
          </Text>
        </View>
      )}
      <DayRecordSheet
        open={picked !== undefined && monthRecords.data !== undefined}
        day={picked ?? ''}
        existing={recordsByDay.get(picked ?? '')}
        busy={busy}
        onClose={closeDay}
        onSave={saveRecord}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24 },
  away: { opacity: 0, pointerEvents: 'none' },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  failure: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  foot: { alignSelf: 'center', maxWidth: CONTENT_MAX_W, padding: 22, textAlign: 'center' },
});
