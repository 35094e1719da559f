import { setAudioModeAsync, type AudioMode } from 'expo-audio';
import { create } from 'zustand';

import { takeTurns } from '@/core/storage/takeTurns';

/** What the app does with the device's sound. Each use is silent while one below it goes on. */
const MODES = {
  // An iPhone shows its buttons on the lock screen only for a sound that plays alone.
  music: { shouldPlayInBackground: true, interruptionMode: 'doNotMix' },
  speech: { interruptionMode: 'duckOthers' },
  recording: { allowsRecording: true },
  call: { allowsRecording: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' },
} satisfies Record<string, Partial<AudioMode>>;

export type SoundUse = keyof typeof MODES;

/** An audio player is one. */
export interface Sounding {
  play: () => void;
  pause: () => void;
}

type Holder = { sounding?: Sounding; isHeard: boolean; isAtEar?: boolean };

const USES = Object.keys(MODES) as SoundUse[];
/** Music stays silent between two sentences. */
const COMES_BACK_MS = 800;

const holders = new Map<SoundUse, Holder>();
/** Whether somebody is talked with over this device: whatever listens by itself rests meanwhile. */
export const useIsInCall = create(() => false);
const inTurn = takeTurns();
let comingBack: ReturnType<typeof setTimeout> | undefined;

/**
 * Takes the device's sound for one use until it is given back. What is handed over is played as soon as
 * nothing stronger sounds, is paused by what is stronger and goes on after it; another sound of the same use
 * pauses it for good. `ready` rejects where the device refuses.
 */
export function takeSound(use: SoundUse, sounding?: Sounding) {
  silence(holders.get(use));
  const holder: Holder = { sounding, isHeard: false };
  holders.set(use, holder);
  useIsInCall.setState(holders.has('call'), true);
  const ready = arrange();
  ready.catch(() => {});
  const giveBack = () => {
    if (holders.get(use) !== holder) return;
    holders.delete(use);
    useIsInCall.setState(holders.has('call'), true);
    clearTimeout(comingBack);
    // A device that refuses its former mode has been taken by a telephone call: whatever was paused stays so.
    comingBack = setTimeout(() => arrange().catch(() => {}), COMES_BACK_MS);
  };
  /** Has a call heard at the ear or out loud, now and whatever the device has chosen meanwhile. */
  const hearAtEar = (isAtEar: boolean) => {
    holder.isAtEar = isAtEar;
    arrange().catch(() => {});
  };
  return { ready, giveBack, hearAtEar };
}

/** For whoever listens by itself, and must not hear what is meant for somebody else. */
export const isMicrophoneTaken = (): boolean => holders.has('recording') || holders.has('call');

/** Whether something is read out, or waits to be. */
export const isSpeechTaken = (): boolean => holders.has('speech');

const usesNow = () => USES.filter((use) => holders.has(use));

function arrange(): Promise<void> {
  clearTimeout(comingBack);
  for (const use of usesNow().slice(0, -1)) silence(holders.get(use));
  return inTurn(async () => {
    const uses = usesNow();
    const foremost = holders.get(uses[uses.length - 1]);
    const mode: Partial<AudioMode> = { allowsRecording: false, playsInSilentMode: true };
    if (foremost?.isAtEar) mode.shouldRouteThroughEarpiece = true;
    await setAudioModeAsync(Object.assign(mode, ...uses.map((use) => MODES[use])));
    if (!foremost || foremost.isHeard) return;
    foremost.isHeard = true;
    foremost.sounding?.play();
  });
}

function silence(holder?: Holder) {
  if (!holder?.isHeard) return;
  holder.isHeard = false;
  holder.sounding?.pause();
}
