import { tpl, type Translate } from '@/i18n/tpl';

/** A notice's title in the reader's language; the number of a version is none of its words. */
export function titleOfNotice({ title }: { title: string }, t: Translate): string {
  const version = /^版本更新 (v[\d.]+)$/.exec(title)?.[1];
  return version ? tpl(t, '版本更新 {version}', { version }) : t(title);
}
