import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';

import { WHEEL_ITEM_H, WheelColumn } from './Wheel';
import { wheelBand } from './wheelBand';

type DateChoice = {
  /** The day on which the wheels begin, such as "2026-03-08"; today when there is none. */
  date: string;
  /** The first and the last year to choose from; by default from 1900 until now. */
  years?: readonly [first: number, last: number];
  onChoose: (date: string) => void;
};

type DateSheetProps = DateChoice & { open: boolean; title: string; onClose: () => void };

/** Asks for a day. Each time it opens it begins with `date`. */
export function DateSheet({ open, title, onClose, ...choice }: DateSheetProps) {
  return (
    <Sheet open={open} title={title} onClose={onClose}>
      <DateWheels {...choice} />
    </Sheet>
  );
}

const numbersFrom = (first: number, count: number) =>
  Array.from({ length: Math.max(count, 1) }, (_, index) => String(first + index));

const MONTHS = numbersFrom(1, 12);

function DateWheels({ date, years = [1900, new Date().getFullYear()], onChoose }: DateChoice) {
  const { t } = useSettings();
  const [first, last] = years;
  const [start] = useState(() => {
    const day = parseDate(date);
    return Number.isNaN(day.getTime()) ? new Date() : day;
  });
  const [year, setYear] = useState(Math.min(last, Math.max(first, start.getFullYear())));
  const [month, setMonth] = useState(start.getMonth());
  // A 31st outlives a short month, should the wheel come back to a long one.
  const [heldDay, setDay] = useState(start.getDate());

  const monthLength = new Date(year, month + 1, 0).getDate();
  const day = Math.min(heldDay, monthLength);
  return (
    <>
      <View style={styles.wheels}>
        <View style={[wheelBand.band, styles.band]} />
        <Column
          name={t('年')}
          data={numbersFrom(first, last - first + 1)}
          index={year - first}
          onChange={(index) => setYear(first + index)}
        />
        <Column name={t('月')} data={MONTHS} index={month} onChange={setMonth} />
        <Column
          name={t('日')}
          data={numbersFrom(1, monthLength)}
          index={day - 1}
          onChange={(index) => setDay(index + 1)}
        />
      </View>
      <Button label={t('确定')} onPress={() => onChoose(fmtDate(new Date(year, month, day, 12)))} />
    </>
  );
}

type ColumnProps = Pick<ComponentProps<typeof WheelColumn>, 'data' | 'index' | 'onChange'> & { name: string };

const Column = ({ name, ...wheel }: ColumnProps) => (
  <View style={styles.column}>
    <Text size="detail" tone="sub" aria-hidden style={styles.name}>
      {name}
    </Text>
    <WheelColumn label={name} flex={0} {...wheel} />
  </View>
);

const NAME_H = 24;

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', gap: 8 },
  band: { top: NAME_H + WHEEL_ITEM_H },
  column: { flex: 1 },
  name: { height: NAME_H, textAlign: 'center' },
});
