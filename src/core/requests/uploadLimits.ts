import { entryIn } from '@/almanac/entryIn';

/** How large a file of each kind may be that the service takes, in MB. */
export const MOST_MB = { image: 30, audio: 30, video: 60, document: 50, archive: 50 } as const;

/** By what a file is said to be. */
export const mostMbOf = (mimeType: string): number =>
  entryIn(MOST_MB, mimeType.split('/')[0]) ?? MOST_MB.document;
