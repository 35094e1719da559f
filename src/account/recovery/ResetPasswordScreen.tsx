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
import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { openRecovery, type Recovery } from './recoverySession';

const OTHER_ACCOUNT = zh('您现在登录的是另一个账号。继续只会为 {email} 设置新密码，您的登录不变。');

export function ResetPasswordScreen() {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const { user } = useAuth();
  const [recovery, setRecovery] = useState<Recovery | 'checking' | undefined>('checking');
  const [isAgreed, setAgreed] = useState(false);

  useEffect(() => {
    let isOpen = true;
    void openRecovery().then((opened) => {
      if (isOpen) setRecovery(opened);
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
        {recovery === 'checking' ? (
          <View style={styles.checking}>
            <ActivityIndicator color={palette.primary} />
            <Text tone="sub">{t('正在校验重置链接…')}</Text>
          </View>
        ) : !recovery ? (
          <CardNotice
            icon="alert-circle-outline"
            tone="danger"
            title={t('链接已失效')}
            text={t('重置链接已过期或无效，请重新获取重置邮件')}
          >
            <Button label={t('重新找回密码')} onPress={() => router.replace('/forgot-password')} />
          </CardNotice>
        ) : user && user.id !== recovery.userId && !isAgreed ? (
          <CardNotice
            icon="people-outline"
            tone="primary"
            title={t('这是另一个账号的链接')}
            text={tpl(t, OTHER_ACCOUNT, { email: recovery.email })}
          >
            <Button label={t('继续设置新密码')} onPress={() => setAgreed(true)} />
          </CardNotice>
        ) : (
          <NewPasswordForm recovery={recovery} />
        )}
      </FormCard>
    </AccountPage>
  );
}

function NewPasswordForm({ recovery }: { recovery: Recovery }) {
  const { t } = useSettings();
  const enterApp = useEnterApp();
  const router = useSafeRouter();
  const { user, signOut } = useAuth();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const { message, isBusy, run } = useAttempt();

  const save = () =>
    run(async () => {
      if (!password || !confirmation) return t('请输入新密码并确认');
      if (password.length < 6) return t('密码至少 6 位');
      if (password !== confirmation) return t('两次输入的密码不一致');
      const { error } = await recovery.setPassword(password);
      if (error) return error.message || t('重置失败，请重新获取重置邮件');
      // A new password ends all logins of its account, this device's too.
      if (user?.id === recovery.userId) await signOut();
      showToast({ kind: 'success', title: t('新密码已设置'), text: t('请用新密码登录') });
      // Somebody else's login goes on.
      if (user && user.id !== recovery.userId) enterApp();
      else router.replace('/login', { by: 'email' });
    });

  return (
    <>
      <Text tone="sub" style={styles.account}>
        {recovery.email}
      </Text>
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

const styles = StyleSheet.create({
  checking: { alignItems: 'center', gap: 14, paddingVertical: 40 },
  account: { textAlign: 'center' },
});
