import { entryIn } from '@/almanac/entryIn';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

const AMOUNTS: Readonly<Record<string, string>> = zh({ 分钟: '{n} 分钟', 秒: '{n} 秒', 次: '{n} 下' });

/** How a point is pressed and how long, such as "按揉或温和灸5分钟", for those who do not read Chinese. */
export function methodWords(method: string, t: (text: string) => string): string {
  const [, ways = method, n = '', unit = ''] = /^(\D*)(\d[\d–~-]*)\s*(分钟|秒|次)/.exec(method) ?? [];
  const said = ways
    .trim()
    .split('或')
    .map(t)
    .reduce((one, other) => tpl(t, '{one}或{other}', { one, other }));
  const amount = entryIn(AMOUNTS, unit);
  return amount ? `${said} · ${tpl(t, amount, { n })}` : said;
}
