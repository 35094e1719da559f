import { useSettings } from '@/core/preferences/SettingsProvider';
import { Sheet } from '@/core/screen/Sheet';

import { PlanTaskPicker } from './PlanTaskPicker';

type PlanTaskSheetProps = {
  open: boolean;
  onClose: () => void;
  /** Where the tasks are to be found. */
  text: string;
};

/** Takes practices from an answer into the calendar. */
export function PlanTaskSheet({ open, onClose, text }: PlanTaskSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('加入养生日历计划')} onClose={onClose} hasFoot>
      <PlanTaskPicker text={text} onClose={onClose} />
    </Sheet>
  );
}
