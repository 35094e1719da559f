import { P } from '../../content/palette';

/** The heavens and the place, photos with their zones, the pulse, risks and tendencies. */
export const FINDINGS = `
.wx { margin: 10px 0 12px; padding: 10px 12px; border: 1px solid #E6DDCC; border-radius: 6px }
.wx-h { margin-bottom: 6px; font-size: 10.6px; font-weight: bold; color: #6B5233 }
.wx-r { display: flex; align-items: center; gap: 8px; font-size: 10.4px; line-height: 1.9 }
.wx-k { width: 16px; font-size: 12px; font-weight: bold }
.wx-t { flex: 1; height: 6px; overflow: hidden; border-radius: 3px; background: #EFE8DB }
.wx-t i { display: block; height: 100%; border-radius: 3px }
.wx-v { width: 62px; text-align: right; font-variant-numeric: tabular-nums; font-weight: bold }
.wx-v em { font-weight: normal; color: #75675A }
.wx-o { width: 52px; text-align: right; color: #6C5B44 }
.wy-grid { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; margin: 10px 0 6px }
.wy-fig { padding: 6px 6px 9px; border: 1px solid #E6DDCC; border-radius: 6px; background: #FBF6E9; text-align: center; font-size: 10.6px; line-height: 1.6; color: #6B5233 }
.wy-fig svg { width: 100%; height: auto }
.wy-fig span { display: block; font-size: 8.8px; color: #8A6A50 }
.wy-note { margin: 4px 0 8px; font-size: 9.8px; line-height: 1.7; color: #8A6A50 }
.yq-grid { display: grid; grid-template-columns: repeat(4, 1fr); gap: 8px; margin: 8px 0 }
.yq { padding: 7px 6px; border: 1px solid #E6DDCC; border-radius: 5px; background: #FDFBF6; text-align: center; line-height: 1.55 }
.yq-k { display: block; font-size: 9.2px; color: #6C5B44 }
.yq b { display: block; font-size: 12.4px; color: #A8442C }
.yq i { display: block; font-size: 8.6px; color: #75675A }
.sky-row { display: flex; flex-wrap: wrap; gap: 2px 18px; margin: 8px 0; padding: 6px 12px; border: 1px dashed #E6DDCC; border-radius: 5px; font-size: 10.4px; line-height: 1.7; color: #4A3F35 }
.geo-cards { display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; margin: 8px 0 }
.geo-card { padding: 8px 10px; border: 1px solid #E6DDCC; border-radius: 6px }
.geo-ch { display: flex; align-items: center; gap: 6px; margin-bottom: 5px; font-size: 11px }
.geo-cv { font-size: 10.4px; line-height: 1.7; color: #4A3F35; overflow-wrap: anywhere }

.shot-grid { display: grid; gap: 9px; margin: 8px 0 12px }
.shot-face { grid-template-columns: repeat(3, 1fr); max-width: 80% }
.shot-tongue { grid-template-columns: repeat(2, 1fr); max-width: 68% }
.shot-hand { grid-template-columns: repeat(4, 1fr) }
.shot { min-width: 0; font-size: 10px; line-height: 1.65; color: #4A3F35 }
.shot-i { width: 100%; aspect-ratio: 2 / 3; object-fit: cover; border: 1px solid #E6DDCC; border-radius: 5px; background: #f3f0ea }
.shot-l { display: inline-block; margin: 5px 6px 1px 0; font-weight: bold; color: #6B5233 }
.shot-tag { padding: 0 5px; border-radius: 3px; background: #F7F3E9; font-size: 9px; color: #6C5B44 }
.shot-s { font-size: 9.6px; overflow-wrap: anywhere }
.zm { display: flex; align-items: center; gap: 14px; margin: 8px 0 12px; padding: 10px 12px; border: 1px solid #E6DDCC; border-radius: 6px; background: #FDFBF6 }
.zm-fig { flex: none }
.zm-fig svg { max-width: 100%; border-radius: 4px }
.zm-cap { margin-top: 5px; text-align: center; font-size: 9.4px; line-height: 1.5; color: #6C5B44 }
.zm-legend { flex: 1; min-width: 0 }
.zm-li { display: flex; align-items: baseline; gap: 7px; padding: 3px 0; font-size: 10.2px; line-height: 1.55 }
.zm-li + .zm-li { border-top: 1px dashed #EFE8DB }
.zm-no { flex: none; width: 15px; height: 15px; border: 1px solid; border-radius: 50%; text-align: center; font-size: 8.6px; font-weight: bold; line-height: 13px }
.zm-zone { flex: none; width: 92px; color: #6B5233 }
.zm-f { flex: 1; min-width: 0; font-weight: bold; color: #A8442C; overflow-wrap: anywhere }
.zm-f.zm-ok { font-weight: normal; color: #66717C }
.zm-grid { display: grid; grid-template-columns: 1fr 1fr; gap: 9px; margin: 8px 0 12px }
.zm-grid .zm { align-items: flex-start; gap: 9px; margin: 0; padding: 9px }
.zm-grid .zm-li { flex-wrap: wrap; gap: 0 5px; padding: 2px 0; font-size: 9.2px }
.zm-grid .zm-no { width: 13px; height: 13px; font-size: 7.8px; line-height: 11px }
.zm-grid .zm-zone { flex: 1; width: auto }
.zm-grid .zm-f { flex: 0 0 100%; padding-left: 18px; font-size: 8.8px }
.zm-grid .note { grid-column: 1 / -1; margin: 0 }
.hand-wrap { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; margin: 8px 0 }
.hand { padding: 8px 14px; border: 1px solid ${P.line}; border-radius: 5px; background: ${P.wash} }
.hand-t { margin-bottom: 3px; text-align: center; font-size: 11.4px; font-weight: bold; color: ${P.brand} }
.hand-r { display: flex; justify-content: space-between; padding: 4px 0; border-top: 1px dashed ${P.line}; font-size: 11px }
.hand-r span { color: ${P.tick} }
.pulse-foot { display: flex; align-items: center; margin: 4px 0 10px; font-size: 11px; color: ${P.sub} }

.disease { position: relative; margin-bottom: 4px }
.disease .gauge { margin: 2px 0 0 }
/* The level stands on the line of the disease's name. */
.disease .judge { position: absolute; top: 0; right: 0 }
.disease .bar-area { margin-top: -8px }
.disease .body { margin-bottom: 4px; line-height: 1.75 }
.disease-n { margin: 12px 0 3px; font-size: 12px; font-weight: bold }
.prob { margin: 7px 0; padding: 8px 12px; border: 1px solid #E6DDCC; border-radius: 5px; font-size: 10.6px; line-height: 1.75; color: #4A3F35 }
.ch2 .prob { margin: 0 }
.prob-h { display: flex; align-items: center; justify-content: space-between; margin-bottom: 3px }
.prob-n { display: flex; align-items: center; gap: 7px; font-size: 11.8px; font-weight: bold }
.prob-p { font-size: 15px; font-weight: bold; font-variant-numeric: tabular-nums }
.prob-w { color: #6C5B44 }
`;
