import { callServer, ServerError } from '@/core/requests/callServer';
import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { readLocalVitalRecords, readPendingVitalCheckup } from '../checkupStore';
import { createVitalCheckup } from './vitalCheckup';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: jest.fn(async (path: string) => (path.endsWith('start') ? { id: 'c1' } : { recorded: true })),
}));
jest.mock('@/ring/sync/ringSync', () => ({ syncRingMonitoringData: async () => {} }));
jest.mock('@/core/dialogs/toast', () => ({ showToast() {} }));

const RING = { id: 'r1', name: '戒指', address: '02:59:48:52:00:01' };
const READ = { heartRate: 72, hrv: 26, stress: 66, bloodOxygen: 98, temperature: 36.5 };

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const finished = () =>
  jest
    .mocked(callServer)
    .mock.calls.flatMap(([path, options]) => (path === 'vital-checkups/c1/finish' ? [options?.body] : []));

/** The screen, from its opening until it is left. */
function openScreen() {
  const checkup = createVitalCheckup();
  const visit = new AbortController();
  return { ...checkup, measure: () => void checkup.collect(RING, visit.signal), leave: () => visit.abort() };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(callServer).mockClear();
  (ringModule as RingSimulator).heartRate = 72;
});

test('two minutes of readings go with the report', async () => {
  const screen = openScreen();
  void screen.start(RING);
  await seconds(5);
  expect(screen.state.getState().phase).toBe('measuring');
  screen.measure();
  await seconds(30);
  screen.end();
  expect(screen.state.getState().dialog).toBe('early-end');
  expect(finished()).toEqual([]);

  screen.show(null);
  await seconds(90);
  screen.end();
  await seconds(1);
  screen.leave();
  expect(finished()).toEqual([{ durationSec: expect.any(Number), measured: READ }]);
  expect(screen.state.getState().dialog).toBe('success');
  expect(await readLocalVitalRecords()).toMatchObject([{ id: 'c1', totalCount: 5, abnormalCount: -1 }]);
  expect(await readPendingVitalCheckup()).toBeNull();
});

test('a report that could not be sent is sent with all its readings when the screen opens again', async () => {
  const screen = openScreen();
  void screen.start(RING);
  await seconds(5);
  screen.measure();
  await seconds(130);
  jest.mocked(callServer).mockRejectedValueOnce(new ServerError(0));
  screen.end();
  await seconds(1);
  screen.leave();
  expect(screen.state.getState()).toMatchObject({ phase: 'intro', dialog: null });

  const later = openScreen();
  expect(await later.resume()).toBe(true);
  later.end();
  await seconds(1);
  expect(finished()).toMatchObject([{ measured: READ }, { measured: READ }]);
});
