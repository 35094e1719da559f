import { pickRingDevice } from './ringDevices';

test('a lost ring stays in the list, and the one that replaced it is meant', () => {
  const lost = { name: '曜衡智能戒指', address: 'A', status: 'offline', updated_at: '2026-11-01T08:00:00Z' };
  const worn = { name: '曜衡智能戒指', address: 'B', status: 'offline', updated_at: '2026-12-01T08:00:00Z' };
  expect(pickRingDevice([lost, worn])).toBe(worn);
  expect(pickRingDevice([{ ...lost, status: 'connected' }, worn])).toMatchObject({ address: 'A' });
});
