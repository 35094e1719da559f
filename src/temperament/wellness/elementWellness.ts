import { elementIn, ELEMENTS, isElement, type FiveElement } from '@/almanac/fiveElements';
import type { IconName } from '@/core/screen/Icon';
import type { CustomTaskInput } from '@/cultivation/customTasks';
import { ELEMENT_PRACTICES } from './elementPractices';
import { ELEMENT_TIPS } from './elementTips';

/** One practice of an element's day. Its name is also its identity. */
export interface WellnessPlanItem {
  name: string;
  brief: string;
  detail: string;
  /** A span, a time of day or a word such as "晨起". */
  practiceTime: string;
  effectLabel: string;
}

export interface WellnessPlanCategory {
  key: 'diet' | 'routine' | 'exercise' | 'emotion';
  title: string;
  icon: IconName;
  /** What its practices are in the calendar. */
  taskType: string;
  items: readonly WellnessPlanItem[];
}

const CATEGORIES: readonly Omit<WellnessPlanCategory, 'items'>[] = [
  { key: 'diet', title: '饮食调养', icon: 'leaf-outline', taskType: '饮食调理' },
  { key: 'routine', title: '生活起居', icon: 'moon-outline', taskType: '起居作息' },
  { key: 'exercise', title: '运动导引', icon: 'fitness-outline', taskType: '运动功法' },
  { key: 'emotion', title: '情志调摄', icon: 'heart-outline', taskType: '情志调养' },
];

const planOf = (element: FiveElement): readonly WellnessPlanCategory[] =>
  CATEGORIES.map((category) => ({
    ...category,
    items: ELEMENT_PRACTICES[element][category.key].map(
      ([name, brief, detail, practiceTime, effectLabel]) => ({
        name,
        brief,
        detail,
        practiceTime,
        effectLabel,
      }),
    ),
  }));

/** Each element's plan for a day. */
export const ELEMENT_WELLNESS = Object.fromEntries(
  ELEMENTS.map((element) => [element, planOf(element)]),
) as Readonly<Record<FiveElement, readonly WellnessPlanCategory[]>>;

/** A practice as a task of the calendar. */
export const wellnessTask = (
  { taskType }: WellnessPlanCategory,
  { name, brief, practiceTime, effectLabel }: WellnessPlanItem,
): CustomTaskInput => ({ taskName: name, taskBrief: brief, taskType, practiceTime, effectLabel });

/** The first practice of each category; without a known element those of wood. */
export const defaultWellnessTasks = (element?: string | null): CustomTaskInput[] =>
  ELEMENT_WELLNESS[isElement(element) ? element : '木'].map((category) =>
    wellnessTask(category, category.items[0]),
  );

/** What matters most to the element that a text names, in one direction of care; empty without either. */
export function elementTip(text: string | null | undefined, directionKey: string): string {
  const element = elementIn(text);
  const tips: Readonly<Record<string, string>> = element ? ELEMENT_TIPS[element] : {};
  return Object.hasOwn(tips, directionKey) ? `专属要点：${tips[directionKey]}` : '';
}
