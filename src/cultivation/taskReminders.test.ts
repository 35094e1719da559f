import type { CultivationDay } from './cultivationDay';
import { taskReminders } from './taskReminders';

jest.mock('./cultivationApi', () => ({}));
jest.mock('@/core/notices/deviceReminders', () => ({}));

const now = new Date(2026, 2, 1, 7);
const water = { id: 'w', taskName: '喝水', practiceTime: '08:00', isDaily: true };
const tea = { id: 't', taskName: '喝茶', practiceTime: '20:30', isDaily: true };
const walk = (day: number) => ({ id: `p:${day}`, taskName: `快走${day}`, practiceTime: '18:00' });
const day = (date: string, planTasks: object[], marks: string[] = []) =>
  ({
    date,
    customTasks: [water, tea],
    planTasks,
    marks: marks.map((task_id) => ({ task_id })),
  }) as unknown as CultivationDay & { date: string };

const told = (days: Parameters<typeof taskReminders>[0]) =>
  taskReminders(days, now).map(({ notice, time }) =>
    time instanceof Date
      ? `${time.getDate()}. ${notice.title}`
      : `${time.hour}:${time.minute} ${notice.title}`,
  );

test('what stands on every day has one notice for all days, and what is done today keeps still', () => {
  const next = day('2026-03-02', [walk(2)]);
  expect(told([day('2026-03-01', [walk(1)]), next])).toEqual([
    '8:0 喝水',
    '20:30 喝茶',
    '1. 快走1',
    '2. 快走2',
  ]);
  const later = [2, 3, 4, 5, 6, 7].map((date) => `${date}. 喝水`);
  expect(told([day('2026-03-01', [walk(1)], ['w', 'p:1']), next])).toEqual([
    '20:30 喝茶',
    ...later,
    '2. 快走2',
  ]);
});

test('by a calendar whose clock is an hour ahead it rings an hour earlier here', () => {
  const days = [day('2026-03-01', [walk(1)]), day('2026-03-02', [])];
  const times = taskReminders(days, now, 3_600_000).map(({ time }) =>
    time instanceof Date ? time.getHours() : time.hour,
  );
  expect(times).toEqual([7, 19, 17]);
});
