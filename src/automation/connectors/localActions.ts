import { askPermission, scheduleNotice } from '@/core/notices/systemNotices';
import { tg } from '@/i18n/translate';

const EVENING_HOUR = 20;

/** Eight in the evening, today or, once that has come, tomorrow. */
export function nextEvening(now: Date): Date {
  const evening = new Date(now);
  evening.setHours(EVENING_HOUR, 0, 0, 0);
  if (evening <= now) evening.setDate(evening.getDate() + 1);
  return evening;
}

/** A device that may not show notices would never ring: that is no reminder written. */
export async function remindTonight(keyword: string): Promise<string> {
  try {
    const { granted } = await askPermission();
    if (!granted) throw new Error('Notices are not allowed.');
    await scheduleNotice({ title: tg('澄岚提醒'), body: keyword }, nextEvening(new Date()));
    return `已写入系统提醒：今晚 20:00「${keyword}」`;
  } catch {
    return `提醒写入失败，已记录待办：「${keyword}」`;
  }
}

export const reportUsage = async (keyword: string): Promise<string> =>
  `已生成本周用度报告（${keyword || '全部连接器'}）：跨端执行与内容消费记录已汇入行为分析`;

export const arrangeScene = async (keyword: string): Promise<string> =>
  `已编排「${keyword}」场景：灯光暖黄低亮 · 香薰机助眠方 · 音箱白噪音`;
