/** Beside Enter, the space bar presses them. */
const PRESSED_BY_SPACE = ['checkbox', 'switch', 'radio', 'tab', 'menuitem'];

/**
 * The arrows go through them: from one to the next, which is chosen at once, or only reached. In a dialog they never
 * choose: that may close it.
 */
const GROUPS: Record<string, { around: string; chooses: boolean } | undefined> = {
  radio: { around: '[role=radiogroup]', chooses: true },
  tab: { around: '[role=tablist]', chooses: true },
  menuitem: { around: '[role=menu], [role=dialog]', chooses: false },
};

const STEPS: Record<string, number | undefined> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

/** A browser moves its own boxes, radios and links by these keys, and leaves ours to us. */
function pressByKey(event: KeyboardEvent) {
  const { target: control, key } = event;
  if (!(control instanceof HTMLElement)) return;
  const role = control.getAttribute('role') ?? '';
  if (
    key === ' ' ? PRESSED_BY_SPACE.includes(role) : key === 'Enter' && role === 'link' && !('href' in control)
  ) {
    event.preventDefault();
    if (!event.repeat) control.click();
  }
  const group = GROUPS[role];
  const around = group && STEPS[key] && control.closest(group.around);
  if (around) {
    event.preventDefault();
    go({ from: control, role, around, key, chooses: group.chooses });
  }
}

type Way = { from: HTMLElement; role: string; around: Element; key: string; chooses: boolean };

function go({ from, role, around, key, chooses }: Way) {
  const isTurned = /Left|Right/.test(key) && getComputedStyle(around).direction === 'rtl';
  const all = [...around.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`)];
  const next = all.at((all.indexOf(from) + STEPS[key]! * (isTurned ? -1 : 1)) % all.length);
  next?.focus();
  if (chooses && !around.closest('[aria-modal=true]')) next?.click();
}

// Before a control's own handler, which would keep Enter to itself.
document.addEventListener('keydown', pressByKey, { capture: true });
