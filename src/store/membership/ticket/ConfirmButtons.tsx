import { View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { page } from '@/core/screen/page';

import { showFailure } from '../parts/showFailure';

type ConfirmButtonsProps = {
  label: string;
  disabled: boolean;
  /** The title under which a refusal is told. */
  failure: string;
  /** Resolves to the good news, as title and text, or to nothing when something is still missing. */
  onConfirm: () => Promise<[title: string, text: string] | void>;
};

/** Agree, or return to the scanner. */
export function ConfirmButtons({ label, disabled, failure, onConfirm }: ConfirmButtonsProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const toScanner = () => router.navigate('/scan');
  const confirm = async () => {
    try {
      const news = await onConfirm();
      if (news) showAlert(...news, [{ text: t('好的'), onPress: toScanner }]);
    } catch (error) {
      showFailure(failure, error);
    }
  };
  return (
    <View style={page.section}>
      <Button label={label} disabled={disabled} onPress={confirm} />
      <Button kind="quiet" label={t('取消并返回扫码')} onPress={toScanner} />
    </View>
  );
}
