import { latePart } from '@/core/screen/latePart';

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
        if (answer) useOfferedShare.setState({ notice: answer });
      }}
      onClose={() => useOfferedShare.setState({ isOpen: false })}
    />
  );
}
