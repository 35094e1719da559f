import { showToast, type ToastKind } from '@/core/dialogs/toast';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

type Notice = { kind?: ToastKind; title: string; text?: string; ms: number };

const NOTICES = zh({
  permission: {
    title: '需要蓝牙权限才能测量',
    text: '请在系统设置中允许「澄岚」使用附近的设备权限',
    ms: 6000,
  },
  unlinked: {
    title: '戒指未连接，无法开始测量',
    text: '请确认戒指已佩戴且不在充电，或到设备管理重新连接',
    ms: 5000,
  },
  notStarted: { title: '微体检没有开始', text: '请检查网络后重试', ms: 5000 },
  charging: { title: '戒指正在充电，无法测量', text: '请取下充电器后重新开始', ms: 5000 },
  maybeNotWorn: { kind: 'success', title: '未检测到佩戴，测量数据可能不准确', ms: 4000 },
  notWorn: { title: '未检测到佩戴', text: '请将戒指戴紧、传感器贴合指腹后重试', ms: 5000 },
  weakSignal: {
    title: '信号不稳定，本次采集未出值',
    text: '请将戒指推至指根、保持手部静止，正在自动重试',
    ms: 5000,
  },
  linkLost: {
    title: '戒指连接已断开',
    text: '正在尝试重连；若持续断开，本次数据可能不完整',
    ms: 5000,
  },
  nothingRead: {
    title: '本次未采集到任何实测数据',
    text: '请确认戒指已连接并正确佩戴后重新测量',
    ms: 6000,
  },
  notSent: {
    title: '测量结果没有发出',
    text: '数据已保留，30 分钟内再点「开始测量」可继续并重新提交',
    ms: 6000,
  },
} as const) satisfies Record<string, Notice>;

export type CheckupNotice = keyof typeof NOTICES;

export function tellCheckup(notice: CheckupNotice): void {
  const { kind = 'error', title, text, ms }: Notice = NOTICES[notice];
  showToast({ kind, title: tg(title), text: text && tg(text), durationMs: ms });
}
