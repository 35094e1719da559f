import type { ReactNode } from 'react';

/** What only a browser needs done around the app; a phone draws the app and nothing else. */
export const WebOnlyColorSchemeUpdater = ({ children }: { children: ReactNode }) => children;
export const WebOnlyPrettyScrollbar = ({ children }: { children: ReactNode }) => children;
