type Translate = (text: string) => string;

/** "(5:00-7:00)", whatever brackets the range came with or without. */
export const bareRangeOf = (timeRange = ''): string =>
  timeRange.replace(/^[（(]\s*/, '').replace(/\s*[）)]$/, '');

/** The double-hour and its meridian, as a task is titled. */
export const taskTitleOf = (task: { shichen?: string; meridian?: string }, t: Translate): string =>
  `【${t(task.shichen ?? '')}·${t(task.meridian ?? '')}】`;
