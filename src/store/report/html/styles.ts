import { CARDS } from './css/cards';
import { COVER } from './css/cover';
import { FINDINGS } from './css/findings';
import { READABLE_TYPE } from './css/readableType';
import { PLAN } from './css/plan';
import { SHEETS } from './css/sheets';
import { TEXT } from './css/text';

/** No text is smaller than where it stands allows; a narrow screen changes the rule for all of it. */
const sized = (css: string) =>
  css.replace(
    /(font-size: |font: bold )([\d.]+)px/g,
    '$1max(calc($2 * var(--type) + var(--least)), var(--floor))',
  );

/** The report carries its whole look: nothing is loaded from elsewhere. */
export const REPORT_CSS = READABLE_TYPE + sized(SHEETS + TEXT + CARDS + FINDINGS + PLAN + COVER);
