import { CARDS } from './css/cards';
import { COVER } from './css/cover';
import { FINDINGS } from './css/findings';
import { PLAN } from './css/plan';
import { SHEETS } from './css/sheets';
import { TEXT } from './css/text';

/** On paper type has the size that is written; a narrow screen changes the rule for all of it. */
const sized = (css: string) =>
  css.replace(/(font-size: |font: bold )([\d.]+)px/g, '$1calc($2 * var(--type) + var(--least))');

/** The report carries its whole look: nothing is loaded from elsewhere. */
export const REPORT_CSS = `:root { --type: 1px; --least: 0px }${sized(SHEETS + TEXT + CARDS + FINDINGS + PLAN + COVER)}`;
