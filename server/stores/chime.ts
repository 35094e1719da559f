const RATE = 16_000;
const PITCH = 392;
/** Loudness of the tone and of its overtones, with the seconds in which each fades to a third. */
const TONES = [
  [1, 0.09, 0.5],
  [2.76, 0.03, 0.25],
] as const;

/** A bowl touched softly, then silence to the end, as a WAV file. */
export function chime(ms: number): Uint8Array<ArrayBuffer> {
  const samples = Math.round((ms / 1000) * RATE);
  const file = new DataView(new ArrayBuffer(44 + samples * 2));
  const write = (at: number, text: string) =>
    [...text].forEach((letter, index) => file.setUint8(at + index, letter.charCodeAt(0)));
  write(0, 'RIFF');
  file.setUint32(4, 36 + samples * 2, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, 1, true);
  file.setUint32(24, RATE, true);
  file.setUint32(28, RATE * 2, true);
  file.setUint16(32, 2, true);
  file.setUint16(34, 16, true);
  write(36, 'data');
  file.setUint32(40, samples * 2, true);

  for (let i = 0; i < samples; i++) {
    const seconds = i / RATE;
    const onset = 1 - Math.exp(-seconds / 0.02);
    const level = TONES.reduce(
      (sum, [ratio, loudness, fading]) =>
        sum + loudness * Math.exp(-seconds / fading) * Math.sin(2 * Math.PI * PITCH * ratio * seconds),
      0,
    );
    file.setInt16(44 + i * 2, Math.round(onset * level * 32_767), true);
  }
  return new Uint8Array(file.buffer);
}
