import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Announced } from '@/core/screen/Announced';
import { useAuth } from '@/core/session/AuthProvider';
import { tg } from '@/i18n/translate';
import { tpl } from '@/i18n/tpl';

import type { ArchiveUnlockMode } from './archiveLockStore';
import { GesturePad } from './GesturePad';
import { checkGesture, type Gesture } from './gesturePassword';

export const canCheckFingerprint = async (): Promise<boolean> =>
  (await hasHardwareAsync()) && (await isEnrolledAsync());

type UnlockCheckProps = { mode: Exclude<ArchiveUnlockMode, 'none'>; onPassed: () => void };

/** Asks whoever holds the device to show that the archive is theirs. */
export const UnlockCheck = ({ mode, onPassed }: UnlockCheckProps) =>
  mode === 'gesture' ? <GestureCheck onPassed={onPassed} /> : <FingerprintCheck onPassed={onPassed} />;

function GestureCheck({ onPassed }: { onPassed: () => void }) {
  const { t } = useSettings();
  const { user } = useAuth();
  const [complaint, setComplaint] = useState('');
  const check = async (gesture: Gesture) => {
    const { isRight, waitMs } = await checkGesture(user?.id ?? '', gesture, Date.now());
    if (isRight) return onPassed();
    setComplaint(
      waitMs
        ? tpl(tg, '错误次数较多，请 {n} 秒后再试', { n: Math.ceil(waitMs / 1000) })
        : tg('手势不正确，请重试'),
    );
  };
  return (
    <View style={styles.check}>
      <Announced isStanding size="body" tone={complaint ? 'danger' : 'sub'}>
        {complaint || t('请绘制手势密码')}
      </Announced>
      <GesturePad label={t('手势密码')} onDrawn={check} />
    </View>
  );
}

const passesFingerprint = async (): Promise<boolean> => {
  const { success } = await authenticateAsync({
    promptMessage: tg('验证指纹查看健康档案'),
    cancelLabel: tg('取消'),
    disableDeviceFallback: true,
  });
  return success;
};

function FingerprintCheck({ onPassed }: { onPassed: () => void }) {
  const { t } = useSettings();
  const [isRefused, setRefused] = useState(false);
  const ask = () =>
    void passesFingerprint()
      .catch(() => false)
      .then((isPassed) => (isPassed ? onPassed() : setRefused(true)));
  const askAtOnce = useEffectEvent(ask);
  useEffect(() => askAtOnce(), []);
  return (
    <View style={styles.check}>
      <Announced isStanding size="body" tone="sub">
        {t(isRefused ? '未通过指纹验证' : '请验证指纹')}
      </Announced>
      <Button icon="finger-print" label={t('验证指纹')} onPress={ask} />
    </View>
  );
}

const styles = StyleSheet.create({ check: { alignItems: 'center', gap: 20, paddingVertical: 12 } });
