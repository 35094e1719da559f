import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** What comes back to the app after an action elsewhere. */
export type ReturnKind = 'order' | 'play' | 'watch' | 'reminder' | 'usage' | 'scene' | 'none';

export const RETURN_KIND_LABEL: Record<ReturnKind, string> = zh({
  order: '订单回传',
  play: '播放记录回传',
  watch: '观看记录回传',
  reminder: '提醒回执',
  usage: '用度报告',
  scene: '场景执行回执',
  none: '不回传',
});

/** What is kept of a return. */
export function returnSummary(kind: ReturnKind, asked: string): string {
  const keyword = tg(asked || zh('推荐内容'));
  switch (kind) {
    case 'play':
      return tpl(tg, '已在音乐 APP 播放「{keyword}」，播放记录回传情志日志', { keyword });
    case 'watch':
      return tpl(tg, '已观看「{keyword}」，观看记录回传行为日志', { keyword });
    case 'reminder':
      return tpl(tg, '系统提醒已生效：「{keyword}」', { keyword });
    case 'usage':
      return tg('用度报告已生成并汇入行为分析');
    case 'scene':
      return tpl(tg, '场景已执行：「{keyword}」', { keyword });
    default:
      return '';
  }
}
