// What it answers by has to be loaded for its courses to be known.
import '../server/assistant/answers/answerTo';
import { learnTogether } from '../server/assistant/learning/learnTogether';
import { courses } from '../server/learning/kept';
import { hearDanger } from './hearDanger';

let learned: Promise<void> | undefined;

/** What the app and the assistant have to learn from written sentences, unless these are as they were the last time. */
export const learnTexts = (): Promise<void> => (learned ??= learn());

async function learn(): Promise<void> {
  // Those who learn take long to begin: a start waits for them only where there is something to learn.
  const isDone = courses.every(({ isLearned }) => isLearned()) || learnTogether();
  hearDanger();
  await isDone;
}
