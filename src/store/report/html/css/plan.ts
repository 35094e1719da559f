import { P } from '../../content/palette';

/** The wellness plan with its cards, points, videos and check list. */
export const PLAN = `
.mix { margin: 8px 0 10px }
.mix-h { margin-bottom: 6px; font-size: 11.4px; font-weight: bold; color: #6B5233 }
/* Numbers tell the parts apart where a print has no colours. */
.mix-bar, .mix-lg { counter-reset: part }
.mix-bar span::before, .mix-i i::before { counter-increment: part; content: counter(part); font-weight: bold; color: #fff }
.mix-bar { display: flex; height: 14px; overflow: hidden; border-radius: 7px }
.mix-bar span { text-align: center; font-size: 8.6px; line-height: 14px }
.mix-bar span + span { border-left: 1px solid #fff }
.mix-lg { display: flex; flex-wrap: wrap; gap: 2px 14px; margin-top: 6px; font-size: 9.8px; line-height: 1.7; color: #5F5346 }
.mix-i i { display: inline-block; width: 11px; height: 11px; margin-right: 4px; border-radius: 2px; text-align: center; font-size: 7.8px; line-height: 11px }
.lc-grid { display: grid; grid-template-columns: 1fr 1fr; gap: 8px; margin: 8px 0 }
.lc { padding: 7px 11px; border: 1px solid #E6DDCC; border-radius: 6px; line-height: 1.5 }
.lc-top { display: flex; align-items: baseline; justify-content: space-between }
.lc-t { font-size: 12px; font-weight: bold; color: ${P.brand} }
.lc-n { font-size: 9.6px; color: #75675A }
.lc-meta { display: flex; flex-wrap: wrap; gap: 0 10px; margin: 2px 0; font-size: 9.4px; color: #7A6A58 }
.lc .bar-l { width: auto }
.lc-first { margin-top: 2px; font-size: 10.4px; color: #3A2F28 }

.w6-catalog { margin: -4px 0 6px; font-size: 9.6px; line-height: 1.7; color: #66717C }
.w6-tbl { margin: 6px 0 8px; font-size: 10px; line-height: 1.5 }
.w6-tbl th, .w6-tbl td { padding: 3px 6px; border-bottom: 1px solid #EFE8DB; text-align: left; vertical-align: top; overflow-wrap: anywhere }
.w6-tbl th { background: #F7F3E9; font-weight: bold; color: #6B5233 }
.w6-tbl .w6-star { white-space: nowrap; color: #D9A441 }
.w6 { display: grid; grid-template-columns: 8.7fr 1.3fr 10fr; gap: 4.5px 6px; margin: 7px 0; padding: 8px 12px; border: 1px solid #E6DDCC; border-left: 3px solid ${P.brand}; border-radius: 6px; font-size: 10.6px; line-height: 1.57; color: #4A3F35 }
.w6 > * { grid-column: 1 / -1; min-width: 0; margin: 0 }
.w6 > .w6-top { grid-column: 1 }
.w6 > .w6-chips { grid-column: 2 / -1; align-content: center; justify-content: flex-end }
/* A short reason and what is needed for it share a line. */
.w6 > .w6-why:has(+ .w6-cols > :only-child) { grid-column: 1 / 3 }
.w6 > .w6-why + .w6-cols:has(> :only-child) { grid-column: 3 }
.w6.goes-on { border-bottom-style: dashed; border-radius: 6px 6px 0 0 }
.w6.rest { border-top-style: dashed; border-radius: 0 0 6px 6px }
.w6-again { color: #6C5B44 }
.w6-top { display: flex; align-items: center; gap: 9px }
.w6-tt { min-width: 0; line-height: 1.45 }
.w6-tt b { display: block; font-size: 12.4px; color: #3A2F28 }
.w6-tt span { font-size: 9.4px; color: #75675A }
.w6-chips { display: flex; flex-wrap: wrap; gap: 4px 5px }
.w6-chip { padding: 1px 7px; border: 1px solid; border-radius: 9px; font-size: 9.2px; line-height: 1.6 }
.w6-why { display: flex; align-self: start; gap: 6px; padding: 4px 9px; border-radius: 4px; background: #F7F3E9 }
.w6-why svg, .w6-taboo svg { flex: none; margin-top: 2.5px }
.w6-why b, .w6-taboo b { margin-right: 6px }
.w6-why b { color: ${P.brand} }
.w6-cols { display: flex; gap: 8px }
.w6-col { display: flex; flex: 1 1 0; gap: 9px; min-width: 0; padding: 4px 9px; border-radius: 4px; background: #FBF7EF }
.w6-dk { display: flex; flex: none; align-items: center; align-self: flex-start; gap: 4px; line-height: 1.8; font-size: 9.4px; font-weight: bold; color: ${P.brand} }
.w6-detail { display: grid; grid-template-columns: 1fr 1fr; gap: 2px 16px }
.w6-drow { display: flex; gap: 7px }
.w6-steps { display: grid; grid-template-columns: 1fr 1fr; gap: 3px 16px }
.w6-steps > .w6-dk { grid-column: 1 / -1 }
.w6-step { display: flex; gap: 6px }
.w6-step i { flex: none; width: 14px; height: 14px; margin-top: 1.5px; border: 1px solid; border-radius: 50%; text-align: center; font-size: 8.4px; font-weight: bold; line-height: 12px }
.w6-taboo { display: flex; gap: 6px; padding: 4px 9px; border-radius: 4px; background: #FBEFEA; color: #B23A2E }
.acu-c-row { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px }
.acu-c { text-align: center; font-size: 9.4px; line-height: 1.6 }
.acu-img { width: 50%; max-width: 170px; max-height: 150px; margin: 0 auto; aspect-ratio: 1; object-fit: contain }
.acu-n { margin-top: 3px; font-size: 10.6px; font-weight: bold; color: #6B5233 }
.vid { display: flex; align-items: center; gap: 10px; padding: 5px 9px; border: 1px solid #EFE8DB; border-radius: 5px }
.vid-p { flex: none; overflow: hidden; background: #F7F3E9; font-size: 0; width: 52px; height: 52px; border-radius: 4px; object-fit: cover }
.vid-i { flex: 1; min-width: 0 }
.vid-t { font-size: 10.6px; font-weight: bold; color: ${P.brand} }
.vid-h { font-size: 9.2px; color: #6C5B44 }
.vid-u { overflow: hidden; white-space: nowrap; text-overflow: ellipsis; font-size: 8px; color: #66717C }
.vid-q { flex: none; width: 54px; height: 54px }

.check-list { display: grid; grid-template-columns: 1fr 1fr; gap: 0 20px; margin: 8px 0 12px }
.chk { display: flex; align-items: baseline; gap: 8px; padding: 6px 0; border-bottom: 1px dashed #EFE8DB; font-size: 11px; line-height: 1.6 }
.chk i { flex: none; align-self: center; width: 12px; height: 12px; border: 1px solid ${P.brand}; border-radius: 2px }
.chk span { flex: 1; min-width: 0 }
.chk em { font-size: 9.4px; white-space: nowrap; color: #75675A }
.plan-cta { margin: 14px 0; padding: 12px 16px; border: 1px solid #C9A227; border-radius: 6px; background: #FDFBF6 }
.plan-t { font-size: 13px; font-weight: bold; color: ${P.brand} }
.plan-b { margin-top: 4px; font-size: 11px; line-height: 1.85; color: #4A3F35 }
`;
