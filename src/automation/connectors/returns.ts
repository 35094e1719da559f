import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

/** What comes back to the app after an action, here or elsewhere. */
export type ReturnKind = 'order' | 'play' | 'watch' | 'reminder' | 'usage' | 'scene' | 'none';

export const RETURN_KIND_LABEL: Record<ReturnKind, string> = zh({
  order: '订单回传',
  play: '播放记录回传',
  watch: '观看记录回传',
  reminder: '提醒回执',
  usage: '用度报告',
  scene: '空间搭配',
  none: '不回传',
});

/** What happens in other apps only the user can tell. They are asked where they allow this. */
export const RETURN_SCOPES: Partial<Record<ReturnKind, string>> = {
  order: 'order-return',
  play: 'play-return',
  watch: 'watch-return',
};

/** What is kept of what the user has confirmed; the app's own actions tell by themselves what came of them. */
export function returnSummary(kind: ReturnKind, asked: string): string {
  const keyword = tg(asked || zh('推荐内容'));
  switch (kind) {
    case 'order':
      return tg('你标记为已下单');
    case 'play':
      return tpl(tg, '你确认听过「{keyword}」', { keyword });
    case 'watch':
      return tpl(tg, '你确认看过「{keyword}」', { keyword });
    default:
      return '';
  }
}
