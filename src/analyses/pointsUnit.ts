import { tpl } from '@/i18n/tpl';

/** Stands behind a score in a curve. */
export const pointsUnit = (t: (text: string) => string) => tpl(t, '{n}分', { n: '' });
