import { StyleSheet, View } from 'react-native';

import { isReading } from '@/core/chart/chartSeries';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ScreenPath } from '@/core/navigation/screens';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Further } from '@/core/screen/frame/Further';
import { unitSide } from '@/core/screen/text/readingOrder';
import { Touch } from '@/core/screen/Touch';
import { UrgentNote } from '@/core/screen/UrgentNote';
import { WellnessAdvice } from '@/devices/advice/WellnessAdvice';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';
import { inReadersFigures } from '@/i18n/dayInFigures';
import { inReadersClock } from '@/i18n/timeOfDay';
import { zh } from '@/i18n/zh';

import { cardAsRead } from './cardAsRead';
import { DayCards } from './cards/DayCards';
import { ExtremesCard } from './cards/overviewCards';
import { MetricPanel, MetricPoints } from './cards/MetricPanel';
import { MetricTodayCard } from './cards/MetricTodayCard';
import { MetricTrendCard } from './cards/MetricTrendCard';
import { buildConsultMessage } from './consultMessage';
import { CalibrationCard, isCalibratedMetric } from './corrections/CalibrationCard';
import { NoRecordCard } from './corrections/NoRecordCard';
import { HISTORY_METRICS } from './history/measureHistory';
import { MeasureHistory } from './history/MeasureHistory';
import type { MetricCard, MetricRange } from './metricCard';
import { OWN_CHART_METRICS, trendOf } from './metricPeriods';
import { SleepNight } from './sleep/SleepNight';
import { SleepTrend } from './sleep/SleepTrend';
import { daySeriesOf, extremesOf, keepValid } from './statistics/daySeries';

type MetricContentProps = {
  metric: string;
  memberId?: string;
  card: MetricCard;
  range: MetricRange;
  day: string;
  isToday: boolean;
  nowIndex?: number;
};

/** All that is known of a metric on one day, from the value itself to what the old books say. */
export function MetricContent(props: MetricContentProps) {
  const { metric, memberId, card: measured, range, day, isToday, nowIndex } = props;
  const card = cardAsRead(measured, metric, useReadersUnits());
  const { t } = useSettings();
  const { u } = useUnits();
  const texts = (list: readonly string[] = []) => list.map((text) => inReadersClock(u(t(text))));
  const isByHand = isCalibratedMetric(metric);
  const { toDo } = card;
  // What is urgent heads the page, and is said once.
  const analysis = card.currentAnalysis?.filter((text) => !toDo?.isUrgent || text !== toDo.text);
  const frame = { card, range, day, nowIndex };
  // A week with two readings has a curve, though its last day has none and so no cards of its own.
  const hasTrendCard =
    !OWN_CHART_METRICS.includes(metric) ||
    (metric !== 'sleep' && !daySeriesOf(card).some(isReading) && trendOf(card, range).values.some(isReading));

  return (
    <>
      {toDo?.isUrgent && <UrgentNote text={t(toDo.text)} />}
      {!!card.desc && (
        <MetricPanel>
          <Text size="body" tone="sub">
            {t(card.desc)}
          </Text>
        </MetricPanel>
      )}
      <CurrentCard card={card} />
      {metric === 'hrv' && <VariabilityExtremes card={card} />}
      {isByHand && !memberId && (
        <>
          <NoRecordCard metric={metric} card={card} range={range} />
          <CalibrationCard metric={metric} card={measured} />
        </>
      )}
      <DayCards metric={metric} {...frame} measured={measured} />
      {HISTORY_METRICS.includes(metric) && !memberId && (
        <MeasureHistory
          metric={metric}
          day={range === 'day' ? day : undefined}
          isByHand={isByHand}
          hasValue={card.current !== '--'}
        />
      )}
      {metric === 'sleep' && range === 'day' && <SleepNight card={card} day={day} isOwn={!memberId} />}
      {range === 'day' && isToday && card.today && metric !== 'sleep' && (
        <MetricTodayCard today={card.today} />
      )}
      {!!analysis?.length && (
        <MetricPanel icon="bulb" title={t('当前值分析')}>
          <MetricPoints texts={texts(analysis)} />
        </MetricPanel>
      )}
      <Further>
        {hasTrendCard && <MetricTrendCard {...frame} />}
        {metric === 'sleep' && range !== 'day' && <SleepTrend card={card} range={range} />}
        <MetricPanel icon="swap-vertical" title={t('周期对比')}>
          <MetricPoints texts={texts(card.periodCompare)} />
        </MetricPanel>
        {!!card.constitutionImpact?.length && (
          <MetricPanel icon="person" title={t('体质气质 · 关联影响')}>
            <MetricPoints texts={texts(card.constitutionImpact)} />
          </MetricPanel>
        )}
        <MetricPanel icon="book" title={t('中医典籍速览')}>
          {card.tcm?.map(({ title, text }) => (
            <View key={title + text} style={styles.classic}>
              <Text size="detail" weight="700" tone="primaryDeep">
                {t(title)}
              </Text>
              <Text size="body">{t(text)}</Text>
            </View>
          ))}
        </MetricPanel>
        <WellnessAdvice
          type="metric"
          subjectKey={metric}
          date={day}
          sourceTitle={`${t('生命档案·实时体征·')}${t(card.title)}`}
          consultMessage={buildConsultMessage(card, t)}
          relative={card.memberName}
        />
        <Ways relative={card.memberName} />
        <Text size="note" tone="sub" style={styles.centred}>
          {t('* 本数据仅供参考，不构成医疗诊断。如有不适请及时就医。*')}
        </Text>
      </Further>
    </>
  );
}

function CurrentCard({ card }: { card: MetricCard }) {
  const { t, palette } = useSettings();
  const { u } = useUnits();
  const changes = [
    { caption: t('较昨日'), text: card.dayDelta },
    { caption: t('较上周'), text: card.weekDelta },
  ];
  const current = u(t(card.current));
  const [, figures = current, unit] = /^([\d./]+)\s*([^\d\s./]\D*)$/.exec(current) ?? [];
  const known = changes.filter(({ text }) => text !== '--');
  const tag = [styles.tag, { backgroundColor: palette.primaryLight }];
  return (
    <MetricPanel>
      <View style={styles.current}>
        <View style={[styles.seal, { backgroundColor: palette.primaryLight }]}>
          <Icon name={card.icon as IconName} size={26} tone="primaryDeep" />
        </View>
        <View style={styles.fill}>
          <View style={[styles.value, unitSide(unit ?? '')]}>
            <Text size="display" weight="700">
              {inReadersFigures(figures)}
            </Text>
            {!!unit && (
              <Text size="heading" weight="600">
                {unit}
              </Text>
            )}
          </View>
          {card.range !== '--' && (
            <Text size="detail" tone="sub">
              {`${t('参考范围')} ${u(t(card.range))}`}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.tags}>
        <View style={tag}>
          <Text size="note" weight="700" tone="primaryDeep">
            {t(card.status)}
          </Text>
        </View>
        {!!card.measuredOn && (
          <View style={tag}>
            <Text size="note" tone="sub">
              {t(card.measuredOn)}
            </Text>
          </View>
        )}
        {known.map(({ caption, text }) => (
          <View key={caption} style={tag}>
            <Text size="note" tone="sub">
              {`${caption} ${u(t(text))}`}
            </Text>
          </View>
        ))}
      </View>
    </MetricPanel>
  );
}

/** The day's smallest, greatest and mean variability. */
function VariabilityExtremes({ card }: { card: MetricCard }) {
  const { uu } = useUnits();
  const extremes = extremesOf(
    keepValid(daySeriesOf(card), (value) => value > 0),
    card.dayFigures,
  );
  if (!extremes) return null;
  return (
    <ExtremesCard icon="heart" unit={uu('ms')} stats={{ ...extremes, avg: Math.round(extremes.mean) }} />
  );
}

const WAYS: readonly { label: string; icon: IconName; path: ScreenPath }[] = zh([
  { label: '去修养', icon: 'leaf', path: '/cultivation' },
  { label: '体质解读', icon: 'person', path: '/life-archive-constitution' },
  { label: '咨询AI', icon: 'chatbubble-ellipses', path: '/chat' },
]);

/** Where to go on from here. A constitution is read of the user alone. */
function Ways({ relative }: { relative?: string }) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  return (
    <View style={styles.ways}>
      {WAYS.filter(({ path }) => !relative || path !== '/life-archive-constitution').map(
        ({ label, icon, path }) => (
          <Touch
            key={path}
            onPress={() => (path === '/chat' ? router.push(path, { profile: relative }) : router.push(path))}
            style={[styles.way, { backgroundColor: palette.primaryLight }]}
          >
            <Icon name={icon} size={18} tone="primaryDeep" />
            <Text size="detail" weight="600" tone="primaryDeep" style={styles.centred}>
              {t(label)}
            </Text>
          </Touch>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  current: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  seal: { width: 54, height: 54, borderRadius: 27, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  value: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    alignSelf: 'flex-start',
    columnGap: 6,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { paddingHorizontal: 11, paddingVertical: 4, borderRadius: 13 },
  classic: { gap: 2 },
  ways: { flexDirection: 'row', gap: 10 },
  way: {
    flex: 1,
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    padding: 8,
    borderRadius: 18,
  },
  centred: { textAlign: 'center' },
});
