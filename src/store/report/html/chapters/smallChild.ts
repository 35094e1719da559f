import type { ReportDoc } from '../../model/reportDoc';
import { DISCLAIMER } from '../../wording/closing';
import { TO_CHILDRENS_DOCTOR, WHEN_AT_ONCE, WHY_CHILDRENS_DOCTOR } from '../../wording/smallChild';
import { markup, type Markup } from '../markup';
import { pressingRows } from './pressing';

/** The whole report of a small child. */
export const smallChildHtml = (doc: ReportDoc): Markup => markup`
  <section class="page summary-page">
    <h2 class="page-h">${TO_CHILDRENS_DOCTOR}</h2>
    <p class="sum-lead">${doc.meta.name}</p>
    <p class="sum-advice">${WHY_CHILDRENS_DOCTOR}</p>
    <div class="pressing">${pressingRows(doc)}<p class="pressing-r">${WHEN_AT_ONCE}</p></div>
    <div class="foot-disclaimer">${DISCLAIMER}</div>
    <div class="foot"><span>No.${doc.meta.no}</span><span>${doc.meta.date}</span></div>
  </section>`;
