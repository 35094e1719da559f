import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';

/** The two ways out of a sheet in which something is chosen. */
export function ConfirmRow({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => void }) {
  const { t } = useSettings();
  return (
    <ButtonRow>
      <Button kind="quiet" label={t('取消')} onPress={onCancel} />
      <Button label={t('确定')} onPress={onConfirm} />
    </ButtonRow>
  );
}
