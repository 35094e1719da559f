/*
 * Connects the confirmation dialog to the request that deletes a custom task: a given task opens
 * it, confirming sends the request, and success closes it.
 */
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import { removeCustomTask } from '../cultivationApi';
import type { CultivationTask } from '../cultivationTask';

import { RemoveConfirmModal } from './RemoveConfirmModal';

type RemoveTaskProps = { task: CultivationTask | undefined; onClose: () => void };

/** Asks whether one of the user's own tasks goes, and takes it away. */
export function RemoveTask({ task, onClose }: RemoveTaskProps) {
  const removing = useWrite(
    async () => {
      // Compared with undefined and not by truthiness, so an id of 0 would still be removed.
      if (task?.dbId === undefined) return;
      await removeCustomTask(task.dbId);
      onClose();
    },
    { stale: [['cultivation']] },
  );
  // The failure is dropped before closing because it lives in this component, not in the dialog.
  // If the component stays mounted, the old message would otherwise greet the next task.
  const cancel = () => {
    removing.forgetFailure();
    onClose();
  };
  return (
    <RemoveConfirmModal
      visible={!!task}
      taskName={task?.taskName ?? ''}
      removing={removing.isBusy}
      error={removing.failure && zh('移除失败，请检查网络后重试')}
      onCancel={cancel}
      onConfirm={() => void removing.run()}
    />
  );
}
