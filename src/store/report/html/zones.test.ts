import { annotationsOf } from './zones';

const found = (...cells: string[]) =>
  annotationsOf('face', [{ cells }])
    .filter(({ normal }) => !normal)
    .map(({ zone, finding }) => `${zone.label} ${finding}`);

test('a finding belongs to every zone that its row names', () => {
  expect(found('唇色', '淡红', '脾气略虚')).toEqual(['口唇·脾 唇色：淡红']);
  expect(found('面色', '青', '肝气不舒')).toEqual(['眼周·肝 面色：青', '左颧·肝 面色：青']);
  expect(found('面色', '红润', '')).toEqual([]);
});

test.each([
  ['清亮有神', true],
  ['色泽均匀，未见异常', true],
  ['淡紫，未见迂曲', true],
  ['薄白', true],
  ['偏紫', false],
  ['月牙偏小，甲面平整', false],
  ['只有拇指清楚', false],
  ['尖红，其余未见异常', false],
])('%s: a zone is only marked for trouble', (finding, healthy) => {
  expect(found('眼神', finding, '心神安定').length === 0).toBe(healthy);
});
