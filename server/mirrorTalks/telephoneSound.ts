import { singingBowl } from '../music/singingBowl';

/** Sound as telephones have sent it since the seventies: 8000 samples a second, a byte each. */
export const PACKET_MS = 20;
export const PACKET_SAMPLES = 160;

const BIAS = 132;
const LOUDEST = 32_635;

function byteOf(sample: number): number {
  const level = Math.min(Math.abs(sample), LOUDEST) + BIAS;
  const exponent = Math.floor(Math.log2(level)) - 7;
  const mantissa = (level >> (exponent + 3)) & 15;
  return ~((sample < 0 ? 128 : 0) | (exponent << 4) | mantissa) & 255;
}

function levelOf(byte: number): number {
  const bits = ~byte & 255;
  return ((((bits & 15) << 3) + BIAS) << ((bits >> 4) & 7)) - BIAS;
}

export const SILENCE = Buffer.alloc(PACKET_SAMPLES, byteOf(0));

/** A bowl touched softly, in packets. */
export function bowl(ms: number): Buffer[] {
  // Ours has twice the rate.
  const levels = singingBowl(ms).filter((_, index) => index % 2 === 0);
  const sound = Buffer.from(levels.map((level) => byteOf(level * 32_767)));
  return Array.from({ length: Math.floor(sound.length / PACKET_SAMPLES) }, (_, index) =>
    sound.subarray(index * PACKET_SAMPLES, (index + 1) * PACKET_SAMPLES),
  );
}

const VOICE_LEVEL = 400;

export const isLoud = (packet: Uint8Array) =>
  packet.reduce((sum, byte) => sum + levelOf(byte), 0) / packet.length > VOICE_LEVEL;
