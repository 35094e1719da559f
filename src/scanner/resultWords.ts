import type { ScannedCode } from '@/core/images/readCodes';
import type { ScanResult } from '@/core/images/recognise';
import type { IconName } from '@/core/screen/Icon';
import { labelled, listed } from '@/i18n/joined';
import { tpl, type Translate } from '@/i18n/tpl';

/** A scanned text that leads nowhere, told like anything else that was recognised. */
export const textCardOf = (t: Translate, { type, data }: ScannedCode): ScanResult => ({
  category: t('二维码'),
  name: t('二维码内容'),
  confidence: 100,
  description: data,
  details: [tpl(t, '类型：{v}', { v: type }), tpl(t, '长度：{n}字符', { n: data.length })],
});

const ICONS = new Map<string | undefined, IconName>([
  ['中草药', 'leaf'],
  ['花草', 'flower'],
  ['动物', 'paw'],
  ['鸟类', 'paw'],
  ['物品', 'cube'],
  ['商品', 'bag-handle'],
  ['二维码', 'qr-code'],
  ['食物', 'restaurant'],
]);

export function getResultIcon(category?: string): IconName {
  if (/中医|望诊/.test(category ?? '')) return 'medkit';
  return ICONS.get(category) ?? 'help-circle';
}

/** What the assistant is asked about a result. */
export function questionAbout(t: Translate, result: ScanResult): string {
  const { category, name, confidence = 0, description, details = [], tcm } = result;
  const line = (label: string, words?: string) => words && labelled(t, label, words);
  return [
    tpl(t, '我刚用扫一扫识别了{name}，请帮我进一步分析：', { name: name || category || t('这个物品') }),
    line(t('识别类别'), category || '-'),
    line(t('识别名称'), name || '-'),
    line(t('置信度'), `${confidence}%`),
    line(t('识别描述'), description),
    line(t('详细信息'), listed(t, details, '；')),
    line(t('观察所见'), listed(t, tcm?.findings ?? [], '；')),
    line(t('辨证依据'), tcm?.syndromeDesc),
    line(t('调养建议'), listed(t, tcm?.advice ?? [], '；')),
    t('请结合我的体质与养生目标，给出具体可执行的建议，并说明依据。'),
  ]
    .filter(Boolean)
    .join('\n');
}
