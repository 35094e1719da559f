const RATE = 32_000;

/** The calls that make up the morning: when in its bar each begins, how long it takes, and between which pitches it slides. */
const CALLS = [
  { from: 0.2, secs: 0.16, low: 2900, high: 4300, times: 3 },
  { from: 1.3, secs: 0.3, low: 2100, high: 2500, times: 2 },
  { from: 2.4, secs: 0.09, low: 4600, high: 5600, times: 6 },
  { from: 3.2, secs: 0.22, low: 3600, high: 2700, times: 2 },
];
const BAR_SECS = 4;

/** Birds before a window, with a little wind, as a WAV file. */
export function birdsong(seconds: number): Buffer {
  const sound = new Float32Array(seconds * RATE);
  for (let bar = 0; bar * BAR_SECS < seconds - 1; bar++) {
    for (const [voice, { from, secs, low, high, times }] of CALLS.entries()) {
      // Nobody sings the same bar twice.
      if ((bar + voice) % 4 === 3) continue;
      for (let call = 0; call < times; call++) {
        const start = bar * BAR_SECS + from + 0.13 * ((bar * 3 + voice) % 3) + call * secs * 1.5;
        let turn = 0;
        for (let i = 0; i < secs * RATE; i++) {
          const part = i / (secs * RATE);
          turn +=
            (2 * Math.PI * (low + (high - low) * Math.sin((part * Math.PI) / 2) + 90 * Math.sin(part * 40))) /
            RATE;
          const at = Math.round(start * RATE) + i;
          if (at < sound.length)
            sound[at]! += 0.17 * Math.sin(Math.PI * part) ** 2 * Math.sin(turn) * (1 - 0.15 * call);
        }
      }
    }
  }
  let seed = 7;
  let wind = 0;
  const file = Buffer.alloc(44 + sound.length * 2);
  sound.forEach((level, i) => {
    seed = (seed * 16807) % 2147483647;
    wind += (seed / 2147483647 - 0.5 - wind) * 0.02;
    const edge = Math.min(1, i / RATE, (sound.length - i) / RATE);
    file.writeInt16LE(Math.round((level + wind * 0.12) * edge * 32767), 44 + i * 2);
  });
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(sound.length * 2, 40);
  return file;
}
