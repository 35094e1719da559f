import {
  addCustomTasks,
  type AddedTasks,
  type CustomTaskInput,
  type PlanAddMode,
} from '@/cultivation/customTasks';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

const LONGEST_SOURCE = 2000;

type Choice = {
  tasks: readonly CustomTaskInput[];
  mode: PlanAddMode;
  /** What they were found in. */
  source: string;
};

/** Puts tasks that were found in an answer into the calendar. */
export const addPlanTasks = ({ tasks, mode, source }: Choice): Promise<AddedTasks> =>
  addCustomTasks({ tasks: tasks.map(wholeTask), sourceExcerpt: excerptOf(source), mode });

const wholeTask = (task: CustomTaskInput): CustomTaskInput => ({
  steps: [],
  materials: '',
  principle: '',
  taboo: '',
  ...task,
});

const excerptOf = (text: string) =>
  text
    .replace(/\r\n?/g, '\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim()
    .slice(0, LONGEST_SOURCE);

/** What has become of the calendar, in words; nothing when it is as it was. */
export const changesIn = ({ added, updated, removed }: AddedTasks, t: (text: string) => string): string =>
  [
    { text: zh('新增 {count} 项'), count: added },
    { text: zh('更新 {count} 项'), count: updated },
    { text: zh('移除旧计划 {count} 项'), count: removed },
  ]
    .filter(({ count }) => count > 0)
    .map(({ text, count }) => tpl(t, text, { count }))
    .join(t('，'));
