import { asCaller, calledFrom } from './caller';
import { letOthersIn, takeTurn } from './fairTurns';

test('whoever holds everybody up leaves the others time before their next turn', async () => {
  const order: string[] = [];
  const ask = (who: string, lastsMs = 0) =>
    asCaller(who, async () => {
      await takeTurn();
      order.push(who);
      for (const end = performance.now() + lastsMs; performance.now() < end;);
    });
  const long = [ask('c', 600), ask('c')];
  const others = Array.from({ length: 20 }, () => ask('b'));
  await Promise.all([...long, ...others]);
  expect(order.join('')).toBe(`c${'b'.repeat(20)}c`);
});

test('whoever asks once waits for one request of somebody who sends many, not for all', async () => {
  const order: string[] = [];
  const ask = (who: string) => asCaller(who, () => takeTurn().then(() => order.push(who)));
  await Promise.all([...'aaab'].map(ask));
  expect(order.join('')).toBe('abaa');
});

test('new accounts of one network wait for each other, and others for one of them', async () => {
  const order: string[] = [];
  const ask = (who: string, address: string) =>
    calledFrom(address, () => asCaller(who, () => takeTurn().then(() => order.push(who)), { isNew: true }));
  await Promise.all([...[...'abcd'].map((who) => ask(who, '203.0.113.7')), ask('x', '198.51.100.9')]);
  expect(order.join('')).toBe('axbcd');
});

test('whoever asks meanwhile waits for one piece of long work, however many do such work', async () => {
  const order: string[] = [];
  const workFor = (ms: number) => {
    for (const end = performance.now() + ms; performance.now() < end;);
  };
  const long = Array.from({ length: 5 }, () =>
    asCaller('a', async () => {
      await takeTurn();
      for (let piece = 0; piece < 4; piece += 1) {
        await letOthersIn();
        order.push('a');
        workFor(10);
      }
    }),
  );
  await Promise.all([
    ...long,
    asCaller('b', async () => {
      await takeTurn();
      order.push('b');
    }),
  ]);
  expect(order.indexOf('b')).toBeLessThan(3);
});
