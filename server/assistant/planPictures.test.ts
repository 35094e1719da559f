import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { ELEMENT_REGIMENS } from '@/store/report/content/regimens/elementRegimens';
import { ACUPOINTS } from '../topics/acupoints';

const TCM = join(__dirname, '../pictures/tcm');

// A report and an answer hide a picture that is missing: nobody would notice.
test('every point and exercise that a plan or an answer names has its picture and clip', () => {
  const regimens = Object.values(ELEMENT_REGIMENS);
  const points = [
    ...Object.keys(ACUPOINTS),
    ...regimens.flatMap(({ points }) => points.map(({ code }) => code)),
  ];
  const exercises = [
    'ex_taijiquan_01',
    ...regimens.flatMap(({ exercise, sixWord }) => [sixWord.video, ...exercise.map(({ code }) => code)]),
  ];
  const files = [
    ...points.map((code) => `img/acupoint/acu_${code}.webp`),
    ...exercises.flatMap((code) => [`img/exercise/${code}.webp`, `vid/exercise_dubbed/${code}.mp4`]),
  ];
  expect(files.filter((file) => !existsSync(join(TCM, file)))).toEqual([]);
});
