import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';

import { askToSilence, standingWith, unsilence } from './standing';

/** Whether the user wants to hear no more of somebody, and the way to change it as a line of a menu. */
export function useSilencing(person: { id: string; name: string }) {
  const { t } = useSettings();
  const { data: standing } = useResource(standingWith(person.id), { enabled: !!person.id });
  const hearAgain = useWrite(() => unsilence(person.id), {
    onFailure: (reason) => showAlert(t('操作失败'), t(reason)),
  });
  const isSilenced = !!standing?.isSilenced;
  return {
    tie: standing?.tie,
    isSilenced,
    isGone: !!standing?.isGone,
    item: isSilenced
      ? ({ label: t('恢复接收'), icon: 'volume-high-outline', run: () => void hearAgain.run() } as const)
      : ({
          label: t('不再接收'),
          icon: 'volume-mute-outline',
          run: () => askToSilence(person),
        } as const),
  };
}
