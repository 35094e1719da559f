import { learnTogether } from '../server/assistant/learning/learnTogether';
import { hearDanger } from './hearDanger';

let learned: Promise<void> | undefined;

/** What the app and the assistant have to learn from written sentences, unless these are as they were the last time. */
export const learnTexts = (): Promise<void> => (learned ??= learn());

async function learn(): Promise<void> {
  const isDone = learnTogether();
  hearDanger();
  await isDone;
}
