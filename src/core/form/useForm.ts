import { hashKey } from '@tanstack/react-query';
import { usePreventRemove } from 'expo-router';
import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';

type Form = { isChanged: boolean; forgetChanges: () => void };

/**
 * A form is the loaded record with the user's changes laid over it: what loads again meanwhile never wipes what was
 * typed. Draw it inside `Loaded`, and nothing can be saved before there is a record.
 */
export function useForm<Values extends object>(record: Values) {
  const [changes, setChanges] = useState<Partial<Values>>({});
  const values: Values = { ...record, ...changes };
  return {
    values,
    /** Only what the user has changed: to be laid over the newest record where others write it too. */
    changes,
    change: (fields: Partial<Values>) => setChanges((now) => ({ ...now, ...fields })),
    isChanged: hashKey([values]) !== hashKey([record]),
    /** The record holds alone again: after a save, or when the user gives up. */
    forgetChanges: () => setChanges({}),
  };
}

/**
 * Asks before the screen is left with unsaved changes. Gives back what lets it go unasked: to be called after a save,
 * before the way back.
 */
export function useAskBeforeLeaving({ isChanged, forgetChanges }: Form): () => void {
  const { t } = useSettings();
  return usePreventRemove(isChanged, ({ repeat }) => {
    const leave = () => {
      forgetChanges();
      repeat();
    };
    showAlert(t('放弃修改？'), t('还有未保存的修改，离开后将丢失。'), [
      { text: t('继续编辑'), style: 'cancel' },
      { text: t('放弃修改'), style: 'destructive', onPress: leave },
    ]);
  });
}
