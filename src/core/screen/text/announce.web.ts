import { inReadersForm } from '@/i18n/dayInFigures';

type Notify = (words: string, options: { priority: 'normal' | 'high' }) => void;

/** Has a screen reader say something, wherever its focus is: after what it is saying, or before all else. */
export function announce(words: string, { isUrgent = false } = {}): void {
  const page: Document & { ariaNotify?: Notify } = document;
  const said = inReadersForm(words);
  if (page.ariaNotify) page.ariaNotify(said, { priority: isUrgent ? 'high' : 'normal' });
  else announceByRegion(said, isUrgent);
}

/** Older browsers tell of what changes in a place that they know, unless an open dialog lies over it. */
function announceByRegion(words: string, isUrgent: boolean) {
  const region = document.createElement('div');
  region.ariaLive = isUrgent ? 'assertive' : 'polite';
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; opacity: 0';
  ([...document.querySelectorAll('[aria-modal=true]')].at(-1) ?? document.body).append(region);
  setTimeout(() => (region.textContent = words), 100);
  setTimeout(() => region.remove(), 5000);
}
