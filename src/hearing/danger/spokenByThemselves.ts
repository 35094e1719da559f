import { byWriters } from '@/core/navigation/writtenByApp';

const LONG = 150;
const LABEL = /^[^\n：:]{2,24}[：:]/gm;
const MOST_LABELS = 2;
const PAGE = /^[【[]/;

/** Reports and pages that somebody pastes say what to watch for, as those do that the app hands over. */
const isPasted = (text: string) => text.length > LONG && (text.match(LABEL) ?? []).length > MOST_LABELS;

/** Of a page that hands over all that it knows: what was measured, and its value. */
function measuredOn(page: string): string {
  const [heading, state = ''] = page.split('\n');
  return PAGE.test(heading) ? `${heading.split(/[·・]/).at(-1)} ${state}` : '';
}

/** What of a message are somebody's own words, and what of the rest was measured: the signs of danger in it only warn. */
export function spokenByThemselves(message: string): string {
  const { user, app } = byWriters(message);
  const written = isPasted(user) ? user : app;
  return [written === user ? '' : user, measuredOn(written)].filter((text) => text.trim()).join('\n');
}
