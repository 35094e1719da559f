import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { IconButton } from '@/core/screen/IconButton';
import { useToday } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import { isWithinReach, rangeText, stepDate } from './archivePeriod';
import type { ArchiveRange } from './chartSeries';

const RANGES: Record<ArchiveRange, string> = zh({ day: '日', week: '周', month: '月', year: '年' });

type ArchiveTimeNavProps = {
  range: ArchiveRange;
  onRangeChange: (range: ArchiveRange) => void;
  /** The anchor: the period shown holds it or ends with it. */
  date: Date;
  onDateChange: (date: Date) => void;
};

/** Chooses the period that a page of the archive shows. */
export function ArchiveTimeNav({ range, onRangeChange, date, onDateChange }: ArchiveTimeNavProps) {
  const { t, isLargeType } = useSettings();
  const isToday = fmtDate(date) === useToday();
  const goOn = () => {
    const next = stepDate(date, range, 1);
    if (isWithinReach(next, new Date())) onDateChange(next);
  };
  return (
    <View style={styles.nav}>
      <Segments
        label={t('时段')}
        options={Object.keys(RANGES) as ArchiveRange[]}
        nameOf={(key) => t(RANGES[key])}
        isChosen={(key) => key === range}
        onChoose={onRangeChange}
      />
      <View style={styles.row}>
        <IconButton
          icon="chevron-back"
          label={t('上一时段')}
          onPress={() => onDateChange(stepDate(date, range, -1))}
        />
        <Announced isStanding size={isLargeType ? 'detail' : 'reading'} weight="600" style={styles.period}>
          {rangeText(t, date, range)}
        </Announced>
        <Touch disabled={isToday} onPress={() => onDateChange(new Date())} style={styles.today}>
          <Text size="detail" weight="600" tone="primaryDeep">
            {t('回今天')}
          </Text>
        </Touch>
        <IconButton icon="chevron-forward" label={t('下一时段')} onPress={goOn} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  nav: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 4,
    paddingHorizontal: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  period: { flex: 1, textAlign: 'center' },
  today: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 6 },
});
