import { askPermission, scheduleNotice } from '@/core/notices/systemNotices';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

const EVENING_HOUR = 20;

/** Eight in the evening, today or, once that has come, tomorrow. */
export function nextEvening(now: Date): Date {
  const evening = new Date(now);
  evening.setHours(EVENING_HOUR, 0, 0, 0);
  if (evening <= now) evening.setDate(evening.getDate() + 1);
  return evening;
}

/** Sets a reminder and tells when it rings; a device that may not show notices would never ring. */
export async function remindTonight(asked: string): Promise<string> {
  const keyword = tg(asked);
  const { granted } = await askPermission();
  if (!granted) throw new Error(zh('通知没有打开，提醒不会响。请先允许澄岚发送通知'));
  const now = new Date();
  const evening = nextEvening(now);
  await scheduleNotice({ title: tg('澄岚提醒'), body: keyword }, evening);
  return evening.getDate() === now.getDate()
    ? tpl(tg, '已写入系统提醒：今晚 20:00「{keyword}」', { keyword })
    : tpl(tg, '已写入系统提醒：明晚 20:00「{keyword}」', { keyword });
}

/** Nobody counts yet what was watched and bought elsewhere. */
export async function reportUsage(): Promise<string> {
  throw new Error(zh('还读不到各个平台的使用记录，这次没有生成报告'));
}

/** There is nothing yet by which the app could reach a home's devices. */
export async function arrangeScene(): Promise<string> {
  throw new Error(
    zh('还连不上家里的设备，这次没有执行。可以照着开：灯光暖黄低亮 · 香薰机助眠方 · 音箱白噪音'),
  );
}
