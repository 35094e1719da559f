import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

/** Beside the label of a field that can stay empty. */
export function Optional() {
  const { t } = useSettings();
  return (
    <Text size="note" tone="sub">
      {t('选填')}
    </Text>
  );
}
