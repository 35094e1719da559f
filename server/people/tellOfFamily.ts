import type { Call } from '../core/area';
import { noticesOf, tellIfWanted } from '../core/notices';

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
  /** It asks for nothing, and nobody loses what protects them: a switch can silence it. */
  isMereChange?: boolean;
};

/** Tells somebody what has changed between them and their relatives. */
export function tellOfFamily(
  { records, people }: Pick<Call, 'records' | 'people'>,
  readerId: string,
  { title, text, more = [], who = [], relation = '', about, isMereChange }: News,
) {
  const own = records.of(readerId);
  const nameOf = (id: string) => people.nameTo({ from: id, to: readerId });
  const notice = {
    title,
    summary: text,
    content: [[...who.map(nameOf), relation].filter(Boolean).join(' · '), text, ...more]
      .filter(Boolean)
      .join('\n'),
    sender: '生命档案',
    about: about === undefined ? undefined : { id: about, name: nameOf(about) },
  };
  if (isMereChange) tellIfWanted(own, 'archive/memberChange', notice);
  else noticesOf(own).put({ ...notice, category: 'archive', read: false });
}
