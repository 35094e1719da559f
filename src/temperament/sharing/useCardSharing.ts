import { useEffect, useState } from 'react';

import { copyShareText } from '@/core/sharing/shareText';
import type { PostVisibility } from '@/social/feed/feedRecords';
import { uploadDmMedia } from '@/social/feed/uploads';
import { shareTextToZoderer } from '@/social/sharing/creationShare';

const COPIED_MS = 1800;

/** Where a card's words go: to the clipboard, or with its picture to the community. */
export function useCardSharing(caption: string) {
  const [copiedAt, setCopiedAt] = useState(0);
  const [feedShare, setFeedShare] = useState<{ uri: string; caption: string }>();

  useEffect(() => {
    if (!copiedAt) return;
    const expiry = setTimeout(() => setCopiedAt(0), COPIED_MS);
    return () => clearTimeout(expiry);
  }, [copiedAt]);

  return {
    isCopied: copiedAt > 0,
    /** Resolves to whether it could be done. */
    copyCaption: async (): Promise<boolean> => {
      const isDone = await copyShareText(caption);
      if (isDone) setCopiedAt(Date.now());
      return isDone;
    },
    /** What is about to be posted. */
    feedShare,
    openFeedShare: (uri: string) => setFeedShare({ uri, caption }),
    closeFeedShare: () => setFeedShare(undefined),
    /** A picture that does not arrive does not hold the words back. */
    postToZoderer: async (content: string, visibility: PostVisibility) => {
      const url = feedShare && (await uploadDmMedia(feedShare.uri, 'image'));
      return shareTextToZoderer(content, visibility, url ? { images: [url] } : undefined);
    },
  };
}
export type CardSharing = ReturnType<typeof useCardSharing>;
