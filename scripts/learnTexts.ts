import { once } from 'node:events';
import { Worker } from 'node:worker_threads';

import { hearDanger } from './hearDanger';

let learned: Promise<void> | undefined;

/** What the app and the assistant have to learn from written sentences, unless these are as they were the last time. */
export const learnTexts = (): Promise<void> => (learned ??= learn());

async function learn(): Promise<void> {
  const isDone = once(
    new Worker(new URL('../server/assistant/learning/learnAll.ts', import.meta.url)),
    'exit',
  );
  hearDanger();
  await isDone;
}
