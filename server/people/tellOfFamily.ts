import type { Call } from '../core/area';
import { noticesOf } from '../core/notices';
import { silencedBy } from './silenced';

type News = {
  title: string;
  text: string;
  /** What only the whole notice says. */
  more?: readonly string[];
  /** Whom it names, by their ids. */
  who?: readonly string[];
  /** What they say they are. */
  relation?: string;
  /** One of whom the reader may want to hear no more. */
  about?: string;
};

/** Tells somebody what has changed between them and their relatives. */
export function tellOfFamily(
  { records, people }: Pick<Call, 'records' | 'people'>,
  readerId: string,
  { title, text, more = [], who = [], relation = '', about }: News,
) {
  const own = records.of(readerId);
  // Whoever is silenced must not write by changing their name.
  const nameOf = (id: string) => silencedBy({ mine: own }).find(id)?.name || people.nameOf(id);
  noticesOf(own).put({
    title,
    summary: text,
    content: [[...who.map(nameOf), relation].filter(Boolean).join(' · '), text, ...more]
      .filter(Boolean)
      .join('\n'),
    category: 'archive',
    sender: '生命档案',
    read: false,
    about: about === undefined ? undefined : { id: about, name: nameOf(about) },
  });
}
