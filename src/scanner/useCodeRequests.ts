import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { callServer, isRefused, reasonOf } from '@/core/requests/callServer';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { markStale } from '@/core/requests/resource';
import { waitingWords } from '@/family/joining/familyRequests';
import { tpl } from '@/i18n/tpl';

const SHOWN = 50;

/** What the code on a device says of it. */
type DeviceQrPayload = { name?: unknown; category?: unknown; brand?: unknown; model?: unknown };

const LOOK = '/life-archive/family/invitation/look';

export type Invitation = { code: string; inviterName: string };

type Joined = {
  inviterId?: string;
  inviterName?: string;
  already?: boolean;
  isWaiting?: boolean;
  /** Who is asked for a child, by their names. */
  asked?: readonly string[];
} | null;

/** What a code asks of the service, once the user has agreed. `onDone` comes with the last word of each. */
export function useCodeRequests(onDone: () => void) {
  const { t } = useSettings();
  const router = useSafeRouter();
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

  /** The invitation has asked for it in the inviter's name. */
  const addToAlerts = (userId: string, nickname: string) =>
    callServer('/vital-alerts/recipients', { body: { userId, nickname } }).then(
      () => markStale(['vital-alert']),
      (error) => showAlert(t('提示'), reasonOf(error, t('没有设置成功，可以在「健康预警」里添加接收人'))),
    );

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
    /** Whose family a code opens; undefined once it has been said why it opens none. */
    async familyBehind(code: string): Promise<Invitation | undefined> {
      try {
        const { inviterName } = await callServer<{ inviterName: string }>(LOOK, { body: { code } });
        return { code, inviterName: inviterName.trim() || t('邀请人') };
      } catch (error) {
        tell(t('加入失败'), (isRefused(error) && error.reason) || t('网络异常，请稍后重试'));
        return undefined;
      }
    },
    /** Joins somebody's family; `onAnswered` comes before anything is said of it. */
    async handleFamilyInvite(inviterUserId: string, relation: string, onAnswered: () => void) {
      if (isJoining) return;
      setIsJoining(true);
      const body = { inviterUserId, relation, mayWait: true };
      const answer = await callServer<Joined>('/life-archive/family/accept-invite', { body }).catch(
        (error: unknown) => ({ failure: (isRefused(error) && error.reason) || t('网络异常，请稍后重试') }),
      );
      setIsJoining(false);
      onAnswered();
      if (answer && 'failure' in answer) return tell(t('加入失败'), answer.failure);
      const asked = answer?.asked ?? [];
      if (answer?.isWaiting) return tell(t('等孩子的家人同意'), waitingWords(t, asked));
      const name = answer?.inviterName?.trim() || t('邀请人');
      const tellOfData = () => {
        if (asked.length) showAlert(t('等孩子的家人同意'), waitingWords(t, asked));
        showAlert(
          answer?.already ? t('您已在该家庭档案中') : t('加入成功'),
          tpl(
            t,
            '您在{name}的家庭里。家人能看到您的哪些健康数据，由「数据与隐私」里的「家庭成员数据权限」决定。',
            { name },
          ),
          [
            { text: t('好的'), style: 'cancel', onPress: onDone },
            { text: t('去设置'), onPress: () => router.push('/safety-privacy') },
          ],
        );
      };
      const inviterId = answer?.inviterId;
      if (!inviterId || answer.already) return tellOfData();
      showAlert(
        tpl(t, '身体异常时也告诉{name}吗？', { name }),
        t(
          '戒指测到异常读数时，会发给对方。只在双方都打开澄岚时提醒，夜里和锁屏时不会。随时可以在「健康预警」里改变。',
        ),
        [
          { text: t('暂不'), style: 'cancel', onPress: tellOfData },
          { text: t('告诉 TA'), onPress: () => void addToAlerts(inviterId, name).then(tellOfData) },
        ],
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
