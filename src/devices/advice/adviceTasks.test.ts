import { taskOf } from './adviceTasks';
import type { WellnessAdviceItem } from './adviceRecords';

const ITEM = {
  name: '百合粥',
  brief: '一小碗',
  taskType: '饮食搭配',
  practiceTime: '晚饭',
  effectLabel: '安神',
} as WellnessAdviceItem;

test('a practice becomes a task with its first five steps, without their numbers', () => {
  const sections = [
    { label: '做法', value: '1. 泡；2、洗；3) 煮\n 4． ;5.焖；(6) 盛；七、吃' },
    { label: '食材配比', value: `${'米'.repeat(70)}` },
    { label: '功效提要', value: '润肺' },
  ];
  const task = taskOf({ ...ITEM, sections, taboo: '糖尿病减半' } as WellnessAdviceItem);
  expect(task.steps).toEqual(['泡', '洗', '煮', '焖', '(6) 盛']);
  expect(task).toMatchObject({ materials: '米'.repeat(70), principle: '润肺', taboo: '糖尿病减半' });
  expect(taskOf({ ...ITEM, sections: sections.slice(1, 2) } as WellnessAdviceItem).steps).toEqual([
    '米'.repeat(60),
  ]);
  expect(taskOf(ITEM)).toMatchObject({ steps: [], materials: '', principle: '', taboo: '' });
});
