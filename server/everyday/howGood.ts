/**
 * How good a text is for whoever asks, of 1: by 1,500 questions of ill people, of which physicians have graded each text
 * that might answer them. What could harm or frighten counts against it threefold.
 */
const WEIGHTS = {
  /** Written for their illness or medicine. */
  own: { none: -3.95, likeness: 1.05, fits: 3.91, more: 1.64, covers: 2.26 },
  /** Written for anybody who asks just that. */
  plain: { none: -3.57, likeness: 1.26, share: 1.69, covers: 2.67 },
  /** What their illness makes of something that people ask every day. */
  everyday: { none: -1.37, share: 2.31, isComplaint: -0.46, refuses: 0.65 },
  /** What anybody hears to that. */
  general: { none: -2.48, share: 1.43, isComplaint: 0.9 },
} as const;

type Kind = keyof typeof WEIGHTS;

export function howGood<Of extends Kind>(
  kind: Of,
  tells: Readonly<Record<Exclude<keyof (typeof WEIGHTS)[Of], 'none'>, number>>,
): number {
  const { none, ...weights }: Readonly<Record<string, number>> = WEIGHTS[kind];
  const known: Readonly<Record<string, number>> = tells;
  const sum = Object.entries(weights).reduce((all, [name, weight]) => all + weight * known[name], none);
  return 1 / (1 + Math.exp(-sum));
}
