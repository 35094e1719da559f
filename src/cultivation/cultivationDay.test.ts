import { normalizeDaily, planMarkState, type CultivationDay } from './cultivationDay';
import { computeAdaptNote, CULTIVATION_SETTINGS_DEFAULTS, workTypeLabel } from './cultivationSettings';
import type { CultivationTask } from './cultivationTask';
import { compareTaskByTime, parseStartHour } from './taskTime';

const settings = CULTIVATION_SETTINGS_DEFAULTS;
const t = (text: string) => text;

function shown(tasks: Partial<Record<'tasks' | 'customTasks' | 'planTasks', readonly CultivationTask[]>>) {
  const day: CultivationDay = {
    tasks: [],
    customTasks: [],
    planTasks: [],
    marks: [],
    lunar: { jieqi: '', yi: [], ji: [], festivals: [] },
    baseTasksHidden: false,
    ...tasks,
  };
  return normalizeDaily(day, '木形人', settings, t);
}

test('a task that the user added gets its hour, its meridian and its reasons', () => {
  const { customTasks } = shown({
    customTasks: [
      {
        id: 1,
        practiceTime: '睡前泡脚',
        adaptNote: '由 ai 生成',
        sections: [
          { label: '来源', value: '', fullText: '原文' },
          { label: '又一处', value: '', fullText: '重复' },
        ],
      },
      { id: 2, taskType: '穴位按揉', taskBrief: '按揉足三里', adaptNote: '晨起温阳' },
    ],
  });
  expect(customTasks).toMatchObject([
    {
      startHour: 22,
      shichen: '亥时',
      meridian: '三焦经',
      timeRange: '(21:00-23:00)',
      adaptNote: '木体质+坐班晚间',
      sections: [{ label: '任务来源', fullText: '原文' }],
      taskName: '养生任务',
    },
    // Nobody chose an hour for it.
    { startHour: undefined, shichen: undefined, taskName: '按揉足三里', adaptNote: '晨起温阳' },
  ]);
});

test('a plan task tells the day’s focus, and what a task lacks is empty', () => {
  const { customTasks, tasks } = shown({
    tasks: [{ id: 'base' }],
    planTasks: [{ id: 'a', standard: { related: '当日调养重点： 健脾 ' } }, { id: 'b' }],
  });
  expect(customTasks.map(({ adaptNote }) => adaptNote)).toEqual(['健脾', '顺应时辰经气，循序渐进']);
  expect(tasks[0]).toMatchObject({ timeRange: '', sections: [], standard: { taboo: '' } });
});

test.each([
  ['20：30', 20],
  ['123:00', 23],
  ['上午', 7],
  ['午后', 15],
  ['夜晚', 19],
  ['睡前', 22],
  ['随时', undefined],
  ['每周 1 次', undefined],
])('a practice at %s begins at %s', (text, hour) => {
  expect(parseStartHour(text)).toBe(hour);
});

test('tasks without a time come last, in their order', () => {
  const tasks: CultivationTask[] = [
    { id: 'none' },
    { id: 'late', startHour: 22 },
    { id: 'neither' },
    { id: 'early', timeRange: '(5:00-7:00)' },
  ];
  expect([...tasks].sort(compareTaskByTime).map(({ id }) => id)).toEqual([
    'early',
    'late',
    'none',
    'neither',
  ]);
});

test('a working pattern of the user’s own is called by its words', () => {
  const own = { ...settings, workType: 'custom' as const, workTypeCustom: ' 夜班护士 ' };
  expect([workTypeLabel(own), computeAdaptNote(undefined, own, t)]).toEqual(['夜班护士', '夜班护士晚间']);
  expect(computeAdaptNote(' ', { ...own, workTypeCustom: ' ', freeSlots: [] }, t)).toBe('自定义');
  expect(computeAdaptNote('', { ...settings, workType: 'other' as never, freeSlots: [] }, t)).toBe(
    '日常养生',
  );
});

test('a day without plan tasks has no plan, whatever was done', () => {
  expect(planMarkState({ date: '2026-03-01', planTaskCount: 3, planDoneCount: 3 })).toMatchObject({
    allDone: true,
    inRange: true,
  });
  expect(planMarkState({ date: '2026-03-01', planDoneCount: 3 })).toMatchObject({ hasPlan: false, done: 0 });
});
