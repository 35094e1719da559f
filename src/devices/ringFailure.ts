import { zh } from '@/i18n/zh';

const TEXTS = zh({
  off: '手机蓝牙未开启，请在系统设置中开启后重试',
  permission: '未获得蓝牙与定位权限，无法搜索戒指，请在系统设置中授权后重试',
  sdk: '戒指服务初始化失败，请重启应用后重试',
});

/** A failed call of the ring in words for its wearer; without any of its own, the caller's. */
export function ringFailureText(error: unknown, otherwise: string): string {
  const { code = '', message = '' } = (error ?? {}) as { code?: string; message?: string };
  const told = `${code} ${message}`;
  if (told.includes('ERR_RING_PERMISSION')) return TEXTS.permission;
  if (/ERR_BLUETOOTH_OFF|蓝牙/.test(told)) return TEXTS.off;
  if (told.includes('SDK')) return TEXTS.sdk;
  // Codes and the queue's own notes tell a wearer nothing.
  const words = message.replace(/^ERR_\w+:?\s*/, '');
  return words && !words.startsWith('[') ? words : otherwise;
}
