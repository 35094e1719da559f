import { ConsoleText } from '@/store/kit/ConsoleText';

/** A few words at the far end of a section's title. */
export const SideNote = ({ children }: { children: string }) => (
  <ConsoleText size="note" tone="dim">
    {children}
  </ConsoleText>
);
