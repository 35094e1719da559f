import type { CultivationDay } from '@/cultivation/cultivationDay';

import { tasksToHear } from './tasksToHear';

const same = (text: string) => text;
const day = {
  tasks: [
    { id: 1, taskName: '晨起喝水', practiceTime: '6:30' },
    { id: 2, taskName: '八段锦', taskBrief: '每式 6 次', practiceTime: '19:00' },
  ],
  customTasks: [{ id: 3, taskName: '量血压', startHour: 18 }],
  planTasks: [{ id: 4, taskName: '散步', practiceTime: '18:30' }],
  marks: [{ task_id: 4 }],
} as unknown as CultivationDay;

test('what is done or long past is not read out, the rest in its order', () => {
  const at = (hour: number) => tasksToHear(day, new Date(2026, 2, 9, hour), same);
  expect(at(12)).toBe('今天还有 2 件事：\n- 量血压\n- 19:00，八段锦 · 每式 6 次');
  expect(at(22)).toBe('今天没有要做的了，好好歇着。');
});
