import { endOfUtterance, type Hearing } from '@/core/voice/endOfUtterance';

import { cutSpeakablePiece } from './cutSpeakablePiece';

const QUIET = -60;
const LOUD = -20;

/** Levels from a time on, in milliseconds. */
type Recording = readonly (readonly [from: number, level: number | undefined])[];

test.each<[string, Recording, Hearing, number]>([
  ['nobody speaks', [[0, QUIET]], 'nobody', 8100],
  [
    'only the microphone clicks',
    [
      [0, LOUD],
      [900, QUIET],
    ],
    'nobody',
    8100,
  ],
  [
    'a short pause is no end',
    [
      [0, QUIET],
      [1500, LOUD],
      [3000, QUIET],
      [4500, LOUD],
      [6000, QUIET],
    ],
    'said',
    7650,
  ],
  ['somebody speaks on and on', [[0, LOUD]], 'said', 30_000],
  ['the level cannot be measured', [[0, undefined]], 'said', 30_000],
])('%s', (_, recording, end, at) => {
  const judge = endOfUtterance();
  let elapsed = 0;
  let hearing: Hearing;
  do {
    elapsed += 150;
    hearing = judge(elapsed, recording.findLast(([from]) => from <= elapsed)![1]);
  } while (hearing === 'silence' || hearing === 'speech');
  expect([hearing, elapsed]).toEqual([end, at]);
});

const words = (length: number, commaAt?: number) =>
  [...'睡'.repeat(length)].map((character, index) => (index === commaAt ? '，' : character)).join('');

test.each([
  ['早睡。晚起', '早睡。'],
  ['早睡', ''],
  [words(33, 20), ''],
  [words(34, 20), words(21, 20)],
  [words(34, 11), ''],
  [words(70, 60), ''],
])('of "%s" can be spoken: "%s"', (written, spoken) => {
  expect(cutSpeakablePiece(written)).toBe(spoken);
});
