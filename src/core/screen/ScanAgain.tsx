import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { Button } from './Button';

/** Below the word that a code leads nowhere: what helps is another one. */
export function ScanAgain() {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Button kind="quiet" icon="scan-outline" label={t('扫一扫')} onPress={() => router.replace('/scan')} />
  );
}
