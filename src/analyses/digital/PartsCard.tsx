/*
 * Compares three parts over time as grouped columns, one group for each label. The chosen range
 * picks a set of points, and PARTS drives both the legend and the bars, so their colours and order
 * agree. Unlike the life index, the values are used directly as bar shares, lifted only where they
 * would be too low to see.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { Columns } from './Columns';
import type { DigitalHumanArchive, PartsRange } from './digitalRecords';

const RANGES: Record<PartsRange, string> = zh({ shichen: '时辰', day: '日', week: '周', month: '月' });

/**
 * Each key names a list in PartsPoints; "as const" keeps the keys literal, so points[key] is typed
 * as a list of numbers.
 */
const PARTS = [
  { key: 'jing', name: zh('精'), color: PAINT.violet },
  { key: 'qi', name: zh('气'), color: BRAND },
  { key: 'shen', name: zh('神'), color: PAINT.lilac },
] as const;

/**
 * The floor for a bar's share: a value of 0 is drawn as 4, while 37 stays 37.
 */
const LEAST_BAR = 4;

/** Essence, qi and spirit beside each other. */
export function PartsCard({ compared }: { compared: DigitalHumanArchive['jqsCompare'] }) {
  const { t } = useSettings();
  const [range, setRange] = useState<PartsRange>('shichen');
  // Undefined when the archive has no such range; legend and columns are then left out. Otherwise
  // the three lists are read by the label's index, so they must be as long as labels.
  const points = compared[range];
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="stats-chart-outline" title={t('精气神四维对比')} />
      <View style={styles.content}>
        <Segments
          label={t('时段')}
          options={Object.keys(RANGES) as PartsRange[]}
          nameOf={(key) => t(RANGES[key])}
          isChosen={(key) => key === range}
          onChoose={setRange}
        />
        {points && (
          <>
            <View style={styles.legend}>
              {PARTS.map(({ key, name, color }) => (
                <View key={key} style={styles.entry}>
                  <View style={[styles.dot, { backgroundColor: color }]} />
                  <Text size="note" tone="sub">
                    {t(name)}
                  </Text>
                </View>
              ))}
            </View>
            <Columns
              columns={points.labels.map((label, index) => ({
                label: t(label),
                bars: PARTS.map(({ key, color }) => ({
                  share: Math.max(points[key][index], LEAST_BAR),
                  color,
                })),
              }))}
            />
          </>
        )}
      </View>
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14 },
  legend: { flexDirection: 'row', gap: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 9, height: 9, borderRadius: 5 },
});
