import { tpl, type Translate } from '@/i18n/tpl';

type Named = { code: string; name: string; title: string };

/** Where a language has one name for both, it is said once. */
const partsOf = (t: Translate, { code, name, title }: Named) => {
  const [whole, said] = [t(`${code}·${name}`), t(title)];
  return { whole, said, isOne: whole === said };
};

/** A type by its title, such as "磐石君子（土渊·磐石）". */
export function titleWithCode(t: Translate, type: Named): string {
  return tpl(t, '{title}（{code}）', { title: t(type.title), code: codeBelowTitle(t, type) });
}

/** A type by its code, such as "土渊·磐石「磐石君子」". */
export function codeWithTitle(t: Translate, type: Named): string {
  const { whole, said, isOne } = partsOf(t, type);
  return isOne ? whole : tpl(t, '{code}「{title}」', { code: whole, title: said });
}

/** What stands below a type's title, such as "土渊·磐石". */
export function codeBelowTitle(t: Translate, type: Named): string {
  const { whole, isOne } = partsOf(t, type);
  return isOne ? t(type.code) : whole;
}
