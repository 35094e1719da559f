const RATE = 48_000;

/** The overtones of a struck singing bowl: pitch against the lowest, loudness, seconds until it has faded to a third. */
const TONES = [
  [1, 0.5, 2.2],
  [2.74, 0.26, 1.5],
  [5.18, 0.1, 0.8],
  [8.13, 0.035, 0.4],
] as const;

/** A bowl struck softly once, as a stereo WAV file. */
export function bowlSound({ pitch, seconds }: { pitch: number; seconds: number }): Buffer {
  const length = Math.round(seconds * RATE);
  const data = Buffer.alloc(length * 4);
  for (let i = 0; i < length; i++) {
    const t = i / RATE;
    const strike = 1 - Math.exp(-t / 0.035);
    const fadeOut = Math.min(1, (seconds - t) / 1.2) ** 2;
    for (const side of [0, 1]) {
      let level = 0;
      for (const [ratio, loudness, fading] of TONES) {
        // No bowl is quite round: each tone is a pair that beats slowly, a little differently in each ear.
        const turn = 2 * Math.PI * pitch * ratio * t;
        const beat = 2 * Math.PI * (0.35 + 0.2 * ratio + 0.12 * side) * t;
        level += loudness * Math.exp(-t / fading) * (0.7 * Math.sin(turn) + 0.3 * Math.sin(turn + beat));
      }
      data.writeInt16LE(Math.round(level * strike * fadeOut * 0.42 * 32767), (i * 2 + side) * 2);
    }
  }
  return Buffer.concat([wavHeader(data.length), data]);
}

function wavHeader(bytes: number): Buffer {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + bytes, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(2, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE * 4, 28);
  header.writeUInt16LE(4, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(bytes, 40);
  return header;
}
