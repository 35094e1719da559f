import { CARDS } from './css/cards';
import { COVER } from './css/cover';
import { FINDINGS } from './css/findings';
import { PLAN } from './css/plan';
import { SHEETS } from './css/sheets';
import { TEXT } from './css/text';

/** The report carries its whole look: nothing is loaded from elsewhere. */
export const REPORT_CSS = SHEETS + TEXT + CARDS + FINDINGS + PLAN + COVER;
