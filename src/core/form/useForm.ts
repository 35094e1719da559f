import { hashKey } from '@tanstack/react-query';
import { usePreventRemove } from 'expo-router';
import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';

import type { Edits } from './edits';

type Form = { isChanged: boolean; forgetChanges: () => void };

const UNCHANGED = { before: {}, after: {} };

/**
 * A form is the loaded record with the user's changes laid over it: what loads again meanwhile never wipes what was
 * typed. Draw it inside `Loaded`, and nothing can be saved before there is a record. What is `suggested` stands in it
 * from the start, and is saved like what the user has typed.
 */
export function useForm<Values extends object>(record: Values, suggested: Partial<Values> = {}) {
  const [changes, setChanges] = useState<Edits<Values>>(UNCHANGED);
  const values: Values = { ...record, ...suggested, ...changes.after };
  const change = (fields: Partial<Values>) =>
    setChanges((now) => {
      const found = Object.keys(fields).map((field) => [field, record[field as keyof Values]]);
      return {
        before: { ...Object.fromEntries(found), ...now.before },
        after: { ...now.after, ...fields },
      };
    });
  return {
    values,
    /** What is to be saved, see `saveEdits`: the record as it was found, and as it is now. */
    edits: { before: { ...record, ...changes.before }, after: values },
    /** Only what the user has changed. */
    changes: changes.after,
    change,
    isChanged: hashKey([values]) !== hashKey([{ ...record, ...suggested }]),
    /** The record holds alone again: after a save, or when the user gives up. */
    forgetChanges: () => setChanges(UNCHANGED),
  };
}

/**
 * Asks before the screen is left with unsaved changes. Gives back what lets it go unasked: to be called after a save,
 * before the way back.
 */
export function useAskBeforeLeaving({ isChanged, forgetChanges }: Form): () => void {
  const { t } = useSettings();
  return usePreventRemove(isChanged, ({ repeat }) =>
    askToGiveUp(t, () => {
      forgetChanges();
      repeat();
    }),
  );
}

/** For a way out of a form that does not leave the screen. */
export const askToGiveUp = (t: (text: string) => string, leave: () => void) =>
  showAlert(t('放弃修改？'), t('还有未保存的修改，离开后将丢失。'), [
    { text: t('继续编辑'), style: 'cancel' },
    { text: t('放弃修改'), style: 'destructive', onPress: leave },
  ]);
