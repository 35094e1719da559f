import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { ArchiveTimeNav } from '@/core/chart/ArchiveTimeNav';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { MeasureFooter } from '@/core/chart/MeasureFooter';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Loaded } from '@/core/screen/Loaded';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { useShownDate } from '@/core/screen/presence/useClock';
import { Screen } from '@/core/screen/Screen';

import { pulseSlotsOn } from '../pulse/pulseApi';
import { DiagnosisHistoryCard } from './DiagnosisHistoryCard';
import { DimensionCards } from './DimensionCards';
import { PulseSlotsCard } from './PulseSlotsCard';
import { WangHistoryCard } from './WangHistoryCard';
import { wwqCard, type WwqDimensionCard } from './wwqCard';
import { openMeasuring, WWQ_CAMERA_PARTS, WWQ_DIAGNOSIS_SOURCES } from './wwqDimensions';

/** One dimension of the four examinations, as the archive keeps it. */
export function WwqDetailScreen() {
  const { key = '' } = useSafeSearchParams<'/life-archive-wwq'>();
  return <Dimension key={key} dimension={key} />;
}

function Dimension({ dimension }: { dimension: string }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [range, setRange] = useState<ArchiveRange>('day');
  const [anchor, setAnchor] = useShownDate();
  const date = fmtDate(anchor);
  const card = useResource(wwqCard(dimension, date), { enabled: !!dimension });
  const isPulse = dimension === 'maixiang';
  const slots = useResource(pulseSlotsOn(date), { enabled: isPulse });

  const [last, setLast] = useState<WwqDimensionCard>();
  if (card.data && card.data !== last) setLast(card.data);
  // While a day is on its way the one before stays in view. In place of a day that failed it would be taken for it.
  const shown = card.data ?? (card.error ? undefined : last);

  const goToToday = () => {
    setAnchor(new Date());
    if (date !== fmtDate(new Date())) return;
    void card.reload();
    void slots.reload();
  };
  const part = WWQ_CAMERA_PARTS.get(dimension);
  const diagnoses = WWQ_DIAGNOSIS_SOURCES.get(dimension);

  return (
    <Screen scrollable>
      <PageHeader title={last?.title ?? t('详情')} />
      {last && (
        <ArchiveTimeNav range={range} onRangeChange={setRange} date={anchor} onDateChange={setAnchor} />
      )}
      {shown ? (
        <ScrollView contentContainerStyle={page.column}>
          <View aria-busy={!card.data} style={[styles.cards, !card.data && styles.passing]}>
            <DimensionCards card={shown} dimension={dimension} range={range} date={date}>
              {part && <WangHistoryCard part={part} />}
              {diagnoses && <DiagnosisHistoryCard source={diagnoses} />}
              {isPulse && <PulseSlotsCard slots={slots} onToday={goToToday} />}
            </DimensionCards>
          </View>
        </ScrollView>
      ) : (
        <View style={styles.fill}>
          {dimension ? (
            <Loaded resource={card}>{() => null}</Loaded>
          ) : (
            <Notice icon="leaf-outline" title={t('没有这项指标')} />
          )}
        </View>
      )}
      {last && <MeasureFooter onPress={() => openMeasuring(dimension, router)} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { gap: 16 },
  // A question that is asked here would tell of another day.
  passing: { opacity: 0.5, pointerEvents: 'none' },
});
