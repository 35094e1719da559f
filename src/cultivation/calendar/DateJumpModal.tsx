import { DateSheet } from '@/core/form/DateSheet';
import { useSettings } from '@/core/preferences/SettingsProvider';

type DateJumpModalProps = {
  visible: boolean;
  /** The day on which the wheels begin. */
  initial: string;
  onClose: () => void;
  onConfirm: (date: string) => void;
};

const REACH_YEARS = 10;

/** Goes to any day of ten years back and ahead. */
export function DateJumpModal({ visible, initial, onClose, onConfirm }: DateJumpModalProps) {
  const { t } = useSettings();
  const year = new Date().getFullYear();
  return (
    <DateSheet
      open={visible}
      title={t('选择日期')}
      date={initial}
      years={[year - REACH_YEARS, year + REACH_YEARS]}
      onClose={onClose}
      onChoose={onConfirm}
    />
  );
}
