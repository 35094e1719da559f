import { requestRecordingPermissionsAsync } from 'expo-audio';
import { Camera } from 'expo-camera';
import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { canOpenSettings } from '@/core/dialogs/tellToAllow';
import { askAlbumPermission, readAlbumPermission } from '@/core/images/album';
import { askPermission, readPermission } from '@/core/notices/systemNotices';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** What a system says of a permission; not each says all of it. */
type Answer = { granted?: boolean; status?: string; canAskAgain?: boolean };

type Item = {
  icon: IconName;
  label: string;
  /** What the app needs it for. */
  usage: string;
  read: () => Promise<Answer>;
  ask: () => Promise<Answer>;
};

export type PermissionKind = 'camera' | 'mic' | 'photos' | 'location' | 'notice';

export type PermissionState = { status: 'granted' | 'denied' | 'undetermined'; canAsk: boolean };

const ofNotices = (answer: Promise<{ granted: boolean; canAsk: boolean }>) =>
  answer.then(({ granted, canAsk }): Answer => ({ granted, canAskAgain: canAsk }));

export const PERMISSION_ITEMS: Record<PermissionKind, Item> = zh({
  camera: {
    icon: 'camera-outline',
    label: '相机',
    usage: '用于扫一扫、拍照识别、头像拍摄',
    read: () => Camera.getCameraPermissionsAsync(),
    ask: () => Camera.requestCameraPermissionsAsync(),
  },
  mic: {
    icon: 'mic-outline',
    label: '麦克风',
    usage: '用于语音输入、语音对话与视频通话',
    // In a browser the audio module asks as soon as it is to say.
    read: () => Camera.getMicrophonePermissionsAsync(),
    ask: () => requestRecordingPermissionsAsync(),
  },
  photos: {
    icon: 'images-outline',
    label: '相册',
    usage: '用于选择图片、保存命息卡与壁纸',
    read: () => readAlbumPermission(),
    ask: () => askAlbumPermission(),
  },
  location: {
    icon: 'location-outline',
    label: '位置',
    usage: '用于地理水土分析、常驻地天气与气运',
    read: () => getForegroundPermissionsAsync(),
    ask: () => requestForegroundPermissionsAsync(),
  },
  notice: {
    icon: 'notifications-outline',
    label: '通知',
    usage: '用于修炼提醒、档案更新与消息推送',
    read: () => ofNotices(readPermission()),
    ask: () => ofNotices(askPermission()),
  },
});

export const PERMISSION_KINDS = Object.keys(PERMISSION_ITEMS) as PermissionKind[];

export function toStatus(answer?: Answer | null): PermissionState {
  const { granted, status, canAskAgain } = answer ?? {};
  // A browser says of every refusal that one may ask again, and then does not.
  const isClosed = status === 'denied' && !canOpenSettings;
  const canAsk = canAskAgain !== false && !isClosed;
  if (granted || status === 'granted') return { status: 'granted', canAsk };
  return { status: canAsk ? 'undetermined' : 'denied', canAsk };
}

export const queryPermission = (kind: PermissionKind): Promise<PermissionState> =>
  PERMISSION_ITEMS[kind].read().then(toStatus, () => ({ status: 'undetermined', canAsk: false }));

export const requestPermission = (kind: PermissionKind): Promise<PermissionState> =>
  PERMISSION_ITEMS[kind].ask().then(toStatus, () => ({ status: 'denied', canAsk: false }));
