import AsyncStorage from '@react-native-async-storage/async-storage';

import type * as Reporter from './crashReporter';

const mockNativeLogs = jest.fn(async (): Promise<unknown[]> => []);
const mockCatch = jest.fn();
// One store for all runs, though every run loads its modules anew.
jest.mock('@react-native-async-storage/async-storage', () => {
  const device = globalThis as { store?: unknown };
  device.store ??= jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock');
  return device.store;
});
jest.mock('./crashLogs', () => ({ consumeNativeCrashLogs: () => mockNativeLogs() }));
jest.mock('./uncaughtErrors', () => ({ onUncaughtError: mockCatch, onUnhandledRejection: jest.fn() }));

const server = jest.fn(async (_url: string, _init: RequestInit) => new Response());
const sentBy = (call: number) => JSON.parse(server.mock.calls[call]![1].body as string).crashes;

/** A fresh start of the app, after the run before it has written its last. */
async function startRun() {
  await new Promise((resolve) => setTimeout(resolve, 5));
  mockCatch.mockClear();
  let reporter!: typeof Reporter;
  jest.isolateModules(() => (reporter = jest.requireActual('./crashReporter')));
  const fail = mockCatch.mock.calls[0]![0] as (error: unknown, isFatal: boolean) => void;
  reporter.setCrashStage('app:boot');
  return { ...reporter, fail };
}

beforeEach(async () => {
  await AsyncStorage.clear();
  server.mockReset().mockImplementation(async () => new Response());
  globalThis.fetch = server as unknown as typeof fetch;
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('a run that dies in the foreground is reported by the next, even when the one before ended well', async () => {
  (await startRun()).markSessionClean();

  const dying = await startRun();
  dying.setCrashStage('vital-checkup:measuring');
  await dying.reportPendingCrashes();
  expect(server).not.toHaveBeenCalled();

  const next = await startRun();
  next.setCrashStage('vital-checkup:start');
  await next.reportPendingCrashes();
  await next.reportPendingCrashes();
  expect(server).toHaveBeenCalledTimes(1);
  expect(sentBy(0)).toMatchObject([
    { source: 'unclean-exit', message: '[UN-EXIT] 上个会话未正常结束，最后阶段：vital-checkup:measuring' },
  ]);

  next.markSessionClean();
  await (await startRun()).reportPendingCrashes();
  expect(server).toHaveBeenCalledTimes(1);
});

test('caught errors wait for a server that takes them, the last five before the native ones', async () => {
  const run = await startRun();
  for (const name of ['a', 'b', 'c', 'd', 'e', 'f']) run.fail(new Error(name), false);
  server.mockResolvedValueOnce(new Response('', { status: 500 }));
  await run.reportPendingCrashes();

  const next = await startRun();
  mockNativeLogs.mockResolvedValueOnce(
    Array.from({ length: 7 }, () => ({ message: 'native', occurredAt: 5 })),
  );
  server.mockImplementationOnce(async () => {
    next.fail('during the upload', true);
    return new Response();
  });
  await next.reportPendingCrashes();
  expect(sentBy(1).map((crash: { message: string }) => crash.message)).toEqual([
    ...['b', 'c', 'd', 'e', 'f'].map((name) => `Error: ${name}`),
    ...Array(5).fill('native'),
  ]);

  await (await startRun()).reportPendingCrashes();
  expect(sentBy(2)).toMatchObject([{ message: 'during the upload', source: 'js-exception' }]);
});
