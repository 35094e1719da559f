import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import type { IconName } from '@/core/screen/Icon';
import { Notice } from '@/core/screen/Notice';

type NothingSavedProps = { icon?: IconName; title: string };

/** A favourite that has nothing to show: the others are one tap away. */
export function NothingSaved({ icon = 'star-outline', title }: NothingSavedProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Notice icon={icon} title={t(title)}>
      <Button kind="quiet" label={t('我的收藏')} onPress={() => router.replace('/favorites')} />
    </Notice>
  );
}
