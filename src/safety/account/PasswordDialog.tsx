import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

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
import { tellFailure } from '../safetyRequests';
import { changePassword, STRENGTH_LEVELS } from './accountSafety';
import { strengthOf } from './passwordStrength';

const BLANK = { current: '', next: '', again: '' };

/** Keeps what was typed when it is closed; only a change that went well empties it. */
export function PasswordDialog({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  const [words, setWords] = useState(BLANK);
  const { current, next, again } = words;
  const fieldOf = (name: keyof typeof BLANK) => ({
    value: words[name],
    onChangeText: (text: string) => setWords({ ...words, [name]: text }),
    secureTextEntry: true,
    autoCapitalize: 'none' as const,
  });

  const submit = async () => {
    const problem =
      !current || !next
        ? t('请填写完整')
        : next.length < 6
          ? t('新密码长度至少为 6 位')
          : next !== again && t('两次输入的新密码不一致');
    if (problem) return showAlert(t('提示'), problem);
    try {
      await changePassword(current, next);
      onClose();
      setWords(BLANK);
      showAlert(t('修改成功'), t('密码已更新，其他设备的登录状态已失效'));
    } catch (error) {
      tellFailure(zh('修改失败'), error, zh('网络异常，请稍后重试'));
    }
  };

  return (
    <Dialog isHeld open={open} label={t('修改密码')} onClose={onClose}>
      <DialogTitle title={t('修改密码')} onClose={onClose} />
      <View style={styles.fields}>
        <TextBox placeholder={t('当前密码')} autoComplete="current-password" {...fieldOf('current')} />
        <TextBox placeholder={t('新密码（至少6位）')} autoComplete="new-password" {...fieldOf('next')} />
        {next !== '' && <StrengthBar password={next} />}
        <TextBox placeholder={t('确认新密码')} autoComplete="new-password" {...fieldOf('again')} />
      </View>
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
        <Button label={t('确认修改')} onPress={submit} />
      </ButtonRow>
    </Dialog>
  );
}

function StrengthBar({ password }: { password: string }) {
  const { palette, t } = useSettings();
  const { label, tone, width } = STRENGTH_LEVELS[strengthOf(password)];
  return (
    <View style={styles.strength}>
      <View style={[styles.track, styles.words, { backgroundColor: palette.primaryLight }]}>
        <View style={[styles.track, { width, backgroundColor: palette[tone] }]} />
      </View>
      <Text size="note" weight="600" tone={tone}>
        {tpl(t, '强度：{v}', { v: t(label) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  strength: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 4 },
  words: { flex: 1 },
  track: { height: 6, borderRadius: 3 },
});
