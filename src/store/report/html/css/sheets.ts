import { P } from '../../content/palette';

/** A4 paper: the measures that the pagination relies on, and the rules for a print that was never paginated. */
export const SHEETS = `
@page { size: A4; margin: 0 }
*, *::before, *::after { box-sizing: border-box }
html { -webkit-print-color-adjust: exact; print-color-adjust: exact; -webkit-text-size-adjust: 100% }
body { margin: 0; background: #fff; color: ${P.ink}; font-family: -apple-system, "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif }
h1, h2, h3, h4, p, figure, figcaption, ul { margin: 0; padding: 0; list-style: none; font-weight: inherit; font-size: inherit }
i, em { font-style: normal }
s, u { text-decoration: none }
svg, img { display: block }

.paper { max-width: 760px; margin: 0 auto; padding: 18px 20px 28px }
.sheets { padding: 14px 0; background: #eceff3 }
.sheet { position: relative; width: 210mm; height: 297mm; margin: 0 auto 12px; padding: 24mm 16mm 22mm; overflow: hidden; background: #fff; box-shadow: 0 2px 10px rgba(23, 43, 77, .12) }
.sheet-body { position: relative }
/* Every sheet begins at the same line. */
.sheet-body > :first-child, .sheet-body > :first-child > .section:first-child, .sheet-body > .appendix-brk + *, .sheet-body > .appendix-mark + * { margin-top: 0 }
.sheet-head, .sheet-no { position: absolute; left: 16mm; right: 16mm; display: flex; align-items: baseline }
.sheet-head { top: 16mm; justify-content: space-between; padding-bottom: 2.4px; border-bottom: .5px solid #EFE8DB; font-size: 8.1px; letter-spacing: .9px; color: #75675A }
.sheet-head span { letter-spacing: 1.1px; color: #6C5B44 }
.sheet-head i { max-width: 60%; overflow: hidden; white-space: nowrap; text-overflow: ellipsis; letter-spacing: .5px; color: #80623A }
.sheet-no { bottom: 14mm; font-size: 8px; letter-spacing: 1.2px; color: #857862 }
.sheet-no b { margin-left: auto; letter-spacing: 0; font-size: 10.5px; color: ${P.brand} }
.sheet-no em { margin-left: 2.5px; letter-spacing: 0; color: #857862 }
.sheet-cover .sheet-head, .sheet-cover .sheet-no, .appendix-mark, .appendix-brk { display: none }

.page, .sheet { break-after: page }
.chapter, .summary-page, .toc-page { break-before: page }
.chapter-first, .sheet .chapter, .sheet .page { break-before: auto }
.sheet .page, .sheet:last-child { break-after: auto }
.chapter, .section, .sub, .subrow { break-after: avoid }
.tbl, .gauge, .disease, .toc, .shot, .prob, .w6, .vid, .qr-foot, .wy-grid, .wx, .zm, .emo-one, .lc, .plan-cta, .geo-card, .ch-card, .sum-vital { break-inside: avoid }

@media print {
  .paper { max-width: none; padding: 0 }
  .sheets { padding: 0; background: #fff }
  .sheet { margin: 0; box-shadow: none }
  .hand-wrap, .chief, .wy-fig { break-inside: avoid }
  /* Paper never gets the code that sharing will bring, nor needs what asks for it. */
  .qr-foot:has(.qr-hold), body:has(.qr-hold) .plan-cta { display: none }
}
`;
