import { remindOnce } from '@/core/notices/keptReminders';
import { askPermission } from '@/core/notices/systemNotices';
import { withLimit } from '@/core/notices/whenItRings';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { listTraces, type ConnectorTraceStatus } from './connectorTraces';
import type { ReturnKind } from './returns';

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
  await remindOnce({ title: tg('澄岚提醒'), body: keyword, at: evening.getTime() });
  return withLimit(
    evening.getDate() === now.getDate()
      ? tpl(tg, '已写入系统提醒：今晚 20:00「{keyword}」', { keyword })
      : tpl(tg, '已写入系统提醒：明晚 20:00「{keyword}」', { keyword }),
  );
}

const WEEK_MS = 7 * 86_400_000;

/** Counts what ran within the app: what other apps and the device count cannot be read. */
export async function reportUsage(asked: string): Promise<string> {
  const from = Date.now() - WEEK_MS;
  const week = (await listTraces()).filter(({ at, status }) => at >= from && HAPPENED.includes(status));
  const countOf = (kind: ReturnKind) => week.filter(({ returnKind }) => returnKind === kind).length;
  return tpl(
    tg,
    '已生成本周用度报告（{keyword}）：近 7 天经澄岚执行 {n} 次，其中打开音乐 {play} 次、视频 {watch} 次、购物 {order} 次。在其他应用里用了多久，澄岚读不到',
    {
      keyword: tg(asked || zh('全部连接器')),
      n: week.length,
      play: countOf('play'),
      watch: countOf('watch'),
      order: countOf('order'),
    },
  );
}

const HAPPENED: readonly ConnectorTraceStatus[] = ['launched', 'web', 'done'];

/** How a home's devices are set, by what the user allows to be arranged: to rest, and to be awake. */
const SCENE: readonly { scope: string; rest: string; day: string }[] = zh([
  { scope: 'light', rest: '灯光暖黄低亮', day: '灯光自然明亮' },
  { scope: 'diffuser', rest: '香薰机助眠方', day: '香薰机清新方' },
  { scope: 'speaker', rest: '音箱白噪音', day: '音箱轻音乐' },
  { scope: 'humidifier', rest: '加湿到 50% 左右', day: '加湿到 50% 左右' },
]);

const isTimeToRest = (keyword: string, hour: number) => /睡|眠|休息/.test(keyword) || hour >= 19 || hour < 6;

/** There is nothing yet by which the app could reach a home's devices. */
export async function arrangeScene(asked: string, scopes?: readonly string[]): Promise<string> {
  const time = isTimeToRest(asked, new Date().getHours()) ? 'rest' : 'day';
  const chosen = SCENE.filter(({ scope }) => scopes?.includes(scope) ?? true);
  return tpl(tg, '已编排「{keyword}」场景：{scene}。澄岚还连不上家里的设备，请照此手动调好', {
    keyword: tg(asked),
    scene: chosen.map((device) => tg(device[time])).join(' · '),
  });
}
