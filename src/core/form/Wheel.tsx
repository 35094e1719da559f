import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Adjustable } from '@/core/screen/press/Adjustable';
import { Text } from '@/core/screen/Text';
import { TYPE } from '@/core/theme/type';

import { useLabel } from './Labelled';

export const WHEEL_ITEM_H = 52;

/** How long a wheel has stood still when it has come to rest: browsers do not say when a turn ends. */
const REST_MS = 120;

type WheelColumnProps = {
  /** What is chosen, to screen readers. */
  label?: string;
  /** The texts of the rows. */
  data: readonly string[];
  /** The chosen row. */
  index: number;
  onChange: (index: number) => void;
  /** Its share of the width; with 0 it is as wide as its texts. */
  flex?: number;
  /** An odd number of rows; the chosen one is in the middle. */
  visibleCount?: number;
  fontSize?: number;
};

/** A column that turns: the row that comes to rest in the middle is chosen. */
export function WheelColumn({
  label,
  data,
  index,
  onChange,
  flex = 1,
  visibleCount = 3,
  fontSize = TYPE.title,
}: WheelColumnProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const isHeld = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [rested, setRested] = useState<{ at: number }>();

  const turnTo = (row: number, animated: boolean) => {
    offset.current = row * WHEEL_ITEM_H;
    list.current?.scrollTo({ y: offset.current, animated });
  };
  const choose = (row: number) => {
    onChange(row);
    turnTo(row, true);
  };
  const settleIn = (ms: number) => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setRested({ at: offset.current }), ms);
  };

  const settle = useEffectEvent((at: number) => {
    const row = Math.max(0, Math.min(data.length - 1, Math.round(at / WHEEL_ITEM_H)));
    if (row !== index) onChange(row);
    if (Math.abs(at - row * WHEEL_ITEM_H) > 1) turnTo(row, true);
  });
  useEffect(() => {
    if (rested) settle(rested.at);
  }, [rested]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = useEffectEvent(() => {
    if (Math.abs(offset.current - index * WHEEL_ITEM_H) > WHEEL_ITEM_H / 2) turnTo(index, false);
  });
  useEffect(() => follow(), [index, data]);

  return (
    <Adjustable
      aria-label={useLabel(label)}
      text={data[index] ?? ''}
      at={index}
      last={data.length - 1}
      onStep={choose}
      style={[!!flex && { flex }, { height: WHEEL_ITEM_H * visibleCount }]}
    >
      <ScrollView
        ref={list}
        tabIndex={-1}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        decelerationRate="fast"
        snapToInterval={WHEEL_ITEM_H}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingVertical: (WHEEL_ITEM_H * (visibleCount - 1)) / 2 }}
        onLayout={() => turnTo(index, false)}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          if (!isHeld.current) settleIn(REST_MS);
        }}
        onScrollBeginDrag={() => {
          isHeld.current = true;
          clearTimeout(rest.current);
        }}
        onScrollEndDrag={() => {
          isHeld.current = false;
          settleIn(REST_MS);
        }}
        onMomentumScrollEnd={() => settleIn(0)}
      >
        {data.map((text, row) => (
          <Text
            key={row}
            numberOfLines={1}
            onPress={() => choose(row)}
            size={row === index ? fontSize : fontSize - 3}
            weight={row === index ? '600' : '400'}
            tone={row === index ? 'text' : 'dim'}
            style={styles.row}
          >
            {text}
          </Text>
        ))}
      </ScrollView>
    </Adjustable>
  );
}

const styles = StyleSheet.create({
  row: { height: WHEEL_ITEM_H, lineHeight: WHEEL_ITEM_H, textAlign: 'center' },
});
