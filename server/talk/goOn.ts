import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { translate } from '@/i18n/translate';

const GO_ON = '请接着上文断点继续输出剩余内容，不要重复已输出内容，直至全部输出完整。';

/** The text by which the app asks for the rest of an answer, in the language of the request. */
export async function goOnIn(lang: string): Promise<(text: string) => boolean> {
  await loadLanguage(lang);
  const translated = translate(GO_ON, lang);
  return (text) => text === GO_ON || text === translated;
}
