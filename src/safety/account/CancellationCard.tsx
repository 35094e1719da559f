import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { DialogTitle } from '../parts/DialogTitle';
import { SafetyCard } from '../parts/SafetyCard';
import { tellFailure } from '../safetyRequests';
import { askToCancel, withdrawCancellation, type SafetyAccountInfo } from './accountSafety';

const DAY_MS = 86_400_000;

const daysUntil = (time: string) => Math.max(0, Math.ceil((Date.parse(time) - Date.now()) / DAY_MS));

/** The way to leave for good, and for seven days the way back. */
export function CancellationCard({ info }: { info: SafetyAccountInfo }) {
  const { t } = useSettings();
  const [isAsking, setIsAsking] = useState(false);
  const { cancelRequest } = info;

  const withdraw = () =>
    withdrawCancellation().then(
      () => showAlert(t('已撤回'), t('注销申请已撤回，账号恢复正常')),
      (error) => tellFailure(zh('操作失败'), error),
    );
  const askToWithdraw = () =>
    showAlert(t('撤回注销申请'), t('撤回后账号将恢复正常使用'), [
      { text: t('再想想'), style: 'cancel' },
      { text: t('确认撤回'), onPress: () => void withdraw() },
    ]);

  return (
    <SafetyCard icon="warning-outline" tone="danger" title={t('账号注销')}>
      {cancelRequest ? (
        <>
          <Text size="body">
            {tpl(t, '注销冷静期中（剩余 {n} 天），将于 {day} 后正式注销', {
              n: daysUntil(cancelRequest.effectiveAt),
              day: cancelRequest.effectiveAt.slice(0, 10),
            })}
          </Text>
          <Button label={t('撤回注销申请')} onPress={askToWithdraw} />
        </>
      ) : (
        <>
          <Text size="body" tone="sub">
            {t('注销后所有数据将被清除，不可恢复；提交后进入 7 天冷静期，可随时撤回')}
          </Text>
          <Button kind="danger" label={t('申请注销账号')} onPress={() => setIsAsking(true)} />
        </>
      )}
      <CancellationDialog open={isAsking} hasEmail={info.emailBound} onClose={() => setIsAsking(false)} />
    </SafetyCard>
  );
}

type CancellationDialogProps = { open: boolean; hasEmail: boolean; onClose: () => void };

function CancellationDialog({ open, hasEmail, onClose }: CancellationDialogProps) {
  const { t } = useSettings();
  const [password, setPassword] = useState('');

  const submit = async () => {
    if (hasEmail && !password) return showAlert(t('身份验证'), t('请输入登录密码以验证身份'));
    try {
      const refusal = await askToCancel(hasEmail ? password : undefined);
      if (refusal) return showAlert(t('验证失败'), t(refusal));
      onClose();
      setPassword('');
      showAlert(t('申请已提交'), t('账号进入 7 天注销冷静期，期间可随时撤回；冷静期内登录将自动取消注销'));
    } catch (error) {
      tellFailure(zh('提交失败'), error, zh('网络异常，请稍后重试'));
    }
  };

  return (
    <Dialog isHeld open={open} label={t('确认注销账号？')} onClose={onClose}>
      <DialogTitle isDanger title={t('确认注销账号？')} onClose={onClose} />
      <Text size="body" tone="sub">
        {t(
          '注销后生命档案、健康记录、福气等所有数据将被清除且不可恢复。提交后进入 7 天冷静期，期间可随时撤回。',
        )}
      </Text>
      <Text size="body" tone="sub">
        {t('您发给别人的私信会留在对方那里，署名「对方已注销」；您的动态和评论会删除。')}
      </Text>
      {hasEmail && (
        <TextBox
          secureTextEntry
          autoCapitalize="none"
          autoComplete="current-password"
          placeholder={t('输入登录密码验证身份')}
          value={password}
          onChangeText={setPassword}
        />
      )}
      <ButtonRow>
        <Button kind="quiet" label={t('再想想')} onPress={onClose} />
        <Button kind="danger" label={t('确认注销')} onPress={submit} />
      </ButtonRow>
    </Dialog>
  );
}
