import { asCaller } from './caller';
import { takeTurn } from './fairTurns';

test('whoever asks once waits for one request of somebody who sends many, not for all', async () => {
  const order: string[] = [];
  const ask = (who: string) => asCaller(who, () => takeTurn().then(() => order.push(who)));
  await Promise.all([...'aaab'].map(ask));
  expect(order.join('')).toBe('abaa');
});
