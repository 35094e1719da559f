import type { CultivationTask } from '@/cultivation/cultivationTask';

/** Whether a task has to do with a word: an hour, a meridian, a thing to do. */
export const speaksOf = (task: CultivationTask, word: string): boolean =>
  [
    task.shichen,
    task.meridian,
    task.taskType,
    task.taskName,
    task.taskBrief,
    task.practiceTime,
    task.standard?.related,
    task.standard?.extended,
  ].some((text) => text?.toLowerCase().includes(word.toLowerCase()));
