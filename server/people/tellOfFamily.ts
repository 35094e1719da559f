import { noticesOf, type Notice } from '../core/notices';
import type { OwnRecords } from '../core/records';

type News = {
  title: string;
  text: string;
  /** What only the whole notice says. */
  more?: readonly string[];
  names?: readonly string[];
  about?: Notice['about'];
};

/** Tells somebody what has changed between them and their relatives. `about` is whom they may want to hear no more. */
export const tellOfFamily = (own: OwnRecords, { title, text, more = [], names = [], about }: News) =>
  noticesOf(own).put({
    title,
    summary: text,
    content: [names.filter(Boolean).join(' · '), text, ...more].filter(Boolean).join('\n'),
    category: 'archive',
    sender: '生命档案',
    read: false,
    about,
  });
