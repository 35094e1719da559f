import { useIsFocused } from 'expo-router';
import { Activity, type ReactNode } from 'react';

/** A browser measures what is covered as nothing: a list would find room for all its rows, and draw them. */
export const WhileShown = ({ children }: { children: ReactNode }) => (
  <Activity mode={useIsFocused() ? 'visible' : 'hidden'}>{children}</Activity>
);
