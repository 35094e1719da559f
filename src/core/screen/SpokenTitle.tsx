import { OnlyHeard } from './OnlyHeard';
import { useScreenTitle } from './presence/useScreenTitle';

/** The title of a screen whose look says enough by itself: it is heard, and not seen. */
export const SpokenTitle = ({ children }: { children: string }) => (
  <OnlyHeard {...useScreenTitle(children)}>{children}</OnlyHeard>
);
