import { useEffect } from 'react';
import { create } from 'zustand';

import { onPersonChange, personalKv } from '@/core/storage/personalKv';

/** What this person's device keeps, as far as a screen has asked; null where there is nothing. */
const useKept = create<Readonly<Record<string, string | null>>>(() => ({}));
onPersonChange(() => useKept.setState({}, true));

type Choices<Choice> = readonly [usual: Choice, other: Choice];

const chosenOf = <Choice extends string>(choices: Choices<Choice>, kept?: string | null) =>
  choices.find((choice) => choice === kept) ?? choices[0];

/** The same choice for what no screen shows. */
export const readRemembered = async <Choice extends string>(key: string, choices: Choices<Choice>) =>
  chosenOf(choices, useKept.getState()[key] ?? (await personalKv.get(key).catch(() => null)));

/** A choice that this person's device keeps as a text, the same on every screen. What is chosen before it was read holds. */
export function useRemembered<Choice extends string>(key: string, choices: Choices<Choice>) {
  const kept = useKept((all) => all[key]);
  useEffect(() => {
    if (kept !== undefined) return;
    const take = (stored: string | null) => {
      if (useKept.getState()[key] === undefined) useKept.setState({ [key]: stored });
    };
    personalKv.get(key).then(take, () => {});
  }, [key, kept]);
  const choose = (next: Choice) => {
    useKept.setState({ [key]: next });
    // Without it the usual one comes back after the next start.
    personalKv.set(key, next).catch(() => {});
  };
  return [chosenOf(choices, kept), choose] as const;
}
