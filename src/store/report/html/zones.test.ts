import { annotationsOf } from './zones';

const found = (...rows: string[][]) =>
  annotationsOf(
    'face',
    rows.map((cells) => ({ cells })),
  )
    .filter(({ normal }) => !normal)
    .map(({ zone, finding }) => `${zone.label} ${finding}`);

test('a finding stands where its item or finding says, not where its explanation leads', () => {
  expect(found(['唇色', '偏淡', '心气略虚'])).toEqual(['口唇·脾 唇色：偏淡']);
  expect(found(['颧颊', '颧部潮红', '午后更明显，常伴手足心热'])).toEqual([
    '左颧·肝 颧颊：颧部潮红',
    '右颧·肺 颧颊：颧部潮红',
  ]);
  expect(found(['局部', '手足心热'], ['面色', '红润'])).toEqual([]);
  expect(found(['局部', '心区偏红'])).toEqual(['额头·心 局部：心区偏红']);
});

test('what was seen on one side is not marked on the other', () => {
  expect(found(['左颧颊', '见浅红斑'], ['右颧颊', '肤色均匀'])).toEqual(['左颧·肝 左颧颊：见浅红斑']);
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
  expect(found(['眼神', finding]).length === 0).toBe(healthy);
});
