import { createRingQueue, RingTaskSkipped, type RingTaskOptions } from './ringQueue';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

/** A queue whose calls are noted when they are made, and end when they are told to. */
function observedQueue() {
  const queue = createRingQueue();
  const made: string[] = [];
  const end: Record<string, (result?: unknown) => void> = {};
  const ask = (name: string, options: Omit<RingTaskOptions, 'name'> = {}) =>
    queue.enqueue(
      () => {
        made.push(name);
        return new Promise((resolve) => (end[name] = resolve));
      },
      { name, ...options },
    );
  return { ...queue, made, end, ask };
}

const settle = () => jest.advanceTimersByTimeAsync(0);

test('calls run one at a time: what ends something first, what nobody waits for last', async () => {
  const { ask, made, end, getSnapshot } = observedQueue();
  void ask('battery');
  void ask('history', { priority: 'background' });
  void ask('measure');
  void ask('led');
  void ask('stop', { priority: 'cancel' });
  expect(getSnapshot()).toEqual({
    running: 'battery',
    queued: ['stop(cancel)', 'measure(user)', 'led(user)', 'history(background)'],
    lease: null,
  });
  for (const name of ['battery', 'stop', 'measure', 'led', 'history']) {
    expect(made.at(-1)).toBe(name);
    end[name]();
    await settle();
  }
  expect(getSnapshot()).toEqual({ running: null, queued: [], lease: null });
});

test('whoever asks for the same while it is under way shares its result', async () => {
  const { ask, made, end } = observedQueue();
  const both = Promise.all([1, 2].map(() => ask('connect', { dedupeKey: 'connect A' })));
  end.connect('linked');
  expect(await both).toEqual(['linked', 'linked']);
  void ask('connect', { dedupeKey: 'connect A' });
  expect(made).toEqual(['connect', 'connect']);
});

test('a call that hangs holds nobody up for longer than its time', async () => {
  const { ask, made, setTaskErrorObserver } = observedQueue();
  const failures: unknown[] = [];
  setTaskErrorObserver((task, error) => failures.push([task, error]));
  const hanging = expect(ask('connect', { timeoutMs: 45_000 })).rejects.toThrow(
    '[ringQueue] connect 超时未完成（45000ms）',
  );
  void ask('battery');
  await jest.advanceTimersByTimeAsync(44_999);
  expect(made).toEqual(['connect']);
  await jest.advanceTimersByTimeAsync(1);
  await hanging;
  expect(made).toEqual(['connect', 'battery']);
  expect(failures).toEqual([['connect', expect.any(Error)]]);
});

test('a lease keeps background tasks away until its holder, and nobody else, gives it back', async () => {
  const { ask, made, end, acquireLease, releaseLease } = observedQueue();
  const readHistory = () => ask('history', { priority: 'background' });
  const first = acquireLease('vital-checkup', 600_000);
  await expect(readHistory()).rejects.toThrow(RingTaskSkipped);
  const second = acquireLease('viroza', 120_000);
  releaseLease(first);
  await expect(readHistory()).rejects.toThrow('viroza 正持有独占租约');
  void ask('measure');
  end.measure();
  await settle();
  releaseLease(second);
  void readHistory();
  expect(made).toEqual(['measure', 'history']);
});

test('a lease that is never given back ends by itself', async () => {
  const { acquireLease, getSnapshot } = observedQueue();
  acquireLease('viroza', 120_000);
  await jest.advanceTimersByTimeAsync(119_999);
  expect(getSnapshot().lease).toBe('viroza');
  await jest.advanceTimersByTimeAsync(1);
  expect(getSnapshot().lease).toBeNull();
});
