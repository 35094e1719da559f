import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AccountPage } from '@/account/page/AccountPage';
import { CardNotice } from '@/account/page/CardNotice';
import { NewPasswordField } from '@/account/page/CredentialFields';
import { FormCard } from '@/account/page/FormCard';
import { FormMessage } from '@/account/page/FormMessage';
import { notOnMirror } from '@/account/page/notOnMirror';
import { TextLink } from '@/core/screen/TextLink';
import { useAttempt } from '@/account/page/useAttempt';
import { useEnterApp } from '@/account/page/useEnterApp';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';

import { openRecoverySession } from './recoverySession';

export function ResetPasswordScreen() {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const [status, setStatus] = useState<'checking' | 'invalid' | 'ready'>('checking');

  useEffect(() => {
    let isOpen = true;
    void openRecoverySession().then((isSignedIn) => {
      if (isOpen) setStatus(isSignedIn ? 'ready' : 'invalid');
    });
    return () => {
      isOpen = false;
    };
  }, []);

  return (
    <AccountPage
      sign={<Icon name="lock-open-outline" size={34} tone="primaryDeep" />}
      title={t('设置新密码')}
      line={t('请输入并确认您的新密码')}
      footer={<TextLink label={t('返回登录')} onPress={() => router.replace('/login')} />}
    >
      <FormCard>
        {status === 'checking' && (
          <View style={styles.checking}>
            <ActivityIndicator color={palette.primary} />
            <Text tone="sub">{t('正在校验重置链接…')}</Text>
          </View>
        )}
        {status === 'invalid' && (
          <CardNotice
            icon="alert-circle-outline"
            tone="danger"
            title={t('链接已失效')}
            text={t('重置链接已过期或无效，请重新获取重置邮件')}
          >
            <Button label={t('重新找回密码')} onPress={() => router.replace('/forgot-password')} />
          </CardNotice>
        )}
        {status === 'ready' && <NewPasswordForm />}
      </FormCard>
    </AccountPage>
  );
}

function NewPasswordForm() {
  const { t } = useSettings();
  const enterApp = useEnterApp();
  const { updatePassword } = useAuth();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const { message, isBusy, run } = useAttempt();

  const save = () =>
    run(async () => {
      if (!password || !confirmation) return t('请输入新密码并确认');
      if (password.length < 6) return t('密码至少 6 位');
      if (password !== confirmation) return t('两次输入的密码不一致');
      const { error } = await updatePassword(password);
      if (error) return error.message || t('重置失败，请重新获取重置邮件');
      enterApp();
    });

  return (
    <>
      <NewPasswordField
        label={t('新密码')}
        placeholder={t('请设置新密码（至少6位）')}
        value={password}
        onChangeText={setPassword}
      />
      <NewPasswordField
        label={t('确认新密码')}
        placeholder={t('请再次输入新密码')}
        value={confirmation}
        onChangeText={setConfirmation}
        onSubmitEditing={save}
      />
      <FormMessage text={message} />
      <Button label={t('确认重置')} busy={isBusy} onPress={save} />
    </>
  );
}

export const ResetPasswordRoute = notOnMirror(ResetPasswordScreen);

const styles = StyleSheet.create({ checking: { alignItems: 'center', gap: 14, paddingVertical: 40 } });
