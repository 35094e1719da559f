import { asClock } from '@/almanac/clock';
import { isWebAddress } from '@/core/navigation/addresses';

import type { ZodererPost } from '../feed/feedRecords';

const VIDEO = /\.(mp4|mov|m3u8)([?#].*)?$/i;

export type FeedCover =
  | { kind: 'picture'; uri: string }
  | { kind: 'video'; length: string }
  /** The post's words; a length, perhaps empty, when it can be heard. */
  | { kind: 'text'; voice?: string };

/** What a card shows of a post above its text. */
export function coverOf(post: ZodererPost): FeedCover {
  const [first] = post.images;
  const isFirstVideo = !!first && VIDEO.test(first);
  const picture = post.videoCover || (isFirstVideo ? undefined : first);
  const isVideo = !!post.videoUrl || isFirstVideo;
  if (isVideo) return { kind: 'video', length: clockLength(post.videoDurationMs) };
  // Pictures are other people's texts: nothing but the web is asked for them.
  if (picture && isWebAddress(picture)) return { kind: 'picture', uri: picture };
  return { kind: 'text', voice: post.voiceUrl ? clockLength(post.voiceDurationMs) : undefined };
}

/** A length such as "01:05"; empty when there is none. */
export const clockLength = (ms?: number | null): string =>
  !ms || ms <= 0 ? '' : asClock(Math.round(ms / 1000));

/** A post's words without the links in them. */
export const summaryOf = (content: string): string =>
  content
    .replace(/https?:\/\/\S+/g, '')
    .replace(/\s{2,}/g, ' ')
    .trim();

/** How high a picture stands in a column: not so low that it is a line, nor so high that it hides the next card. */
export const coverHeight = (columnWidth: number, ratio: number): number =>
  Math.min(250, Math.max(120, Math.round(columnWidth / ratio)));
