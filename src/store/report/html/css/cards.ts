import { P } from '../../content/palette';

/** Chart cards and what stands in them, the summary page, life state, emotions and constitution. */
export const CARDS = `
.ch-card { margin: 8px 0 12px; padding: 9px 12px 10px; border: 1px solid #E6DDCC; border-radius: 6px; background: #fff }
.ch-cap { display: flex; align-items: center; justify-content: space-between; margin-bottom: 8px; padding-bottom: 6px; border-bottom: 1px dashed #EFE8DB; line-height: 1.4 }
.ch-cap-l { display: flex; align-items: center; gap: 5px; font-size: 11.4px; color: #6B5233 }
.ch-cap-r { font-size: 9.6px; color: #75675A }
.ch-note { margin-top: 7px; font-size: 9.2px; line-height: 1.65; color: #75675A }
.ch-ib { display: inline-flex; flex: none; align-items: center; justify-content: center; border: 1px solid; border-radius: 50% }
.ch2 { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; margin: 8px 0 12px }
.ch2 .ch-card { display: flex; flex-direction: column; margin: 0 }
.ch2 .ch-body { flex: 1 }
.ch-side { display: flex; align-items: center; gap: 12px }
.ch-side-fig { min-width: 0 }
.ch-side-txt { flex: 1; min-width: 0 }
.radar-wrap { max-width: 210px; margin: 0 auto }

.ch-stat { display: flex; gap: 5px; margin-top: 8px }
.ch-stat-i { flex: 1 1 0; min-width: 0; padding: 4px 3px; border-radius: 4px; background: #F7F3E9; text-align: center; line-height: 1.5 }
.ch-stat-i i { display: block; font-size: 8.6px; color: #6C5B44 }
.ch-stat-i b { display: block; font-size: 10.6px; white-space: nowrap }
.ch-gauge { max-width: 100%; margin: 0 auto }
.ch-gcap { margin-top: 2px; text-align: center; font-size: 9.2px; line-height: 1.6; color: #7A6A58 }
.ch-bars { display: grid; grid-template-columns: fit-content(46%) 1fr minmax(28px, auto) auto; gap: 0 7px; align-items: center; font-size: 10px; line-height: 20px }
.ch-bar-r { display: contents }
.ch-bar-k { grid-column: 1; font-weight: bold; line-height: 1.5 }
.ch-bar-t { position: relative; grid-column: 2; height: 9px; overflow: hidden; border-radius: 5px; background: #EFE8DB }
.ch-bar-t b { position: absolute; inset: 0 auto 0 0; border-radius: 5px }
.ch-bar-t i { position: absolute; z-index: 1; inset: 0 auto 0 0; border-right: 1px dashed #A79784 }
.ch-bar-v { grid-column: 3; text-align: right; font-weight: bold; font-variant-numeric: tabular-nums }
.ch-bar-l { grid-column: 4; min-width: 30px; padding: 0 4px; border: 1px solid; border-radius: 3px; text-align: center; font-size: 8.6px; line-height: 1.6 }
.ch-scale { position: relative; padding: 16px 0 }
.ch-scale-ticks i, .ch-scale-zones span { position: absolute; transform: translateX(-50%); font-size: 8.4px; color: #75675A }
.ch-scale-ticks i { top: 0 }
.ch-scale-zones span { bottom: 0; transform: translateX(-100%) }
.ch-scale-bar { height: 9px; border-radius: 5px }
.ch-scale-pin { position: absolute; top: 12px; width: 0; height: 17px; border-left: 2px solid ${P.brand} }
.ch-scale-pin b { position: absolute; bottom: 100%; left: -1px; transform: translateX(-50%); font-size: 9.6px; color: ${P.brand} }
.ch-scale-pin::before { content: ""; position: absolute; top: -1px; left: -5px; border: 4px solid transparent; border-top-color: ${P.brand} }
.ch-donut, .ch-ring { margin: 0 auto; text-align: center }
.ch-donut-lg { display: flex; flex-wrap: wrap; justify-content: center; gap: 1px 7px; margin-top: 5px; font-size: 8.4px; line-height: 1.7; color: #5F5346 }
.ch-donut-lg i { display: inline-block; width: 10px; height: 10px; margin-right: 3px; border-radius: 2px; text-align: center; font-size: 7.6px; font-weight: bold; line-height: 10px; color: #fff }
.ch-ring b { display: block; margin-top: 3px; font-size: 10.4px; line-height: 1.4; color: #5F5346 }
.ch-ring i { display: block; font-size: 8.4px; line-height: 1.5; color: #75675A }
.ch-week-h, .ch-week-r { display: grid; grid-template-columns: 5em repeat(7, 1fr); gap: 4px; align-items: center; margin-bottom: 4px }
.ch-week-h i { text-align: center; font-size: 8.6px; color: #6C5B44 }
.ch-week-r b { font-size: 9px; white-space: nowrap }
.ch-week-r s { height: 14px; border-radius: 3px; text-align: center; font-size: 7.6px; font-weight: bold; line-height: 14px }

.summary-page > .ch-card, .summary-page > .ch2 { margin: 7px 0 }
/* The rows beside the ring are its legend. */
.summary-page .ch-donut-lg { display: none }
.sum-six { counter-reset: part }
.sum-six-k::before { counter-increment: part; content: counter(part); margin-right: 6px; color: #75675A }
.sum-lead { margin-bottom: 9px; font-size: 12.6px; font-weight: bold; line-height: 1.6; color: #4A3F35 }
.sum-untold { margin-bottom: 8px; padding: 5px 10px; border-left: 3px solid ${P.brand}; font-size: 10.6px; line-height: 1.6; color: #4A3F35; background: #FBF7EF }
.sum-first { display: flex; flex-wrap: wrap; gap: 6px 10px; margin-bottom: 7px; font-size: 11px; line-height: 1.5 }
.sum-first-i { padding: 3px 10px; border: 1px solid #E7C3B8; border-radius: 5px; background: #FBEFEA; color: #4A3F35 }
.sum-first-i b { margin-right: 8px; font-size: 12px; color: #A8442C }
.pressing { margin: 8px 0; padding: 10px 14px; border: 2px solid #B23A2E; border-radius: 6px; background: #FDF1ED; font-size: 12px; line-height: 1.65; color: #3A2F28 }
.pressing-h { font-size: 14px; color: #B23A2E }
.pressing-r { margin: 5px 0 }
.pressing-r b { margin-right: 8px; color: #B23A2E }
.sum-vital { display: flex; align-items: center; gap: 14px; padding: 8px 14px; border: 1px solid #E6DDCC; border-radius: 6px; background: linear-gradient(120deg, #FBF7EF, #fff 70%) }
.sum-vital-fig { flex: 0 0 236px }
.sum-vital-txt { flex: 1; min-width: 0 }
.sum-vital-h { display: flex; align-items: center; gap: 5px; font-size: 11.4px; font-weight: bold; color: #6B5233 }
.sum-rings { display: flex; justify-content: space-around; margin: 8px 0 }
.sum-vital-n { font-size: 9.4px; line-height: 1.6; text-align: center; color: #7A6A58 }
.sum-vital-n b { color: ${P.brand} }
.sum-talent-r { display: grid; grid-template-columns: 16px auto; align-items: baseline; column-gap: 6px; margin: 5px 0; line-height: 1.5 }
.sum-talent-r span { font-size: 10.4px; font-weight: bold; color: #6B5233 }
.sum-talent-r b { font-size: 17px; line-height: 1.2; color: #A8442C }
.sum-talent-r i { grid-column: 1 / -1; font-size: 9px; color: #6C5B44 }
.sum-special { display: flex; align-items: center; gap: 4px; margin: 8px 0; font-size: 10.6px; color: #7A6A58 }
.sum-advice { margin: 8px 0; font-size: 11px; line-height: 1.75; color: #4A3F35 }
.sum-six-r { display: flex; align-items: baseline; gap: 8px; padding: 3.5px 0; font-size: 10.4px; line-height: 1.5 }
.sum-six-r + .sum-six-r { border-top: 1px dashed #EFE8DB }
.sum-six-k { min-width: 84px; white-space: nowrap; font-weight: bold; color: ${P.brand} }
.sum-six-v { flex: 1; min-width: 0; overflow: hidden; white-space: nowrap; text-overflow: ellipsis; color: #3A2F28 }
.sum-six-d { text-align: right; white-space: nowrap; color: #75675A }
.sum-foot { margin-top: 8px; font-size: 9.2px; line-height: 1.65; color: #75675A }

.geo-row { display: flex; flex-wrap: wrap; gap: 2px 14px; padding: 7px 12px; border: 1px dashed #E6DDCC; border-radius: 6px; font-size: 10.4px; line-height: 1.7; color: #4A3F35 }
.geo-k { display: inline-flex; align-items: center; gap: 4px; font-weight: bold; color: ${P.brand} }
.bar-r { display: flex; align-items: center; gap: 8px; font-size: 10px; line-height: 1.8 }
.bar-l { width: 104px; overflow: hidden; white-space: nowrap; text-overflow: ellipsis; color: #7A6A58 }
.bar-t { flex: 1; height: 7px; overflow: hidden; border-radius: 4px; background: #EFE8DB }
.bar-t i { display: block; height: 100%; border-radius: 4px }
.bar-v { min-width: 22px; text-align: right; font-variant-numeric: tabular-nums; font-weight: bold }

.emo-lead { display: flex; align-items: center; gap: 8px; font-size: 12px; color: #4A3F35 }
.emo-lead b { font-size: 20px }
.emo-tag, .emo-lv, .q7-tag { padding: 1px 7px; border: 1px solid; border-radius: 9px; font-size: 9.4px; line-height: 1.6; white-space: nowrap }
.emo-p { margin-top: 7px; font-size: 10.6px; line-height: 1.75; color: #4A3F35 }
.emo-k2 { font-weight: bold; color: ${P.brand} }
.emo-legend { display: flex; flex-wrap: wrap; gap: 2px 12px; margin-top: 8px; font-size: 9.4px; line-height: 1.7; color: #7A6A58 }
.emo-legend i { display: inline-block; width: 8px; height: 8px; margin-right: 4px; border-radius: 2px }
.emo-one { margin: 7px 0; padding: 7px 12px; border: 1px solid #E6DDCC; border-left: 3px solid ${P.brand}; border-radius: 5px }
.emo-h { display: flex; align-items: center; justify-content: space-between; margin-bottom: 6px }
.emo-h b { display: flex; align-items: center; gap: 7px; font-size: 12px; color: #4A3F35 }
.emo-grid { display: grid; grid-template-columns: 1fr 1fr; gap: 0 18px }
.emo-row { margin-top: 3px; font-size: 10.4px; line-height: 1.7; color: #4A3F35 }
.emo-k { display: block; font-size: 9.2px; color: #6C5B44 }
.emo-c { display: inline-block; margin: 2px 5px 2px 0; padding: 0 7px; border-radius: 3px; background: #F7F3E9 }
.emo-care { font-size: 10.4px }
.emo-care .emo-c { display: block; margin-right: 0; padding: 2px 7px }
.emo-tip { margin: 10px 0; padding: 9px 13px; border-left: 3px solid ${P.teal}; background: ${P.wash}; font-size: 11px; line-height: 1.85 }
.emo-tip-h { display: flex; align-items: center; gap: 5px; font-weight: bold; color: ${P.brand} }
.q7-grid { display: grid; grid-template-columns: repeat(4, 1fr); gap: 7px }
.q7 { padding: 8px; border: 1px solid #EFE8DB; border-radius: 5px }
.q7-h { display: flex; align-items: center; gap: 5px; font-size: 11.4px }
.q7-h i { font-size: 9.4px; opacity: .8 }
.q7-v { display: flex; align-items: center; justify-content: space-between; margin-top: 6px }
.q7-v em { font-size: 8.4px; color: #75675A }
.q7-d { margin-top: 5px; font-size: 9.4px; line-height: 1.65; color: #4A3F35 }

.ty-grid { display: grid; grid-template-columns: repeat(3, 1fr); gap: 7px }
.ty { padding: 8px 9px; border: 1px solid #EFE8DB; border-radius: 5px; background: #fff }
.ty-on { background: #f1f6fb; box-shadow: 0 0 0 1px rgba(40, 96, 150, .22) }
.ty-h { display: flex; align-items: baseline; justify-content: space-between; font-size: 11px }
.ty-f { margin-top: 4px; font-size: 9.4px; line-height: 1.65; color: #4A3F35 }
.ty-c { margin-top: 3px; font-size: 9.2px; line-height: 1.6; color: #6C5B44 }
.yy-wrap { display: grid; grid-auto-columns: 1fr; grid-auto-flow: column; gap: 18px; margin: 8px 0 12px; padding: 9px 12px 11px; border: 1px solid #E6DDCC; border-radius: 6px }
.yy-h { display: flex; justify-content: space-between; margin-bottom: 5px; font-size: 10.6px; font-weight: bold; color: #6B5233 }
.yy-h i { font-size: 9.4px; font-weight: normal; color: #75675A }
.yy-bar { display: flex; height: 17px; overflow: hidden; border-radius: 9px; font-size: 9.4px; line-height: 17px; white-space: nowrap; color: #fff }
.yy-bar b { padding-left: 9px; background: linear-gradient(90deg, #C4452C, #D96A50) }
.yy-bar s { padding-right: 9px; background: linear-gradient(90deg, #7FA8C9, #5B87AE); text-align: right }
`;
