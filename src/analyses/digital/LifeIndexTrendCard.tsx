/*
 * Draws the life index as columns for a chosen time range, with the highest, lowest and mean value
 * below. The range picks a list of points; lifeIndexShares turns its values into bar heights,
 * while the numbers printed are the values as they came in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard, ArchiveSectionTitle } from '@/archive/look/ArchiveCard';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { lifeIndexShares } from './barShares';
import { Columns } from './Columns';
import type { DigitalHumanArchive, LifeIndexRange } from './digitalRecords';

const RANGES: Record<LifeIndexRange, string> = zh({ day: '日', week: '周', month: '月', year: '年' });

/** How the life index went. */
export function LifeIndexTrendCard({ trends }: { trends: DigitalHumanArchive['lifeIndexTrend'] }) {
  const { palette, t } = useSettings();
  const [range, setRange] = useState<LifeIndexRange>('week');
  // A range the archive lacks becomes two empty lists, so chart and summary drop out while the
  // segments stay for another choice.
  const { labels, values } = trends[range] ?? { labels: [], values: [] };
  // The shares are scaled over all values at once: 60 and 80 give a high of 80 and a low of 0, and
  // so bars of 70 and 90 percent.
  const shares = lifeIndexShares(values);
  // An empty list makes this NaN, which is not shown because the summary needs at least one value.
  const mean = Math.round(values.reduce((sum, value) => sum + value, 0) / values.length);
  return (
    <ArchiveCard>
      <ArchiveSectionTitle icon="trending-up-outline" title={t('生命指数趋势')} />
      <View style={styles.content}>
        <Segments
          label={t('时段')}
          options={Object.keys(RANGES) as LifeIndexRange[]}
          nameOf={(key) => t(RANGES[key])}
          isChosen={(key) => key === range}
          onChoose={setRange}
        />
        {values.length > 0 && (
          <>
            <Columns
              columns={values.map((value, index) => ({
                label: labels[index],
                value,
                bars: [{ share: shares[index], color: palette.primary }],
              }))}
            />
            <Text size="note" tone="sub" style={styles.centred}>
              {`${t('最高')} ${Math.max(...values)} ｜ ${t('最低')} ${Math.min(...values)} ｜ ${t('平均')} ${mean}`}
            </Text>
          </>
        )}
      </View>
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({ content: { gap: 14 }, centred: { textAlign: 'center' } });
