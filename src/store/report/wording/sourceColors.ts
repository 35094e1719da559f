import { P } from '../content/palette';
import type { ReportSource } from '../model/reportDoc';

/** The label that says how a value came about. */
export const SOURCE_COLORS = {
  实测: { text: P.gaugeGreen, ground: 'rgba(13,147,68,0.10)', edge: 'rgba(13,147,68,0.35)' },
  推算: { text: P.teal, ground: 'rgba(8,151,156,0.10)', edge: 'rgba(8,151,156,0.35)' },
  推导: { text: P.orange, ground: 'rgba(247,147,29,0.10)', edge: 'rgba(247,147,29,0.35)' },
  未采集: { text: P.mute, ground: 'rgba(154,164,174,0.10)', edge: 'rgba(154,164,174,0.45)' },
} as const satisfies Record<ReportSource, { text: string; ground: string; edge: string }>;
