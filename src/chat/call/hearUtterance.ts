import type { VoiceTakes } from '@/core/voice/useVoiceTakes';
import type { VoiceRecording } from '@/core/voice/voiceTakes';

import { endOfUtterance } from './endOfUtterance';

const LOOK_EVERY_MS = 150;

type Listening = {
  takes: VoiceTakes;
  /** How loud it is, in decibels, and whether somebody has begun to speak. */
  onLevel: (level: number, isSpoken: boolean) => void;
};

/** Records one utterance: until the speaker pauses, `finish` is called, or nobody has said anything. */
export function hearUtterance({ takes, onLevel }: Listening) {
  let end = (_: Promise<VoiceRecording | null>) => {};
  const heard = new Promise<VoiceRecording | null>((resolve) => (end = resolve));
  const finish = () => end(takes.stop());
  const abandon = () => end(takes.stop().then(() => null));

  const started = takes.start().then(() => {
    const startedAt = Date.now();
    const judge = endOfUtterance();
    const watch = setInterval(() => {
      const level = levelOf(takes);
      const hearing = judge(Date.now() - startedAt, level);
      if (hearing === 'said') finish();
      else if (hearing === 'nobody') abandon();
      else if (level !== undefined) onLevel(level, hearing === 'speech');
    }, LOOK_EVERY_MS);
    const rest = () => clearInterval(watch);
    heard.then(rest, rest);
  });

  return {
    /** Rejects when nothing can be recorded. */
    started,
    /** Null when there is nothing worth hearing. */
    heard,
    finish,
    abandon,
  };
}

function levelOf(takes: VoiceTakes): number | undefined {
  try {
    return takes.level();
  } catch {
    // Without a level the utterance ends by hand or at its longest.
    return undefined;
  }
}
