import { setImmediate as aMoment } from 'node:timers/promises';
import { asCaller } from './caller';
import { inTurns } from './inTurns';

/** What has begun of works that never end by themselves, and a way to end the first of them. */
function worksOf(options: Parameters<typeof inTurns>[0]) {
  const turn = inTurns(options);
  const begun: string[] = [];
  const ends: (() => void)[] = [];
  const work = (name: string) => () =>
    new Promise<void>((end) => {
      begun.push(name);
      ends.push(end);
    });
  return {
    ask: (callers: string) =>
      [...callers].forEach((caller) => void asCaller(caller, () => turn(work(caller)))),
    async end() {
      ends.shift()!();
      await aMoment();
    },
    begun: () => begun.join(''),
  };
}

test('who came later waits for one work of each of the others, not for all of them', async () => {
  const prints = worksOf({ places: 2 });
  prints.ask('aaabbbc');
  expect(prints.begun()).toBe('ab');
  for (let count = 0; count < 3; count += 1) await prints.end();
  expect(prints.begun()).toBe('ababc');
});

test('where only each has places, nobody waits for another', () => {
  const files = worksOf({ placesEach: 2 });
  files.ask('aaabbbc');
  expect(files.begun()).toBe('aabbc');
});
