import { SERIF } from './text';

/** The cover fills its sheet to the edges, over the sheet's own margins. */
export const COVER = `
.cover-bleed { position: relative; width: 210mm; height: 297mm; overflow: hidden; background: #FBF6EC }
.sheet .cover-bleed { margin: -24mm -16mm -22mm }
.cv-art, .cv-inner { position: absolute; top: 0; left: 0; width: 210mm; height: 297mm }
.cv-inner { display: flex; flex-direction: column; align-items: center; padding: 13mm 20mm 12mm; text-align: center }
.cv-logo { width: 31mm; height: auto }
.cv-head { margin-top: 4.5mm }
/* The space after the last letter would push a centred line to the left. */
.cv-kicker, .cv-title, .cv-en, .cv-brand { text-indent: var(--gap); letter-spacing: var(--gap) }
.cv-kicker { --gap: .9mm; font-size: 3.1mm; color: #6C5B44 }
.cv-title { --gap: 4.6mm; margin: 3mm 0 2.4mm; font: bold 15mm/1.25 ${SERIF}; color: #2C241D }
.cv-rule { display: flex; align-items: center; justify-content: center; gap: 2.4mm }
.cv-rule i { width: 26mm; height: .25mm; background: linear-gradient(90deg, rgba(201, 162, 39, 0), #C9A227) }
.cv-rule i:last-child { transform: scaleX(-1) }
.cv-rule b { width: 1.7mm; height: 1.7mm; background: #C9A227; transform: rotate(45deg) }
.cv-en { --gap: .8mm; margin-top: 2.6mm; font-size: 2.5mm; color: #7A6748 }
.cv-mid { flex: 1 }
.cv-card { width: 106mm; padding: 2mm 6mm; border: .25mm solid #E0D2B4; border-radius: 1.6mm; background: rgba(255, 255, 255, .8); text-align: left }
.cv-row { display: flex; align-items: baseline; padding: 1.45mm 0; font-size: 3.2mm; line-height: 1.5 }
.cv-row + .cv-row { border-top: .2mm dashed #E8DCC4 }
.cv-row span { flex: 0 0 21mm; color: #6C5B44 }
.cv-row b { flex: 1; min-width: 0; overflow-wrap: anywhere; font-weight: 600; color: #2C241D }
.cv-pressing { width: 150mm; margin: 0 0 4mm; text-align: left }
.cv-seal { display: flex; align-items: center; justify-content: center; width: 10.5mm; height: 10.5mm; margin: 4mm 0; border-radius: .8mm; background: #B23A2E }
.cv-seal span { display: flex; align-items: center; justify-content: center; width: 8.2mm; height: 8.2mm; border: .25mm solid rgba(255, 255, 255, .85); font: bold 3.4mm/1 ${SERIF}; color: #fff }
.cv-foot { margin-top: auto }
.cv-disc { font-size: 2.35mm; line-height: 1.8; color: #75684F }
.cv-brand { --gap: .9mm; margin-top: 2mm; font-size: 3mm; color: #75613D }
`;
