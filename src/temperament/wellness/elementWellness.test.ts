import { ELEMENTS } from '@/almanac/fiveElements';
import { ELEMENT_TIPS } from './elementTips';
import { defaultWellnessTasks, ELEMENT_WELLNESS, elementTip } from './elementWellness';

const isFrom = (low: number, high: number) => (text: string) => text.length >= low && text.length <= high;
const TIMES = /^(\d{1,2}:\d{2}(-\d{1,2}:\d{2})?|\p{Script=Han}+)$/u;

test('every text fits its place, and a name is there once', () => {
  const items = ELEMENTS.flatMap((element) => ELEMENT_WELLNESS[element].flatMap(({ items }) => items));
  const misfits = items.filter(
    ({ name, brief, detail, practiceTime, effectLabel }) =>
      !isFrom(2, 7)(name) ||
      !isFrom(8, 17)(brief) ||
      !isFrom(33, 49)(detail) ||
      !isFrom(2, 4)(effectLabel) ||
      !TIMES.test(practiceTime),
  );
  const tips = ELEMENTS.flatMap((element) => Object.values(ELEMENT_TIPS[element]));
  expect([...misfits, ...tips.filter((tip) => !isFrom(18, 40)(tip))]).toEqual([]);
  expect(new Set(items.map(({ name }) => name)).size).toBe(46);
});

test('an element that is not known takes the plan of wood, and no tip', () => {
  expect(defaultWellnessTasks('水').map(({ taskType }) => taskType)).toEqual([
    '饮食调理',
    '起居作息',
    '运动功法',
    '情志调养',
  ]);
  expect(defaultWellnessTasks('土形')).toEqual(defaultWellnessTasks('木'));
  expect([elementTip('土', 'routine'), elementTip('平和', 'diet'), elementTip(undefined, 'diet')]).toEqual([
    '',
    '',
    '',
  ]);
  expect(elementTip('金水', 'diet')).toBe(`专属要点：${ELEMENT_TIPS.金.diet}`);
});
