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
