import { StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { lunarDateLabel, lunarDayLabel, lunarMonthsOf } from '@/almanac/lunarDates';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';

import { fmtDateInput, readBirth, type BirthEntry } from './birthEntry';

type LunarDayPickerProps = { entry: BirthEntry; onEntry: (entry: BirthEntry) => void };

/** The months and days that the lunar year really has. */
export function LunarDayPicker({ entry, onEntry }: LunarDayPickerProps) {
  const { lunar, time } = entry;
  const months = lunarMonthsOf(Number(lunar.year));
  const days = months.find(({ month, leap }) => month === lunar.month && leap === lunar.leap)?.days ?? 30;
  const birth = readBirth(entry);
  const isComplete = [lunar.year, lunar.month, lunar.day].every(Boolean);
  if (!lunar.year) {
    return (
      <ConsoleText size="detail" tone="sub">
        先填农历年，再选月和日
      </ConsoleText>
    );
  }
  const choose = (change: Partial<BirthEntry['lunar']>) =>
    onEntry({ ...entry, lunar: { ...lunar, ...change } });

  return (
    <>
      <View style={styles.field}>
        <ConsoleText size="detail" tone="sub">
          农历月
        </ConsoleText>
        {months.length ? (
          <View role="radiogroup" aria-label="农历月" style={styles.grid}>
            {months.map(({ month, leap, label, days: length }) => (
              <Cell
                key={label}
                label={label}
                isChosen={month === lunar.month && leap === lunar.leap}
                onPress={() => choose({ month, leap, day: Math.min(lunar.day, length) })}
              />
            ))}
          </View>
        ) : (
          <ConsoleText size="detail" tone="red">
            年份超出可换算范围（1901–2099）
          </ConsoleText>
        )}
      </View>
      {lunar.month > 0 && (
        <View style={styles.field}>
          <ConsoleText size="detail" tone="sub">{`农历日（本月 ${days} 天）`}</ConsoleText>
          <View role="radiogroup" aria-label="农历日" style={styles.grid}>
            {Array.from({ length: days }, (_, index) => index + 1).map((day) => (
              <Cell
                key={day}
                label={lunarDayLabel(day)}
                isChosen={day === lunar.day}
                onPress={() => choose({ day })}
              />
            ))}
          </View>
        </View>
      )}
      {isComplete && (
        <View style={[styles.outcome, !birth && styles.wrong]}>
          <Icon
            name={birth ? 'swap-horizontal' : 'alert-circle-outline'}
            size={18}
            color={birth ? MK.green : MK.red}
          />
          <ConsoleNews size="body" tone={birth ? 'green' : 'red'} style={styles.words}>
            {birth
              ? `换算公历 ${`${fmtDateInput(birth.date)} ${time}`.trim()} · ${lunarDateLabel(birth.lunar!)}`
              : '这个农历日期不存在（闰月只有个别年份有），请核对年份与月份'}
          </ConsoleNews>
        </View>
      )}
    </>
  );
}

type CellProps = { label: string; isChosen: boolean; onPress: () => void };

const Cell = ({ label, isChosen, onPress }: CellProps) => (
  <Touch role="radio" aria-checked={isChosen} onPress={onPress} style={styles.cell}>
    <View style={[styles.face, isChosen && styles.chosen]}>
      <ConsoleText size="body" weight={isChosen ? '700' : '400'} tone={isChosen ? 'text' : 'sub'}>
        {label}
      </ConsoleText>
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  field: { gap: 6 * REACH },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -2 },
  // Rows of ten where there is room, as the days are counted; else of five.
  cell: { width: REACH > 1 ? '10%' : '20%', padding: 2 },
  face: {
    minHeight: 44 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12 * REACH,
    backgroundColor: MK.card,
  },
  chosen: { backgroundColor: hexToRgba(PAINT.crocus, 0.32) },
  outcome: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10 * REACH,
    paddingVertical: 10 * REACH,
    paddingHorizontal: 14 * REACH,
    borderRadius: 16 * REACH,
    borderWidth: 1,
    borderColor: hexToRgba(PAINT.meadow, 0.35),
    backgroundColor: MK.greenSoft,
  },
  wrong: { borderColor: MK.red, backgroundColor: MK.redSoft },
  words: { flex: 1 },
});
