import { useEffect, useId } from 'react';
import { create } from 'zustand';

import { VARIANT } from '@/core/config/variant';

type Open = { urgent: number; questions: readonly string[] };

const useOpen = create<Open>(() => ({ urgent: 0, questions: [] }));

/** Whether something is on the screen that nothing else may cover: what opens by itself waits. */
export const useIsSomethingUrgent = (): boolean =>
  useOpen(({ urgent, questions }) => urgent > 0 || questions.length > 0);

/** For a dialog that somebody's health may depend on. */
export function useStaysOnTop(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    const add = (count: number) => useOpen.setState(({ urgent }) => ({ urgent: urgent + count }));
    add(1);
    return () => add(-1);
  }, [isOpen]);
}

/**
 * For a question that comes by itself and needs an answer: true when nothing urgent and no earlier one is there. Whoever
 * drives neither reads nor answers it: it waits for their phone.
 */
export function useIsOnesTurn(isAsked: boolean): boolean {
  const isWaiting = isAsked && VARIANT !== 'auto';
  const id = useId();
  useEffect(() => {
    if (!isWaiting) return;
    useOpen.setState(({ questions }) => ({ questions: [...questions, id] }));
    return () =>
      useOpen.setState(({ questions }) => ({ questions: questions.filter((question) => question !== id) }));
  }, [isWaiting, id]);
  return useOpen(({ urgent, questions }) => urgent === 0 && questions[0] === id);
}
