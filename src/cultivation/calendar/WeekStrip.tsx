import { StyleSheet, View } from 'react-native';

import { addDays } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResponsive } from '@/core/theme/responsive';

import type { CultivationMonthDay } from '../cultivationDay';
import { useCalendarToday } from '../useCalendarToday';

import { DayCell } from './DayCell';
import { lunarLabel } from './dayLabels';
import { Pager } from './Pager';
import { weekDates, weekStartOf, type WeekStart } from './weeks';

export type MonthDays = ReadonlyMap<string, CultivationMonthDay>;

type WeekStripProps = {
  selectedDate: string;
  weekStart: WeekStart;
  monthData: MonthDays;
  onSelect: (date: string) => void;
  /** Another week was turned to; it begins with this day. */
  onWeekChange: (first: string) => void;
};

export function WeekStrip({ selectedDate, weekStart, monthData, onSelect, onWeekChange }: WeekStripProps) {
  const { t, resolvedLanguage } = useSettings();
  const { contentW } = useResponsive();
  const today = useCalendarToday();
  const first = weekStartOf(selectedDate, weekStart);
  return (
    <Pager
      page={first}
      width={contentW}
      label={t('一周')}
      onTurn={(by) => onWeekChange(addDays(first, 7 * by))}
    >
      {(by) => (
        <View role="radiogroup" aria-label={t('一周')} style={styles.week}>
          {weekDates(addDays(first, 7 * by)).map((date) => (
            <DayCell
              key={date}
              date={date}
              label={lunarLabel(date, resolvedLanguage, t)}
              record={monthData.get(date)}
              isSelected={date === selectedDate}
              isToday={date === today}
              markSize="sm"
              onPress={() => onSelect(date)}
            />
          ))}
        </View>
      )}
    </Pager>
  );
}

const styles = StyleSheet.create({ week: { flexDirection: 'row' } });
