import type { VoiceRecordingSummary } from './wenDiagnosisApi';

export const NOTHING_RECORDED: VoiceRecordingSummary = { durationSec: 0 };

const toTenths = (value: number) => Math.round(value * 10) / 10;

/** How long and how loud somebody spoke. A microphone that tells no level leaves the levels out. */
export function summarise(levels: readonly number[], elapsedMs: number): VoiceRecordingSummary {
  const durationSec = Math.max(1, Math.round(elapsedMs / 1000));
  if (!levels.length) return { durationSec };
  const sum = levels.reduce((all, level) => all + level, 0);
  return { durationSec, avgDb: toTenths(sum / levels.length), peakDb: toTenths(Math.max(...levels)) };
}
