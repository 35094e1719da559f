import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { IconButton } from '@/core/screen/IconButton';
import { useToday } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { deviceTimeZone } from '@/core/session/deviceTimeZone';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { firstWeekday } from '@/i18n/firstWeekday';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { monthCells } from './cycleCalendar';
import type { MenstrualDayRecord } from './cycleRecords';

const WEEKDAY_LABELS = zh(['周日', '周一', '周二', '周三', '周四', '周五', '周六']);

type CalendarGridProps = {
  year: number;
  /** From 0 to 11. */
  month: number;
  /** What was noted, by day. */
  records: ReadonlyMap<string, MenstrualDayRecord>;
  periodDays: ReadonlySet<string>;
  predictedDays: ReadonlySet<string>;
  onPick: (day: string) => void;
  onShift: (months: 1 | -1) => void;
};

/** A month of her cycle. */
export function CalendarGrid({ year, month, onPick, onShift, ...marks }: CalendarGridProps) {
  const { palette, t, resolvedLanguage } = useSettings();
  const first = firstWeekday(resolvedLanguage, deviceTimeZone());
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <IconButton icon="chevron-back" label={t('上个月')} onPress={() => onShift(-1)} />
        <Announced isStanding weight="700">
          {tpl(t, '{y}年{m}月', { y: year, m: month + 1 })}
        </Announced>
        <IconButton icon="chevron-forward" label={t('下个月')} onPress={() => onShift(1)} />
      </View>
      <View style={styles.week}>
        {[...WEEKDAY_LABELS.slice(first), ...WEEKDAY_LABELS.slice(0, first)].map((label) => (
          <Text key={label} size="mark" tone="sub" style={styles.weekday}>
            {t(label)}
          </Text>
        ))}
      </View>
      <View style={styles.week}>
        {monthCells(year, month, first).map((day, index) =>
          day ? (
            <DayCell key={day} day={day} {...marks} onPick={onPick} />
          ) : (
            <View key={index} style={styles.cell} />
          ),
        )}
      </View>
      <View style={styles.legend}>
        <LegendMark label={t('经期')} style={[styles.dot, { backgroundColor: fillOf(palette.danger) }]} />
        <LegendMark
          label={t('预测经期')}
          style={[
            styles.dot,
            { borderWidth: 1, borderColor: palette.primary, backgroundColor: palette.primaryLight },
          ]}
        />
        <LegendMark label={t('已记录')} style={[styles.bar, { backgroundColor: palette.primary }]} />
      </View>
    </View>
  );
}

type DayCellProps = Pick<CalendarGridProps, 'records' | 'periodDays' | 'predictedDays' | 'onPick'> & {
  day: string;
};

function DayCell({ day, records, periodDays, predictedDays, onPick }: DayCellProps) {
  const { palette, t } = useSettings();
  const isPeriod = periodDays.has(day);
  const isPredicted = !isPeriod && predictedDays.has(day);
  const isToday = day === useToday();
  const meaning = [isPeriod && t('经期'), isPredicted && t('预测经期'), records.has(day) && t('已记录')];
  return (
    <Touch
      aria-label={[day, ...meaning.filter(Boolean)].join(' ')}
      onPress={() => onPick(day)}
      style={styles.cell}
    >
      <View
        style={[
          styles.circle,
          isPeriod && { backgroundColor: fillOf(palette.danger) },
          isPredicted && { backgroundColor: palette.primaryLight },
          isToday && { borderWidth: 2, borderColor: palette.primary },
        ]}
      >
        <Text
          size="body"
          weight={isPeriod || isToday ? '700' : '400'}
          tone={isPredicted ? 'primaryDeep' : 'text'}
          style={isPeriod && styles.onColor}
        >
          {Number(day.slice(8))}
        </Text>
      </View>
      <View style={[styles.bar, records.has(day) && { backgroundColor: palette.primary }]} />
    </Touch>
  );
}

const LegendMark = ({
  label,
  style,
}: {
  label: string;
  style: React.ComponentProps<typeof View>['style'];
}) => (
  <View style={styles.entry}>
    <View style={style} />
    <Text size="note" tone="sub">
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  calendar: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 8 },
  week: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: `${100 / 7}%`, textAlign: 'center' },
  cell: { width: `${100 / 7}%`, minHeight: 46, alignItems: 'center', justifyContent: 'center', gap: 3 },
  circle: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  onColor: { color: WHITE },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 18,
    rowGap: 4,
    marginTop: 4,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 11, height: 11, borderRadius: 6 },
  bar: { width: 14, height: 3, borderRadius: 2 },
});
