import { tpl, type Translate } from '@/i18n/tpl';

/** "(5:00-7:00)", whatever brackets the range came with or without. */
export const bareRangeOf = (timeRange = ''): string =>
  timeRange.replace(/^[（(]\s*/, '').replace(/\s*[）)]$/, '');

type Named = { shichen?: string; meridian?: string; taskName?: string; taskBrief?: string };

/** A task is titled by its double-hour and the meridian; one without a time by its name. */
export const taskTitleOf = ({ shichen, meridian, taskName, taskBrief }: Named, t: Translate): string =>
  shichen
    ? tpl(t, '【{hour}·{meridian}】', { hour: t(shichen), meridian: t(meridian ?? '') })
    : t(taskName || taskBrief || '');

/** What is to be done below its title: "40 度，12 分钟" alone could be anything. */
export function taskLineOf({ shichen, taskName = '', taskBrief = '' }: Named, t: Translate): string {
  const [name, brief] = [t(taskName), t(taskBrief)];
  const isNamed = !shichen || brief.includes(name);
  return isNamed || !brief || name.includes(brief) ? brief || name : `${name} · ${brief}`;
}
