import { isLoud, PACKET_MS } from './telephoneSound';

/** So much sound with short pauses is a voice; a knock or a beep is shorter. */
const VOICE_PACKETS = 10;

type EarOptions = { silenceMs: () => number; onVoice: () => void; onSilence: (spokenMs: number) => void };

/** Hears whether somebody speaks, and nothing of what is said. */
export function createEar({ silenceMs, onVoice, onSilence }: EarOptions) {
  let voice = 0;
  let spoken = 0;
  let silent = 0;

  return (packet: Uint8Array) => {
    const loud = isLoud(packet);
    if (spoken === 0) {
      voice = Math.max(0, voice + (loud ? 1 : -0.5));
      if (voice < VOICE_PACKETS) return;
      [voice, spoken, silent] = [0, VOICE_PACKETS, 0];
      onVoice();
      return;
    }
    spoken += 1;
    silent = loud ? 0 : silent + 1;
    if (silent * PACKET_MS < silenceMs()) return;
    const spokenMs = (spoken - silent) * PACKET_MS;
    spoken = 0;
    onSilence(spokenMs);
  };
}
