import { taskOfRow, wellnessRowsOf } from './wellnessRows';

test('what is good for a temperament becomes tasks of short steps', () => {
  const rows = wellnessRowsOf({
    food: ['山药', '莲子'],
    time: '1. 早睡；2) 早起',
    exercise: '',
    warning: null,
  });
  expect(rows.map(({ label, text }) => [label, text])).toEqual([
    ['饮食搭配', '山药、莲子'],
    ['生活起居', '1. 早睡；2) 早起'],
  ]);
  expect(taskOfRow(rows[1])).toMatchObject({ taskType: '起居作息', steps: ['早睡', '早起'] });
  const long = taskOfRow({ ...rows[0], text: `${'长'.repeat(130)}\n2\n3\n4\n5\n6` });
  expect([long.taskBrief?.length, long.steps?.length, long.steps?.[0].length]).toEqual([100, 5, 60]);
});
