import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { SafetyCard, StateBadge } from '../parts/SafetyCard';
import { SafetyPage } from '../parts/SafetyPage';
import { resendConfirmation, SAFETY_ACCOUNT, STRENGTH_LEVELS, type SafetyAccountInfo } from './accountSafety';
import { CancellationCard } from './CancellationCard';
import { PasswordDialog } from './PasswordDialog';
import { PhoneDialog } from './PhoneDialog';

export function SafetyAccountScreen() {
  const account = useResource(SAFETY_ACCOUNT);
  const [isChangingPassword, setIsChangingPassword] = useState(false);
  return (
    <SafetyPage
      title={zh('账号与安全')}
      over={<PasswordDialog open={isChangingPassword} onClose={() => setIsChangingPassword(false)} />}
    >
      <Loaded resource={account}>
        {(info) => (
          <>
            <PhoneCard info={info} />
            <EmailCard info={info} />
            <PasswordCard info={info} onChange={() => setIsChangingPassword(true)} />
            <SecondFactorCard />
            <CancellationCard info={info} />
          </>
        )}
      </Loaded>
    </SafetyPage>
  );
}

type CardProps = { info: SafetyAccountInfo };

function PhoneCard({ info: { phoneBound, phone = '' } }: CardProps) {
  const { t } = useSettings();
  const [isChanging, setIsChanging] = useState(false);
  return (
    <SafetyCard
      icon="call-outline"
      title={t('手机号')}
      badge={phoneBound && <StateBadge tone="safe" icon="checkmark" text={t('已验证')} />}
    >
      <Text size="body" tone="sub">
        {phoneBound ? tpl(t, '已绑定：{v}', { v: phone }) : t('未绑定手机号，绑定后可使用验证码快捷登录')}
      </Text>
      <Button label={phoneBound ? t('更换手机号') : t('绑定手机号')} onPress={() => setIsChanging(true)} />
      <PhoneDialog open={isChanging} onClose={() => setIsChanging(false)} />
    </SafetyCard>
  );
}

function EmailCard({ info: { emailBound, email = '', emailVerified } }: CardProps) {
  const { t } = useSettings();
  const resend = () =>
    resendConfirmation().then(
      () => showAlert(t('已发送'), t('验证邮件已发送至您的邮箱，请查收并点击验证链接')),
      () => showAlert(t('发送失败'), t('请稍后重试')),
    );
  const badge = emailVerified ? (
    <StateBadge tone="safe" icon="checkmark" text={t('已验证')} />
  ) : (
    <StateBadge tone="warning" icon="time-outline" text={t('未验证')} />
  );
  return (
    <SafetyCard icon="mail-outline" title={t('邮箱')} badge={emailBound && badge}>
      <Text size="body" tone="sub">
        {emailBound ? tpl(t, '已绑定：{v}', { v: email }) : t('这个账号用手机号登录，没有邮箱')}
      </Text>
      {emailBound && !emailVerified && <Button label={t('发送验证邮件')} onPress={resend} />}
    </SafetyCard>
  );
}

function PasswordCard({ info, onChange }: CardProps & { onChange: () => void }) {
  const { t } = useSettings();
  const { emailBound, passwordStrength, passwordChangedAt } = info;
  const level = passwordStrength && STRENGTH_LEVELS[passwordStrength];
  return (
    <SafetyCard
      icon="key-outline"
      title={t('密码')}
      badge={level && <StateBadge tone={level.tone} text={tpl(t, '强度：{v}', { v: t(level.label) })} />}
    >
      <Text size="body" tone="sub">
        {emailBound
          ? tpl(t, '最后修改：{v}', { v: passwordChangedAt?.slice(0, 10) || '—' })
          : t('当前账号用手机验证码登录，没有密码可修改')}
      </Text>
      {emailBound && <Button label={t('修改密码')} onPress={onChange} />}
    </SafetyCard>
  );
}

/** It is still to come, and says so. */
function SecondFactorCard() {
  const { t } = useSettings();
  return (
    <SafetyCard
      icon="shield-outline"
      title={t('双重验证')}
      badge={<StateBadge tone="primary" text={t('敬请期待')} />}
    >
      <Text size="body" tone="sub">
        {t('开启后，登录需输入短信验证码，账号更安全')}
      </Text>
      <Button
        kind="quiet"
        label={t('开启双重验证')}
        onPress={() => showAlert(t('敬请期待'), t('双重验证还没有开放'))}
      />
    </SafetyCard>
  );
}
