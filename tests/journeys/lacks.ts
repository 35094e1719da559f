/**
 * What a screen lacks for those who hear it, go through it by keys or need room for a finger, a line each. It runs in
 * the page, so that it can use nothing from outside.
 */
export function lacksOfPage(): string[] {
  const seen = (selector: string) =>
    [...document.querySelectorAll<HTMLElement>(selector)].filter(
      (element) =>
        element.checkVisibility({ visibilityProperty: true }) &&
        !element.closest('[aria-hidden=true], [inert]'),
    );
  const nameOf = (element: HTMLElement) => element.ariaLabel ?? element.innerText;
  const letters = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
  const found = new Set<string>();
  const tell = (lack: string, element: HTMLElement) =>
    found.add(`${lack}: ${(nameOf(element) || element.outerHTML).replace(/\s+/g, ' ').slice(0, 60)}`);

  const mains = seen('main');
  if (mains.length !== 1) found.add(`${mains.length} main parts`);
  const titles = seen('h1');
  if (titles.length !== 1) found.add(`${titles.length} titles`);
  for (const title of titles) {
    // A field that one came for may have the focus instead.
    if (!title.matches('[tabindex]') && !document.activeElement?.closest('main'))
      tell('takes no focus', title);
  }
  let above = 0;
  for (const heading of seen('h1, h2, h3, h4, h5, h6')) {
    const level = Number(heading.localName[1]);
    if (level > above + 1) tell(`level ${level} below level ${above}`, heading);
    above = level;
  }

  const GROUPS = { radio: 'radiogroup', tab: 'tablist' };
  for (const [role, group] of Object.entries(GROUPS)) {
    for (const one of seen(`[role=${role}]`)) {
      if (!one.closest(`[role=${group}]`)) tell(`${role} in no ${group}`, one);
    }
  }

  for (const control of seen(
    'button, a, [role=button], [role=link], [role=tab], [role=radio], [role=checkbox]',
  )) {
    if (!letters(nameOf(control))) tell('has no name', control);
    const said = letters(nameOf(control));
    const unsaid = control.innerText.split('\n').filter((line) => !said.includes(letters(line)));
    if (unsaid.length) tell(`does not say "${unsaid.join(' ')}"`, control);

    // What sticks out of a control takes presses for it.
    const parts = [control, ...control.querySelectorAll('*')].map((part) => part.getBoundingClientRect());
    const least = (sizes: number[]) => Math.min(...sizes);
    const width = -least(parts.map(({ right }) => -right)) - least(parts.map(({ left }) => left));
    const height = -least(parts.map(({ bottom }) => -bottom)) - least(parts.map(({ top }) => top));
    const isInText = getComputedStyle(control).display === 'inline';
    if (!isInText && Math.min(width, height) < 43.5) {
      tell(`${Math.round(width)} × ${Math.round(height)} points`, control);
    }
  }
  return [...found];
}
