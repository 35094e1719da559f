import { LAYER_PLAN } from '../html/chapters/layerPlan';
import { isChild } from './ageOfLife';
import type { ReportDoc, Wellness6Item, WellnessLayerTitle } from './reportDoc';

/** One practice of the report, as the customer's phone puts it into their calendar. */
export type PlannedPractice = Pick<
  Wellness6Item,
  'subType' | 'microType' | 'practiceTime' | 'durationMin' | 'steps' | 'materials' | 'taboo' | 'adaptNote'
> & {
  taskType: WellnessLayerTitle;
  taskName: string;
  daysPerWeek: number;
};

/** None for a child, nor for somebody who has to look after a measured value first. */
export const plannedPractices = ({ wellness6, meta, pressing }: ReportDoc): PlannedPractice[] =>
  isChild(meta) || pressing.length
    ? []
    : wellness6.flatMap(({ title, items }) => items.map((item) => practiceOf(title, item)));

/** What is named there is not to be eaten. */
const SPEAKS_AGAINST = /(?:避开|少吃)：/;

function practiceOf(taskType: WellnessLayerTitle, item: Wellness6Item): PlannedPractice {
  const { name: taskName, subType, microType, practiceTime, durationMin, materials, adaptNote } = item;
  const against = item.steps.filter((step) => SPEAKS_AGAINST.test(step));
  return {
    ...{ taskType, taskName, subType, microType, practiceTime, durationMin, materials, adaptNote },
    daysPerWeek: LAYER_PLAN[taskType].daysPerWeek,
    steps: item.steps.filter((step) => !against.includes(step)),
    taboo: [...against, item.taboo].join(''),
  };
}
