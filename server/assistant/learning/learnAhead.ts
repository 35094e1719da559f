import { courses, noteLearning } from '../../learning/kept';
import { learnTogether } from './learnTogether';

let ahead: Promise<void> | undefined;

/** Learns beside the service what has changed in the texts. Ends as soon as something is there to answer by. */
export const learnAhead = (): Promise<void> => (ahead ??= learnWhatChanged());

async function learnWhatChanged(): Promise<void> {
  if (courses.every(({ isLearned }) => isLearned())) return;
  const isFirst = !courses.every(({ isThere }) => isThere());
  console.log(
    isFirst
      ? 'The assistant learns its texts. Until then it answers only what is urgent or known by rules.'
      : 'The assistant learns what has changed. Until then it answers by the texts as they were.',
  );
  noteLearning(true);
  const learned = learnTogether().then(() => {
    noteLearning(false);
    for (const { readAgain } of courses) readAgain();
    console.log('The assistant has learned its texts.');
  });
  if (isFirst) await learned;
}
