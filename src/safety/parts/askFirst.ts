import { showAlert } from '@/core/dialogs/showAlert';
import { tg } from '@/i18n/translate';

import { tellFailure } from '../safetyRequests';

type Question = {
  /** These are translated already. */
  title: string;
  text: string;
  agree: string;
  run: () => Promise<void>;
  /** The title under which it is told that it went wrong. */
  failure: string;
};

/** Does something once the user has agreed. Resolves when all is over: a button that waits for it shows that. */
export const askFirst = ({ title, text, agree, run, failure }: Question): Promise<void> =>
  new Promise((resolve) => {
    const agreed = () => void run().then(resolve, (error) => resolve(tellFailure(failure, error)));
    showAlert(title, text, [
      { text: tg('取消'), style: 'cancel', onPress: resolve },
      { text: agree, style: 'destructive', onPress: agreed },
    ]);
  });
