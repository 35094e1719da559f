import { VARIANT } from '@/core/config/variant';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';

import { Button } from '../Button';
import { Notice } from '../Notice';

type SignInFirstProps = { title?: string; text?: string };

/** Stands where only somebody who is signed in has anything. On a store's mirror nobody can: it says where to look. */
export function SignInFirst({ title = '请先登录', text = '' }: SignInFirstProps) {
  const { t } = useSettings();
  const router = useSafeRouter();
  if (VARIANT === 'viroza') {
    return <Notice icon="phone-portrait-outline" title={t('个人内容请在手机上查看')} />;
  }
  return (
    <Notice icon="lock-closed-outline" title={t(title)} text={t(text)}>
      <Button label={t('去登录')} onPress={router.to('/login')} />
    </Notice>
  );
}
