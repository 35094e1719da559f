import { P } from '../../content/palette';

export const SERIF = '"Songti SC", "Noto Serif CJK SC", "Noto Serif SC", serif';

/** Headings, running text, tables, gauges, the contents page and the foot of the report. */
export const TEXT = `
.chapter { display: flex; align-items: center; margin: 24px 0 12px }
.chapter::after { content: ""; flex: 1; height: 2px; margin-left: 8px; background: linear-gradient(90deg, ${P.teal}, rgba(8, 151, 156, 0)) }
.chapter-tag { padding: 6px 14px; border-radius: 3px; background: linear-gradient(90deg, ${P.brandDeep}, ${P.brand}); box-shadow: 0 1px 3px rgba(40, 96, 150, .16); white-space: nowrap; letter-spacing: 2.5px; font: bold 15px/1.4 ${SERIF}; color: #fff }
.page-h { margin-bottom: 10px; padding-bottom: 6px; border-bottom: 2px solid ${P.teal}; letter-spacing: 1px; font: bold 16px/1.4 ${SERIF}; color: ${P.brand} }
.section { margin: 18px 0 9px; padding-left: 9px; border-left: 3px solid ${P.teal}; letter-spacing: .3px; font-size: 14.6px; font-weight: bold; line-height: 1.4; color: ${P.brand} }
.sub { margin: 14px 0 7px; font-size: 13px; font-weight: bold; line-height: 1.4 }
.sub3 { margin: 14px 0 6px; padding-left: 2px; letter-spacing: .3px; font-size: 12px; color: ${P.brand} }
.subrow { display: flex; align-items: center; margin: 14px 0 7px; line-height: 1.4 }
.subrow-t { font-size: 13px; font-weight: bold }
.tag { display: inline-block; margin-left: 6px; padding: 1px 5px; border: 1px solid; border-radius: 3px; font-size: 9px; font-weight: normal; line-height: 1.5 }
.body { margin-bottom: 9px; font-size: 12.3px; line-height: 1.9; text-align: justify; overflow-wrap: anywhere }
.small { margin: 6px 0 8px; font-size: 10.6px; line-height: 1.75; color: #7A6A58 }
.note { margin-top: 6px; font-size: 9.8px; line-height: 1.7; color: ${P.tick} }
.li { margin-bottom: 3px; font-size: 11.6px; line-height: 1.9 }
.li + .body { margin-top: 7px }
.ref { margin-bottom: 4px; font-size: 10.4px; line-height: 1.8; overflow-wrap: anywhere }
.bracket { margin: 6px 0; font-size: 12px; font-weight: bold }
.ev-g { margin: 10px 0 4px; font-size: 12px; font-weight: bold; color: ${P.brand} }
.ev-i { font-size: 11px; line-height: 1.85 }

.chief { display: flex; margin: 8px 0 12px; border: 1px solid ${P.line}; border-radius: 4px; background: ${P.wash} }
.chief > div { flex: 1 1 0; min-width: 0; padding: 9px 12px }
.chief > div + div { border-left: 1px solid ${P.line} }
.chief span { display: block; margin-bottom: 2px; font-size: 9.8px; color: ${P.tick} }
.chief b { display: block; font-size: 12.6px; line-height: 1.5; color: ${P.brand}; overflow-wrap: anywhere }

.tbl, .dt, .w6-tbl { width: 100%; border-collapse: collapse }
.tbl, .w6-tbl { table-layout: fixed }
.tbl { margin: 6px 0 9px; font-size: 11px; line-height: 1.65 }
.tbl th, .tbl td { padding: 3px 8px; border: 1px solid ${P.line}; vertical-align: middle; overflow-wrap: anywhere }
.tbl th { background: linear-gradient(#eef5fb, ${P.head}); text-align: center; font-weight: bold; color: ${P.brandDeep} }
.tbl tr { border: 1px solid ${P.line} }
.tbl tbody tr:nth-child(even) { background: #fbfdff }
.kv .kv-k, .kv .kv-title { background: ${P.wash}; font-weight: bold; color: ${P.brand} }
.kv .kv-k { text-align: center }
.kv .kv-v { line-height: 1.75 }

.dt { margin: 8px 0 12px; table-layout: fixed; font-size: 11px; line-height: 1.65 }
.dt th, .dt td { padding: 4px 8px; border-bottom: 1px solid ${P.line}; text-align: left; vertical-align: top; overflow-wrap: anywhere }
.dt th { background: ${P.wash}; font-weight: bold; color: ${P.sub} }
.dt tbody tr:nth-child(even) { background: #fdfbf6 }
.dt th:first-child { width: 5.4em }
.dt .dt-k { font-weight: bold; color: ${P.brand} }
.dt .dt-n { color: ${P.tick} }
.dt .dt-miss, .dt .dt-miss:nth-child(even) { background: #fbfcfd }
.wt-pillars th, .wt-pillars td { text-align: center; vertical-align: middle }
.wt-pillars .wt-pillar { background: #fdf3e3; font-size: 15px; font-weight: 800; color: #a8442c }

.gauge { margin: 4px 0 6px }
.level-head, .judge { font-size: 12px; font-weight: bold }
.level-score { font-weight: normal; color: ${P.tick} }
.bar-area { position: relative; height: 54px; margin-top: 1px }
.bar-area.risk { height: 44px }
.bar { position: absolute; left: 0; display: flex; width: 100%; height: 9px; overflow: hidden; border-radius: 5px }
.bar i { height: 100% }
.bar i + i { border-left: 1px solid #fff }
.pill { position: absolute; top: 0; width: 44px; height: 26px; border-radius: 5px; text-align: center; font-size: 12px; line-height: 26px; white-space: nowrap; color: #fff }
.thumb { position: absolute; top: 15.5px; width: 24px; height: 14px; border: 2px solid #fff; border-radius: 7px; box-shadow: 0 1px 3px rgba(23, 43, 77, .3) }
.tick { position: absolute; top: 42px; width: 28px; text-align: center; font-size: 9px; line-height: 16px; color: ${P.tick} }
.tick.cur { top: 40px }
.empty { position: absolute; top: 18px; left: 0; font-size: 10.6px; color: ${P.mute} }
.legend { display: flex; flex-wrap: wrap; margin-top: 6px; font-size: 10px; line-height: 1.8; color: ${P.sub} }
.lg { width: 50% }
.lg i { display: inline-block; width: 8px; height: 8px; margin-right: 5px; border-radius: 50% }

.toc { padding: 18px 24px 16px; border: 1px solid ${P.line}; border-radius: 6px; background: ${P.wash} }
.toc-h { margin-bottom: 8px; text-align: center; font: bold 17px/1.5 ${SERIF}; color: ${P.brand} }
.toc-r { display: flex; align-items: baseline; padding-left: 13px; font-size: 11px; line-height: 1.95 }
.toc-r1 { margin-top: 7px; padding-left: 0; border-bottom: .5px solid ${P.line} }
.toc-n { width: 26px; color: ${P.tick} }
.toc-t { flex: 1 }
.toc a { color: inherit; text-decoration: none }
.toc-p { min-width: 26px; text-align: right; font-variant-numeric: tabular-nums; color: ${P.sub} }
.toc-r1 .toc-n, .toc-r1 .toc-t { font-weight: bold; color: ${P.brand} }
.toc-r1 .toc-t { font-size: 12.4px }
.toc-f { margin-top: 12px; font-size: 9.8px; color: ${P.tick} }

.qr-foot { margin: 28px 0 14px; text-align: center }
.qr-img, .qr-hold { width: 104px; height: 104px; margin: 0 auto }
.qr-hold { display: flex; align-items: center; justify-content: center; padding: 10px; border: 1px dashed ${P.line}; background: ${P.wash}; font-size: 10px; line-height: 1.6; color: ${P.tick} }
.qr-foot-l { margin-top: 7px; font-size: 10.6px; color: ${P.sub} }
.foot-rule { height: 2px; margin-top: 10px; background: linear-gradient(90deg, ${P.brand}, ${P.teal}) }
.foot-disclaimer { margin: 8px 0 5px; font-size: 9.8px; line-height: 1.7; color: ${P.tick} }
.foot { display: flex; justify-content: space-between; font-size: 10.6px; color: ${P.brand} }
`;
