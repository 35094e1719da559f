import { entryIn } from '@/almanac/entryIn';
import { tpl } from '@/i18n/tpl';
import type { Call } from './area';

type Texts = Partial<Record<string, string>>;

/**
 * Speaks to the caller in English where they ask for it and an area has the words. `say` fills the "{name}" places of a
 * sentence, `all` goes through every text of a reply. The app knows its own words in all other languages.
 */
export function speakerOf({ header }: Pick<Call, 'header'>, english: Texts) {
  const isEnglish = !!header('x-lang')?.startsWith('en');
  const word = (text: string): string => (isEnglish ? (entryIn(english, text) ?? text) : text);
  return {
    say: (text: string, values: Readonly<Record<string, string | number>> = {}) => {
      const said = Object.entries(values).map(([name, value]) => [
        name,
        typeof value === 'string' ? word(value) : value,
      ]);
      return tpl(word, text, Object.fromEntries(said));
    },
    // A single character is a key by which the app knows an element, an organ or a note.
    all: <T>(reply: T): T =>
      isEnglish
        ? JSON.parse(JSON.stringify(reply), (_, value) =>
            typeof value === 'string' && value.length > 1 ? word(value) : value,
          )
        : reply,
  };
}

export type Speaker = ReturnType<typeof speakerOf>;
