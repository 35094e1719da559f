import type * as Person from '../session/person';

import type * as Analytics from './analytics';
import { pageTitleOf } from './pageTitles';

const server = jest.fn();
const eventsOf = (call: number): { feature: string }[] => JSON.parse(server.mock.calls[call][1].body).events;
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

let analytics: typeof Analytics;
let person: typeof Person;
beforeEach(() => {
  server.mockReset().mockImplementation(async () => new Response());
  jest.isolateModules(() => {
    analytics = jest.requireActual('./analytics');
    person = jest.requireActual('../session/person');
  });
  // The phone's platform, loaded with them, brings a `fetch` of its own.
  globalThis.fetch = server;
});

const use = (first: number, last: number) => {
  for (let i = first; i <= last; i++) analytics.trackFeature(`f${i}`);
};

test('the twentieth event sends the batch, and a refused batch goes again before the newer events', async () => {
  use(1, 19);
  await settle();
  expect(server).not.toHaveBeenCalled();

  server.mockResolvedValueOnce({ ok: false });
  use(20, 20);
  use(21, 25);
  await settle();
  expect(eventsOf(0)).toHaveLength(20);

  use(26, 26);
  await settle();
  expect(eventsOf(1).map((event) => event.feature)).toEqual(
    Array.from({ length: 26 }, (_, i) => `f${i + 1}`),
  );
});

test('what somebody did is not told of the next one, but a guest’s steps go with their login', async () => {
  person.noteCurrentPerson(null);
  use(1, 1);
  person.noteCurrentPerson('ann');
  use(2, 18);
  person.noteCurrentPerson(null);
  use(19, 19);
  person.noteCurrentPerson('ben');
  use(20, 20);
  await settle();
  expect(eventsOf(0).map(({ feature }) => feature)).toEqual(['f1', 'f19', 'f20']);
});

test('a full queue drops its oldest events, a batch that comes back included', async () => {
  let refuse!: (answer: unknown) => void;
  server.mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)));
  use(1, 521);
  await settle();
  refuse({ ok: false });
  await settle();

  use(522, 522);
  await settle();
  expect(eventsOf(1)).toHaveLength(500);
  expect(eventsOf(1)[0]).toMatchObject({ feature: 'f23' });
});

test.each([
  ['/', '首页'],
  ['/life-archive-profile', '我的'],
  ['/life-archive-family', '家人档案'],
  ['/fubao-shop', '福宝'],
  ['/(tabs)/zoderer', 'zoderer'],
])('%s is called %s', (path, title) => expect(pageTitleOf(path)).toBe(title));
