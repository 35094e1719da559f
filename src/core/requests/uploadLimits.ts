/** How large a file of each kind may be that the service takes, in MB. */
export const MOST_MB = { image: 30, audio: 30, video: 60, document: 50, archive: 50 } as const;

/** By what a file is said to be. */
export function mostMbOf(mimeType: string): number {
  const [kind] = mimeType.split('/');
  return kind in MOST_MB ? MOST_MB[kind as keyof typeof MOST_MB] : MOST_MB.document;
}
