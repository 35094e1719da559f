/** 16 bits from levels between -1 and 1; those of several channels take turns. */
export function wavFile(levels: Float32Array, rate: number, channels = 1): Uint8Array<ArrayBuffer> {
  const file = new DataView(new ArrayBuffer(44 + levels.length * 2));
  const write = (at: number, text: string) =>
    [...text].forEach((letter, index) => file.setUint8(at + index, letter.charCodeAt(0)));
  write(0, 'RIFF');
  file.setUint32(4, 36 + levels.length * 2, true);
  write(8, 'WAVEfmt ');
  file.setUint32(16, 16, true);
  file.setUint16(20, 1, true);
  file.setUint16(22, channels, true);
  file.setUint32(24, rate, true);
  file.setUint32(28, rate * 2 * channels, true);
  file.setUint16(32, 2 * channels, true);
  file.setUint16(34, 16, true);
  write(36, 'data');
  file.setUint32(40, levels.length * 2, true);
  levels.forEach((level, i) => file.setInt16(44 + i * 2, Math.max(-1, Math.min(1, level)) * 32_767, true));
  return new Uint8Array(file.buffer);
}
