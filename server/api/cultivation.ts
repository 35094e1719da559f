import { textOf, textsOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { dayIn } from '@/cultivation/calendarClock';
import { dayAsked, dayOfKey } from '../core/dayAsked';
import { HERE } from '../core/ownAddress';
import { addCustomTasks, customTasksOf, removeCustomTask } from '../cultivation/customTasks';
import { fmtDate } from '@/almanac/calendarDays';
import { dayOf, monthDaysOf, tasksOf } from '../cultivation/day';
import { extractTasks } from '../cultivation/extractTasks';
import { marksOf, marksOn, type Mark } from '../cultivation/marks';
import { archivePlans } from '../cultivation/plans';
import { speaksOf } from '../cultivation/search';
import { changeSettings, readSettings } from '../cultivation/settings';
import { videoStill } from '../cultivation/videoStill';
import { heededText } from '../core/heededText';
import { limitAsked } from '../core/pageOf';
import type { Kept } from '../core/records';
import { refuse } from '../core/refuse';
import { languageOf, speakerOf } from '../core/speaker';
import { PLANS_IN_ENGLISH } from '../english/plans';
import { taking } from '../core/intake';
import { keepFile, uploadsOf } from '../core/uploads';
import { earn } from '../points/pointsBook';
import { dropFilesOf } from '../tables/dropFilesOf';

const LONGEST_NOTE = 200;
const MOST_PICTURES = 3;

export default {
  'GET /daily'(call) {
    const day = dayOf(call.mine, dayAsked(call), speakerOf(call).say);
    return speakerOf(call, PLANS_IN_ENGLISH).all(day);
  },

  'GET /month'(call) {
    const { mine, query } = call;
    const [year, month] = [Number(query.year), Number(query.month)];
    if (!(year > 1900 && year < 2100 && month >= 1 && month <= 12)) refuse(400, '月份不正确');
    const length = new Date(year, month, 0).getDate();
    const dates = Array.from({ length }, (_, index) => new Date(year, month - 1, index + 1));
    return { days: speakerOf(call, PLANS_IN_ENGLISH).all(monthDaysOf(mine, dates)) };
  },

  'GET /settings': (call) => readSettings(call.mine, languageOf(call)),
  'PUT /settings': ({ mine, body }) => changeSettings(mine, body),

  'GET /search'(call) {
    const word = (call.query.q ?? '').trim();
    if (!word) return [];
    const tasks = tasksOf(dayOf(call.mine, new Date()));
    return speakerOf(call, PLANS_IN_ENGLISH)
      .all(tasks)
      .filter((task, index) => speaksOf(task, word) || speaksOf(tasks[index], word))
      .map(({ id, shichen, meridian, timeRange, taskType, taskName, taskBrief, practiceTime }) => ({
        id,
        shichen,
        meridian,
        timeRange,
        taskType,
        taskName,
        taskBrief,
        practiceTime,
      }));
  },

  'GET /marks'(call) {
    const { mine, query } = call;
    const marks = marksOf(mine);
    const limit = limitAsked(query);
    const page = marks.list({ limit: limit + 1, after: query.before });
    const items = page.slice(0, limit);
    return {
      items: speakerOf(call, PLANS_IN_ENGLISH).all(items.map(markShown)),
      total: marks.count(),
      nextCursor: page.length > limit ? items[items.length - 1].created_at : null,
    };
  },

  'POST /marks'({ mine, body }) {
    const date = fmtDate(dayOfKey(body.date));
    const taskId = textOf(body.taskId);
    const task =
      tasksOf(dayOf(mine, dayOfKey(date))).find(({ id }) => id === taskId) ??
      refuse(404, '这一天没有这项任务');
    const { taskName = '', meridian = '', timeRange = '' } = task;
    const marks = marksOf(mine);
    // A check-in whose answer got lost comes again; one from another device adds to it.
    const held = marksOn(mine, date).findLast((mark) => mark.taskId === taskId);
    const note = textOf(body.note).slice(0, LONGEST_NOTE);
    const imageKeys = textsOf(body.imageKeys)
      .filter((key) => uploadsOf(mine).find(key))
      .slice(0, MOST_PICTURES);
    const mark: Mark = {
      taskId,
      taskName,
      meridian,
      timeRange,
      date,
      note: held?.note.includes(note) ? held.note : [held?.note, note].filter(Boolean).join('\n'),
      imageKeys: [...new Set([...(held?.imageKeys ?? []), ...imageKeys])],
      subType: textOf(body.subType) || undefined,
      microType: textOf(body.microType) || undefined,
    };
    const { id } = marks.put(mark, { id: held?.id });
    if (date === dayIn(readSettings(mine).timezone)) {
      earn(mine, 'practice');
      earn(mine, 'moment', { of: id });
    }
    return { id };
  },

  'POST /marks/upload-image': taking(
    { from: 'members', file: { only: ['image', 'video'] } },
    async ({ uploads, mine, file }) => {
      const { key } = await keepFile(uploads, mine, file);
      return { key };
    },
  ),

  /** Stands for a video where only pictures are shown. */
  'GET /video-still.png': async () =>
    new Response(await videoStill(), {
      headers: { 'content-type': 'image/png', 'cache-control': 'public, max-age=86400' },
    }),

  'GET /custom-tasks': ({ mine }) => ({
    tasks: customTasksOf(mine)
      .list({ oldestFirst: true })
      .map(({ id, taskName }) => ({ id, task_name: taskName })),
  }),
  'POST /custom-tasks': ({ mine, body }) => addCustomTasks(mine, body),
  'POST /custom-tasks/extract': ({ body }) => ({ tasks: extractTasks(heededText(body.text)) }),
  'DELETE /custom-tasks/:id': (call) =>
    dropFilesOf(call, call.mine, removeCustomTask(call.mine, call.params.id)),

  'DELETE /tasks'({ mine, query: { scope } }) {
    if (scope !== 'custom' && scope !== 'all' && scope !== 'everything') return refuse(400, '未知的清除范围');
    const tasks = customTasksOf(mine).list();
    // What somebody did and wrote down stays in their marks.
    for (const { id } of tasks) customTasksOf(mine).remove(id);
    if (scope === 'everything') changeSettings(mine, { baseTasksHidden: true });
    return { removedCustom: tasks.length, planArchived: scope === 'custom' ? 0 : archivePlans(mine).length };
  },
} satisfies Area;

function markShown({ id, date, created_at, imageKeys, ...mark }: Kept<Mark>) {
  const { taskId, taskName, meridian, timeRange, note, subType, microType } = mark;
  const imageUrls = imageKeys.map((key) =>
    /\.(mp4|webm|mov)$/.test(key) ? `${HERE}/api/v1/cultivation/video-still.png` : `${HERE}/uploads/${key}`,
  );
  return {
    id,
    taskId,
    taskName,
    meridian,
    timeRange,
    note,
    imageUrls,
    subType,
    microType,
    markDate: date,
    createdAt: created_at,
  };
}
