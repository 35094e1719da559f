/*
 * Lets the user pick how much of the calendar goes and then clears it. The chosen scope lives
 * here: the modal only shows it and reports changes, and the write sends it to the server. After a
 * success the dialog closes, the caller is told and an alert sums up what went, in that order.
 */
import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import { clearTasks, type ClearTasksScope } from '../cultivationApi';
import type { CultivationDay } from '../cultivationDay';

import { clearedText, useClearable } from './clearing';
import { ClearTasksModal } from './ClearTasksModal';

type ClearTasksProps = {
  visible: boolean;
  day: CultivationDay | undefined;
  onClose: () => void;
  onCleared: () => void;
};

/** Asks how much goes and takes it away. */
export function ClearTasks({ visible, day, onClose, onCleared }: ClearTasksProps) {
  const { t } = useSettings();
  const counts = useClearable(day, { enabled: visible });
  const [scope, setScope] = useState<ClearTasksScope>('custom');
  // The screen keeps this component mounted while it is hidden, so without the reset the next
  // opening would begin with the last choice, perhaps `everything`.
  const leave = () => {
    setScope('custom');
    onClose();
  };
  const clearing = useWrite(
    async () => {
      // If this throws, nothing below runs: the dialog stays open with its scope and shows the
      // error.
      const cleared = await clearTasks(scope);
      leave();
      onCleared();
      showAlert(t('已清除'), clearedText(cleared, scope, t));
    },
    { stale: [['cultivation']] },
  );
  // Drops the error too, or the next opening would still show it.
  const cancel = () => {
    clearing.forgetFailure();
    leave();
  };
  return (
    <ClearTasksModal
      visible={visible}
      {...counts}
      baseHidden={day?.baseTasksHidden ?? false}
      scope={scope}
      onScopeChange={setScope}
      clearing={clearing.isBusy}
      error={clearing.failure && zh('清除失败，请检查网络后重试')}
      onCancel={cancel}
      onConfirm={() => void clearing.run()}
    />
  );
}
