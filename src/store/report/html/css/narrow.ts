/** Where a sheet of paper is wider than the window, as on a phone. */
export const NARROW_SCREEN = 'screen and (max-width: 793px)';

/** The sheets flow into one column to read and scroll; type is at least 14 px high. Print knows nothing of this. */
export const NARROW = `
:root { --type: .6px; --least: 9.2px; --small: 0px; --advice: 0px }
.sheets { padding: 0; background: #fff }
.sheet { width: auto; height: auto; margin: 0; padding: 0 16px; overflow: visible; box-shadow: none }
.sheet:last-child { padding-bottom: 32px }
.sheet-head, .sheet-no, .toc-p, .rest thead, .w6-again { display: none }
.sheet-body > * { width: auto !important; zoom: 1 !important }
.sheet-body > .section:first-child, .sheet-body > :first-child > .section:first-child, .sheet-body > .appendix-mark + .section { margin-top: 26px }
.sheet-body > .chapter:first-child, .sheet-body > .page:not(.cover-page) { margin-top: 36px }
.sheet-body > .rest { margin-top: -10px }

.cover-bleed { display: flex; flex-direction: column; align-items: center; width: auto; height: auto; padding: 28px 20px; text-align: center }
.sheet .cover-bleed { margin: 0 -16px }
.cv-inner { display: contents }
.cv-top { order: 1 }
.cv-logo { width: 124px }
.cv-head { order: 2; margin-top: 16px }
.cv-title { font-size: 40px }
.cv-kicker, .cv-en, .cv-row, .cv-disc, .cv-brand { font-size: 14px }
/* The landscape in its ring, without the frame of the sheet. */
.cv-art { position: static; order: 3; width: 100vw; height: 141.4vw; margin: -33vw 0 -52vw; clip-path: circle(26vw at 50% 43.1%) }
.cv-card { order: 4; width: 100%; padding: 6px 18px }
.cv-row { padding: 8px 0 }
.cv-row span { flex-basis: 84px }
.cv-seal { order: 5; margin: 24px 0 }
.cv-foot { order: 6; margin: 0 }
.cv-disc { text-align: left }
.cv-brand { margin-top: 16px }

.chapter-tag, .sum-six-v, .bar-l, .w6-star, .yy-bar { white-space: normal }
.body { text-align: left }
.subrow, .pulse-foot, .level-head, .legend { flex-wrap: wrap; gap: 4px 0 }
.ch2, .yy-wrap, .zm-grid, .wy-grid, .geo-cards, .lc-grid, .emo-grid, .ty-grid, .w6-detail, .w6-steps, .check-list, .hand-wrap { grid-template-columns: 1fr; grid-auto-flow: row }
.q7-grid, .yq-grid, .shot-face, .shot-hand, .shot-tongue { grid-template-columns: 1fr 1fr; max-width: none }
.ch-side, .sum-vital, .zm, .zm-grid .zm { flex-direction: column; align-items: stretch; gap: 12px }
.ch-side-fig, .sum-vital-fig { flex: none !important; align-self: center; width: 300px; max-width: 100% }
.ch-side .ch-donut { width: 200px !important }
.ch-side .ch-ring { width: 120px !important }
.ch-gauge { width: 300px !important }
.ch-stat { flex-wrap: wrap }
.ch-stat-i { flex-basis: 40% }
.ch-bars { grid-template-columns: minmax(54px, auto) 1fr auto auto; line-height: 30px }
.ch-week-h, .ch-week-r { grid-template-columns: 62px repeat(7, 1fr) }
.ch-week-r s { height: 24px; line-height: 24px }
.sum-six-r { flex-wrap: wrap }
.sum-six-k { width: 92px }
.sum-six-d { width: 100%; text-align: left }
.wx-v { width: 76px }
.wx-o { width: 64px }
.wy-fig { margin: 0 -10px; padding: 0 0 10px }
svg text { transform-box: fill-box; transform-origin: center; transform: scale(max(1.15, var(--width, 1) / 270)) }
svg text[text-anchor=end] { transform-origin: right }
/* A chart made for the whole width of paper has no room for a second line. */
.ch-side-txt > svg .aside { display: none }
/* A triangle leaves the foot of its square empty. */
.ch-side-fig:has(+ .sum-talent-txt) { margin-bottom: -64px }

.toc { padding: 16px }
.toc-n { width: 34px }
.toc-r { line-height: 2.1 }
.tbl { font-size: 14px }
.tbl th, .tbl td, .dt th, .dt td { padding: 6px 4px }
.dt th:first-child { width: 76px }
/* Every practice has a card of its own below. */
.w6-tbl, .vid-q, .vid-u { display: none }
.lg { width: 100% }
.tick { width: 36px; margin-left: -4px }
.disease .judge { position: static }
.disease .bar-area { margin-top: 0 }

.zm-fig { align-self: center; width: 240px !important; max-width: 100% }
.zm-fig svg { width: 100%; height: auto }
.zm-no, .zm-grid .zm-no, .w6-step i { width: 22px; height: 22px; line-height: 20px }
.zm-zone { width: 122px }
.zm-grid .zm-zone { flex: none; width: 122px }
.zm-grid .zm-f { flex: 1; padding-left: 0 }
.zm-grid .zm-li { flex-wrap: nowrap }
.mix-bar { height: 24px }
.mix-bar span { line-height: 24px }
.mix-i i, .ch-donut-lg i { width: 20px; height: 20px; line-height: 20px }
.w6 { display: flex; flex-direction: column; gap: 10px }
.w6.goes-on { margin-bottom: 0; border-bottom: 0 }
.sheet-body > .w6.rest { margin-top: 0; border-top: 0 }
.w6 > .w6-chips { justify-content: flex-start }
.w6-cols { flex-direction: column }
.w6-col, .w6-drow, .w6-step { flex-wrap: nowrap }
.w6-detail { gap: 6px }
.w6-steps { gap: 8px }
.acu-c-row { grid-template-columns: 1fr }
.acu-img { width: 170px }
.chk i { width: 18px; height: 18px }
.chk { flex-wrap: wrap }
.ref, .ev-i { overflow-wrap: anywhere }
.foot { flex-wrap: wrap; gap: 2px 16px }
`;
