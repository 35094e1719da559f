import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import { clearTasks, type ClearTasksScope } from '../cultivationApi';
import type { CultivationDay } from '../cultivationDay';

import { CLEARABLE, clearedText } from './clearing';
import { ClearTasksModal } from './ClearTasksModal';

type ClearTasksProps = { visible: boolean; day: CultivationDay | undefined; onClose: () => void };

/** Asks how much goes and takes it away. */
export function ClearTasks({ visible, day, onClose }: ClearTasksProps) {
  const { t } = useSettings();
  const { customCount = 0, planCount = 0 } = useResource(CLEARABLE, { enabled: visible }).data ?? {};
  const [scope, setScope] = useState<ClearTasksScope>('custom');
  const close = () => {
    setScope('custom');
    onClose();
  };
  const clearing = useWrite(
    async () => {
      const cleared = await clearTasks(scope);
      close();
      showAlert(t('已清除'), clearedText(cleared, scope, t));
    },
    { stale: [['cultivation']] },
  );
  return (
    <ClearTasksModal
      visible={visible}
      customCount={customCount}
      planCount={planCount}
      baseCount={day?.tasks.length ?? 0}
      baseHidden={day?.baseTasksHidden ?? false}
      scope={scope}
      onScopeChange={setScope}
      clearing={clearing.isBusy}
      error={clearing.failure && zh('清除失败，请检查网络后重试')}
      onCancel={close}
      onConfirm={() => void clearing.run()}
    />
  );
}
