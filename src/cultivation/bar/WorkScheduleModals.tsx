import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet } from '@/core/screen/Sheet';

import type { CultivationSettings, WorkSchedule } from '../cultivationSettings';

import { WorkScheduleForm } from './WorkScheduleForm';

type ModalProps = { visible: boolean; settings: CultivationSettings; onClose: () => void };

/** The working life that all plans keep to. */
export function WorkStatusModal({
  visible,
  settings,
  onClose,
  onSave,
}: ModalProps & { onSave: (schedule: WorkSchedule) => unknown }) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={visible} title={t('工作 / 职业状态')} icon="briefcase-outline" onClose={onClose}>
      <WorkScheduleForm initial={settings} confirmLabel={t('保存')} onConfirm={onSave} />
    </Sheet>
  );
}

/** The hours that one request is about. */
export function TimeSettingModal({
  visible,
  settings,
  onClose,
  onConfirm,
}: ModalProps & { onConfirm: (schedule: WorkSchedule) => unknown }) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={visible} title={t('时间安排设置')} icon="time-outline" onClose={onClose}>
      <WorkScheduleForm initial={settings} confirmLabel={t('确认')} onConfirm={onConfirm} />
    </Sheet>
  );
}
