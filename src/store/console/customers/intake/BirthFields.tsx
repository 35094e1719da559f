/*
 * Draws the inputs for a birth: the calendar, a solar date or a lunar year, the time, and a day
 * picker for the lunar calendar. It holds no state; each edit builds a whole new `BirthEntry` for
 * `onEntry`, and the next render shows what the parent passes back. The entry carries the solar
 * date and the lunar parts side by side, so typing in one leaves the other as it was.
 */
import { StyleSheet, View } from 'react-native';

import { type Calendar, CALENDAR_LABEL } from '@/almanac/lunarDates';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { Segments } from '@/core/form/Segments';
import { REACH } from '@/core/theme/responsive';
import { ConsoleText } from '@/store/kit/ConsoleText';

import { spellDate, spellTime, switchCalendar, type BirthEntry } from './birthEntry';
import { LunarDayPicker } from './LunarDayPicker';

const CALENDARS: readonly Calendar[] = ['solar', 'lunar'];
/**
 * Indexed by the chosen calendar, so each value of `Calendar` needs a text here.
 */
const HINTS = { solar: '身份证上的日期', lunar: '会换算成公历再排盘' };

/**
 * `onEntry` receives the complete next entry, not a change to be merged.
 */
type BirthFieldsProps = { entry: BirthEntry; onEntry: (entry: BirthEntry) => void };

export function BirthFields({ entry, onEntry }: BirthFieldsProps) {
  // The lunar year stays text while it is typed: non-digits are removed first and the rest is cut
  // to four, so `1963年5` becomes `1963`. A shorter year such as `19` passes through, as nothing
  // here checks whether the entry is complete.
  const { calendar, date, time, lunar } = entry;
  // Changing the calendar goes through `switchCalendar` with the whole entry, while the other
  // edits here replace a single field in a copy. The time field is shared by both calendars.
  return (
    <>
      <Labelled
        label="出生历法"
        aside={
          <ConsoleText size="note" tone="dim">
            {HINTS[calendar]}
          </ConsoleText>
        }
      >
        <Segments
          options={CALENDARS}
          nameOf={(option) => CALENDAR_LABEL[option]}
          isChosen={(option) => option === calendar}
          onChoose={(option) => onEntry(switchCalendar(entry, option))}
        />
      </Labelled>
      <View style={styles.pair}>
        <View style={styles.half}>
          {calendar === 'solar' ? (
            <Field
              label="出生日期"
              placeholder="1988-09-12"
              inputMode="numeric"
              selectTextOnFocus
              value={date}
              onChangeText={(text) => onEntry({ ...entry, date: spellDate(text) })}
            />
          ) : (
            <Field
              label="农历年"
              placeholder="1963"
              inputMode="numeric"
              selectTextOnFocus
              value={lunar.year}
              onChangeText={(text) =>
                onEntry({ ...entry, lunar: { ...lunar, year: text.replace(/\D/g, '').slice(0, 4) } })
              }
            />
          )}
        </View>
        <View style={styles.half}>
          <Field
            label="出生时刻（24 小时）"
            placeholder="07:20（可不填）"
            inputMode="numeric"
            selectTextOnFocus
            value={time}
            onChangeText={(text) => onEntry({ ...entry, time: spellTime(text) })}
          />
        </View>
      </View>
      {calendar === 'lunar' && <LunarDayPicker entry={entry} onEntry={onEntry} />}
    </>
  );
}

/**
 * Both halves grow alike, so the columns stay equal whichever field stands on the left.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 * REACH },
  half: { flex: 1 },
});
