import type { ActionBlock } from '@/chat/conversation/chatMessage';
import { unfitFor } from '@/hearing/unfit/unfitFor';
import { asLeft, graveIllnessesIn } from '../illnesses/saidToIll';
import type { Person } from '../person/person';

/** "照「痛风或尿酸高」这一条", "要是「腹泻」还没好", "有「心绞痛」，这件事先问心内科" */
const NAMES_GROUNDS = /(照|要是|有)((?:「[^「」]+」)+)(?=这一条|对过|还没好|，|的人)/g;
/** In signs: a name, and no whole story. */
const LONGEST = 12;

/**
 * Calls what forbids something by the name under which it stands in the archive, so that its reader finds it there, and
 * opens the page where it does.
 */
export function asNoted(
  text: string,
  { health = '', lately = [], notes = [] }: Person,
): { text: string; opens: readonly ActionBlock[] } {
  const all = [...health.split('；'), ...lately].filter(Boolean);
  const pages = new Map<string, ActionBlock>();
  const noteOn = (ground: string) => {
    const note =
      all.find((one) => one === ground) ??
      all.find((one) => unfitFor({ notes: [one] }).grounds.includes(ground)) ??
      all.find((one) =>
        graveIllnessesIn(asLeft(one)).some(({ name, row }) => [name, row.ground].includes(ground)),
      );
    const page = notes.find((one) => one.text === note)?.opens;
    if (page) pages.set(page.screen, { type: 'action', action: 'open', ...page });
    return note && note.length <= LONGEST ? note : ground;
  };
  const named = text.replace(NAMES_GROUNDS, (_, before: string, said: string) => {
    const names = [...said.matchAll(/「([^「」]+)」/g)].map(([, ground]) => noteOn(ground));
    return `${before}${[...new Set(names)].map((name) => `「${name}」`).join('')}`;
  });
  return { text: named, opens: [...pages.values()] };
}
