import { Converter } from 'opencc-js/t2cn';

/** People write in either kind of characters; rules and topics know one. */
export const toSimplified = Converter({ from: 'tw', to: 'cn' });

/** All texts of an answer as Taiwan and Hong Kong write them, word by word: 头发 is 頭髮. */
export async function inTraditional<T extends object>(answer: T): Promise<T> {
  const { Converter: traditional } = await import('opencc-js/cn2t');
  return JSON.parse(traditional({ from: 'cn', to: 'tw' })(JSON.stringify(answer)));
}
