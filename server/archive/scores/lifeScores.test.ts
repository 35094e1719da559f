import { DatabaseSync } from 'node:sqlite';
import { openRecords } from '../../core/records';
import { addReadings } from '../readings';
import { lifeScores, noteExamination } from './lifeScores';

const at = (day: number, hour: number) => new Date(2026, 11, day, hour);

test('scores are what the latest examination found, and go on from there', () => {
  const own = openRecords(new DatabaseSync(':memory:')).of('ann');
  const found = { jing: 70, qi: 60, shen: 65 };
  noteExamination(own, found, at(10, 9));
  const stress = (day: number, value: number) =>
    addReadings(own, 'stress', [{ at: +at(day, 12), value, source: 'ring' }]);
  for (const day of [9, 10, 11]) stress(day, 40);
  stress(12, 60);

  const scores = lifeScores(own);
  expect(scores.at(at(10, 8))).toBeUndefined();
  expect(scores.at(at(10, 9))).toEqual(found);
  expect(scores.at(at(11, 10))).toEqual(found);
  // The first hours of the night are the weakest, and a tense day costs peace of mind.
  expect(scores.at(at(11, 2))!.qi).toBeLessThan(found.qi);
  expect(scores.whole(at(12, 0))!.shen).toBeLessThan(scores.whole(at(11, 0))!.shen);
  expect(scores.on(at(11, 0), at(11, 10))).toEqual(found);
});
