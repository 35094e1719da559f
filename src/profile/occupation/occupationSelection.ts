import { onPersonChange } from '@/core/storage/personalKv';

let selection: string | undefined;
onPersonChange(() => {
  selection = undefined;
});

/** Leaves a picked occupation for the screen that asked. */
export function setOccupationSelection(name: string): void {
  selection = name;
}

/** Takes the picked occupation, once. */
export function consumeOccupationSelection(): string | undefined {
  const name = selection;
  selection = undefined;
  return name;
}
