import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AccountPage } from '@/account/page/AccountPage';
import { AppLogo } from '@/account/page/AppLogo';
import { CodeField, EmailField, NewPasswordField, PhoneField } from '@/account/page/CredentialFields';
import { FormCard } from '@/account/page/FormCard';
import { notOnMirror } from '@/account/page/notOnMirror';
import { TextLink } from '@/core/screen/TextLink';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { FieldHandle } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { CodeButton } from './CodeButton';
import { PointsInviteField, RegisterInviteField } from './InviteFields';
import { ModeTabs } from './ModeTabs';
import { registerByEmail, registerByPhone, requestRegisterCode } from './registerFlow';
import { SubmitPart } from './SubmitPart';
import { useAccountForm } from './useAccountForm';

export function RegisterScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const page = useAccountForm();
  const phoneField = useRef<FieldHandle>(null);
  const { form, change } = page;

  return (
    <AccountPage
      sign={<AppLogo />}
      title={t('创建账号')}
      line={t('开启您的澄岚生命之旅')}
      footer={
        <>
          <Text size="body" tone="sub">
            {t('已有账号？')}
          </Text>
          <TextLink label={t('立即登录')} onPress={router.to('/login')} />
        </>
      }
    >
      <FormCard>
        <RegisterInviteField
          placeholder={t('例如「澄岚问道」，请输入四个汉字')}
          value={form.registerInvite}
          onChangeText={(registerInvite) => change({ registerInvite })}
          maxLength={20}
          hint={[
            t('官方发放的邀请码通常为四个汉字（如「澄岚问道」），请按收到的内容原样填写，不含空格与标点'),
            t('已有账号无需邀请码，可直接返回登录'),
          ].join('\n')}
        />
        <ModeTabs
          labels={{ phone: t('手机号注册'), email: t('邮箱注册') }}
          mode={form.mode}
          onChange={page.switchMode}
        />
        {form.mode === 'phone' ? (
          <>
            <View style={styles.phone}>
              <Text size="heading" tone="sub" style={styles.country}>
                +86
              </Text>
              <View style={styles.number}>
                <PhoneField ref={phoneField} value={form.phone} onChangeText={(phone) => change({ phone })} />
              </View>
            </View>
            <CodeField
              isAwaited={form.isCodeSent}
              placeholder={form.isCodeSent ? t('请输入验证码') : t('请先获取验证码')}
              value={form.code}
              onChangeText={(code) => change({ code })}
              maxLength={6}
              right={
                <CodeButton
                  label={form.isCodeSent ? t('重新获取') : t('获取验证码')}
                  secondsLeft={page.secondsLeft}
                  isBusy={page.isBusy}
                  onPress={() => page.requestCode(requestRegisterCode, phoneField)}
                />
              }
            />
          </>
        ) : (
          <>
            <EmailField
              placeholder={t('请输入邮箱')}
              value={form.email}
              onChangeText={(email) => change({ email })}
            />
            <NewPasswordField
              label={t('密码')}
              placeholder={t('请设置密码（至少6位）')}
              value={form.password}
              onChangeText={(password) => change({ password })}
            />
            <NewPasswordField
              label={t('确认密码')}
              placeholder={t('请再次输入密码')}
              value={form.confirmation}
              onChangeText={(confirmation) => change({ confirmation })}
            />
          </>
        )}
        <PointsInviteField
          label={t('vizi邀请码')}
          value={form.pointsInvite}
          onChangeText={(pointsInvite) => change({ pointsInvite })}
        />
        {form.mode === 'phone' ? (
          <SubmitPart page={page} label={t('注册并登录')} onPress={() => page.submit(registerByPhone)} />
        ) : (
          <SubmitPart page={page} label={t('立即注册')} onPress={() => page.submit(registerByEmail)} />
        )}
      </FormCard>
    </AccountPage>
  );
}

export const RegisterRoute = notOnMirror(RegisterScreen);

const styles = StyleSheet.create({
  phone: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  country: { lineHeight: 50 },
  number: { flex: 1 },
});
