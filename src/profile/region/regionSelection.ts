import { onPersonChange } from '@/core/storage/personalKv';

/** Which of somebody's places is asked for: where they were born, or where they live. */
export type RegionTarget = 'birth' | 'current';

export type RegionSelection = { target: RegionTarget; value: string };

let selection: RegionSelection | undefined;
onPersonChange(() => {
  selection = undefined;
});

export const targetOf = (param?: string): RegionTarget => (param === 'current' ? 'current' : 'birth');

/** Leaves a picked place for the screen that asked; a new one takes the place of one not yet taken. */
export function setRegionSelection(target: RegionTarget, value: string): void {
  selection = { target, value };
}

/** Takes the picked place, once. */
export function consumeRegionSelection(target: RegionTarget): string | undefined {
  if (selection?.target !== target) return undefined;
  const { value } = selection;
  selection = undefined;
  return value;
}
