import type { VitalCard } from '@/checkup/metricTrust';

import { asksForEntry, vitalTilesOf } from './vitalTiles';

const card = (key: string, value: string): VitalCard => ({
  key,
  value,
  unit: '',
  status: 'normal',
  statusText: '正常',
  trend: '',
});

test('each person has the tiles of their gender, in one order, without what is hidden', () => {
  const keysOf = (gender: string, visible: string[] | null) =>
    vitalTilesOf([], gender, visible).map(({ key }) => key);
  expect([keysOf('女', null).length, keysOf('F', null).length, keysOf('男', null).length]).toEqual([
    20, 20, 15,
  ]);
  expect(keysOf('', ['heartRate', 'sleep'])).toEqual(['sleep', 'heartRate']);
  expect(keysOf('男', ['menstrual'])).toEqual([]);
});

test('what no ring measures asks to be entered until there is a value', () => {
  const tileOf = (cards: VitalCard[], key: string) =>
    vitalTilesOf(cards, '', null).find((tile) => tile.key === key)!;
  const pressure = { ...card('bloodPressure', '128/82'), manualBacked: true };
  expect(tileOf([], 'bloodPressure')).toMatchObject({ value: '--', statusText: '需血压计录入' });
  expect(asksForEntry(tileOf([], 'bloodPressure'))).toBe(true);
  expect(asksForEntry(tileOf([pressure], 'bloodPressure'))).toBe(false);
  expect(asksForEntry(tileOf([card('breath', '14')], 'breath'))).toBe(true);
  expect(asksForEntry(tileOf([], 'heartRate'))).toBe(false);
});
