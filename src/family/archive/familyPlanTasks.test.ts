/*
 * Checks that dropping an empty item does not shift later names, and that a missing list gives no
 * tasks.
 */
import { familyPlanToTasks } from './familyPlanTasks';

test('a task keeps the name of its place when one before it is empty', () => {
  const tasks = familyPlanToTasks({ items: [' a ', '', 3, 'c', null] });
  expect(tasks.map(({ taskName, taskBrief }) => [taskName, taskBrief])).toEqual([
    ['家庭·季节共修', 'a'],
    ['家庭·同步监测', '3'],
    ['家庭·养护4', 'c'],
  ]);
  expect(familyPlanToTasks({})).toEqual([]);
});
