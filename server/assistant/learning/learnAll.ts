// One of those who learn together from all texts that have changed, and keep it for those who answer (`learnTogether.ts`).
import { workerData } from 'node:worker_threads';
import '../answers/answerTo';
import { courses } from '../../learning/kept';

/** How many of them have been taken. */
const taken = new Int32Array(workerData as SharedArrayBuffer);
const MOMENT = 200;
const sleep = () => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, MOMENT);

const isReady = ({ after }: (typeof courses)[number]) =>
  courses.every(({ name, isLearned }) => name !== after || isLearned());

// Whoever learns from another one comes last; before them the later ones take longest.
const inOrder = [
  ...courses.filter(({ after }) => !after).toReversed(),
  ...courses.filter(({ after }) => after),
];
for (let at = 0; (at = Atomics.add(taken, 0, 1)) < inOrder.length;) {
  const course = inOrder[at];
  while (!isReady(course)) sleep();
  if (!course.isLearned()) course.learn();
}
