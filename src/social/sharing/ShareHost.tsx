import { latePart } from '@/core/screen/frame/latePart';

import { useOfferedShare } from './openShare';
import type { ShareSheetProps } from './ShareSheet';

const ShareSheet = latePart<ShareSheetProps>(async () => (await import('./ShareSheet')).ShareSheet);

/** Shows what `openShare` offers. Mounted once, beside the screens. */
export function ShareHost() {
  const { request, isOpen, notice } = useOfferedShare();
  if (!request) return null;
  return (
    <ShareSheet
      visible={isOpen}
      message={request.message}
      url={request.url}
      notice={notice}
      onChannel={async (...attempt) => {
        const answer = await request.onChannel?.(...attempt);
        // A late answer says nothing of what is being shared by now.
        if (answer && useOfferedShare.getState().request === request)
          useOfferedShare.setState({ notice: answer });
      }}
      onClose={() => useOfferedShare.setState({ isOpen: false })}
    />
  );
}
