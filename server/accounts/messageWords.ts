import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { languageOf, speakerOf, type Say } from '../core/speaker';
import { MESSAGES_IN_ENGLISH } from '../english/messages';

type Headers = (name: string) => string | undefined;

/** Says messages in the language of whoever asks for them; before the login some name only what their browser reads. */
export async function messageWords(read: Headers): Promise<Say> {
  const browsers = () => read('accept-language')?.split(/[,;]/)[0];
  const asker = { header: (name: string) => read(name) ?? (name === 'x-lang' ? browsers() : undefined) };
  await loadLanguage(languageOf(asker));
  return speakerOf(asker, MESSAGES_IN_ENGLISH).say;
}
