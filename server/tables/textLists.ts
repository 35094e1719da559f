/** A quoted text, which begins where a value begins, or any one sign. */
const SIGNS = /(?<![^.,({])"(?:\\.|[^"\\])*(?:"|$)|./gs;

/** The items of `(a,"b,c",and(d,e))`, of `{a,b}` too: commas in quotes and inner brackets part nothing. */
export function listItems(list: string): string[] {
  const inner = list.slice(1, -1);
  const items = inner ? [''] : [];
  let depth = 0;
  for (const sign of inner.match(SIGNS) ?? []) {
    if (sign === '(' || sign === '{') depth += 1;
    if (sign === ')' || sign === '}') depth -= 1;
    if (sign === ',' && depth === 0) items.push('');
    else items[items.length - 1] += sign;
  }
  return items;
}

export function unquoted(item: string): string {
  return /^".*"$/s.test(item) ? item.slice(1, -1).replace(/\\(.)/gs, '$1') : item;
}
