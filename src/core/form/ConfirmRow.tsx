import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { tg } from '@/i18n/translate';

/** The two ways out of a sheet in which something is chosen. */
export const ConfirmRow = ({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => void }) => (
  <ButtonRow>
    <Button kind="quiet" label={tg('取消')} onPress={onCancel} />
    <Button label={tg('确定')} onPress={onConfirm} />
  </ButtonRow>
);
