import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { WHEEL_ITEM_H, WheelColumn } from './Wheel';

const MONTHS = Array.from({ length: 12 }, (_, month) => `${month + 1}月`);

function Month({ onChange }: { onChange: (index: number) => void }) {
  const [index, setIndex] = useState(0);
  const choose = (next: number) => {
    setIndex(next);
    onChange(next);
  };
  return <WheelColumn label="月" data={MONTHS} index={index} onChange={choose} />;
}

test('a wheel chooses the row on which it comes to rest, where nothing tells the end of a turn', async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  await render(<Month onChange={onChange} />);
  const column = screen.getByRole('slider', { name: '月' });
  const [turning] = column.children as (typeof column)[];
  for (const rows of [1.2, 3.4, 4.8]) {
    await fireEvent.scroll(turning, {
      nativeEvent: { contentOffset: { x: 0, y: rows * WHEEL_ITEM_H } },
    });
    await act(() => jest.advanceTimersByTime(100));
  }
  expect(onChange).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(20));
  expect(onChange.mock.calls).toEqual([[5]]);

  await fireEvent(column, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  expect(onChange).toHaveBeenLastCalledWith(4);
  expect(column.props['aria-valuetext'] ?? column.props.accessibilityValue.text).toBe('5月');
  jest.useRealTimers();
});
