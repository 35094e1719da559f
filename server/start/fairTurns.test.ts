/*
 * Checks that callers take turns when one of them has several requests waiting.
 */
import { Server } from 'node:http';
import { asCaller } from '../core/caller';
import { fairTurns } from './fairTurns';

test('whoever asks once waits for one request of somebody who sends many, not for all', async () => {
  const takeTurn = fairTurns(new Server());
  const order: string[] = [];
  const ask = (who: string) =>
    asCaller(who, () => takeTurn(undefined as never, async () => void order.push(who)));
  // After the first "a", the other two go behind "b", which gives a, b, a, a.
  await Promise.all([...'aaab'].map(ask));
  expect(order.join('')).toBe('abaa');
});
