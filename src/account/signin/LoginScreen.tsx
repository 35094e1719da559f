import { useRef } from 'react';

import { AccountPage } from '@/account/page/AccountPage';
import { AppLogo } from '@/account/page/AppLogo';
import { CodeField, EmailField, PhoneField } from '@/account/page/CredentialFields';
import { FormCard } from '@/account/page/FormCard';
import { notOnMirror } from '@/account/page/notOnMirror';
import { useEvery } from '@/core/screen/presence/useEvery';
import { TextLink } from '@/core/screen/TextLink';
import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import type { FieldHandle } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Field } from '@/core/form/Field';
import { Text } from '@/core/screen/Text';

import { CodeButton } from './CodeButton';
import { PointsInviteField, RegisterInviteField } from './InviteFields';
import { loginByEmail, loginByPhone, requestLoginCode } from './loginFlow';
import { ModeTabs } from './ModeTabs';
import { SubmitPart } from './SubmitPart';
import { useAccountForm } from './useAccountForm';

/** Without an answer nobody knows whether new accounts are taken. */
const LOOK_AGAIN_MS = 5000;

export function LoginScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { hasCome, flag, refresh } = useRemoteConfig();
  useEvery(LOOK_AGAIN_MS, () => void refresh(), !hasCome);
  const page = useAccountForm();
  const phoneField = useRef<FieldHandle>(null);
  const { form, change } = page;

  const submit = () => page.submit(form.mode === 'phone' ? loginByPhone : loginByEmail);

  return (
    <AccountPage
      sign={<AppLogo />}
      title={t('澄岚')}
      line={t('澄岚，见心见世界')}
      footer={
        hasCome && (
          <>
            <Text size="body" tone="sub">
              {t('还没有账号？')}
            </Text>
            {flag('SIGNUP_ENABLED') ? (
              <TextLink label={t('立即注册')} onPress={router.to('/register')} />
            ) : (
              <Text size="body" tone="sub">
                {t('当前未开放注册')}
              </Text>
            )}
          </>
        )
      }
    >
      <ModeTabs
        labels={{ phone: t('手机号登录'), email: t('邮箱登录') }}
        mode={form.mode}
        onChange={(mode) => page.switchMode(mode, { code: '', isCodeSent: false, createsAccount: false })}
      />
      <FormCard>
        {form.mode === 'phone' ? (
          <>
            <PhoneField
              ref={phoneField}
              value={form.phone}
              onChangeText={(phone) => change({ phone })}
              readOnly={form.isCodeSent}
            />
            <CodeField
              isAwaited={form.isCodeSent}
              placeholder={t('请输入验证码')}
              value={form.code}
              onChangeText={(code) => change({ code })}
              onSubmitEditing={submit}
              right={
                <CodeButton
                  label={form.isCodeSent ? t('重新发送') : t('获取验证码')}
                  secondsLeft={page.secondsLeft}
                  isBusy={page.isBusy}
                  onPress={() => page.requestCode(requestLoginCode, phoneField)}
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
            <Field
              label={t('密码')}
              aside={
                <TextLink size="detail" label={t('忘记密码？')} onPress={router.to('/forgot-password')} />
              }
              placeholder={t('请输入密码')}
              value={form.password}
              onChangeText={(password) => change({ password })}
              secureTextEntry
              autoComplete="current-password"
              textContentType="password"
              onSubmitEditing={submit}
            />
          </>
        )}
        {form.createsAccount && (
          <RegisterInviteField
            placeholder={t('请输入注册邀请码（四个汉字，如「澄岚问道」）')}
            value={form.registerInvite}
            onChangeText={(registerInvite) => change({ registerInvite })}
            maxLength={12}
            hint={t(
              form.mode === 'phone'
                ? '新用户注册必填；填好后点上方「获取验证码」完成建号'
                : '官方发放的邀请码通常为四个汉字（如「澄岚问道」），请按收到的内容原样填写，不含空格与标点',
            )}
          />
        )}
        {form.asksPointsInvite && (
          <PointsInviteField
            label={t('邀请码')}
            value={form.pointsInvite}
            onChangeText={(pointsInvite) => change({ pointsInvite })}
          />
        )}
        <SubmitPart page={page} label={t('登 录')} onPress={submit} />
      </FormCard>
    </AccountPage>
  );
}

export const LoginRoute = notOnMirror(LoginScreen);
