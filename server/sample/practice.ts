/*
 * Sets up a seven-day sleep plan that began two days ago, one custom task and four check-ins. Plan
 * and task are stored before the check-ins, because dayOf reads the day's tasks back from the same
 * records.
 */
import { SLEEP } from '../topics/sleep/all';
import { addCustomTasks } from '../cultivation/customTasks';
import { fmtDate } from '@/almanac/calendarDays';
import { dayOf } from '../cultivation/day';
import { makePlan } from '../cultivation/makePlan';
import { marksOf } from '../cultivation/marks';
import { readWish } from '../cultivation/planWish';
import { plansOf } from '../cultivation/plans';
import { daysAgo, type Sample } from '../household/household';

const NOTES = ['做完手心热了', '今天只做了一半，也算', '比昨天顺', '昨晚早睡了二十分钟'];

/** A plan on its third day, a task of the user's own, and some check-ins. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const instruction = '帮我制定7天的助眠计划';
  const start = new Date(daysAgo(2, '08:00'));
  const schedule = { freeSlots: ['evening'], freeRanges: [] } as const;
  const wish = readWish(
    { own },
    {
      instruction,
      days: 7,
      basis: 'inquiry',
      schedule,
      now: start,
      readsChinese: true,
    },
  );
  // The matter stands after the spread and so replaces whatever was read from the instruction: the
  // plan is always about the first sleep topic.
  const plan = makePlan({ ...wish, matter: { area: 'sleep', topic: SLEEP[0] } });
  const { title, days } = plan;
  plansOf(own).put(
    { status: 'active', title, days, plan, startDate: fmtDate(start), asked: wish.asked },
    { at: start.getTime() },
  );
  addCustomTasks(own, {
    tasks: [
      { taskName: '睡前泡脚', taskBrief: '40 度，12 分钟', taskType: '起居作息', practiceTime: '睡前' },
    ],
    sourceExcerpt: '五行气质养生方案',
  });
  for (const [index, note] of NOTES.entries()) {
    // Two notes to a day: the first pair falls two days ago, the second pair yesterday, at 19:30
    // and 20:30.
    const at = daysAgo(2 - (index >> 1), `${19 + (index % 2)}:30`);
    const day = new Date(at);
    const { tasks, planTasks } = dayOf(own, day);
    // Even notes take from tasks and odd ones from planTasks, at the note's own index: tasks 0 and
    // 2, planTasks 1 and 3. Each day needs lists long enough for that.
    const { id, taskName = '', meridian = '', timeRange = '' } = (index % 2 ? planTasks : tasks)[index];
    marksOf(own).put(
      { taskId: String(id), taskName, meridian, timeRange, date: fmtDate(day), note, imageKeys: [] },
      { at },
    );
  }
};

export default fill;
