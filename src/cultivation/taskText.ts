import { tpl, type Translate } from '@/i18n/tpl';

/** "(5:00-7:00)", whatever brackets the range came with or without. */
export const bareRangeOf = (timeRange = ''): string =>
  timeRange.replace(/^[（(]\s*/, '').replace(/(?<!\s)\s*[）)]$/, '');

type Named = { shichen?: string; meridian?: string; taskName?: string; taskBrief?: string };

/** A task is titled by its double-hour and the meridian; one without a time by its name. */
export const taskTitleOf = ({ shichen, meridian, taskName, taskBrief }: Named, t: Translate): string =>
  shichen
    ? tpl(t, '【{hour}·{meridian}】', { hour: t(shichen), meridian: t(meridian ?? '') })
    : t(taskName || taskBrief || '');

/** What is to be done: "40 度，12 分钟" alone could be anything. */
export function taskInWords({ taskName = '', taskBrief = '' }: Named, t: Translate): string {
  const [name, brief] = [t(taskName), t(taskBrief)];
  const isOne = !brief || brief.includes(name) || name.includes(brief);
  return isOne ? brief || name : `${name} · ${brief}`;
}

/** What stands below a task's title, which may be its name. */
export const taskLineOf = (task: Named, t: Translate): string =>
  task.shichen ? taskInWords(task, t) : t(task.taskBrief || task.taskName || '');
