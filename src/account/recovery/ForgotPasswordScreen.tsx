import { useState } from 'react';

import { AccountPage } from '@/account/page/AccountPage';
import { CardNotice } from '@/account/page/CardNotice';
import { EmailField } from '@/account/page/CredentialFields';
import { FormCard } from '@/account/page/FormCard';
import { FormMessage } from '@/account/page/FormMessage';
import { notOnMirror } from '@/account/page/notOnMirror';
import { TextLink } from '@/core/screen/TextLink';
import { useAttempt } from '@/account/page/useAttempt';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

const SENT_NOTICE = zh(
  '重置密码链接已发送至 {email}，请点击邮件中的链接完成密码重置。若未收到，请检查垃圾邮件。',
);

export function ForgotPasswordScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { resetPasswordForEmail } = useAuth();
  const [email, setEmail] = useState('');
  const [isSent, setSent] = useState(false);
  const { message, isBusy, run } = useAttempt();

  const send = () =>
    run(async () => {
      if (!email) return t('请输入邮箱');
      const { error } = await resetPasswordForEmail(email.trim());
      if (error) return error.message || t('发送失败，请稍后重试');
      setSent(true);
    });

  return (
    <AccountPage
      corner={<IconButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />}
      sign={<Icon name="key-outline" size={34} tone="primaryDeep" />}
      title={t('找回密码')}
      line={isSent ? t('重置邮件已发送') : t('输入注册邮箱，我们将发送重置密码邮件')}
      footer={
        <>
          <Text size="body" tone="sub">
            {t('想起密码了？')}
          </Text>
          <TextLink label={t('返回登录')} onPress={() => router.replace('/login')} />
        </>
      }
    >
      <FormCard>
        {isSent ? (
          <CardNotice
            icon="mail-open-outline"
            tone="primary"
            title={t('请查收邮件')}
            text={tpl(t, SENT_NOTICE, { email })}
          >
            <TextLink label={t('没收到？重新发送')} onPress={() => setSent(false)} />
          </CardNotice>
        ) : (
          <>
            <EmailField
              placeholder={t('请输入注册邮箱')}
              value={email}
              onChangeText={setEmail}
              onSubmitEditing={send}
            />
            <FormMessage text={message} />
            <Button label={t('发送重置邮件')} busy={isBusy} onPress={send} />
          </>
        )}
      </FormCard>
    </AccountPage>
  );
}

export const ForgotPasswordRoute = notOnMirror(ForgotPasswordScreen);
