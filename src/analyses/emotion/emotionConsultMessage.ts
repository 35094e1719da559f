/*
 * Writes the message that opens a consultation on one emotion, one line for each topic.
 */
import { tpl } from '@/i18n/tpl';
import type { EmotionItem } from './emotionRecords';

/**
 * Only the plus has to be added, as a minus prints by itself: 5 gives +5, 0 gives 0, -3 gives -3.
 */
export const signed = (delta: number) => `${delta > 0 ? '+' : ''}${delta}`;

/** What the assistant is told of an emotion before it is asked about it. */
export function buildEmotionConsultMessage(
  item: EmotionItem,
  statusWord: string,
  t: (text: string) => string,
): string {
  const { name, organ, organElement, value, ideal, delta, classic, manifest, winEmotion } = item;
  // Only the heading goes through t; the sentences below it stay Chinese, with statusWord put in
  // as the caller gives it.
  return [
    `【${t('健康档案·深度咨询')}】${t('心身人事')} · ${t('七情五志')} · ${tpl(t, '{name}志', { name })}`,
    `当前状态：${organ}在志为${name}（${organElement}行），当前 ${value}% / 理想 ${ideal}%（偏差 ${signed(delta)}），状态：${statusWord}`,
    `经典论述：${classic}`,
    `表现特征：${manifest}`,
    `情志相胜：${winEmotion.name}胜${name}——${winEmotion.reason}`,
    '',
    '请基于以上数据，从四个方面为我展开更全面细致的分析：① 当前情志状态的根本原因与脏腑气血机理；② 若不加干预可能的发展影响；③ 六维调养路径（饮食搭配/生活起居/情志调理/经络穴位/武术导引/呼吸吐纳）的优先级与具体执行建议；④ 需要警惕的信号与就医提示。',
  ].join('\n');
}
