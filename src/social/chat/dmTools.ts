import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

import { findMe } from '@/core/devices/whereabouts';
import { showAlert } from '@/core/dialogs/showAlert';
import { tellToAllow } from '@/core/dialogs/tellToAllow';
import { mayUseCamera } from '@/core/images/mayUseCamera';
import { readablePictures } from '@/core/images/readablePictures';
import { MOST_MB } from '@/core/requests/uploadLimits';
import type { IconName } from '@/core/screen/Icon';
import { overApp } from '@/core/screen/layers/overApp';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import type { Sending } from './useSending';

export const DM_QUICK_PHRASES = zh([
  '早上好 🙏',
  '比心 🫶',
  '赞 👍',
  '捂脸 😊',
  '玫瑰 🌹',
  '加油 💪',
  '晚安 🌙',
  '抱拳 🙌',
]);

export const DM_EMOJIS =
  '🌿 🍵 ☯️ 🧘 🌙 ☀️ 🔥 💧 🍂 ❄️ 🌸 🪷 ⛰️ 🌊 ✨ 🙏 😌 🥰 🤔 😴 💪 🫶 👍 🙌 😅 🥲 😄 🤗 🫡 ✍️'.split(' ');

export const DM_TOOLS = [
  { key: 'album', label: zh('相册'), icon: 'images-outline' },
  { key: 'camera', label: zh('拍摄'), icon: 'camera-outline' },
  { key: 'location', label: zh('位置'), icon: 'location-outline' },
  { key: 'file', label: zh('文件'), icon: 'document-outline' },
  { key: 'emoji', label: zh('表情'), icon: 'happy-outline' },
  { key: 'ai', label: zh('AI辅助'), icon: 'sparkles-outline' },
  { key: 'art', label: zh('AI画图'), icon: 'color-palette-outline' },
] as const satisfies readonly { key: string; label: string; icon: IconName }[];

export type DmToolKey = (typeof DM_TOOLS)[number]['key'];

const PHOTO: ImagePickerOptions = { mediaTypes: 'images', quality: 0.8 };

/** `close` puts the tools away: whoever takes no picture may want another tool. */
type SendingTool = (sending: Sending, close: () => void) => Promise<void>;

const sendPicture = async (
  [picture]: ImagePickerAsset[],
  ...[{ sendMedia }, close]: Parameters<SendingTool>
) => {
  if (!picture) return;
  close();
  await sendMedia({ uri: picture.uri, kind: 'image', draft: { msgType: 'image' } });
};

/** The tools that lead out of the chat and come back with something to send. */
export const SENDING_TOOLS: Partial<Record<DmToolKey, SendingTool>> = {
  async album(...tool) {
    const picker = await import('expo-image-picker');
    await sendPicture(await readablePictures(() => picker.launchImageLibraryAsync(PHOTO)), ...tool);
  },

  async camera(...tool) {
    if (!(await mayUseCamera())) return tellToAllow(tg('需要相机权限'), tg('用于拍摄要发送的图片'));
    const picker = await import('expo-image-picker');
    await sendPicture(await readablePictures(() => picker.launchCameraAsync(PHOTO)), ...tool);
  },

  async location({ send }, close) {
    close();
    const Location = await import('expo-location');
    try {
      if (!(await Location.requestForegroundPermissionsAsync()).granted)
        return tellToAllow(tg('需要位置权限'), tg('用于发送当前位置'));
      const coords = await findMe();
      const { latitude, longitude } = coords;
      // A place without a name is still one.
      const [address] = await Location.reverseGeocodeAsync(coords).catch(() => []);
      const placeName = [address?.city, address?.district, address?.street].filter(Boolean).join('·');
      await send({ msgType: 'location', latitude, longitude, placeName: placeName || undefined });
    } catch {
      showAlert(tg('定位失败'), tg('请检查定位服务后重试'));
    }
  },

  async file({ sendMedia }, close) {
    close();
    try {
      const { getDocumentAsync } = await import('expo-document-picker');
      const [file] = (await overApp(() => getDocumentAsync({ copyToCacheDirectory: true }))).assets ?? [];
      if (!file) return;
      const { name, size = 0 } = file;
      const most = MOST_MB.document;
      if (size > most * 1024 * 1024) {
        return showAlert(tg('文件过大'), tpl(tg, '请选择 {most} MB 以内的文件', { most }));
      }
      // A browser's addresses say nothing of the file.
      const uri = file.uri.startsWith('blob:') ? `${file.uri}#${encodeURIComponent(name)}` : file.uri;
      await sendMedia({ uri, kind: 'file', draft: { msgType: 'file', fileName: name, fileSize: size } });
    } catch {
      showAlert(tg('选择文件失败'), tg('请稍后重试'));
    }
  },
};
