import { StyleSheet, View } from 'react-native';

import { parseDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { useResponsive } from '@/core/theme/responsive';
import { GOLD_LINE } from '@/core/theme/tokens';
import { monthInFigures } from '@/i18n/dayInFigures';
import { isZhLang } from '@/i18n/languageGroups';

import { planMarkState, type CultivationMonthDay } from '../cultivationDay';
import type { CultivationSettings } from '../cultivationSettings';
import { useCalendarToday } from '../useCalendarToday';

import { DayCell } from './DayCell';
import { lunarLabel } from './dayLabels';
import { Pager } from './Pager';
import type { MonthDays } from './WeekStrip';
import { isoWeekNumber, monthMatrix, shiftMonth } from './weeks';

type MonthGridProps = Pick<CultivationSettings, 'weekStart' | 'showCrossMonth' | 'showWeekNumber'> & {
  /** 1 inside the header; 2 on a page of its own, where a day has room for what it holds. */
  level: 1 | 2;
  cellH: number;
  selectedDate: string;
  displayMonth: string;
  monthData: MonthDays;
  onSelect: (date: string) => void;
  onMonthChange: (month: string) => void;
};

export function MonthGrid({ displayMonth, onMonthChange, ...month }: MonthGridProps) {
  const { t } = useSettings();
  const { width, contentW } = useResponsive();
  return (
    <Pager
      page={displayMonth}
      width={month.level === 2 ? width : contentW}
      label={t('月历')}
      onTurn={(by) => onMonthChange(shiftMonth(displayMonth, by))}
    >
      {(by) => <MonthPage {...month} month={shiftMonth(displayMonth, by)} />}
    </Pager>
  );
}

type MonthPageProps = Omit<MonthGridProps, 'displayMonth' | 'onMonthChange'> & { month: string };

function MonthPage({
  month,
  level,
  cellH,
  selectedDate,
  weekStart,
  showCrossMonth,
  showWeekNumber,
  monthData,
  onSelect,
}: MonthPageProps) {
  const { t, resolvedLanguage } = useSettings();
  const today = useCalendarToday();
  const [year, number] = month.split('-').map(Number);
  const labelOf = (date: string) => {
    const sub = monthData.get(date)?.sub;
    return sub !== undefined && isZhLang(resolvedLanguage) ? t(sub) : lunarLabel(date, resolvedLanguage, t);
  };
  return (
    <View role="radiogroup" aria-label={monthInFigures(parseDate(`${month}-01`))}>
      {monthMatrix(year, number, weekStart).map((week) => (
        <View key={week[0].date} style={styles.week}>
          {showWeekNumber && (
            <Text size="mark" tone="sub" style={styles.number}>
              {isoWeekNumber(week[0].date)}
            </Text>
          )}
          {week.map(({ date, inMonth }) =>
            inMonth || showCrossMonth ? (
              <DayCell
                key={date}
                date={date}
                label={labelOf(date)}
                record={monthData.get(date)}
                isSelected={date === selectedDate}
                isToday={date === today}
                isFaint={!inMonth}
                height={cellH}
                markSize="md"
                onPress={() => onSelect(date)}
              >
                <Doings record={monthData.get(date)} level={level} room={cellH - FACE_H} isFaint={!inMonth} />
              </DayCell>
            ) : (
              <View key={date} style={{ flex: 1, height: cellH }} />
            ),
          )}
        </View>
      ))}
    </View>
  );
}

/** What the number and its label need of a cell, and each line below them. */
const FACE_H = 44;
const LINE_H = 12;
const DARK_GOLD = PAINT.ochre;

type DoingsProps = { record?: CultivationMonthDay; level: 1 | 2; room: number; isFaint: boolean };

/** What a day held, as far as there is room: how much of the plan is done, the marks, the names of the tasks. */
function Doings({ record = { date: '' }, level, room, isFaint }: DoingsProps) {
  const { t, isDark } = useSettings();
  const { markCount = 0, briefs = [], planBriefs = [] } = record;
  const { hasPlan, allDone, done, total } = planMarkState(record);
  const isWhole = level === 2;
  const names = isWhole && hasPlan ? planBriefs : markCount > 0 ? briefs : [];
  const lines = Math.floor(room / LINE_H) - (isWhole && hasPlan ? 1 : 0) - (isWhole && markCount > 0 ? 1 : 0);
  return (
    <View style={[styles.doings, isFaint && styles.faint]}>
      {isWhole && hasPlan && (
        <Text
          size="mark"
          weight={allDone ? '700' : '500'}
          tone={allDone ? 'text' : 'sub'}
          style={[styles.line, allDone && { color: isDark ? GOLD_LINE : DARK_GOLD }]}
        >
          {allDone ? t('已完成') : `${done}/${total}`}
        </Text>
      )}
      {isWhole && markCount > 0 && (
        <View style={styles.dots}>
          {Array.from({ length: Math.min(markCount, 3) }, (_, index) => (
            <View key={index} style={styles.dot} />
          ))}
        </View>
      )}
      {names.slice(0, Math.max(0, Math.min(2, lines))).map((name, index) => (
        <Text key={index} size="mark" tone="sub" numberOfLines={1} style={styles.line}>
          {t(name)}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  number: { width: 22, paddingTop: 8, textAlign: 'center' },
  doings: { alignSelf: 'stretch', alignItems: 'center', paddingHorizontal: 2 },
  faint: { opacity: 0.35 },
  line: { lineHeight: LINE_H, maxWidth: '100%' },
  dots: { flexDirection: 'row', gap: 3, height: LINE_H, alignItems: 'center' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: GOLD_LINE },
});
