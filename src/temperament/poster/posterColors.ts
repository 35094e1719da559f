const CHANNELS = [0, 2, 4] as const;

/** Mixes two colours, each of six hex digits: `weight` is the share of the second. */
export function blendHex(a: string, b: string, weight: number): string {
  const [from, to] = [a, b].map((color) => color.replace('#', ''));
  const channel = (color: string, at: number) => parseInt(color.slice(at, at + 2), 16);
  const mixed = CHANNELS.map((at) =>
    Math.round(channel(from, at) * (1 - weight) + channel(to, at) * weight)
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${mixed.join('')}`;
}

export const tintColor = (color: string): string => blendHex(color, '#FFFFFF', 0.55);
