import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { twoDigits } from '@/almanac/clock';
import { WHEEL_ITEM_H, WheelColumn } from '@/core/form/Wheel';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { GOLD_LINE } from '@/core/theme/tokens';
import { hourInWheel } from '@/i18n/timeOfDay';

import { parseHHMM } from '../taskTime';

const numbersTo = (length: number) => Array.from({ length }, (_, index) => twoDigits(index));
const HOURS = numbersTo(24);
const MINUTES = numbersTo(60);
const ROWS = 5;

type CustomTimeWheelModalProps = {
  visible: boolean;
  title: string;
  /** Such as "09:00". */
  initialValue: string;
  onCancel: () => void;
  onConfirm: (value: string) => void;
};

/** Asks for a time of day. */
export function CustomTimeWheelModal({ visible, title, onCancel, ...wheels }: CustomTimeWheelModalProps) {
  return (
    <Sheet open={visible} title={title} onClose={onCancel}>
      <TimeWheels {...wheels} />
    </Sheet>
  );
}

/** They begin anew each time that the sheet opens, and stay where they are while it asks the next question. */
function TimeWheels({
  initialValue,
  onConfirm,
}: Pick<CustomTimeWheelModalProps, 'initialValue' | 'onConfirm'>) {
  const { t } = useSettings();
  const [{ h, m }, setTime] = useState(() => parseHHMM(initialValue));
  return (
    <>
      <View style={[styles.wheels, LEFT_TO_RIGHT]}>
        <View style={styles.band} />
        <WheelColumn
          label={t('时')}
          data={HOURS.map(hourInWheel)}
          index={h}
          visibleCount={ROWS}
          onChange={(next) => setTime({ h: next, m })}
        />
        <Text size="title" weight="700" aria-hidden>
          :
        </Text>
        <WheelColumn
          label={t('分')}
          data={MINUTES}
          index={m}
          visibleCount={ROWS}
          onChange={(next) => setTime({ h, m: next })}
        />
      </View>
      <Button label={t('确定')} onPress={() => onConfirm(`${HOURS[h]}:${MINUTES[m]}`)} />
    </>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', alignItems: 'center' },
  band: {
    position: 'absolute',
    top: 2 * WHEEL_ITEM_H,
    left: 0,
    right: 0,
    height: WHEEL_ITEM_H,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GOLD_LINE,
    pointerEvents: 'none',
  },
});
