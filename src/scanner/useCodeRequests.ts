import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer, isRefused } from '@/core/requests/callServer';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { tpl } from '@/i18n/tpl';

const SHOWN = 50;

/** What the code on a device says of it. */
type DeviceQrPayload = { name?: unknown; category?: unknown; brand?: unknown; model?: unknown };

type Joined = { inviterName?: string; already?: boolean } | null;

/** What a code asks of the service, once the user has agreed. `onDone` comes with the last word of each. */
export function useCodeRequests(onDone: () => void) {
  const { t } = useSettings();
  const [isJoining, setIsJoining] = useState(false);

  const tell = (title: string, text: string) =>
    showAlert(title, text, [{ text: t('好的'), onPress: onDone }]);
  const ask = (title: string, text: string, agree: string, run: () => Promise<void>) =>
    showAlert(title, text, [
      { text: t('取消'), style: 'cancel', onPress: onDone },
      { text: agree, onPress: () => void run() },
    ]);

  const handleQrLogin = async (qrCode: string) => {
    try {
      await callServer('/auth/qr-login', { body: { qrCode } });
      tell(t('登录成功'), t('已成功登录网页版'));
    } catch (error) {
      if (isRefused(error)) tell(t('登录失败'), error.reason ?? t('二维码无效或已过期'));
      else tell(t('错误'), t('网络请求失败'));
    }
  };

  const handleAddDevice = async (text: string) => {
    const device = deviceIn(text);
    if (!device) return tell(t('错误'), t('设备添加失败'));
    const name = textOf(device.name) || t('智能设备');
    const body = {
      name,
      category: textOf(device.category) || 'third_party',
      brand: textOf(device.brand),
      model: textOf(device.model),
      status: 'connected',
    };
    try {
      await callServer('/devices', { body });
      tell(t('添加成功'), tpl(t, '设备"{name}"已添加', { name }));
    } catch (error) {
      if (isRefused(error)) tell(t('添加失败'), error.reason ?? t('设备添加失败'));
      else tell(t('错误'), t('设备添加失败'));
    }
  };

  return {
    isJoining,
    askToSignInOnWeb: (code: string) =>
      ask(
        t('扫码登录'),
        tpl(t, '确认使用此二维码登录网页版？\n\n{v}...', { v: code.slice(0, SHOWN) }),
        t('确认登录'),
        () => handleQrLogin(code),
      ),
    askToAddDevice: (code: string) =>
      ask(
        t('添加设备'),
        tpl(t, '发现智能设备，是否添加？\n\n{v}...', { v: code.slice(0, SHOWN) }),
        t('添加设备'),
        () => handleAddDevice(code),
      ),
    /** Joins somebody's family; `onAnswered` comes before anything is said of it. */
    async handleFamilyInvite(inviterUserId: string, relation: string, onAnswered: () => void) {
      if (isJoining) return;
      setIsJoining(true);
      const body = { inviterUserId, relation };
      const answer = await callServer<Joined>('/life-archive/family/accept-invite', { body }).catch(
        (error: unknown) => ({ failure: (isRefused(error) && error.reason) || t('网络异常，请稍后重试') }),
      );
      setIsJoining(false);
      onAnswered();
      if (answer && 'failure' in answer) return tell(t('加入失败'), answer.failure);
      const name = answer?.inviterName?.trim();
      tell(
        answer?.already ? t('您已在该家庭档案中') : t('加入成功'),
        name
          ? tpl(
              t,
              '已加入 {name} 的家庭健康档案。您的生日与健康数据默认不共享，可在「生命档案 → 授权管理」中自行开启。',
              { name },
            )
          : t(
              '已加入对方的家庭健康档案。您的生日与健康数据默认不共享，可在「生命档案 → 授权管理」中自行开启。',
            ),
      );
    },
  };
}

/** Undefined for a text that is no such record. */
function deviceIn(text: string): DeviceQrPayload | undefined {
  try {
    const device: unknown = JSON.parse(text);
    return device === null ? undefined : fieldsOf(device);
  } catch {
    return undefined;
  }
}
