import { PRACTICE_CATALOG } from '../content/practiceCatalog';
import type { PracticeCategory } from '../content/practiceCatalog';

export const catalogHas = (taskType: string, subType: string, microType: string): boolean =>
  microTypesOf(taskType, subType).includes(microType);

export const subTypesOf = (taskType: string): string[] => [
  ...new Set(PRACTICE_CATALOG.filter((row) => row.taskType === taskType).map((row) => row.subType)),
];

export const microTypesOf = (taskType: string, subType: string): string[] =>
  PRACTICE_CATALOG.filter((row) => row.taskType === taskType && row.subType === subType).map(
    (row) => row.microType,
  );

/** The category itself when the catalogue holds it, else the first one of the task type. */
export function resolveCategory(
  taskType: string,
  subType: string,
  microType: string,
): PracticeCategory | null {
  if (catalogHas(taskType, subType, microType)) return { taskType, subType, microType, viz: '', metric: '' };
  return PRACTICE_CATALOG.find((row) => row.taskType === taskType) ?? null;
}
